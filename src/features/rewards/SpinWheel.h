#pragma once

#include <string>
#include <vector>

#include "core/Engine.h"
#include "core/records/Gifts.h"

namespace game {

/// The prizes in their order on the wheel. Throws when one can't be given, or when the percentages don't make 100.
std::vector<SpinItemInject> ReadSpinPrizes(const std::string& json);
/// The prize that a draw from 0 to 99 hits.
int PickSpinPrize(const std::vector<SpinItemInject>& prizes, int draw);

/// The wheel itself, which turns until a prize stands at the top.
class SpinWheel : public Component {
public:
    int spinCount = 5;         ///< whole turns
    float spinSecondTime = 3;  ///< seconds

    /// Builds the fields anew.
    void CreateSpinItems(const std::vector<SpinItemInject>& prizes);
    void Spin(int prize, Action onStopped);
    float Angle() const { return _angle; }

    void OnDisabled() override { spinTween.Kill(); }

private:
    void SetAngle(float angle);
    int StepAngle() const { return 360 / static_cast<int>(_items.size()); }

    std::vector<Ref<GameObject>> _items;
    float _angle = 0;
    Tween spinTween;
};

/// The pointer above the wheel, bent by the pegs that pass it.
class SpinPin : public Component {
public:
    explicit SpinPin(Ref<SpinWheel> wheel) : spinContainer(wheel) {}
    void OnFrame() override;

private:
    Ref<SpinWheel> spinContainer;
    float _angle = 0;
};

}  // namespace game
