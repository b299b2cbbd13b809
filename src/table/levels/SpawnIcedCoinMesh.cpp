/*
 * Covers each group of iced coins with one mesh that all its coins share. One overload does so at
 * once with a single counter; the other hands its counters to AwaitCounters and, after
 * DecorationDelay, reads each group's number from its front coin. Both end in AttachIce, which
 * ties the mesh to the coins and to their slot.
 */
#include "table/levels/SpawnIcedCoinMesh.h"

#include <algorithm>

#include "core/GlobalVariables.h"
#include "engine/render/ParticleSystem.h"
#include "table/board/coins/CoinKinds.h"
#include "table/board/coins/IcedCoinMesh.h"
#include "table/board/look/BoardTemplates.h"
#include "table/board/slots/SlotPlacePoint.h"
#include "table/levels/CoinGroups.h"

namespace game {

namespace {

IIcedCoin& AsIced(const Ref<CoinBase>& coin) { return dynamic_cast<IIcedCoin&>(*coin); }

void AttachIce(const CoinList& group, int counter) {
    if (std::ranges::any_of(group, [](const auto& coin) { return AsIced(coin).HasAttachedIcedMesh(); })) return;
    // Looked up before the ice is made, so a group outside an IIcedInSlot leaves no stray mesh
    // behind.
    auto* slot = group.front()->MemberOfSlotPlacePoint->Object().GetInParent<IIcedInSlot>();
    if (!slot) return;
    IcedCoinMesh& ice = *CreateIceCover(static_cast<int>(group.size())).Get<IcedCoinMesh>();
    ice.Object().SetParent(&group.front()->Object());
    for (const auto& coin : group) AsIced(coin).SetAttachedIcedMesh(&ice);
    // Local values, so they must follow SetParent: zero lays the mesh right on the front coin.
    ice.Transform().SetLocalPosition(vec3(0));
    ice.Transform().SetLocalEulerAngles(vec3(0));
    ice.FrozenSmokeParticle->Play();
    // A mesh that comes with a counter other than 0 keeps it.
    if (ice.GetMergeCounter() == 0) {
        ice.SetMergeCounter(counter);
        ice.SetInitialMergeCounter(counter);
    }
    if (std::ranges::find(slot->GetIcedCoinMeshList(), &ice) == slot->GetIcedCoinMeshList().end())
        slot->AddIceToList(&ice);
    ice.SetAttachedSlot(slot);
}

}  // namespace

void SpawnIcedCoinMesh::SpawnIcedMesh(SlotController& controller, int slotIndex, int counter) {
    for (const CoinList& group : FindCoinGroups(controller, slotIndex, CoinUsageType::IcedCoin))
        AttachIce(group, counter);
}

void SpawnIcedCoinMesh::SpawnIcedMesh(SlotController& controller, int slotIndex, std::vector<int> counters) {
    auto groups = FindCoinGroups(controller, slotIndex, CoinUsageType::IcedCoin);
    if (groups.empty()) return;
    // Groups beyond the list get the default, even if the list is empty: three groups with {4} get
    // 4 and twice the default.
    counters.resize(std::max(counters.size(), groups.size()), GlobalVariables::InitialMeshMergeCounterValue);
    AwaitCounters(groups, counters);
    CallLater(DecorationDelay(), [groups = std::move(groups)]() mutable {
        for (CoinList& group : groups) {
            RemoveGoneCoins(group);
            if (!group.empty()) AttachIce(group, group.front()->AwaitedCounter);
        }
    });
}

}  // namespace game
