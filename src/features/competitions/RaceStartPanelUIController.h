#pragma once

#include <string>

#include "kit/QueuedPanel.h"

namespace engine {
class Image;
class Label;
}  // namespace engine

namespace game {

class GiftRow;

/// Offers a race: where the finish is, how long there is time, and what the winner gets. Whom the game asks starts for
/// nothing; who asks himself watches a video.
class RaceStartPanelUIController : public Singleton<RaceStartPanelUIController, QueuedPanel> {
public:
    RaceStartPanelUIController() : Singleton("RaceStartPanelUIController") {}

    Ref<Label> RaceStartTimeText;
    Ref<Label> RaceStartTitleText;
    Ref<Image> TargetCoin;
    Ref<Label> TargetCoinText;
    Ref<GameObject> NoThanksButton;  ///< comes later than the rest
    Ref<GameObject> StartFreeButton;
    Ref<GameObject> StartRewardedButton;
    Ref<GiftRow> raceRewards;

    void UpdateStartRacePanel(const std::string& time, bool IsCallFromButton, int target);
    /// `type` tells the reports how the player got the race.
    void StartRace(const std::string& type);

protected:
    void OnClosing() override;

private:
    void CountRefusal() const;

    /// Closing it unasked counts as a refusal.
    bool _isRaceOffered = false;
    Tween _noThanksTween;
};

}  // namespace game
