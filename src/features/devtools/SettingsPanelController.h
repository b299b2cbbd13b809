#pragma once

#include <vector>

#include "core/Engine.h"

namespace game {

/// The developers' pages, of which one shows at most.
class SettingsPanelController : public Singleton<SettingsPanelController> {
public:
    Ref<GameObject> SettingsPanel;  ///< the main page
    std::vector<Ref<GameObject>> SubPanels;

    /// Not while the table changes.
    void OnSettingsButtonClicked();
    void OnSubPanelClicked(GameObject& panel);
    void OnSubPanelClosed();
    void OnSettingsButtonClosed() { DisableAllPanels(); }
    void DisableAllPanels();

    /// Makes the device as if the game had never been on it, and ends the game.
    void OnResetGameButtonClicked();
    /// Shows or hides the quick cheats, in development builds.
    void OnClickOpenCloseDebugButtons();
    void QuitApp();
};

}  // namespace game
