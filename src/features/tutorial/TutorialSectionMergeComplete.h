#pragma once

#include "features/tutorial/TutorialSectionBase.h"

namespace game {

/// A pause in which nothing is asked for; it ends by itself.
class TutorialSectionMergeComplete : public TutorialSectionBase {
public:
    TutorialSectionType Kind() const override { return TutorialSectionType::TutorialSectionMergeComplete; }
    void OnEnter() override {}
    void OnExit() override { RaiseTutorialStateChangeEvent(); }
    bool IsPossible() const override { return false; }
};

}  // namespace game
