#pragma once

#include "features/boosters/BoosterController.h"

namespace game {

/// Opens the table's rentable slot for a while.
class RentBoosterController : public Singleton<RentBoosterController, BoosterController> {
public:
    RentBoosterController() : Singleton(BoosterTypes::RENT) {}

    void Use() override { Execute(); }

    /// Nothing is spent when the table has no slot to rent.
    void Execute();

    void OnCreated() override;
};

}  // namespace game
