/*
 * Decides by a pack's contents whether it removes ads, and by a fixed list for kinds that are no
 * longer sold. The narrower test, for permanent removal, is the first half of the wider one.
 */
#include "features/shop/IAPPackValidation.h"

#include <algorithm>
#include <array>

#include "features/shop/IAPCatalogue.h"

namespace game {

bool IAPPackValidation::IsNoAdsProduct(IAPProductType product) {
    using enum IAPProductType;
    // Listed by hand because the catalogue keeps only a price for retired kinds, not their
    // contents.
    static constexpr std::array kRetired{noads_30,        noadspack_30,     elite_pack_30,   mega_pack_30,
                                         noads_180,       noads_365,        noadspack_30_v2, noadspack_30_v3,
                                         mega_pack_30_v2, elite_pack_30_v2, mega_pack_30_v4, elite_pack_30_v4};
    return IsPermanentNoAdsProduct(product) || std::ranges::find(kRetired, product) != kRetired.end();
}

bool IAPPackValidation::IsPermanentNoAdsProduct(IAPProductType product) {
    const IAPProductData* data = IAPCatalogue::Get().Find(product);
    // Any pack with a `noads` entry counts, whatever else it holds. A kind missing from the
    // catalogue gives false.
    return data && std::ranges::find(data->contents, IAPProductName::noads, &IAPContent::item) != data->contents.end();
}

}  // namespace game
