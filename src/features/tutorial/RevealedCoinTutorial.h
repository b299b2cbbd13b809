/*
 * Gives two tutorial panels the same animation and fields; they differ in name and are separate
 * singletons, each with its own pieces.
 */
#pragma once

#include "features/tutorial/InGameElementsTutorialBase.h"

namespace game {

/// Coins are moved, and others turn into what they are from now on.
class RevealedCoinTutorial : public InGameElementsTutorialBase {
public:
    using InGameElementsTutorialBase::InGameElementsTutorialBase;

    Ref<GameObject> CoinGroup1;
    // Index 1 is the lifted place and 2 the landing place, so three entries are needed.
    std::vector<vec2> CoinGroup1MovePositions;
    Ref<GameObject> _toOpenCoinSet;
    // Hidden in the same step that shows _toOpenCoinSet, so one takes the other's place.
    Ref<GameObject> _toCloseCoinSet;

protected:
    StepSequence StartAnimation() override;
};

class HiddenCoin_Tutorial : public Singleton<HiddenCoin_Tutorial, RevealedCoinTutorial> {
public:
    HiddenCoin_Tutorial() : Singleton("HiddenCoin_Tutorial") {}
};

class RainbowCoin_Tutorial : public Singleton<RainbowCoin_Tutorial, RevealedCoinTutorial> {
public:
    RainbowCoin_Tutorial() : Singleton("RainbowCoin_Tutorial") {}
};

}  // namespace game
