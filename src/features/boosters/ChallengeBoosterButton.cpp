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
    return type == BoosterTypes::UNDO      ? CHALLENGEUNDO
           : type == BoosterTypes::REVERSE ? CHALLENGEREVERSE
                                           : CHALLENGEFREEMOVE;
}

}  // namespace

ChallengeBoosterButton::ChallengeBoosterButton(BoosterTypes type)
    : VideoRewardButton(RewardOf(type), ItemType::booster, BoosterKind::Of(type).itemName), _stock(type) {}

template <class Visit>
void ChallengeBoosterButton::ForEachSubscription(Visit visit) {
    using Self = ChallengeBoosterButton;
    using enum EventTypesChallengeMode;
    visit(EventTypesBooster::BOOSTER_UPDATE_BUTTONS, &Self::FetchAdIcon);
    visit(CHALLENGE_LEVEL_MERGE_STARTED, &Self::OnMergeStarted);
    visit(CHALLENGE_LEVEL_MERGE_ENDED, &Self::OnMergeEnded);
    visit(CHALLENGE_LEVEL_INITIALIZED, &Self::OnLevelInitialized);
    if (!Popup) return;
    const BoosterKind& kind = Kind();
    visit(kind.started, &Self::OnModeStarted);
    visit(kind.ended, &Self::OnModeEnded);
    if (kind.canceled != EventTypesBooster::None) visit(kind.canceled, &Self::OnModeEnded);
    visit(kind.refused, &Self::ShakePopup);
}

void ChallengeBoosterButton::OnEnabled() {
    VideoRewardButton::OnEnabled();
    ForEachSubscription([this](auto event, auto method) { Subscribe(event, this, method); });
    PriceText->SetText(std::to_string(_stock.Price(Remote().BuyBoosterCount)));
    RewardText->SetText(std::to_string(RewardCount()) + "x");
    FetchAdIcon();
}

void ChallengeBoosterButton::OnDisabled() {
    _popupTween.Complete();
    if (Popup) Popup->SetActive(false);
    ForEachSubscription([this](auto event, auto method) { Unsubscribe(event, this, method); });
}

void ChallengeBoosterButton::OnLevelInitialized() {
    Cancel();
    WaitMergeComplete = false;
}

// What the booster can do

bool ChallengeBoosterButton::IsUnlocked() const {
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
    const bool hasWork =
        Kind().type != BoosterTypes::UNDO || UndoControllerChallenge::Instance()->GetUndoStepCount() >= 2;
    if (_stock.Count() > 0) return hasWork;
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
    if (!IsLevelPlayed() || WaitMergeComplete || !IsUnlocked()) return;
    if (GameStateManager::Instance()->CheckGameState(GameStates::TABLE_CHANGING)) return;
    if (_stock.Count() > 0)
        HandleRewardClickWithFree();
    else if (Remote().InGameBoostersActive)
        ObtainMore();
    else
        HandleRewardClickWithRVAd();
}

void ChallengeBoosterButton::HandleRewardClickWithFree() {
    switch (Kind().type) {
        case BoosterTypes::FREE_MOVE: FreeMoveControllerChallenge::Instance()->StartFreeMove(); break;
        case BoosterTypes::REVERSE: ReverseControllerChallenge::Instance()->StartReverse(); break;
        default: UndoControllerChallenge::Instance()->OnClickUndo(); break;
    }
    frameCount = 60;
}

void ChallengeBoosterButton::ObtainMore() {
    const int count = Remote().BuyBoosterCount;
    if (Remote().BuyBoostersFromPanel) {
        BuyBoosterMenu::Instance()->ChangeActivation(true);
        BuyBoosterMenu::Instance()->SetBooster(Kind().type, count);
    } else if (_stock.ObtainBooster(count, BoosterPurchasedSubTypes::BUYWITHMONEY)) {
        Indicate();
    } else {
        _stock.ReportNotEnoughMoney();
    }
}

int ChallengeBoosterButton::RewardCount() const {
    switch (Kind().type) {
        case BoosterTypes::REVERSE: return ReverseControllerChallenge::Instance()->RewardCountForSkipItOrReward;
        case BoosterTypes::UNDO: return UndoControllerChallenge::Instance()->RewardCountForSkipItOrReward;
        default: return 1;
    }
}

void ChallengeBoosterButton::GiveReward() { _stock.ChangeAmountUncounted(RewardCount()); }

void ChallengeBoosterButton::Cancel() {
    if (Kind().type == BoosterTypes::FREE_MOVE) FreeMoveControllerChallenge::Instance()->ResetMoveCount();
    if (Kind().type == BoosterTypes::REVERSE) ReverseControllerChallenge::Instance()->ResetReverseCount();
}

// Looks

void ChallengeBoosterButton::FetchAdIcon() {
    const int count = _stock.Count();
    const bool isUnlocked = IsUnlocked();
    const bool isSold = Remote().InGameBoostersActive;
    const bool hasNone = count <= 0 && !IsModeOn();
    Opened->SetActive(isUnlocked);
    Locked->SetActive(!isUnlocked);
    CounterText->SetText(std::to_string(count));
    CountImage->SetActive(count > 0 && !IsModeOn());
    PlusImage->SetActive(hasNone && isSold && Remote().BuyBoostersFromPanel);
    CoinResourceBackground->SetActive(hasNone && isSold && !Remote().BuyBoostersFromPanel);
    RewardIcon->SetActive(hasNone && !isSold);
}

void ChallengeBoosterButton::OnModeStarted() {
    Popup->SetActive(true);
    FetchAdIcon();
}

void ChallengeBoosterButton::OnModeEnded() {
    Popup->SetActive(false);
    FetchAdIcon();
}

void ChallengeBoosterButton::ShakePopup() {
    if (!_popupTween.IsActive()) _popupTween = Tween::ShakePosition(Popup->Transform(), 20, 0.5f, 30);
}

}  // namespace game
