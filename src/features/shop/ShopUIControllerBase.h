#pragma once

#include <map>
#include <vector>

#include "core/Enumerations.h"
#include "kit/QueuedPanel.h"

namespace engine {
class Canvas;
class ScrollView;
}  // namespace engine

namespace game {

struct IAPPurchaseEventParameters;
struct InterstitialEventParameters;
class IAPUIItem;
class ShopShelf;

/// The shop: shelves of packs on a long page.
class ShopUIControllerBase : public QueuedPanel {
public:
    using QueuedPanel::QueuedPanel;

    /// Every pack of the screen. Which of them show follows from the remote values and from what the player owns.
    std::vector<Ref<IAPUIItem>> IAPUIItems;
    /// The headings of the shelves, which the shop scrolls to.
    std::map<ShopOpenType, Ref<GameObject>> FocusPoints;
    /// Shelves without any pack to show are hidden.
    std::vector<Ref<ShopShelf>> Shelves;
    Ref<ScrollView> ScrollRect;
    Ref<GameObject> ContentRectTransform;
    Ref<Canvas> canvas;

    /// Why the shop was opened; `None` while it's closed.
    ShopOpenFrom shopOpenFrom = ShopOpenFrom::None;

    /// Opens the shop at a shelf.
    void Open(ShopOpenFrom from, ShopOpenType section);
    /// Also lifts the shop above the panel that it was opened from.
    void SetShopOpenFrom(ShopOpenFrom from);
    void SetSliderPosition(ShopOpenType type);
    virtual void OverrideCanvas(bool value);

    /// Draws attention to the shop after an interstitial, and now and then opens it or offers a game without them.
    virtual void ShopOpenButtonBlink(const InterstitialEventParameters&) {}

    void OnEnabled() override;
    void OnDisabled() override;
    void OnClickCloseButton() override;

protected:
    virtual bool IsFullPage() const = 0;

private:
    void OnPurchaseSucceed(const IAPPurchaseEventParameters& purchase);
    void CheckNoAds(bool ownsNoAds);

    Tween _scrolling;
};

}  // namespace game
