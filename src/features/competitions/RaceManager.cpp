/*
 * Runs the race from offer to reward, with its state in saved values so that it outlasts the
 * application. Merges and progress lead to CanOfferRace and OfferRace; the start panel then calls
 * StartRace, which fixes dates, target and marks. While a race runs, frames and level events
 * refresh the standings, and FinishRace is reached by time or by level. It stores the rank in
 * UnpaidOrder, which the end panel later pays out through PayRewards.
 */
#include "features/competitions/RaceManager.h"

#include <algorithm>

#include "core/CurrentGame.h"
#include "core/GameStateManager.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/events/GameEvents.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/Preferences.h"
#include "engine/Wording.h"
#include "features/competitions/HomeOffer.h"
#include "features/competitions/RaceEndPanelUIController.h"
#include "features/competitions/RacePanelUIController.h"
#include "features/competitions/RaceStartPanelUIController.h"
#include "features/competitions/RaceTypes.h"
#include "features/competitions/SmallRaceManager.h"
#include "features/rewards/GiftKind.h"
#include "kit/OpenPanels.h"
#include "kit/UIShowController.h"
#include "kit/language/LanguageManager.h"
#include "kit/language/TimeTexts.h"
#include "reports/analytics/EventManager.h"

namespace game {

namespace {

constexpr int kRacePriority = 4;
constexpr int kRaceLength = 18;  // levels

using Player = GetSetPlayerDataValues;

// Other values of RaceType take their length and pause from the remote settings.
enum RaceKinds { LongRace = 1, ShortRace = 2 };

std::string LastTargetKey(int racer) { return "Race_Player" + std::to_string(racer) + "LastTarget"; }

void Count(const char* milestone, int count) {
    if (auto* events = EventManager::Instance()) events->SendCustomEventsForAdjustAndFirebase(milestone, count);
}

}  // namespace

const RaceTypes& RaceManager::GetRaceLevel(int index) {
    const auto& races = RaceTypes::All();
    // After the last race the list starts over: with 5 races, index 7 gives race 2. A negative
    // index, such as GetFinishedRace passes before the first finish, counts as 0.
    return races[static_cast<std::size_t>(std::max(index, 0)) % races.size()];
}

int RaceManager::GetCurrentLevelIndex() { return Player::GetCheckPointRealStage(); }

int RaceManager::GetRaceMinutes() {
    // A length of at least one minute keeps a race from being over as soon as it starts.
    return Remote().RaceType == LongRace    ? 600
           : Remote().RaceType == ShortRace ? 30
                                            : std::max(Remote().RaceTimeMinuteCount, 1);
}

int RaceManager::GetPauseMinutes() {
    return Remote().RaceType == LongRace || Remote().RaceType == ShortRace ? 30 : Remote().RaceNextStartMinuteCount;
}

const char* RaceManager::GetRaceTypeName() { return Remote().RaceType == LongRace ? "10h" : "30m"; }

// A racer without a mark counts as being at 500000, so smaller values are refused until StartRace
// has forced the first ones in.
float RaceManager::GetPlayersLastTarget(int racer) const { return Preferences::GetFloat(LastTargetKey(racer), 500000); }

void RaceManager::SetPlayersLastTarget(int racer, float value, bool isForce) const {
    if (isForce || value >= GetPlayersLastTarget(racer)) Preferences::SetFloat(LastTargetKey(racer), value);
}

std::vector<RaceCurrentData> RaceManager::GetPlayersData() {
    auto players =
        PlayersDataCreator(GetRaceLevel(LevelIndex), StartDate, TargetCoin, TargetCoinFirst).GetPlayersData();
    const int order = players[PlayersDataCreator::kPlayer].Order;
    // The strip is shown only when the player's rank has changed, not at each refresh.
    if (order == LastOrder) return players;
    LastOrder = order;
    if (auto* strip = SmallRaceManager::Instance(); strip && RaceActive) strip->ShowRace(players);
    return players;
}

float RaceManager::GetModifiedSliderValue(float value) {
    if (Remote().RaceType != LongRace) return value;
    struct Part {
        float from, shownFrom, slope;
    };
    // The first part that fits wins, so they must stand from high to low. They join without a
    // jump: 0.4 becomes 0.5, 0.6 becomes 0.75, 0.8 becomes 0.9 and 1 stays 1. For example, 0.5
    // lies in the last part and gives 0.5 + 0.1 * 1.25 = 0.625.
    for (const Part& part : {Part{0.8f, 0.9f, 0.5f}, {0.6f, 0.75f, 0.75f}, {0.4f, 0.5f, 1.25f}})
        if (value > part.from) return part.shownFrom + (value - part.from) * part.slope;
    return 0.2f + (value - 0.2f) * 1.5f;
}

std::string RaceManager::GetRemainingTimeText() const { return RaceTimeText(EndDate.Get() - Time::Now(), true); }

std::string RaceManager::GetRaceStartTitle(int target) {
    return TextWith("LevelBased_Race_Start_Description", "<color=yellow>" + std::to_string(target) + ".</color>");
}

std::string RaceManager::GetOrderText(int order) {
    static constexpr const char* kKeys[] = {"Order_1st", "Order_2nd", "Order_3rd", "Order_4th", "Order_5th"};
    const LanguageManager& language = *LanguageManager::Instance();
    // The clamp keeps the lookup inside the table for rank 0, too.
    const std::string& suffix = language.GetText(kKeys[Clamp(order, 1, 5) - 1]);
    // The Chinese words hold the number.
    return language.CurrentLanguage == LanguageManager::Languages::Chinese ? suffix : std::to_string(order) + suffix;
}

// These three work without an instance, so their keys must stay the same as those of RaceActive
// and LastOrder.
void RaceManager::ClearRaceData() { Preferences::Delete("Race_Active"); }
bool RaceManager::GetRaceActive() { return Preferences::GetInt("Race_Active") == 1; }
int RaceManager::GetLastOrder() { return Preferences::GetInt("Race_LastOrder"); }

void RaceManager::OnEnabled() {
    Subscribe(EventTypes::MERGE, this, &RaceManager::CanOfferRace);
    Subscribe(EventTypes::LEVEL_UP, this, &RaceManager::OnLevelUp);
    Subscribe(EventTypes::TARGET_REACHED, this, &RaceManager::OnProgress);
    Subscribe(EventTypes::LEVELUP_PANEL_CLOSED, this, &RaceManager::OnProgress);
    Subscribe(EventTypes::GAME_STATE_CHANGED, this, &RaceManager::OnGameStateChanged);
    ResetSteps();
}

// Must mirror the list in OnEnabled.
void RaceManager::OnDisabled() {
    Unsubscribe(EventTypes::MERGE, this, &RaceManager::CanOfferRace);
    Unsubscribe(EventTypes::LEVEL_UP, this, &RaceManager::OnLevelUp);
    Unsubscribe(EventTypes::TARGET_REACHED, this, &RaceManager::OnProgress);
    Unsubscribe(EventTypes::LEVELUP_PANEL_CLOSED, this, &RaceManager::OnProgress);
    Unsubscribe(EventTypes::GAME_STATE_CHANGED, this, &RaceManager::OnGameStateChanged);
    ResetSteps();
    RejectRaceCount = 0;
}

// They count from the application's start.
void RaceManager::ResetSteps() const {
    Preferences::SetFloat("LastFakeUserUpdate", 0);
    Preferences::SetFloat("LastFakeUserUpdate2", 0);
}

// OfferRace counts its waiting time from here.
void RaceManager::StartSession() { StartSessionTime = static_cast<float>(Time::RealSinceStart()); }

// A race isn't offered to somebody who has just sat down to play.
void RaceManager::CheckNewSessionForRace() {
    const std::string session = std::to_string(Preferences::GetInt("PlayerSessionCount"));
    // The remembered session number lets the time be reset just once per session, even if this
    // component starts several times in it.
    if (Preferences::GetText("LastSessionIdForRace") == session) return;
    Preferences::SetText("LastSessionIdForRace", session);
    StartSession();
}

// Who comes back to the game after a long pause sits down anew, too.
void RaceManager::OnPause(bool isPaused) {
    constexpr double kLongPause = 30 * 60;
    if (isPaused) {
        _leftAt = Time::Now();
    } else if (Time::Now() - _leftAt > kLongPause) {
        StartSession();
    }
}

void RaceManager::OnFirstFrame() {
    CheckNewSessionForRace();
    // A race that was switched off remotely is dropped without a rank or rewards, as FinishRace
    // isn't called.
    if (!Remote().RaceActive) RaceActive = false;
    // Rewards left from an earlier run are offered even if races are switched off by now.
    if (UnpaidOrder > 0) OfferAtHome(RaceEndPanelUIController::Instance(), kRacePriority);
}

void RaceManager::OnFrame() {
    constexpr float kUpdateTime = 10;
    if (!Remote().RaceActive || !RaceActive) return;
    // Stands before the check of the game state, so that time can end a race outside the table as
    // well. FinishRace clears RaceActive, so this happens once.
    if (IsRaceEnded()) return FinishRace();
    if (!GameStateManager::Instance()->CheckGameState(GameStates::PLAYING)) return;
    if ((_updateElapsedTime += Time::Delta()) <= kUpdateTime) return;
    _updateElapsedTime = 0;
    GetPlayersData();
}

// Offers

void RaceManager::CanOfferRace() {
    if (!Remote().RaceActive || RaceActive) return;
    const int firstLevel = Remote().RaceFirstStartTarget + 1;
    // At exactly the first level and without a refusal, NextRaceDate isn't asked. With a
    // RaceFirstStartTarget of 4, level 5 gets its offer at once; after a refusal, or from level 6
    // on, the date must have passed.
    const bool isFirstOffer = GetCurrentLevelIndex() == firstLevel && RejectRaceCount == 0;
    if (isFirstOffer || (GetCurrentLevelIndex() >= firstLevel && NextRaceDate.Get() <= Time::Now())) OfferRace(false);
}

void RaceManager::OfferRace(bool IsFromButton) {
    if (GameStateManager::Instance()->CheckGameState(GameStates::CHALLENGE_MODE) || _offerTween.IsActive()) return;
    // An offer that still waits for the home page must not make the buttons dead.
    auto* panel = RaceStartPanelUIController::Instance();
    // While an offer is pending, only a button may go on, and only if the panel isn't on the
    // screen yet.
    if (RaceOfferContinue && !(IsFromButton && !panel->Object().ActiveSelf())) return;
    // Above the first level, automatic offers leave the player alone for the first 60 seconds of a
    // session with long races, and for 600 with others. Buttons skip this.
    if (!IsFromButton && GetCurrentLevelIndex() > Remote().RaceFirstStartTarget + 1) {
        const double rest = Remote().RaceType == LongRace ? 60 : 600;
        if (Time::RealSinceStart() - StartSessionTime < rest) return;
    }
    // Set before the delay, so that merges during it don't bring a second offer. The start panel
    // clears it when it closes.
    RaceOfferContinue = true;
    auto show = [panel, IsFromButton] {
        // Not before it opens: the player may reach more levels while it waits.
        panel->OnShowAction = [panel, IsFromButton] {
            panel->UpdateStartRacePanel(RaceTimeText(GetRaceMinutes() * 60, false), IsFromButton,
                                        GetCurrentLevelIndex() + kRaceLength);
        };
        if (IsFromButton)
            UIShowController::Instance()->AddOffer(panel, kRacePriority, true);
        else
            OfferAtHome(panel, kRacePriority);
    };
    if (IsFromButton)
        show();
    else
        _offerTween = Tween::DelayedCall(1, show).Unscaled().BelongsTo(*panel);
}

void RaceManager::OpenRace() {
    if (GameStateManager::Instance()->CheckGameState(GameStates::TABLE_CHANGING)) return;
    if (!RaceActive) return OfferRace(true);
    // Refreshes the standings before the panel is shown.
    RacePanelUIController::Instance()->UpdateRacePanel();
    UIShowController::Instance()->AddOffer(RacePanelUIController::Instance(), kRacePriority, true);
}

// The race

void RaceManager::StartRace() {
    const auto level = static_cast<float>(GetCurrentLevelIndex());
    StartCoin = level;
    StartDate = Time::Now();
    EndDate = Time::Now().AddSeconds(GetRaceMinutes() * 60);
    Preferences::SetInt("RacePlayCount", Preferences::GetInt("RacePlayCount") + 1);
    Preferences::SetInt("RaceButtonShow", 1);
    // Somebody at level 12 races to level 30.
    TargetCoin = GetCurrentLevelIndex() + kRaceLength;
    TargetCoinFirst = level;
    // Forced, because marks left from the last race may be higher and would otherwise stay.
    for (int racer = 0; racer < PlayersDataCreator::kRacers; ++racer) SetPlayersLastTarget(racer, level, true);
    // Needs the dates, targets and marks from above. RaceActive is normally still false here, so
    // the strip doesn't announce the first rank.
    GetPlayersData();
    RaceOfferContinue = false;
    RaceActive = true;
    // The panel's own StartRace has already cleared its offer flag, so this closing isn't counted
    // as a refusal.
    RaceStartPanelUIController::Instance()->OnClickCloseButton();
    if (Remote().InGameBoostersActive) OpenRace();
}

// Whoever reaches the finish has his rank, even if the game ends before he has seen it.
void RaceManager::OnLevelUp() {
    if (Remote().RaceActive && RaceActive) CheckTarget();
}

void RaceManager::OnProgress() {
    if (!Remote().RaceActive) return;
    RaceActive ? CheckTarget() : CanOfferRace();
}

void RaceManager::CheckTarget() {
    RacePanelUIController::Instance()->UpdateRacePanel();
    // Not a test for equality, so a level beyond the target finishes the race, too.
    if (GetCurrentLevelIndex() >= TargetCoin) FinishRace();
}

void RaceManager::OnGameStateChanged(const GameStateChangedEParams& change) {
    if (change.GameState == GameStates::MAIN_MENU && Remote().RaceActive && RaceActive) GetPlayersData();
}

void RaceManager::FinishRace() {
    SendFinishRaceEvent();
    // If the level ended the race, the end still lies ahead; moving it back makes the race count
    // as over by time as well.
    EndDate = Time::Now().AddSeconds(-1);
    // The final standings must come before LevelIndex moves on, as they are worked out with the
    // race at that index.
    GetPlayersData();
    UnpaidOrder = LastOrder;
    // From here on GetFinishedRace, which looks one index back, gives the race just run.
    ++LevelIndex;
    RaceActive = false;
    NextRaceDate = Time::Now().AddSeconds(GetPauseMinutes() * 60.0);
    // The rank is already stored in UnpaidOrder, so if the game closes during these two seconds,
    // OnFirstFrame offers the rewards later.
    Tween::DelayedCall(2, [] {
        RacePanelUIController::Instance()->OnClickCloseButton();
        const bool isFree =
            !IsAnyPanelOpen() && !GameStateManager::Instance()->CheckGameState(GameStates::CHALLENGE_MODE);
        UIShowController::Instance()->AddOffer(RaceEndPanelUIController::Instance(), kRacePriority, isFree,
                                               {GameStates::MAIN_MENU, GameStates::PLAYING});
    }).BelongsTo(*this);
}

void RaceManager::SendFinishRaceEvent() const {
    const float way = static_cast<float>(TargetCoin) - StartCoin;
    // The report gets the way covered in percent: from 12 to 30, a player at level 21 has done 9
    // of 18 levels, which is 50. It goes above 100 if he passes the target.
    const float done = static_cast<float>(GetCurrentLevelIndex()) - StartCoin;
    Raise(EventTypes::RaceCompleted,
          RaceCompletedEParams{LastOrder.Get(), 100 * done / way, static_cast<int>(StartCoin), TargetCoin.Get(),
                               GetRaceTypeName()});
    Player::SetCompleteRacesCount(Player::GetCompleteRacesCount() + 1);
    Count("Completed_Races", Player::GetCompleteRacesCount());
    if (LastOrder == 1) {
        Player::SetWonRacesCount(Player::GetWonRacesCount() + 1);
        Count("Won_Races", Player::GetWonRacesCount());
    } else if (LastOrder == 2) {
        Player::SetRunnerUpRacesCount(Player::GetRunnerUpRacesCount() + 1);
        Count("Runnerup_Races", Player::GetRunnerUpRacesCount());
    }
}

void RaceManager::PayRewards() {
    // The order matters: the gifts are looked up by UnpaidOrder, so they are fetched before it is
    // cleared. It is cleared before the first gift is given, so whatever GiveGift sets off no
    // longer finds the rewards unclaimed.
    const auto gifts = GetFinishedRace().GetRewards(UnpaidOrder);
    const GiftSource source{.purchaseName = "race", .placement = "Race"};
    UnpaidOrder = 0;
    for (const GiftInfos& gift : gifts) GiveGift(gift, source);
}

}  // namespace game
