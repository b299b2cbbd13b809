/*
 * Runs a booster's button in challenge levels, from what a press does to which badges show. A
 * press uses a booster if one is held, else leads to buying or to a video, as the remote settings
 * say. Free move and reverse then have a mode during which the popup is up and the button is
 * unusable. Events for stock, merges, modes and level starts keep the flags and the look current,
 * while HandleInteractionOfButton regularly decides whether the button takes presses.
 */
#include "features/boosters/ChallengeBoosterButton.h"

#include "core/CurrentGame.h"
#include "core/GameStateManager.h"
#include "core/GlobalVariables.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/ui/Button.h"
#include "engine/ui/Label.h"
#include "features/boosters/BuyBoosterMenu.h"
#include "features/boosters/FreeMoveControllerChallenge.h"
#include "features/boosters/ReverseControllerChallenge.h"
#include "features/boosters/UndoControllerChallenge.h"
#include "features/challenge/ChallengeGameData.h"
#include "features/challenge/ChallengeModeGamePlayManager.h"

namespace game {

namespace {

bool IsLevelPlayed() {
    return ChallengeModeGamePlayManager::Instance()->GetChallengeLevelState() == ChallengeLevelStates::Playing;
}

AdsController::RewardTypes RewardOf(BoosterTypes type) {
    using enum AdsController::RewardTypes;
    // Types other than undo and reverse get the free move reward.
    return type == BoosterTypes::UNDO      ? CHALLENGEUNDO
           : type == BoosterTypes::REVERSE ? CHALLENGEREVERSE
                                           : CHALLENGEFREEMOVE;
}

}  // namespace

ChallengeBoosterButton::ChallengeBoosterButton(BoosterTypes type)
    : RewardedAdButtonBase(RewardOf(type), ItemType::booster, BoosterKind::Of(type).itemName), _stock(type) {}

// One list serves both subscribing and unsubscribing, so the two can't drift apart. A new event
// belongs here.
template <class Visit>
void ChallengeBoosterButton::ForEachSubscription(Visit visit) {
    using Self = ChallengeBoosterButton;
    using enum EventTypesChallengeMode;
    visit(EventTypesBooster::BOOSTER_UPDATE_BUTTONS, &Self::FetchAdIcon);
    visit(CHALLENGE_LEVEL_MERGE_STARTED, &Self::OnMergeStarted);
    visit(CHALLENGE_LEVEL_MERGE_ENDED, &Self::OnMergeEnded);
    visit(CHALLENGE_LEVEL_INITIALIZED, &Self::OnLevelInitialized);
    // Only buttons with a popup follow the mode events, which is why OnModeStarted can use it
    // unchecked.
    if (!Popup) return;
    const BoosterKind& kind = Kind();
    visit(kind.started, &Self::OnModeStarted);
    visit(kind.ended, &Self::OnModeEnded);
    visit(kind.canceled, &Self::OnModeEnded);
    visit(kind.refused, &Self::ShakePopup);
}

void ChallengeBoosterButton::OnEnabled() {
    RewardedAdButtonBase::OnEnabled();
    ForEachSubscription([this](auto event, auto method) { Subscribe(event, this, method); });
    PriceText->SetText(std::to_string(_stock.Price(Remote().BuyBoosterCount)));
    RewardText->SetText(std::to_string(RewardCount()) + "x");
    FetchAdIcon();
}

void ChallengeBoosterButton::OnDisabled() {
    HidePopup();
    ForEachSubscription([this](auto event, auto method) { Unsubscribe(event, this, method); });
}

void ChallengeBoosterButton::OnLevelInitialized() {
    // A wait or merge flag from the previous level would otherwise keep the button off in the new
    // one.
    Cancel();
    WaitMergeComplete = false;
}

// What the booster can do

bool ChallengeBoosterButton::IsUnlocked() const {
    // Locks come from the challenge progress here, not from the stock's own flag; undo is open
    // from the start.
    const ChallengeGameData& progress = *GlobalVariables::ChallengeGameData;
    switch (Kind().type) {
        case BoosterTypes::FREE_MOVE: return progress.FreeMoveUnLocked;
        case BoosterTypes::REVERSE: return progress.ReverseUnLocked;
        default: return true;
    }
}

bool ChallengeBoosterButton::IsModeOn() const {
    return (Kind().type == BoosterTypes::FREE_MOVE && GlobalVariables::IsFreeMoveActive) ||
           (Kind().type == BoosterTypes::REVERSE && GlobalVariables::IsReverseActive);
}

bool ChallengeBoosterButton::IsUsable() const {
    if (!IsUnlocked() || IsModeOn()) return false;
    // Undo needs at least two recorded steps: with 1 there is no work, with 2 there is. The other
    // kinds don't depend on this.
    const bool hasWork =
        Kind().type != BoosterTypes::UNDO || UndoControllerChallenge::Instance()->GetUndoStepCount() >= 2;
    if (_stock.Count() > 0) return hasWork;
    // With none left, a sold booster stays pressable even without work, since the press leads to
    // buying. A video is offered only if there is work for its reward.
    return Remote().InGameBoostersActive || (hasWork && CanWatchVideo());
}

void ChallengeBoosterButton::HandleInteractionOfButton() {
    constexpr int kInterval = 60;
    if (WaitMergeComplete || !IsLevelPlayed()) {
        button->SetInteractable(false);
        // As soon as the level goes on, it's decided anew.
        frameCount = kInterval;
    } else if (++frameCount > kInterval) {
        frameCount = 0;
        button->SetInteractable(IsUsable());
    }
}

// Presses

void ChallengeBoosterButton::OnRewardedButtonClicked() {
    // Repeats the checks because the button's state can lag behind the game by up to 60 calls.
    if (!IsLevelPlayed() || WaitMergeComplete || !IsUnlocked()) return;
    if (GameStateManager::Instance()->CheckGameState(GameStates::TABLE_CHANGING)) return;
    if (_stock.Count() > 0)
        HandleRewardClickWithFree();
    else if (Remote().InGameBoostersActive) {
        // True only for a purchase made on the spot. When the panel opens instead, it makes this
        // button indicate after the sale.
        if (BuyBoosterMenu::ObtainMore(_stock, Remote().BuyBoosterCount, Remote().BuyBoostersFromPanel)) Indicate();
    } else
        HandleRewardClickWithRVAd();
}

void ChallengeBoosterButton::HandleRewardClickWithFree() {
    switch (Kind().type) {
        case BoosterTypes::FREE_MOVE: FreeMoveControllerChallenge::Instance()->StartFreeMove(); break;
        case BoosterTypes::REVERSE: ReverseControllerChallenge::Instance()->StartReverse(); break;
        default: UndoControllerChallenge::Instance()->OnClickUndo(); break;
    }
    // Has the button decided anew on the next call, as this press may have changed the stock or
    // started a mode.
    frameCount = 60;
}

int ChallengeBoosterButton::RewardCount() const {
    switch (Kind().type) {
        case BoosterTypes::REVERSE: return ReverseControllerChallenge::Instance()->RewardCountForSkipItOrReward;
        case BoosterTypes::UNDO: return UndoControllerChallenge::Instance()->RewardCountForSkipItOrReward;
        default: return 1;
    }
}

std::function<void()> ChallengeBoosterButton::PromisedReward() {
    // Type and count are fixed when the reward is promised, so it doesn't depend on this button
    // later.
    return [type = Kind().type, count = RewardCount()] { BoosterStock(type).ChangeAmountUncounted(count); };
}

void ChallengeBoosterButton::Cancel() {
    // Undo has no waiting mode, so nothing is reset for it.
    if (Kind().type == BoosterTypes::FREE_MOVE) FreeMoveControllerChallenge::Instance()->ResetMoveCount();
    if (Kind().type == BoosterTypes::REVERSE) ReverseControllerChallenge::Instance()->ResetReverseCount();
}

// Looks

void ChallengeBoosterButton::FetchAdIcon() {
    const bool isSold = Remote().InGameBoostersActive;
    const bool isOnPanel = Remote().BuyBoostersFromPanel;
    // While the booster waits for a slot a press does nothing.
    const More more = IsModeOn() || !isSold ? More::Elsewhere : isOnPanel ? More::Panel : More::Money;
    // During a mode, a count of 0 together with Elsewhere turns off the count, plus and price
    // badges at once.
    Show(IsUnlocked(), IsModeOn() ? 0 : _stock.Count(), more);
    // The video badge needs all three: none left, no mode on and boosters not sold. It therefore
    // doesn't appear beside the plus or price badge.
    RewardIcon->SetActive(_stock.Count() <= 0 && !IsModeOn() && !isSold);
}

void ChallengeBoosterButton::OnModeStarted() {
    Popup->SetActive(true);
    FetchAdIcon();
}

void ChallengeBoosterButton::OnModeEnded() {
    HidePopup();
    FetchAdIcon();
}

}  // namespace game
