#pragma once

#include <array>

#include "kit/CanvasPanelBase.h"

namespace engine {
class Image;
class InputField;
class Label;
}  // namespace engine

namespace game {

/// Music, sound and vibration, and the ways out of the level. Behind the version number, what support and developers need.
class SettingsPanel : public Singleton<SettingsPanel, CanvasPanelBase> {
public:
    SettingsPanel() : Singleton("SettingsPanel") {}

    enum Toggle { Music, Sound, Vibration };

    /// One button for each toggle.
    std::array<Ref<Image>, 3> ToggleButtons;
    Ref<GameObject> RestartButton;
    Ref<GameObject> ExitGameButton;
    Ref<GameObject> RestoreButton;
    Ref<GameObject> LanguageButton;
    Ref<GameObject> LanguageListBox;
    Ref<Label> VersionNumberText;
    Ref<Label> FirebaseFakeIdText;
    Ref<GameObject> FirebaseIDContainer;
    Ref<Label> FirebaseIDText;
    Ref<Label> ABNameText;
    Ref<InputField> PasswordField;

    void OnEnabled() override;
    void OnDisabled() override;
    void OnFrame() override;

    void OnClickToggle(Toggle toggle);
    bool IsActive(Toggle toggle) const;
    void OnClickRestartButton();
    /// Leaves the level, where there is a home page to go to.
    void OnClickQuitButton();
    void OnClickRestoreButton();
    void ShowLanguagePopup(bool value);
    /// Several taps in a while reveal the installation's identifier.
    void OnClickVersionFirebaseButton();
    void OnClickFirebaseIDCopyButton();
    void OnClickOpenDebugConsole();
    void OnClickCloseButton() override;

private:
    void Set(Toggle toggle, bool value);
    void ShowFace(Toggle toggle);
    void ShowTexts();

    int _clickCount = 0;
    float _timer = 0;
    bool _isRestarting = false;
};

}  // namespace game
