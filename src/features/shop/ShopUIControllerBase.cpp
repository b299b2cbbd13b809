/*
 * Runs what both shop screens share: choosing the packs, laying out the shelves, scrolling to a
 * section and moving the canvas in front of other panels. Each time the shop is enabled, the packs
 * are chosen anew from the remote values and ownership. Open activates the shop, records the
 * reason and then scrolls, while OnDisabled takes the reason, the canvas order and the scroll
 * position back.
 */
#include "features/shop/ShopUIControllerBase.h"

#include <set>

#include "core/CurrentGame.h"
#include "core/events/FeatureEvents.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/ScrollView.h"
#include "features/shop/IAPManager.h"
#include "features/shop/IAPPackValidation.h"
#include "features/shop/IAPUIItem.h"
#include "features/shop/ShopRules.h"
#include "features/shop/ShopShelf.h"
#include "kit/pieces/Row.h"
#include "table/flow/ResourcePanelUI.h"

namespace game {

namespace {

// Below the popups, and above them but below flying icons. The player's money stays in front of both.
constexpr int kInitialCanvasOrder = 4, kOverridedCanvasOrder = 12;
constexpr int kInitialResourceOrder = 6;

}  // namespace

void ShopUIControllerBase::OnEnabled() {
    QueuedPanel::OnEnabled();
    Subscribe(IAPResultType::PURCHASE_SUCCEED, this, &ShopUIControllerBase::OnPurchaseSucceed);
    // Without an IAPManager the player counts as still having ads.
    CheckNoAds(IAPManager::Instance() && IAPManager::Instance()->IsNoAdsBought());
    // The shop lies over whatever screen there is, and the money that it gives should be seen.
    Raise(EventTypes::SHOP_FULLSCREEN_OPENED);
}

void ShopUIControllerBase::OnDisabled() {
    _scrolling.Kill();
    Unsubscribe(IAPResultType::PURCHASE_SUCCEED, this, &ShopUIControllerBase::OnPurchaseSucceed);
    // When the game quits or the scene unloads, the other objects may be going too, so nothing
    // more is reset or announced.
    if (IsQuitting() || Object().IsUnloading()) return;
    SetShopOpenFrom(ShopOpenFrom::None);
    // Needed besides the reset of the reason, because SetShopOpenFrom only ever lifts the canvas.
    OverrideCanvas(false);
    ScrollRect->ScrollTo(0);
    Raise(EventTypes::SHOP_FULLSCREEN_CLOSED);
    QueuedPanel::OnDisabled();
}

void ShopUIControllerBase::OnClickCloseButton() {
    Raise(EventTypes::SHOP_CLOSE_BUTTON_CLICKED);
    ChangeActivation(false);
}

void ShopUIControllerBase::Open(ShopOpenFrom from, ShopOpenType section) {
    // Comes first, since SetSliderPosition ignores headings that aren't active in the hierarchy.
    ChangeActivation(true);
    SetShopOpenFrom(from);
    SetSliderPosition(section);
}

// Relies on the order of ShopOpenFrom: whatever lies from NotEnoughMoneyForRent to
// NotEnoughMoneyForHeart lifts the shop.
void ShopUIControllerBase::SetShopOpenFrom(ShopOpenFrom from) {
    shopOpenFrom = from;
    // Whoever sells boosters, hearts or another try is a panel that stays open meanwhile.
    if (from >= ShopOpenFrom::NotEnoughMoneyForRent && from <= ShopOpenFrom::NotEnoughMoneyForHeart)
        OverrideCanvas(true);
}

void ShopUIControllerBase::OverrideCanvas(bool value) {
    canvas->SetSortingOrder(value ? kOverridedCanvasOrder : kInitialCanvasOrder);
    // The money gets 13 over a lifted shop at 12, and otherwise 6 over 4.
    if (auto* resources = ResourcePanelUI::Instance())
        resources->SetSortingOrder(value ? kOverridedCanvasOrder + 1 : kInitialResourceOrder);
}

void ShopUIControllerBase::SetSliderPosition(ShopOpenType type) {
    // A scroll still under way would pull the page off its new position.
    _scrolling.Kill();
    if (type == ShopOpenType::Normal) return ScrollRect->ScrollTo(0);
    auto found = FocusPoints.find(type);
    // The section may be missing or hidden for lack of packs; the page then stays where it is.
    if (found == FocusPoints.end() || !found->second->ActiveInHierarchy()) return;
    const UIRect& shelf = found->second->Rect();
    // The distance from the content's top to the heading's upper edge. An anchored y of -500, a
    // height of 100 and a pivot of 0.5 give 500 - 50 = 450.
    const float top = -shelf.AnchoredPosition().y - shelf.Size().y * (1 - shelf.Pivot().y);
    const float room = ContentRectTransform->Rect().Size().y - ScrollRect->Rect().Size().y;
    // With 900 of room, a top of 450 gives the share 0.5. A page that fits its view has no room,
    // which would make the division meaningless.
    const float target = room > 0 ? Clamp(top / room, 0.0f, 1.0f) : 0;
    _scrolling = Tween::Value(ScrollRect->Share(), target, 0.25f, [this](float share) { ScrollRect->ScrollTo(share); });
    _scrolling.BelongsTo(*this);
}

void ShopUIControllerBase::OnPurchaseSucceed(const IAPPurchaseEventParameters& purchase) {
    if (IAPPackValidation::IsNoAdsProduct(purchase.IAPProductType)) CheckNoAds(true);
}

void ShopUIControllerBase::CheckNoAds(bool ownsNoAds) {
    const RemoteConfigData& remote = Remote();
    const ShopSituation now{IsFullPage(), ownsNoAds, remote.NewCoinPacksActive, remote.CoinPacksType,
                            remote.NoAds30Versions};
    // Shelves are matched by parent, so a pack must be a direct child of its shelf to keep it
    // visible.
    std::set<const GameObject*> filled;
    for (const Ref<IAPUIItem>& item : IAPUIItems) {
        const bool isShown = IsPackShown(item->ProductType, now);
        item->Activation(isShown);
        if (isShown) filled.insert(item->Object().Parent());
    }
    for (const Ref<ShopShelf>& shelf : Shelves) {
        shelf->Object().SetActive(filled.contains(&shelf->Object()));
        // Comes after the packs are switched, because ShopShelf skips inactive children. The stack
        // below follows last, as it needs the new heights.
        shelf->Arrange();
    }
    ContentRectTransform->Get<kit::Stack>()->Arrange();
}

}  // namespace game
