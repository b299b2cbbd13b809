#pragma once

#include <filesystem>
#include <functional>
#include <string>

namespace engine {

/// One frame, one save: all that a frame changed, preferences and records alike, reaches the disk as one when it ends. After
/// a sudden end the next start finds all of it or nothing. Whoever takes something from the player gives him its worth in
/// that same frame, and lets animations only show it; what takes longer is noted as begun, and the next start goes on with it.
class Saving {
public:
    /// Makes this frame one that is saved. Every change of a preference does so by itself.
    static void Ask();
    /// Puts a file into this frame's save. The content is made on another thread, so it must own what it reads.
    static void Add(const std::filesystem::path& path, std::function<std::string()> content);
    /// Called at the start of each save, to add what only then is known. One listener; null takes it away.
    static void OnSave(std::function<void()> listener);

    /// For the engine's loop: sends off what the frame changed.
    static void EndFrame();
    /// Saves without waiting for the frame's end, and returns when everything is on the disk. For moments after which there
    /// may be no other: a pause, the end, a purchase that the store is about to forget.
    static void Now();
    /// Returns once all that was sent off or added is on the disk. Ask for it before reading such a file.
    static void Finish();
};

}  // namespace engine
