/*
 * Shows the settings and applies what the player changes in them. A toggle flips its value in the
 * game data first, then announces it as an event and redraws its button, as both of these read the
 * stored value. Opening the panel redraws the toggles and announces music and sound again. Leaving
 * for a restart sets a flag that OnDisabled reads.
 */
#include "features/settings/SettingsPanel.h"

#include <SDL2/SDL_clipboard.h>

#include "core/CurrentGame.h"
#include "core/GameStateManager.h"
#include "core/GlobalVariables.h"
#include "core/events/FeatureEvents.h"
#include "core/events/GameEvents.h"
#include "core/records/GameData.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/Preferences.h"
#include "engine/ui/Image.h"
#include "engine/ui/InputField.h"
#include "engine/ui/Label.h"
#include "features/devtools/DeveloperSettings.h"
#include "features/shop/IAPManager.h"
#include "kit/pieces/Style.h"
#include "services/Services.h"
#include "table/flow/GamePlayUIController.h"
#include "table/flow/RestartController.h"
#include "table/flow/RestartUIController.h"

namespace game {

namespace {

constexpr float kTapWindow = 2;

// Gives a reference into the stored settings, so an assignment to the result changes them
// directly.
bool& Value(SettingsPanel::Toggle toggle) {
    SettingsData& settings = GlobalVariables::GameData->Settings;
    switch (toggle) {
        case SettingsPanel::Music: return settings.Musics;
        case SettingsPanel::Sound: return settings.Sounds;
        case SettingsPanel::Vibration: break;
    }
    return settings.Vibration;
}

void Announce(SettingsPanel::Toggle toggle) {
    const bool value = Value(toggle);
    switch (toggle) {
        case SettingsPanel::Music: return Raise(AudioEnum::Activation_Music, ActivationMusicEventParameters{value});
        case SettingsPanel::Sound: return Raise(AudioEnum::Activation_Sound, ActivationSoundEventParameters{value});
        case SettingsPanel::Vibration: return Raise(EventTypes::HAPTIC_CHANGED, HapticChangedEventParameters{value});
    }
}

}  // namespace

void SettingsPanel::OnEnabled() {
    popUpOpenTween.Kill();
    _isRestarting = false;
    for (Toggle toggle : {Vibration, Music, Sound}) ShowFace(toggle);
    Announce(Music);
    Announce(Sound);
    ShowTexts();
    CanvasPanelBase::OnEnabled();
    const bool isInLevel = !GameStateManager::Instance()->CheckGameState(GameStates::MAIN_MENU);
    RestartButton->SetActive(isInLevel);
    ExitGameButton->SetActive(isInLevel && Remote().HomePageActive);
}

void SettingsPanel::ShowTexts() {
    VersionNumberText->SetText(": " + services::Services::Current().device.applicationVersion);
    // Without an identifier the two labels keep their text. The long one holds it whole, because
    // the copy button reads it from there.
    const std::string& id = GlobalVariables::FirebaseInstallationToken;
    if (!id.empty()) {
        FirebaseFakeIdText->SetText(id.substr(0, 10) + "...");
        FirebaseIDText->SetText(id);
    }
    LanguageButton->SetActive(Remote().LocalizationActive);
    ABNameText->SetText(Remote().AbAndVariantName);
}

void SettingsPanel::OnDisabled() {
    CanvasPanelBase::OnDisabled();
    LanguageListBox->SetActive(false);
    // The restart popup that has just opened knows where it was asked.
    if (!_isRestarting) RestartController::SetLocation(RestartLocation::None);
}

void SettingsPanel::OnFrame() {
    if (_timer <= kTapWindow) _timer += Time::Delta();
}

bool SettingsPanel::IsActive(Toggle toggle) const { return Value(toggle); }

void SettingsPanel::OnClickToggle(Toggle toggle) {
    Value(toggle) = !Value(toggle);
    Announce(toggle);
    ShowFace(toggle);
}

void SettingsPanel::ShowFace(Toggle toggle) {
    const bool isOn = Value(toggle);
    // The index is the enum's value, so ToggleButtons must be filled in the order music, sound,
    // vibration, each with a child named Icon.
    Image& face = *ToggleButtons[toggle];
    face.SetShape(isOn ? kit::ButtonShape(kit::Tone::Green, 44) : kit::ControlShape(44));
    Image& icon = *face.Object().Find("Icon")->Get<Image>();
    icon.SetGreyness(isOn ? 0 : 1);
    icon.SetColor(vec4(1, 1, 1, isOn ? 1 : 0.45f));
    if (toggle == Sound) icon.SetPicture(isOn ? "speaker" : "muted");
}

void SettingsPanel::OnClickRestartButton() {
    // Must be set before the panel closes, or OnDisabled would clear the location that the restart
    // popup was opened with.
    _isRestarting = true;
    RestartUIController::Instance()->Open(RestartLocation::Settings);
    ChangeActivation(false);
}

void SettingsPanel::OnClickQuitButton() {
    ChangeActivation(false);
    GamePlayUIController::Instance()->OnClickExitButton();
}

void SettingsPanel::OnClickRestoreButton() {
    IAPManager::Instance()->Restore();
    // The button stays as long as the flag isn't set when Restore returns.
    RestoreButton->SetActive(!GlobalVariables::GameData->Settings.IsRestoredProducts);
}

void SettingsPanel::ShowLanguagePopup(bool value) { LanguageListBox->SetActive(value); }

void SettingsPanel::OnClickVersionFirebaseButton() {
    ++_clickCount;
    // Taps within the window are only counted; the first one after it is judged. Four quick taps
    // and a fifth after two seconds make 5, which is above 4 and shows the identifier, while three
    // and a late fourth just start the count anew.
    if (_timer < kTapWindow) return;
    if (_clickCount > 4) FirebaseIDContainer->SetActive(true);
    _clickCount = 0;
    _timer = 0;
}

void SettingsPanel::OnClickFirebaseIDCopyButton() { SDL_SetClipboardText(FirebaseIDText->Text().c_str()); }

void SettingsPanel::OnClickOpenDebugConsole() {
    Log(LogKind::Info, "debug console clicked");
    // A wrong password ends here, before anything is switched on or stored.
    if (!DeveloperSettings::Get().Unlocks(PasswordField->Text())) return;
    LevelManager::Instance()->ActivateBuildTypeObjects(true);
    Preferences::SetInt("Debug_DevelopmentModeActive", 1);
    ABNameText->Object().SetActive(true);
    SetPrintedLogKind(LogKind::Info);
}

void SettingsPanel::OnClickCloseButton() {
    ChangeActivation(false);
    // So the identifier has to be tapped for again next time.
    FirebaseIDContainer->SetActive(false);
}

}  // namespace game
