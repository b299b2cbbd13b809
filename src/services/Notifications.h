#pragma once

#include <functional>
#include <optional>
#include <string>
#include <vector>

#include "engine/Time.h"

namespace services {

struct Notification {
    int id = 0;
    std::string channel{}, title{}, text{};
    engine::DateTime fireTime;  ///< local time
    bool isDelivered = false;
};

/// Local notifications, which the phone shows at their time, also when the game doesn't run.
class Notifications {
public:
    virtual ~Notifications() = default;
    static Notifications& Current();
    virtual void CreateChannel(const std::string& id, const std::string& name, const std::string& description) = 0;
    /// Answers the new notification's id.
    virtual int Schedule(Notification notification) = 0;
    virtual void Cancel(int id) = 0;
    virtual void CancelAll() = 0;
    /// Those that wait and those that were delivered and not cleared.
    virtual std::vector<Notification> List() const = 0;
    /// The one whose tap opened the game.
    virtual std::optional<Notification> Opening() const = 0;
    /// Called when one is delivered while the game runs; null for none.
    virtual void SetReceivedListener(std::function<void(const Notification&)> listener) = 0;

    virtual bool HasPermission() const = 0;
    /// Asks the player; the answer comes in a later frame.
    virtual void AskPermission(std::function<void(bool isGranted)> answered) = 0;
};

}  // namespace services
