#pragma once

#include <array>
#include <string>
#include <utility>

#include "engine/render/Bitmap.h"

namespace engine {

/// The coin faces in use, as masks that the mesh shader colours: white signs, a lighter middle, darker edges.
class FaceAtlas {
public:
    static constexpr int kCells = 8;  ///< in each direction

    FaceAtlas();
    ~FaceAtlas();
    FaceAtlas(const FaceAtlas&) = delete;

    unsigned Texture() const { return _texture; }
    /// The cell that shows this text. An empty text is an empty cell.
    int CellOf(const std::string& text);
    void NextFrame() { ++_frame; }
    /// Whether a cell got another picture since the last question.
    bool TakeChange() { return std::exchange(_hasChanged, false); }

private:
    struct Cell {
        std::string text;
        unsigned usedIn = 0;
    };
    void Upload(int cell, Bitmap picture);

    std::array<Cell, kCells * kCells> _cells;
    unsigned _texture = 0;
    unsigned _frame = 1;
    bool _hasChanged = false;
};

}  // namespace engine
