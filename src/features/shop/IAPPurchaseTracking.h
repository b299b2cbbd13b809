#pragma once

#include "core/Engine.h"

namespace game {

struct IAPPlayerData;

/// The saved purchases. Purchases can only be granted while it is ready: before, the scene's level isn't there to hold them.
class IAPPurchaseTracking : public Singleton<IAPPurchaseTracking> {
public:
    /// The mean list price of all purchases; 0 without any.
    float MeanPrice = 0;

    void AddIAPPlayerData(IAPPlayerData purchase);
    bool IsGranted(const std::string& transactionId) const;
    bool IsReady() const { return _isReady; }

    void OnCreated() override { CalculateMeanPriceOfIAPPurchaseList(); }
    // All first frames of a scene come before the next answer of the store.
    void OnFirstFrame() override { _isReady = true; }

private:
    void CalculateMeanPriceOfIAPPurchaseList();

    bool _isReady = false;
};

}  // namespace game
