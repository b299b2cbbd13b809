/*
 * About once a second, reads the race and the remote settings and sets the button's visibility,
 * its rank badge and, on the home page, its text. A bound descriptionText is what marks the home
 * page, so the labels that exist only there are left alone beside the table. A click goes to
 * RaceManager, or names the level that unlocks races.
 */
#include "features/competitions/RaceButtonController.h"

#include "core/CurrentGame.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/Preferences.h"
#include "engine/Wording.h"
#include "engine/ui/Label.h"
#include "features/competitions/RaceManager.h"
#include "features/home/HomeBubble.h"
#include "kit/NotificationIndicator.h"
#include "table/levels/LevelUpPointsController.h"

namespace game {

namespace {

std::string FirstLevelText(const char* text) {
    const int firstCoin = Remote().RaceFirstStartTarget + 1;
    return TextWith(text,
                    std::to_string(LevelUpPointsController::Instance()->GetRealCheckPointByLastOpenedCoin(firstCoin)));
}

}  // namespace

// OnEnabled sets the counter to 1, so the first frame refreshes at once.
void RaceButtonController::OnFrame() {
    if ((_elapsedTime += Time::Delta()) >= 1) Refresh();
}

void RaceButtonController::Refresh() {
    _elapsedTime = 0;
    const RaceManager& race = *RaceManager::Instance();
    const RemoteConfigData& remote = Remote();
    const bool isUnlocked = GlobalVariables::CurrentLevelData && GetSetPlayerDataValues::RaceActivationCondition();
    const bool isOnHomePage = static_cast<bool>(descriptionText);
    // LastOrder keeps its rank after a race, so it says nothing without RaceActive.
    const bool isRunning = race.RaceActive && race.LastOrder > 0;
    // The home page shows the button while races are still locked, so that a click can name the
    // level.
    buttonPlace->SetActive(isOnHomePage ? remote.RaceActive && remote.HomePageActive : isUnlocked);
    // From then on it never goes away again.
    if (isUnlocked) Preferences::SetInt("RaceButtonShow", 1);
    orderBackground->SetActive(isRunning);
    if (isRunning) orderText->SetText(RaceManager::GetOrderText(race.LastOrder));
    if (isOnHomePage) Describe(isRunning, isUnlocked);
}

void RaceButtonController::Describe(bool isRunning, bool isUnlocked) {
    notificationIndicator->Activation(!isRunning && isUnlocked);
    descriptionText->SetText(isRunning    ? RaceManager::Instance()->GetRemainingTimeText()
                             : isUnlocked ? "ShopPanel_ButtonFree"
                                          : FirstLevelText("Level {level}"));
}

void RaceButtonController::OnClick() {
    RaceManager& race = *RaceManager::Instance();
    if (popupUI && !race.RaceActive && !GetSetPlayerDataValues::RaceActivationCondition())
        popupUI->Say(FirstLevelText("Unlock at Level {level}"));
    else
        race.OpenRace();
}

}  // namespace game
