#pragma once

#include <array>
#include <vector>

#include "features/competitions/PlayersDataCreator.h"
#include "kit/QueuedPanel.h"

namespace engine {
class Image;
class Label;
}  // namespace engine

namespace game {

class GiftBubble;

/// The standings of the running race, the winner on top, with a gift box for each rank.
class RacePanelUIController : public Singleton<RacePanelUIController, QueuedPanel> {
public:
    static constexpr int kRacers = PlayersDataCreator::kRacers;
    /// A racer's part of a row: it moves to the row of his rank.
    struct Racer {
        Ref<GameObject> place;
        Ref<Image> slider;
        Ref<GameObject> face;  ///< at the slider's end
        Ref<Label> level;
    };

    RacePanelUIController() : Singleton("RacePanelUIController") {}

    Ref<Label> RaceTimeText;
    Ref<Label> RaceDescription;
    std::array<Racer, kRacers> RaceSliders;
    std::array<Ref<GameObject>, kRacers> RankParents;
    std::array<Ref<GameObject>, kRacers> RaceRewardedGiftBoxes;
    Ref<GiftBubble> rewardShowPopup;

    void UpdateRacePanel();
    /// `index` is the rank less one.
    void ShowRewardedPopup(int index);

    void OnEnabled() override;
    void OnFrame() override;

private:
    void UpdateRaceTimeText();
    void MoveSlider(int racer, float value);

    float _timerElapsedTime = 0;
};

}  // namespace game
