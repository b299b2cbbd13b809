#pragma once

#include <concepts>
#include <initializer_list>
#include <string>
#include <utility>
#include <vector>

#include "engine/Record.h"

namespace game {

/// One value of an analytics event: a number, a text, a truth or an enumeration's name.
class EventValue {
public:
    template <class T>
        requires(!std::same_as<std::remove_cvref_t<T>, EventValue>)
    EventValue(const T& value) { engine::WriteJson(_json, value); }
    const std::string& Json() const { return _json; }
    /// Without the quotes of a text.
    std::string Text() const;

private:
    std::string _json;
};

/// The parameters of an analytics event, in the order in which they were added.
class EventData {
public:
    using Entry = std::pair<std::string, EventValue>;

    EventData() = default;
    EventData(std::initializer_list<Entry> entries) : _entries(entries) {}

    /// Replaces a value of the same name.
    void Set(const std::string& name, EventValue value);
    const std::vector<Entry>& Entries() const { return _entries; }
    std::string Json() const;
    /// "Name=value;" for each.
    std::string Flat() const;

private:
    std::vector<Entry> _entries;
};

}  // namespace game
