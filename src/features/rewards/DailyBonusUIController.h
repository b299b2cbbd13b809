#pragma once

#include <vector>

#include "kit/CanvasPanelBase.h"

namespace engine {
class Image;
class Label;
}  // namespace engine

namespace game {

class WatchToWinButton;

/// One gift of the daily bonus's track. Its state shows one of three signs.
struct DailyBonusItemUI {
    Ref<GameObject> Claimed;
    Ref<WatchToWinButton> RVButton;
    Ref<GameObject> LockedButton;
    Ref<Image> dot;
    Ref<Image> line;  ///< to the next one; the last has none
};

/// The daily bonus's panel.
class DailyBonusUIController : public Singleton<DailyBonusUIController, CanvasPanelBase> {
public:
    DailyBonusUIController() : Singleton("DailyBonusUIController") {}

    Ref<GameObject> getRewardButton;
    Ref<GameObject> timer;
    Ref<Label> timerText;
    Ref<Label> resetTimerText;
    std::vector<DailyBonusItemUI> linkedBonusList;

    void OnCreated() override;
    void OnEnabled() override;
    void OnDisabled() override;
    void OnFrame() override;

    void OnClickGetRewardButton();

private:
    void TakeBonus(int index) const;
    void ShowState();
};

}  // namespace game
