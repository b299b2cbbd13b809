/*
 * Lets a record name its fields once and builds a JSON writer on that list. FIELDS expands to a
 * static VisitFields that calls a visitor with each field's name and reference, and WriteJson
 * picks a branch by type at compile time, calling itself for fields, keys and elements. All output
 * is appended to one string, whose last character also tells whether a comma is due. A type can
 * meet several of the tests, so the order of the branches is part of the logic.
 */
#pragma once

#include <cmath>
#include <concepts>
#include <cstdio>
#include <map>
#include <string>
#include <type_traits>
#include <vector>

#include "engine/Names.h"
#include "engine/Ref.h"
#include "engine/Time.h"

// FIELDS(a, b, c) lists a record's public fields once, in stored order; saving, JSON, upgrades, the event log and
// comparisons all come from it: `Record::VisitFields(record, [](const char* name, auto& field) {...})`.
#define RECORD_PARENS ()
// Each rescan lets one more postponed RECORD_AGAIN expand. The nesting multiplies the rescans by
// four per level and so bounds the length of a field list; a list beyond it leaves an unexpanded
// RECORD_AGAIN in the code.
#define RECORD_EXPAND(...) RECORD_EXPAND3(RECORD_EXPAND3(RECORD_EXPAND3(RECORD_EXPAND3(__VA_ARGS__))))
#define RECORD_EXPAND3(...) RECORD_EXPAND2(RECORD_EXPAND2(RECORD_EXPAND2(RECORD_EXPAND2(__VA_ARGS__))))
#define RECORD_EXPAND2(...) RECORD_EXPAND1(RECORD_EXPAND1(RECORD_EXPAND1(RECORD_EXPAND1(__VA_ARGS__))))
#define RECORD_EXPAND1(...) __VA_ARGS__
// A macro does not expand inside its own expansion, so the repetition goes through RECORD_AGAIN,
// whose parentheses arrive one scan late.
#define RECORD_EACH(first, ...) \
    visit(#first, self.first);  \
    __VA_OPT__(RECORD_AGAIN RECORD_PARENS(__VA_ARGS__))
#define RECORD_AGAIN() RECORD_EACH
#define FIELDS(...)                                                                          \
    template <class Self, class Visitor>                                                     \
    static void VisitFields([[maybe_unused]] Self& self, [[maybe_unused]] Visitor&& visit) { \
        __VA_OPT__(RECORD_EXPAND(RECORD_EACH(__VA_ARGS__)))                                  \
    }

namespace engine {

template <class T>
concept IsRecord = requires(T& record) {
    T::VisitFields(record, [](const char*, auto&) {});
};

void WriteJsonText(std::string& out, std::string_view text);

/// Appends a value as JSON: records by their fields, enumerations by name, references by the target's name.
template <class T>
void WriteJson(std::string& out, const T& value) {
    // Comes before the integral test, which bool meets too.
    if constexpr (std::same_as<T, bool>) {
        out += value ? "true" : "false";
    } else if constexpr (std::is_enum_v<T>) {
        std::string_view name = EnumName(value);
        if (name.empty())
            out += std::to_string(static_cast<long long>(value));
        else
            WriteJsonText(out, name);
    } else if constexpr (std::integral<T>) {
        out += std::to_string(value);
    } else if constexpr (std::floating_point<T>) {
        char text[32];
        std::snprintf(text, sizeof text, "%.9g", static_cast<double>(value));
        // JSON has no infinity or NaN.
        out += std::isfinite(value) ? text : "null";
    } else if constexpr (std::is_convertible_v<const T&, std::string_view>) {
        WriteJsonText(out, value);
    } else if constexpr (std::same_as<T, DateTime>) {
        out += std::to_string(static_cast<long long>(value.seconds));
    } else if constexpr (IsRecord<T>) {
        out += '{';
        T::VisitFields(value, [&out](const char* name, const auto& field) {
            // A finished value never ends in an opening brace, so finding one means that this is
            // the first field.
            if (out.back() != '{') out += ',';
            WriteJsonText(out, name);
            out += ':';
            WriteJson(out, field);
        });
        out += '}';
    } else if constexpr (requires { value.Get(); }) {
        out += value.Get() ? "\"object\"" : "null";
    } else if constexpr (requires { value.begin()->second; }) {
        out += '{';
        for (const auto& [key, item] : value) {
            if (out.back() != '{') out += ',';
            // JSON keys must be text, so the key is written apart first: 7 has no quotes yet and
            // becomes "7", while a string already has them.
            std::string name;
            WriteJson(name, key);
            if (name.front() == '"')
                out += name;
            else
                WriteJsonText(out, name);
            out += ':';
            WriteJson(out, item);
        }
        out += '}';
    } else if constexpr (requires { value.begin(); }) {
        out += '[';
        for (const auto& item : value) {
            if (out.back() != '[') out += ',';
            // The cast turns the proxy that a vector of bool hands out into a real bool.
            WriteJson(out, static_cast<const typename T::value_type&>(item));
        }
        out += ']';
    } else if (!value) {
        out += "null";
    } else if constexpr (IsRecord<std::remove_cvref_t<decltype(*value)>>) {
        WriteJson(out, *value);
    } else {
        out += "\"present\"";
    }
}

}  // namespace engine
