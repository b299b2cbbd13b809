/*
 * Starts the services, registers the scenes and loads the first one, then drives services, input
 * and world frame by frame.
 */
#include "scenes/Application.h"

#include "engine/Input.h"
#include "engine/Saving.h"
#include "features/devtools/DeveloperSettings.h"
#include "scenes/GameScenes.h"
#include "services/LocalScreen.h"

namespace game {

Application::Application(services::Services::Options options) : _services(std::move(options)) {
    // Comes before the scenes, so that a development build also prints what they log while
    // loading.
    if (DeveloperSettings::CurrentBuildType() == LevelManager::DEVELOPMENT) SetPrintedLogKind(LogKind::Info);
    AddScenes();
    Scenes::Load(0);
}

void Application::Frame(float seconds) {
    _services.Frame(seconds);
    Input::NextFrame();
    const bool isCovered = _services.screen->IsOpen();
    // A covering screen takes the tap itself; the world gets no frame meanwhile.
    if (isCovered && Input::WentDown()) _services.screen->Tap(Input::Pointer());
    // Services also answer a game that stands still.
    if (isCovered || _world.IsPaused()) return Saving::EndFrame();
    _world.Frame(seconds);
}

void Application::Quit() { _world.Quit(); }

}  // namespace game
