#pragma once

#include "features/boosters/BoosterController.h"

namespace game {

/// Deals all coins of the table out anew, so that as many slots as possible can merge.
class ShuffleBoosterController : public Singleton<ShuffleBoosterController, BoosterController> {
public:
    ShuffleBoosterController() : Singleton(BoosterTypes::SHUFFLE) {}

    void Use() override { ShuffleButtonClicked(false); }

    /// Nothing happens, and nothing is spent, while coins are on their way.
    void ShuffleButtonClicked(bool rvAdWatched);
};

}  // namespace game
