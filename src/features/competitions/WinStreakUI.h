#pragma once

#include <vector>

#include "kit/QueuedPanel.h"

namespace engine {
class Label;
class ScrollView;
}  // namespace engine

namespace game {

class GiftBubble;
class LevelRow;
struct WinStreakGiftData;

/// The win streak's window: a path of steps with gifts. The player walks to where he stands now, and gets the lowest gift
/// that he has earned.
class WinStreakUI : public Singleton<WinStreakUI, QueuedPanel> {
public:
    WinStreakUI() : Singleton("WinStreakUI") {}

    Ref<ScrollView> scrollRect;
    Ref<GameObject> container;
    Ref<Label> timerText;
    Ref<GameObject> closeButton;  ///< away while the player walks
    Ref<GiftBubble> giftPopup;

    void OnClickCloseButton() override;
    void OnClickGiftBox(int step);

    void OnEnabled() override;
    void OnDisabled() override;
    void OnFrame() override;

private:
    void CreateLevels();
    void AddLine(vec2 from, vec2 to) const;
    StepSequence Open();
    StepSequence ComeIn();
    StepSequence MoveArrow();
    void GiveLastReward();
    void OnGiftsClaimed(int step);
    /// Brings a place of the path into the middle.
    void ScrollTo(float height) const;

    std::vector<Ref<LevelRow>> _rows;
    Ref<GameObject> _arrow;
};

}  // namespace game
