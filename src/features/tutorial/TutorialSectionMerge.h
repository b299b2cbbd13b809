/*
 * Makes merging a tutorial step: MERGE_BUTTON_CLICKED_EVENT ends it, and the hand is shown with no
 * delay as soon as the control manager reports that a merge can be made.
 */
#pragma once

#include "features/tutorial/TutorialSectionButton.h"
#include "table/board/MergeButton.h"

namespace game {

/// Waits until the player merges.
class TutorialSectionMerge : public TutorialSectionButton<MergeButton> {
public:
    TutorialSectionMerge() : TutorialSectionButton(EventTypes::MERGE_BUTTON_CLICKED_EVENT, 0) {}
    TutorialSectionType Kind() const override { return TutorialSectionType::TutorialSectionMerge; }
    bool IsPossible() const override;

protected:
    MergeButton& GetButton() const override;
};

}  // namespace game
