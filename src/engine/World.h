#pragma once

#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "engine/Time.h"

namespace engine {

class GameObject;
struct WorldState;

/// The scenes of the game, by build index and name.
struct Scenes {
    /// `build` creates the scene's objects, in the order in which their hooks shall run.
    static void Add(int index, std::string name, std::function<void()> build);
    /// Loads at the end of the current frame.
    static void Load(int index);
    static void Load(const std::string& name);
    static int ActiveIndex();
};

/// True from the moment in which the application begins to quit.
bool IsQuitting();

/// Everything that lives: objects, sequences, tweens and clocks. There is one at a time.
class World {
public:
    World();
    ~World();
    World(const World&) = delete;
    static World& Current();

    /// One frame: first frames, frame steps, sequences, delayed calls and tweens, end-of-frame waits, then destruction and
    /// scene loads.
    void Frame(float seconds);
    void Pause(bool isPaused);
    void Focus(bool hasFocus);
    void Quit();

    /// Runs at the end of this frame's hooks, on the main thread. The one function that other threads may call.
    void Post(std::function<void()> work);

    /// Replaces the machine's clocks by one that only frames and `AdvanceClock` move. Local time, with UTC so many hours behind.
    void UseManualClock(DateTime localNow, double utcOffsetHours = 0);
    void AdvanceClock(double seconds);
    bool IsPaused() const;

    /// The objects without a parent, in the order of their making.
    const std::vector<GameObject*>& Roots() const;

    WorldState& State() { return *_state; }

private:
    std::unique_ptr<WorldState> _state;
};

}  // namespace engine
