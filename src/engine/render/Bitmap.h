#pragma once

#include <cstdint>
#include <string>
#include <vector>

namespace engine {

/// A picture in memory: RGBA with colours multiplied by their alpha, rows from top to bottom.
struct Bitmap {
    int width = 0, height = 0;
    std::vector<uint8_t> pixels;

    Bitmap() = default;
    Bitmap(int w, int h) : width(w), height(h), pixels(static_cast<std::size_t>(w) * h * 4) {}
    uint8_t* At(int x, int y) { return &pixels[(static_cast<std::size_t>(y) * width + x) * 4]; }
    const uint8_t* At(int x, int y) const { return &pixels[(static_cast<std::size_t>(y) * width + x) * 4]; }

    /// Reads a picture file; drawings (SVG) are made `size` pixels large. Empty, with a line in the log, if it can't be read.
    static Bitmap Load(const std::string& file, int size = 0);
    /// From an SDL_Surface, which is freed. Empty for null.
    static Bitmap Take(void* surface);
    /// Without the empty margins; `left` and `top` become what was cut off there.
    Bitmap Trimmed(int& left, int& top) const;
    /// Throws std::runtime_error if it can't be written.
    void SavePng(const std::string& file) const;
};

}  // namespace engine
