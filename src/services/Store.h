#pragma once

#include <string>
#include <vector>

namespace services {

struct StoreProduct {
    std::string id;
    bool isConsumable = true;
    std::string title{};
    std::string priceText{};  ///< localized, ready to be shown
    double price = 0;
    std::string currency{};
    std::string transactionId{};
    bool hasReceipt = false;
};

enum class PurchaseFailure { UserCancelled, ProductUnavailable, PurchasingUnavailable, PaymentDeclined, Unknown };

/// Hears the store's answers, on the main thread, in a later frame than the request.
class StoreListener {
public:
    virtual ~StoreListener() = default;
    virtual void OnStoreInitialized() = 0;
    virtual void OnStoreInitializeFailed(const std::string& reason, const std::string& message) = 0;
    /// Grant the product, and return true as soon as it can't be lost any more: the purchase is complete then. False asks for
    /// it a little later. When this throws, or the game ends before it returns, it's delivered at the next initialisation.
    virtual bool OnPurchased(const StoreProduct& product) = 0;
    virtual void OnPurchaseFailed(const StoreProduct& product, PurchaseFailure reason) = 0;
};

/// Sells products for money and keeps their receipts.
class Store {
public:
    virtual ~Store() = default;
    /// Only `id` and `isConsumable` of the products need to be given. May be tried again after a failure.
    virtual void Initialize(std::vector<StoreProduct> catalogue, StoreListener* listener) = 0;
    /// All products of the catalogue that the store knows, in its order; empty until initialised.
    virtual const std::vector<StoreProduct>& Products() const = 0;
    /// Null for one that the store doesn't know.
    virtual const StoreProduct* Find(const std::string& id) const = 0;
    virtual void Buy(const std::string& id) = 0;
};

}  // namespace services
