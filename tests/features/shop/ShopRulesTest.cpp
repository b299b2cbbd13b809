/*
 * Checks the shop's rules one at a time: which packs a situation shows, when a landing is due, how
 * discounts and hot deals follow the calendar, and what the catalogue accepts. A plain value such
 * as a ShopSituation, a day or a DateTime goes in, and the answer is compared with a written-out
 * expectation. The price button test differs: it builds a scene and services, because its text
 * changes over the frames as the store's answer changes.
 */
#include "features/shop/ShopRules.h"

#include <gtest/gtest.h>

#include <set>

#include "core/CoreScene.h"
#include "engine/ui/Label.h"
#include "features/shop/HotDealTimerHelper.h"
#include "features/shop/IAPCatalogue.h"
#include "features/shop/IAPManager.h"
#include "features/shop/IAPPackValidation.h"
#include "features/shop/IAPUIItem.h"
#include "features/shop/NoAdsOfferRules.h"
#include "services/Services.h"

namespace game {
namespace {

using enum IAPProductType;
using Packs = std::set<IAPProductType>;

// Asks about the no-ads pack and the bundles alone. A new bundle has to join this list, or the
// cases below would not notice it being shown.
Packs ShownBundles(const ShopSituation& now) {
    Packs shown;
    for (auto pack : {noadsv2, mega_pack_v2, mega_pack_v3, mega_pack_v4, mega_pack_v5, elite_pack_2, elite_pack_v3,
                      elite_pack_v4, elite_pack_v5})
        if (IsPackShown(pack, now)) shown.insert(pack);
    return shown;
}

TEST(ShopTest, AButtonIsNeverBlankWhileItsPriceIsAwaited) {
    CoreScene scene;
    services::Services services({.isHeadless = true});
    // Set before the manager exists, so whatever it asks for from its first frame on meets a
    // failing store.
    services.SetAnswer("store", "fail");
    GameObject::Create("IAPEventManager").Add<IAPEventManager>();
    IAPManager::AddOnce();
    Label* price = nullptr;
    GameObject::CreateUI("Pack", nullptr, [&price](GameObject& pack) {
        price = &pack.Add<Label>();
        pack.Add<IAPUIItem>(coinpack1).PriceText = price;
    });
    // Twenty frames of 0.1 make two seconds. The services step first, so an answer that arrives in
    // a step can reach the scene in the same step.
    const auto run = [&] {
        for (int i = 0; i < 20; ++i) {
            services.Frame(0.1f);
            scene.world.Frame(0.1f);
        }
        return price->Text();
    };
    EXPECT_EQ(run(), "...");
    // Nothing is created anew here: the same manager and the same item have to recover from the
    // failure within the next two seconds.
    services.SetAnswer("store", "ready");
    EXPECT_EQ(run(), "$1.99");
}

TEST(ShopRules, BundlesFollowTheGenerationAndWhatThePlayerOwns) {
    // Fields that a row leaves out keep their defaults. Owning no-ads swaps each bundle for its
    // neighbour, such as mega_pack_v2 for mega_pack_v3, and takes noadsv2 away.
    const struct {
        ShopSituation now;
        Packs shown;
    } cases[] = {
        {{.coinPacksType = 1}, {noadsv2, mega_pack_v2, elite_pack_2}},
        {{.coinPacksType = 2}, {noadsv2, mega_pack_v4, elite_pack_v4}},
        {{.ownsNoAds = true, .coinPacksType = 1}, {mega_pack_v3, elite_pack_v3}},
        {{.ownsNoAds = true, .coinPacksType = 2}, {mega_pack_v5, elite_pack_v5}},
        {{.newCoinPacksActive = false}, {noadsv2}},
        {{.isFullPage = true, .newCoinPacksActive = false}, {noadsv2, mega_pack_v4, elite_pack_v4}},
        {{.isFullPage = true, .noAds30Versions = 1}, {mega_pack_v4, elite_pack_v4}},
    };
    for (const auto& [now, shown] : cases)
        EXPECT_EQ(ShownBundles(now), shown)
            << now.isFullPage << now.ownsNoAds << now.newCoinPacksActive << now.coinPacksType;
}

TEST(ShopRules, ThereIsAlwaysExactlyOneGenerationOfCoins) {
    for (int type : {-1, 0, 1, 2, 3})
        for (bool isNew : {false, true}) {
            const ShopSituation now{.newCoinPacksActive = isNew, .coinPacksType = type};
            // One pack stands for each generation. The bools add up to 1 if a single generation is
            // shown; 0 would be a shop without coins, 2 a shop with two sets. The types -1, 0 and
            // 3 lie outside the two that the bundle cases use.
            EXPECT_EQ(IsPackShown(only_coins1, now) + IsPackShown(mini_coin_pack, now) + IsPackShown(coinpack1, now), 1)
                << type << isNew;
        }
}

TEST(ShopRules, LandingsFollowTheScheduleThenEveryTenth) {
    std::vector<int> due;
    for (int count = 1; count < 50; ++count)
        if (IsLandingDue("1/6/11/17/24", count)) due.push_back(count);
    // After 24, the last entry, the schedule goes on in tens: 34, then 44. The next, 54, lies
    // beyond the loop.
    EXPECT_EQ(due, (std::vector{1, 6, 11, 17, 24, 34, 44}));
    // An entry that is no number doesn't spoil the list. The tens count from the last entry, so 7
    // + 10 = 17 is due, while 5 + 10 = 15 is not.
    EXPECT_TRUE(IsLandingDue("5/x/7", 17));
    EXPECT_FALSE(IsLandingDue("5/x/7", 15));
    EXPECT_FALSE(IsLandingDue("", 10));
}

TEST(NoAdsOffer, EachThirdDayBeginsADiscount) {
    using enum NoAdsOfferType;
    // Walks through days 0 to 9 and notes each day on which an offer begins, with its discount.
    // Type 1 stops after one step, type 3 climbs three, and types 0 and 4 give none.
    const auto ladder = [](int type) {
        std::vector<std::pair<int, NoAdsOfferType>> steps;
        for (int day = 0; day <= 9; ++day)
            if (IsOfferBeginningAt(day, type)) steps.emplace_back(day, DiscountOfDay(day, type));
        return steps;
    };
    using Steps = std::vector<std::pair<int, NoAdsOfferType>>;
    EXPECT_EQ(ladder(0), Steps());
    EXPECT_EQ(ladder(1), (Steps{{3, NoAdsD1}}));
    EXPECT_EQ(ladder(3), (Steps{{3, NoAdsD1}, {6, NoAdsD2}, {9, NoAdsD3}}));
    EXPECT_EQ(ladder(4), Steps());
    // No offer begins on day 7, yet the day still has the discount of the last step reached.
    EXPECT_EQ(DiscountOfDay(7, 1), NoAdsD1);
}

TEST(NoAdsOffer, DaysCountOnceAndTheOldestIsForgotten) {
    std::vector<std::string> days;
    // The repeated day is dropped, and the earlier day that arrives later is sorted to the front.
    for (const char* day : {"2025-03-02", "2025-03-01", "2025-03-02"}) AddLoginDay(days, day);
    EXPECT_EQ(days, (std::vector<std::string>{"2025-03-01", "2025-03-02"}));
    // Two days and eight more make ten, but nine are kept, so 2025-03-01 drops out. Starting at 10
    // gives two-digit days without padding.
    for (int day = 10; day < 18; ++day) AddLoginDay(days, "2025-03-" + std::to_string(day));
    EXPECT_EQ(days.size(), 9u);
    EXPECT_EQ(days.front(), "2025-03-02");
}

TEST(HotDeals, TheWeekHasThree) {
    using Phase = HotDealTimerHelper::HotDealPhase;
    // The time left runs to the midnight that ends a phase. The first ends with the 4th, the
    // second covers the 5th and 6th, and the third the 7th to the 9th: from noon on the 7th that
    // is 12 + 48 = 60 hours.
    const struct {
        int day, hour;
        Phase phase;
        const char* left;
    } cases[] = {{4, 23, Phase::Offer1, "01h 00m"},  // a Tuesday
                 {5, 0, Phase::Offer2, "48h 00m"},
                 {7, 12, Phase::Offer3, "60h 00m"},
                 {9, 12, Phase::Offer3, "12h 00m"}};
    for (const auto& one : cases) {
        const auto now = engine::DateTime::Of(2025, 3, one.day, one.hour);
        EXPECT_EQ(HotDealTimerHelper::GetCurrentPhase(now), one.phase) << one.day;
        EXPECT_EQ(HotDealTimerHelper::GetFormattedRemainingTime(now), one.left) << one.day;
    }
}

TEST(Catalogue, SellsWhatItPromises) {
    const auto& products = IAPCatalogue::Get().Products();
    // This count and the 18 below are fixed on purpose: whoever adds or removes a product has to
    // change them too.
    EXPECT_EQ(products.size(), 52u);
    int lasting = 0;
    for (const IAPProductData& product : products) {
        const bool lasts =
            IAPPackValidation::IsPermanentNoAdsProduct(product.product) || product.product == allchallanges;
        // The comparison works both ways: a lasting product marked as consumable fails, and so
        // does a consumable one marked as lasting.
        EXPECT_EQ(lasts, !product.isConsumable) << product.id << ": only lasting things may be restored by a receipt";
        lasting += lasts;
    }
    EXPECT_EQ(lasting, 18);
    EXPECT_EQ(IAPCatalogue::Get().GetProductDataFromID("com.yarvgames.dunmerel.elitepack4")->product, elite_pack_v4);
    EXPECT_FLOAT_EQ(IAPCatalogue::Get().GetPrice(skipit_pack4), 17.99f);
}

TEST(Catalogue, RefusesBadDataByName) {
    // Gives the text of the exception, or an empty text if the catalogue takes the data. An
    // accepted fault thus fails the search for its message.
    const auto complaint = [](const std::string& products) {
        try {
            IAPCatalogue(R"({"pricesOfRetiredProducts":{},"products":)" + products + "}");
        } catch (const std::exception& failure) {
            return std::string(failure.what());
        }
        return std::string();
    };
    const std::string noads = R"({"product":"noads","id":"noads","contents":[{"item":"noads"}]})";
    EXPECT_NE(complaint("[" + noads + "," + noads + "]").find("noads is there twice"), std::string::npos);
    EXPECT_NE(complaint(R"([{"product":"noads","id":"noads","contents":[{"item":"money","amount":-5}]}])")
                  .find("noads contains less"),
              std::string::npos);
    // This entry is well formed, so it gets as far as the price check. The two cases above lack a
    // price as well, but are reported for their own fault.
    EXPECT_NE(complaint("[" + noads + "]").find("has no price"), std::string::npos);
    EXPECT_NE(complaint(R"([{"product":"gold"}])").find("gold"), std::string::npos);
}

}  // namespace
}  // namespace game
