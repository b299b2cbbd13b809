#pragma once

#include "features/tutorial/TutorialSectionWithSlot.h"

namespace game {

struct DropCoinsEventParameters;

/// The player puts the lifted coins down on a slot. Anything else leads back to lifting them.
class TutorialSectionMovementToClick : public TutorialSectionWithSlot {
public:
    TutorialSectionType Kind() const override { return TutorialSectionType::TutorialSectionMovementToClick; }
    void OnEnter() override;
    void OnExecute() override;
    void OnExit() override;

private:
    void CatchEvent(const DropCoinsEventParameters& dropped);
};

}  // namespace game
