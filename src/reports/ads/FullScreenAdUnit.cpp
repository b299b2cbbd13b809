/*
 * Runs the cycle of loading, showing and loading again for one full-screen format. Each wait for
 * the service has a time limit, tied to a request number that an answer raises, so an outdated
 * timer does nothing.
 */
#include "reports/ads/FullScreenAdUnit.h"

#include <algorithm>
#include <cmath>

#include "services/Services.h"

namespace game {

namespace {

constexpr float kLongestLoad = 30;
constexpr float kLongestWaitForDisplay = 10;
constexpr int kLastRetryStep = 6;

}  // namespace

void FullScreenAdUnit::Initialize() {
    services::Advertising::Current().SetListener(_format, this);
    Load();
}

void FullScreenAdUnit::OnDestroyed() { services::Advertising::Current().SetListener(_format, nullptr); }

void FullScreenAdUnit::Load() {
    _isShowing = false;
    ExpectAnswerWithin(kLongestLoad);
    // Only the first load asks for a bid. The time limit set above covers the bid as well, and
    // when it runs out a plain load follows.
    if (!std::exchange(IsFirstLoad, false)) return services::Advertising::Current().Load(_format);
    services::Advertising::Current().AskBid(
        _format, [self = Ref(this)] { services::Advertising::Current().Load(self->_format); });
}

void FullScreenAdUnit::ExpectAnswerWithin(float seconds) {
    // If the timer holds 1 and an answer raises _request to 2, they differ and nothing is
    // reloaded.
    CallLater(seconds, [this, request = ++_request] {
        if (request == _request) Load();
    });
}

bool FullScreenAdUnit::IsReady() const { return !_isShowing && services::Advertising::Current().IsReady(_format); }

bool FullScreenAdUnit::Show(const std::string& placement) {
    if (!IsReady()) return false;
    _isShowing = true;
    // Set before the service is called, so that even an immediate answer cancels it.
    ExpectAnswerWithin(kLongestWaitForDisplay);
    services::Advertising::Current().Show(_format, placement);
    return true;
}

void FullScreenAdUnit::OnAdLoaded(const services::AdInfo&) {
    ++_request;
    _retryAttempt = 0;
}

void FullScreenAdUnit::OnAdLoadFailed(const std::string&) {
    ++_request;
    _retryAttempt = std::min(_retryAttempt + 1, kLastRetryStep);
    // The wait doubles from 2 seconds to 64, where the capped step keeps it until a load succeeds.
    CallLater(std::exp2(static_cast<float>(_retryAttempt)), [this] { Load(); });
}

void FullScreenAdUnit::OnAdDisplayed(const services::AdInfo&) {
    ++_request;
    _isShowing = true;
}

void FullScreenAdUnit::OnAdDisplayFailed(const services::AdInfo&, const std::string&) { Load(); }
void FullScreenAdUnit::OnAdHidden(const services::AdInfo&) { Load(); }

}  // namespace game
