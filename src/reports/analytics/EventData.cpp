#include "reports/analytics/EventData.h"

#include <algorithm>

#include <nlohmann/json.hpp>

namespace game {

EventValue::EventValue(const EventData& nested) : _json(nested.Json()) {}

std::string EventValue::Text() const {
    return _json.starts_with('"') ? nlohmann::json::parse(_json).get<std::string>() : _json;
}

void EventData::Set(const std::string& name, EventValue value) {
    auto found = std::ranges::find(_entries, name, &Entry::first);
    if (found == _entries.end())
        _entries.emplace_back(name, std::move(value));
    else
        found->second = std::move(value);
}

void EventData::Add(const EventData& others) {
    for (const auto& [name, value] : others._entries) Set(name, value);
}

bool EventData::Has(std::string_view name) const {
    return std::ranges::find(_entries, name, &Entry::first) != _entries.end();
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

std::string EventData::Flat(char between, char end) const {
    std::string text;
    for (const auto& [name, value] : _entries) text += name + between + value.Text() + end;
    return text;
}

}  // namespace game
