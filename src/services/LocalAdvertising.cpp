/*
 * Plays an advertising service on the device itself, steered by the answer set for "ads". `Load`
 * marks a format as loaded, `Show` uses that up and goes on to `Watch`, and `Close` ends the
 * advertisement; the format's listener hears of the steps through `Tell`. Without a screen, a
 * timed cover takes the place of the page. Callbacks capture `this`, so the object must outlast
 * pending answers.
 */
#include "services/LocalAdvertising.h"

#include "engine/CoverGame.h"
#include "engine/Log.h"
#include "engine/Names.h"
#include "services/LocalScreen.h"
#include "services/Services.h"

namespace services {

namespace {

constexpr float kVideoSeconds = 5;
constexpr float kUnwatchedVideoSeconds = 1;

}  // namespace

// `type_identity_t` keeps `args` out of deduction, so the types come from the listener's method
// alone and a literal such as "NO_FILL" can become a `std::string`. A format without a listener is
// passed over.
template <class... Args>
void LocalAdvertising::Tell(void (AdvertisingListener::*what)(Args...), AdFormat format,
                            const std::type_identity_t<Args>&... args) {
    if (auto* listener = _listeners[static_cast<std::size_t>(format)]) (listener->*what)(args...);
}

void LocalAdvertising::AskBid(AdFormat, std::function<void()> answered) {
    _services.AnswerLater("ads", std::move(answered));
}

void LocalAdvertising::Load(AdFormat format) {
    _services.AnswerLater("ads", [this, format] {
        // Read when the answer arrives, so a change made after the request still counts.
        if (_services.Answer("ads") == "none") {
            Tell(&AdvertisingListener::OnAdLoadFailed, format, "NO_FILL");
            return;
        }
        _isLoaded[static_cast<std::size_t>(format)] = true;
        Tell(&AdvertisingListener::OnAdLoaded, format, AdInfo{"Local", "", "local", 0});
    });
}

bool LocalAdvertising::IsReady(AdFormat format) const {
    // Switching to "none" also withdraws what was loaded before.
    return _isLoaded[static_cast<std::size_t>(format)] && _services.Answer("ads") != "none";
}

void LocalAdvertising::Show(AdFormat format, const std::string& placement) {
    if (format == AdFormat::Banner) {
        _banner.isShown = IsReady(format);
        return;
    }
    if (!IsReady(format)) return;
    // Used up before the answer comes, so a second `Show` does nothing until the next `Load`. A
    // banner returns earlier and stays loaded.
    _isLoaded[static_cast<std::size_t>(format)] = false;
    AdInfo ad{"Local", placement, "local", 0.01};
    _services.AnswerLater("ads", [this, format, ad] {
        if (_services.Answer("ads") == "fail")
            Tell(&AdvertisingListener::OnAdDisplayFailed, format, ad, "DISPLAY_FAILED");
        else
            Watch(format, ad);
    });
}

// `opened` runs at once, `closed` only after the choice. Both choices lead to the same call.
void LocalAdvertising::ShowConsentFlow(std::function<void()> opened, std::function<void()> closed) {
    opened();
    if (_services.options.isHeadless) return _services.Later(0, std::move(closed));
    _services.screen->Show({"Your data",
                            "May advertising be chosen for you?",
                            {"Yes", "No"},
                            0,
                            [closed = std::move(closed)](std::size_t) { closed(); }});
}

void LocalAdvertising::ShowDebugger() {
    std::string ready;
    for (AdFormat format : {AdFormat::Banner, AdFormat::Interstitial, AdFormat::Rewarded, AdFormat::AppOpen})
        if (IsReady(format)) ready += (ready.empty() ? "" : ", ") + std::string(engine::EnumName(format));
    engine::Log(engine::LogKind::Info, "Ready to show: " + ready);
    if (!_services.options.isHeadless)
        _services.screen->Show({"Ready to show", ready, {"Close"}, 0, [](std::size_t) {}});
}

void LocalAdvertising::Watch(AdFormat format, const AdInfo& ad) {
    // Settled at the start, so a later change of the answer doesn't affect this video.
    bool isRewarded = format == AdFormat::Rewarded && _services.Answer("ads") != "cancel";
    auto close = [this, format, ad, isRewarded] { Close(format, ad, isRewarded); };
    if (_services.options.isHeadless)
        WatchUnseen(close);
    else
        _services.screen->Show(
            {"Advertisement", "Your game goes on in a moment", {"Close"}, kVideoSeconds, [close](std::size_t) {
                 close();
             }});
    Tell(&AdvertisingListener::OnAdDisplayed, format, ad);
    Tell(&AdvertisingListener::OnAdRevenuePaid, format, ad);
}

void LocalAdvertising::WatchUnseen(std::function<void()> watched) {
    engine::CoverGame(true);
    _services.Later(kUnwatchedVideoSeconds, [watched = std::move(watched)] {
        // The cover is lifted before `watched` runs, so the listener hears of the end in an
        // uncovered game.
        engine::CoverGame(false);
        watched();
    });
}

void LocalAdvertising::Close(AdFormat format, const AdInfo& ad, bool isRewarded) {
    // Put off with `Later`, so the reward, told directly below, reaches the listener first.
    _services.Later(0, [this, format, ad] { Tell(&AdvertisingListener::OnAdHidden, format, ad); });
    if (isRewarded) Tell(&AdvertisingListener::OnAdRewardReceived, format, ad);
}

}  // namespace services
