/*
 * Finds rewarded video caps by day. The pointers lead into the list itself, so changing the list
 * can invalidate them.
 */
#include "core/remote/RemoteRecords.h"

#include <algorithm>

namespace game {

const RVCapForSessionsDataStructure* RVCapForSessionsDataContainer::GetRvCapLimitBySessionNumber(int number) const {
    // With the default list, 3 finds a cap of 5, while 7 gives null.
    auto found = std::ranges::find(RVCapDataList, number, &RVCapForSessionsDataStructure::Day);
    return found == RVCapDataList.end() ? nullptr : &*found;
}

const RVCapForSessionsDataStructure* RVCapForSessionsDataContainer::GetLastRVCapData() const {
    return RVCapDataList.empty() ? nullptr : &RVCapDataList.back();
}

}  // namespace game
