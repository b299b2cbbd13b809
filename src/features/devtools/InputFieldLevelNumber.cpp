/*
 * Turns typed text into the starting level, and keeps the previous level when the text is not
 * wholly a number.
 */
#include "features/devtools/InputFieldLevelNumber.h"

#include <charconv>

#include "core/GlobalVariables.h"
#include "engine/Log.h"

namespace game {

void InputFieldLevelNumber::OnValueChanged(const std::string& value) {
    int number = 0;
    const char* end = value.data() + value.size();
    const auto [rest, error] = std::from_chars(value.data(), end, number);
    // Both tests are needed: "12a" parses as 12 without an error but leaves "a" over, while empty
    // or too large input sets the error.
    if (error == std::errc() && rest == end)
        GlobalVariables::StartingLevelFromSettingsPanel = number;
    else
        engine::Log(engine::LogKind::Info, "Format error");
}

}  // namespace game
