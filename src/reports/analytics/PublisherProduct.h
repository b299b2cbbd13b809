#pragma once

#include <string>
#include <vector>

#include "core/Enumerations.h"
#include "engine/Record.h"

namespace game {

struct MProduct;

/// A good as the publisher's reports name it: an item, or an amount of a virtual currency.
struct PublisherProduct {
    std::string Name;
    std::string Type;
    int Amount = 0;
    bool IsCurrency = false;
    FIELDS(Name, Type, Amount, IsCurrency)

    static PublisherProduct Of(const MProduct& product);
};

using PublisherProducts = std::vector<PublisherProduct>;

/// Kinds that nobody can own add nothing.
void AddGift(PublisherProducts& products, GiftTypes type, int amount);

}  // namespace game
