#pragma once

#include "engine/World.h"
#include "services/Services.h"

namespace game {

/// The running game: the outside services and the world with its scenes. Set the data folder before.
class Application {
public:
    explicit Application(services::Services::Options options);

    /// One frame. While the game is paused, or something of the services covers it, only those go on.
    void Frame(float seconds);
    /// Lets the game save and say goodbye. Nothing runs afterwards.
    void Quit();

private:
    services::Services _services;
    engine::World _world;
};

}  // namespace game
