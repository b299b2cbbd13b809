#pragma once

#include <vector>

#include "core/Engine.h"

namespace engine {
class Image;
class Label;
}  // namespace engine

namespace game {

namespace kit {
struct Place;
}
class GiftBoxPicture;

/// A few steps around the player's win count, with the gifts ahead: what a checkpoint adds, or what giving up would cost.
class WinStreakStrip : public Component {
public:
    /// The first step to show for a win count, when so many of so many steps are shown.
    using Start = int (*)(int winCount, int levelCount, int shown);
    static int StartLevelAfterWin(int winCount, int levelCount, int shown);
    static int StartLevelBeforeLoss(int winCount, int levelCount, int shown);

    static void AddTo(GameObject& parent, const kit::Place& place, int points, Start start);

    void OnEnabled() override;

private:
    struct Point {
        Ref<GameObject> object;
        Ref<Image> disc;
        Ref<Label> number;
        Ref<GiftBoxPicture> gift;
        Ref<GameObject> tick;
        Ref<Label> distance;
    };
    static Point AddPoint(GameObject& parent, float x, float size);
    StepSequence Decorate(int first, int winCount, int levelCount);
    static void Paint(const Point& point, int step, int winCount);

    Ref<GameObject> _content;
    std::vector<Point> _points;
    Start _start = nullptr;
};

}  // namespace game
