#include "features/analytics/PiggyBankEventListener.h"

#include "core/events/FeatureEvents.h"
#include "features/analytics/FeatureMission.h"
#include "reports/analytics/KestruneCustomEvent.h"

namespace game {

namespace {

constexpr FeatureMission kMission{LiveOpsMissionTypes::piggy_bank, "piggy_bank", "PiggyBank_ES"};

}  // namespace

void PiggyBankEventListener::Listen() {
    Hear<&PiggyBankEventListener::OnPiggBankStart>(EventTypesPiggyBank::PiggyBankStarted);
    Hear<&PiggyBankEventListener::OnPiggyBankBreak>(EventTypesPiggyBank::PiggyBankBreak);
    Hear<&PiggyBankEventListener::OnPiggyBankOpened>(EventTypesPiggyBank::PiggyBankOpened);
    Hear<&PiggyBankEventListener::OnPiggyBankClosed>(EventTypesPiggyBank::PiggyBankClosed);
    Hear<&PiggyBankEventListener::OnPiggyBankCompleted>(EventTypesPiggyBank::PiggyBankCompleted);
}

void PiggyBankEventListener::OnPiggBankStart() {
    kMission.Report(MissionReport::MissionStarted);
    kMission.SendEvent("Started");
}

void PiggyBankEventListener::OnPiggyBankBreak(const PiggyBankMoneyAddEventParameters& bank) {
    kMission.Report(MissionReport::MissionCompleted);
    kMission.SendEvent("Purchased", {{"PiggyBankMoney", static_cast<int>(bank.currentMoneyInPiggyBank)}});
    kMission.GoToNextMission();
    kMission.SetStep(0);
}

void PiggyBankEventListener::OnPiggyBankOpened() { kMission.SendEvent("Clicked"); }

void PiggyBankEventListener::OnPiggyBankClosed() {
    kMission.SendEvent("Closed");
    kMission.SendEvent("Abandoned");
}

void PiggyBankEventListener::OnPiggyBankCompleted() {
    kMission.SendEvent("Completed");
    kMission.SetStep(kMission.GetStep() + 1);
}

}  // namespace game
