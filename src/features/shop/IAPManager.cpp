/*
 * Carries purchases between the game and the store. The first frame hands the catalogue to the
 * store, whose answers come back through the listener methods; until it has reported success,
 * `Buy` only shows a failure and prices stay empty. `Buy` raises the shade and passes the order
 * on, then `OnPurchased` grants, records and saves it, or `OnPurchaseFailed` reports it. Both
 * lower the shade again when they are done. Results go out as events, which buttons and offers
 * listen to.
 */
#include "features/shop/IAPManager.h"

#include <algorithm>

#include "core/CustomLogger.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/PlayerPrefManager.h"
#include "core/SaveLoadController.h"
#include "core/events/FeatureEvents.h"
#include "engine/Saving.h"
#include "features/shop/IAPCatalogue.h"
#include "features/shop/IAPMessagePanel.h"
#include "features/shop/IAPPackValidation.h"
#include "features/shop/IAPProcessor.h"
#include "features/shop/IAPPurchaseTracking.h"
#include "features/shop/ShopLoading.h"
#include "reports/analytics/FireBaseCustomEvent.h"
#include "services/Services.h"

namespace game {

namespace {

using services::StoreProduct;

services::Store& TheStore() { return *services::Services::Current().store; }

// Null both for a kind that is no longer in the catalogue and for one the store doesn't know.
const StoreProduct* FindInStore(IAPProductType productType) {
    const IAPProductData* data = IAPCatalogue::Get().Find(productType);
    return data ? TheStore().Find(data->ProductID()) : nullptr;
}

// The result is the event's key as well as part of its parameters, so a listener to several
// results can tell them apart.
void Tell(IAPResultType result, IAPProductType productType, const StoreProduct* product) {
    IAPPurchaseEventParameters purchase;
    purchase.IAPResultType = result;
    purchase.IAPProductType = productType;
    // The event gets its own copy, so a listener may keep it after the store's object is gone.
    if (product) purchase.Product = std::make_shared<const StoreProduct>(*product);
    Raise(result, purchase);
}

}  // namespace

void IAPManager::AddOnce() {
    if (!Instance()) GameObject::Create("IAPManager").Add<IAPManager>();
}

void IAPManager::OnFirstFrame() {
    Raise(IAPEventTypes::IAPProductsInitialized);
    InitializePurchasing();
}

void IAPManager::InitializePurchasing() {
    std::vector<StoreProduct> catalogue;
    for (const IAPProductData& data : IAPCatalogue::Get().Products()) {
        StoreProduct& product = catalogue.emplace_back();
        product.id = data.ProductID();
        product.isConsumable = data.isConsumable;
        product.title = data.title;
        // A float price isn't exact as a double: 4.99f becomes about 4.98999977. Rounding to whole
        // cents, 499, and dividing again gives the double nearest to 4.99.
        product.price = std::round(static_cast<double>(data.price) * 100) / 100;
    }
    TheStore().Initialize(std::move(catalogue), this);
}

void IAPManager::OnStoreInitialized() {
    CustomLogger::Log("In-App Purchasing successfully initialized", CustomLogger::Green);
    // Must come before the events: their listeners ask for prices and receipts at once, and both
    // are withheld until this is set.
    _isInitialized = true;
    Raise(IAPEventTypes::IAPSystemInitialized);
    Raise(IAPEventTypes::IAPPricesUpdated);
}

void IAPManager::OnStoreInitializeFailed(const std::string& reason, const std::string& message) {
    CustomLogger::Log("Purchasing failed to initialize. Reason: " + reason + ". More details: " + message,
                      CustomLogger::Red);
    // Tries again half a second after each failure, without a limit, and builds the list anew each
    // time.
    CallLater(0.5f, [this] { InitializePurchasing(); });
}

void IAPManager::Buy(IAPProductType productType) {
    const std::string name(EnumName(productType));
    // Checked before the store's state, so a player who is offline hears about the connection and
    // not about a failed purchase.
    if (!services::Services::Current().device.hasInternet) {
        if (auto* panel = IAPNoInternetConnectionUI::Instance()) panel->ChangeActivation(true);
        return;
    }
    // A retired kind has no data here. The failure panel then shows the enum's name, since there
    // is no title.
    const IAPProductData* data = IAPCatalogue::Get().Find(productType);
    if (!_isInitialized || !data) {
        CustomLogger::Log(
            (data ? "Store is not initialized. Product Type: " : "Product data not found for product type: ") + name,
            CustomLogger::Red);
        if (auto* panel = IapFailUI::Instance()) panel->Show(data ? data->title : name);
        return;
    }
    // The shade is up as long as a purchase is on its way, whatever was tapped twice.
    if (_longestWait.IsActive()) return;
    ShowLoading(true);
    // The product may be null here; the event then carries only the kind.
    Tell(IAPResultType::PURCHASE, productType, TheStore().Find(data->ProductID()));
    TheStore().Buy(data->ProductID());
}

void IAPManager::Restore() {
    if (!_isInitialized) return CustomLogger::Log("Restore Failed with error: no store", CustomLogger::Red);
    // Called for its side effect: it brings the saved no-ads flag in line with the store's
    // receipts.
    IsNoAdsBought();
    GlobalVariables::GameData->Settings.IsRestoredProducts = true;
    CustomLogger::Log("Restore Successful", CustomLogger::Blue);
}

// Returns true when the payment is dealt with. False comes before anything is granted or noted, so
// the same payment can be taken up later without giving anything twice.
bool IAPManager::OnPurchased(const StoreProduct& product) {
    const IAPProductData* data = IAPCatalogue::Get().GetProductDataFromID(product.id);
    if (data) {
        auto* purchases = IAPPurchaseTracking::Instance();
        // Granting needs the loaded save, to hold both the goods and the note of the transaction.
        if (!purchases || !purchases->IsReady() || !SaveLoadController::Instance()) return false;
        // Made before either kind of grant, because its constructor notes the piggy bank's money,
        // which `Grant` sets to 0.
        const IAPProcessor processor(*data);
        // A transaction that was noted before comes again. Consumables are not given a second
        // time, the purchase isn't counted again, and no success event is raised.
        if (purchases->IsGranted(product.transactionId)) {
            processor.GrantWhatLasts();
            Saving::Now();
        } else {
            processor.Grant();
            GetSetPlayerDataValues::SetIAP_Count(GetSetPlayerDataValues::GetIAP_Count() + 1);
            // This note is what `IsGranted` looks for. It has to be made before the save below, or
            // a repeated delivery after a restart would grant the whole pack again.
            purchases->AddIAPPlayerData(
                {product.id, data->product, data->ProductType(), data->price, product.transactionId});
            // The purchase is the player's already; what else hangs on it may fail.
            Contained("what follows the purchase", [&] { processor.Celebrate(); });
            // The pack, with the way on from a stuck board, and the note that it was given reach the disk together, before
            // the store forgets the payment.
            Saving::Now();
            // From here on everything is already on disk. Each step is contained separately, so
            // that a failure in one doesn't keep the others from running.
            Contained("reporting the purchase", [&] { processor.SendIAPurchaseEvent(product); });
            Contained("telling of the purchase",
                      [&] { Tell(IAPResultType::PURCHASE_SUCCEED, data->product, &product); });
            Contained("reporting the purchase", [] { FireBaseCustomEvent::Send("custom_in_app_purchase"); });
        }
    }
    CustomLogger::Log("Purchase Complete - Product: " + product.id, CustomLogger::Green);
    ShowLoading(false);
    return true;
}

void IAPManager::OnPurchaseFailed(const StoreProduct& product, services::PurchaseFailure reason) {
    // Lowered first, so that the early return for an unknown product can't leave the shade up.
    ShowLoading(false);
    const IAPProductData* data = IAPCatalogue::Get().GetProductDataFromID(product.id);
    if (!data) return;
    Tell(IAPResultType::PURCHASE_FAILED, data->product, &product);
    Log(LogKind::Info,
        "Purchase failed - Product: '" + product.id + "', PurchaseFailureReason: " + std::string(EnumName(reason)));
    if (auto* panel = IapFailUI::Instance())
        panel->Show(product.title);
    else
        CustomLogger::Log("IAP Fail Screen is not found.", CustomLogger::Red);
}

void IAPManager::ShowLoading(bool value) {
    // A store that never answers must not lock the player out. Its purchase still counts whenever it comes.
    constexpr float kLongestWait = 30;
    // Ends the wait of an earlier purchase, which could otherwise lower the shade in the middle of
    // a later one. `Buy` also takes an active wait as the sign that a purchase is running, so
    // killing it opens the way for the next.
    _longestWait.Kill();
    // Runs unscaled, so a paused or slowed game doesn't stretch the 30 seconds.
    if (value)
        _longestWait = Tween::DelayedCall(kLongestWait, [this] { ShowLoading(false); }).Unscaled().BelongsTo(*this);
    if (auto* shade = ShopLoading::Instance()) shade->Object().SetActive(value);
}

const StoreProduct* IAPManager::GetProductFromIAPProductType(IAPProductType productType) const {
    return _isInitialized ? FindInStore(productType) : nullptr;
}

std::string IAPManager::GetPriceText(IAPProductType productType) const {
    const StoreProduct* product = GetProductFromIAPProductType(productType);
    return product ? product->priceText : "";
}

bool IAPManager::HasPurchasedProduct(IAPProductType productType) const {
    const StoreProduct* product = GetProductFromIAPProductType(productType);
    return product && product->hasReceipt;
}

// Refreshes the saved flag from the store where possible, then answers through
// `PlayerPrefManager`. It writes a preference, so it is more than a query.
bool IAPManager::IsNoAdsBought() {
    bool isKnown = false, isOwned = false;
    for (const IAPProductData& data : IAPCatalogue::Get().Products()) {
        if (!IAPPackValidation::IsPermanentNoAdsProduct(data.product)) continue;
        isKnown |= GetProductFromIAPProductType(data.product) != nullptr;
        isOwned |= HasPurchasedProduct(data.product);
    }
    // Written only if the store knows at least one such product. Before it is initialized,
    // `isOwned` is false merely for lack of an answer, and writing it would take the removal of
    // ads from a player who paid. With two known products and one receipt, 1 is written.
    if (isKnown) Preferences::SetInt("Qvt_Version", isOwned);
    return PlayerPrefManager::NoAdsBought();
}

}  // namespace game
