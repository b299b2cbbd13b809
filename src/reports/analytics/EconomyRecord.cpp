/*
 * Passes an economy record to the event analytics, and to the publisher too when there is a
 * placement; without an EventManager nothing is reported.
 */
#include "reports/analytics/EconomyRecord.h"

#include "reports/analytics/EventManager.h"

namespace game {

void ReportEconomy(const std::string& purchaseName, const MProductData& record, const std::string& placement) {
    auto* events = EventManager::Instance();
    if (!events) return;
    events->SendEconomyEventToByteBrew(purchaseName, record);
    if (!placement.empty()) events->SendEconomyEventToKestrune(purchaseName, record, placement);
}

}  // namespace game
