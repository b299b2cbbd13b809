/*
 * Reports a win streak as a mission with steps and attempts. Each win raises the step, and the win
 * that completes the streak also moves on to the next mission. A failure keeps the mission, but
 * sets the step back to 0 and counts a new attempt.
 */
#include "features/analytics/WinstreakEventListener.h"

#include "core/GetSetPlayerDataValues.h"
#include "core/events/FeatureEvents.h"
#include "features/analytics/FeatureMission.h"
#include "reports/analytics/KestruneCustomEvent.h"

namespace game {

namespace {

using Player = GetSetPlayerDataValues;

constexpr FeatureMission kWinStreak{LiveOpsMissionTypes::win_streak, "live_ops", "WinStreak_ES"};

GiftTypes GiftOf(WinStreakGiftTypes type) {
    // The number of the enum value picks the entry, so the table has to follow the order of
    // WinStreakGiftTypes: value 0 gives gold, value 3 gives undo.
    constexpr GiftTypes kGifts[] = {GiftTypes::gold,  GiftTypes::free_move, GiftTypes::rent,
                                    GiftTypes::undo,  GiftTypes::reverse,   GiftTypes::skipit,
                                    GiftTypes::heart, GiftTypes::shuffle,   GiftTypes::heart_with_second,
                                    GiftTypes::hammer};
    return kGifts[static_cast<std::size_t>(type)];
}

}  // namespace

void WinstreakEventListener::Listen() {
    Hear<&WinstreakEventListener::OnWinstreakStarted>(EventTypesWinstreak::STARTED);
    Hear<&WinstreakEventListener::OnWinstreakFailed>(EventTypesWinstreak::FAILED);
    Hear<&WinstreakEventListener::OnWinstreakCompleted>(EventTypesWinstreak::COMPLETE);
}

void WinstreakEventListener::OnWinstreakStarted() {
    kWinStreak.Report(MissionReport::MissionStarted);
    kWinStreak.SendEvent("Started");
}

void WinstreakEventListener::OnWinstreakFailed(const WinstreakCustomParameters&) {
    kWinStreak.Report(MissionReport::MissionFailed);
    kWinStreak.SendEvent("Failed");
    // Reset after the report and the event, which still run with the step that the streak had
    // reached.
    kWinStreak.SetStep(0);
    SaveLoadLiveOps::IncreaseAttempt(kWinStreak.Counters);
}

void WinstreakEventListener::OnWinstreakCompleted(const WinstreakCustomParameters& streak) {
    // Raised before the report, so this win is already counted: the first one after a reset runs
    // with step 1.
    kWinStreak.SetStep(kWinStreak.GetStep() + 1);
    PublisherProducts reward;
    if (streak.GiftData) {
        for (const GiftsInfo& gift : streak.GiftData->GiftList) AddGift(reward, GiftOf(gift.GiftType), gift.GiftAmount);
        // Both counters go up by one for a win with gift data, however many gifts its list holds.
        Player::SetStreakReward(Player::GetStreakReward() + 1);
        Player::SetStreakRewardTotal(Player::GetStreakRewardTotal() + 1);
    }
    kWinStreak.Report(streak.IsCompleteWinStreak ? MissionReport::MissionCompleted : MissionReport::MissionStep,
                      reward);
    kWinStreak.SendEvent(streak.IsCompleteWinStreak ? "Completed" : "Step");
    if (!streak.IsCompleteWinStreak) return;
    kWinStreak.GoToNextMission();
    kWinStreak.SetStep(0);
}

}  // namespace game
