/*
 * Polls once a frame and, when both the remote config controller and its analytics backend are up,
 * sets a permission flag on that controller; later frames merely set it again.
 */
#include "core/SdkManager.h"

#include "core/RemoteConfigController.h"
#include "services/Analytics.h"
#include "services/Services.h"

namespace game {

void SdkManager::OnFrame() {
    auto* gate = RemoteConfigController::Instance();
    if (gate && services::Services::Current().analytics->IsInitialized("bytebrew"))
        gate->ByteBrewToNextScenePermission = true;
}

}  // namespace game
