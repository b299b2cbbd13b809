#pragma once

#include <vector>

#include "core/records/SlotVirtual.h"
#include "table/board/SlotInterfaces.h"

namespace game {

class SlotOpened;
class WoodBase;
struct MergeEventParameters;

/// The wooden covers over the lowest places of an opened slot. Merges near by break them, the top one first.
class SlotWood : public Component {
public:
    /// Where the crusher starts and lands, seen from a slot.
    static constexpr vec3 kCrusherOffset{1, 0.7f, 0};

    void OnEnabled() override;
    void OnDisabled() override;

    /// Covers free places of the slot and saves it.
    void CreateWoodSlots(SlotOpened& slotOpened, std::vector<SlotWoodData> slotWoodList);
    /// Brings the covers back to how an earlier list had them.
    void UpdateWoodList(SlotOpened& slotOpened, std::vector<SlotWoodData> slotWoodList);
    /// A crusher landed: the top cover shows one hit less, and breaks after the last one.
    void TakeDamage();

private:
    void OnMergeWood(const MergeEventParameters* parameters);
    void AddCover(const SlotWoodData& data);
    /// The top cover that can still be hit, or null.
    SlotWoodData* FindWholeCover() const;
    /// The hit counts at once, so that it is saved even if the game ends during the flight.
    void SendCrusher(vec3 from);
    void BreakTopCover();

    Ref<SlotOpened> _slot;
    PointList _covered;  // of all covers, the bottom one's first
    std::vector<Ref<WoodBase>> _covers;
};

/// A slot with covers, for choosing the one that a merge hits.
struct CoveredSlot {
    int index = 0;
    float distance = 0;
};
/// The nearest one, and of equally near ones that with the lowest index; -1 for none.
int FindCrushedSlot(const std::vector<CoveredSlot>& slots);

}  // namespace game
