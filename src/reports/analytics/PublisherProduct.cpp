/*
 * Describes goods in the publisher's terms, from a purchase's product in Of and from a gift in
 * AddGift. The two label types differently: a heart is "live" through Of but "heart" through
 * AddGift.
 */
#include "reports/analytics/PublisherProduct.h"

#include "reports/analytics/EconomyRecord.h"
#include "reports/analytics/KestruneCustomEvent.h"

namespace game {

PublisherProduct PublisherProduct::Of(const MProduct& product) {
    // ItemType decides before the name does: 500 of `money` as currency become {"coin", "soft",
    // 500, true} without a look at the type table.
    const bool isCurrency = product.ItemType == ItemType::currency;
    return {KestruneCustomEvent::GetEconomyObjectName(product.ItemName),
            isCurrency ? "soft" : KestruneCustomEvent::GetEconomyObjectItemType(product.ItemName), product.Amount,
            isCurrency};
}

void AddGift(PublisherProducts& products, GiftTypes type, int amount) {
    const std::string name(engine::EnumName(type));
    // `skipit` counts as a currency here, like gold; hearts and boosters don't.
    switch (type) {
        case GiftTypes::gold: return products.push_back({"money", "soft", amount, true});
        case GiftTypes::skipit: return products.push_back({name, "soft", amount, true});
        case GiftTypes::heart:
        case GiftTypes::heart_with_second: return products.push_back({name, "heart", amount, false});
        case GiftTypes::undo:
        case GiftTypes::free_move:
        case GiftTypes::reverse:
        case GiftTypes::shuffle:
        case GiftTypes::rent:
        case GiftTypes::hammer: return products.push_back({name, "booster", amount, false});
        case GiftTypes::time_freeze: return;
    }
}

}  // namespace game
