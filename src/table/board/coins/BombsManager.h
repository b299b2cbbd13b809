#pragma once

#include "table/board/coins/CoinBase.h"

namespace game {

struct BombCoinMoveToTargetEventParameters;
struct BombExplodeEventParameters;

/// Chooses the target of a bomb whose moves have run out, and carries out the explosion.
class BombsManager : public Singleton<BombsManager> {
public:
    float bombMoveToTargetTimer = 0.8f;

    void OnEnabled() override;
    void OnDisabled() override;

private:
    void OnBombMoveToTarget(const BombCoinMoveToTargetEventParameters& bomb);
    void OnBombExplode(const BombExplodeEventParameters& explosion);

    /// Bombs that went off since the last explosion take different targets.
    int _bombsInFlight = 0;
};

/// Groups with a plain coin, highest value first, then the largest; ties keep their order.
std::vector<CoinList> BombTargets(std::vector<CoinList> groups);

}  // namespace game
