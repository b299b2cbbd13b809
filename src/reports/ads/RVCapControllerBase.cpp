/*
 * Counts claimed videos per kind and holds the count against a daily limit. A Kind names its
 * switch, limits and event through pointers to members, so one class serves them all. The count is
 * loaded from the preferences on creation, grows in ClaimReward and returns to 0 on a new day. The
 * limit comes from the tuned values, or from the released ones for a segmented user or after
 * RVCAP_ADAPTED.
 */
#include "reports/ads/RVCapControllerBase.h"

#include <algorithm>

#include "core/CurrentGame.h"
#include "core/GlobalVariables.h"
#include "core/events/FeatureEvents.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/Preferences.h"

namespace game {

namespace {

using Tuned = RemoteConfigData;
using Released = RVCapRemoteData;
using Cap = RVCapControllerBase;

// Boosters share one switch and one tuned limit; just the released limit and the event are their
// own.
constexpr Cap::Kind Booster(const char* name, int Released::*releasedLimit, RVCapEventTypes countChanged) {
    return {name, &Tuned::RVCapActiveForBoosters, &Tuned::RVCapLimitForBoosters, releasedLimit, countChanged};
}

}  // namespace

using enum RVCapEventTypes;
const Cap::Kind Cap::Shuffle =
    Booster("Shuffle", &Released::RVReleasedCapForShuffle, BOOSTER_SHUFFLE_RVCAP_COUNT_CHANGED);
const Cap::Kind Cap::Hammer = Booster("Hammer", &Released::RVReleasedCapForHammer, BOOSTER_HAMMER_RVCAP_COUNT_CHANGED);
const Cap::Kind Cap::FreeMove =
    Booster("FreeMove", &Released::RVReleasedCapForFreeMove, BOOSTER_FREEMOVE_RVCAP_COUNT_CHANGED);
const Cap::Kind Cap::Undo = Booster("Undo", &Released::RVReleasedCapForUndo, BOOSTER_UNDO_RVCAP_COUNT_CHANGED);
const Cap::Kind Cap::Reverse =
    Booster("Reverse", &Released::RVReleasedCapForReverse, BOOSTER_REVERSE_RVCAP_COUNT_CHANGED);
const Cap::Kind Cap::Rent{"Rent", &Tuned::RVCapActiveForRent, &Tuned::RVCapLimitForRent,
                          &Released::RVReleasedCapForRent, RENT_RVCAP_COUNT_CHANGED};
const Cap::Kind Cap::Revive{"Revive", &Tuned::RVCapActiveForRevive, &Tuned::RVCapLimitForRevive,
                            &Released::RVReleasedCapForRevive, REVIVE_RVCAP_COUNT_CHANGED};
const Cap::Kind Cap::Heart{"Heart", &Tuned::RVCapActiveForHeart, &Tuned::RVCapLimitForHeart,
                           &Released::RVReleasedCapForHeart, HEART_RVCAP_COUNT_CHANGED};
// With no released limit, Spin keeps its tuned one for segmented users too. OnEnabled must not
// subscribe it to RVCAP_ADAPTED, because that handler reads through the pointer without a check.
const Cap::Kind Cap::Spin{"Spin", &Tuned::SpinActive, &Tuned::RVCapLimitForSpin, nullptr, SPIN_RVCAP_COUNT_CHANGED};

void RVCapControllerBase::OnCreated() {
    _usedCount = Preferences::GetInt(Key());
    bool isReleased = GlobalVariables::RVSegmentedUser && _kind.releasedLimit;
    // Plain member access binds tighter than .*, so _kind's pointer is fetched first and then
    // picks the field.
    maxDailyUsage = isReleased ? Remote().RVCapRemoteData.*_kind.releasedLimit : Remote().*_kind.limit;
}

void RVCapControllerBase::OnEnabled() {
    Subscribe(EventTypes::NewDay, this, &RVCapControllerBase::OnNewDay);
    if (_kind.releasedLimit) Subscribe(RVCAP_ADAPTED, this, &RVCapControllerBase::OnRVCapAdapted);
}

void RVCapControllerBase::OnDisabled() {
    Unsubscribe(EventTypes::NewDay, this, &RVCapControllerBase::OnNewDay);
    Unsubscribe(RVCAP_ADAPTED, this, &RVCapControllerBase::OnRVCapAdapted);
}

bool RVCapControllerBase::IsActive() const { return Remote().*_kind.isActive; }

void RVCapControllerBase::ClaimReward() {
    if (!IsActive()) return;
    // With a limit of 3, a claim at 2 used stores 3; a further claim stays at 3 but is still
    // announced.
    if (!IsEmpty()) SetUsedCount(_usedCount + 1);
    Announce();
}

void RVCapControllerBase::OnNewDay() {
    if (IsActive()) SetUsedCount(0);
}

void RVCapControllerBase::OnRVCapAdapted() {
    // Videos used today stay used: going from a limit of 3 to 5 with 2 used leaves 3.
    maxDailyUsage = Remote().RVCapRemoteData.*_kind.releasedLimit;
    _usedCount = Preferences::GetInt(Key());
    Announce();
}

void RVCapControllerBase::SetUsedCount(int value) {
    // The member and the preference change together, so a cap created in the next scene loads the
    // same count.
    _usedCount = value;
    Preferences::SetInt(Key(), value);
}

void RVCapControllerBase::Announce() const {
    // After a limit was lowered, what is left must still read as empty.
    Raise(_kind.countChanged, RVCapEParams(maxDailyUsage, std::max(GetCurrentCharges(), 0)));
}

}  // namespace game
