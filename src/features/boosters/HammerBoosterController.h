#pragma once

#include "features/boosters/BoosterController.h"
#include "table/board/ArmedBooster.h"

namespace game {

/// Empties a slot with one blow.
class HammerBoosterController : public Singleton<HammerBoosterController, BoosterController>, public ArmedBooster {
public:
    HammerBoosterController() : Singleton(BoosterTypes::HAMMER) {}

    void Use() override { StartHammer(); }
    void Cancel() override;

    void StartHammer();
    /// The coins are the player's no longer when this returns; they vanish when the hammer comes down.
    void HitTheSlot(CoinSlot& slot);

    void OnEnabled() override;
    void OnDisabled() override;

private:
    bool TakeTap(CoinSlot& slot) override;
    void HammerWrong();
    void EndHammer(CoinSlot& slot, Action onHammerAnimationEnd);
};

}  // namespace game
