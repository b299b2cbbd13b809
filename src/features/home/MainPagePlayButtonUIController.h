#pragma once

#include "core/Engine.h"
#include "core/EventTypes.h"
#include "engine/ui/CanvasGroup.h"

namespace game {

/// Only announces the tap: the home page decides what is played.
class MainPagePlayButtonUIController : public Component {
public:
    Ref<CanvasGroup> canvasGroup;

    void OnClickButton() { Raise(MainPageEventTypes::PlayButtonClicked); }
    void Activation(bool value) { Object().SetActive(value); }
};

}  // namespace game
