#include "features/boosters/BuyBoosterWithRVButton.h"

#include "core/CurrentGame.h"
#include "core/remote/RemoteConfigData.h"
#include "features/boosters/BoosterStock.h"
#include "features/boosters/BuyBoosterMenu.h"

namespace game {

BuyBoosterWithRVButton::BuyBoosterWithRVButton()
    : VideoRewardButton(AdsController::RewardTypes::RENTSLOT, ItemType::booster, ItemName::rent,
                        &FindCap<RVCapControllerForRent>) {
    SetBooster(BoosterKind::Of(BoosterTypes::RENT));
}

void BuyBoosterWithRVButton::SetBooster(const BoosterKind& kind) {
    _kind = &kind;
    SetReward(kind.videoReward, kind.itemName, kind.videoCap);
    RewardedPlacementName = kind.videoPlacement;
}

bool BuyBoosterWithRVButton::IsAllowed() const {
    const bool isOffered = _kind->type == BoosterTypes::RENT || Remote().RVActiveForAllBoosters;
    return isOffered && _kind->videoCap()->HasVideoLeft();
}

void BuyBoosterWithRVButton::OnRewardedButtonClicked() {
    if (IsAllowed()) VideoRewardButton::OnRewardedButtonClicked();
}

void BuyBoosterWithRVButton::GiveReward() {
    BoosterStock(_kind->type).ObtainBooster(1, BoosterPurchasedSubTypes::WATCHED_REWARDED);
    BuyBoosterMenu::Instance()->OnObtained(Object());
}

std::function<void()> BuyBoosterWithRVButton::LateReward() const {
    return [kind = _kind] {
        BoosterStock(kind->type).ObtainBooster(1, BoosterPurchasedSubTypes::WATCHED_REWARDED);
        kind->videoCap()->ClaimReward();
        AdsController::Instance()->AnnounceReward(kind->videoReward);
    };
}

}  // namespace game
