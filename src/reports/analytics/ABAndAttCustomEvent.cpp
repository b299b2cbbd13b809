/*
 * Reports the test cohort, new installs and upgrades, and where the player came from. SendABEvents
 * compares the stored game version with the running one and keeps a report in the preferences
 * until a start finds the service ready. SendAttribution works apart from that: it calls itself
 * again after a wait until a record has arrived, asking fails or the tries are used up.
 */
#include "reports/analytics/ABAndAttCustomEvent.h"

#include <initializer_list>

#include "core/GlobalVariables.h"
#include "core/TimeConverter.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/Preferences.h"
#include "reports/analytics/EventManager.h"
#include "services/Analytics.h"
#include "services/Attribution.h"
#include "services/Services.h"

namespace game {

namespace {

constexpr int kMostRepeats = 2;
constexpr float kWaitingTime = 10;

/// One report that waits in the preferences until a start finds the service ready.
struct WaitingReport {
    const char* type;
    // Key of the flag; its presence alone says that a report waits, whatever its value.
    const char* isWaiting;
    std::vector<std::pair<const char*, const char*>> values;  ///< name in the event, key of the preference
};

const WaitingReport kNewInstall{
    "NewInstall", "NewInstallEventWaiting", {{"EventDate", "NewInstallDate"}, {"Version", "NewInstallVersion"}}};
const WaitingReport kUpgrade{"Upgrade",
                             "UpgradeVersionEventWaiting",
                             {{"EventDate", "UpgradeDate"}, {"From", "UpgradeFrom"}, {"Version", "UpgradeVersion"}}};

/// `texts` belong to the values of the report, in their order.
void Keep(const WaitingReport& report, std::initializer_list<std::string> texts) {
    // There is one slot per type, so a report that still waits is overwritten by a newer one.
    Preferences::SetInt(report.isWaiting, 1);
    auto value = report.values.begin();
    // The iterator isn't checked against the end, so there must be no more texts than values.
    for (const std::string& text : texts) Preferences::SetText(value++->second, text);
}

void SendKept(const WaitingReport& report) {
    auto* events = EventManager::Instance();
    // With no event manager the report stays in the preferences for a later start.
    if (!events || !Preferences::Has(report.isWaiting)) return;
    EventData data;
    for (const auto& [name, key] : report.values) data.Set(name, Preferences::GetText(key));
    data.Set("Type", report.type);
    events->SendCustomEvent("Game_ES", data);
    // Deleted only after the event was handed over, so that a report goes out once and isn't lost
    // before.
    Preferences::Delete(report.isWaiting);
    for (const auto& [name, key] : report.values) Preferences::Delete(key);
}

bool IsServiceReady() { return services::Services::Current().analytics->IsInitialized("bytebrew"); }

// A missing cost is sent as empty text, so the field is still there. Any install referrer makes
// the network "Facebook", whatever the record's own network says.
EventData Describe(const services::AttributionRecord& record) {
    return {{"AdGroup", record.adGroup},
            {"Campaign", record.campaign},
            {"CostAmount", record.costAmount ? EventValue(*record.costAmount) : EventValue("")},
            {"CostCurrency", record.costCurrency},
            {"CostType", record.costType},
            {"Creative", record.creative},
            {"Network", record.installReferrer.empty() ? record.network : "Facebook"},
            {"TrackerName", record.trackerName},
            {"Status", "Success"},
            {"ExceptionMessage", ""},
            {"EventDate", TimeConverter::DayText(Time::UtcNow())}};
}

}  // namespace

void ABAndAttCustomEvent::SendABEvents() {
    auto* events = EventManager::Instance();
    const auto& remote = GlobalVariables::FirebaseRemoteConfigData;
    // Without remote values the cohort is left out, but the install checks below still run.
    if (events && remote) {
        events->ABCohort(remote->ABName, remote->AbAndVariantName);
        events->SendEventName(remote->ABName);
        events->SendEventName(remote->AbAndVariantName);
    }
    // Goes before the sending, so that a report found in this start can leave in the same one.
    CheckNewInstall();
    CheckInstallEventsToSend();
}

void ABAndAttCustomEvent::CheckNewInstall() const {
    constexpr const char* kVersion = "GameVersion";
    const std::string version = services::Services::Current().device.applicationVersion;
    const std::string today = TimeConverter::DayText(Time::UtcNow());
    if (Preferences::Has(kVersion)) {
        const std::string previous = Preferences::GetText(kVersion);
        // From "1.2" to "1.3" keeps an upgrade with both versions; an equal version keeps nothing.
        if (previous != version) Keep(kUpgrade, {today, previous, version});
    } else if (Preferences::GetInt("TutorialStage") == 0) {
        Keep(kNewInstall, {today, version});
    } else {
        // No version is stored, yet the tutorial has moved on, so the player was here before: an
        // upgrade from "Old" instead of a new install.
        Keep(kUpgrade, {today, "Old", version});
    }
    // Written after the comparison, which needs the former value; from then on the same version
    // isn't reported again.
    Preferences::SetText(kVersion, version);
}

void ABAndAttCustomEvent::CheckInstallEventsToSend() const {
    if (!IsServiceReady()) return;
    SendKept(kNewInstall);
    SendKept(kUpgrade);
}

void ABAndAttCustomEvent::AskAttribution() {
    // The answer may come when this component is gone, so it is stored only if the reference still
    // holds. An empty answer leaves the field as it was.
    services::Services::Current().attribution->AskRecord([self = Ref(this)](auto record) {
        if (!record) Log(LogKind::Info, "Attribution bilgisi alinamadi.");
        if (self && record) self->_adjustAttribution = std::move(record);
    });
}

void ABAndAttCustomEvent::SendAttribution() {
    auto tryAgain = [this] { CallLater(kWaitingTime, [this] { SendAttribution(); }); };
    auto* events = EventManager::Instance();
    // Waiting for the service or the event manager uses up no try.
    if (!IsServiceReady() || !events) return tryAgain();
    if (_adjustAttribution) return events->SendCustomEvent("Attribution_ES", Describe(*_adjustAttribution), true);
    // The count is compared before it grows: at 0 and 1 the record is asked for, and at 2 the
    // missing network is reported and the rounds end.
    if (_attributionTryCount++ == kMostRepeats)
        return events->SendCustomEvent(
            "Attribution_ES",
            {{"Network", "Null"}, {"Status", "NetworkNull"}, {"ExceptionMessage", "Adjust.getAttribution is Null"}});
    try {
        AskAttribution();
    } catch (const std::exception& failure) {
        // A failure while asking is final: it is reported and no further round is planned.
        return events->SendCustomEvent("Attribution_ES",
                                       {{"Status", "Error"},
                                        {"ExceptionMessage", std::string(failure.what())},
                                        {"EventDate", TimeConverter::DayText(Time::UtcNow())},
                                        {"Network", "Null_Error"}},
                                       true);
    }
    // The answer to this request is looked at in the next round, which sends the record if it has
    // come by then.
    tryAgain();
    events->SendCustomEvent("Attribution_ES", {{"Status", "Retry"}}, true);
}

}  // namespace game
