#pragma once

#include "core/Engine.h"
#include "reports/analytics/Containment.h"
#include "reports/analytics/EventData.h"

namespace game {

/// A component that reports events of the game while it is enabled. A report that fails, or an event that comes without the
/// record that its report needs, disturbs nobody else who listens to it.
class AnalyticsListener : public Component {
public:
    void OnEnabled() final { Switch(true); }
    void OnDisabled() final { Switch(false); }

protected:
    /// Lists with `Hear<&Listener::OnEvent>(event)` what it reports.
    virtual void Listen() = 0;

    template <auto Handler, class Key>
    void Hear(Key key) {
        if (_isListening)
            Subscribe(key, this, &AnalyticsListener::Report<Handler>);
        else
            Unsubscribe(key, this, &AnalyticsListener::Report<Handler>);
    }

    /// Sends an event with the common parameters, followed by its own.
    static void Send(const std::string& event, const EventData& data);

private:
    void Switch(bool isListening) {
        _isListening = isListening;
        Listen();
    }

    template <auto Handler>
    void Report(EventParameters* parameters) {
        Contain([&] { Call(Handler, parameters); });
    }
    template <class Listener>
    void Call(void (Listener::*handler)(), EventParameters*) {
        (static_cast<Listener*>(this)->*handler)();
    }
    template <class Listener, class Parameters>
    void Call(void (Listener::*handler)(const Parameters&), EventParameters* parameters) {
        if (const auto* record = dynamic_cast<const Parameters*>(parameters))
            (static_cast<Listener*>(this)->*handler)(*record);
    }

    bool _isListening = false;
};

}  // namespace game
