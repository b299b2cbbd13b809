#pragma once

#include "core/Engine.h"

namespace engine {
class Label;
}

namespace game {

/// Keeps a button to the win streak up to date: on the home page, or beside the table of a game without one. It stays on an
/// object that is always active, as the button isn't.
class WinStreakButtonController : public Component {
public:
    explicit WinStreakButtonController(bool isOnHomePage) : _isOnHomePage(isOnHomePage) {}

    Ref<GameObject> buttonPlace;
    Ref<GameObject> button;
    Ref<Label> streakAmountText;
    Ref<Label> durationText;
    Ref<Label> plusText;  ///< slides in when a checkpoint was won

    static void OnClick();

    void OnEnabled() override;
    void OnDisabled() override;
    void OnFrame() override;

private:
    void UpdateStreakAmountText();
    void OnMainMenuReturnedAfterCheckPointReached();
    void EndReturn();

    bool _isOnHomePage;
    Tween _plusTween;
};

}  // namespace game
