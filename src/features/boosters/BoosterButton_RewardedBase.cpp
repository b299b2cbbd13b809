#include "features/boosters/BoosterButton_RewardedBase.h"

#include "features/boosters/BoosterButtonBase.h"
#include "table/flow/BoosterMenuUI.h"

namespace game {

// The other video for a rent gives one to keep.
static AdsController::RewardTypes RewardFor(BoosterTypes type) {
    return type == BoosterTypes::RENT ? AdsController::RewardTypes::RENT_INGAME : BoosterKind::Of(type).videoReward;
}

BoosterButton_RewardedBase::BoosterButton_RewardedBase(BoosterTypes type)
    : VideoRewardButton(RewardFor(type), ItemType::booster, BoosterKind::Of(type).itemName), _booster(type) {}

BoosterButtonBase* BoosterButton_RewardedBase::FindBooster() const {
    auto* menu = BoosterMenuUI::Instance();
    PulsingButton* found = menu ? menu->FindButton(_booster) : nullptr;
    return found && found->Object().ActiveInHierarchy() ? found->Object().Get<BoosterButtonBase>() : nullptr;
}

void BoosterButton_RewardedBase::GiveReward() {
    // The video pays for this use, not the player's stock.
    BoosterStock(_booster).ChangeAmount(1, true);
    if (BoosterButtonBase* booster = FindBooster()) booster->Execute();
}

}  // namespace game
