#pragma once

#include <filesystem>
#include <vector>

namespace sounds {

constexpr int SampleRate = 44100;

/// Stereo samples, -1 to 1.
struct Clip {
    explicit Clip(size_t length) : left(length), right(length) {}
    size_t Length() const { return left.size(); }

    std::vector<float> left;
    std::vector<float> right;
};

/// Writes 16-bit WAV and makes the folders that it needs.
void WriteWav(const Clip& clip, const std::filesystem::path& file);

}  // namespace sounds
