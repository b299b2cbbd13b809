/*
 * Adds the player's two checkpoint numbers to an event's parameters, replacing values of the same
 * names; without game data the parameters come back unchanged.
 */
#include "analytics/EventFunctions.h"

#include "core/GetSetPlayerDataValues.h"
#include "core/GlobalVariables.h"

namespace game {

EventData EventFunctions::AddFixedEvents(EventData additionalData, bool /*decreaseTarget*/, const std::string& /*pausedDatetime*/) {
    if (!GlobalVariables::GameData) return additionalData;
    additionalData.Set("RealCheckPoint", GetSetPlayerDataValues::GetCheckPointRealStage());
    additionalData.Set("SubCheckPoint", GetSetPlayerDataValues::GetCheckPointStage());
    return additionalData;
}

}  // namespace game
