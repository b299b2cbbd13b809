/*
 * Pays for a booster with a watched video: the video adds one to the stock, and the booster's own
 * button, if it still shows, uses it at once.
 */
#include "features/boosters/BoosterButton_RewardedBase.h"

#include "features/boosters/BoosterButtonBase.h"
#include "table/flow/BoosterMenuUI.h"

namespace game {

// The other video for a rent gives one to keep.
static AdsController::RewardTypes RewardFor(BoosterTypes type) {
    return type == BoosterTypes::RENT ? AdsController::RewardTypes::RENT_INGAME : BoosterKind::Of(type).videoReward;
}

BoosterButton_RewardedBase::BoosterButton_RewardedBase(BoosterTypes type)
    : RewardedAdButtonBase(RewardFor(type), ItemType::booster, BoosterKind::Of(type).itemName), _booster(type) {}

static BoosterButtonBase* FindShown(BoosterTypes type) {
    auto* menu = BoosterMenuUI::Instance();
    PulsingButton* found = menu ? menu->FindButton(type) : nullptr;
    // Gives null when there is no menu, no button of this type, or one that is not active in the
    // hierarchy.
    return found && found->Object().ActiveInHierarchy() ? found->Object().Get<BoosterButtonBase>() : nullptr;
}

bool BoosterButton_RewardedBase::CanWatchVideo() const {
    return FindShown(_booster) && RewardedAdButtonBase::CanWatchVideo();
}

std::function<void()> BoosterButton_RewardedBase::PromisedReward() {
    // Captures the type and not this button, so paying the reward does not depend on the button
    // still being there.
    return [type = _booster] {
        // The video pays for this use, not the player's stock.
        BoosterStock(type).ChangeAmount(1, true);
        if (BoosterButtonBase* booster = FindShown(type)) booster->Execute();
    };
}

}  // namespace game
