/*
 * Sets up buying: the store's services, the shop screen with its shelves, the canvas for store
 * messages, the loading shade and the timed offers with their buttons. AddShop runs the steps in
 * order. A remote value picks one of two shop classes, and BuildShop then fills either through
 * their common base, with ShelfBuilder entering the cards and shelves in the shop's lists. The
 * table's controller has to exist beforehand, and so does the main page's, because their instances
 * are used without a check.
 */
#include "scenes/Shop.h"

#include "core/CurrentGame.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/Wording.h"
#include "engine/ui/Button.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Image.h"
#include "engine/ui/ScrollView.h"
#include "features/home/MainPageUIController.h"
#include "features/shop/HotDealController.h"
#include "features/shop/IAPManager.h"
#include "features/shop/IAPPurchaseTracking.h"
#include "features/shop/IAPUIItem.h"
#include "features/shop/MainPageNoAdsUIController.h"
#include "features/shop/RemoveAdsLimitedOffer.h"
#include "features/shop/ShopController.h"
#include "features/shop/ShopLoading.h"
#include "features/shop/ShopOfferController.h"
#include "features/shop/ShopShelf.h"
#include "features/shop/ShopUIController.h"
#include "features/shop/ShopUIControllerFullPage.h"
#include "features/shop/StarterBundleController.h"
#include "kit/Loading.h"
#include "kit/pieces/Row.h"
#include "reports/ads/QuietScreen.h"
#include "scenes/GameScenes.h"
#include "scenes/HomePage.h"
#include "scenes/PackLook.h"
#include "scenes/Screens.h"
#include "services/Advertising.h"
#include "table/flow/GamePlayUIController.h"
#include "table/flow/TableEntries.h"

namespace game {

namespace {

using namespace kit;
using Side = MainPageUIController::Side;

// A higher order covers a lower one: the loading shade lies over the store's messages, and those
// lie over the shop.
constexpr int kShopOrder = 4, kMessagesOrder = 22, kLoadingOrder = 25;
constexpr float kTopHeight = 190;
constexpr float kShelfWidth = 1000, kCardGap = 20;

struct Pack {
    IAPProductType product;
    const char* title;
    unsigned color;
};

// Adds shelves to the shop's content and enters them in its lists. ContentRectTransform must be
// set before the first call, and the order of the calls is the order of the shelves under it.
class ShelfBuilder {
public:
    explicit ShelfBuilder(ShopUIControllerBase& shop) : _shop(shop) {}

    // Gives each pack a card of the full shelf width. The cards also go into IAPUIItems, the one
    // list that packs and coins share, so the shop can reach them without knowing their shelves.
    void AddPacks(ShopOpenType section, const char* title, std::initializer_list<Pack> packs) {
        GameObject& shelf = AddShelf(section, title);
        for (const Pack& pack : packs)
            _shop.IAPUIItems.emplace_back(
                &AddPackCard(shelf, pack.product, pack.title, pack.color, {.size = {kShelfWidth, 300}}));
    }

    // The lists all go onto one shelf under one title, but the rank starts again in each:
    // mini_coin_pack and coinpack1 both get rank 1. A card is (1000 - 2 * 20) / 3 = 320 wide, so
    // three cards and two gaps fill a row exactly.
    void AddCoins(std::initializer_list<std::initializer_list<IAPProductType>> generations) {
        GameObject& shelf = AddShelf(ShopOpenType::Coins, "ShopPanel_CoinsTitle");
        for (const auto& products : generations) {
            int rank = 0;
            for (IAPProductType product : products)
                _shop.IAPUIItems.emplace_back(
                    &AddCoinCard(shelf, product, ++rank, {.size = {(kShelfWidth - 2 * kCardGap) / 3, 380}}));
        }
    }

private:
    // The title serves both as the object's name and as the text to show. A section has one focus
    // point: a second shelf for the same section would take it over, though both would stay in
    // Shelves.
    GameObject& AddShelf(ShopOpenType section, const char* title) {
        GameObject& shelf = AddObject(*_shop.ContentRectTransform, title, {.size = {kShelfWidth, 0}});
        AddLabel(shelf, "Title", TextInCapitals(title), 58, {.size = {kShelfWidth, 84}});
        _shop.Shelves.emplace_back(&shelf.Add<ShopShelf>(kCardGap));
        _shop.FocusPoints[section] = &shelf;
        return shelf;
    }

