#pragma once

#include <vector>

#include "kit/QueuedPanel.h"

namespace engine {
class ParticleSystem;
}

namespace game {

class GiftBoxPicture;

/// The box that flies in, is opened, and whose gifts are claimed. `GiftBoxManager` says what is in it.
class GiftBoxUI : public Singleton<GiftBoxUI, QueuedPanel> {
public:
    GiftBoxUI() : Singleton("GiftBoxUI") {}

    Ref<GiftBoxPicture> giftBox;
    Ref<GameObject> giftBoxTitle;
    Ref<ParticleSystem> StarEffect;
    Ref<GameObject> openBoxButton;
    Ref<GameObject> claimButton;
    Ref<GameObject> giftBoxFirstPosition;
    /// The middle one first, then pairs to its sides.
    std::vector<Ref<GameObject>> giftSpawnTargetPoints;
    Ref<GameObject> rewardSpawnStart;  ///< holds the gifts
    Ref<GameObject> collectGiftPosition;

    void OnEnabled() override;
    void OnDisabled() override;

    void OnClickOpenButton();
    void OnClickClaimButton();

private:
    StepSequence Appear();
    StepSequence Open();
    StepSequence Claim();
    void LiftLid();
    void SpawnGifts();
    void CollectAllGift(float collectDuration);
    void ResetGiftBox();
};

}  // namespace game
