#pragma once

#include "kit/PanelPages.h"
#include "kit/QueuedPanel.h"
#include "table/flow/GiveUpRules.h"

namespace game {

/// Asks whether the player wants to leave the level. On its last page he restarts it or goes to the home page, so it must
/// be offered only where there is one.
class LevelQuitUIController : public Singleton<LevelQuitUIController, QueuedPanel> {
public:
    LevelQuitUIController() : Singleton("LevelQuitUIController") {}

    PanelPages<LevelQuitSections> Pages;

    void OnEnabled() override;
    void OnDisabled() override;
    void OpenPopUpSequence(float startScale, float duration) override;

    void OnClickConfirmButton();
    /// Leaves on the last page; closes the popup on the others.
    void OnClickCancelButton();
};

}  // namespace game
