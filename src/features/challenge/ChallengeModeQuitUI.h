#pragma once

#include "kit/CanvasPanelBase.h"

namespace game {

/// Asks before a challenge level is given up. The level stands still meanwhile.
class ChallengeModeQuitUI : public Singleton<ChallengeModeQuitUI, CanvasPanelBase> {
public:
    void OnClickCloseButton() override;
    void OnClickConfirmButton();

    void OnEnabled() override;
};

}  // namespace game
