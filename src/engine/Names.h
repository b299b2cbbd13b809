#pragma once

#include <optional>
#include <string_view>
#include <utility>
#include <vector>

namespace engine {

/// How many values (from 0) of an enumeration can have names. The build fails when one outgrows it.
inline constexpr int kEnumSize = 140;

namespace detail {

// GCC spells a list of enumeration values as "Values = {Name, (Enum)7, Other}", clang with "<" and ">": undeclared ones come
// out as casts.
template <class E, E... Values>
constexpr const char* ListedValues() {
    return __PRETTY_FUNCTION__;
}

constexpr bool EndsUndeclared(std::string_view list) {
    return list.find(')', list.rfind(':') + 1) != std::string_view::npos;
}

std::vector<std::string_view> SplitListedValues(std::string_view list);

// Worked out at the first use: compilers are slow at it, programs aren't.
template <class E>
const std::vector<std::string_view>& Names() {
    static_assert(EndsUndeclared(ListedValues<E, static_cast<E>(kEnumSize)>()),
                  "raise kEnumSize: this enumeration is longer");
    static const auto names = []<std::size_t... I>(std::index_sequence<I...>) {
        return SplitListedValues(ListedValues<E, static_cast<E>(I)...>());
    }
    (std::make_index_sequence<kEnumSize>{});
    return names;
}

std::string_view NameAt(const std::vector<std::string_view>& names, std::size_t index);
std::optional<std::size_t> IndexOf(const std::vector<std::string_view>& names, std::string_view name);

}  // namespace detail

/// The declared name of an enumeration's value, or "" for an undeclared one.
template <class E>
std::string_view EnumName(E value) {
    return detail::NameAt(detail::Names<E>(), static_cast<std::size_t>(value));
}

template <class E>
std::optional<E> EnumFromName(std::string_view name) {
    const auto index = detail::IndexOf(detail::Names<E>(), name);
    return index ? std::optional(static_cast<E>(*index)) : std::nullopt;
}

}  // namespace engine
