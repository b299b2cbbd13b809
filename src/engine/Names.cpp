#include "engine/Names.h"

#include <algorithm>

namespace engine::detail {

// The compiler spells a list of enumeration values as "Name, (Enum)7, Other": undeclared ones come out as casts.
std::vector<std::string_view> SplitListedValues(std::string_view list) {
    std::vector<std::string_view> names;
    const std::string_view opening = "Values = {";
    for (std::size_t at = list.find(opening) + opening.size(); at < list.size();) {
        const std::size_t end = list.find_first_of(",}", at);
        std::string_view value = list.substr(at, end - at);
        names.push_back(value.front() == '(' ? std::string_view() : value.substr(value.rfind(':') + 1));
        if (list[end] == '}') break;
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
