/*
 * Draws short texts as coin faces on the processor and keeps them in the cells of one texture,
 * replacing the one unused for longest. `CellOf` is the way in: on a miss it runs `DrawFace`,
 * which combines the text's coverage, a blurred copy of it and some rings, and hands the picture
 * to `Upload`, which also fills the smaller levels. `NextFrame` has to be called between frames,
 * since the ages of the cells are counted in frames. Making, filling and destroying the atlas need
 * a current OpenGL context.
 */
#include "engine/render/FaceAtlas.h"

#include <GLES3/gl3.h>

#include <algorithm>
#include <cmath>

#include "engine/render/Fonts.h"

namespace engine {

namespace {

constexpr int kCellSize = 256;
// Cells shrink from 256 to 8 pixels over these levels. Each must stay a whole number of pixels, so
// that the cells keep their own areas.
constexpr int kLevels = 6;
// 122.88 pixels, which leaves about 5 around the coin.
constexpr float kCoinRadius = 0.48f * kCellSize;  // as in the mesh shader

// Rises smoothly from 0 at `from` to 1 at `to`, flat at both ends; the two must differ. Halfway
// gives 0.25 * (3 - 1) = 0.5.
float Between(float from, float to, float value) {
    const float share = glm::clamp((value - from) / (to - from), 0.0f, 1.0f);
    return share * share * (3 - 2 * share);
}

// How much of the sign covers each place, also blurred for its shadow.
std::vector<float> Coverage(const std::string& text) {
    std::vector<float> coverage(static_cast<std::size_t>(kCellSize) * kCellSize);
    if (text.find_first_not_of(' ') == std::string::npos) return coverage;
    int size = 118;
    Bitmap line = Fonts::DrawLine(text, FontWeight::ExtraBold, size);
    const float widest = 0.96f * kCoinRadius;
    if (static_cast<float>(line.width) > widest) {
        size = static_cast<int>(static_cast<float>(size) * widest / static_cast<float>(line.width));
        line = Fonts::DrawLine(text, FontWeight::ExtraBold, size);
    }
    // The line comes trimmed to its ink, so this centres what is seen and not the font's line box.
    const int left = (kCellSize - line.width) / 2, top = (kCellSize - line.height) / 2;
    for (int y = 0; y < line.height; ++y)
        for (int x = 0; x < line.width; ++x)
            coverage[static_cast<std::size_t>(top + y) * kCellSize + left + x] =
                static_cast<float>(line.At(x, y)[3]) / 255;
    return coverage;
}

// Averages along rows, columns, rows and columns again; two box passes per direction give a soft
// falloff. With radius 4 each pass takes the mean of 9 values. The array is treated as one long
// line, so a row's window may reach into the next row; the sign's wide empty margins keep that
// from showing.
std::vector<float> Blurred(const std::vector<float>& from, int radius) {
    std::vector<float> result = from, before;
    for (int pass = 0; pass < 4; ++pass) {
        // The window must read values from before this pass, not those just written.
        before = result;
        const std::size_t step = pass % 2 ? kCellSize : 1;
        for (std::size_t i = radius * step; i + radius * step < before.size(); ++i) {
            float sum = 0;
            for (int k = -radius; k <= radius; ++k) sum += before[i + k * static_cast<std::ptrdiff_t>(step)];
            result[i] = sum / static_cast<float>(2 * radius + 1);
        }
    }
    return result;
}

// Red holds the share of white, green how much to lighten and blue how much to darken; alpha is
// full everywhere.
Bitmap DrawFace(const std::string& text) {
    const std::vector<float> sign = Coverage(text), shade = Blurred(sign, 4);
    Bitmap face(kCellSize, kCellSize);
    for (int y = 0; y < kCellSize; ++y)
        for (int x = 0; x < kCellSize; ++x) {
            // The pixel's middle, measured in coin radii from the centre, with y pointing down.
            const vec2 place = (vec2(x, y) + 0.5f - kCellSize * 0.5f) / kCoinRadius;
            const float distance = glm::length(place);
            const float edge = 2.0f / kCoinRadius;
            const float upper = distance > 0 ? -place.y / distance : 0;  // 1 at the top of the coin
            const std::size_t at = static_cast<std::size_t>(y) * kCellSize + x;

            // Full from 0.70 to 0.735 of the radius, fading over two pixels on either side.
            const float ring = Between(0.70f - edge, 0.70f, distance) * (1 - Between(0.735f, 0.735f + edge, distance));
            const float middle = 1 - Between(0.70f, 0.70f + edge, distance);
            // The middle lies a little lower: its wall is dark below the light and bright across from it.
            const float wall = Between(0.735f, 0.76f, distance) * (1 - Between(0.78f, 0.82f, distance));
            // Reading five rows further up drops the shadow five pixels below the sign; the top
            // rows reuse row 0.
            const int below = std::max(0, y - 5);
            const float signShade = shade[static_cast<std::size_t>(below) * kCellSize + x];

            const float white = std::max(sign[at], ring * 0.72f);
            // `middle` has faded out at about 0.716 and `wall` starts at 0.735, so they never add
            // up and the values stay within a byte.
            const float lighter = middle * 0.24f + wall * std::max(-upper, 0.0f) * 0.35f;
            const float darker = signShade * 0.5f * middle + wall * std::max(upper, 0.0f) * 0.16f;
            uint8_t* pixel = face.At(x, y);
            pixel[0] = static_cast<uint8_t>(white * 255);
            pixel[1] = static_cast<uint8_t>(lighter * 255);
            pixel[2] = static_cast<uint8_t>(darker * 255);
            pixel[3] = 255;
        }
    return face;
}

// Takes the mean of each 2 x 2 block; the added 2 rounds to the nearest, so 1, 1, 0, 0 gives 4 / 4
// = 1. Cells are halved one by one, so no neighbour bleeds in.
Bitmap Halved(const Bitmap& from) {
    Bitmap half(from.width / 2, from.height / 2);
    for (int y = 0; y < half.height; ++y)
        for (int x = 0; x < half.width; ++x)
            for (int part = 0; part < 4; ++part)
                half.At(x, y)[part] =
                    static_cast<uint8_t>((from.At(2 * x, 2 * y)[part] + from.At(2 * x + 1, 2 * y)[part] +
                                          from.At(2 * x, 2 * y + 1)[part] + from.At(2 * x + 1, 2 * y + 1)[part] + 2) /
                                         4);
    return half;
}

}  // namespace

FaceAtlas::FaceAtlas() {
    glGenTextures(1, &_texture);
    glBindTexture(GL_TEXTURE_2D, _texture);
    glTexStorage2D(GL_TEXTURE_2D, kLevels, GL_RGBA8, kCells * kCellSize, kCells * kCellSize);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, GL_LINEAR_MIPMAP_NEAREST);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MAG_FILTER, GL_LINEAR);
    // New storage has undefined contents, and `CellOf` never draws into cell 0, so it is filled
    // here.
    Upload(0, Bitmap(kCellSize, kCellSize));
}

