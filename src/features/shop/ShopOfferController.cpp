/*
 * Leads the game's events to the selected shop or to a popup for a game without ads, and makes one
 * unasked offer shortly after the start. Requests from the player open the shop directly with a
 * reason and a section. Unasked offers go through UIShowController, which gets them all with the
 * same priority. Nothing is subscribed when the remote values switch the shop off, but the offer
 * at the start doesn't depend on that switch.
 */
#include "features/shop/ShopOfferController.h"

#include "core/CurrentGame.h"
#include "core/GameStateManager.h"
#include "core/GlobalVariables.h"
#include "core/events/FeatureEvents.h"
#include "core/events/GameEvents.h"
#include "core/remote/RemoteConfigData.h"
#include "features/competitions/RaceEndPanelUIController.h"
#include "features/competitions/RacePanelUIController.h"
#include "features/competitions/RaceStartPanelUIController.h"
#include "features/shop/IAPManager.h"
#include "features/shop/RemoveAdsLimitedOffer.h"
#include "features/shop/RemoveAdsLimitedOfferUI.h"
#include "features/shop/RemoveAdsUI.h"
#include "features/shop/ShopController.h"
#include "features/tutorial/TutorialController.h"
#include "kit/UIShowController.h"

namespace game {

namespace {

constexpr int kPriority = 4;

// Needs a ShopController whose SelectedShop is set.
ShopUIControllerBase& Shop() { return *ShopController::Instance()->SelectedShop; }
bool IsIn(GameStates state) { return GameStateManager::Instance()->CheckGameState(state); }

bool IsRacePanelOpen() {
    // A panel that doesn't exist counts as closed.
    const auto isOpen = [](const CanvasPanelBase* panel) { return panel && panel->Object().ActiveInHierarchy(); };
    return isOpen(RaceStartPanelUIController::Instance()) || isOpen(RaceEndPanelUIController::Instance()) ||
           isOpen(RacePanelUIController::Instance());
}

}  // namespace

// The one list for both subscribing and unsubscribing, so that the two can't drift apart. The
// visitor has to be generic, because the events and the handlers' parameters differ in type.
template <class Visit>
void ShopOfferController::ForEachSubscription(Visit visit) {
    using Me = ShopOfferController;
    visit(EventTypes::NOT_ENOUGH_MONEY_TO_OPEN_NEW_SLOT, &Me::OnNotEnoughMoneyForSlot);
    visit(EventTypes::SHOP_BUTTON_CLICKED, &Me::OnShopAsked);
    visit(EventTypes::RESOURCE_CLICKED, &Me::OnShopAsked);
    visit(EventTypesBooster::BOOSTER_NOT_ENOUGH_MONEY, &Me::OnNotEnoughMoneyForBooster);
    visit(EventTypes::PLAYON, &Me::OnPlayOn);
    visit(EventTypes::NotEnoughMoneyForHeart, &Me::OnNotEnoughMoneyForHeart);
    visit(EventTypes::NoAdsButtonClicked, &Me::OnNoAdsButtonClicked);
    visit(EventTypesChallengeMode::CHALLENGE_CHALLENGEBUNDLE_OFFERED, &Me::OnChallengeBundleOffered);
    visit(EventTypes::INTERSTITIAL, &Me::OnInterstitial);
}

void ShopOfferController::OnEnabled() {
    if (Remote().ShopActive) ForEachSubscription([this](auto event, auto method) { Subscribe(event, this, method); });
}

void ShopOfferController::OnDisabled() {
    _shopPanelOfferTween.Kill();
    // Doesn't ask for ShopActive, so earlier subscriptions go even if the remote value has changed
    // since.
    ForEachSubscription([this](auto event, auto method) { Unsubscribe(event, this, method); });
}

void ShopOfferController::OnFirstFrame() {
    // Only a fresh start gets the offer, not a restart.
    if (GlobalVariables::IsRestarted) return;
    _shopPanelOfferTween = Tween::DelayedCall(3, [this] { ShopLandingAtNewSessionOfferShop(); }).BelongsTo(*this);
}

bool ShopOfferController::MayOffer() {
    auto* tutorial = TutorialController::Instance();
    // Without a tutorial controller the answer is no, as if the tutorial weren't completed.
    return !IsIn(GameStates::TABLE_CHANGING) && !IsIn(GameStates::CHALLENGE_MODE) && tutorial &&
           tutorial->IsTutorialCompleted();
}

void ShopOfferController::ShopLandingAtNewSessionOfferShop() {
    if (!MayOffer() || !Remote().ShopLandingAtNewSession || IsRacePanelOpen()) return;
    // Who still has ads is offered the popup; the shop itself is for those who have bought them
    // off.
    if (!IAPManager::Instance()->IsNoAdsBought()) return OfferRemoveAds(false);
    // Kept as an action because the shop is only queued at this point, and its reason and position
    // belong to the moment when it shows.
    Shop().OnShowAction = [] {
        Shop().SetShopOpenFrom(ShopOpenFrom::ShopOffer);
        Shop().SetSliderPosition(ShopOpenType::Normal);
        Raise(EventTypes::SHOP_OFFERED);
    };
    UIShowController::Instance()->AddOfferForMoney(&Shop(), kPriority, false);
}

void ShopOfferController::OfferRemoveAds(bool forceShow) {
    // The price is read when the popup is queued, and picks one of two popups whose Sells never
    // agree on an offer.
    const bool isFullPrice = RemoveAdsLimitedOffer::Instance()->OfferType() == NoAdsOfferType::NoAds;
    IUIShowItem* popup = RemoveAdsUI::Instance();
    if (!isFullPrice) popup = RemoveAdsLimitedOfferUI::Instance();
    UIShowController::Instance()->AddOfferForMoney(popup, kPriority, forceShow);
}

void ShopOfferController::OnNotEnoughMoneyForSlot(const OpenShopEParams& wish) {
    // A refused request is dropped, not kept for later.
    if (MayOffer()) Shop().Open(wish.ShopOpenFrom, wish.ShopOpenType);
}

void ShopOfferController::OnShopAsked(const OpenShopEParams& wish) {
    // The player asked for this, so unlike MayOffer it works during the tutorial and in challenges
    // too.
    if (!IsIn(GameStates::TABLE_CHANGING)) Shop().Open(wish.ShopOpenFrom, wish.ShopOpenType);
}

void ShopOfferController::OnNotEnoughMoneyForBooster(const BoostersCustomParameters& booster) {
    // Relies on the rent reasons in ShopOpenFrom following the order of BoosterTypes up to HAMMER.
    // A booster with the value 0 gives NotEnoughMoneyForRent itself, one with the value 2 the
    // second reason after it. Boosters behind HAMMER have no reason of their own and get None,
    // which doesn't lift the shop above other panels.
    const int reason = static_cast<int>(ShopOpenFrom::NotEnoughMoneyForRent) + static_cast<int>(booster.BoosterType);
    const bool isKnown = booster.BoosterType <= BoosterTypes::HAMMER;
    Shop().Open(isKnown ? static_cast<ShopOpenFrom>(reason) : ShopOpenFrom::None, ShopOpenType::Coins);
}

void ShopOfferController::OnPlayOn(const PlayOnEventParameters& playOn) {
    if (playOn.PlayOnType == PlayOnTypes::NotEnoughMoney)
        Shop().Open(ShopOpenFrom::NotEnoughMoneyForPlayOn, ShopOpenType::Coins);
}

void ShopOfferController::OnNotEnoughMoneyForHeart() {
    Shop().Open(ShopOpenFrom::NotEnoughMoneyForHeart, ShopOpenType::Coins);
}

void ShopOfferController::OnNoAdsButtonClicked() {
    const bool isDiscounted = RemoveAdsLimitedOffer::Instance()->OfferType() != NoAdsOfferType::NoAds;
    // The remote NoAdsOfferType is a number that switches this popup on, not the enum of the same
    // name. At the full price the button leads to the shop instead.
    if (Remote().NoAdsOfferType != 0 && isDiscounted)
        OfferRemoveAds(true);
    else
        Shop().Open(ShopOpenFrom::NoAds, ShopOpenType::Normal);
}

// Hands the shop its present reason again, so a shop that is already open keeps it.
void ShopOfferController::OnChallengeBundleOffered() { Shop().Open(Shop().shopOpenFrom, ShopOpenType::Coins); }

void ShopOfferController::OnInterstitial(const InterstitialEventParameters& interstitial) {
    // What happens is up to the shop: the base class ignores it, ShopUIController pulses its
    // button.
    Shop().ShopOpenButtonBlink(interstitial);
}

}  // namespace game
