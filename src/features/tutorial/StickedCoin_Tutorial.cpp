/*
 * Plays a refused move and then an accepted one with the same coin group, marked by a cross and a
 * tick.
 */
#include "features/tutorial/StickedCoin_Tutorial.h"

#include "engine/ui/Image.h"

namespace game {

StepSequence StickedCoin_Tutorial::StartAnimation() {
    co_await Lift(CoinGroup1, CoinGroup1MovePositions.at(1));
    co_await Hand(7);
    co_await Press(8);
    Tween blushing = Blush();
    CheckPop(_cross);
    co_await Press(7);
    co_await blushing;
    _cross->SetActive(false);
    // Back to the starting place, from which the second attempt lifts the group again.
    co_await Move(CoinGroup1, CoinGroup1MovePositions.at(0));

    co_await Seconds(1);
    co_await Lift(CoinGroup1, CoinGroup1MovePositions.at(1));
    co_await Hand(3);
    co_await Press(4);
    CheckPop(_tick);
    Tween landing = Move(CoinGroup1, CoinGroup1MovePositions.at(2));
    co_await Press(3);
    co_await landing;
    co_await Hand(0);
}

// Twice to red and back.
Tween StickedCoin_Tutorial::Blush() {
    // Four passes of 0.3 seconds take the alpha 0, 1, 0, 1, 0, so the cover ends invisible.
    return Tween::Drive(*_coinGroupImage, 0.3f, [this](float share) { _coinGroupImage->SetAlpha(share); })
        .Loops(4, true);
}

}  // namespace game