    ShopUIControllerBase& _shop;
};

// Makes a card for each product listed, even where several share a title, as the four mega packs
// do. Nothing is chosen here, so a new product needs a row of its own to have a card at all.
void FillShelves(ShopUIControllerBase& shop) {
    using enum IAPProductType;
    constexpr unsigned kGold = 0xE08A12, kPink = 0xC2459B, kBlue = 0x4B63D8;
    ShelfBuilder shelves(shop);
    shelves.AddPacks(ShopOpenType::Normal, "ShopPanel_SpecialOfferTitle",
                     {{mega_pack_v2, "ShopPanel_MegaPack", kGold},
                      {mega_pack_v4, "ShopPanel_MegaPack", kGold},
                      {mega_pack_v3, "ShopPanel_MegaPack", kGold},
                      {mega_pack_v5, "ShopPanel_MegaPack", kGold},
                      {elite_pack_2, "ShopPanel_ElitePack", kPink},
                      {elite_pack_v4, "ShopPanel_ElitePack", kPink},
                      {elite_pack_v3, "ShopPanel_ElitePack", kPink},
                      {elite_pack_v5, "ShopPanel_ElitePack", kPink},
                      {noadsv2, "ShopPanel_RemoveAds", kBlue}});
    shelves.AddCoins({{only_coins1, only_coins2, only_coins3},
                      {mini_coin_pack, small_coin_pack, medium_coin_pack, large_coin_pack, xlarge_coin_pack},
                      {coinpack1, coinpack2, coinpack3, coinpack4, coinpack5, coinpack6}});
    shelves.AddPacks(
        ShopOpenType::Boosters, "BOOSTERS",
        {{booster_bundle1, "Shop_BoosterPack1_Title", kBlue}, {booster_bundle2, "Shop_BoosterPack2_Title", kPink}});
}

/// Below the top bar, which the player's money shares with the title and the way out.
void BuildShop(ShopUIControllerBase& shop, GameObject& page) {
    page.Rect().Stretch();
    page.Add<Image>(BoxStyle{.top = engine::Rgb(0x4A3196), .bottom = engine::Rgb(0x2E1D63)});
    GameObject& column = AddSafeColumn(page);
    AddLabel(column, "Title", "ShopPanel_Title", 68, {.anchor = {1, 1}, .position = {-330, -98}, .size = {300, 90}});
    Button& close = AddSquareButton(column, "CloseShopButton", "cross",
                                    {.anchor = {1, 1}, .position = {-92, -98}, .size = vec2(112)});
    close.OnClick([&shop] { shop.OnClickCloseButton(); });

    GameObject& view = AddLayer(column, "Shelves");
    // Leaves (1080 - 1000) / 2 = 40 free on either side and the height of the top bar above, so
    // the shelves never slide under the title and the closing button.
    view.Rect().Stretch((1080 - kShelfWidth) / 2, 0, (1080 - kShelfWidth) / 2, kTopHeight);
    // Fully transparent: it gives the view a surface for dragging between the cards without hiding
    // the page.
    view.Add<Image>(BoxStyle{.top = vec4(0), .bottom = vec4(0)});
    // Has to come before FillShelves, which hangs the shelves under it. Anchor and pivot are the
    // top left corner, so the content grows downwards from its height of 0.
    shop.ContentRectTransform =
        &AddObject(view, "Content", {.anchor = {0, 1}, .size = {kShelfWidth, 0}, .pivot = {0, 1}});
    FillShelves(shop);
    // The last shelf can be pulled up from behind a banner.
    AddObject(*shop.ContentRectTransform, "End", {.size = {kShelfWidth, services::kBannerHeight}});
    shop.ContentRectTransform->Add<Stack>(36.0f, 10.0f);
    shop.ScrollRect = &view.Add<ScrollView>();
    shop.ScrollRect->Bind(shop.ContentRectTransform);
}

// Both kinds of shop share the canvas, the hidden screen and the page; they differ in the class
// and in the objects handed to it. The remote value is read once, here, so a later change doesn't
// swap a screen already built.
void AddShopScreen(ShopController& shops) {
    GameObject& canvas = AddCanvas("ShopCanvas", kShopOrder);
    GameObject& screen = AddLayer(canvas, "Shop");
    screen.SetActive(false);
    screen.Add<QuietScreen>(QuietScreen::Kind::Sells);
    GameObject& frame = AddLayer(screen, "Frame");
    GameObject& page = AddLayer(frame, "Page");
    if (Remote().HomePageActive) {
        auto& shop = screen.Add<ShopUIControllerFullPage>();
        shop.frame = &frame;
        shop.page = &page;
        shop.footerHeight = kFooterHeight;
        shops.SelectedShop = &shop;
    } else {
        auto& shop = screen.Add<ShopUIController>();
        shop.popUpBackground = &page;
        // Looked up by name, as in AddShop, so the name has to change in both places together with
        // the button's own.
        shop.ShopPanelOpenButton = GamePlayUIController::Instance()->Object().Find("ShopButton");
        shops.SelectedShop = &shop;
    }
    // SelectedShop has been set in either branch by now, so from here on the kind of shop no
    // longer matters.
    shops.SelectedShop->canvas = canvas.Get<Canvas>();
    BuildShop(*shops.SelectedShop, page);
}

void AddLoading() {
    GameObject& shade = AddLayer(AddCanvas("ShopLoadingCanvas", kLoadingOrder), "ShopLoading");
    shade.SetActive(false);
    // Equal colours at top and bottom make an even shade, which lets the screens below show
    // through.
    shade.Add<Image>(BoxStyle{.top = engine::Rgb(0x120735, 0.72f), .bottom = engine::Rgb(0x120735, 0.72f)});
    shade.Add<ShopLoading>();
    AddIcon(shade, "coin", {.position = {0, 60}, .size = vec2(180)}).Object().Add<Loading>().Rainbow = false;
    AddLabel(shade, "Text", "ShopPanel_Loading", 60, {.position = {0, -90}, .size = {800, 80}});
}

// Both handlers keep references to controllers on the "ShopOffers" object, so that object has to
// outlast the buttons of the main page.
void AddHomeButtons(MainPageNoAdsUIController& noAds, HotDealController& deals) {
    auto& page = *MainPageUIController::Instance();
    HomeButton offer = page.AddButton(Side::Left, "HomeNoAdsButton", "", "");
    AddNoAdsSign(offer.button->Object(), {.size = vec2(94)});
    offer.button->OnClick([&noAds] { noAds.OnClickNoAdsButton(); });
    // The parent is stored instead of the button, so switching it off takes along whatever else
    // hangs there.
    noAds.button = offer.button->Object().Parent();
    noAds.caption = offer.caption;

    HomeButton deal = page.AddButton(Side::Left, "HomeHotDealsButton", "price-tag", "");
    deal.button->OnClick([&deals] { deals.OfferHotDeal(true); });
    page.HotDealsButton = deal.button->Object().Parent();
    deals.Buttons.push_back({page.HotDealsButton, deal.caption});
}

// The table's counterpart of the button on the main page. Both are entered in the same Buttons
// list, each with its own label, so one controller can serve the two.
void AddHotDealsButton(HotDealController& deals) {
    GameObject& entries = *GamePlayUIController::Instance()->Entries;
    Button& button = AddSquareButton(entries, "HotDealsButton", "price-tag", {.size = vec2(TableEntries::kSize)});
    button.OnClick([&deals] { deals.OfferHotDeal(true); });
    Label& time =
        AddLabel(button.Object(), "Time", "", 28, {.anchor = {0.5f, 0}, .position = {0, -20}, .size = {150, 36}});
    // Starts hidden; the entry added next gives the controller the object to show and the label
    // for the time.
    button.Object().SetActive(false);
    deals.Buttons.push_back({&button.Object(), &time});
}

}  // namespace

void AddShop() {
    // Takes away only the button at the table. The shop, its messages and the offers are still
    // built, so code that relies on them finds them either way.
    if (!Remote().ShopActive) GamePlayUIController::Instance()->Object().Find("ShopButton")->SetActive(false);
    IAPManager::AddOnce();
    AddObject<IAPPurchaseTracking>("IAPPurchaseTracking");
    AddShopScreen(GameObject::Create("ShopController").Add<ShopController>());
    AddStoreMessages(AddCanvas("StoreMessages", kMessagesOrder));
    AddLoading();
    GameObject::Create("ShopOffers", nullptr, [](GameObject& object) {
        object.Add<RemoveAdsLimitedOffer>();
        // Offers of one moment are shown in this order.
        object.Add<StarterBundleController>();
        object.Add<ShopOfferController>();
        // The controller comes before the buttons, whose handlers keep a reference to it.
        auto& deals = object.Add<HotDealController>();
        AddHomeButtons(object.Add<MainPageNoAdsUIController>(), deals);
        AddHotDealsButton(deals);
    });
}

}  // namespace game
