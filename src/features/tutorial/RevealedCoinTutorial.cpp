/*
 * Plays one round: a coin group is moved, and once it has landed, one coin set replaces another.
 */
#include "features/tutorial/RevealedCoinTutorial.h"

namespace game {

StepSequence RevealedCoinTutorial::StartAnimation() {
    co_await Lift(CoinGroup1, CoinGroup1MovePositions.at(1));
    co_await Drop(CoinGroup1, CoinGroup1MovePositions.at(2), 3);
    _toOpenCoinSet->SetActive(true);
    _toCloseCoinSet->SetActive(false);
    Pop(_toOpenCoinSet);
    co_await Hand(0);
}

}  // namespace game
