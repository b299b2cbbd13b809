/*
 * Opens free move, shuffle and hammer once the player's checkpoint reaches the stage set for them
 * in the remote config. The check runs on the first frame and again on both checkpoint events. A
 * booster that opens gets its starting amount, and its tutorial is queued after a delay.
 */
#include "features/boosters/BoosterActivationController.h"

#include "core/CurrentGame.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/remote/RemoteConfigData.h"
#include "features/boosters/BoosterStock.h"
#include "features/boosters/BoosterTutorial.h"
#include "features/challenge/ChallengeGameData.h"
#include "kit/UIShowController.h"

namespace game {

namespace {

template <class Tutorial>
void QueueTutorial() {
    Tween::DelayedCall(3, [] {
        auto* queue = UIShowController::Instance();
        auto* tutorial = Tutorial::Instance();
        // Both are looked up when the delay is over, and without either of them nothing is queued.
        if (!queue || !tutorial) return;
        std::vector<GameStates> states;
        if (Remote().HomePageActive) states = {GameStates::PLAYING, GameStates::TUTORIAL, GameStates::CHALLENGE_MODE};
        queue->AddOffer(tutorial, 2, false, std::move(states));
    });
}

template <class Tutorial>
bool ActivateIfReached() {
    BoosterStock stock(Tutorial::kType);
    // activationStage is a pointer to a member and null for some kinds, so this may be used only
    // for kinds that have one. With a stage of 8, checkpoint 7 stops here and checkpoint 8 goes
    // on.
    if (stock.IsUnlocked() || GetSetPlayerDataValues::GetCheckPointRealStage() < Remote().*stock.Kind().activationStage)
        return false;
    // From now on the check above returns early, which keeps the starting amount from being given
    // again.
    stock.Unlock();
    stock.ChangeAmount(Remote().BoostersStartAmount, true, false);
    QueueTutorial<Tutorial>();
    return true;
}

}  // namespace

void BoosterActivationController::OnEnabled() {
    Subscribe(EventTypes::CHECKPOINT_REACHED, this, &BoosterActivationController::CheckAndActivateBoosters);
    Subscribe(EventTypes::CHECKPOINT_MIGRATED, this, &BoosterActivationController::CheckAndActivateBoosters);
}

void BoosterActivationController::OnDisabled() {
    Unsubscribe(EventTypes::CHECKPOINT_REACHED, this, &BoosterActivationController::CheckAndActivateBoosters);
    Unsubscribe(EventTypes::CHECKPOINT_MIGRATED, this, &BoosterActivationController::CheckAndActivateBoosters);
}

void BoosterActivationController::OnFirstFrame() { CheckAndActivateBoosters(); }

void BoosterActivationController::CheckAndActivateBoosters() {
    if (!Remote().InGameBoostersActive) return;
    // The activation stands first in the condition, so it runs even when there is no challenge
    // data to mark.
    if (ActivateIfReached<FreeMoveTutorial>() && GlobalVariables::ChallengeGameData)
        GlobalVariables::ChallengeGameData->FreeMoveUnLocked = true;
    ActivateIfReached<ShuffleTutorial>();
    ActivateIfReached<HammerTutorial>();
}

}  // namespace game
