#pragma once

#include <memory>
#include <string>

#include "core/Engine.h"
#include "core/Enumerations.h"
#include "services/Store.h"

namespace game {

/// The one way to the store. A payment is granted exactly once, whenever the process dies. Lives from the first game scene to
/// the end of the run.
class IAPManager : public Singleton<IAPManager>, public services::StoreListener {
public:
    /// Adds it, unless it lives already.
    static void AddOnce();

    /// What comes of it is told by `ShopEventManager`.
    void Buy(IAPProductType productType);
    /// Takes what lasts from the store's receipts again.
    void Restore();
    /// By the store's receipt, so only for products that last.
    bool HasPurchasedProduct(IAPProductType productType) const;
    /// Also known while the store can't be reached.
    bool IsNoAdsBought();
    /// What the store says about a product, its price above all; null while it says nothing.
    const services::StoreProduct* GetProductFromIAPProductType(IAPProductType productType) const;
    /// The price as the player shall see it; "" while it isn't known.
    std::string GetPriceText(IAPProductType productType) const;
    bool IsInitialized() const { return _isInitialized; }

    void OnCreated() override { Object().KeepAcrossScenes(); }
    void OnFirstFrame() override;

    void OnStoreInitialized() override;
    void OnStoreInitializeFailed(const std::string& reason, const std::string& message) override;
    bool OnPurchased(const services::StoreProduct& product) override;
    void OnPurchaseFailed(const services::StoreProduct& product, services::PurchaseFailure reason) override;

private:
    void InitializePurchasing();
    void ShowLoading(bool value);

    bool _isInitialized = false;
    Tween _longestWait;
};

}  // namespace game
