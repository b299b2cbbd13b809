/*
 * Watches for the end of a tournament, fixes the reward, offers the result panel and, once the
 * gifts are given, clears the session. The stored reward doubles as a latch: while it is set,
 * OnFrame does nothing, so the panel is offered once per tournament. The panel's continue event
 * leads to GiveGifts, whose callback OnRewardGiven resets everything for the next round.
 */
#include "features/competitions/ZazEzuzRaceCompleteController.h"

#include "core/CurrentGame.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/events/FeatureEvents.h"
#include "core/remote/RemoteConfigData.h"
#include "features/competitions/HomeOffer.h"
#include "features/competitions/ZazEzuzContent.h"
#include "features/competitions/ZazEzuzController.h"
#include "features/competitions/ZazEzuzRaceCompletedUIController.h"
#include "features/rewards/GiftBoxManager.h"

namespace game {

void ZazEzuzRaceCompleteController::OnEnabled() {
    Subscribe(EventTypesZazEzuz::ZazEzuzCompletePanelContinue, this,
              &ZazEzuzRaceCompleteController::OnPlayPanelContinue);
}

void ZazEzuzRaceCompleteController::OnDisabled() {
    Unsubscribe(EventTypesZazEzuz::ZazEzuzCompletePanelContinue, this,
                &ZazEzuzRaceCompleteController::OnPlayPanelContinue);
}

void ZazEzuzRaceCompleteController::OnFirstFrame() {
    // A tournament that is already complete on the first frame ended while the game wasn't
    // running.
    _completedWhileOffline = ZazEzuzController::Instance()->HasZazEzuzCompleted();
}

const ZazEzuzRewardData& ZazEzuzRaceCompleteController::GetReward() {
    if (_playerRewardData) return *_playerRewardData;
    ZazEzuzController& tournament = *ZazEzuzController::Instance();
    // A FinalRank of 0 means undecided. Once it is set, say to 3, a later change of Rank no longer
    // affects the reward.
    if (tournament.FinalRank == 0) tournament.FinalRank = tournament.Rank;
    return _playerRewardData.emplace(ZazEzuzContent::Get().GetRewardData(tournament.FinalRank));
}

void ZazEzuzRaceCompleteController::OnFrame() {
    if (_playerRewardData || !Remote().ZazEzuzSetup.Active || !ZazEzuzController::Instance()->HasZazEzuzCompleted())
        return;
    GetReward();
    OfferAtHome(ZazEzuzRaceCompletedUIController::Instance(), 1);
    Raise(EventTypesZazEzuz::ZazEzuzSessionFinished);
}

void ZazEzuzRaceCompleteController::OnPlayPanelContinue() {
    GiftBoxManager::Instance()->GiveGifts(ToGiftInfos(GetReward()), {"ZazEzuz"}, nullptr, [this] { OnRewardGiven(); });
}

void ZazEzuzRaceCompleteController::OnRewardGiven() {
    ZazEzuzController& tournament = *ZazEzuzController::Instance();
    Raise(EventTypesZazEzuz::ZazEzuzRewardGained);
    // This must come before the resets below: it still needs the reward and the offline flag, and
    // with FinalRank at 0 GetReward would work out another reward.
    SetNewZazEzuzRaceDate();
    tournament.SessionActive = false;
    tournament.Rank = 0;
    tournament.FinalRank = 0;
    tournament.Score = 0;
    _playerRewardData.reset();
    _completedWhileOffline = false;
}

void ZazEzuzRaceCompleteController::SetNewZazEzuzRaceDate() {
    ZazEzuzController& tournament = *ZazEzuzController::Instance();
    tournament.EndCheckPoint = GetSetPlayerDataValues::GetCheckPointRealStage();
    Raise(EventTypesZazEzuz::ZazEzuzSessionCompleted, ZazEzuzCompletedEParams{GetReward(), _completedWhileOffline});
    // After an offline ending the next tournament may start at once; otherwise the configured
    // delay counts from the moment the reward was given.
    tournament.NextStartTime =
        Time::Now().AddSeconds(_completedWhileOffline ? 0 : Remote().ZazEzuzSetup.OfferNewRaceDelayInSeconds);
}

}  // namespace game
