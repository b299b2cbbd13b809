#pragma once

#include "core/Enumerations.h"

namespace game {

/// Tells which kinds of products remove the forced advertising.
struct IAPPackValidation {
    /// Also kinds that aren't sold any more.
    static bool IsNoAdsProduct(IAPProductType product);
    /// Those that are sold and last for ever.
    static bool IsPermanentNoAdsProduct(IAPProductType product);
};

}  // namespace game
