#include "start/FirebaseInit.h"

#include <random>

#include "core/GameManager.h"
#include "core/GlobalVariables.h"
#include "engine/Preferences.h"
#include "features/devtools/LogController.h"
#include "services/ServiceCore.h"
#include "services/Services.h"
#include "start/FirebaseRemoteController.h"
#include "start/RemoteConfigController.h"

namespace game {

namespace {

/// What a player can tell who asks for help. Made once.
std::string InstallationId() {
    constexpr const char* kKey = "InstallationId";
    constexpr int kDigits = 31;
    if (!Preferences::Has(kKey)) {
        // Not the game's own chance, which would give all players with one seed the same number.
        std::random_device chance;
        std::uniform_int_distribution digit('0', '9');
        std::string id;
        for (int i = 0; i < kDigits; ++i) id += static_cast<char>(digit(chance));
        Preferences::SetText(kKey, id);
    }
    return Preferences::GetText(kKey);
}

}  // namespace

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
    GlobalVariables::FirebaseInstallationToken = InstallationId();
    if (auto* remote = FirebaseRemoteController::Instance()) remote->SetFetchTimeOut();
    Log(LogKind::Info, "Firebase is ready");
}

}  // namespace game
