#pragma once

#include "table/board/coins/CoinBase.h"

namespace engine {
class ParticleSystem;
class WorldText;
}  // namespace engine

namespace game {

class SlotBase;

/// A bomb chained to a group of coins. It shows how many moves are left.
class BombController : public Component {
public:
    CoinList AttachedCoins;
    Ref<WorldText> remainingMoveText;
    Ref<GameObject> bomb;
    std::vector<Ref<GameObject>> chainParts;
    Ref<ParticleSystem> disappearingParticle;
    vec3 placementEulerAngle{0};

    void SetRemainingMoveCount(int value);
    int GetRemainingMoveCount() const { return _remainingMoveCount; }
    void DecreaseRemainingMoveCount() { SetRemainingMoveCount(_remainingMoveCount - 1); }
    void ActivationRemainingMoveText(bool value);
    /// Without a parent the bomb stands free on the table.
    void SetParent(GameObject* parent);
    /// The chains fall off.
    void ReleaseChaings();
    /// Flies onto a group, bursts there and announces it.
    StepSequence MoveToTarget(Ref<SlotBase> from, Ref<SlotBase> to, CoinList targetCoins, float time);

    void OnEnabled() override;
    void OnDisabled() override;

private:
    Tween _openSequence, _blink;
    int _remainingMoveCount = 0;
};

/// The coin of a group that a bomb lands on.
int BombLandingIndex(int groupSize);

}  // namespace game
