/*
 * Maps the piggy bank's events onto one FeatureMission, whose numbers live in the preferences.
 * Breaking the bank completes the mission and moves on to the next, while the PiggyBankCompleted
 * event only raises the step within it.
 */
#include "features/analytics/PiggyBankEventListener.h"

#include "core/events/FeatureEvents.h"
#include "features/analytics/FeatureMission.h"
#include "reports/analytics/KestruneCustomEvent.h"

namespace game {

namespace {

constexpr FeatureMission kPiggyBank{LiveOpsMissionTypes::piggy_bank, "piggy_bank", "PiggyBank_ES"};

}  // namespace

void PiggyBankEventListener::Listen() {
    Hear<&PiggyBankEventListener::OnPiggBankStart>(EventTypesPiggyBank::PiggyBankStarted);
    Hear<&PiggyBankEventListener::OnPiggyBankBreak>(EventTypesPiggyBank::PiggyBankBreak);
    Hear<&PiggyBankEventListener::OnPiggyBankOpened>(EventTypesPiggyBank::PiggyBankOpened);
    Hear<&PiggyBankEventListener::OnPiggyBankClosed>(EventTypesPiggyBank::PiggyBankClosed);
    Hear<&PiggyBankEventListener::OnPiggyBankCompleted>(EventTypesPiggyBank::PiggyBankCompleted);
}

void PiggyBankEventListener::OnPiggBankStart() {
    kPiggyBank.Report(MissionReport::MissionStarted);
    kPiggyBank.SendEvent("Started");
}

void PiggyBankEventListener::OnPiggyBankBreak(const PiggyBankMoneyAddEventParameters& bank) {
    kPiggyBank.Report(MissionReport::MissionCompleted);
    kPiggyBank.SendEvent("Purchased", {{"PiggyBankMoney", static_cast<int>(bank.currentMoneyInPiggyBank)}});
    // The reports above need the numbers of the mission that ended, so the change comes after
    // them. GoToNextMission leaves the step alone, which is why it is set back separately.
    kPiggyBank.GoToNextMission();
    kPiggyBank.SetStep(0);
}

void PiggyBankEventListener::OnPiggyBankOpened() { kPiggyBank.SendEvent("Clicked"); }

void PiggyBankEventListener::OnPiggyBankClosed() {
    kPiggyBank.SendEvent("Closed");
    kPiggyBank.SendEvent("Abandoned");
}

void PiggyBankEventListener::OnPiggyBankCompleted() {
    kPiggyBank.SendEvent("Completed");
    // The event has already gone out with the old step: at step 2 it reports 2, and then 3 is
    // stored.
    kPiggyBank.SetStep(kPiggyBank.GetStep() + 1);
}

}  // namespace game
