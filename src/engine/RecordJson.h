/*
 * Writes records as CBOR and fills them from a parsed nlohmann value. ReadJson and WriteCbor
 * choose a branch by type at compile time and call themselves for fields and elements, so one call
 * at the top handles a nested record. What WriteCbor produces for a type has to be something that
 * ReadJson accepts, so a new kind of field needs thought on both sides. The order of the tests
 * counts: a string also has push_back and begin, and must be caught before the lists.
 */
#pragma once

#include <bit>
#include <charconv>
#include <memory>
#include <nlohmann/json.hpp>
#include <optional>

#include "engine/Record.h"

// Reads any record from JSON or CBOR, and writes it. Include it in sources only: it is slow to compile.
namespace engine {

using Json = nlohmann::json;

template <class Number>
void WriteBigEndian(std::string& out, Number value) {
    // Starts at the highest byte: the 32-bit number 300 gives 00 00 01 2c.
    for (int shift = (sizeof value - 1) * 8; shift >= 0; shift -= 8) out += static_cast<char>(value >> shift);
}

// The top three bits of the first byte are the kind, the low five the value itself up to 23, or
// else 24, 26 or 27 for one, four or eight bytes to follow. A text of 30 bytes starts with 78 1e.
// The two-byte form is not used, so 300 takes four bytes.
inline void WriteCborHead(std::string& out, int kind, uint64_t value) {
    if (value < 24) {
        out += static_cast<char>(kind | static_cast<int>(value));
    } else if (value < 0x100) {
        out += static_cast<char>(kind | 24);
        out += static_cast<char>(value);
    } else if (value < 0x100000000) {
        out += static_cast<char>(kind | 26);
        WriteBigEndian(out, static_cast<uint32_t>(value));
    } else {
        out += static_cast<char>(kind | 27);
        WriteBigEndian(out, value);
    }
}

/// Takes over the values that are there; fields that lack one keep theirs, except those in the record's
/// `kZeroWhenMissing`. Throws when a value is of another kind than its field.
template <class T>
void ReadJson(const Json& json, T& value) {
    if constexpr (std::is_enum_v<T>) {
        // WriteJson gives names and WriteCbor numbers, so both are accepted.
        if (json.is_string()) {
            auto named = EnumFromName<T>(json.get_ref<const std::string&>());
            if (!named) throw std::invalid_argument("unknown name " + json.get<std::string>());
            value = *named;
        } else {
            value = static_cast<T>(json.get<std::underlying_type_t<T>>());
        }
    } else if constexpr (std::same_as<T, DateTime>) {
        value.seconds = json.get<double>();
    } else if constexpr (std::is_arithmetic_v<T> || std::same_as<T, std::string>) {
        json.get_to(value);
    } else if constexpr (IsRecord<T>) {
        if (!json.is_object()) throw std::invalid_argument("a record was expected");
        // Fields are filled one after another, so a throw midway leaves the earlier ones already
        // changed.
        T::VisitFields(value, [&json](const char* name, auto& field) {
            if (auto found = json.find(name); found != json.end()) {
                ReadJson(*found, field);
            } else if constexpr (requires { T::kZeroWhenMissing; }) {
                for (std::string_view zero : T::kZeroWhenMissing)
                    if (zero == name) field = {};
            }
        });
    } else if constexpr (requires { typename T::mapped_type; }) {
        // The stored entries replace the old ones and are not merged with them.
        value.clear();
        for (const auto& [name, item] : json.items()) {
            // Keys arrive as text in both formats, so an integer key is parsed back from its
            // digits.
            typename T::key_type key{};
            if constexpr (std::integral<typename T::key_type>)
                std::from_chars(name.data(), name.data() + name.size(), key);
            else
                ReadJson(Json(name), key);
            ReadJson(item, value[key]);
        }
    } else if constexpr (requires { value.push_back(typename T::value_type()); }) {
        if (!json.is_array()) throw std::invalid_argument("a list was expected");
        value.clear();
        value.reserve(json.size());
        for (const Json& item : json) {
            // A fresh element each time, so that a field missing in one item gets its type's
            // default and not the value of the item before.
            typename T::value_type element{};
            ReadJson(item, element);
            value.push_back(std::move(element));
        }
    } else if constexpr (requires {
                             value.reset();
                             typename T::value_type;
                         }) {
        // The value is made anew before reading, so missing fields take their defaults and not
        // what the old value held.
        json.is_null() ? value.reset() : ReadJson(json, value.emplace());
    } else {
        static_assert(
            requires { typename T::element_type; }, "this kind of field can't be read");
        if (json.is_null()) return value.reset();
        // A new object rather than the old one refilled: others who share the old one see no
        // change.
        value = std::make_shared<typename T::element_type>();
        ReadJson(json, *value);
    }
}

template <class T>
T FromJson(const Json& json) {
    T value{};
    ReadJson(json, value);
    return value;
}

/// Appends a value as CBOR, in which enumerations are numbers. Made for speed: saving must not cost a frame.
template <class T>
void WriteCbor(std::string& out, const T& value) {
    if constexpr (std::same_as<T, bool>) {
        out += value ? '\xf5' : '\xf4';
    } else if constexpr (std::is_enum_v<T>) {
        WriteCbor(out, static_cast<std::underlying_type_t<T>>(value));
    } else if constexpr (std::integral<T>) {
        // CBOR stores a negative number n as -1 - n, so -5 becomes 4 with kind 0x20, the single
        // byte 24.
        if (value < 0)
            WriteCborHead(out, 0x20, static_cast<uint64_t>(-1 - static_cast<int64_t>(value)));
        else
            WriteCborHead(out, 0x00, static_cast<uint64_t>(value));
    } else if constexpr (std::same_as<T, float>) {
        out += '\xfa';
        WriteBigEndian(out, std::bit_cast<uint32_t>(value));
    } else if constexpr (std::same_as<T, double>) {
        out += '\xfb';
        WriteBigEndian(out, std::bit_cast<uint64_t>(value));
    } else if constexpr (std::is_convertible_v<const T&, std::string_view>) {
        std::string_view text = value;
        WriteCborHead(out, 0x60, text.size());
        out += text;
    } else if constexpr (std::same_as<T, DateTime>) {
        WriteCbor(out, value.seconds);
    } else if constexpr (IsRecord<T>) {
        // Opens a map of open length, because the number of fields is not known before the visit;
        // 0xff closes it.
        out += '\xbf';
        T::VisitFields(value, [&out](const char* name, const auto& field) {
            WriteCbor(out, std::string_view(name));
            WriteCbor(out, field);
        });
        out += '\xff';
    } else if constexpr (requires { typename T::mapped_type; }) {
        out += '\xbf';
        for (const auto& [key, item] : value) {
            // Integer keys go out as text, since ReadJson takes its keys from the names of a JSON
            // object.
            if constexpr (std::integral<typename T::key_type>)
                WriteCbor(out, std::to_string(key));
            else
                WriteCbor(out, std::string_view(key));
            WriteCbor(out, item);
        }
        out += '\xff';
    } else if constexpr (requires { value.begin(); }) {
        WriteCborHead(out, 0x80, value.size());
        for (const auto& item : value) WriteCbor(out, static_cast<const typename T::value_type&>(item));
    } else if (value) {
        // The target is written without a mark of its own, so it reads back as a plain value, and
        // an empty one as null.
        WriteCbor(out, *value);
    } else {
        out += '\xf6';
    }
}

/// The value as JSON, as `WriteJson` spells it.
template <class T>
Json ToJson(const T& value) {
    std::string text;
    WriteJson(text, value);
    return Json::parse(text);
}

}  // namespace engine
