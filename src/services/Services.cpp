/*
 * Builds the outside services as one set, hands it out through a single global pointer, and keeps
 * the clock and the queue by which their answers are given. An action passed to AnswerLater is
 * queued, or dropped, by what its service was told with SetAnswer; Frame moves the clock on and
 * runs what has come due. A Services object has to be there before Current is called, and without
 * calls of Frame no queued action runs.
 */
#include "services/Services.h"

#include <algorithm>
#include <array>
#include <stdexcept>

#include "engine/Log.h"
#include "services/LocalAdvertising.h"
#include "services/LocalAnalytics.h"
#include "services/LocalAttribution.h"
#include "services/LocalHaptics.h"
#include "services/LocalNotifications.h"
#include "services/LocalPushMessaging.h"
#include "services/LocalRemoteConfiguration.h"
#include "services/LocalReview.h"
#include "services/LocalScreen.h"
#include "services/LocalServiceCore.h"
#include "services/LocalStore.h"
#include "services/ThisDevice.h"

namespace services {

namespace {

// Set as the constructor's last step, so Current() still throws while the members are being made.
Services* current = nullptr;

// Counted in the seconds that are passed to Frame.
constexpr float kLate = 20;

constexpr std::array kServices{"ads",       "store",         "remote", "core", "dependencies",
                               "analytics", "notifications", "review", "push", "attribution"};
constexpr std::array kAnswers{"ready", "none", "fail", "silent", "late", "cancel"};

}  // namespace

// The services may ask for delayed answers while they are made, so everything else is there first.
Services::Services(Options chosen) : options(std::move(chosen)) {
    if (!options.isHeadless) device = ThisDevice();
    screen = std::make_unique<LocalScreen>();
    ads = std::make_unique<LocalAdvertising>(*this);
    store = std::make_unique<LocalStore>(*this);
    remote = std::make_unique<LocalRemoteConfiguration>(*this);
    analytics = std::make_unique<LocalAnalytics>(*this);
    attribution = std::make_unique<LocalAttribution>(*this);
    notifications = std::make_unique<LocalNotifications>(*this);
    push = std::make_unique<LocalPushMessaging>(*this);
    core = std::make_unique<LocalServiceCore>(*this);
    review = std::make_unique<LocalReview>(*this);
    haptics = std::make_unique<LocalHaptics>(*this);
    current = this;
}

Services::~Services() { current = nullptr; }

Services& Services::Current() {
    if (!current) throw std::logic_error("no services were set up");
    return *current;
}

Advertising& Advertising::Current() { return *Services::Current().ads; }
Notifications& Notifications::Current() { return *Services::Current().notifications; }

void Services::Frame(float seconds) {
    _time += seconds;
    screen->Frame(seconds);
    // What an action adds is for a later frame, so only those that are due now are taken out first.
    auto firstWaiting = std::stable_partition(_delayed.begin(), _delayed.end(),
                                              [this](const Delayed& delayed) { return delayed.time <= _time; });
    // Moved into a list of their own, because an action may call Later, and adding to the vector
    // that is being walked would break the walk.
    std::vector<Delayed> due(std::make_move_iterator(_delayed.begin()), std::make_move_iterator(firstWaiting));
    _delayed.erase(_delayed.begin(), firstWaiting);
    // When the clock goes from 9 to 10, an action with time 9 runs before one with 9.5, even if it
    // was added after it. Equal times keep the order in which they were added.
    std::ranges::stable_sort(due, {}, &Delayed::time);
    for (Delayed& delayed : due) engine::Contained("a service's answer", delayed.action);
}

bool Services::CanAnswer(const std::string& service, const std::string& answer) {
    return std::ranges::find(kServices, service) != kServices.end() &&
           std::ranges::find(kAnswers, answer) != kAnswers.end();
}

bool Services::SetAnswer(const std::string& service, const std::string& answer) {
    if (!CanAnswer(service, answer)) return false;
    _answers[service] = answer;
    return true;
}

// A service that was never told anything is "ready". That string is static because a reference to
// it is returned.
const std::string& Services::Answer(const std::string& service) const {
    static const std::string ready = "ready";
    auto found = _answers.find(service);
    return found == _answers.end() ? ready : found->second;
}

// With 0 seconds the action is due at the next Frame. One added by a running action waits for the
// Frame after, as the due ones are already taken out.
void Services::Later(float seconds, std::function<void()> action) {
    _delayed.push_back({_time + seconds, std::move(action)});
}

// The answer is looked up when the action is handed in, so a later SetAnswer doesn't change what
// is queued. "none", "fail" and "cancel" are queued just like "ready".
void Services::AnswerLater(const std::string& service, std::function<void()> action) {
    const std::string& answer = Answer(service);
    if (answer != "silent") Later(answer == "late" ? kLate : 0, std::move(action));
}

}  // namespace services
