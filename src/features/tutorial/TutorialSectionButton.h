#pragma once

#include "core/EventTypes.h"
#include "features/tutorial/TutorialSectionBase.h"

namespace game {

/// Base of the steps in which the player presses one of the two large buttons, while everything else is locked.
template <class ActionButton>
class TutorialSectionButton : public TutorialSectionBase {
public:
    void OnEnter() override {
        Subscribe(_awaited, this, &TutorialSectionButton::CatchEvent);
        LockGamePlayScreen(true);
        _isPointing = false;
    }
    // The hand waits until a press does what it shall: the coins before it may still be on their way.
    void OnExecute() override {
        if (!_isPointing && IsPossible()) Point(true, _delay);
    }
    void OnExit() override {
        Point(false, 0);
        Unsubscribe(_awaited, this, &TutorialSectionButton::CatchEvent);
        RaiseTutorialStateChangeEvent();
    }

protected:
    TutorialSectionButton(EventTypes awaited, float delay) : _awaited(awaited), _delay(delay) {}
    virtual ActionButton& GetButton() const = 0;

private:
    void CatchEvent();
    void Point(bool value, float delay) {
        _isPointing = value;
        ActionButton& button = GetButton();
        button.ActivationTutorialHandParentCanvas(value, delay);
        button.ActivationTutorialTransparentBackgroundImage(value, delay);
        button.ChangeInteractableForTutorial(value);
    }

    EventTypes _awaited;
    float _delay;
    bool _isPointing = false;
};

}  // namespace game
