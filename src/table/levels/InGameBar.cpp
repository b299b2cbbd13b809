/*
 * Shows progress between two activation stages and queues an explanation panel once the bar is
 * full. OnCreated collects the stages at which the special kinds begin, and each OnEnabled finds
 * the kind that comes next and starts the fill tween. The tween writes the percentage as it runs
 * and ends in OnFillBarFilled, which looks up the panel by nextIngameElement. InGameItemMapping
 * therefore has to set that field before SetFillBarValue starts the tween.
 */
#include "table/levels/InGameBar.h"

#include <cmath>

#include "core/GetSetPlayerDataValues.h"
#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "engine/ui/UITweens.h"
#include "kit/UIShowController.h"
#include "table/board/coins/InGameElementActivationController.h"

namespace game {

void InGameBar::OnCreated() {
    // Of two kinds that begin together the first one is announced.
    auto add = [this]<class Controller>(Controller* controller, IngameElementsEnum kind) {
        if (controller) IngameElementsDictionary.try_emplace(controller->GetActivationStage(), kind);
    };
    add(HiddenCoinActivationController::Instance(), IngameElementsEnum::Hidden);
    add(RainbowCoinActivationController::Instance(), IngameElementsEnum::Rainbow);
    add(IcedCoinActivationController::Instance(), IngameElementsEnum::Iced);
    add(StickedCoinActivationController::Instance(), IngameElementsEnum::Sticked);
}

void InGameBar::OnEnabled() {
    int stage = GetSetPlayerDataValues::GetCheckPointRealStage();
    int previousStage = 0;
    int nextStage = 0;
    IngameElementsEnum nextKind = IngameElementsEnum::None;
    // The map is sorted by stage, so the loop can stop at the first kind that is not yet behind
    // the player.
    for (auto [activation, kind] : IngameElementsDictionary) {
        if (activation <= 0) continue;
        // A kind that begins at this very stage still counts as the next one, which makes the bar
        // full and brings up its explanation.
        if (activation < stage) {
            previousStage = activation;
        } else {
            nextStage = activation;
            nextKind = kind;
            break;
        }
    }
    InGameItemMapping(nextKind);
    SetFillBarValue(stage, previousStage, nextStage);
}

void InGameBar::OnDisabled() {
    // Who is quicker than the bar gets his explanation all the same.
    if (!IsQuitting()) _fillBarTween.Complete();
    // Killing comes after Complete, because a killed tween could no longer report its end.
    _fillBarTween.Kill();
    // A bar that is not full keeps its fill and its text; a full one starts from zero for the next
    // kind.
    if (filledImage->FillAmount() < 1) return;
    filledImage->SetFillAmount(0);
    SetPercentTextValue(0);
}

// None has no picture, so once no further kind is ahead the whole object is switched off.
void InGameBar::InGameItemMapping(IngameElementsEnum kind) {
    static const std::map<IngameElementsEnum, std::string> kPictures{{IngameElementsEnum::Hidden, "question"},
                                                                     {IngameElementsEnum::Rainbow, "rainbow"},
                                                                     {IngameElementsEnum::Iced, "snowflake"},
                                                                     {IngameElementsEnum::Sticked, "knot"}};
    auto picture = kPictures.find(kind);
    nextIngameElement = picture == kPictures.end() ? IngameElementsEnum::None : kind;
    if (picture != kPictures.end())
        inGameItem->SetPicture(picture->second);
    else
        Object().SetActive(false);
}

void InGameBar::SetFillBarValue(int currentStage, int previousItemStage, int currentStageRequired) {
    // Stage 7 between activations 5 and 9 leaves 2 of 4 stages, so the bar goes to 1 - 2 / 4 =
    // 0.5. While something remains, the divisor is positive, since the previous activation lies
    // below the current stage.
    int remaining = currentStageRequired - currentStage;
    float value = 0;
    float delay = 0.25f;
    if (remaining > 0)
        value = 1 - static_cast<float>(remaining) / static_cast<float>(currentStageRequired - previousItemStage);
    else if (currentStage >= 1 || currentStageRequired >= 1)
        value = 1;
    else
        delay = 0;
    _fillBarTween = FillTo(*filledImage, value, GlobalVariables::IGEFillBarDuration)
                        .Delay(delay)
                        .OnUpdate([this] { SetPercentTextValue(filledImage->FillAmount() * 100); })
                        .OnComplete([this] { OnFillBarFilled(filledImage->FillAmount()); });
}

void InGameBar::OnFillBarFilled(float fillAmount) const {
    auto* queue = UIShowController::Instance();
    // The limit just below 1 tolerates rounding in the fill amount.
    if (fillAmount < 0.99f || !queue) return;
    if (auto explanation = Explanations.find(nextIngameElement); explanation != Explanations.end())
        queue->AddOffer(explanation->second.Get(), 3, false, {GameStates::PLAYING});
}

void InGameBar::SetPercentTextValue(float value) { percentText->SetText(std::to_string(std::lround(value)) + "%"); }

}  // namespace game
