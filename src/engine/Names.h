#pragma once

#include <array>
#include <optional>
#include <string_view>
#include <utility>

namespace engine {

namespace detail {

template <class E, E... Values>
constexpr std::string_view ListedValues() {
    return __PRETTY_FUNCTION__;
}

// The compiler spells a list of enumeration values as "Name, (Enum)7, Other": undeclared ones come out as casts.
template <class E, int Count>
constexpr auto MakeNames() {
    constexpr std::string_view text = []<std::size_t... I>(std::index_sequence<I...>) {
        return ListedValues<E, static_cast<E>(static_cast<int>(I))...>();
    }
    (std::make_index_sequence<Count>{});
    std::array<std::string_view, Count> names{};
    std::size_t at = text.find("Values = {") + 10;
    for (auto& name : names) {
        std::size_t end = text.find_first_of(",}", at);
        std::string_view value = text.substr(at, end - at);
        if (value.front() != '(') name = value.substr(value.rfind(':') + 1);
        at = end + 2;
    }
    return names;
}

template <class E, int Count>
inline constexpr auto kNames = MakeNames<E, Count>();

}  // namespace detail

/// How many values (from 0) of an enumeration can have names: enough for the longest one.
inline constexpr int kEnumSize = 140;

/// The declared name of an enumeration's value, or "" for an undeclared one.
template <class E>
constexpr std::string_view EnumName(E value) {
    const auto& names = detail::kNames<E, kEnumSize>;
    auto index = static_cast<std::size_t>(value);
    return index < names.size() ? names[index] : std::string_view();
}

template <class E>
constexpr std::optional<E> EnumFromName(std::string_view name) {
    const auto& names = detail::kNames<E, kEnumSize>;
    for (std::size_t i = 0; i < names.size(); ++i)
        if (!name.empty() && names[i] == name) return static_cast<E>(i);
    return std::nullopt;
}

}  // namespace engine
