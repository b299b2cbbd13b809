/*
 * Draws glows, icons, files and letters on first use and packs them into one texture, row by row.
 * Each request makes a key; `Find` returns the stored entry or has the picture drawn and passed to
 * `Place`. When no row is left, `Place` calls `OnRestart`, empties everything and goes on, so any
 * request can make earlier entries void. All of it needs a current graphics context.
 */
#include "engine/render/PictureAtlas.h"

#include <GLES3/gl3.h>

#include <algorithm>
#include <cmath>
#include <filesystem>

#include "engine/AssetPaths.h"

namespace engine {

namespace {

constexpr int kSize = 2048;
// Half the texture, so that a picture of this size with its edge still fits beside the white spot
// after a restart.
constexpr int kLargest = 1024;

// The value fills the two lowest bits of a key, so there is room for four kinds.
enum class Kind : uint64_t { Glow, Icon, File, Letter };

uint64_t KeyOf(Kind kind, std::string_view name, uint64_t detail) {
    return (std::hash<std::string_view>()(name) * 1099511628211ull + detail) * 4 + static_cast<uint64_t>(kind);
}

// Sizes in steps of an eighth, so that a growing thing isn't drawn anew for each pixel.
int Stepped(float pixels, int smallest) {
    const int wanted = std::max(smallest, static_cast<int>(std::ceil(pixels)));
    // The step doubles until at most 16 of them cover the size, and the result is rounded up: 100
    // pixels give a step of 8 and the size 104.
    int step = 1;
    while (step * 16 < wanted) step *= 2;
    return (wanted + step - 1) / step * step;
}

Bitmap DrawGlow() {
    constexpr int size = 64;
    Bitmap glow(size, size);
    for (int y = 0; y < size; ++y)
        for (int x = 0; x < size; ++x) {
            const float distance = glm::length(vec2(x + 0.5f, y + 0.5f) / (size * 0.5f) - 1.0f);
            const float light = std::pow(glm::clamp(1 - distance, 0.0f, 1.0f), 1.6f);
            // Colour and alpha get the same value, which is white already multiplied by its alpha.
            std::fill_n(glow.At(x, y), 4, static_cast<uint8_t>(light * 255));
        }
    return glow;
}

}  // namespace

PictureAtlas::PictureAtlas() {
    glGenTextures(1, &_texture);
    glBindTexture(GL_TEXTURE_2D, _texture);
    glTexStorage2D(GL_TEXTURE_2D, 1, GL_RGBA8, kSize, kSize);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, GL_LINEAR);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MAG_FILTER, GL_LINEAR);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_S, GL_CLAMP_TO_EDGE);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_T, GL_CLAMP_TO_EDGE);
    Restart();
}

PictureAtlas::~PictureAtlas() { glDeleteTextures(1, &_texture); }

PictureAtlas::Entry PictureAtlas::Glow() {
    return Find(KeyOf(Kind::Glow, "", 0), [] { return Fonts::Drawn{DrawGlow()}; });
}

PictureAtlas::Entry PictureAtlas::Icon(std::string_view name, float pixels) {
    const int size = std::min(Stepped(pixels, 16), kLargest / 2);
    return Find(KeyOf(Kind::Icon, name, static_cast<uint64_t>(size)), [&] {
        return Fonts::Drawn{
            Bitmap::Load(std::string(GENERATED_ASSETS_DIR) + "/icons/" + std::string(name) + ".svg", size)};
    });
}

PictureAtlas::Entry PictureAtlas::File(std::string_view path) {
    return Find(KeyOf(Kind::File, path, 0), [&] {
        // A generated file goes before one of the same path in the other folder.
        std::string file = std::string(GENERATED_ASSETS_DIR) + "/" + std::string(path);
        if (!std::filesystem::exists(file)) file = std::string(ASSETS_DIR) + "/" + std::string(path);
        return Fonts::Drawn{Bitmap::Load(file, kLargest / 2)};
    });
}

