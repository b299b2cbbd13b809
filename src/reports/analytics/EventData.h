#pragma once

#include <concepts>
#include <initializer_list>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

#include "engine/Record.h"

namespace game {

class EventData;

/// One value of an analytics event: a number, a text, a truth, an enumeration's name, a record or further parameters.
class EventValue {
public:
    EventValue(const EventData& nested);
    template <class T>
        requires(!std::same_as<T, EventValue> && !std::same_as<T, EventData>)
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
    /// The others come after its own; a value of the same name is replaced.
    void Add(const EventData& others);
    bool Has(std::string_view name) const;
    const std::vector<Entry>& Entries() const { return _entries; }
    std::string Json() const;
    /// Each with its value behind it, such as "Name=value;".
    /// For the log: one line, with records one inside the other.
    std::string ToFormattedString() const;
    std::string Flat(char between = '=', char end = ';') const;

private:
    std::vector<Entry> _entries;
};

}  // namespace game
