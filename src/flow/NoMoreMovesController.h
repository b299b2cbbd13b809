#pragma once

#include <vector>

#include "core/Engine.h"

namespace game {

struct EmptySlotCountEventParameters;
struct HasMergeableSlotParemeters;
struct OpenedSlotsFullnessEventParameters;

/// Notices that the player can no longer go on.
class NoMoreMovesController : public Singleton<NoMoreMovesController> {
public:
    void OnCreated() override;
    void OnDisabled() override;

    /// Whether the board is stuck right now.
    bool CheckNMMConditions() const;

private:
    void OnHasMergeableSlot(const HasMergeableSlotParemeters& report);
    void OnFullness(const OpenedSlotsFullnessEventParameters& report);
    void OnEmptySlotCount(const EmptySlotCountEventParameters& report);
    bool CheckNMMCancelConditions() const;

    bool _hasAnyMergeableSlot = false;
    bool _hasEmptySlot = false;
    float _openedSlotsFullness = 0;
    std::vector<int> _openedSlotsEmptyPointCountList;
};

}  // namespace game
