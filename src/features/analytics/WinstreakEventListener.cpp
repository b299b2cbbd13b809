#include "features/analytics/WinstreakEventListener.h"

#include "core/GetSetPlayerDataValues.h"
#include "core/events/FeatureEvents.h"
#include "features/analytics/FeatureMission.h"
#include "reports/analytics/KestruneCustomEvent.h"

namespace game {

namespace {

using Player = GetSetPlayerDataValues;

constexpr FeatureMission kMission{LiveOpsMissionTypes::win_streak, "live_ops", "WinStreak_ES"};

GiftTypes GiftOf(WinStreakGiftTypes type) {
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
    kMission.Report(MissionReport::MissionStarted);
    kMission.SendEvent("Started");
}

void WinstreakEventListener::OnWinstreakFailed(const WinstreakCustomParameters&) {
    kMission.Report(MissionReport::MissionFailed);
    kMission.SendEvent("Failed");
    kMission.SetStep(0);
    SaveLoadLiveOps::IncreaseAttempt(kMission.Counters);
}

void WinstreakEventListener::OnWinstreakCompleted(const WinstreakCustomParameters& streak) {
    kMission.SetStep(kMission.GetStep() + 1);
    PublisherProducts reward;
    if (streak.GiftData) {
        for (const GiftsInfo& gift : streak.GiftData->GiftList) AddGift(reward, GiftOf(gift.GiftType), gift.GiftAmount);
        Player::SetStreakReward(Player::GetStreakReward() + 1);
        Player::SetStreakRewardTotal(Player::GetStreakRewardTotal() + 1);
    }
    kMission.Report(streak.IsCompleteWinStreak ? MissionReport::MissionCompleted : MissionReport::MissionStep, reward);
    kMission.SendEvent(streak.IsCompleteWinStreak ? "Completed" : "Step");
    if (!streak.IsCompleteWinStreak) return;
    kMission.GoToNextMission();
    kMission.SetStep(0);
}

}  // namespace game
