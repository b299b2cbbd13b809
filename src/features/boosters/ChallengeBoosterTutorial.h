#pragma once

#include "features/boosters/BoosterTutorial.h"

namespace game {

/// Introduces a booster in a challenge level, which stands still meanwhile. The claim opens the booster to the player in
/// all modes.
class ChallengeBoosterTutorialBase : public BoosterTutorialBase {
public:
    using BoosterTutorialBase::BoosterTutorialBase;

protected:
    GameObject* ClaimTarget() const override;
    void OnClaimed() override;
};

template <BoosterTypes Type>
class ChallengeBoosterTutorial final : public Singleton<ChallengeBoosterTutorial<Type>, ChallengeBoosterTutorialBase> {
public:
    explicit ChallengeBoosterTutorial(const char* name)
        : Singleton<ChallengeBoosterTutorial<Type>, ChallengeBoosterTutorialBase>(Type, name) {}
};

using FreeMoveTutorialChallenge = ChallengeBoosterTutorial<BoosterTypes::FREE_MOVE>;
using ReverseTutorial = ChallengeBoosterTutorial<BoosterTypes::REVERSE>;

}  // namespace game
