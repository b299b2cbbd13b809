#pragma once

#include "table/board/coins/CoinBase.h"

namespace engine {
class ParticleSystem;
class WorldText;
}  // namespace engine

namespace game {

class IIcedInSlot;

/// An ice cover over a group of coins. Merges anywhere on the table crack it until it frees the coins.
class IcedCoinMesh : public Component {
public:
    std::vector<Ref<GameObject>> pieces;               ///< in the order in which they break off
    std::vector<Ref<ParticleSystem>> particleSystems;  ///< one for each piece
    Ref<ParticleSystem> FrozenSmokeParticle;
    Ref<WorldText> mergeCounterText;

    void SetInitialMergeCounter(int value);
    void SetMergeCounter(int value);
    int GetMergeCounter() const { return _mergeCounter; }
    void DecreaseMergeCounter();

    void AddAttachedIcedCoin(CoinBase* icedCoin);
    void SetAttachedSlot(Ref<IIcedInSlot> slot) { _slot = slot; }
    /// Leaves its slot's list and the table.
    void Destroy();

    void OnEnabled() override;
    void OnDisabled() override;

private:
    void FreeCoins();
    void ShowCounter();
    void GiveDamage(int brokenPieces);

    Ref<IIcedInSlot> _slot;
    CoinList _coins;
    Tween _counterTween;
    int _initialMergeCounter = 0;
    int _mergeCounter = 0;
    bool _hasFreedCoins = false;
};

/// How many pieces of a cover are broken off after some of its merges.
int CalculateBrokenPieces(int mergeCounter, int initialMergeCounter, int pieceCount);

}  // namespace game
