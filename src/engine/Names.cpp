/*
 * Cuts the compiler's list of enumeration values into names whose place in the vector is the value
 * itself.
 */
#include "engine/Names.h"

#include <algorithm>

namespace engine::detail {

std::vector<std::string_view> SplitListedValues(std::string_view list) {
    const std::string_view label = "Values = ";
    const std::size_t close = list.size() - 2;
    std::vector<std::string_view> names;
    for (std::size_t at = list.find(label) + label.size() + 1; at < close;) {
        const std::size_t end = std::min(list.find(',', at), close);
        const std::string_view value = list.substr(at, end - at);
        // An undeclared value leaves an empty name, so that later ones keep their index. `E::A`
        // becomes `A`; without a colon the whole text stays.
        names.push_back(EndsUndeclared(value) ? std::string_view() : value.substr(value.rfind(':') + 1));
        at = end + 2;
    }
    return names;
}

std::string_view NameAt(const std::vector<std::string_view>& names, std::size_t index) {
    return index < names.size() ? names[index] : std::string_view();
}

std::optional<std::size_t> IndexOf(const std::vector<std::string_view>& names, std::string_view name) {
    const auto found = std::find(names.begin(), names.end(), name);
    // An empty name would otherwise match the first undeclared value.
    if (name.empty() || found == names.end()) return std::nullopt;
    return found - names.begin();
}

}  // namespace engine::detail
