#pragma once

#include "services/PushMessaging.h"
#include "services/Services.h"

namespace services {

/// Hands out a token and never has a message. Answers of "push": "ready", "silent", "late".
class LocalPushMessaging final : public PushMessaging {
public:
    explicit LocalPushMessaging(Services& services) : _services(services) {}

    void SetListener(PushListener* listener) override {
        _listener = listener;
        if (!listener) return;
        _services.AnswerLater("push", [this] {
            if (_listener) _listener->OnTokenReceived("local");
        });
    }

private:
    Services& _services;
    PushListener* _listener = nullptr;
};

}  // namespace services
