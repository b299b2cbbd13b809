/*
 * Decides when to ask for the notification permission and finds out what the player chose. A
 * remote level of 0 asks as soon as a level is ready, another number asks after that level is
 * completed, and a screen can ask through the static call. All of these meet in
 * RequestPushNotificationPermission, which raises a global flag and plans a check. The check
 * lowers the flag, runs OnPermissionGranted on a yes, and reports the answer.
 */
#include "reports/notifications/PushNotificationManager.h"

#include <charconv>

#include "core/CurrentGame.h"
#include "core/GlobalVariables.h"
#include "core/events/GameEvents.h"
#include "core/remote/RemoteConfigData.h"
#include "reports/analytics/EventFunctions.h"
#include "services/Notifications.h"
#include "services/Services.h"

namespace game {

namespace {

// Android asks for this permission at run time from API level 33, which is Android 13.
constexpr int kLastLevelWithoutPermission = 32;
constexpr float kSecondsToAnswer = 60;

}  // namespace

void PushNotificationManager::OnEnabled() {
    Subscribe(EventTypes::LEVEL_INITIALIZATION_COMPLETE, this, &PushNotificationManager::OnLevelInitializationComplete);
    Subscribe(EventTypes::LEVEL_COMPLETE, this, &PushNotificationManager::OnLevelComplete);
}

void PushNotificationManager::OnDisabled() {
    Unsubscribe(EventTypes::LEVEL_INITIALIZATION_COMPLETE, this,
                &PushNotificationManager::OnLevelInitializationComplete);
    Unsubscribe(EventTypes::LEVEL_COMPLETE, this, &PushNotificationManager::OnLevelComplete);
}

// Runs at the start of each level, so the question comes back for as long as the permission is
// missing.
void PushNotificationManager::OnLevelInitializationComplete() {
    if (Remote().PushNotificationActive && Remote().PushNotificationLevel == 0) RequestPushNotificationPermission();
}

// With a remote level of 5, completing level index 5 asks, while 4 and 6 do not. Zero is left to
// OnLevelInitializationComplete.
void PushNotificationManager::OnLevelComplete(const LevelCompleteEventParameters& level) {
    const int chosen = Remote().PushNotificationLevel;
    if (!Remote().PushNotificationActive || chosen == 0 || level.LevelIndex != chosen) return;
    Log(LogKind::Info, "----PNC LevelManager.OnLevelComplete");
    RequestPushNotificationPermission();
}

void PushNotificationManager::RequestPushNotificationPermission() {
    if (services::Notifications::Current().HasPermission()) return;
    Log(LogKind::Info, "----PNC asking-----");
    EventFunctions::Report("Game_ES", {{"Type", "PushNotificationAsking"}});
    // The callback's answer is ignored; the planned check reads the permission itself.
    services::Notifications::Current().AskPermission([](bool) {});
    GlobalVariables::PushNotificationPermissionAsked = true;
    CallLater(kSecondsToAnswer, [this] { GetPushNotificationPermissionStatus(); });
}

// Does nothing when there is no manager.
void PushNotificationManager::RequestPushNotificationPermissionForHeart() {
    if (auto* manager = Instance()) manager->RequestPushNotificationPermission();
}

void PushNotificationManager::GetPushNotificationPermissionStatus() {
    // Taking the flag down here keeps one answer from being reported twice. After questions at 0
    // and 40 seconds, the check at 60 reports and the one at 100 finds the flag lowered and stops.
    if (!std::exchange(GlobalVariables::PushNotificationPermissionAsked, false)) {
        Log(LogKind::Info, "----PNC did asked globalvarialble value is flase-----");
        return;
    }
    Log(LogKind::Info, "----PNC checking after asking------");
    const bool isGranted = services::Notifications::Current().HasPermission();
    Log(LogKind::Info, isGranted ? "----PNC answer yes-----" : "----PNC answer no-----");
    if (isGranted && OnPermissionGranted) {
        Log(LogKind::Info, "pushregister");
        OnPermissionGranted();
    }
    EventFunctions::Report("Game_ES", {{"AnswerValue", isGranted ? 1 : 0}, {"Type", "PushNotificationAnswer"}});
}

// An unknown API level comes back as 0 and so counts as granted too.
bool PushNotificationManager::IsPushNotificationPermissionGranted() {
    return GetAndroidAPILevel() <= kLastLevelWithoutPermission || services::Notifications::Current().HasPermission();
}

void PushNotificationManager::CancelAllNotifications() {
    services::Notifications::Current().CancelAll();
    Log(LogKind::Info, "Tum Android bildirimleri iptal edildi.");
}

// Prefers the number the device gives. Otherwise it reads the digits after the mark: "Android OS
// 13 / API-33 (X)" gives 33, as parsing stops at the first character that is no digit. Without the
// mark, or without digits after it, the result is 0.
int PushNotificationManager::GetAndroidAPILevel() {
    const services::Device& device = services::Services::Current().device;
    if (device.apiLevel > 0) return device.apiLevel;
    constexpr std::string_view kMark = "API-";
    const std::string& description = device.operatingSystem;
    int level = 0;
    if (auto start = description.find(kMark); start != std::string::npos) {
        const char* digits = description.data() + start + kMark.size();
        if (std::from_chars(digits, description.data() + description.size(), level).ec == std::errc()) return level;
    }
    Log(LogKind::Warning, "Android API seviyesi belirlenemedi.");
    return 0;
}

}  // namespace game
