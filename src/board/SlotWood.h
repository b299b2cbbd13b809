#pragma once

#include <vector>

#include "board/SlotInterfaces.h"
#include "core/records/LevelValuesVirtual.h"

namespace game {

class SlotOpened;
class WoodBase;
struct MergeEventParameters;

/// The wooden covers over the lowest places of an opened slot. Merges near by break them, the top one first.
class SlotWood : public Component {
public:
    Ref<GameObject> WoodModelsParent;

    void OnEnabled() override;
    void OnDisabled() override;

    /// Covers free places of the slot and saves it.
    void CreateWoodSlots(SlotOpened& slotOpened, std::vector<SlotWoodData> slotWoodList);
    /// Brings the covers back to how an earlier list had them.
    void UpdateWoodList(SlotOpened& slotOpened, std::vector<SlotWoodData> slotWoodList);

private:
    void OnMergeWood(const MergeEventParameters* parameters);
    void AddCover(SlotWoodData data);
    void TakeDamage();
    void GivePlacesBack();

    Ref<SlotOpened> _slot;
    PointList _places;   // free when the covers came; the covers stand on them
    PointList _covered;  // of all covers, the bottom one's first
    std::vector<Ref<WoodBase>> _covers;
};

}  // namespace game
