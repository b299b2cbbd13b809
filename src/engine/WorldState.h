#pragma once

#include <map>
#include <mutex>
#include <random>
#include <vector>

#include "engine/Component.h"
#include "engine/Log.h"
#include "engine/StepRunner.h"
#include "engine/TweenRunner.h"
#include "engine/World.h"

namespace engine {

/// What the world keeps; only the engine's own sources look in here.
struct WorldState {
    struct Scene {
        std::string name;
        std::function<void()> build;
    };
    struct Doom {
        Ref<GameObject> object;
        float remaining;
        uint64_t since;
    };
    struct PendingCall {
        Ref<Component> owner;
        float remaining;
        uint64_t since;
        Action action;
    };

    std::map<int, Scene> scenes;
    int activeScene = -1;
    int nextScene = -1;

    std::vector<GameObject*> roots;
    int buildDepth = 0;
    std::vector<GameObject*> built;
    std::vector<Ref<Component>> firstFrames;
    std::vector<Component*> frameSteps;
    std::vector<Doom> doomed;
    std::vector<PendingCall> calls;
    StepRunner steps;
    TweenRunner tweens;

    float delta = 0, unscaledDelta = 0, timeScale = 1;
    double sinceStart = 0, realSinceStart = 0;
    uint64_t frame = 0;
    bool isAsleep = false, isCovered = false, isQuitting = false;

    bool hasManualClock = false;
    DateTime manualNow;
    double utcOffsetHours = 0;

    std::mt19937_64 chance{std::random_device{}()};

    std::mutex postMutex;
    std::vector<std::function<void()>> posted;
};

inline WorldState& State() { return World::Current().State(); }

/// How far below zero a countdown may start to count as over: frame times don't add up exactly.
inline constexpr float kTimeTolerance = 1e-4f;

}  // namespace engine
