/*
 * Counts down the merges left on an ice cover, breaks its pieces off in step and frees the coins
 * under it at zero. DecreaseMergeCounter drives this: it hides the pieces due by now and, once
 * nothing is left, calls FreeCoins, which converts the attached coins and then destroys the cover.
 * The share of broken pieces depends on the initial counter, so SetInitialMergeCounter has to come
 * before the first decrease.
 */
#include "table/board/coins/IcedCoinMesh.h"

#include <algorithm>
#include <cmath>

#include "core/CurrentGame.h"
#include "core/EventTypes.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/render/ParticleSystem.h"
#include "engine/render/WorldSign.h"
#include "table/board/coins/CoinKinds.h"
#include "table/board/look/Opening.h"

namespace game {

// The share of merges done is rounded up to whole pieces: 7 of 10 merges left with 4 pieces gives
// 0.3 * 4 = 1.2, so 2 are broken. An initial counter of zero or less gives 0 instead of a division
// by zero.
int CalculateBrokenPieces(int mergeCounter, int initialMergeCounter, int pieceCount) {
    if (initialMergeCounter <= 0) return 0;
    const float done = 1 - static_cast<float>(mergeCounter) / static_cast<float>(initialMergeCounter);
    return static_cast<int>(std::ceil(done * static_cast<float>(pieceCount)));
}

void IcedCoinMesh::OnEnabled() { ShowCounter(); }

void IcedCoinMesh::OnDisabled() { _counterTween.Complete(); }

void IcedCoinMesh::SetInitialMergeCounter(int value) {
    _initialMergeCounter = value;
    SetMergeCounter(value);
}

void IcedCoinMesh::SetMergeCounter(int value) {
    _mergeCounter = value;
    ShowCounter();
}

void IcedCoinMesh::ShowCounter() {
    if (mergeCounterText) mergeCounterText->Text = std::to_string(std::max(_mergeCounter, 0));
}

void IcedCoinMesh::AddAttachedIcedCoin(CoinBase* icedCoin) {
    if (icedCoin && std::ranges::find(_coins, icedCoin) == _coins.end()) _coins.push_back(icedCoin);
}

void IcedCoinMesh::DecreaseMergeCounter() {
    --_mergeCounter;
    _counterTween.Complete();
    if (mergeCounterText) _counterTween = PlayOpening(mergeCounterText->Transform(), {0.5f, 1.25f, 0.75f, 1});
    GiveDamage(CalculateBrokenPieces(_mergeCounter, _initialMergeCounter, static_cast<int>(pieces.size())));
    if (_mergeCounter <= 0 && !_hasFreedCoins) FreeCoins();
    ShowCounter();
}

// Takes the total broken so far, not the newly broken ones. Pieces that are already hidden are
// skipped, so their particles do not play again.
void IcedCoinMesh::GiveDamage(int brokenPieces) {
    const int hidden = std::min(std::max(brokenPieces, 1), static_cast<int>(pieces.size()));
    for (int i = 0; i < hidden; ++i) {
        if (!pieces[i] || !pieces[i]->ActiveSelf()) continue;
        pieces[i]->SetActive(false);
        if (i > brokenPieces || i >= static_cast<int>(particleSystems.size()) || !particleSystems[i]) continue;
        particleSystems[i]->Object().SetActive(true);
        particleSystems[i]->Detach();
        particleSystems[i]->Play();
    }
}

void IcedCoinMesh::FreeCoins() {
    _hasFreedCoins = true;
    // The cover hangs on one of the coins that go back to their pool now.
    Object().SetParent(nullptr);
    // The loop walks a copy, so it stays valid if a conversion changes the member list.
    const CoinList coins = _coins;
    for (const auto& coin : coins) {
        if (!coin) continue;
        if (auto* iced = dynamic_cast<IIcedCoin*>(coin.Get())) iced->ConvertCoinsToInGameCoins();
        Raise(EventTypesInGameElements::IcedCoinsConverted);
    }
    if (Remote().IngameElementDeal) Raise(EventTypes::CHECK_INGAME_ELEMENTCOUNT);
    Destroy();
}

void IcedCoinMesh::Destroy() {
    if (_slot) _slot->RemoveIceFromList(this);
    Object().Destroy();
}

}  // namespace game
