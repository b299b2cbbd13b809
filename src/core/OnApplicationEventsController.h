#pragma once

#include "core/Engine.h"

namespace game {

/// Tells the game, by `ONQUIT`, when the application is paused, loses its focus or ends.
class OnApplicationEventsController : public Component {
public:
    void OnPause(bool isPaused) override;
    void OnFocus(bool hasFocus) override;
    void OnQuit() override;
};

}  // namespace game
