/*
 * Limits how many rewarded videos of a kind pay out each day. Every controller enters itself in a
 * list, where Of finds it by its kind. The limit comes from the remote settings through the kind's
 * member pointers, and the used count is kept in Preferences under a key made from the kind's
 * name, so it outlasts the scene. Claims and adapted limits are announced with the kind's own
 * event.
 */
#include "ads/RVCapController.h"

#include <algorithm>
#include <stdexcept>
#include <vector>

#include "core/GlobalVariables.h"
#include "core/events/FeatureEvents.h"
#include "engine/Preferences.h"
#include "remoteconfig/RemoteConfigData.h"

namespace game {

namespace {

// Bare pointers, oldest first. The constructor adds and the destructor removes, so an entry never
// outlives its controller.
std::vector<std::pair<const RVCapController::Kind*, RVCapController*>> all;

// The settings are dereferenced untested, so they must be loaded before a controller is created.
const RemoteConfigData& Remote() { return *GlobalVariables::FirebaseRemoteConfigData; }

}  // namespace

// Of compares addresses, so a kind is known by this very object; a copy with the same values
// wouldn't be found.
const RVCapController::Kind RVCapController::Heart{
    "Heart", &RemoteConfigData::RVCapActiveForHeart, &RemoteConfigData::RVCapLimitForHeart,
    &RVCapRemoteData::RVReleasedCapForHeart, RVCapEventTypes::HEART_RVCAP_COUNT_CHANGED};
const RVCapController::Kind RVCapController::Revive{
    "Revive", &RemoteConfigData::RVCapActiveForRevive, &RemoteConfigData::RVCapLimitForRevive,
    &RVCapRemoteData::RVReleasedCapForRevive, RVCapEventTypes::REVIVE_RVCAP_COUNT_CHANGED};

RVCapController::RVCapController(const Kind& kind) : _kind(kind) { all.emplace_back(&kind, this); }

RVCapController::~RVCapController() {
    std::erase_if(all, [this](const auto& entry) { return entry.second == this; });
}

RVCapController& RVCapController::Of(const Kind& kind) {
    // The newest: while scenes change there may be an old one.
    for (auto entry = all.rbegin(); entry != all.rend(); ++entry)
        if (entry->first == &kind) return *entry->second;
    throw std::logic_error(std::string("no cap for ") + kind.name);
}

void RVCapController::OnCreated() {
    _usedCount = Preferences::GetInt(Key());
    // Segmented players start with the released limit; for the others it takes effect when
    // RVCAP_ADAPTED is raised.
    _maxDailyUsage = GlobalVariables::RVSegmentedUser ? Remote().RVCapRemoteData.*_kind.releasedLimit : Remote().*_kind.limit;
}

void RVCapController::OnEnabled() {
    Subscribe(EventTypes::NewDay, this, &RVCapController::OnNewDay);
    Subscribe(RVCapEventTypes::RVCAP_ADAPTED, this, &RVCapController::OnRVCapAdapted);
}

void RVCapController::OnDisabled() {
    Unsubscribe(EventTypes::NewDay, this, &RVCapController::OnNewDay);
    Unsubscribe(RVCapEventTypes::RVCAP_ADAPTED, this, &RVCapController::OnRVCapAdapted);
}

bool RVCapController::IsActive() const { return Remote().*_kind.isActive; }

void RVCapController::ClaimReward() {
    if (!IsActive()) return;
    // The count stops at the limit. With a limit of 5 and 4 used, a claim makes it 5 and leaves 0
    // charges; a further claim changes nothing but is still announced.
    if (!IsEmpty()) SetUsedCount(_usedCount + 1);
    Announce();
}

void RVCapController::OnNewDay() {
    if (IsActive()) SetUsedCount(0);
}

void RVCapController::OnRVCapAdapted() {
    _maxDailyUsage = Remote().RVCapRemoteData.*_kind.releasedLimit;
    _usedCount = Preferences::GetInt(Key());
    Announce();
}

void RVCapController::SetUsedCount(int value) {
    _usedCount = value;
    Preferences::SetInt(Key(), value);
    Preferences::Flush();
}

// Sends what is left, not what is used: a limit of 5 with 2 used gives 5 and 3.
void RVCapController::Announce() const { Raise(_kind.countChanged, RVCapEParams(_maxDailyUsage, GetCurrentCharges())); }

}  // namespace game
