/*
 * Builds the popups that sell something and the two messages of the store. The builders start from
 * the common parts of BuildPanel, add what their panel needs and hand it the objects to fill in
 * later. Offers tie a button or a card to a product, while the messages have a button that just
 * closes them. AddOffer marks the selling panels with a QuietScreen before it runs their builder.
 * The two public functions each fill the canvas they are given.
 */
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "features/shop/HotDealUI.h"
#include "features/shop/IAPMessagePanel.h"
#include "features/shop/RemoveAdsLimitedOfferUI.h"
#include "features/shop/RemoveAdsUI.h"
#include "features/shop/StarterBundleUIController.h"
#include "kit/pieces/PanelFrame.h"
#include "reports/ads/QuietScreen.h"
#include "scenes/AddPanel.h"
#include "scenes/PackLook.h"
#include "scenes/Shop.h"

namespace game {

namespace {

using namespace kit;

// Makes the pill with its stopwatch and an empty label; the caller has to keep the returned timer,
// through which the time is set. The label is shifted to the right to clear the icon: in a pill
// 300 wide it is 210 wide and starts 71 from the left edge, while the icon ends at 68.
TimerUI& AddTimer(GameObject& parent, const Place& place) {
    Image& pill = AddBox(parent, "Timer", HollowShape(), place);
    auto& timer = pill.Object().Add<TimerUI>();
    AddIcon(pill.Object(), "stopwatch", {.anchor = {0, 0.5f}, .position = {42, 1}, .size = vec2(52)});
    timer.counterText =
        &AddLabel(pill.Object(), "Time", "", 40, {.position = {26, 1}, .size = place.size - vec2(90, 12)});
    return timer;
}

// What both offers without ads have in common. The button gets a name but no product: the caller
// must pass the returned parts to SellBy, and until then the button shows just "..." and sells
// nothing.
PanelParts BuildRemoveAds(RemoveAdsPopup& panel, const char* title, const char* buttonName) {
    PanelParts parts = BuildPanel(panel, {.title = title,
                                          .picture = "video",
                                          .sentence = "NoAds_Offer_Description",
                                          .buttonName = buttonName,
                                          .buttonText = "...",
                                          .linkName = "NoThanksButton",
                                          .linkText = "RaceStart_NoThanks",
                                          .height = 1060});
    // The sign takes the place of the picture in the same frame, so the picture is switched off
    // and the frame kept.
    parts.picture->Object().SetActive(false);
    AddNoAdsSign(*parts.pictureFrame, {.position = {0, 20}, .size = vec2(290)});
    panel.noThanksTransform = &parts.link->Object();
    panel.closeButtonTransform = parts.closeButton->Object().Parent();
    parts.link->OnClick([&panel] { panel.OnClickNoThanksButton(); });
    return parts;
}

// The offer without a time limit. It doesn't keep the item that SellBy returns, as nothing else on
// this panel refers to it.
void BuildRemoveAdsUI(RemoveAdsUI& panel) {
    PanelParts parts = BuildRemoveAds(panel, "NoAds_Offer_Title", "BuyNoAdsButton");
    SellBy(*parts.body, IAPProductType::noadsv2, *parts.button);
}

// Sells a different product from the plain offer and keeps the item, the timer, the discount and
// the old price in the panel. Both texts start empty and are to be filled through these
// references.
void BuildLimitedOfferUI(RemoveAdsLimitedOfferUI& panel) {
    PanelParts parts = BuildRemoveAds(panel, "NoAds_Offer_One_Time_Offer", "BuyLimitedNoAdsButton");
    panel.IAPUIItem = &SellBy(*parts.body, IAPProductType::noadsv2d1, *parts.button);
    GameObject& frame = *parts.pictureFrame;
    panel.timerUI = &AddTimer(frame, {.anchor = {0.5f, 0}, .position = {0, 50}, .size = {300, 68}});
    Image& badge =
        AddBox(frame, "Discount", RoundShape(0xEC4257), {.anchor = {1, 1}, .position = {-96, -96}, .size = vec2(180)});
    panel.DiscountText = &AddLabel(badge.Object(), "Text", "", 52, {.size = {150, 130}});
    // The holder keeps price and line together, so moving it moves both.
    GameObject& old = AddObject(frame, "OldPrice", {.anchor = {0, 1}, .position = {120, -74}, .size = {180, 60}});
    panel.PriceOldText = &AddLabel(old, "Text", "", 52, {.size = {180, 60}});
    panel.PriceOldText->SetColor(engine::Rgb(0xDCD0FF));
    // Added after the price, so it is drawn across it and strikes it out. A radius of 4, half the
    // height, rounds its ends.
    AddBox(old, "Line", {.top = engine::Rgb(0xEC4257), .bottom = engine::Rgb(0xEC4257), .radius = 4},
           {.size = {176, 8}});
}

// Puts six packs on four places. The versions of the large pack share place 2 and those of the
// whole bundle place 3, one exactly over the other, so only one of each pair may be visible at a
// time.
void BuildStarterBundle(StarterBundleUIController& panel) {
    PanelParts parts = BuildPanel(panel, {.title = "STARTER BUNDLE", .height = 1290});
    struct {
        // A reference to the panel's own field, so filling in the item below writes straight into
        // the panel, even though the table is const.
        Ref<IAPUIItem>& item;
        IAPProductType product;
        const char* title;
        int place;
    } const packs[] = {
        {panel.starterBundle1Pack1, IAPProductType::starter_bundle1_pack1, "SMALL", 0},
        {panel.starterBundle1Pack2, IAPProductType::starter_bundle1_pack2, "MEDIUM", 1},
        {panel.starterBundle1Pack3, IAPProductType::starter_bundle1_pack3, "LARGE", 2},
        {panel.starterBundle1Pack3V2, IAPProductType::starter_bundle1_pack3v2, "LARGE", 2},
        {panel.starterBundle1all, IAPProductType::starter_bundle1_all, "ALL IN ONE", 3},
        {panel.starterBundle1allV2, IAPProductType::starter_bundle1_allv2, "ALL IN ONE", 3},
    };
    for (const auto& pack : packs) {
        // Cards 272 high at steps of 294 leave gaps of 22. Place 2 is centred at -226 - 588 =
        // -814, and the card at place 3 ends at -1244, inside the panel's height of 1290.
        const Place place{
            .anchor = {0.5f, 1}, .position = {0, -226 - 294.0f * static_cast<float>(pack.place)}, .size = {816, 272}};
        pack.item = &AddPackCard(*parts.body, pack.product, pack.title, pack.place == 3 ? 0xE08A12 : 0x4B63D8, place);
    }
}

// A template because the hot deals are separate classes: a panel fits if BuildPanel takes it and
// it has IAPUIItem, TimerUI and OnClickCloseButton. The product decides the contents, the name of
// the button and what it sells.
template <class Panel>
void BuildHotDeal(Panel& panel, IAPProductType product) {
    PanelParts parts = BuildPanel(panel, {.title = "HOT DEAL",
                                          .picture = "price-tag",
                                          .buttonName = "Buy_" + std::string(EnumName(product)),
                                          .buttonText = "...",
                                          .linkName = "NoThanksButton",
                                          .linkText = "RaceStart_NoThanks",
                                          .height = 1040});
    GameObject& frame = *parts.pictureFrame;
    // Smaller and higher than usual, to make room for the contents. Measured from the frame's
    // middle, the icon ends at 180 - 85 = 95 and the contents begin at -18 + 115 = 97.
    parts.picture->Object().Rect().SetSizeDelta(vec2(170));
    parts.picture->Object().Rect().SetAnchoredPosition({0, 180});
    GameObject& contents = AddPackContents(frame, product, {.position = {0, -18}, .size = {720, 230}});
    panel.IAPUIItem = &SellBy(*parts.body, product, *parts.button);
    panel.IAPUIItem->SpawnTransform = &contents;
    panel.TimerUI = &AddTimer(frame, {.anchor = {0.5f, 0}, .position = {0, 62}, .size = {300, 68}});
    parts.link->OnClick([&panel] { panel.OnClickCloseButton(); });
}

void BuildFailPanel(IapFailUI& panel) {
    PanelParts parts = BuildPanel(panel, {.title = "PURCHASE FAILED",
                                          .picture = "warning",
                                          .sentence = "You have not been charged.",
                                          .buttonName = "PurchaseFailedButton",
                                          .buttonText = "OK"});
    // Shrunk and raised for the line with the product's name, which takes up 22 to 86 above the
    // frame's lower edge.
    parts.picture->Object().Rect().SetSizeDelta(vec2(200));
    parts.picture->Object().Rect().SetAnchoredPosition({0, 36});
    panel.productNameText = &AddLabel(*parts.pictureFrame, "Product", "", 48,
                                      {.anchor = {0.5f, 0}, .position = {0, 54}, .size = {700, 64}});
    parts.button->OnClick([&panel] { panel.OnClickCloseButton(); });
}

// The text is fixed, so the panel gets no labels to fill, unlike the one for a failed purchase.
void BuildNoInternetPanel(IAPNoInternetConnectionUI& panel) {
    PanelParts parts = BuildPanel(panel, {.title = "NO INTERNET",
                                          .picture = "warning",
                                          .sentence = "Check your connection and try again!",
                                          .buttonName = "NoInternetButton",
                                          .buttonText = "OK"});
    parts.button->OnClick([&panel] { panel.OnClickCloseButton(); });
}

// Takes a plain function or a generic lambda as the builder. The inner lambda refers to this
// function's own copy of it, so AddPanel has to run it before returning. The word "template" is
// required, since the type of the panel depends on a template parameter and "Add<" would otherwise
// be read as a comparison.
template <class Panel, class Build>
void AddOffer(GameObject& canvas, const char* name, Build build) {
    AddPanel<Panel>(canvas, name, [&](Panel& panel) {
        panel.Object().template Add<QuietScreen>(QuietScreen::Kind::Sells);
        build(panel);
    });
}

}  // namespace

void AddShopPopups(GameObject& canvas) {
    AddOffer<RemoveAdsUI>(canvas, "RemoveAdsUI", BuildRemoveAdsUI);
    AddOffer<RemoveAdsLimitedOfferUI>(canvas, "RemoveAdsLimitedOfferUI", BuildLimitedOfferUI);
    AddOffer<StarterBundleUIController>(canvas, "StarterBundleUI", BuildStarterBundle);
    // The lambda adds the product to the builder's arguments, which binds this panel class to one
    // pack; a further deal needs a class and a product of its own.
    AddOffer<HotDeal1Pack1UI>(canvas, "HotDeal1Pack1UI",
                              [](auto& panel) { BuildHotDeal(panel, IAPProductType::hotdeal1_pack1); });
    AddOffer<HotDeal1Pack2UI>(canvas, "HotDeal1Pack2UI",
                              [](auto& panel) { BuildHotDeal(panel, IAPProductType::hotdeal1_pack2); });
    AddOffer<HotDeal1Pack3UI>(canvas, "HotDeal1Pack3UI",
                              [](auto& panel) { BuildHotDeal(panel, IAPProductType::hotdeal1_pack3); });
}

// Uses AddPanel directly, without the mark of a selling screen, because these panels only tell the
// player something.
void AddStoreMessages(GameObject& canvas) {
    AddPanel<IapFailUI>(canvas, "IapFailUI", BuildFailPanel);
    AddPanel<IAPNoInternetConnectionUI>(canvas, "IAPNoInternetConnectionUI", BuildNoInternetPanel);
}

}  // namespace game
