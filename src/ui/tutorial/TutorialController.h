#pragma once

#include <initializer_list>

#include "core/Engine.h"

namespace game {

/// The kinds of steps that the first-game tutorial consists of.
enum class TutorialSectionType {
    TutorialSectionMovementFromClick,
    TutorialSectionMovementToClick,
    TutorialSectionDeal,
    TutorialSectionDealComplete,
    TutorialSectionMerge,
    TutorialSectionMergeComplete,
    TutorialSectionOpenSlot,
    TutorialSectionComplete,
};

/// Answers the rest of the game which actions the first-game tutorial lets through.
class TutorialController : public Singleton<TutorialController> {
public:
    /// Whether the active step is of one of these kinds. Every player is past the tutorial: only the last kind is active.
    bool IsCurrentStateValid(std::initializer_list<TutorialSectionType> kinds) const;
    bool IsTutorialCompleted() const { return IsCurrentStateValid({TutorialSectionType::TutorialSectionComplete}); }
    /// Whether the player is being made to open a slot.
    bool IsOpenSlot6ForcedActive() const { return false; }
    /// The slot that the active step asks the player to tap; -1 when it asks for none.
    int GetActiveSlotIndex() const { return -1; }
    /// Whether the player has still to open the slot that the finished tutorial pointed at.
    bool IsWaitingForSlotOpening() const { return false; }
};

}  // namespace game
