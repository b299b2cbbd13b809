#pragma once

#include "features/tutorial/TutorialSectionBase.h"

namespace game {

/// Base of the steps in which the player plays freely until a coin number is reached.
class TutorialSectionWithCoinTarget : public TutorialSectionBase {
public:
    int SlotIndex = -1;
    int TargetCoinIndex = -1;
};

}  // namespace game
