/*
 * Binds itself to the button on its object and answers a click with vibration, sound and a short
 * dip in scale.
 */
#include "kit/ButtonClickSequence.h"

#include "core/EventTypes.h"
#include "engine/ui/Button.h"
#include "kit/VibrationController.h"

namespace game {

void ButtonClickSequence::OnCreated() {
    _initialScale = Transform().LocalScale();
    if (auto* button = Object().Get<Button>()) button->OnClick([this] { OnClick(); });
}

void ButtonClickSequence::OnClick() {
    OnClickWithoutSequence();
    // A quick second click replaces the running dip. Both tweens aim at the scale saved on
    // creation, so repeated clicks cannot shrink the button for good.
    _sequence.Kill();
    _sequence = Tween::Sequence();
    _sequence.Append(Tween::ScaleTo(Transform(), _initialScale * 0.95f, 0.05f));
    _sequence.Append(Tween::ScaleTo(Transform(), _initialScale, 0.05f));
}

void ButtonClickSequence::OnClickWithoutSequence() {
    SelectionHaptic();
    Raise(AudioEnum::PlayButtonClickSound);
}

}  // namespace game
