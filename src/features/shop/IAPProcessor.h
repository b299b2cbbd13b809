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
    /// Make it before the grant: it notes what the piggy bank holds.
    explicit IAPProcessor(const IAPProductData& data);

    /// Gives the pack's contents, once per call.
    void Grant() const;
    /// For a purchase that comes again: what lasts may have been lost with damaged preferences.
    void GrantWhatLasts() const;
    /// Tells the analytics what was paid and received.
    void SendIAPurchaseEvent(const services::StoreProduct& product) const;
    /// What else the purchase means to the game, and the flying icons. The player loses nothing if it fails.
    void Celebrate() const;

private:
    void SpawnIcons() const;

    const IAPProductData& _data;
    int _piggyBankMoney;
};

}  // namespace game
