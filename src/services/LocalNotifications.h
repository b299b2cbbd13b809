#pragma once

#include "services/Notifications.h"

namespace services {

struct Services;

/// Keeps notifications in the data folder's "notifications.json" and delivers them while the game runs. "openedBy" there is
/// the id of the one that was tapped. Answers of "notifications": "ready", "cancel" (the player refuses the permission),
/// "silent", "late".
class LocalNotifications final : public Notifications {
public:
    explicit LocalNotifications(Services& services);

    void CreateChannel(const std::string&, const std::string&, const std::string&) override {}
    int Schedule(Notification notification) override;
    void Cancel(int id) override;
    void CancelAll() override;
    std::vector<Notification> List() const override { return _all; }
    std::optional<Notification> Opening() const override;
    void SetReceivedListener(std::function<void(const Notification&)> listener) override {
        _received = std::move(listener);
    }
    bool HasPermission() const override { return _isGranted; }
    void AskPermission(std::function<void(bool isGranted)> answered) override;

private:
    void Deliver();
    void Save() const;

    Services& _services;
    std::vector<Notification> _all;
    int _lastId = 0;
    int _openedBy = 0;
    bool _isGranted = false;
    std::function<void(const Notification&)> _received;
};

}  // namespace services
