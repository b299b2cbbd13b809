/*
 * Runs the tournament from its start through scoring and ranking. The score, times and multiplier
 * places are saved values of their own, while the participants are saved together as one JSON
 * text. A checkpoint or added points put the player's score into that list, and a timer refreshes
 * the opponents; both paths end in RankAgain, which sorts, saves and announces a changed rank. The
 * static questions also answer while there is no instance.
 */
#include "features/competitions/ZazEzuzController.h"

#include <algorithm>

#include "core/CurrentGame.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/events/FeatureEvents.h"
#include "core/events/GameEvents.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/Preferences.h"
#include "engine/RecordJson.h"
#include "engine/Wording.h"
#include "features/competitions/ZazEzuzContent.h"
#include "kit/language/TimeTexts.h"
#include "reports/notifications/PushNotificationController.h"

namespace game {

namespace {

constexpr const char* kGamers = "ZazEzuzEndlessGameData_";
constexpr const char* kChannel = "ZazEzuz_channel";
constexpr const char* kNotifications = "ZazEzuz_Notifications";
constexpr int kTop = static_cast<int>(ZazEzuzField::kMultiplierValues.size()) - 1;

void Save(const ZazEzuzField& field) { Preferences::SetText(kGamers, ToJson(field).dump()); }

void ScheduleReminder(int seconds) {
    // The exchange returns the old flag and sets it, so the channel is created only the first
    // time. The earlier reminder is removed next, so that a new tournament replaces it.
    if (!std::exchange(GlobalVariables::ZazEzuzNotificationAndroidChannelExists, true))
        PushNotificationController::CreateAndroidNotificationChannel(kChannel, "Zaz Ezuz Notifications",
                                                                     "Notifications about zaz ezuz completion status.");
    PushNotificationController::RemoveSpesificNotifications(kNotifications);
    PushNotificationController::ScheduleNotification(
        Wording::Of("Zaz Ezuz: Only 2 Hours Left!"),
        Wording::Of("Final sprint starts now! 🏁 Don't miss your chance to grab epic rewards!"), seconds, kChannel,
        kNotifications);
}

}  // namespace

bool ZazEzuzController::IsZazEzuzSessionActive() { return Instance() && Instance()->SessionActive; }

int ZazEzuzController::GetMultiplierValue() {
    // The clamp keeps a saved place that no longer fits the table from reading outside it.
    return Instance() ? ZazEzuzField::kMultiplierValues[Clamp(Instance()->MultiplierIndex.Get(), 0, kTop)] : 0;
}

int ZazEzuzController::GetScoreValue() { return Instance() ? Instance()->Score.Get() : 0; }

int ZazEzuzController::GetPlayerRankValue() { return Instance() ? Instance()->Rank.Get() : 0; }

bool ZazEzuzController::CanShowZazEzuzInCheckPointUI() {
    return Remote().ZazEzuzSetup.Active && IsZazEzuzSessionActive();
}

bool ZazEzuzController::CanShowZazEzuzAreYouSureForExit() {
    return CanShowZazEzuzInCheckPointUI() && Instance()->MultiplierIndex > 0;
}

// Only a restart costs the multiplier; other ways of losing return at once. The check for a
// running tournament also makes sure of the instance that OnLevelFailed uses.
void ZazEzuzController::Lose(LevelLoss how) {
    if (how != LevelLoss::Restart || !CanShowZazEzuzInCheckPointUI()) return;
    OnLevelFailed();
    using Player = GetSetPlayerDataValues;
    Player::SetLastCheckpointPlayedCount(Player::GetLastCheckpointPlayedCount() + 1);
}

void ZazEzuzController::OnLevelFailed() {
    Instance()->ResetMultiplier();
    Raise(EventTypesZazEzuz::ZazEzuzFailed);
}

void ZazEzuzController::ResetMultiplier() { MultiplierIndex = PrevMultiplierIndex = 0; }

void ZazEzuzController::OnEnabled() { Subscribe(EventTypes::LEVEL_UP, this, &ZazEzuzController::OnLevelUp); }

void ZazEzuzController::OnDisabled() { Unsubscribe(EventTypes::LEVEL_UP, this, &ZazEzuzController::OnLevelUp); }

// Catches up with the time that passed while the game was closed. Once there is a final rank, the
// standings are left as they are.
void ZazEzuzController::OnFirstFrame() {
    if (CanShowZazEzuzInCheckPointUI() && FinalRank == 0) UpdateRace();
}

void ZazEzuzController::OnFrame() {
    constexpr float kUpdateTime = 30;
    if ((_elapsedTime += Time::Delta()) < kUpdateTime) return;
    _elapsedTime = 0;
    if (CanShowZazEzuzInCheckPointUI() && !HasZazEzuzCompleted()) UpdateRace();
}

// The field is created and saved before the events, so listeners can already read the new
// standings. The old rank is given as -1, because there was none.
void ZazEzuzController::StartZazEzuz(int durationSec) {
    constexpr int kReminder = 2 * 3600;
    const ZazEzuzContent& content = ZazEzuzContent::Get();
    ZazEzuzField field = ZazEzuzField::Create(content.OpponentNames, static_cast<int>(content.OpponentCurves.size()));
    StartTime = Time::Now();
    EndTime = Time::Now().AddSeconds(durationSec);
    Score = 0;
    FinalRank = 0;
    Rank = field.Player()->Rank;
    Save(field);
    ResetMultiplier();
    StartCheckPoint = GetSetPlayerDataValues::GetCheckPointRealStage();
    SessionActive = true;
    // The reminder is due two hours before the end: a tournament of 14400 seconds has it after
    // 7200.
    ScheduleReminder(durationSec - kReminder);
    Raise(EventTypesZazEzuz::ZazEzuzSessionStarted);
    Raise(EventTypesZazEzuz::ZazEzuzOrderChanged, ZazEzuzOrderChangedEParams{-1, Rank.Get()});
}

std::string ZazEzuzController::GetDurationTime() const {
    return ZazEzuzTimeText(std::max(0.0, EndTime.Get() - Time::Now()));
}

// The parser is told not to throw, so broken text only fails in the conversion. The result is then
// an empty field without a player, which RankAgain does not save.
ZazEzuzField ZazEzuzController::GetGamerDatas() {
    const Json saved = Json::parse(Preferences::GetText(kGamers), nullptr, false);
    try {
        return FromJson<ZazEzuzField>(saved);
    } catch (const std::exception&) {
        Log(LogKind::Warning, "the tournament's participants can't be read");
        return {};
    }
}

// The multiplier rises before the points are counted. With 10 points per checkpoint, the first
// brings 20, then 40, 60, 100 and 100 again. The previous place is kept so that the ladder can
// show the move.
void ZazEzuzController::OnLevelUp(const LevelUpEParams* reached) {
    if (!reached || !reached->IsRealCheckPoint || !CanShowZazEzuzInCheckPointUI()) return;
    const int before = Clamp(MultiplierIndex.Get(), 0, kTop);
    PrevMultiplierIndex = before;
    MultiplierIndex = std::min(before + 1, kTop);
    Score = Score + GetMultiplierValue() * Remote().ZazEzuzSetup.AddScorePerCompleteCheckpoint;
    if (MultiplierIndex != before) Raise(EventTypesZazEzuz::ZazEzuzMultiplierValueChanged);
    RankPlayer();
}

void ZazEzuzController::AddScore(int points) {
    Score = Score + points;
    RankPlayer();
}

// The player's entry in the field is only a copy of Score, so it is renewed before sorting.
void ZazEzuzController::RankPlayer() {
    ZazEzuzField field = GetGamerDatas();
    if (ZazEzuzGamerData* player = field.Player()) player->Score = static_cast<float>(Score);
    RankAgain(std::move(field));
}

void ZazEzuzController::UpdateRace() {
    RankAgain(GetGamerDatas());
    // Slows the opponents from the next ranking on, once the player has over 35 percent of the
    // possible points and more than half of the time is gone.
    if (GetPlayerSuccessRate() > 0.35f && GetPercentOfRace() > 0.5f) _slowDownOpponents = true;
}

void ZazEzuzController::RankAgain(ZazEzuzField field) {
    constexpr double kPeriod = 480;
    // The periods come from the whole length, not from the time that has passed: four hours give
    // 14400 / 480 = 30.
    field.ScoreOpponents(ZazEzuzContent::Get().OpponentCurves, GetPercentOfRace(),
                         static_cast<int>((EndTime.Get() - StartTime) / kPeriod), _slowDownOpponents);
    field.Rank();
    const ZazEzuzGamerData* player = field.Player();
    // Without a player nothing is saved, and the last rank stays.
    if (!player) return;
    Save(field);
    const int before = Rank;
    Rank = player->Rank;
    if (Rank != before) Raise(EventTypesZazEzuz::ZazEzuzOrderChanged, ZazEzuzOrderChangedEParams{before, Rank.Get()});
}

float ZazEzuzController::GetPercentOfRace() const {
    // At least one second is assumed as the length, which avoids dividing by zero. After the end
    // the share goes above 1.
    return static_cast<float>((Time::Now() - StartTime) / std::max(EndTime.Get() - StartTime, 1.0));
}

// Compares the score with that of a run without a reset. After three checkpoints at 10 points, 120
// are possible, so a score of 60 gives 0.5. Without any checkpoints it is 0.
float ZazEzuzController::GetPlayerSuccessRate() const {
    const int checkPoints = GetSetPlayerDataValues::GetCheckPointRealStage() - StartCheckPoint;
    const int highest = ZazEzuzField::HighestScore(checkPoints, Remote().ZazEzuzSetup.AddScorePerCompleteCheckpoint);
    return highest > 0 ? static_cast<float>(Score) / static_cast<float>(highest) : 0;
}

}  // namespace game
