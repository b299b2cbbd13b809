/*
 * Turns signs, particles and overlays into textured triangles and draws them with one atlas, one
 * program and one pair of buffers. PrepareWorld paints two lists, one for drawing with the depth
 * test and one without, keeps them and answers where they differ from the lists before; DrawWorld
 * then draws what was kept. Overlays are not kept: a Painter fills its lists, and its callback
 * draws them at each flush. Both ways end in Draw, which also counts the calls.
 */
#include "engine/render/PaintPass.h"

#include <GLES3/gl3.h>

#include <glm/gtc/matrix_transform.hpp>

#include <algorithm>
#include <utility>

#include "engine/render/Camera.h"
#include "engine/render/ParticleSystem.h"
#include "engine/render/Renderer.h"
#include "engine/render/Screen.h"
#include "engine/render/WorldSign.h"

namespace engine {

namespace {

// Pixels, with the depth of the clip space kept.
glm::mat4 PixelsToClip() {
    // Scales first, then moves: on a screen of 800 by 600, (0, 0) lands at (-1, -1) and (800, 600)
    // at (1, 1), so y grows upwards.
    const vec2 size = Screen::Size();
    return glm::scale(glm::translate(glm::mat4(1), {-1, -1, 0}), {2 / size.x, 2 / size.y, 1});
}

bool IsUI(const GameObject& object) { return dynamic_cast<const UIRect*>(&object.Transform()) != nullptr; }

}  // namespace

// The vertex array records for each attribute the buffer bound at that moment, and the element
// buffer as well, so both are bound before the pointers are set.
PaintPass::PaintPass() : _program("paint") {
    glGenVertexArrays(1, &_vertexArray);
    glGenBuffers(2, _buffers);
    glBindVertexArray(_vertexArray);
    glBindBuffer(GL_ARRAY_BUFFER, _buffers[0]);
    glBindBuffer(GL_ELEMENT_ARRAY_BUFFER, _buffers[1]);
    constexpr GLsizei stride = sizeof(PaintPoint);
    const auto at = [](std::size_t offset) { return reinterpret_cast<void*>(offset); };
    glVertexAttribPointer(0, 4, GL_FLOAT, GL_FALSE, stride, at(offsetof(PaintPoint, position)));
    glVertexAttribPointer(1, 2, GL_FLOAT, GL_FALSE, stride, at(offsetof(PaintPoint, picture)));
    glVertexAttribPointer(2, 4, GL_UNSIGNED_BYTE, GL_TRUE, stride, at(offsetof(PaintPoint, color)));
    glVertexAttribPointer(3, 1, GL_FLOAT, GL_FALSE, stride, at(offsetof(PaintPoint, greyness)));
    for (unsigned place = 0; place < 4; ++place) glEnableVertexAttribArray(place);
    glBindVertexArray(0);
}

PaintPass::~PaintPass() {
    glDeleteVertexArrays(1, &_vertexArray);
    glDeleteBuffers(2, _buffers);
}

// Without a camera both lists stay empty, so everything painted before counts as changed. The
// comparison must come before the moves, which overwrite the old lists.
Region PaintPass::PrepareWorld(const Camera* camera) {
    Painting covered, uncovered;
    if (camera) {
        covered = PaintWorld(*camera, true);
        uncovered = PaintWorld(*camera, false);
    }
    Region changed = FindChange(_covered, covered);
    changed.Add(FindChange(_uncovered, uncovered));
    _covered = std::move(covered);
    _uncovered = std::move(uncovered);
    return changed;
}

// Compares triangles at the same position in both lists, by their points and not by the numbers of
// these. A triangle inserted early therefore shifts those after it, which can then count as
// changed too. A changed triangle adds its old place as well as its new one.
Region PaintPass::FindChange(const Painting& before, const Painting& now) {
    Region changed;
    const auto addTriangle = [&changed](const Painting& painting, std::size_t first) {
        if (first >= painting.indices.size()) return;
        Region triangle;
        for (std::size_t i = first; i < first + 3; ++i) {
            const vec4 place = painting.points[painting.indices[i]].position;
            // The floor for w keeps a corner at or behind the camera from dividing by zero or
            // flipping its sign.
            triangle.Add(vec2(place) / glm::max(place.w, 0.01f));
        }
        changed.Add(triangle.WithEdges());
    };
    const auto isSame = [&](std::size_t i) {
        return i < before.indices.size() && i < now.indices.size() &&
               before.points[before.indices[i]] == now.points[now.indices[i]];
    };
    for (std::size_t i = 0; i < std::max(before.indices.size(), now.indices.size()); i += 3) {
        if (isSame(i) && isSame(i + 1) && isSame(i + 2)) continue;
        addTriangle(before, i);
        addTriangle(now, i);
    }
    return changed;
}

PaintPass::Painting PaintPass::PaintWorld(const Camera& camera, bool isCovered) {
    // The painter applies PixelsToClip again, which cancels the inverse. The detour through pixels
    // lets it measure how many pixels a unit covers.
    const glm::mat4 worldToPixels = glm::inverse(PixelsToClip()) * camera.Projection() * camera.View();
    std::vector<std::pair<float, WorldSign*>> signs;
    WorldSign::ForEach([&](WorldSign& sign) {
        if (!sign.IsEnabled() || sign.IsCovered != isCovered) return;
        const float distance = camera.WorldToScreen(sign.Transform().Position()).z;
        if (distance > camera.Near) signs.emplace_back(distance, &sign);
    });
    // Far signs first, since blending needs the nearer ones on top. Signs at equal distance keep
    // the order in which they were met.
    std::stable_sort(signs.begin(), signs.end(), [](const auto& a, const auto& b) { return a.first > b.first; });

    // What was painted before the atlas began anew is lost; the next frame has it all.
    Painter painter(_atlas, PixelsToClip(), [](Painter&) {});
    for (const auto& [distance, sign] : signs) {
        painter.SetTransform(worldToPixels * sign->Transform().WorldMatrix());
        painter.SetAlpha(sign->Alpha);
        sign->Paint(painter);
    }
    painter.SetAlpha(1);
    if (isCovered)
        ParticleSystem::ForEach([&](const ParticleSystem& particles) {
            if (particles.IsEnabled() && !IsUI(particles.Object()))
                particles.Paint(painter, worldToPixels * particles.Transform().WorldMatrix());
        });
    return {std::move(painter.points), std::move(painter.indices)};
}

void PaintPass::DrawWorld() {
    glDepthMask(GL_FALSE);
    glEnable(GL_DEPTH_TEST);
    Draw(_covered.points, _covered.indices);
    glDisable(GL_DEPTH_TEST);
    Draw(_uncovered.points, _uncovered.indices);
    glDepthMask(GL_TRUE);
}

void PaintPass::DrawOverlays() {
    glDisable(GL_DEPTH_TEST);
    // Without depth, things in front of the screen's plane would be cut off.
    const glm::mat4 flat = glm::scale(PixelsToClip(), {1, 1, 0});
    Painter painter(_atlas, flat, [this](const Painter& full) { Draw(full.points, full.indices); });
    for (Overlay* overlay : Overlay::InOrder()) {
        painter.SetTransform(glm::mat4(1));
        painter.SetAlpha(1);
        painter.SetGreyness(0);
        overlay->Paint(painter);
    }
    // Draws what is still in the lists; the painter's destructor does not.
    painter.Flush();
}

void PaintPass::Draw(const std::vector<PaintPoint>& points, const std::vector<uint32_t>& indices) {
    if (indices.empty()) return;
    glDisable(GL_CULL_FACE);
    glEnable(GL_BLEND);
    // The painter has already multiplied the colours by their alpha, hence GL_ONE for the source.
    glBlendFunc(GL_ONE, GL_ONE_MINUS_SRC_ALPHA);
    _program.Use();
    _program.SetTexture("pictures", 0);
    glActiveTexture(GL_TEXTURE0);
    glBindTexture(GL_TEXTURE_2D, _atlas.Texture());
    glBindVertexArray(_vertexArray);
    glBindBuffer(GL_ARRAY_BUFFER, _buffers[0]);
    glBufferData(GL_ARRAY_BUFFER, static_cast<GLsizeiptr>(points.size() * sizeof(PaintPoint)), points.data(),
                 GL_STREAM_DRAW);
    glBufferData(GL_ELEMENT_ARRAY_BUFFER, static_cast<GLsizeiptr>(indices.size() * sizeof(uint32_t)), indices.data(),
                 GL_STREAM_DRAW);
    glDrawElements(GL_TRIANGLES, static_cast<GLsizei>(indices.size()), GL_UNSIGNED_INT, nullptr);
    glBindVertexArray(0);
    ++_drawCalls;
}

int PaintPass::TakeDrawCalls() { return std::exchange(_drawCalls, 0); }

}  // namespace engine
