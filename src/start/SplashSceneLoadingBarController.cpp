#include "start/SplashSceneLoadingBarController.h"

#include "core/GlobalVariables.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "features/devtools/LogController.h"
#include "kit/language/LanguageManager.h"

namespace game {

void SplashSceneLoadingBarController::OnFirstFrame() {
    if (GlobalVariables::LastLoadingBarFillAmount != 0)
        loadingBarImage->SetFillAmount(GlobalVariables::LastLoadingBarFillAmount);
}

void SplashSceneLoadingBarController::OnFrame() {
    _timer += Time::Delta();
    loadingBarImage->SetFillAmount(loadingBarImage->FillAmount() + Time::Delta() / 2);
    if (_timer < 0.4f) return;
    ChangeLoadingText(++_i);
    _timer = 0;
}

void SplashSceneLoadingBarController::ChangeLoadingText(int i) {
    if (auto* language = LanguageManager::Instance()) _loadingTextConst = language->GetText("SplashScene_Loading");
    loadingText->SetText(_loadingTextConst + std::string(static_cast<std::size_t>(i % 3 + 1), '.'));
}

void SplashSceneLoadingBarController::ToTheNextScene(int sceneIndex) {
    GlobalVariables::LastLoadingBarFillAmount = loadingBarImage->FillAmount();
    if (auto* log = LogController::Instance()) log->EndTime = static_cast<float>(Time::RealSinceStart());
    if (auto remote = GlobalVariables::FirebaseRemoteConfigData; remote && remote->CalendarActive)
        remote->ChallengeModeActive = true;
    Scenes::Load(sceneIndex);
}

}  // namespace game
