#pragma once

#include <optional>
#include <string>

#include "core/Engine.h"
#include "core/records/Gifts.h"
#include "reports/analytics/EconomyRecord.h"

namespace game {

/// What sets one kind of gift apart from the others.
struct GiftKind {
    GiftTypes type;
    const char* icon;
    game::ItemType itemType;
    game::ItemName itemName;
    std::optional<BoosterTypes> booster = {};

    /// Null for kinds that can't be given.
    static const GiftKind* Of(GiftTypes type);
};

/// The picture that the player sees; every kind has one.
const char* IconOf(GiftTypes type);

/// "3", and "15m" or "2h" for what lasts a while.
std::string AmountText(const GiftInfos& gift);

/// Who gives, as the economy reports name it.
struct GiftSource {
    std::string purchaseName;
    std::string placement = {};  ///< of the publisher's report; it gets none without
    bool canExceedFullHearts = false;
};

/// Adds the gift to what the player owns, and reports it. Kinds that can't be given are left out.
void GiveGift(const GiftInfos& gift, const GiftSource& source);

}  // namespace game
