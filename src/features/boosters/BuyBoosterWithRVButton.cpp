/*
 * Ties the buy panel's video button to whichever booster is on sale. SetBooster swaps the reward,
 * placement and cap together, so they belong to the same kind.
 */
#include "features/boosters/BuyBoosterWithRVButton.h"

#include "core/CurrentGame.h"
#include "core/remote/RemoteConfigData.h"
#include "features/boosters/BoosterStock.h"
#include "features/boosters/BuyBoosterMenu.h"

namespace game {

BuyBoosterWithRVButton::BuyBoosterWithRVButton()
    : RewardedAdButtonBase(AdsController::RewardTypes::RENTSLOT, ItemType::booster, ItemName::rent,
                           &FindCap<RVCapControllerForRent>) {
    // Gives _kind a value from the start, as IsAllowed reads it unchecked.
    SetBooster(BoosterKind::Of(BoosterTypes::RENT));
}

void BuyBoosterWithRVButton::SetBooster(const BoosterKind& kind) {
    _kind = &kind;
    SetReward(kind.videoReward, kind.itemName, kind.videoCap);
    RewardedPlacementName = kind.videoPlacement;
}

bool BuyBoosterWithRVButton::IsAllowed() const {
    const bool isOffered = _kind->type == BoosterTypes::RENT || Remote().RVActiveForAllBoosters;
    // Rent skips the remote switch but, like the others, needs a video left under its cap.
    return isOffered && _kind->videoCap()->HasVideoLeft();
}

void BuyBoosterWithRVButton::OnRewardedButtonClicked() {
    if (IsAllowed()) RewardedAdButtonBase::OnRewardedButtonClicked();
}

std::function<void()> BuyBoosterWithRVButton::PromisedReward() {
    // The type is captured by value, so a panel that has since moved to another booster doesn't
    // change the reward. The panel reacts only if it still sells this type.
    return [type = _kind->type] {
        BoosterStock(type).ObtainBooster(1, BoosterPurchasedSubTypes::WATCHED_REWARDED);
        auto* panel = BuyBoosterMenu::Instance();
        if (panel->IsSelling(type)) panel->OnObtained(panel->buyBoosterButtonWithRV->Object());
    };
}

}  // namespace game
