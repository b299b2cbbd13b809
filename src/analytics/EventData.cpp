/*
 * Builds the parameter texts of analytics events, as a JSON object or a flat list, from values
 * that are already stored as JSON.
 */
#include "analytics/EventData.h"

#include <algorithm>

#include <nlohmann/json.hpp>

namespace game {

std::string EventValue::Text() const {
    // Only a text starts with a quote. Parsing it also undoes the escapes, while a number such as
    // 5 is returned as it stands.
    return _json.starts_with('"') ? nlohmann::json::parse(_json).get<std::string>() : _json;
}

void EventData::Set(const std::string& name, EventValue value) {
    // A replaced value keeps its old place in the order.
    auto found = std::ranges::find(_entries, name, &Entry::first);
    if (found == _entries.end())
        _entries.emplace_back(name, std::move(value));
    else
        found->second = std::move(value);
}

std::string EventData::Json() const {
    std::string json = "{";
    for (const auto& [name, value] : _entries) {
        if (json.size() > 1) json += ',';
        engine::WriteJsonText(json, name);
        json += ':' + value.Json();
    }
    return json + '}';
}

std::string EventData::Flat() const {
    std::string text;
    for (const auto& [name, value] : _entries) text += name + '=' + value.Text() + ';';
    return text;
}

}  // namespace game
