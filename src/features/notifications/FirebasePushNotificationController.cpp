/*
 * Keeps this device's push token in Preferences and writes incoming messages to the log. The
 * controller hands itself to the push service as listener, on the first frame or through
 * RegisterEvents, and the service calls back with tokens and messages. The stored token decides at
 * the next start whether the first frame registers at all.
 */
#include "features/notifications/FirebasePushNotificationController.h"

#include "engine/Preferences.h"
#include "services/Notifications.h"
#include "services/Services.h"

namespace game {

namespace {

constexpr const char* _fcmTokenPrefKey = "FCM_TOKEN";

void Note(const std::string& text) { Log(LogKind::Info, text); }

}  // namespace

void FirebasePushNotificationController::OnFirstFrame() {
    Note("----PNC controller start");
    auto& services = services::Services::Current();
    if (Preferences::Has(_fcmTokenPrefKey)) {
        Note("----PNC a saved token was found");
    } else if (services.notifications->HasPermission()) {
        Note("----PNC android_pushregister_started");
        services.push->SetListener(this);
    }
}

// The service was given a bare pointer to this object, so it has to be taken back before the
// object goes.
void FirebasePushNotificationController::OnDestroyed() { services::Services::Current().push->SetListener(nullptr); }

void FirebasePushNotificationController::RegisterEvents() {
    Note("----PNC register events");
    services::Services::Current().push->SetListener(this);
}

void FirebasePushNotificationController::OnTokenReceived(const std::string& token) {
    Note("Received a registration token");
    Preferences::SetText(_fcmTokenPrefKey, token);
}

void FirebasePushNotificationController::OnMessageReceived(const services::PushMessage& message) {
    Note("Received a new message from: " + message.sender);
    // Either part is enough; a message with custom data alone skips both lines.
    if (!message.title.empty() || !message.body.empty()) {
        Note("Notification Title: " + message.title);
        Note("Notification Body: " + message.body);
    }
    if (message.data.empty()) return;
    Note("Custom Data:");
    for (const auto& [key, value] : message.data) Note(key + ": " + value);
}

}  // namespace game
