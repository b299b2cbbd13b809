#pragma once

#include <string>

#include "core/Engine.h"

namespace game {

/// Makes the three scenes known to the engine. Load scene 0 to start the game.
void AddScenes();

// Each scene is a list of its objects, in the order in which their hooks run.
void BuildSplashSceneFake();
void BuildSplashScene();
void BuildGameScene();

/// An object of that name with components that need no further wiring.
template <class... Components>
GameObject& AddObject(const std::string& name) {
    return GameObject::Create(name, nullptr, [](GameObject& object) { (object.Add<Components>(), ...); });
}

}  // namespace game
