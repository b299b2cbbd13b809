/*
 * Plays one round of two moves, each followed by a merge that switches to the next ice variation.
 * The base class resets the stage between rounds, so nothing is undone here.
 */
#include "features/tutorial/IcedCoin_Tutorial.h"

namespace game {

StepSequence IcedCoin_Tutorial::StartAnimation() {
    co_await MoveGroup(0, 1, 3);
    co_await MergeAndMelt(_rightSlot, 1);
    co_await MoveGroup(1, 4, 5);
    co_await MergeAndMelt(_leftSlot, 2);
    co_await Hand(0);
}

StepSequence IcedCoin_Tutorial::MoveGroup(int group, int firstPlace, int handPlace) {
    // Uses two neighbouring places: group 1 with first place 4 rises to 4 and lands at 5.
    co_await Lift(_coinGroups.at(group), _coinGroup1MovePositions.at(firstPlace));
    co_await Drop(_coinGroups.at(group), _coinGroup1MovePositions.at(firstPlace + 1), handPlace);
}

StepSequence IcedCoin_Tutorial::MergeAndMelt(Side side, int look) {
    co_await Hand(7);
    co_await Press(8);
    Tween::ScaleTo(_mergeButton->Transform(), 0.9f, 0.1f).Loops(2, true);
    vec3 meeting = side.mergeCoin->Transform().Position();
    // The coins travel for 0.2 seconds, as long as the hand's release by default, and are hidden
    // only after it.
    for (const auto& coin : side.coins) Tween::MoveTo(coin->Transform(), meeting, 0.2f);
    co_await Press(7);
    _icedCoinVariations.at(look)->SetActive(true);
    // Hides the variation before this one, so look must be at least 1.
    _icedCoinVariations.at(look - 1)->SetActive(false);
    Pop(_icedCoinVariations.at(look));
    for (const auto& coin : side.coins) coin->SetActive(false);
    side.mergeCoin->SetActive(true);
    side.mergeCoin->Transform().SetLocalScale(0.5f);
    co_await Tween::ScaleTo(side.mergeCoin->Transform(), 1.2f, 0.15f);
    co_await Tween::ScaleTo(side.mergeCoin->Transform(), 1, 0.15f);
}

}  // namespace game
