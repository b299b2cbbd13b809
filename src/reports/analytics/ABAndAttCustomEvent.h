#pragma once

#include <memory>

#include "core/Engine.h"

namespace services {
struct AttributionRecord;
}

namespace game {

/// Reports the player's experiment, a new installation or version, and which advertising brought the player.
class ABAndAttCustomEvent : public Component {
public:
    void SendABEvents();
    /// One "Attribution_ES" for each try; there are three at most, ten seconds apart.
    void SendAttribution();

private:
    void CheckNewInstall() const;
    void CheckInstallEventsToSend() const;
    void AskAttribution();

    int _attributionTryCount = 0;
    std::shared_ptr<const services::AttributionRecord> _adjustAttribution;
};

}  // namespace game
