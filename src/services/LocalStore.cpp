/*
 * Takes a purchase from the question to the game: Buy asks, Pay notes a transaction as
 * undelivered, and Deliver offers it to the listener until it is accepted. Only then does it leave
 * _undelivered, and a product that isn't consumable gets a receipt. Both maps are saved after
 * payment and after delivery, so a paid purchase outlives a restart. Initialize has to come first,
 * since the later steps call its listener.
 */
#include "services/LocalStore.h"

#include <algorithm>
#include <cstdio>
#include <stdexcept>

#include <nlohmann/json.hpp>

#include "engine/Files.h"
#include "engine/Log.h"
#include "engine/Random.h"
#include "engine/Time.h"
#include "services/LocalScreen.h"
#include "services/Services.h"

namespace services {

namespace {

// A game that is played again with the same seed draws the same numbers.
std::string NewTransaction() {
    // The seconds keep the ids of two such runs apart when they happen at different times.
    return engine::Random::Guid() + '-' + std::to_string(static_cast<long>(engine::Time::Now().seconds));
}

}  // namespace

LocalStore::LocalStore(Services& services) : _services(services) { Load(); }

void LocalStore::Initialize(std::vector<StoreProduct> catalogue, StoreListener* listener) {
    _listener = listener;
    _services.AnswerLater("store", [this, catalogue = std::move(catalogue)] {
        if (_services.Answer("store") == "fail") {
            _listener->OnStoreInitializeFailed("PurchasingUnavailable", "The store can't be reached");
            return;
        }
        _products = catalogue;
        for (StoreProduct& product : _products) {
            // Takes what follows the last dot, so "game.coins" becomes "coins". Without a dot
            // rfind gives npos, adding 1 wraps to 0, and the whole id is the title.
            if (product.title.empty()) product.title = product.id.substr(product.id.rfind('.') + 1);
            if (product.currency.empty()) product.currency = "USD";
            char price[32];
            std::snprintf(price, sizeof price, "$%.2f", product.price);
            if (product.priceText.empty()) product.priceText = price;
            product.hasReceipt = _receipts.contains(product.id);
        }
        _listener->OnStoreInitialized();
        // Purchases left from an earlier run. They are queued, not delivered here, because Deliver
        // erases from the map this loop walks through. Each callback holds its own copy of the id.
        for (const auto& [id, transaction] : _undelivered) _services.Later(0, [this, bought = id] { Deliver(bought); });
    });
}

// The pointer leads into _products and is good only until Initialize fills that list anew.
const StoreProduct* LocalStore::Find(const std::string& id) const {
    auto found = std::ranges::find(_products, id, &StoreProduct::id);
    return found == _products.end() ? nullptr : &*found;
}

void LocalStore::Buy(const std::string& id) {
    _services.AnswerLater("store", [this, id] {
        // Looked up when the answer comes, not when Buy is called, so the catalogue of that moment
        // counts.
        const StoreProduct* product = Find(id);
        const std::string& answer = _services.Answer("store");
        if (!product)
            Refuse(id, PurchaseFailure::ProductUnavailable);
        else if (answer == "fail")
            Refuse(id, PurchaseFailure::PaymentDeclined);
        else if (answer == "cancel")
            Refuse(id, PurchaseFailure::UserCancelled);
        else if (_services.options.isHeadless)
            Pay(id);
        else
            _services.screen->Show({product->title,
                                    "Buy it for " + product->priceText + "? No money is taken.",
                                    {"Buy", "Cancel"},
                                    0,
                                    [this, id](std::size_t choice) {
                                        choice == 0 ? Pay(id) : Refuse(id, PurchaseFailure::UserCancelled);
                                    }});
    });
}

void LocalStore::Pay(const std::string& id) {
    // What was paid and isn't delivered yet comes now; it isn't paid twice.
    if (!_undelivered.contains(id)) _undelivered[id] = NewTransaction();
    // Written before the game hears of it: if the game ends during delivery, the next start finds
    // the purchase.
    Save();
    Deliver(id);
}

void LocalStore::Deliver(const std::string& id) {
    auto found = std::ranges::find(_products, id, &StoreProduct::id);
    auto purchase = _undelivered.find(id);
    // Buying again while a retry waits leads to two deliveries of one transaction. The first that
    // is accepted erases the entry, and the other stops here.
    if (found == _products.end() || purchase == _undelivered.end()) return;
    found->transactionId = purchase->second;
    // Set before the listener is called, so the copy it gets already shows the transaction and
    // whether there is a receipt.
    found->hasReceipt = !found->isConsumable;
    // When the game fails here, the purchase stays undelivered and comes again at the next start.
    if (!_listener->OnPurchased(StoreProduct(*found))) {
        constexpr float kPatience = 0.25f;
        // Tries again every quarter of a second until the game accepts.
        _services.Later(kPatience, [this, id] { Deliver(id); });
        return;
    }
    // The receipt's arrival and the entry's removal go into the same save, so the file doesn't
    // hold one without the other.
    if (!found->isConsumable) _receipts[id] = purchase->second;
    _undelivered.erase(id);
    Save();
}

void LocalStore::Refuse(const std::string& id, PurchaseFailure reason) {
    const StoreProduct* product = Find(id);
    // An id outside the catalogue is still reported, as a product with nothing but its id filled
    // in.
    StoreProduct unknown;
    unknown.id = id;
    _listener->OnPurchaseFailed(product ? StoreProduct(*product) : unknown, reason);
}

void LocalStore::Load() {
    auto text = engine::ReadFile(engine::DataFolder() / "store.json");
    // No file means no purchases yet, which is no error. An unreadable one is logged, and both
    // maps stay empty.
    if (!text) return;
    auto json = nlohmann::json::parse(*text, nullptr, false);
    if (!json.is_object()) {
        engine::LogError("The store's receipts can't be read");
        return;
    }
    _receipts = json.value("receipts", _receipts);
    _undelivered = json.value("undelivered", _undelivered);
}

void LocalStore::Save() const {
    nlohmann::json json{{"receipts", _receipts}, {"undelivered", _undelivered}};
    engine::WriteFile(engine::DataFolder() / "store.json", json.dump(1));
}

}  // namespace services
