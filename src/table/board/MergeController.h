#pragma once

#include "table/board/coins/CoinBase.h"

namespace game {

/// Sends newly opened coins on their way.
class MergeController : public Singleton<MergeController> {
public:
    void SendOpenedCoinToCenterOfScreen(CoinBase* coin, bool rotateAround, bool isUITargetChange);
    void SendChallengeCoinToTarget(CoinBase* coin);
};

}  // namespace game
