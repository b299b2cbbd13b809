#pragma once

#include <vector>

#include "engine/render/GlProgram.h"
#include "engine/render/Painter.h"
#include "engine/render/PictureAtlas.h"
#include "engine/render/Region.h"

namespace engine {

class Camera;

/// Draws flat things: signs and particles in the world, then everything that lies over the screen.
class PaintPass {
public:
    PaintPass();
    ~PaintPass();
    PaintPass(const PaintPass&) = delete;

    /// Paints the signs and particles of the world. Answers where they differ from those of the last frame.
    Region PrepareWorld(const Camera* camera);
    /// Draws them; the target must hold the world's depth.
    void DrawWorld();
    void DrawOverlays();
    /// Of the calls above, since the last question.
    int TakeDrawCalls();

private:
    struct Painting {
        std::vector<PaintPoint> points;
        std::vector<uint32_t> indices;
    };

    static Region FindChange(const Painting& before, const Painting& now);
    Painting PaintWorld(const Camera& camera, bool isCovered);
    void Draw(const std::vector<PaintPoint>& points, const std::vector<uint32_t>& indices);

    GlProgram _program;
    PictureAtlas _atlas;
    Painting _covered, _uncovered;  // by things in front of them
    unsigned _vertexArray = 0, _buffers[2]{};
    int _drawCalls = 0;
};

}  // namespace engine
