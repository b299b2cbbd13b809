#pragma once

#include "core/Engine.h"

namespace engine {
class Image;
class Label;
}  // namespace engine

namespace game {

/// One day in the calendar's grid.
class DayButton : public Component {
public:
    Ref<Image> ground;
    Ref<Label> dayText;
    Ref<GameObject> completedUI;
    DateTime CurrentDay;

    void UpdateDay(DateTime day);
    void CheckButtonStatus();
    void Select();
    void UnSelect();
    /// Celebrates the day, if it was completed since it was last shown.
    void ReCheckDay(Action afterwards);

private:
    void Turn(float scale, float angle, float scaleDuration, Ease scaleEase);

    Tween selectButtonTween;
};

}  // namespace game
