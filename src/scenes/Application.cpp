#include "scenes/Application.h"

#include "engine/Input.h"
#include "engine/Preferences.h"
#include "features/devtools/DeveloperSettings.h"
#include "scenes/GameScenes.h"
#include "services/LocalScreen.h"

namespace game {

Application::Application(services::Services::Options options) : _services(std::move(options)) {
    if (DeveloperSettings::CurrentBuildType() == LevelManager::DEVELOPMENT) SetPrintedLogKind(LogKind::Info);
    AddScenes();
    Scenes::Load(0);
}

void Application::Frame(float seconds) {
    _services.Frame(seconds);
    Input::NextFrame();
    if (_services.screen->IsOpen()) {
        if (Input::WentDown()) _services.screen->Tap(Input::Pointer());
        return;
    }
    if (!_world.IsPaused()) _world.Frame(seconds);
}

void Application::Quit() {
    _world.Quit();
    Preferences::Flush();
}

}  // namespace game
