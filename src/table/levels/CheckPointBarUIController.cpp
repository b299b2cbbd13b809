/*
 * Animates the checkpoint bar with its percent text and shows the stage on a badge.
 * SetFillBarValue compares the new share and the saved real stage with those it last saw, and
 * chooses between setting, filling and wrapping round. FillBarTween runs the movement, and its
 * update keeps the text in step with the image.
 */
#include "table/levels/CheckPointBarUIController.h"

#include <cmath>

#include "core/CurrentGame.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "engine/ui/UITweens.h"

namespace game {

void CheckPointBarUIController::OnEnabled() { Transform().SetLocalScale(1); }

void CheckPointBarUIController::OnFirstFrame() { SetBadgeImage(Remote().HomePageActive ? armorSprite : badgeSprite); }

void CheckPointBarUIController::OnDisabled() { KillTweens(); }

// A punch stopped midway would leave the bar at an odd size, so the scale is put back to 1.
void CheckPointBarUIController::KillTweens() {
    _fillImageTween.Kill();
    _punchTween.Kill();
    Transform().SetLocalScale(1);
}

void CheckPointBarUIController::UpdateBadgeText() { SetBadgeText(GetSetPlayerDataValues::GetCheckPointRealStage()); }
void CheckPointBarUIController::SetBadgeText(int value) { badgeText->SetText(std::to_string(value)); }
void CheckPointBarUIController::SetBadgeImage(const std::string& picture) { badge->SetPicture(picture); }

void CheckPointBarUIController::SetPercentTextValue(float value) {
    percentText->SetText(std::to_string(std::lround(value)) + "%");
}

float CheckPointBarUIController::GetFillBarAmount() const { return filledImage->FillAmount(); }
// Stops the running movement first, so the new one starts from the fill reached so far. A stage of
// 0 in _beforeRealStage means that nothing has been shown yet.
void CheckPointBarUIController::SetFillBarValue(float value) {
    KillTweens();
    const int realStage = GetSetPlayerDataValues::GetCheckPointRealStage();
    const float current = GetFillBarAmount();
    // What the player brings with him is no progress to be shown.
    if (_beforeRealStage == 0) {
        filledImage->SetFillAmount(value);
        SetPercentTextValue(GetFillBarAmount() * 100);
        _beforeRealStage = realStage;
        return;
    }
    if (realStage == _beforeRealStage || value > current) {
        FillBarTween(value, [this, value] {
            if (value == 1) Empty();
        });
    } else if (value < current) {
        // A real checkpoint was passed: full, empty, and on to the new value.
        FillBarTween(1, [this, value] {
            // From 0.9 to 0.3 after a new stage, the bar runs to 1, drops to 0 and runs to 0.3,
            // half a second for each run.
            Empty();
            FillBarTween(value > 1 ? value - 1 : value, {});
        });
    }
    _beforeRealStage = realStage;
}

void CheckPointBarUIController::Empty() {
    filledImage->SetFillAmount(0);
    SetPercentTextValue(0);
}

void CheckPointBarUIController::FillBarTween(float value, Action onComplete) {
    _fillImageTween = FillTo(*filledImage, value, 0.5f)
                          .Ease(Ease::Linear)
                          .OnStart([this] { _punchTween = Tween::PunchScale(Transform(), vec3(0.1f), 1, 1, 0.2f); })
                          .OnUpdate([this] { SetPercentTextValue(GetFillBarAmount() * 100); });
    // Attached only when there is something to do; the second run of a wrap passes an empty
    // action.
    if (onComplete) _fillImageTween.OnComplete(std::move(onComplete));
}

}  // namespace game
