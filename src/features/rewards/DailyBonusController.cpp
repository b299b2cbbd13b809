/*
 * Runs the two halves of the daily bonus: free coins with a waiting time, and a track of gifts
 * taken in order. The timer flag, the timer's end, the track index and the last day are kept in
 * Preferences, so they outlive a restart; _lastDay and _timerEnd are parsed copies for the check
 * in each frame. A new day resets both halves. Changes are saved before UpdateDailyBonuses is
 * raised, so listeners can read the new state straight away.
 */
#include "features/rewards/DailyBonusController.h"

#include "core/Authored.h"
#include "core/DailyUsageSystem.h"
#include "core/EventTypes.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/TimeConverter.h"
#include "engine/Preferences.h"
#include "engine/Wording.h"
#include "features/rewards/GiftKind.h"
#include "kit/language/TimeTexts.h"
#include "reports/analytics/EventFunctions.h"
#include "reports/notifications/PushNotificationController.h"

namespace game {

namespace {

// These keys name saved player data. Renaming one makes existing players lose that part of their
// state.
constexpr const char* kIsTimerActive = "DAILYBONUS_TIMERACTIVE";
constexpr const char* kBonusIndex = "DAILYBONUS_BONUSINDEX";
constexpr const char* kLastDay = "DAILYBONUS_LASTDAY";
constexpr const char* kTimerEnd = "DAILYBONUS_COLLECTMONEYENDDATE";
constexpr const char* kChannel = "Dailybonus_channel";
constexpr const char* kNotifications = "Dailybonus_Notifications";

constexpr int kFreeCoins = 10;
constexpr int kWaitingTime = 3600;  // seconds

DateTime ReadDate(const char* key) { return TimeConverter::Parse(Preferences::GetText(key)); }

}  // namespace

const std::vector<GiftInfos>& DailyBonusController::GetBonuses() {
    using Gifts = std::vector<GiftInfos>;
    // The list is read and checked on the first call, and later calls return the same one. Each
    // gift needs a known kind and an amount above 0.
    static const auto bonuses = ReadAuthored<Gifts>("daily-bonus.json", [](const Gifts& gifts) {
        for (const GiftInfos& gift : gifts)
            Demand(GiftKind::Of(gift.GiftType) && gift.GiftAmount > 0,
                   "the daily bonus can't give " + std::string(EnumName(gift.GiftType)));
    });
    return bonuses;
}

void DailyBonusController::OnCreated() {
    // A new player's first day begins now.
    if (!Preferences::Has(kLastDay)) Preferences::SetText(kLastDay, TimeConverter::NowEnUs());
    _lastDay = ReadDate(kLastDay);
    // With no timer running there is no saved end. CheckCollectMoney therefore asks IsTimerActive
    // before it looks at this value.
    _timerEnd = ReadDate(kTimerEnd);
}

void DailyBonusController::OnFirstFrame() {
    // The exchange sets the flag and returns its old value, so the channel is created once,
    // however often this object is made anew while the flag lives.
    if (!std::exchange(GlobalVariables::DailyBonusNotificationAndroidChannelExists, true))
        PushNotificationController::CreateAndroidNotificationChannel(kChannel, "Daily Bonus Notifications",
                                                                     "Notifications about free coin refill status.");
}

void DailyBonusController::OnFrame() {
    CheckCurrentDay();
    CheckCollectMoney();
}

// However many days have passed since the last visit, the track resets once and the reward ID goes
// up by one.
void DailyBonusController::CheckCurrentDay() {
    if (DailyUsageSystem::IsSameDay(_lastDay, Time::Now())) return;
    _lastDay = Time::Now();
    Preferences::SetText(kLastDay, TimeConverter::DateTimeToString(_lastDay));
    ResetDailyBonus();
    GetSetPlayerDataValues::SetDailyRewardID(GetSetPlayerDataValues::GetDailyRewardID() + 1);
}

// The index is cleared before EndTimer, since that raises the event and listeners then draw the
// fresh track. Ending the timer also makes the free coins available at once on a new day, even if
// the hour wasn't over.
void DailyBonusController::ResetDailyBonus() {
    Preferences::SetInt(kBonusIndex, 0);
    GetSetPlayerDataValues::SetDailyRewardLevel(0);
    EndTimer();
}

void DailyBonusController::CheckCollectMoney() {
    if (IsTimerActive() && _timerEnd <= Time::Now()) EndTimer();
}

void DailyBonusController::EndTimer() {
    Preferences::SetInt(kIsTimerActive, 0);
    Preferences::Delete(kTimerEnd);
    Raise(EventTypes::UpdateDailyBonuses);
}

bool DailyBonusController::IsTimerActive() const { return Preferences::GetInt(kIsTimerActive) == 1; }

int DailyBonusController::GetCurrentBonusIndex() const { return Preferences::GetInt(kBonusIndex); }

// Adds the gifts left on the track and one for the free coins when they are ready. With 5 gifts
// and index 2 that is 3 while the timer runs and 4 otherwise. A finished track counts as 0, so a
// saved index beyond a shortened list can't make the number negative.
int DailyBonusController::GetOpenCount() const {
    const int untaken = IsTrackDone() ? 0 : static_cast<int>(GetBonuses().size()) - GetCurrentBonusIndex();
    return untaken + (IsTimerActive() ? 0 : 1);
}

int DailyBonusController::CollectFree() {
    if (IsTimerActive()) return 0;
    // The wait is saved before the coins are given, so a second call returns 0 and listeners of
    // the later event already see the timer running.
    _timerEnd = Time::Now().AddSeconds(kWaitingTime);
    Preferences::SetInt(kIsTimerActive, 1);
    Preferences::SetText(kTimerEnd, TimeConverter::DateTimeToString(_timerEnd));
    GiveGift({GiftTypes::gold, kFreeCoins}, {.purchaseName = "daily_bonus"});
    ScheduleNotifications(kWaitingTime);
    CountReward("FREE");
    return kFreeCoins;
}

// The index must lie within GetBonuses. If the video for gift 3 began yesterday and the track has
// since gone back to 0, the gift is still given but the index stays 0.
void DailyBonusController::GiveBonus(int index) {
    // A video of yesterday takes nothing from today's track.
    if (index == GetCurrentBonusIndex()) Preferences::SetInt(kBonusIndex, index + 1);
    GiveGift(GetBonuses()[index], {.purchaseName = "daily_bonus", .placement = "DailyBonus"});
    CountReward("REWARDED");
}

// Call this after the timer or index has been saved, because it raises the event that makes the
// panel and buttons read them.
void DailyBonusController::CountReward(const char* type) const {
    using Player = GetSetPlayerDataValues;
    Player::SetDailyRewardLevel(Player::GetDailyRewardLevel() + 1);
    Player::SetDailyRewardTotal(Player::GetDailyRewardTotal() + 1);
    Raise(EventTypes::UpdateDailyBonuses);
    EventFunctions::Report("DailyBonus_ES", {{"Type", type}});
}

void DailyBonusController::ScheduleNotifications(int remainingTime) const {
    // The earlier reminder is removed first, so that reminders don't pile up.
    PushNotificationController::RemoveSpesificNotifications(kNotifications);
    PushNotificationController::ScheduleNotification(Wording::Of("FREE Reward!"),
                                                     Wording::Of("Daily reward is ready! 🎉 Tap here to collect!"),
                                                     remainingTime, kChannel, kNotifications);
}

std::string DailyBonusController::GetDurationTime() const { return DailyBonusTimeText(_timerEnd - Time::Now()); }

std::string DailyBonusController::GetResetDurationTime() const {
    return TextWith("Resets in {time}", CountdownText(DailyUsageSystem::GetTimeUntilEndOfDay()));
}

}  // namespace game
