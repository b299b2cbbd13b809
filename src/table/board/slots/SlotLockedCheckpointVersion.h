#pragma once

#include <string>

#include "core/Engine.h"

namespace engine {
class WorldIcon;
class WorldText;
}  // namespace engine

namespace game {

/// The sign on a locked slot: what it costs, or that it opens for free.
class SlotLockedCheckpointVersion : public Component {
public:
    Ref<GameObject> openablePlate, lockedPlate;  ///< one is shown
    Ref<WorldIcon> badgeIcon;                    ///< with the number of the checkpoint that opens the slot
    Ref<WorldText> unlockAtText;
    Ref<GameObject> coinTransform;  ///< the coin beside the price
    Ref<WorldText> priceText;
    Ref<GameObject> unlockText;

    void OnEnabled() override;

    /// 0: no checkpoint opens it.
    void SetUnlockAt(int checkpoint);
    void SetWithPrice(const std::string& text, bool isAffordable);
    void SetWithChekpoint();

private:
    void Show(bool isFree, bool isOpenable);

    bool _opensAtCheckpoint = false;
};

}  // namespace game
