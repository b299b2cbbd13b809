/*
 * Reads the checkpoint lists and slot prices of all buckets and points the controller at those of
 * one bucket. Each file is read once, on first use, and kept in a static map. The controller
 * starts with bucket 0 and shares its tables with the maps, so a write through its pointers would
 * change the stored lists too.
 */
#include "table/levels/BalancesController.h"

#include <map>

#include "core/Authored.h"
#include "table/board/slots/OpenSlotBalance.h"
#include "table/levels/LevelUpActivationSCO.h"

namespace game {

namespace {

template <class Table>
using Buckets = std::map<int, std::shared_ptr<Table>>;

// One file for each balance, with the lists of all buckets by number.
template <class Table, class List>
Buckets<Table> ReadBuckets(const std::string& name, List Table::*list) {
    // The member pointer names the list to fill, so one function serves both table types.
    Buckets<Table> buckets;
    for (auto& [bucket, rows] : ReadAuthored<std::map<int, List>>("balances/" + name + ".json")) {
        buckets[bucket] = std::make_shared<Table>();
        buckets[bucket].get()->*list = std::move(rows);
    }
    return buckets;
}

const Buckets<LevelUpActivationSCO>& CheckPoints() {
    static const auto buckets = ReadBuckets("CheckPoints", &LevelUpActivationSCO::LevelUpPointsList);
    return buckets;
}

const Buckets<OpenSlotBalance>& SlotPrices() {
    static const auto buckets = ReadBuckets("OpenSlots", &OpenSlotBalance::OpenSlotData);
    return buckets;
}

constexpr int kControlBucket = 0;

}  // namespace

void BalancesController::OnCreated() {
    Object().KeepAcrossScenes();
    SetBalanceSCO(kControlBucket);
}

void BalancesController::SetBalanceSCO(int bucket) {
    // The two lookups are independent: a bucket found in one file only changes that table and
    // keeps the other.
    if (auto found = CheckPoints().find(bucket); found != CheckPoints().end()) levelUpActivationSCO = found->second;
    if (auto found = SlotPrices().find(bucket); found != SlotPrices().end()) openSlotBalance = found->second;
}

// Throws std::out_of_range if the file has no bucket 0.
const LevelUpActivationSCO& BalancesController::GetControlCheckPoints() { return *CheckPoints().at(kControlBucket); }

const OpenSlotBalance& BalancesController::GetControlSlotPrices() { return *SlotPrices().at(kControlBucket); }

}  // namespace game
