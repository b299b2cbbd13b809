#pragma once

#include "core/Enumerations.h"
#include "kit/CanvasPanelBase.h"

namespace engine {
class Image;
}

namespace game {

/// Shown when the moves or the time of a challenge level have run out: offers more, or the way out.
class ChallengeModeLevelFailUI : public Singleton<ChallengeModeLevelFailUI, CanvasPanelBase> {
public:
    ChallengeModeLevelFailUI() : Singleton("ChallengeModeLevelFailUI") {}

    Ref<GameObject> plusMoveButton, plusTimeButton;
    Ref<Image> reasonPicture;
    Ref<GameObject> outOfMovesText, outOfTimeText;
    Ref<GameObject> retryButton;  ///< the calendar has its own way to play again

    void HandleFailReason(ChallengeLevelFailReason reason);
    void OnClickNoThanksButton();

    void OnEnabled() override;
};

}  // namespace game
