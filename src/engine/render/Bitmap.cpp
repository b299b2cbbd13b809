/*
 * Turns picture files into premultiplied RGBA bitmaps, and bitmaps into PNG files. Load decodes
 * through SDL_image and hands the surface to Take, which frees it and copies the pixels into
 * memory the Bitmap owns.
 */
#include "engine/render/Bitmap.h"

#include <SDL_image.h>

#include <algorithm>
#include <stdexcept>

#include "engine/Log.h"

namespace engine {

Bitmap Bitmap::Load(const std::string& file, int size) {
    SDL_RWops* source = SDL_RWFromFile(file.c_str(), "rb");
    SDL_Surface* surface = nullptr;
    if (source && file.ends_with(".svg") && size > 0) {
        // Height 0 lets it follow from the width. This call leaves the source open, whereas
        // IMG_Load_RW below closes it through its second argument.
        surface = IMG_LoadSizedSVG_RW(source, size, 0);
        SDL_RWclose(source);
    } else if (source) {
        surface = IMG_Load_RW(source, 1);
    }
    if (!surface) LogError("picture " + file + " can't be read: " + SDL_GetError());
    return Take(surface);
}

Bitmap Bitmap::Take(void* taken) {
    auto* surface = static_cast<SDL_Surface*>(taken);
    if (!surface) return {};
    SDL_Surface* converted = SDL_ConvertSurfaceFormat(surface, SDL_PIXELFORMAT_RGBA32, 0);
    // Freed before the check, so the surface is gone even if the conversion failed.
    SDL_FreeSurface(surface);
    if (!converted) return {};
    Bitmap bitmap(converted->w, converted->h);
    for (int y = 0; y < bitmap.height; ++y) {
        // Copied row by row, because a surface's rows may be padded beyond width * 4 bytes.
        const auto* from =
            static_cast<const uint8_t*>(converted->pixels) + static_cast<std::ptrdiff_t>(y) * converted->pitch;
        std::copy_n(from, static_cast<std::size_t>(bitmap.width) * 4, bitmap.At(0, y));
    }
    SDL_FreeSurface(converted);
    // A colour of 200 at alpha 128 becomes 200 * 128 / 255 = 100. Alpha itself stays.
    for (std::size_t i = 0; i < bitmap.pixels.size(); i += 4)
        for (std::size_t part = 0; part < 3; ++part)
            bitmap.pixels[i + part] = static_cast<uint8_t>(bitmap.pixels[i + part] * bitmap.pixels[i + 3] / 255);
    return bitmap;
}

Bitmap Bitmap::Trimmed(int& left, int& top) const {
    int right = -1, bottom = -1;
    // Starts with the edges crossed over, so the first visible pixel sets all four. With none,
    // right stays -1 and the result is empty, with left and top at the full width and height.
    left = width, top = height;
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x) {
            if (!At(x, y)[3]) continue;
            left = std::min(left, x), right = std::max(right, x);
            top = std::min(top, y), bottom = std::max(bottom, y);
        }
    if (right < 0) return {};
    Bitmap trimmed(right - left + 1, bottom - top + 1);
    for (int y = 0; y < trimmed.height; ++y)
        std::copy_n(At(left, top + y), static_cast<std::size_t>(trimmed.width) * 4, trimmed.At(0, y));
    return trimmed;
}

void Bitmap::SavePng(const std::string& file) const {
    // The surface only borrows the pixels, so freeing it leaves the bitmap whole. Colours are
    // written still multiplied by their alpha.
    SDL_Surface* surface = SDL_CreateRGBSurfaceWithFormatFrom(const_cast<uint8_t*>(pixels.data()), width, height, 32,
                                                              width * 4, SDL_PIXELFORMAT_RGBA32);
    const bool isSaved = surface && IMG_SavePNG(surface, file.c_str()) == 0;
    SDL_FreeSurface(surface);
    if (!isSaved) throw std::runtime_error(file + " can't be written: " + SDL_GetError());
}

}  // namespace engine
