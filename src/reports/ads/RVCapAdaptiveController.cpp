/*
 * Switches rewarded-video features on and sets their limits to the released cap for players
 * without purchases, once enough days or a far enough checkpoint are reached. The check runs on
 * the first frame and again after real checkpoints. When it passes, it writes into the shared
 * remote values, marks the user as segmented and raises an event that makes existing caps take
 * their released limits.
 */
#include "reports/ads/RVCapAdaptiveController.h"

#include <algorithm>
#include <cstdio>

#include "core/CurrentGame.h"
#include "core/EventTypes.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/GlobalVariables.h"
#include "core/TimeConverter.h"
#include "core/events/GameEvents.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/Preferences.h"

namespace game {

void RVCapAdaptiveController::OnFirstFrame() {
    Subscribe(EventTypes::LEVEL_UP, this, &RVCapAdaptiveController::OnLevelUp);
    CheckCanAdaptiveRVCaps();
}

void RVCapAdaptiveController::OnDestroyed() {
    Unsubscribe(EventTypes::LEVEL_UP, this, &RVCapAdaptiveController::OnLevelUp);
}

void RVCapAdaptiveController::OnLevelUp(const LevelUpEParams& level) {
    // The event's stage is just a filter; the check reads the stage from the player data and also
    // looks at days and purchases.
    if (level.IsRealCheckPoint && level.CheckPointRealStage >= Remote().RVCapReleaseAtLevelup) CheckCanAdaptiveRVCaps();
}

void RVCapAdaptiveController::CheckCanAdaptiveRVCaps() {
    const int stage = Remote().RVCapReleaseAtLevelup, day = Remote().RVCapReleaseAtDay;
    // Two zeros switch the release off. Otherwise a day counts above 0 and a stage from 0 up, so
    // stage -1 with day 3 leaves the decision to the days alone.
    if ((stage == 0 && day == 0) || GetSetPlayerDataValues::GetIAP_Count() != 0) return;
    const bool isDayReached = day > 0 && PassedDay() >= day;
    const bool isStageReached = stage >= 0 && GetSetPlayerDataValues::GetCheckPointRealStage() >= stage;
    if (isDayReached || isStageReached) SetRelesedRVCapSetup();
}

int RVCapAdaptiveController::PassedDay() {
    constexpr const char* kInstallDate = "Daily_InstallDateAsDateTime";
    DateTime installed;
    if (Preferences::Has(kInstallDate)) {
        installed = TimeConverter::Parse(Preferences::GetText(kInstallDate), 0).Date();
    } else {
        const std::string text = Preferences::GetText("NewInstallDate");
        int day = 0, month = 0, year = 0;
        // A text such as "05.03.2024" yields all three numbers. With fewer, the install counts as
        // today, so no day threshold is reached.
        if (std::sscanf(text.c_str(), "%2d.%2d.%4d", &day, &month, &year) != 3) {
            LogError("Tarih formatı geçersiz: " + text);
            return 0;
        }
        installed = DateTime::Of(year, month, day);
    }
    // Seconds become whole days, and a clock set back to before the install gives 0 instead of a
    // negative number.
    return std::max(0, static_cast<int>((Time::Now().Date() - installed) / 86400));
}

void RVCapAdaptiveController::SetRelesedRVCapSetup() {
    RemoteConfigData& remote = *GlobalVariables::FirebaseRemoteConfigData;
    for (auto switchedOn : {&RemoteConfigData::RVCapActiveForBoosters, &RemoteConfigData::ReviveActive,
                            &RemoteConfigData::RVActiveForAllBoosters, &RemoteConfigData::RVCapActiveForRevive,
                            &RemoteConfigData::RVCapActiveForRent, &RemoteConfigData::HeartSystemActive,
                            &RemoteConfigData::RVOptionActiveForBuyHeart, &RemoteConfigData::RVCapActiveForHeart})
        remote.*switchedOn = true;
    for (auto limit : {&RemoteConfigData::RVCapLimitForBoosters, &RemoteConfigData::RVCapLimitForRevive,
                       &RemoteConfigData::RVCapLimitForRent, &RemoteConfigData::RVCapLimitForHeart})
        remote.*limit = remote.RVReleasedCap;
    if (remote.RVCapRemoteData.ActivateBanner) remote.IsBannerActive = true;
    // Caps created from now on missed the event; they read this flag in OnCreated instead.
    GlobalVariables::RVSegmentedUser = true;
    // Raised last, so that listeners find the new switches and limits in place.
    Raise(RVCapEventTypes::RVCAP_ADAPTED);
}

}  // namespace game
