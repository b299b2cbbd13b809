/*
 * Paints a language's button by whether that language is current, and on a click switches to it,
 * stores the choice and closes the list.
 */
#include "features/settings/LanguageButton.h"

#include "engine/Preferences.h"
#include "engine/ui/Image.h"
#include "features/settings/SettingsPanel.h"
#include "kit/pieces/Style.h"

namespace game {

void LanguageButton::OnEnabled() {
    // Asked only here, so a change shows once the button is enabled again.
    const bool isCurrent = LanguageManager::Instance()->CurrentLanguage == selectedLanguage;
    ButtonBg->SetShape(isCurrent ? kit::ButtonShape(kit::Tone::Green, 36) : kit::ControlShape(36));
}

void LanguageButton::ChangeLanguage() {
    LanguageManager::Instance()->ChangeLanguage(selectedLanguage);
    Preferences::SetInt("SelectedLanguage", static_cast<int>(selectedLanguage));
    SettingsPanel::Instance()->ShowLanguagePopup(false);
}

}  // namespace game
