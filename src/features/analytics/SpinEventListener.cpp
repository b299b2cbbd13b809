/*
 * Turns the events of the spin wheel into mission reports and analytics events. Listen ties each
 * event type to one handler, and the handlers share the mission's step through kSpin: a completed
 * spin raises it by one, a filled wheel moves on to the next mission and sets it back to 0.
 */
#include "features/analytics/SpinEventListener.h"

#include "core/events/FeatureEvents.h"
#include "features/analytics/FeatureMission.h"
#include "reports/analytics/KestruneCustomEvent.h"

namespace game {

namespace {

constexpr FeatureMission kSpin{LiveOpsMissionTypes::spin, "spin", "Spin_ES"};

PublisherProducts RewardOf(const SpinEventParamaters& spin) {
    PublisherProducts reward;
    // Without item data the reward stays empty, and the report goes out all the same.
    if (spin.SpinItemData) AddGift(reward, spin.SpinItemData->SpinItemtype, spin.SpinItemData->Amount);
    return reward;
}

}  // namespace

void SpinEventListener::Listen() {
    Hear<&SpinEventListener::OnSpinStarted>(EventTypesSpin::SpinStarted);
    Hear<&SpinEventListener::OnSpinOpened>(EventTypesSpin::SpinOpened);
    Hear<&SpinEventListener::OnSpinCompleted>(EventTypesSpin::SpinCompleted);
    Hear<&SpinEventListener::OnSpinClosed>(EventTypesSpin::SpinClosed);
    Hear<&SpinEventListener::OnSpinAbandoned>(EventTypesSpin::SpinAbandoned);
    Hear<&SpinEventListener::OnSpinFilled>(EventTypesSpin::SpinFilled);
}

void SpinEventListener::OnSpinStarted() {
    kSpin.Report(MissionReport::MissionStarted);
    kSpin.SendEvent("Started");
}

void SpinEventListener::OnSpinOpened() { kSpin.SendEvent("Clicked"); }
void SpinEventListener::OnSpinClosed() { kSpin.SendEvent("Closed"); }
void SpinEventListener::OnSpinAbandoned() { kSpin.SendEvent("Abandoned"); }

void SpinEventListener::OnSpinCompleted(const SpinEventParamaters& spin) {
    kSpin.Report(MissionReport::MissionStep, RewardOf(spin));
    // A default item stands in for missing data, so the event carries both fields either way.
    const SpinItemInject item = spin.SpinItemData.value_or(SpinItemInject());
    kSpin.SendEvent("Completed", {{"ItemType", item.SpinItemtype}, {"ItemCount", item.Amount}});
    // Raised last: the first spin after a reset is reported while the step is still 0.
    kSpin.SetStep(kSpin.GetStep() + 1);
}

void SpinEventListener::OnSpinFilled(const SpinEventParamaters& spin) {
    kSpin.Report(MissionReport::MissionCompleted, RewardOf(spin));
    kSpin.SendEvent("Filled");
    kSpin.GoToNextMission();
    kSpin.SetStep(0);
}

}  // namespace game