FaceAtlas::~FaceAtlas() { glDeleteTextures(1, &_texture); }

int FaceAtlas::CellOf(const std::string& text) {
    if (text.empty()) return 0;
    // Cell 0 is kept for the empty text, which leaves 63 for others. Unused cells carry age 0
    // while frames count from 1, so they are taken first.
    std::size_t oldest = 1;
    for (std::size_t i = 1; i < _cells.size(); ++i) {
        if (_cells[i].text == text) {
            _cells[i].usedIn = _frame;
            return static_cast<int>(i);
        }
        if (_cells[i].usedIn < _cells[oldest].usedIn) oldest = i;
    }
    _cells[oldest] = {text, _frame};
    Upload(static_cast<int>(oldest), DrawFace(text));
    return static_cast<int>(oldest);
}

// The position shrinks along with the level: cell 10 is column 2, row 1, so it starts at (512,
// 256) in level 0 and at (256, 128) in level 1.
void FaceAtlas::Upload(int cell, Bitmap picture) {
    _hasChanged = true;
    glBindTexture(GL_TEXTURE_2D, _texture);
    for (int level = 0; level < kLevels; ++level) {
        const int size = picture.width;
        glTexSubImage2D(GL_TEXTURE_2D, level, cell % kCells * size, cell / kCells * size, size, size, GL_RGBA,
                        GL_UNSIGNED_BYTE, picture.pixels.data());
        picture = Halved(picture);
    }
}

}  // namespace engine
