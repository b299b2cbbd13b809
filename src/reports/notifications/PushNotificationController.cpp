/*
 * Plans local notifications and remembers their ids, so that a feature can later cancel its own
 * without touching those of others. The ids live in preferences as one comma-separated text for
 * each feature's key: planning appends to it, removing reads it back and deletes it. At the first
 * frame the component starts to listen for arrivals and looks for a notification that opened the
 * game, whose title and text go out as an event. An arrival is cancelled at once while the game
 * has focus.
 */
#include "reports/notifications/PushNotificationController.h"

#include <algorithm>
#include <charconv>
#include <sstream>

#include "core/CustomLogger.h"
#include "core/events/GameEvents.h"
#include "engine/Preferences.h"
#include "services/Notifications.h"
#include "services/Services.h"

namespace game {

namespace {

using engine::Preferences;

// With "4,7" stored, id 9 makes it "4,7,9"; with nothing stored it becomes "9", without a leading
// comma. Ids stay in the list after delivery, until RemoveSpesificNotifications deletes the key.
void SaveNotificationId(int id, const std::string& prefsKey) {
    std::string ids = Preferences::GetText(prefsKey);
    Preferences::SetText(prefsKey, ids.empty() ? std::to_string(id) : ids + "," + std::to_string(id));
}

}  // namespace

void PushNotificationController::CreateAndroidNotificationChannel(const std::string& id, const std::string& name,
                                                                  const std::string& description) {
    services::Notifications::Current().CreateChannel(id, name, description);
    CustomLogger::Log("Android bildirim kanali olusturuldu.", CustomLogger::Red);
}

void PushNotificationController::ScheduleNotification(const std::string& title, const std::string& text, double seconds,
                                                      const std::string& notificationChannelId,
                                                      const std::string& notificationsPPKey) {
    services::Notification notification{.channel = notificationChannelId, .title = title, .text = text, .fireTime = {}};
    // The delay counts from now, so the fire time is a point in time and not a span.
    notification.fireTime = engine::Time::Now().AddSeconds(seconds);
    int id = services::Notifications::Current().Schedule(notification);
    // The id exists only once the service has taken the notification, hence the saving after
    // Schedule.
    SaveNotificationId(id, notificationsPPKey);
    CustomLogger::Log("Android Bildirim planlandi. ID: " + std::to_string(id), CustomLogger::Green);
}

void PushNotificationController::RemoveSpesificNotifications(const std::string& ppKey) {
    std::string ids = Preferences::GetText(ppKey);
    if (ids.empty()) return;
    const auto all = services::Notifications::Current().List();
    std::istringstream parts(ids);
    for (std::string part; std::getline(parts, part, ',');) {
        int id = 0;
        auto [end, error] = std::from_chars(part.data(), part.data() + part.size(), id);
        // Both tests are needed: "12x" gives 12 without an error but stops before the end, and an
        // empty part gives an error. A part that fails is skipped and the rest are still handled.
        if (error != std::errc() || end != part.data() + part.size()) continue;
        // Ids that the service no longer lists, or has delivered already, are passed over. The
        // list was fetched once, before the loop.
        if (std::ranges::none_of(all, [id](const auto& one) { return one.id == id && !one.isDelivered; })) continue;
        services::Notifications::Current().Cancel(id);
        CustomLogger::Log("Android: Bildirim iptal edildi. ID: " + part, CustomLogger::Red);
    }
    Preferences::Delete(ppKey);
}

void PushNotificationController::OnFirstFrame() {
    // The service holds this listener, so it goes through a reference that is tested at each call
    // instead of a bare `this`.
    services::Notifications::Current().SetReceivedListener([self = Ref(this)](const services::Notification& received) {
        if (self) self->OnNotificationReceived(received);
    });
    const auto opening = services::Notifications::Current().Opening();
    if (!opening) return;
    CustomLogger::Log("Android: Bildirim ile uygulama acildi. Kanal: " + opening->channel, CustomLogger::Green);
    HandleNotificationClick(*opening);
}

void PushNotificationController::OnDestroyed() { services::Notifications::Current().SetReceivedListener(nullptr); }

// Out of focus the notification is left to be seen. Focus counts as given until OnFocus says
// otherwise.
void PushNotificationController::OnNotificationReceived(const services::Notification& notification) const {
    if (!_hasFocus) {
        CustomLogger::Log("Android: Bildirim gosterildi: " + notification.title, CustomLogger::Green);
        return;
    }
    services::Notifications::Current().Cancel(notification.id);
    CustomLogger::Log("Android: Bildirim iptal edildi cunku uygulama odakta.", CustomLogger::Green);
}

void PushNotificationController::HandleNotificationClick(const services::Notification& notification) {
    CustomLogger::Log("Bildirim icerigi: " + notification.title + " - " + notification.text, CustomLogger::Red);
    Raise(EventTypes::CHECK_NOTIFICATION_CLICK, CheckNotificationEParams{notification.title, notification.text});
}

}  // namespace game
