#include "ui/home/MainPageCalendarButton.h"

#include "core/GlobalVariables.h"
#include "engine/ui/Label.h"
#include "levels/LevelUpPointsController.h"
#include "liveops/rewards/CalendarHandler.h"
#include "remoteconfig/RemoteConfigData.h"
#include "ui/NotificationIndicator.h"
#include "ui/home/MainPageFooterUIController.h"

namespace game {

int MainPageCalendarButton::UnlockLevel() {
    return LevelUpPointsController::Instance()->GetRealCheckPointByLastOpenedCoin(
        GlobalVariables::FirebaseRemoteConfigData->CalenderOfferCoinIndex);
}

void MainPageCalendarButton::OnEnabled() {
    bool isUnlocked = CalendarHandler::IsCalendarUnlocked();
    std::string level = std::to_string(UnlockLevel());
    notificationIndicator->Activation(isUnlocked);
    popupText->SetText("Unlock at Level " + level);
    SetDescriptionText(isUnlocked ? "Ready" : "Level " + level);
}

void MainPageCalendarButton::OnDisabled() {
    popupTween.Kill();
    popupUI->Transform().SetLocalScale(0);
}

void MainPageCalendarButton::OnClickCalendarButton() {
    if (CalendarHandler::IsCalendarUnlocked())
        MainPageFooterUIController::Instance()->OnClickCalendarButton();
    else
        ShowPopupTween();
}

void MainPageCalendarButton::ShowPopupTween() {
    popupTween.Kill();
    Pose& bubble = popupUI->Transform();
    bubble.SetLocalScale(0);
    popupUI->SetActive(true);
    popupTween = Tween::Sequence().Unscaled();
    popupTween.Append(Tween::ScaleTo(bubble, 1, 0.2f));
    popupTween.AppendInterval(3);
    popupTween.Append(Tween::ScaleTo(bubble, 0, 0.2f));
    popupTween.AppendCall([bubbleObject = popupUI] { bubbleObject->SetActive(false); });
}

void MainPageCalendarButton::SetDescriptionText(const std::string& text) { descriptionText->SetText(text); }

// The button stands in a place of its own, which closes up when the feature is away.
void MainPageCalendarButton::Activation(bool value) { Object().Parent()->SetActive(value); }

}  // namespace game
