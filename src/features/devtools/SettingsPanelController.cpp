/*
 * Switches between the main page and its sub-pages by hiding all of them first and then showing
 * one. It also holds the full reset, the switch for the debug objects and the way out of the game.
 */
#include "features/devtools/SettingsPanelController.h"

#include "core/GameStateManager.h"
#include "core/GlobalVariables.h"
#include "engine/Files.h"
#include "engine/Preferences.h"
#include "engine/render/Device.h"
#include "table/flow/LevelManager.h"

namespace game {

void SettingsPanelController::OnSettingsButtonClicked() {
    if (!GameStateManager::Instance()->CheckGameState(GameStates::TABLE_CHANGING)) SettingsPanel->SetActive(true);
}

void SettingsPanelController::OnSubPanelClicked(GameObject& panel) {
    // Hiding comes before showing, as the panel may itself be in SubPanels and would be switched
    // off again.
    DisableAllPanels();
    panel.SetActive(true);
}

void SettingsPanelController::OnSubPanelClosed() {
    DisableAllPanels();
    SettingsPanel->SetActive(true);
}

// Covers the main page as well, so callers that want it have to show it again afterwards.
void SettingsPanelController::DisableAllPanels() {
    SettingsPanel->SetActive(false);
    for (const auto& panel : SubPanels) panel->SetActive(false);
}

// Clears what is stored and also the token held in memory, since the game runs on for five seconds
// before it asks to quit.
void SettingsPanelController::OnResetGameButtonClicked() {
    constexpr float kSecondsToQuit = 5;
    GlobalVariables::IsABReset = true;
    Preferences::DeleteAll();
    ForgetData();
    GlobalVariables::FirebaseInstallationToken.clear();
    Log(LogKind::Info, "Everything was deleted; the game ends in a moment.");
    Tween::DelayedCall(kSecondsToQuit, [] { Device::AskToQuit(); });
}

void SettingsPanelController::OnClickOpenCloseDebugButtons() {
    LevelManager& level = *LevelManager::Instance();
    // Other build types leave before the preference is read, so the press has no effect there.
    if (level.BuildType != LevelManager::DEVELOPMENT) return;
    // They show at first, so the first press hides them.
    level.ActivationAllDebugObjects(Preferences::GetInt("Debug_DevelopmentButtonsActive", 1) != 1);
}

void SettingsPanelController::QuitApp() { Device::AskToQuit(); }

}  // namespace game
