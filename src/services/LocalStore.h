#pragma once

#include <map>

#include "services/Store.h"

namespace services {

struct Services;

/// A store without money. It asks, and keeps receipts and purchases that the game hasn't taken yet in the data folder.
/// Answers of "store": "ready", "fail" (declines payments, and doesn't come up), "cancel" (the player says no), "silent",
/// "late".
class LocalStore final : public Store {
public:
    explicit LocalStore(Services& services);

    void Initialize(std::vector<StoreProduct> catalogue, StoreListener* listener) override;
    const std::vector<StoreProduct>& Products() const override { return _products; }
    const StoreProduct* Find(const std::string& id) const override;
    void Buy(const std::string& id) override;

private:
    void Pay(const std::string& id);
    void Deliver(const std::string& id);
    void Refuse(const std::string& id, PurchaseFailure reason);
    void Load();
    void Save() const;

    Services& _services;
    StoreListener* _listener = nullptr;
    std::vector<StoreProduct> _products;
    /// Transaction ids by product.
    std::map<std::string, std::string> _receipts, _undelivered;
};

}  // namespace services
