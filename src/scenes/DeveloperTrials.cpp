/*
 * Builds interface pieces that start hidden, and a list of named actions that show them or set off
 * other functions of the game. AddDeveloperTrials makes its two groups once and the actions it
 * returns keep references to them, so the list can be run only while those objects live.
 * AddAccountButtons stands apart: it hangs its row on the settings panel and returns it for the
 * caller to switch on. Both reach their parents through Instance() and dereference the result, so
 * the gameplay screen, the ad break panel and the settings panel have to exist before the calls.
 */
#include "core/CurrentGame.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/SaveLoadController.h"
#include "core/records/LevelValuesVirtual.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "features/devtools/SettingsPanelController.h"
#include "features/settings/SettingsPanel.h"
#include "features/shop/HideOpenUiButtons.h"
#include "kit/pieces/Pieces.h"
#include "reports/ads/AdsManager.h"
#include "reports/ads/BeforeInterstitialShowPanel.h"
#include "reports/notifications/PushNotificationManager.h"
#include "scenes/DeveloperTools.h"
#include "scenes/PackLook.h"
#include "table/flow/AdBreakMoney.h"
#include "table/flow/GamePlayUIController.h"
#include "table/flow/MoneyManager.h"
#include "table/levels/CheckPointPanel.h"
#include "table/levels/LevelUpPointsController.h"

