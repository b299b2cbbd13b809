/*
 * Reads and changes the player's holdings of one booster through the member pointers in its kind,
 * so the same code serves each type. The object holds no count of its own: two stocks of one type
 * see the same numbers. Changes to the count end in Change, which also keeps the lifetime use
 * count and tells the buttons. Gifts and purchases enter through ObtainBooster, which reports them
 * as well.
 */
#include "features/boosters/BoosterStock.h"

#include "core/CurrentGame.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/events/FeatureEvents.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/Preferences.h"
#include "reports/analytics/EconomyRecord.h"
#include "table/flow/ControlAndCheckManager.h"
#include "table/flow/MoneyManager.h"

namespace game {

namespace {

PlayerData& Player() { return GlobalVariables::GameData->Player; }

void SendPurchase(const BoosterKind& kind, int count, int cost) {
    MProductData record{ProcessType::Earned, ProcessName::InGame, {}, {}};
    record.ReceivedList.push_back({ItemType::booster, kind.itemName, count, 0, "", "", ""});
    record.SpentList.push_back({ItemType::currency, ItemName::money, cost, 0, "", "", ""});
    ReportEconomy(std::string(EnumName(kind.itemName)), record, "Booster");
}

}  // namespace

int BoosterStock::Count() const { return Player().*_kind.count; }

// A kind without an unlock flag counts as open, and Unlock then has nothing to set.
bool BoosterStock::IsUnlocked() const { return !_kind.isUnlocked || Player().*_kind.isUnlocked; }

void BoosterStock::Unlock() {
    if (_kind.isUnlocked) Player().*_kind.isUnlocked = true;
}

int BoosterStock::Price(int count) const { return Remote().*_kind.price * count; }

void BoosterStock::ChangeAmount(int value, bool additive, bool updateButtons) {
    // Subtracting a negative adds: with 2 uses so far and a value of -1, the checkpoint count
    // becomes 3. Kinds with a null pointer skip this.
    if (value < 0 && _kind.usedCountInCheckpoint) Player().*_kind.usedCountInCheckpoint -= value;
    Change(value, additive, updateButtons);
}

void BoosterStock::ChangeAmountUncounted(int value) { Change(value, true, true); }

void BoosterStock::Change(int value, bool additive, bool updateButtons) {
    using Values = GetSetPlayerDataValues;
    // With 5 held and a value of 3, additive gives 8 and otherwise the count becomes 3. Nothing
    // here stops the result at zero.
    Player().*_kind.count = (additive ? Count() : 0) + value;
    if (value < 0) Values::SetBoosterUsedCount(_kind.type, Values::GetBoosterUsedCount(_kind.type) - value);
    if (updateButtons) Raise(EventTypesBooster::BOOSTER_UPDATE_BUTTONS);
}

void BoosterStock::GiveOnce(const char* marker, int count) {
    // The marker is written only after the boosters are given, and a later call with the same
    // marker does nothing.
    if (Preferences::Has(marker)) return;
    ChangeAmount(count, true);
    Preferences::SetInt(marker, 1);
}

bool BoosterStock::ObtainBooster(int obtainCount, BoosterPurchasedSubTypes how) {
    switch (how) {
        case BoosterPurchasedSubTypes::NONE: return false;
        case BoosterPurchasedSubTypes::BUYWITHMONEY: return Buy(obtainCount);
        case BoosterPurchasedSubTypes::REWARD:
        case BoosterPurchasedSubTypes::WATCHED_REWARDED:
        case BoosterPurchasedSubTypes::IAP: break;
    }
    ChangeAmount(obtainCount, true);
    Report(BoosterSubTypes::PURCHASED, how, obtainCount);
    return true;
}

// Money is taken and boosters are added only when the whole cost is covered, so there is no
// partial purchase. The booster event is raised either way, but the economy record is sent only
// for a completed one.
bool BoosterStock::Buy(int count) {
    const int cost = Price(count);
    const bool isAffordable = ControlAndCheckManager::Instance()->HasAmountMoney(static_cast<float>(cost));
    if (isAffordable) {
        MoneyManager::Instance()->ChangeMoneyAmount(static_cast<float>(-cost));
        ChangeAmount(count, true);
    }
    Report(isAffordable ? BoosterSubTypes::PURCHASED : BoosterSubTypes::NOT_ENOUGH_MONEY,
           BoosterPurchasedSubTypes::BUYWITHMONEY, count);
    if (isAffordable) SendPurchase(_kind, count, cost);
    return isAffordable;
}

void BoosterStock::Report(BoosterSubTypes what, BoosterPurchasedSubTypes how, int count) const {
    Raise(EventTypesBooster::BOOSTER_CUSTOM_EVENT, BoostersCustomParameters{_kind.type, what, how, count});
}

void BoosterStock::ReportUse() const { Report(BoosterSubTypes::USED, BoosterPurchasedSubTypes::NONE, 1); }

void BoosterStock::ReportNotEnoughMoney() const {
    Raise(EventTypesBooster::BOOSTER_NOT_ENOUGH_MONEY,
          BoostersCustomParameters{_kind.type, BoosterSubTypes::NOT_ENOUGH_MONEY,
                                   BoosterPurchasedSubTypes::BUYWITHMONEY, 0});
}

}  // namespace game
