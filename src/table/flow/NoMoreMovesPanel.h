#pragma once

#include "kit/PanelPages.h"
#include "kit/QueuedPanel.h"
#include "table/flow/GiveUpRules.h"

namespace game {

/// Comes when the board is stuck. The player plays on, or passes a page for each loss and restarts.
class NoMoreMovesPanel : public Singleton<NoMoreMovesPanel, QueuedPanel> {
public:
    NoMoreMovesPanel() : Singleton("NoMoreMovesPanel") {}

    PanelPages<NMMSections> Pages;

    void OnEnabled() override;
    void OnDisabled() override;

    /// The player stays with the stuck board; what could still help shows itself.
    void OnClickCloseButton() override;
    void ClosePanel() { ChangeActivation(false); }
    /// The player doesn't want what the page offers.
    void OnClickNextButton();
};

}  // namespace game
