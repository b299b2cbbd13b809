/*
 * Declares the one listener for board events. It inherits through `Singleton` from
 * `AnalyticsListener`, which switches the subscriptions and calls the private handlers.
 */
#pragma once

#include "features/analytics/AnalyticsListener.h"
#include "features/analytics/SaveLoadLiveOps.h"

namespace game {

// Named only as references here, so the event headers stay out of this one.
struct DealEventParameters;
struct LevelUpEParams;
struct MergeButtonClickedEventParameters;
struct MergeEventParameters;
struct OnQuitEventParameters;
struct RentSlotOpenedEventParameters;
struct SlotOpenedEventParameters;

/// Reports what happens on the board, and counts some of it for the player's record.
class EventListener : public Singleton<EventListener, AnalyticsListener> {
public:
    // The type is written with `game::` because the member has the same name and would hide it
    // inside the class.
    game::SaveLoadLiveOps SaveLoadLiveOps;

protected:
    void Listen() override;

private:
    // Defined in the .cpp next to the table that `Row` indexes, so only code there can instantiate
    // it.
    template <std::size_t Row>
    void OnPlainEvent();
    void CustomEventDeal(const DealEventParameters& deal);
    void CustomMergeButtonClicked(const MergeButtonClickedEventParameters& merge);
    void CustomMerge(const MergeEventParameters& merge);
    // Needs no details, but has its own handler instead of a table row because it also counts.
    void CustomExtraCoinClaimed();
    void CustomRentSlotOpened(const RentSlotOpenedEventParameters& rent);
    void CustomSlotOpened(const SlotOpenedEventParameters& slot);
    void CustomTableChanged();
    void CustomLevelInitializationComplete();
    void CustomEventNoMoreMovesPanelOpened();
    void CustomEventNoMoreMovesPanelClosed();
    void CustomEventOnApplicationQuit(const OnQuitEventParameters& quit);
    void OnCheckPointReached(const LevelUpEParams& stage);
};

}  // namespace game
