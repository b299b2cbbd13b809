#pragma once

#include "engine/render/GlProgram.h"
#include "engine/render/PictureAtlas.h"

namespace engine {

class Camera;
class Painter;

/// Draws flat things: signs and particles in the world, then everything that lies over the screen.
class PaintPass {
public:
    PaintPass();
    ~PaintPass();
    PaintPass(const PaintPass&) = delete;

    /// The target must hold the world's depth.
    void DrawWorld(const Camera& camera);
    void DrawOverlays();
    /// Of the calls above, since the last question.
    int TakeDrawCalls();

private:
    void Draw(const Painter& painter);

    GlProgram _program;
    PictureAtlas _atlas;
    unsigned _vertexArray = 0, _buffers[2]{};
    int _drawCalls = 0;
};

}  // namespace engine
