#pragma once

#include <string>

#include "core/Engine.h"

namespace game {

/// The board on a table that shows the number of its last target.
class NextTableBoardTargetUI : public Component {
public:
    SmallFunction<void(const std::string&)> ShowText;

    void SetNextTableTargetValueText(const std::string& text) {
        if (ShowText) ShowText(text);
    }
    void Activation(bool value) { Object().SetActive(value); }
};

}  // namespace game
