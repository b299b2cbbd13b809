#pragma once

#include <string>
#include <vector>

#include "core/Engine.h"

namespace engine {

/// Tells a test in which order things happened.
inline std::vector<std::string> journal;

/// Writes each of its hooks into the journal as "name:hook".
struct Reporter : Component {
    explicit Reporter(std::string reporterName) : name(std::move(reporterName)) {}
    void OnCreated() override { Note("created"); }
    void OnEnabled() override { Note("enabled"); }
    void OnFirstFrame() override { Note("first"); }
    void OnFrame() override {
        if (notesFrames) Note("frame");
    }
    void OnDisabled() override { Note("disabled"); }
    void OnDestroyed() override { Note("destroyed"); }
    void Note(const std::string& what) { journal.push_back(name + ":" + what); }

    std::string name;
    bool notesFrames = false;
};

/// A world with a fixed step for one test.
class Scene {
public:
    Scene() { journal.clear(); }
    void Run(float seconds) {
        for (int frames = static_cast<int>(seconds * 60 + 0.5f); frames > 0; --frames) world.Frame(1 / 60.0f);
    }
    void Frame() { world.Frame(1 / 60.0f); }

    World world;
};

using Notes = std::vector<std::string>;
inline Notes TakeNotes() { return std::exchange(journal, {}); }

}  // namespace engine
