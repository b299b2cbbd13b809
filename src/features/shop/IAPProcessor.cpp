/*
 * Turns the contents of a pack into changes of the save and preferences, and then into icons,
 * events and an analytics record. An instance serves one purchase: it is made first, `Grant` or
 * `GrantWhatLasts` follows, and the rest comes after a full grant. `Grant`, the icons and the
 * record all skip what `IsGiven` rules out, so the player sees and the analytics count what was
 * given.
 */
#include "features/shop/IAPProcessor.h"

#include <optional>

#include "core/GlobalVariables.h"
#include "core/events/FeatureEvents.h"
#include "core/records/GameData.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/Preferences.h"
#include "features/boosters/BoosterStock.h"
#include "features/shop/IAPCatalogue.h"
#include "features/shop/IAPUIItem.h"
#include "features/shop/ShopController.h"
#include "reports/analytics/EconomyRecord.h"
#include "reports/analytics/EventManager.h"
#include "services/Store.h"
#include "table/flow/HeartController.h"
#include "table/flow/MoneyManager.h"
#include "table/flow/MoneyVirtualController.h"
#include "table/flow/NoMoreMovesController.h"
#include "table/flow/NoMoreMovesPanel.h"

namespace game {

namespace {

GameData& Save() { return *GlobalVariables::GameData; }

// Only sorts items for the analytics. Whatever isn't named here counts as a booster, so a new item
// of another type needs its own case.
ItemType TypeOf(IAPProductName item) {
    switch (item) {
        case IAPProductName::money: return ItemType::currency;
        case IAPProductName::heart_with_second: return ItemType::heart;
        case IAPProductName::noads: return ItemType::noads;
        case IAPProductName::all_challenges: return ItemType::all_challenges;
        case IAPProductName::break_piggy_bank: return ItemType::break_piggy_bank;
        default: return ItemType::booster;
    }
}

MProduct Item(ItemType type, ItemName name, int amount) { return {type, name, amount, 0, "", "", ""}; }

void BreakPiggyBank() {
    GameData& save = Save();
    // Takes the money out and leaves 0 in one step, so the same savings can't be paid out twice.
    const int amount = std::exchange(save.PiggyBankMoneyAmount, 0);
    save.PiggyBankPreviousMoneyAmount = 0;
    MoneyManager::Instance()->ChangeMoneyAmount(static_cast<float>(amount));
    // With 500 in the bank, listeners get 500 and a change of -500. They are told after the money
    // has moved, so they find the bank empty.
    const PiggyBankMoneyAddEventParameters change{amount, -amount};
    for (auto event : {EventTypesPiggyBank::PiggyBankMoneyChange, EventTypesPiggyBank::PiggyBankBreak})
        Raise(event, PiggyBankMoneyAddEventParameters(change));
}

// Both the grant and the icons ask this whether an item is a booster; nothing comes back for all
// other items.
std::optional<BoosterTypes> BoosterOf(IAPProductName item) {
    switch (item) {
        case IAPProductName::hammer: return BoosterTypes::HAMMER;
        case IAPProductName::shuffle: return BoosterTypes::SHUFFLE;
        case IAPProductName::free_move: return BoosterTypes::FREE_MOVE;
        case IAPProductName::undo: return BoosterTypes::UNDO;
        case IAPProductName::reverse: return BoosterTypes::REVERSE;
        default: return std::nullopt;
    }
}

void Give(const IAPContent& content) {
    // Boosters are dealt with first, so the switch below only has to know the rest.
    if (auto booster = BoosterOf(content.item)) return BoosterStock(*booster).ChangeAmount(content.amount, true);
    switch (content.item) {
        case IAPProductName::money:
            return MoneyManager::Instance()->ChangeMoneyAmount(static_cast<float>(content.amount));
        case IAPProductName::heart_with_second:
            return HeartController::Instance()->GiveEndlessHeartForXSecond(content.amount);
        case IAPProductName::noads: return Preferences::SetInt("Qvt_Version", 1);
        case IAPProductName::all_challenges: return Preferences::SetInt("Calendar_Unlocked_All_Levels", 1);
        case IAPProductName::break_piggy_bank: return BreakPiggyBank();
        // A new item must get a case here or in `BoosterOf`, or a pack that contains it can't be
        // granted.
        default: throw std::invalid_argument("nothing gives " + std::string(EnumName(content.item)));
    }
}

}  // namespace

// Keeps a reference to the product data, so that must outlive the processor; entries of the
// catalogue do. The piggy bank's amount is copied, as the grant empties the bank before the record
// is written.
IAPProcessor::IAPProcessor(const IAPProductData& data) : _data(data), _piggyBankMoney(Save().PiggyBankMoneyAmount) {}

void IAPProcessor::SendIAPurchaseEvent(const services::StoreProduct& product) const {
    auto* events = EventManager::Instance();
    if (!events) return;
    MProductData record{ProcessType::IAPBought, ProcessName::IAP, {}, {}};
    // The money spent is the store's price and currency, not the catalogue's list price. The whole
    // amount stays 0 because the price has a field of its own.
    record.SpentList.push_back({ItemType::real_money, ItemName::real_money, 0, product.price, product.currency,
                                product.transactionId, product.id});
    for (const IAPContent& content : _data.contents) {
        if (!IsGiven(content)) continue;
        // Matched by name: an item needs an `ItemName` spelled just like its `IAPProductName`, or
        // `value()` throws.
        record.ReceivedList.push_back(
            Item(TypeOf(content.item), EnumFromName<ItemName>(EnumName(content.item)).value(), content.amount));
        // A broken piggy bank makes two entries, the item itself and the money that was in it,
        // such as 500.
        if (content.item == IAPProductName::break_piggy_bank)
            record.ReceivedList.push_back(Item(ItemType::currency, ItemName::money, _piggyBankMoney));
    }
    events->SendEconomyEventToByteBrew(std::string(EnumName(_data.product)), record);
}

void IAPProcessor::Grant() const {
    for (const IAPContent& content : _data.contents)
        if (IsGiven(content)) Give(content);
}

// Both items only set a preference to 1, so giving them again changes nothing for a player who
// still has them. Money, hearts and boosters would add up and are left out.
void IAPProcessor::GrantWhatLasts() const {
    for (const IAPContent& content : _data.contents)
        if (content.item == IAPProductName::noads || content.item == IAPProductName::all_challenges) Give(content);
}

// Runs after the grant and gives none of the pack's contents itself. The icons start before the
// switch, while the offer that sold the pack may still be on screen.
void IAPProcessor::Celebrate() const {
    SpawnIcons();
    using enum IAPProductType;
    switch (_data.product) {
        case allchallanges: Raise(EventTypesCalendar::UNLOCK_ALL_CHALLENGES_PURCHASED); break;
        case specialofferv2:
            // It's sold to those who are stuck. One that comes late finds them elsewhere.
            if (auto* stuck = NoMoreMovesPanel::Instance(); stuck && stuck->Object().ActiveInHierarchy())
                NoMoreMovesController::Instance()->PlayOnByLifeSaver();
            break;
        // The starter bundles take their offer out of the selected shop once bought. Without a
        // shop in the scene there is nothing to remove.
        case starter_bundle1_pack1:
        case starter_bundle1_pack2:
        case starter_bundle1_pack3:
        case starter_bundle1_pack3v2:
        case starter_bundle1_all:
        case starter_bundle1_allv2:
            if (auto* shop = ShopController::Instance()) shop->SelectedShop->RemoveOffer();
            break;
        default: break;
    }
}

void IAPProcessor::SpawnIcons() const {
    auto* flights = MoneyVirtualController::Instance();
    // The icons start at the item that sells this product. If none is shown, as when a payment
    // arrives late, there are no icons, and the grant is not affected.
    const IAPUIItem* seller = IAPUIItem::FindShown(_data.product);
    if (!flights || !seller) return;
    const Pose& from = seller->SpawnTransform ? seller->SpawnTransform->Transform() : seller->Transform();
    for (const IAPContent& content : _data.contents) {
        if (!IsGiven(content)) continue;
        // The piggy bank pays out money, so it flies as money. Lasting items such as `noads` match
        // no branch and have no icons.
        if (content.item == IAPProductName::money || content.item == IAPProductName::break_piggy_bank)
            flights->SpawnMoneyVirtualAndSetForCanvas(from, content.icons, nullptr, 1);
        else if (content.item == IAPProductName::heart_with_second)
            flights->SpawnHeartVirtualAndSetForCanvas(from, content.icons, nullptr, 1);
        else if (auto booster = BoosterOf(content.item))
            flights->SpawnBoosterVirtualAndSetForCanvas(*booster, from, content.icons, nullptr, 1);
    }
}

}  // namespace game
