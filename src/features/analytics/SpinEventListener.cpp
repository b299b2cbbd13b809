#include "features/analytics/SpinEventListener.h"

#include "core/events/FeatureEvents.h"
#include "features/analytics/FeatureMission.h"
#include "reports/analytics/KestruneCustomEvent.h"

namespace game {

namespace {

constexpr FeatureMission kMission{LiveOpsMissionTypes::spin, "spin", "Spin_ES"};

PublisherProducts RewardOf(const SpinEventParamaters& spin) {
    PublisherProducts reward;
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
    kMission.Report(MissionReport::MissionStarted);
    kMission.SendEvent("Started");
}

void SpinEventListener::OnSpinOpened() { kMission.SendEvent("Clicked"); }
void SpinEventListener::OnSpinClosed() { kMission.SendEvent("Closed"); }
void SpinEventListener::OnSpinAbandoned() { kMission.SendEvent("Abandoned"); }

void SpinEventListener::OnSpinCompleted(const SpinEventParamaters& spin) {
    kMission.Report(MissionReport::MissionStep, RewardOf(spin));
    const SpinItemInject item = spin.SpinItemData.value_or(SpinItemInject());
    kMission.SendEvent("Completed", {{"ItemType", item.SpinItemtype}, {"ItemCount", item.Amount}});
    kMission.SetStep(kMission.GetStep() + 1);
}

void SpinEventListener::OnSpinFilled(const SpinEventParamaters& spin) {
    kMission.Report(MissionReport::MissionCompleted, RewardOf(spin));
    kMission.SendEvent("Filled");
    kMission.GoToNextMission();
    kMission.SetStep(0);
}

}  // namespace game
