#pragma once

#include "reports/ads/RewardedAdButtonBase.h"

namespace engine {
class CanvasGroup;
}

namespace game {

class SlotOpened;

/// Turns the offered coins into real ones for a watched video.
class FreeAdIcon : public RewardedAdButtonBase {
public:
    FreeAdIcon(SlotOpened* slot, int coinIndex, int coinCount);

    Ref<CanvasGroup> canvasGroup;

    void OnEnabled() override;
    void OnDisabled() override;

    void HandleInteractionOfButton() override;
    void OnRewardedClosed() override;

protected:
    std::function<void()> PromisedReward() override;

private:
    Ref<SlotOpened> belongingSlotItemBase;
    int _coinIndex, _coinCount;
    Tween scaleTween;
};

}  // namespace game
