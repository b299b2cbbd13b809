/*
 * Loads the saved notifications and then looks about once a second for those whose time has come.
 * These are marked as delivered, saved and handed to the listener. Scheduling, cancelling and the
 * permission's answer change the same state and rewrite the whole file, so a restart goes on from
 * there.
 */
#include "services/LocalNotifications.h"

#include <nlohmann/json.hpp>

#include "engine/Files.h"
#include "services/LocalScreen.h"
#include "services/Services.h"

namespace services {

LocalNotifications::LocalNotifications(Services& services) : _services(services) {
    if (auto text = engine::ReadFile(engine::DataFolder() / "notifications.json")) {
        // Without exceptions, broken JSON gives a value that is no object, and the game starts
        // with an empty list and no permission.
        auto json = nlohmann::json::parse(*text, nullptr, false);
        if (json.is_object()) {
            _isGranted = json.value("isGranted", false);
            _lastId = json.value("lastId", 0);
            _openedBy = json.value("openedBy", 0);
            for (const auto& item : json.value("all", nlohmann::json::array()))
                _all.push_back({item.value("id", 0),
                                item.value("channel", ""),
                                item.value("title", ""),
                                item.value("text", ""),
                                {item.value("fireTime", 0.0)},
                                item.value("isDelivered", false)});
        }
    }
    _services.Later(1, [this] { Deliver(); });
}

std::optional<Notification> LocalNotifications::Opening() const {
    // Schedule gives out ids from 1 upwards, so the initial 0 matches none of those.
    for (const Notification& one : _all)
        if (one.id == _openedBy) return one;
    return std::nullopt;
}

int LocalNotifications::Schedule(Notification notification) {
    // Replaces whatever id the caller set. The counter is saved and CancelAll leaves it alone:
    // after id 4 comes 5, even when 4 is gone.
    notification.id = ++_lastId;
    _all.push_back(std::move(notification));
    Save();
    return _lastId;
}

void LocalNotifications::Cancel(int id) {
    if (std::erase_if(_all, [id](const Notification& one) { return one.id == id; })) Save();
}

void LocalNotifications::CancelAll() {
    _all.clear();
    Save();
}

void LocalNotifications::AskPermission(std::function<void(bool)> answered) {
    _services.AnswerLater("notifications", [this, answered = std::move(answered)] {
        auto answer = [this, answered](bool isGranted) {
            _isGranted = isGranted;
            Save();
            answered(isGranted);
        };
        // A player who has allowed it isn't asked again, but the answer "cancel" still takes the
        // permission back. One who refused gets the question anew.
        if (_isGranted || _services.options.isHeadless)
            answer(_services.Answer("notifications") != "cancel");
        else
            _services.screen->Show({"Notifications",
                                    "May the game tell you when something is ready?",
                                    {"Allow", "Don't allow"},
                                    0,
                                    [answer](std::size_t choice) { answer(choice == 0); }});
    });
}

void LocalNotifications::Deliver() {
    // The next look is booked first, so the early return below can't end the chain.
    _services.Later(1, [this] { Deliver(); });
    // The listener gets copies from a list of its own, because it may schedule or cancel and so
    // change _all during the loop.
    std::vector<Notification> due;
    for (Notification& one : _all)
        if (!one.isDelivered && one.fireTime <= engine::Time::Now()) {
            one.isDelivered = true;
            due.push_back(one);
        }
    if (due.empty()) return;
    // Saved before the listener runs, so a restart doesn't deliver the same ones again.
    Save();
    for (const Notification& one : due)
        if (_received) _received(one);
}

void LocalNotifications::Save() const {
    nlohmann::json all = nlohmann::json::array();
    for (const Notification& one : _all)
        all.push_back({{"id", one.id},
                       {"channel", one.channel},
                       {"title", one.title},
                       {"text", one.text},
                       {"fireTime", one.fireTime.seconds},
                       {"isDelivered", one.isDelivered}});
    // "openedBy" isn't written, so the first save takes it out of the file and the next start has
    // no opening notification.
    nlohmann::json json{{"isGranted", _isGranted}, {"lastId", _lastId}, {"all", all}};
    engine::WriteFile(engine::DataFolder() / "notifications.json", json.dump(1));
}

}  // namespace services
