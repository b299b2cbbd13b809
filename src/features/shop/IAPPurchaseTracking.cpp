/*
 * Keeps the list of granted purchases in the game data and derives their mean price from it.
 * Adding one changes memory only; the caller has to save.
 */
#include "features/shop/IAPPurchaseTracking.h"

#include <algorithm>

#include "core/CustomLogger.h"
#include "core/GlobalVariables.h"
#include "core/records/GameData.h"

namespace game {

void IAPPurchaseTracking::AddIAPPlayerData(IAPPlayerData purchase) {
    GlobalVariables::GameData->IAPPlayerDataList.push_back(std::move(purchase));
    CalculateMeanPriceOfIAPPurchaseList();
}

bool IAPPurchaseTracking::IsGranted(const std::string& transactionId) const {
    const auto& purchases = GlobalVariables::GameData->IAPPlayerDataList;
    // An empty identifier never counts as granted. Otherwise one purchase without an identifier
    // would block all later ones that lack it too.
    return !transactionId.empty() &&
           std::ranges::find(purchases, transactionId, &IAPPlayerData::TransactionID) != purchases.end();
}

void IAPPurchaseTracking::CalculateMeanPriceOfIAPPurchaseList() {
    const auto& purchases = GlobalVariables::GameData->IAPPlayerDataList;
    float sum = 0;
    for (const IAPPlayerData& purchase : purchases) sum += purchase.price;
    // Purchases at 4.99 and 9.99 give 7.49. The empty list is caught because it would divide by 0.
    MeanPrice = purchases.empty() ? 0 : sum / static_cast<float>(purchases.size());
    CustomLogger::Log("Mean Price of IAP Purchases: " + std::to_string(MeanPrice), CustomLogger::Yellow);
}

}  // namespace game
