#pragma once

#include "services/Advertising.h"

namespace game {

/// Loads and shows the advertising that greets a player who opens the game. A failed load is not repeated before the next
/// request.
class AppOpenManager final : public services::AdvertisingListener {
public:
    static AppOpenManager& Instance();

    void LoadAppOpenAd();
    void ShowAdIfReady();

    void OnAdLoaded(const services::AdInfo&) override { OnFirstAnswer(); }
    void OnAdLoadFailed(const std::string&) override { OnFirstAnswer(); }
    void OnAdDisplayed(const services::AdInfo&) override { OnShown(); }
    void OnAdHidden(const services::AdInfo&) override { OnShown(); }

private:
    /// The other kinds of advertising wait for it.
    void OnFirstAnswer();
    void OnShown();
};

}  // namespace game
