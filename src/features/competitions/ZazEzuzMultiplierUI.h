#pragma once

#include <array>

#include "core/Engine.h"
#include "features/competitions/ZazEzuzField.h"

namespace engine {
class Image;
}

namespace game {

namespace kit {
struct Place;
}

/// The ladder of multipliers with a hat on the player's step. It shows by itself whenever its place does, while a tournament
/// runs.
class ZazEzuzMultiplierUI : public Component {
public:
    /// A win moves the hat to its new step; a threatened loss makes the steps blink that giving up would cost.
    enum class Occasion { Win, Loss };
    static void AddTo(GameObject& parent, const kit::Place& place, Occasion occasion);

    void OnEnabled() override;
    void OnDisabled() override;

private:
    static constexpr int kSteps = static_cast<int>(ZazEzuzField::kMultiplierValues.size());

    void Select(int index);
    void Indicate(int index);

    Occasion _occasion{};
    int _shown = -1;
    Ref<GameObject> _content;
    std::array<Ref<Image>, kSteps> _items;
    Ref<GameObject> _hat;
    Tween _movementTween;
    std::array<Tween, kSteps> _blinking;
};

}  // namespace game
