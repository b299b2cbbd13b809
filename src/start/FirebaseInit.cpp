#include "start/FirebaseInit.h"

#include "core/GameManager.h"
#include "core/GlobalVariables.h"
#include "features/devtools/LogController.h"
#include "services/ServiceCore.h"
#include "services/Services.h"
#include "start/FirebaseRemoteController.h"
#include "start/RemoteConfigController.h"

namespace game {

void FirebaseInit::OnCreated() {
    Object().KeepAcrossScenes();
    if (Scenes::ActiveIndex() != GameManager::SplashScene) return;
    Log(LogKind::Info, "FirebaseInit subscribed");
    services::Services::Current().core->WhenInitialized([self = Ref(this)] { self->InitializeFireBase(); });
}

void FirebaseInit::InitializeFireBase() {
    if (auto* log = LogController::Instance()) log->SendCustomDebugLog("Kestrune_Initialize");
    GlobalVariables::FirebaseIsInitialized = false;
    CheckDependencies();
}

void FirebaseInit::CheckDependencies() {
    // The answer may come on a thread of the service's own; the game's state is changed on the main thread only.
    auto answered = [self = Ref(this)](const std::string& status, const std::string& error) {
        World::Current().Post([self, status, error] { self->DependenciesAreChecked(status, error); });
    };
    try {
        services::Services::Current().core->CheckDependencies(answered);
    } catch (const std::exception& failure) {
        ++_failedStarts;
        if (auto* log = LogController::Instance())
            log->SendFirebaseCheckDependencyLog("FBaseWaitDependency", failure.what(), _failedStarts);
        CallLater(5, [this] { CheckDependencies(); });
    }
}

void FirebaseInit::DependenciesAreChecked(const std::string& status, const std::string& error) {
    GlobalVariables::FirebaseIsInitialized = true;
    if (!error.empty() || status != "Available") {
        LogError("Could not resolve all Firebase dependencies: " + (error.empty() ? status : error));
        if (auto* gate = RemoteConfigController::Instance()) gate->LeaveWithoutFetch();
        return;
    }
    GlobalVariables::FirebaseInstallationToken = "0000000000000000000000000000000";
    if (auto* remote = FirebaseRemoteController::Instance()) remote->SetFetchTimeOut();
    Log(LogKind::Info, "Firebase is ready");
}

}  // namespace game
