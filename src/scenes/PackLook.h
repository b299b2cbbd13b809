#pragma once

#include "core/Enumerations.h"
#include "kit/pieces/Pieces.h"

namespace game {

class IAPUIItem;

/// No film shall be shown.
void AddNoAdsSign(GameObject& parent, const kit::Place& place);

/// Pictures of all that a product contains, side by side, in the middle of `place`; they fill its size as well as they can.
GameObject& AddPackContents(GameObject& parent, IAPProductType product, const kit::Place& place);

/// Makes a big button, whose words are the price, the way to buy the product. The item sits on `card`.
IAPUIItem& SellBy(GameObject& card, IAPProductType product, kit::Button& button);

/// A broad card with a title, the contents and the price.
IAPUIItem& AddPackCard(GameObject& parent, IAPProductType product, const char* title, unsigned color,
                       const kit::Place& place);
/// A small one that sells only coins; `rank` (from 1) tells how large its heap is.
IAPUIItem& AddCoinCard(GameObject& parent, IAPProductType product, int rank, const kit::Place& place);

}  // namespace game
