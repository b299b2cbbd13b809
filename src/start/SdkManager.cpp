/*
 * Sends one activation event to the social analytics on creation if that service is up by then,
 * and from then on checks each frame whether the custom-event analytics is ready and raises the
 * gate's flag.
 */
#include "start/SdkManager.h"

#include "services/Analytics.h"
#include "services/Services.h"
#include "start/RemoteConfigController.h"

namespace game {

void SdkManager::OnCreated() {
    auto& analytics = *services::Services::Current().analytics;
    if (analytics.IsInitialized("social"))
        analytics.Send("social", "activate_app", "{}");
    else
        Log(LogKind::Warning, "The social network can't be reached");
}

void SdkManager::OnFrame() {
    auto* gate = RemoteConfigController::Instance();
    if (gate && services::Services::Current().analytics->IsInitialized("bytebrew"))
        gate->ByteBrewToNextScenePermission = true;
}

}  // namespace game
