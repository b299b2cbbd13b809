#pragma once

#include "features/boosters/BoosterLook.h"
#include "features/boosters/BoosterStock.h"
#include "reports/ads/RewardedAdButtonBase.h"

namespace game {

/// A booster's button on the challenge screen: undo, free move or reverse. Without boosters left it leads to buying more
/// or, where boosters aren't sold, to a video.
class ChallengeBoosterButton : public RewardedAdButtonBase, public BoosterLook {
public:
    explicit ChallengeBoosterButton(BoosterTypes type);

    const BoosterKind& Kind() const { return _stock.Kind(); }

    Ref<GameObject> RewardIcon;  ///< none left, a video gives some
    Ref<Label> RewardText;       ///< how many

    void OnRewardedButtonClicked() override;
    void HandleRewardClickWithFree() override;
    void HandleInteractionOfButton() override;
    /// Shows how many there are, and what a press does.
    void FetchAdIcon();
    /// Ends the waiting for a slot; nothing is spent.
    void Cancel();

    void OnEnabled() override;
    void OnDisabled() override;

protected:
    std::function<void()> PromisedReward() override;

private:
    template <class Visit>
    void ForEachSubscription(Visit visit);
    void OnModeStarted();
    void OnModeEnded();
    void OnMergeStarted() { WaitMergeComplete = true; }
    void OnMergeEnded() { WaitMergeComplete = false; }
    void OnLevelInitialized();
    int RewardCount() const;
    bool IsUnlocked() const;
    bool IsModeOn() const;
    bool IsUsable() const;

    BoosterStock _stock;
    bool WaitMergeComplete = false;
};

}  // namespace game
