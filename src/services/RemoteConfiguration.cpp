/*
 * Reads a remote value as the type the caller wants, whichever of the four kinds it holds. Text is
 * parsed, numbers are converted, and what doesn't fit gives no value, so the caller can fall back
 * on its own.
 */
#include "services/RemoteConfiguration.h"

#include <algorithm>
#include <cctype>
#include <charconv>

namespace services {

namespace {

template <class Number>
std::optional<Number> Parse(const std::string& text) {
    Number number{};
    auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
    // The whole text has to be a number: "25" gives 25, but "25px" and " 25" give none.
    if (error != std::errc() || end != text.data() + text.size()) return std::nullopt;
    return number;
}

}  // namespace

std::optional<double> AsDecimal(const RemoteValue& value) {
    if (const auto* text = std::get_if<std::string>(&value)) return Parse<double>(*text);
    if (const auto* decimal = std::get_if<double>(&value)) return *decimal;
    if (const auto* whole = std::get_if<int64_t>(&value)) return static_cast<double>(*whole);
    return std::nullopt;
}

std::optional<int64_t> AsWhole(const RemoteValue& value) {
    if (const auto* text = std::get_if<std::string>(&value)) return Parse<int64_t>(*text);
    if (const auto* whole = std::get_if<int64_t>(&value)) return *whole;
    const auto* decimal = std::get_if<double>(&value);
    // Casting a double beyond the range of int64_t is undefined, so the limits stay just inside
    // it. NaN fails both comparisons and gives none.
    if (!decimal || !(*decimal > -9e18 && *decimal < 9e18)) return std::nullopt;
    // Cuts towards zero: 2.9 becomes 2 and -2.9 becomes -2. The text "2.9" gives none instead.
    return static_cast<int64_t>(*decimal);
}

std::optional<bool> AsBool(const RemoteValue& value) {
    if (const auto* truth = std::get_if<bool>(&value)) return *truth;
    // By way of text the whole number 1 and "TRUE" both count as true. The decimal 1.0 turns into
    // "1.000000" and gives none.
    std::string text = AsText(value);
    std::ranges::transform(text, text.begin(), [](unsigned char letter) { return std::tolower(letter); });
    if (text == "true" || text == "1") return true;
    if (text == "false" || text == "0") return false;
    return std::nullopt;
}

std::string AsText(const RemoteValue& value) {
    if (const auto* text = std::get_if<std::string>(&value)) return *text;
    if (const auto* truth = std::get_if<bool>(&value)) return *truth ? "true" : "false";
    if (const auto* whole = std::get_if<int64_t>(&value)) return std::to_string(*whole);
    // Writes six decimals, so 0.5 becomes "0.500000".
    return std::to_string(std::get<double>(value));
}

}  // namespace services
