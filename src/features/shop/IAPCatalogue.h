#pragma once

#include <map>
#include <string>
#include <vector>

#include "core/Enumerations.h"
#include "engine/Record.h"

namespace game {

/// One thing in a pack.
struct IAPContent {
    IAPProductName item{};
    int amount = 1;                    ///< of hearts without end: seconds
    int icons = 0;                     ///< how many fly to the counter
    bool needsInGameBoosters = false;  ///< left out while the remote values switch boosters off
    FIELDS(item, amount, icons, needsInGameBoosters)
};

/// Whether it is in the pack under the present remote values.
bool IsGiven(const IAPContent& content);

/// Something that the store sells.
struct IAPProductData {
    IAPProductType product{};
    std::string id;  ///< behind "com.yarvgames.dunmerel."
    std::string title;
    float price = 0;  ///< in US dollars, for the game's own records; players see the store's
    bool isConsumable = true;
    std::vector<IAPContent> contents;
    FIELDS(product, id, title, price, isConsumable, contents)

    std::string ProductID() const { return "com.yarvgames.dunmerel." + id; }
    StoreProductType ProductType() const {
        return isConsumable ? StoreProductType::Consumable : StoreProductType::NonConsumable;
    }
};

/// All products, as assets/shop/products.json lists them.
class IAPCatalogue {
public:
    static const IAPCatalogue& Get();
    /// Throws with a message that names what is wrong.
    explicit IAPCatalogue(const std::string& json);

    const std::vector<IAPProductData>& Products() const { return _products; }
    /// Null for kinds that aren't sold any more.
    const IAPProductData* Find(IAPProductType product) const;
    const IAPProductData* GetProductDataFromID(const std::string& productId) const;
    /// Retired kinds have a price too.
    float GetPrice(IAPProductType product) const { return _prices.at(product); }

private:
    std::vector<IAPProductData> _products;
    std::map<IAPProductType, float> _prices;
};

}  // namespace game
