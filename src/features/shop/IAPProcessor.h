#pragma once

#include "core/Enumerations.h"

namespace services {
struct StoreProduct;
}

namespace game {

struct IAPProductData;

/// Turns a purchase into what the player gets.
class IAPProcessor {
public:
    explicit IAPProcessor(const IAPProductData& data) : _data(data) {}

    /// Tells the analytics what was paid and received. Call it before the grant.
    void SendIAPurchaseEvent(const services::StoreProduct& product) const;
    /// Gives the pack's contents, once per call.
    void Grant() const;
    /// What else the purchase means to the game, and the flying icons. The player loses nothing if it fails.
    void Celebrate() const;

private:
    void SpawnIcons() const;

    const IAPProductData& _data;
};

}  // namespace game
