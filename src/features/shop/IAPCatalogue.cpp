/*
 * Parses the shop's product list and refuses it with an exception if it breaks a rule, so that
 * lookups can rely on it. The constructor reads the products, then adds their prices to those of
 * the retired ones in a single map. Nothing changes after that, so pointers from the lookups hold
 * as long as the catalogue does.
 */
#include "features/shop/IAPCatalogue.h"

#include <algorithm>
#include <stdexcept>

#include "core/Authored.h"
#include "core/CurrentGame.h"
#include "core/remote/RemoteConfigData.h"

namespace game {

namespace {

void Check(bool isRight, const std::string& complaint) {
    if (!isRight) throw std::invalid_argument("assets/shop/products.json: " + complaint);
}

}  // namespace

bool IsGiven(const IAPContent& content) { return !content.needsInGameBoosters || Remote().InGameBoostersActive; }

const IAPCatalogue& IAPCatalogue::Get() {
    // Read on the first call, then kept to the end of the run.
    static const IAPCatalogue catalogue(AuthoredText("shop/products.json"));
    return catalogue;
}

IAPCatalogue::IAPCatalogue(const std::string& json) {
    const engine::Json read = engine::Json::parse(json, nullptr, false);
    // With these arguments `parse` doesn't throw on broken JSON. It gives a discarded value, which
    // is no object and so fails here.
    Check(read.is_object() && read.contains("products") && read.contains("pricesOfRetiredProducts"),
          "this is no catalogue");
    engine::ReadJson(read["products"], _products);
    engine::ReadJson(read["pricesOfRetiredProducts"], _prices);
    for (const IAPProductData& product : _products) {
        const std::string name(engine::EnumName(product.product));
        // `emplace` refuses a key that is there already, so this catches a product listed twice
        // and also one that is still among the retired.
        Check(_prices.emplace(product.product, product.price).second, name + " is there twice");
        // The search gives the first product with this identifier. If two share one, the later
        // finds the earlier, and the addresses differ.
        Check(!product.id.empty() && GetProductDataFromID(product.ProductID()) == &product,
              name + " has no identifier of its own");
        Check(!product.contents.empty(), name + " contains nothing");
        for (const IAPContent& content : product.contents)
            Check(content.amount > 0 && content.icons >= 0, name + " contains less than nothing");
    }
    // Values without a name are gaps in the enum. A named one must have a price, or `GetPrice`
    // would throw for it.
    for (int i = 0; i < engine::kEnumSize; ++i) {
        const auto product = static_cast<IAPProductType>(i);
        const std::string name(engine::EnumName(product));
        Check(name.empty() || _prices.contains(product), name + " has no price");
    }
}

const IAPProductData* IAPCatalogue::Find(IAPProductType product) const {
    auto found = std::ranges::find(_products, product, &IAPProductData::product);
    return found == _products.end() ? nullptr : &*found;
}

const IAPProductData* IAPCatalogue::GetProductDataFromID(const std::string& productId) const {
    auto found = std::ranges::find(_products, productId, &IAPProductData::ProductID);
    return found == _products.end() ? nullptr : &*found;
}

}  // namespace game
