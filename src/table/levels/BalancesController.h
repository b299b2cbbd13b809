#pragma once

#include <memory>

#include "core/Engine.h"

namespace game {

class LevelUpActivationSCO;
struct OpenSlotBalance;

/// Holds the checkpoint list and the slot prices of the balance bucket in use. Survives scene loads.
class BalancesController : public Singleton<BalancesController> {
public:
    void OnCreated() override;

    /// Buckets 0, 3, 4, 5 and 6 have lists of their own; any other number keeps the current ones.
    void SetBalanceSCO(int bucket);

    /// Those of bucket 0, which are the remote defaults.
    static const LevelUpActivationSCO& GetControlCheckPoints();
    static const OpenSlotBalance& GetControlSlotPrices();

    std::shared_ptr<LevelUpActivationSCO> levelUpActivationSCO;
    std::shared_ptr<OpenSlotBalance> openSlotBalance;
};

}  // namespace game
