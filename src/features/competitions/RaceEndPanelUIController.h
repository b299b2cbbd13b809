#pragma once

#include "kit/QueuedPanel.h"

namespace engine {
class Image;
class Label;
}  // namespace engine

namespace game {

class GiftRow;

/// Tells how the race ended and gives the rewards. It comes back until the player has taken them.
class RaceEndPanelUIController : public Singleton<RaceEndPanelUIController, QueuedPanel> {
public:
    RaceEndPanelUIController() : Singleton("RaceEndPanelUIController") {}

    Ref<Label> RaceEndTitleText;
    Ref<Image> OrderImage;
    Ref<Label> OrderText;
    Ref<GameObject> ClaimButton;
    Ref<GiftRow> raceRewards;

    void OnEnabled() override;
    void OnClickClaimButton();

private:
    void UpdateRaceEndPanel(int order);
};

}  // namespace game
