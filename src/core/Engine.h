#pragma once

#include "engine/EventBus.h"
#include "engine/Log.h"
#include "engine/Random.h"
#include "engine/Singleton.h"
#include "engine/Time.h"
#include "engine/Tween.h"
#include "engine/World.h"

/// The game speaks the engine's words without a prefix.
namespace game {
using namespace engine;
}
