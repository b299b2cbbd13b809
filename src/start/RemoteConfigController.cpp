/*
 * Every way out of the splash scene ends in Leave, which a single flag guards. The regular way
 * needs the permission; the others, among them the timeout in the frame update, first tell the
 * remote controller to stay on its active values. The forced ways also note in a global which
 * service wasn't waited for.
 */
#include "start/RemoteConfigController.h"

#include "core/GameManager.h"
#include "core/GlobalVariables.h"
#include "engine/Preferences.h"
#include "start/FirebaseRemoteController.h"
#include "start/SplashSceneLoadingBarController.h"

namespace game {

void RemoteConfigController::OnCreated() {
    if (_instance) {
        Log(LogKind::Info, "ByteBrew can only have one running instance");
        Object().Destroy();
        return;
    }
    _instance = this;
    Object().KeepAcrossScenes();
}

void RemoteConfigController::OnFrame() {
    // The comparison with _instance keeps a surplus copy from counting time of its own.
    if (_nextSceneTriggered || _instance != this) return;
    _waited += Time::UnscaledDelta();
    if (_waited < LongestWait) return;
    LogError("Nothing was heard from the remote configuration; the game starts on the values it has");
    ToTheNextSceneForced();
}

void RemoteConfigController::ToTheNextSceneForced() {
    GlobalVariables::WaitingReason = SecenePassingWaitingReason::FIRE_BASE;
    LeaveWithoutFetch();
}

void RemoteConfigController::ToNextSceneForcedForByteBrew() {
    GlobalVariables::WaitingReason = SecenePassingWaitingReason::BYTE_BREW;
    LeaveWithoutFetch();
}

void RemoteConfigController::ToTheNextScene() {
    if (!FirebaseToNextScenePermission || _nextSceneTriggered) return;
    // Only this path marks the first fetch as completed, so a start without a fetch leaves the
    // mark as it was.
    if (Preferences::GetInt(FirebaseRemoteController::PrefKeyIsFirstFetchCompleted) == 0)
        Preferences::SetInt(FirebaseRemoteController::PrefKeyIsFirstFetchCompleted, 1);
    Leave();
}

void RemoteConfigController::LeaveWithoutFetch() {
    if (_nextSceneTriggered) return;
    if (auto* remote = FirebaseRemoteController::Instance()) remote->StayOnActiveValues();
    Leave();
}

void RemoteConfigController::Leave() {
    // Set before the load, so that a later call to leave returns early.
    _nextSceneTriggered = true;
    SplashSceneLoadingBarController::Instance()->ToTheNextScene(GameManager::GameScene);
}

}  // namespace game
