#include "engine/Names.h"

#include <algorithm>

namespace engine::detail {

// GCC spells a list of enumeration values as "Values = {Name, (Enum)7, Other}", clang with "<" and ">": undeclared ones come
// out as casts.
std::vector<std::string_view> SplitListedValues(std::string_view list) {
    const std::string_view label = "Values = ";
    list.remove_prefix(list.find(label) + label.size());
    const std::size_t close = list.rfind(list.front() == '{' ? '}' : '>');
    std::vector<std::string_view> names;
    for (std::size_t at = 1; at < close;) {
        const std::size_t end = std::min(list.find(',', at), close);
        std::string_view name = list.substr(at, end - at);
        name.remove_prefix(name.rfind(':') + 1);
        names.push_back(name.find(')') == std::string_view::npos ? name : std::string_view());
        at = end + 2;
    }
    return names;
}

std::string_view NameAt(const std::vector<std::string_view>& names, std::size_t index) {
    return index < names.size() ? names[index] : std::string_view();
}

std::optional<std::size_t> IndexOf(const std::vector<std::string_view>& names, std::string_view name) {
    const auto found = std::find(names.begin(), names.end(), name);
    if (name.empty() || found == names.end()) return std::nullopt;
    return found - names.begin();
}

}  // namespace engine::detail
