#pragma once

#include <vector>

#include "core/Engine.h"

namespace game {

struct EmptySlotCountEventParameters;
struct HasMergeableSlotParemeters;
struct OpenedSlotsFullnessEventParameters;

/// Notices that the player can no longer go on, offers ways on, and does what the player chooses of them.
class NoMoreMovesController : public Singleton<NoMoreMovesController> {
public:
    void OnCreated() override;
    void OnDisabled() override;

    /// Whether the board is stuck right now. The stuck test points at boosters and slots that would help.
    bool CheckNMMConditions() const;
    /// Pulses the boosters that could help; `indicateAnyway` also those that are used up. False when there is none.
    bool IndicateBoosters(bool indicateAnyway, int repeat) const;

    /// The first values play on for free.
    bool CheckPlayOnFreeCondition() const;
    /// Whether the player has to take the way on that he is offered.
    bool NMMCloseButtonCloseConditions() const;

    void OnClickPlayOnButton(float price);
    /// What a bought bundle brings.
    void PlayOnByLifeSaver();
    void OnClickReviveButton();

private:
    void OnHasMergeableSlot(const HasMergeableSlotParemeters& report);
    void OnFullness(const OpenedSlotsFullnessEventParameters& report);
    void OnEmptySlotCount(const EmptySlotCountEventParameters& report);
    /// The player looks for a way on by himself.
    void OnPanelClosed();
    void HandleNoMoreMove();
    void OfferWaysOn();
    /// Despite its name, true means stuck.
    bool CheckNMMCancelConditions() const;
    bool IsOutOfRoomAndMoves() const;

    bool _hasAnyMergeableSlot = false;
    bool _hasEmptySlot = false;
    float _openedSlotsFullness = 0;
    std::vector<int> _openedSlotsEmptyPointCountList;
    Tween _popUpOpenTween;
};

}  // namespace game
