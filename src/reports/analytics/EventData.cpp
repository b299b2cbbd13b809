/*
 * Keeps event parameters as a list of names with finished JSON text, and writes them as JSON, as a
 * flat list or as a line for the log. A value becomes JSON when it's created, so later changes to
 * its source don't reach it. Names are searched one after another, which keeps the order of
 * adding.
 */
#include "reports/analytics/EventData.h"

#include <algorithm>

#include <nlohmann/json.hpp>

namespace game {

EventValue::EventValue(const EventData& nested) : _json(nested.Json()) {}

std::string EventValue::Text() const {
    // A text is parsed to undo its escapes as well as its quotes; other values are given as their
    // JSON stands.
    return _json.starts_with('"') ? nlohmann::json::parse(_json).get<std::string>() : _json;
}

void EventData::Set(const std::string& name, EventValue value) {
    auto found = std::ranges::find(_entries, name, &Entry::first);
    // A replaced value keeps its place: setting A, B and then A again leaves A first.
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

static std::string Format(const nlohmann::ordered_json& values, int indentLevel) {
    const std::string indent(4 * indentLevel, ' ');
    std::string text;
    for (const auto& [name, value] : values.items())
        text += value.is_object()   ? indent + name + "=   " + Format(value, indentLevel + 1)
                : value.is_string() ? indent + name + "=" + value.get<std::string>() + "   "
                                    : indent + name + "=" + value.dump() + "   ";
    return text;
}

// The ordered type keeps the order of adding, where plain json would sort by name.
std::string EventData::ToFormattedString() const { return Format(nlohmann::ordered_json::parse(Json()), 0); }

std::string EventData::Flat(char between, char end) const {
    std::string text;
    for (const auto& [name, value] : _entries) text += name + between + value.Text() + end;
    return text;
}

}  // namespace game
