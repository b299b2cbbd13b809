#pragma once

#include "engine/Ref.h"

namespace engine {
class GameObject;
}

namespace game {

class TargetItemUIContainerBase;

/// A screen of its own; those of higher order cover the others.
engine::GameObject& AddCanvas(const char* name, int order);

/// One object for each sound of the game.
void AddSounds();

/// The screens over the table: the groups that follow the game state, the counters, and the canvases for popups (named
/// "PopupCanvas") and for flying rewards.
void AddScreens();

/// A place for one target, in all its looks; hidden.
engine::Ref<TargetItemUIContainerBase> AddTargetPlace(engine::GameObject& row);

}  // namespace game
