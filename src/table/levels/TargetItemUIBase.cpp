/*
 * Draws one look of a target and animates the current one. The blink scales the whole object,
 * while the reach and return animations scale only its picture.
 */
#include "table/levels/TargetItemUIBase.h"

#include "core/GlobalVariables.h"
#include "engine/ui/Image.h"
#include "engine/ui/Label.h"

namespace game {

void TargetItemUIBase::SetCoinColor(vec4 color) {
    if (CoinImage) CoinImage->SetColor(color);
}

void TargetItemUIBase::SetCoinNumberText(const std::string& text) {
    if (CoinNumberText) CoinNumberText->SetText(text);
}

// The scale set in the scene is the blink's upper end and the size to which a stopped blink
// returns.
void CurrentTargetItemUI::OnCreated() { _localScale = Transform().LocalScale(); }
void CurrentTargetItemUI::OnEnabled() { TargetBlinkSequence(); }
void CurrentTargetItemUI::OnDisabled() { KillTargetBlinkSequence(true); }

void CurrentTargetItemUI::TargetBlinkSequence() {
    Transform().SetLocalScale(0.9f * _localScale);
    _blink = Tween::ScaleTo(Transform(), _localScale, 0.75f).Loops(-1, true);
}

void CurrentTargetItemUI::KillTargetBlinkSequence(bool complete) {
    // A killed tween leaves the object at any size between 0.9 and full, hence the reset.
    _blink.Kill();
    if (complete) Transform().SetLocalScale(_localScale);
}

void CurrentTargetItemUI::TargetReachSequence() {
    // Both scales multiply, so the blink has to end at full size before the picture grows.
    KillTargetBlinkSequence(true);
    Tween::ScaleTo(ItemImage->Transform(), 1.05f, GlobalVariables::TargetUIImageMovementDuration);
}

void CurrentTargetItemUI::TargetToNormalSequence(float delayTime) {
    KillTargetBlinkSequence(true);
    Tween::ScaleTo(ItemImage->Transform(), 1, GlobalVariables::TargetUIImageMovementDuration).Delay(delayTime);
}

}  // namespace game
