/*
 * Points the tutorial at the challenge button of its booster and, once claimed, closes itself,
 * unlocks the booster and gives the starting amount. The unlock is also noted in the challenge
 * record.
 */
#include "boosters/ChallengeBoosterTutorial.h"

#include "boosters/BoosterStock.h"
#include "boosters/ChallengeBoosterButton.h"
#include "challenge/ChallengeGameData.h"
#include "challenge/ChallengeModeUI.h"
#include "core/GlobalVariables.h"
#include "remoteconfig/RemoteConfigData.h"

namespace game {

GameObject* ChallengeBoosterTutorialBase::ClaimTarget() const {
    return &ChallengeModeUI::Instance()->GetBoosterButton(Type()).Object();
}

void ChallengeBoosterTutorialBase::OnClaimed() {
    ChangeActivation(false);
    BoosterStock stock(Type());
    stock.Unlock();
    // The record has two flags: every type other than REVERSE sets the free move one.
    ChallengeGameData& progress = *GlobalVariables::ChallengeGameData;
    (Type() == BoosterTypes::REVERSE ? progress.ReverseUnLocked : progress.FreeMoveUnLocked) = true;
    // Redraws the buttons too.
    stock.ChangeAmount(GlobalVariables::FirebaseRemoteConfigData->BoostersStartAmount, true);
}

}  // namespace game
