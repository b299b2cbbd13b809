/*
 * Fills the loading bar by time alone, from empty to full in two seconds, whatever the real
 * progress is. On leaving, the fill goes into a global, from which the first frame of a later bar
 * continues.
 */
#include "start/SplashSceneLoadingBarController.h"

#include "core/GlobalVariables.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/ui/Image.h"
#include "features/devtools/LogController.h"

namespace game {

void SplashSceneLoadingBarController::OnFirstFrame() {
    if (GlobalVariables::LastLoadingBarFillAmount != 0)
        loadingBarImage->SetFillAmount(GlobalVariables::LastLoadingBarFillAmount);
}

void SplashSceneLoadingBarController::OnFrame() {
    loadingBarImage->SetFillAmount(loadingBarImage->FillAmount() + Time::Delta() / 2);
}

void SplashSceneLoadingBarController::ToTheNextScene(int sceneIndex) {
    GlobalVariables::LastLoadingBarFillAmount = loadingBarImage->FillAmount();
    if (auto* log = LogController::Instance()) log->EndTime = static_cast<float>(Time::RealSinceStart());
    // Done before the load, so that the next scene finds challenge mode already on when the
    // calendar is active.
    if (auto remote = GlobalVariables::FirebaseRemoteConfigData; remote && remote->CalendarActive)
        remote->ChallengeModeActive = true;
    Scenes::Load(sceneIndex);
}

}  // namespace game
