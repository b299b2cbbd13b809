#pragma once

#include <memory>
#include <string>
#include <vector>

#include "core/Engine.h"
#include "table/levels/SpawnBombedCoinsBombIcon.h"
#include "table/levels/SpawnCoinParameters.h"
#include "table/levels/SpawnHiddenCoinsQuestionMark.h"
#include "table/levels/SpawnIcedCoinMesh.h"
#include "table/levels/SpawnLockedCoinLockIcon.h"
#include "table/levels/SpawnStickRope.h"

namespace game {

struct AwaitedCoins;
class CoinBase;
struct CoinMaterial;
class SlotOpened;
class SlotSystem;

/// Makes every coin that comes onto a table and starts it on its way into its place.
class SpawnManager : public Singleton<SpawnManager> {
public:
    /// Puts up to `count` coins of one value into the lowest free places of the slot, the first at once, the others one per
    /// frame (iced and sticked ones all at once). It ends early and quietly when the slot is full.
    StepSequence COR_Spawn(Ref<SlotSystem> slot, CoinUsageType kind, CoinSpawnReason reason, int value, int count,
                           bool spawnInSlot, std::string guiid, const CoinMaterial* material = nullptr);
    /// The same for coins that the slot awaits already.
    StepSequence SpawnAwaited(Ref<SlotSystem> slot, std::shared_ptr<AwaitedCoins> coins, CoinSpawnReason reason,
                              bool spawnInSlot, const CoinMaterial* material = nullptr);
    /// Makes one coin and attaches it to its place; the caller settles it there with `SetCoinLocation`.
    CoinBase& SpawnCoin(CoinUsageType kind, const SpawnCoinParameters& parameters,
                        const CoinMaterial* material = nullptr);
    /// Where a coin for that place starts.
    vec3 GetCoinSpawnPosition(const SlotPlacePoint& place) const;
    void SetCoinLocation(SlotSystem& slot, bool spawnInSlot, CoinBase& coin);

    /// Offer coins on the free places from the top down; none for fewer than three.
    std::vector<Ref<CoinBase>> COR_SpawnOfferCoin(SlotSystem& slot, CoinSpawnReason reason, int value, int count);
    StepSequence COR_SpawnClaimedCoinsFromFrozenOffer(Ref<SlotOpened> slot, int value, int count);
    CoinBase& SpawnFrozenClaimedCoin(int value, SlotPlacePoint& place, const SlotPlacePoint& shownPlace);

    Ref<GameObject> underDealButtonPosition;
    Ref<GameObject> underDealButton10SlotPosition;

    Ref<game::SpawnLockedCoinLockIcon> SpawnLockedCoinLockIcon;
    Ref<game::SpawnBombedCoinsBombIcon> SpawnBombedCoinsBombIcon;
    Ref<game::SpawnHiddenCoinsQuestionMark> SpawnHiddenCoinsQuestionMark;
    Ref<game::SpawnIcedCoinMesh> SpawnIcedCoinMesh;
    Ref<game::SpawnStickRope> SpawnStickRope;
};

}  // namespace game
