/*
 * Plays the tutorial's lifting and laying down of a coin group, then swaps the closed coin set for
 * the open one.
 */
#include "ui/tutorial/RevealedCoinTutorial.h"

namespace game {

StepSequence RevealedCoinTutorial::StartAnimation() {
    co_await Hand(1);
    co_await Press(2);
    // Started here but awaited only after the next Press, so the two overlap.
    Tween lifting = Move(CoinGroup1, CoinGroup1MovePositions.at(1));
    co_await Press(1);
    co_await lifting;

    co_await Hand(3);
    co_await Press(4);
    Tween landing = Move(CoinGroup1, CoinGroup1MovePositions.at(2));
    co_await Press(3);
    co_await landing;
    _toOpenCoinSet->SetActive(true);
    _toCloseCoinSet->SetActive(false);
    Pop(_toOpenCoinSet);
    co_await Hand(0);
}

}  // namespace game
