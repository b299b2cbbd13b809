/*
 * Ends a challenge booster's introduction: the claim hides the tutorial, unlocks the booster in
 * its stock, sets the challenge data's own flag and grants the configured starting amount.
 */
#include "features/boosters/ChallengeBoosterTutorial.h"

#include "core/CurrentGame.h"
#include "core/GlobalVariables.h"
#include "core/remote/RemoteConfigData.h"
#include "features/boosters/BoosterStock.h"
#include "features/boosters/ChallengeBoosterButton.h"
#include "features/challenge/ChallengeGameData.h"
#include "features/challenge/ChallengeModeUI.h"

namespace game {

GameObject* ChallengeBoosterTutorialBase::ClaimTarget() const {
    return &ChallengeModeUI::Instance()->GetBoosterButton(Type()).Object();
}

void ChallengeBoosterTutorialBase::OnClaimed() {
    ChangeActivation(false);
    BoosterStock stock(Type());
    stock.Unlock();
    // The challenge data has a separate flag for each booster; a type other than REVERSE sets the
    // free move's.
    ChallengeGameData& progress = *GlobalVariables::ChallengeGameData;
    (Type() == BoosterTypes::REVERSE ? progress.ReverseUnLocked : progress.FreeMoveUnLocked) = true;
    // Redraws the buttons too.
    stock.ChangeAmount(Remote().BoostersStartAmount, true);
}

}  // namespace game
