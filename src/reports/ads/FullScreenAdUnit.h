#pragma once

#include <string>

#include "core/Engine.h"
#include "services/Advertising.h"

namespace game {

/// Keeps one piece of full-screen advertising of its kind loaded, and shows it. What a unit hears from the outside service
/// it tells the game in its own words.
class FullScreenAdUnit : public Component, public services::AdvertisingListener {
public:
    explicit FullScreenAdUnit(services::AdFormat format) : _format(format) {}

    /// Begins to listen and to load.
    void Initialize();
    bool IsReady() const;
    /// From the request on until it is closed. The game stands still for most of that time.
    bool IsShowing() const { return _isShowing; }
    /// False when none is ready.
    bool Show(const std::string& placement);

    void OnDestroyed() override;
    void OnAdLoaded(const services::AdInfo& ad) override;
    void OnAdLoadFailed(const std::string& errorCode) override;
    void OnAdDisplayed(const services::AdInfo& ad) override;
    void OnAdDisplayFailed(const services::AdInfo& ad, const std::string& errorCode) override;
    void OnAdHidden(const services::AdInfo& ad) override;

private:
    void Load();
    /// Loads anew when the service stays silent for so long.
    void ExpectAnswerWithin(float seconds);

    services::AdFormat _format;
    bool IsFirstLoad = true;
    bool _isShowing = false;
    int _retryAttempt = 0;
    int _request = 0;  // the one whose answer is awaited
};

}  // namespace game
