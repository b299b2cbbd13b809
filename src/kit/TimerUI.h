#pragma once

#include <string>

#include "core/Engine.h"
#include "engine/ui/Label.h"

namespace game {

/// A countdown beside a button.
class TimerUI : public Component {
public:
    Ref<Label> counterText;

    void SetTimerText(const std::string& text) { counterText->SetText(text); }
    void Activation(bool value) { Object().SetActive(value); }
};

}  // namespace game
