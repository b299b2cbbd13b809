#pragma once

#include "core/Enumerations.h"
#include "kit/CanvasPanelBase.h"
#include "kit/PanelPages.h"
#include "table/flow/GiveUpRules.h"

namespace game {

/// Asks whether the player wants to restart, after a page for each loss.
class RestartUIController : public Singleton<RestartUIController, CanvasPanelBase> {
public:
    PanelPages<RestartSections> Pages;

    void OnEnabled() override;
    void OnDisabled() override;

    /// Opens the popup for a restart that is asked there.
    void Open(RestartLocation location);
    void OnClickConfirmButton();
};

}  // namespace game
