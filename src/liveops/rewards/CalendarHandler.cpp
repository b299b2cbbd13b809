/*
 * Opens the calendar once the last opened coin has reached the remote threshold; reaching it
 * exactly is enough.
 */
#include "liveops/rewards/CalendarHandler.h"

#include "core/GetSetPlayerDataValues.h"
#include "remoteconfig/RemoteConfigData.h"

namespace game {

bool CalendarHandler::IsCalendarUnlocked() {
    return GetSetPlayerDataValues::GetLastOpenedCoinNumber() >=
           GlobalVariables::FirebaseRemoteConfigData->CalenderOfferCoinIndex;
}

}  // namespace game