namespace game {

namespace {

using namespace kit;

void OpenShop() { GamePlayUIController::Instance()->OnClickShopButton(); }

/// At the right edge of the gameplay screen, over all the rest.
GameObject& AddFloatingButtons() {
    GameObject& screen = *GamePlayUIController::Instance()->Object().Find("Column");
    // Without a size the group is a single point in the middle of the right edge, and the negative
    // x positions of its buttons lead into the screen.
    GameObject& group = AddObject(screen, "FloatingButtons", {.anchor = {1, 0.5f}, .size = vec2(0)});
    group.SetActive(false);
    Button& noAds = AddSquareButton(group, "NoAdsFloatingButton", "", {.position = {-90, 160}, .size = vec2(124)});
    noAds.OnClick(&OpenShop);
    AddNoAdsSign(noAds.Object(), {.size = vec2(94)});

    Button& large = AddBigButton(group, "ShopLargeButton", Tone::Yellow, "MainMenu_ShopButton",
                                 {.position = {-180, 0}, .size = {300, 120}});
    large.OnClick(&OpenShop);
    Button& small = AddSquareButton(group, "ShopSmallButton", "shop", {.position = {-90, 0}, .size = vec2(112)});
    // Only the large button starts active, which is the state that SlideShopButton reads as ready
    // to be hidden.
    small.Object().SetActive(false);
    auto& slide = group.Add<HideOpenUiButtons>();
    slide.ShopLargeButton = &large.Object();
    slide.ShopSmallButton = &small.Object();
    slide.ShopMoveAnimationX = 400;
    // The capture refers to the component, not to the local name, so it stays valid after this
    // function returns.
    small.OnClick([&slide] { slide.OpenShopButton(); });
    return group;
}

// Goes by the large button's own active flag, and shows the whole group first, since a hidden
// group would hide the movement too.
void SlideShopButton(GameObject& floating) {
    floating.SetActive(true);
    auto& slide = *floating.Get<HideOpenUiButtons>();
    slide.ShopLargeButton->ActiveSelf() ? slide.HideShopButton() : slide.OpenShopButton();
}

GameObject& AddAdBreakMoney() {
    GameObject& area = AddObject(*BeforeInterstitialShowPanel::Instance()->popUpBackground, "MoneyArea",
                                 {.anchor = {0.5f, 0}, .position = {0, -90}, .size = {420, 130}});
    area.SetActive(false);
    auto& money = area.Add<AdBreakMoney>();
    // The amount is read once, while the button is built: a whole number 50 becomes "+50", and
    // later changes to the remote value don't reach this label.
    Button& collect = AddBigButton(area, "CollectMoneyButton", Tone::Green,
                                   "+" + std::to_string(Remote().AdbreakReward), {.size = {420, 130}});
    AddIcon(collect.Object(), "coin", {.anchor = {0, 0.5f}, .position = {80, 4}, .size = vec2(84)});
    collect.OnClick([&money] { money.CollectMoney(); });
    return area;
}

// Fills the panel before showing it, so it opens with the stage and both rewards in place.
void ShowCheckPointReward() {
    LevelUpPointsController::Instance()->SetCheckPointPanelValues(
        GetSetPlayerDataValues::GetCheckPointRealStage(), Remote().LevelUpRewardAmount, Remote().PiggyBankRewardAmount);
    CheckPointPanel::Instance()->ChangeActivation(true);
}

}  // namespace

std::vector<DeveloperTrial> AddDeveloperTrials() {
    GameObject& floating = AddFloatingButtons();
    GameObject& money = AddAdBreakMoney();
    return {{"Floating buttons", [&floating] { floating.SetActive(!floating.ActiveSelf()); }},
            {"Slide shop button", [&floating] { SlideShopButton(floating); }},
            {"Ad break money",
             [&money] {
                 money.SetActive(true);
                 BeforeInterstitialShowPanel::Instance()->ChangeActivation(true);
             }},
            {"Checkpoint reward", &ShowCheckPointReward},
            {"Restore last save",
             [] {
                 SaveLoadController::RestoreCurrentLevel();
                 // Comes second because it reads the level values that the restore has just put
                 // back.
                 MoneyManager::Instance()->SetMoneyAmount(Level().CurrentMoneyAmount);
             }},
            {"Reset progress",
             [] {
                 SaveLoadController::Instance()->ResetAllProgress();
                 // Builds the scene anew from the progress that was just cleared, so the reset has
                 // to come first.
                 Scenes::Load(Scenes::ActiveIndex());
             }},
            {"Ad debugger", &AdsManager::MAXDebugger},
            {"No notifications", &PushNotificationManager::CancelAllNotifications}};
}

GameObject& AddAccountButtons() {
    SettingsPanel& settings = *SettingsPanel::Instance();
    GameObject& body = *settings.popUpBackground;
    GameObject& row = AddObject(body, "AccountButtons", {.anchor = {0.5f, 0}, .position = {0, -90}, .size = vec2(0)});
    row.SetActive(false);
    // The two buttons stand 430 apart and each is 410 wide, which leaves a gap of 20 between them.
    Button& restore = AddBigButton(row, "RestoreButton", Tone::Green, "SettingsPanel_RestorePurchases",
                                   {.position = {-215, 0}, .size = {410, 130}});
    restore.Object().Find("Text")->Rect().SetSizeDelta({340, 88});  // for two lines
    restore.OnClick([&settings] { settings.OnClickRestoreButton(); });
    settings.RestoreButton = &restore.Object();
    Button& remove = AddBigButton(row, "DeleteAccountButton", Tone::Red, "SettingsPanel_Delete_Account",
                                  {.position = {215, 0}, .size = {410, 130}});

    // Lies in the row, so it shows only while both the row and the question are active.
    GameObject& question = AddObject(row, "DeleteQuestion", {.position = {0, 420}, .size = {840, 280}});
    question.SetActive(false);
    question.Add<Image>(PanelShape());
    AddLabel(question, "Question", "ARE YOU SURE?", 54, {.position = {0, 70}, .size = {780, 70}});
    AddBigButton(question, "ConfirmDeleteButton", Tone::Red, "CLevelQuit_Yes",
                 {.position = {-200, -50}, .size = {360, 110}})
        .OnClick([&question] {
            question.SetActive(false);
            SettingsPanelController::Instance()->OnResetGameButtonClicked();
        });
    AddBigButton(question, "KeepAccountButton", Tone::Green, "CLevelQuit_No",
                 {.position = {200, -50}, .size = {360, 110}})
        .OnClick([&question] { question.SetActive(false); });
    // Only asks; the reset itself hangs on the confirming button.
    remove.OnClick([&question] { question.SetActive(true); });
    return row;
}

}  // namespace game
