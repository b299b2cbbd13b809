#pragma once

#include "kit/language/LanguageManager.h"

namespace engine {
class Image;
}

namespace game {

/// An entry of the settings' list of languages. It stands out while its language is the current one.
class LanguageButton : public Component {
public:
    explicit LanguageButton(LanguageManager::Languages language) : selectedLanguage(language) {}
    void OnEnabled() override;

    /// The player's own choice, which stays.
    void ChangeLanguage();

    LanguageManager::Languages selectedLanguage;
    Ref<Image> ButtonBg;
};

}  // namespace game
