#pragma once

#include "core/Engine.h"

namespace engine {
class Label;
}

namespace game {

/// Tells what giving up costs: a heart, unless hearts are endless or off, and where the game goes on.
class HeartCostText : public Component {
public:
    enum class Kind { HeartWarning, RestartWarning };

    HeartCostText(Kind kind, Ref<Label> description, Ref<GameObject> lostHeart)
        : _kind(kind), _description(description), _lostHeart(lostHeart) {}

    void OnEnabled() override;
    void OnDisabled() override;

private:
    void Refresh();

    Kind _kind;
    Ref<Label> _description;
    Ref<GameObject> _lostHeart;
};

}  // namespace game