PictureAtlas::Entry PictureAtlas::Letter(uint32_t sign, FontWeight weight, float pixels, float outline) {
    const int size = std::min(Stepped(pixels, 8), kLargest / 2);
    // The outline is scaled to the drawn size and stays at least one pixel wide. For 100 pixels
    // and an outline of 3, the size is 104 and the border 3.
    const int border = outline > 0 ? std::max(1, static_cast<int>(std::lround(outline * size / pixels))) : 0;
    // Size, border and weight share one number, and stay apart while the border is below 64 and
    // the weight below 4.
    const uint64_t detail =
        (static_cast<uint64_t>(sign) * 1024 + size) * 256 + border * 4 + static_cast<uint64_t>(weight);
    Entry entry = Find(KeyOf(Kind::Letter, "", detail), [&] { return Fonts::Draw(sign, weight, size, border); });
    // Set on the copy, not on the stored entry, because 97 and 100 pixels share the letter drawn
    // at 104.
    entry.scale = pixels / size;
    return entry;
}

PictureAtlas::Entry PictureAtlas::Find(uint64_t key, const std::function<Fonts::Drawn()>& draw) {
    const auto found = _entries.find(key);
    if (found != _entries.end()) return found->second;
    const Entry entry = Place(draw());
    // Stored only after `Place`, which may have cleared the table. Empty entries are kept too, so
    // a picture that can't be placed isn't loaded again at each request.
    _entries[key] = entry;
    return entry;
}

PictureAtlas::Entry PictureAtlas::Place(const Fonts::Drawn& drawn) {
    const Bitmap& bitmap = drawn.bitmap;
    // What is too large is left out, rather than drawn in pieces.
    if (bitmap.pixels.empty() || bitmap.width > kLargest || bitmap.height > kLargest) return {};
    // With an empty edge, so that no neighbour shines in.
    Bitmap framed(bitmap.width + 2, bitmap.height + 2);
    for (int y = 0; y < bitmap.height; ++y)
        std::copy_n(bitmap.At(0, y), static_cast<std::size_t>(bitmap.width) * 4, framed.At(1, y + 1));
    // The row is full; the next one starts beyond its tallest picture.
    if (_x + framed.width > kSize) {
        _y += _rowHeight;
        _x = _rowHeight = 0;
    }
    // `OnRestart` comes first, while the old pictures are still in the texture and can be drawn
    // from. `Restart` calls this method again for the white spot, which fits into the empty
    // texture, so it goes no deeper.
    if (_y + framed.height > kSize) {
        if (OnRestart) OnRestart();
        Restart();
    }
    glBindTexture(GL_TEXTURE_2D, _texture);
    glTexSubImage2D(GL_TEXTURE_2D, 0, _x, _y, framed.width, framed.height, GL_RGBA, GL_UNSIGNED_BYTE,
                    framed.pixels.data());
    Entry entry;
    // Bitmap rows run downwards, so the lower edge has the larger y. A picture of 64 by 64 placed
    // at (6, 0) gets min (7, 65) / 2048 and max (71, 1) / 2048.
    entry.min = vec2(_x + 1, _y + 1 + bitmap.height) / static_cast<float>(kSize);
    entry.max = vec2(_x + 1 + bitmap.width, _y + 1) / static_cast<float>(kSize);
    entry.pixels = {bitmap.width, bitmap.height};
    entry.corner = drawn.corner;
    _x += framed.width;
    _rowHeight = std::max(_rowHeight, framed.height);
    return entry;
}

void PictureAtlas::Restart() {
    _entries.clear();
    _x = _y = _rowHeight = 0;
    Bitmap white(4, 4);
    std::fill(white.pixels.begin(), white.pixels.end(), 255);
    const Entry entry = Place({white});
    // The middle of the spot, where the linear filter meets nothing but white.
    _white = (entry.min + entry.max) * 0.5f;
}

}  // namespace engine
