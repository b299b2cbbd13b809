#pragma once

#include "features/boosters/BoosterController.h"
#include "table/board/ArmedBooster.h"

namespace game {

class SlotOpened;

/// Turns the upper part of a slot upside down, so that a buried value comes to the top.
class ReverseBoosterController : public Singleton<ReverseBoosterController, BoosterController>, public ArmedBooster {
public:
    ReverseBoosterController() : Singleton(BoosterTypes::REVERSE) {}

    void Use() override { StartReverse(); }
    void Cancel() override;

    void StartReverse();
    /// The effect on a tapped slot. A slot that would look the same afterwards is refused, and the mode goes on.
    void ReverseSlot(SlotOpened& slot);
    void NoReverseWarning();

    void OnEnabled() override;
    void OnDisabled() override;

    /// The places of the coins that turn, bottom first: from the top down to the first hidden coin; in normal play
    /// also to the first iced or sticked one.
    static PointList GetSlotPlacePoint(const SlotOpened& slot);

private:
    bool TakeTap(CoinSlot& slot) override;
    StepSequence Transfer(CoinList coins, PointList places, Ref<SlotOpened> slot);
    void EndReverse();
};

}  // namespace game
