/*
 * Turns the count of completed calendar levels into gifts at fixed milestones. A reached milestone
 * is first saved under kReached, then handed to GiftBoxManager, and the key is deleted when the
 * gift is claimed. Until then, each start offers it again through OnFirstFrame.
 */
#include "features/rewards/GiftBoxController.h"

#include <algorithm>

#include "core/events/FeatureEvents.h"
#include "engine/Preferences.h"
#include "features/rewards/CalendarSaveLoadController.h"
#include "features/rewards/GiftBoxManager.h"

namespace game {

namespace {

constexpr const char* kReached = "Calendar_Reached_Gift";

}  // namespace

void GiftBoxController::OnEnabled() {
    Subscribe(EventTypesCalendar::ON_LEVEL_COMPLETE, this, &GiftBoxController::OnCalendarLevelCompleted);
}

void GiftBoxController::OnDisabled() {
    Unsubscribe(EventTypesCalendar::ON_LEVEL_COMPLETE, this, &GiftBoxController::OnCalendarLevelCompleted);
}

void GiftBoxController::OnFirstFrame() { GiveReachedGift(); }

std::vector<GiftInfos> GiftBoxController::GetGifts(int count) {
    using enum GiftTypes;
    // Checked from the highest milestone down, so the first match is the best one reached. A count
    // of 14 to 20 gives 100 gold with one of each helper, and below 7 there is nothing.
    if (count >= kMilestones[3]) return {{gold, 500}, {reverse, 3}, {free_move, 3}};
    if (count >= kMilestones[2]) return {{gold, 250}, {reverse, 2}, {free_move, 2}};
    if (count >= kMilestones[1]) return {{gold, 100}, {reverse, 1}, {free_move, 1}};
    if (count >= kMilestones[0]) return {{gold, 50}, {reverse, 1}};
    return {};
}

void GiftBoxController::OnCalendarLevelCompleted() {
    using Store = CalendarSaveLoadController;
    const int count = Store::GetLevelCompleteCountForGift();
    // Only an exact hit counts: 7 gives a gift, 8 doesn't.
    if (std::ranges::find(kMilestones, count) == kMilestones.end()) return;
    // Saved before the counter is reset and before the delay. At 30 the counter goes back to 0,
    // but the saved 30 still picks the right gift, even after a restart in between.
    Preferences::SetInt(kReached, count);
    if (count == kMilestones.back()) Store::SetLevelCompleteCountForGift(0);
    CustomEventsParameters event;
    event.EventType = CustomEventsParameters::EventTypes::GIFT;
    event.GiftLevel = count;
    Raise(EventTypesCalendar::CUSTOM_EVENT, event);
    // The calendar shows the completed day first.
    CallLater(1, [] { GiveReachedGift(); });
}

void GiftBoxController::GiveReachedGift() {
    const int count = Preferences::GetInt(kReached);
    if (count > 0)
        GiftBoxManager::Instance()->GiveGifts(GetGifts(count), {"calendar_level_giftbox", "Calendar"}, nullptr,
                                              [] { Preferences::Delete(kReached); });
}

}  // namespace game
