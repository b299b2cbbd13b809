#pragma once

#include <string>

#include "core/Engine.h"

namespace engine {
class MeshRenderer;
class WorldText;
}  // namespace engine

namespace game {

/// The sign on a locked slot: what it costs, or that it opens for free.
class SlotLockedCheckpointVersion : public Component {
public:
    Ref<MeshRenderer> body;
    Ref<GameObject> coinTransform;  ///< the coin beside the price
    Ref<WorldText> priceText;
    Ref<GameObject> unlockText;

    void SetWithPrice(const std::string& text, bool isAffordable);
    void SetWithChekpoint();

private:
    void Show(bool isFree, bool isOpenable);
};

}  // namespace game
