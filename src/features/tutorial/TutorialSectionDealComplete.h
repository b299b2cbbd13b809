#pragma once

#include "features/tutorial/TutorialSectionWithCoinTarget.h"

namespace game {

struct TargetReachEventParameters;

/// The player plays until a target coin is open.
class TutorialSectionDealComplete : public TutorialSectionWithCoinTarget {
public:
    TutorialSectionType Kind() const override { return TutorialSectionType::TutorialSectionDealComplete; }
    void OnEnter() override;
    void OnExit() override;
    /// No later target brings the awaited one back.
    bool IsPossible() const override;

private:
    void CatchEvent(const TargetReachEventParameters& reached);
};

}  // namespace game
