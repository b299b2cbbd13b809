#pragma once

#include <charconv>
#include <memory>
#include <nlohmann/json.hpp>
#include <optional>

#include "engine/Record.h"

// Reads any record from JSON or CBOR. Include it in sources only: it is slow to compile.
namespace engine {

using Json = nlohmann::json;

/// Takes over the values that are there; fields that lack one keep theirs, except those in the record's
/// `kZeroWhenMissing`. Throws when a value is of another kind than its field.
template <class T>
void ReadJson(const Json& json, T& value) {
    if constexpr (std::is_enum_v<T>) {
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
        T::VisitFields(value, [&json](const char* name, auto& field) {
            if (auto found = json.find(name); found != json.end()) {
                ReadJson(*found, field);
            } else if constexpr (requires { T::kZeroWhenMissing; }) {
                for (std::string_view zero : T::kZeroWhenMissing)
                    if (zero == name) field = {};
            }
        });
    } else if constexpr (requires { typename T::mapped_type; }) {
        value.clear();
        for (const auto& [name, item] : json.items()) {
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
            typename T::value_type element{};
            ReadJson(item, element);
            value.push_back(std::move(element));
        }
    } else if constexpr (requires { value.reset(); typename T::value_type; }) {
        json.is_null() ? value.reset() : ReadJson(json, value.emplace());
    } else {
        static_assert(requires { typename T::element_type; }, "this kind of field can't be read");
        if (json.is_null()) return value.reset();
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

/// The value as JSON, as `WriteJson` spells it.
template <class T>
Json ToJson(const T& value) {
    std::string text;
    WriteJson(text, value);
    return Json::parse(text);
}

}  // namespace engine
