/*
 * Keeps a saved count of hearts that grows by one when a countdown runs out, and can be endless
 * until a set time. OnCreated and OnFirstFrame restore the saved state, OnFrame runs the countdown
 * during play, and GiveOfflineHeart makes up for the time away. Gains and losses pass through
 * ChangeCurrentHeartAmount, which limits and saves the count and keeps the notification in step.
 * The time away is measured from a saved time stamp and set against the countdown, so SaveTimes
 * writes both together.
 */
#include "table/flow/HeartController.h"

#include <algorithm>
#include <cmath>

#include "core/CurrentGame.h"
#include "core/CustomLogger.h"
#include "core/GlobalVariables.h"
#include "core/TimeConverter.h"
#include "core/events/GameEvents.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/Preferences.h"
#include "engine/Wording.h"
#include "reports/ads/RVCapControllers.h"
#include "reports/analytics/EconomyRecord.h"
#include "reports/notifications/PushNotificationController.h"
#include "table/flow/ControlAndCheckManager.h"
#include "table/flow/ResourcePanelUI.h"

namespace game {

namespace {

constexpr const char* kAmount = "HeartEndless_HeartAmount";
constexpr const char* kMaximum = "HeartEndless_MaxHeartAmount";
constexpr const char* kRemaining = "HeartEndless_HeartRefilRemainingTime";
constexpr const char* kLastRecord = "HeartEndless_LastRecordTimeForHeart";
constexpr const char* kEndlessEnd = "HeartEndless_LastRecordTimeEndlessHeart";
constexpr const char* kIsEndless = "HeartEndless_IsEndlessHeartActive";
constexpr const char* kNotifications = "HeartEndless_Notifications";
constexpr const char* kChannel = "heart_endless_channel";
constexpr double kMostOfflineRefills = 17520;  // a year of the usual ones

/// Seconds that one heart takes.
int RefillPeriod() { return Remote().ChallengeModeHeartSetup.CModeHeartRefillPeriod; }

DateTime ReadTime(const char* key) { return TimeConverter::Parse(Preferences::GetText(key)); }

}  // namespace

// The type also picks the list: Spent goes to the spent one, any other type to the received one.
void ReportHearts(ProcessType type, int amount) {
    MProductData record{type, ProcessName::InGame, {}, {}};
    MProduct hearts;
    hearts.ItemType = ItemType::heart;
    hearts.ItemName = ItemName::heart;
    hearts.Amount = amount;
    (type == ProcessType::Spent ? record.SpentList : record.ReceivedList).push_back(hearts);
    ReportEconomy("heart", record, "Heart");
}

void HeartController::OnCreated() {
    SetEndless(Preferences::GetInt(kIsEndless) == 1);
    // Without a saved end the field keeps its default, and GiveEndlessHeartForXSecond then counts
    // from now.
    if (Preferences::Has(kEndlessEnd)) endlessHeartEndTime = ReadTime(kEndlessEnd);
}

void HeartController::OnFirstFrame() {
    // The exchange sets the flag and returns its old value, so the channel is created only while
    // the flag was still false.
    if (!std::exchange(GlobalVariables::HeartNotificationAndroidChannelExists, true))
        PushNotificationController::CreateAndroidNotificationChannel(kChannel, "Heart Notifications",
                                                                     "Notifications about heart refill status.");
    // The first start settles the maximum for good.
    SetMaxHeartAmount(Preferences::GetInt(kMaximum, Remote().ChallengeModeHeartSetup.CModeHeartCount));
    // The count is still 0 here, so adding the saved amount restores it. The maximum must be set
    // before, because the call compares against it. Nothing is clamped, which keeps hearts saved
    // above the maximum, and the last argument leaves notifications alone.
    ChangeCurrentHeartAmount(Preferences::GetInt(kAmount, Remote().ChallengeModeHeartSetup.CModeHeartCount), false,
                             true);
    if (Preferences::Has(kRemaining)) {
        // Read after the count is restored, since restoring a full count resets the countdown and
        // would overwrite this value.
        remainingTimeToGiveHeart = Preferences::GetFloat(kRemaining);
    } else {
        ResetCounter();
        Preferences::SetFloat(kRemaining, remainingTimeToGiveHeart);
    }
    // Needs the count, the maximum and the countdown from the lines above.
    GiveOfflineHeart();
    ShowHearts();
}

void HeartController::OnFrame() {
    if (isEndlessHeartActive && Time::Now() >= endlessHeartEndTime) {
        // Cleared before the refill, so that the event raised there already says that hearts are
        // no longer endless.
        SetEndless(false);
        GiveRenewableAmountOfHeart(true);
        Raise(EventTypes::HEART_ENDLESS_END);
    }
    // While hearts are full the countdown is held at a whole period, so the first loss starts a
    // full wait. Otherwise the condition itself counts down by the frame's time.
    if (IsHeartFull()) {
        ResetCounter();
    } else if ((remainingTimeToGiveHeart -= Time::Delta()) <= 0) {
        ResetCounter();
        GiveRenewableAmountOfHeart(false);
    }
    ShowHearts();
}

// Coming back credits the time away; leaving stores the moment from which it will be measured.
void HeartController::OnFocus(bool hasFocus) { hasFocus ? GiveOfflineHeart() : SaveTimes(); }

void HeartController::OnQuit() { SaveTimes(); }

void HeartController::ChangeCurrentHeartAmount(int value, bool clampMaxLimit, bool calledFromStart) {
    // A change of 0 is dropped as well, which does no harm when a saved count of 0 is restored
    // during endless hearts.
    if (value <= 0 && isEndlessHeartActive) return;
    int amount = currentHeartAmount + value;
    // Hearts beyond the maximum were won; filling up doesn't take them.
    if (clampMaxLimit) amount = std::min(amount, std::max(maxHeartAmount, currentHeartAmount));
    // A loss at 0 leaves 0, never a negative count.
    currentHeartAmount = std::max(amount, 0);
    if (!calledFromStart) {
        if (IsHeartFull())
            PushNotificationController::RemoveSpesificNotifications(kNotifications);
        else if (value < 0)
            ScheduleNotification_HeartFULL();
    }
    if (IsHeartFull()) ResetCounter();
    Preferences::SetInt(kAmount, currentHeartAmount);
}

void HeartController::SpendForLostLevel() {
    if (!Remote().HeartSystemActive) return;
    ChangeCurrentHeartAmount(-1, false, false);
    ReportHearts(ProcessType::Spent, 1);
    // Raised after the count has changed, so listeners that read it see the new value. The last
    // argument tells them whether hearts were endless, in which case the count stayed as it was.
    Raise(EventTypes::HEART_COUNT_CHANGED,
          HeartCountChangedEventParameters(-1, HeartCountChangeType::Used, GainedType::None, isEndlessHeartActive));
    SaveTimes();
}

void HeartController::GiveRenewableAmountOfHeart(bool isEndlessTimeEnded) {
    // The end of an endless spell fills all missing hearts at once; a finished countdown gives
    // one.
    int change = isEndlessTimeEnded ? GetMissingHeartAmount() : 1;
    ChangeCurrentHeartAmount(change, true, false);
    ReportHearts(ProcessType::Earned, 1);
    Raise(EventTypes::HEART_COUNT_CHANGED,
          HeartCountChangedEventParameters(change, HeartCountChangeType::Filled,
                                           isEndlessTimeEnded ? GainedType::AfterEndlessHeart : GainedType::Time,
                                           isEndlessHeartActive));
}

void HeartController::GiveOfflineHeart() {
    const double period = RefillPeriod();
    // Every refill is reported, so more of them would hold the game up.
    const double elapsed =
        Preferences::Has(kLastRecord) ? std::min(Time::Now() - ReadTime(kLastRecord), kMostOfflineRefills * period) : 0;
    // The first heart needs only the rest of the countdown, each further one a whole period. Far
    // below the maximum, with a period of 1800, 600 left and 4500 seconds away, the first heart
    // uses 600 and floor(3900 / 1800) gives 2 more.
    if (elapsed > remainingTimeToGiveHeart) {
        GiveRenewableAmountOfHeart(false);
        double leftover = elapsed - remainingTimeToGiveHeart;
        for (auto steps = static_cast<int>(std::floor(leftover / period)); steps > 0; --steps) {
            GiveRenewableAmountOfHeart(false);
            leftover = Clamp(leftover - period, 0.0, period);
        }
        if (IsHeartFull())
            ResetCounter();
        else
            remainingTimeToGiveHeart = static_cast<float>(period - leftover);
    } else if (elapsed > 0) {
        remainingTimeToGiveHeart -= static_cast<float>(elapsed);
    }
    // Moves the stamp to now, so the next call doesn't credit the same time again.
    Preferences::SetText(kLastRecord, TimeConverter::NowEnUs());
}

void HeartController::GiveEndlessHeartForXSecond(int second) {
    SetEndless(true);
    // Extends from the later of the old end and now. With ten minutes left, a grant of 600 seconds
    // ends in twenty minutes; after an expired grant it ends in ten.
    endlessHeartEndTime = std::max(endlessHeartEndTime, Time::Now()).AddSeconds(second);
    Preferences::SetText(kEndlessEnd, TimeConverter::DateTimeToString(endlessHeartEndTime));
    // Hearts are filled up at the start too, and losses are ignored until the end, so the player
    // comes out of the spell with a full count.
    if (!IsHeartFull()) GiveRenewableAmountOfHeart(true);
}

// Field and saved value change together, so a restart finds the same state.
void HeartController::SetEndless(bool value) {
    isEndlessHeartActive = value;
    Preferences::SetInt(kIsEndless, value);
}

void HeartController::SetMaxHeartAmount(int value) {
    maxHeartAmount = value;
    Preferences::SetInt(kMaximum, value);
}

void HeartController::ResetCounter() { remainingTimeToGiveHeart = static_cast<float>(RefillPeriod()); }

void HeartController::SaveTimes() const {
    Preferences::SetText(kLastRecord, TimeConverter::NowEnUs());
    Preferences::SetFloat(kRemaining, remainingTimeToGiveHeart);
    Preferences::SetText(kEndlessEnd, TimeConverter::DateTimeToString(endlessHeartEndTime));
}

// The price is per heart: with 3 missing it is three times HeartBuyPrice, and with full hearts it
// is 0.
int HeartController::GetPriceToFull() const { return Remote().HeartBuyPrice * GetMissingHeartAmount(); }

bool HeartController::HasAmountMoneytoBuyHeartToFull() const {
    return ControlAndCheckManager::Instance()->HasAmountMoney(static_cast<float>(GetPriceToFull()));
}

int HeartController::GetRemainingTimeToFillFullHeart() const { return RefillPeriod() * GetMissingHeartAmount(); }

void HeartController::ScheduleNotification_HeartFULL() const {
    int seconds = GetRemainingTimeToFillFullHeart();
    // Reached when no heart is missing or the period is 0. The logged Turkish text says that
    // nothing was scheduled because the remaining time is zero or negative.
    if (seconds <= 0) {
        CustomLogger::Log("Bildirim planlanmadi cunku kalan zaman 0 veya negatif.", CustomLogger::Red);
        return;
    }
    // The earlier notification is removed first, so a further loss replaces it instead of adding
    // another.
    PushNotificationController::RemoveSpesificNotifications(kNotifications);
    PushNotificationController::ScheduleNotification(Wording::Of("Full Lives!"),
                                                     Wording::Of("❤️❤️❤️ Jump back in and start sorting!"),
                                                     seconds, kChannel, kNotifications);
}

// Endless hearts are checked first: the count is usually full then, and the full text would hide
// the time left.
std::string HeartController::GetTimerText() const {
    if (isEndlessHeartActive) return TimeConverter::ClockText(endlessHeartEndTime - Time::Now());
    return IsHeartFull() ? "BottomMenu_EnergyFull" : TimeConverter::ClockText(remainingTimeToGiveHeart);
}

HeartController::Offer HeartController::GetOffer() const {
    bool canBuy = !isEndlessHeartActive && !IsHeartFull();
    bool hasVideosLeft = RVCapControllerForHeart::Instance()->HasVideoLeft();
    return {.title = isEndlessHeartActive ? "Life expires in:"
                     : IsHeartFull()      ? ""
                                          : "Time to next life:",
            .time = GetTimerText(),
            .canBuy = canBuy,
            .canWatchVideo = canBuy && HasHeartRanOut() && Remote().RVOptionActiveForBuyHeart && hasVideosLeft &&
                             !HasAmountMoneytoBuyHeartToFull()};
}

void HeartController::ShowHearts() const {
    auto* panel = ResourcePanelUI::Instance();
    // OnFrame comes here each frame, also when no resource panel exists.
    if (!panel) return;
    panel->SetHeartText(isEndlessHeartActive ? "∞" : std::to_string(currentHeartAmount));
    panel->SetHeartTimerText(GetTimerText());
}

}  // namespace game
