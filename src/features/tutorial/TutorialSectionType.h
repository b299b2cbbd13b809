#pragma once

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

}  // namespace game
