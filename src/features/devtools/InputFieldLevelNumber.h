#pragma once

#include <string>

namespace game {

/// The level that a developer types.
struct InputFieldLevelNumber {
    static void OnValueChanged(const std::string& value);
};

}  // namespace game
