/*
 * Draws the world into a kept picture, copies that to the frame and paints the overlays on top.
 * Passes first report which region changed, and only that is drawn again; when nothing did, the
 * kept picture is used as it is. With multisampling the world goes into a second target and is
 * brought together into the kept one. `Drawing` holds all this between frames, while the look and
 * the settings are shared by the whole file and read at each drawing. `SaveShot` runs the same
 * path with a `Drawing` of its own.
 */
#include "engine/render/Renderer.h"

#include <GLES3/gl3.h>

#include <algorithm>
#include <memory>
#include <utility>

#include "engine/render/Bitmap.h"
#include "engine/render/Camera.h"
#include "engine/render/Device.h"
#include "engine/render/PaintPass.h"
#include "engine/render/ScenePass.h"
#include "engine/render/Scissors.h"
#include "engine/render/Screen.h"

namespace engine {

namespace {

Environment environment;
RenderSettings settings;
int drawCalls = 0;

// A picture with depth to draw into. With several samples a pixel it can only be copied from.
class Target {
public:
    Target(glm::ivec2 size, int samples) : _size(size), _samples(samples) {
        glGenFramebuffers(1, &_frame);
        glGenRenderbuffers(2, _buffers);
        glBindFramebuffer(GL_FRAMEBUFFER, _frame);
        Attach(_buffers[0], GL_RGBA8, GL_COLOR_ATTACHMENT0);
        Attach(_buffers[1], GL_DEPTH_COMPONENT24, GL_DEPTH_ATTACHMENT);
    }
    ~Target() {
        glDeleteFramebuffers(1, &_frame);
        glDeleteRenderbuffers(2, _buffers);
    }
    Target(const Target&) = delete;

    bool Fits(glm::ivec2 size, int samples) const { return size == _size && samples == _samples; }
    unsigned Frame() const { return _frame; }

private:
    void Attach(unsigned buffer, GLenum format, GLenum place) const {
        glBindRenderbuffer(GL_RENDERBUFFER, buffer);
        glRenderbufferStorageMultisample(GL_RENDERBUFFER, _samples, format, _size.x, _size.y);
        glFramebufferRenderbuffer(GL_FRAMEBUFFER, place, GL_RENDERBUFFER, buffer);
    }

    glm::ivec2 _size;
    int _samples;
    unsigned _frame = 0, _buffers[2]{};
};

// Copying from a target with several samples needs equal sizes on both sides; only single-sampled
// pictures are stretched.
void Copy(unsigned from, glm::ivec2 fromSize, unsigned to, glm::ivec2 toSize) {
    glBindFramebuffer(GL_READ_FRAMEBUFFER, from);
    glBindFramebuffer(GL_DRAW_FRAMEBUFFER, to);
    glBlitFramebuffer(0, 0, fromSize.x, fromSize.y, 0, 0, toSize.x, toSize.y, GL_COLOR_BUFFER_BIT,
                      fromSize == toSize ? GL_NEAREST : GL_LINEAR);
}

// True means a fresh target without usable content, which must be drawn as a whole. The old one is
// freed first, so that both never take up memory together.
bool Renew(std::unique_ptr<Target>& target, glm::ivec2 size, int samples) {
    if (target && target->Fits(size, samples)) return false;
    target.reset();
    target = std::make_unique<Target>(size, samples);
    return true;
}

// What is kept on the graphics chip between frames.
class Drawing {
public:
    explicit Drawing(bool isFast) : _scene(isFast) {}

    void Draw(unsigned frame) {
        const Camera* camera = Camera::Main();
        const glm::ivec2 size = Screen::Size();
        // At least one pixel on each side, however small the scale: 1920 by 1080 at 0.5 is drawn
        // as 960 by 540.
        const glm::ivec2 drawnSize = glm::max(glm::ivec2(Screen::Size() * settings.Scale), glm::ivec2(1));
        const bool isNew = Renew(_world, drawnSize, 0);
        const bool isSampled = settings.Multisamples > 1;
        // The sampled target is only made when it is wanted.
        const bool hasNewSamples = isSampled && Renew(_sampled, drawnSize, settings.Multisamples);
        // Only where something moves is the table drawn again.
        Region changed = _scene.Prepare(camera, environment, settings.ShadowMapSize);
        changed.Add(_paint.PrepareWorld(camera));
        // New targets hold nothing to build on, and a changed environment can show anywhere.
        if (isNew || hasNewSamples || environment != _drawnEnvironment) changed = Region::Whole();
        if (!changed.IsEmpty()) DrawWorld(isSampled ? *_sampled : *_world, drawnSize, changed);
        // Needed in each frame, even without changes. The overlays go onto the copy, so the kept
        // world stays free of them.
        Copy(_world->Frame(), drawnSize, frame, size);
        // Binds the frame for reading too, where the copy had left the kept world; `ReadFrame`
        // reads from what is bound here.
        glBindFramebuffer(GL_FRAMEBUFFER, frame);
        glViewport(0, 0, size.x, size.y);
        _paint.DrawOverlays();
        drawCalls = _scene.DrawCalls() + _paint.TakeDrawCalls();
    }

private:
    void DrawWorld(const Target& target, glm::ivec2 size, const Region& region) {
        glBindFramebuffer(GL_FRAMEBUFFER, target.Frame());
        glViewport(0, 0, size.x, size.y);
        // Clearing the depth obeys this mask, so it must be open before the clear.
        glDepthMask(GL_TRUE);
        {
            const Scissors scissors(region, size);
            glClear(GL_DEPTH_BUFFER_BIT);
            _scene.Draw(environment, region);
            _paint.DrawWorld();
        }
        // Comes after the block, so that the scissors are gone before the whole picture is copied.
        // Drawing straight into `_world` needs no copy.
        if (&target != _world.get()) Copy(target.Frame(), size, _world->Frame(), size);
        _drawnEnvironment = environment;
    }

    ScenePass _scene;
    PaintPass _paint;
    // Samples are brought together first: a copy may do that or stretch, not both, and not to every window.
    std::unique_ptr<Target> _sampled, _world;
    Environment _drawnEnvironment;
};

// For the frames on the screen; pictures are drawn without haste.
std::unique_ptr<Drawing> drawing;

// The list is made at the first call, so an overlay created before the globals of this file finds
// it ready. It doesn't own the overlays.
std::vector<Overlay*>& Overlays() {
    static std::vector<Overlay*> overlays;
    return overlays;
}

// Takes the picture from the frame bound for reading, which must be single-sampled.
Bitmap ReadFrame(glm::ivec2 size) {
    Bitmap upsideDown(size.x, size.y), picture(size.x, size.y);
    glPixelStorei(GL_PACK_ALIGNMENT, 1);
    glReadPixels(0, 0, size.x, size.y, GL_RGBA, GL_UNSIGNED_BYTE, upsideDown.pixels.data());
    // The graphics chip gives the lowest row first, a picture file starts with the top one.
    for (int y = 0; y < size.y; ++y)
        std::copy_n(upsideDown.At(0, size.y - 1 - y), static_cast<std::size_t>(size.x) * 4, picture.At(0, y));
    // Makes the picture opaque, whatever alpha the painting left in the frame.
    for (std::size_t i = 3; i < picture.pixels.size(); i += 4) picture.pixels[i] = 255;
    return picture;
}

}  // namespace

Overlay::Overlay() { Overlays().push_back(this); }
Overlay::~Overlay() { std::erase(Overlays(), this); }

// Overlays of equal order keep the order in which they were created, since the sort is stable and
// works on a copy.
std::vector<Overlay*> Overlay::InOrder() {
    std::vector<Overlay*> sorted = Overlays();
    std::stable_sort(sorted.begin(), sorted.end(),
                     [](const Overlay* a, const Overlay* b) { return a->PaintOrder() < b->PaintOrder(); });
    return sorted;
}

Environment& Renderer::Look() { return environment; }
RenderSettings& Renderer::Settings() { return settings; }
// Counts the latest drawing, be it for the screen or a shot.
int Renderer::DrawCalls() { return drawCalls; }

void Renderer::Draw() {
    if (!Device::Current()) return;
    // Made at the first frame, as its targets need an open device.
    if (!drawing) drawing = std::make_unique<Drawing>(Device::Current()->IsSoftware());
    drawing->Draw(0);
}

void Renderer::SaveShot(const std::string& file, int width, int height) {
    // Kept open for further pictures, until the program ends.
    if (!Device::Current()) new Device("", 64, 64, true);
    const vec2 oldSize = Screen::Size();
    // Unless both sides are positive, the present size of the screen is used.
    if (width > 0 && height > 0) Screen::SetSize({width, height});
    const glm::ivec2 size = Screen::Size();
    // `Drawing` reads the shared settings, so they are set to the defaults for the shot and put
    // back afterwards.
    const RenderSettings usual = std::exchange(settings, RenderSettings());
    {
        const Target target(size, 0);
        // A `Drawing` of its own leaves the kept world and targets of the screen untouched, and
        // draws everything because its targets are new.
        Drawing(false).Draw(target.Frame());
        ReadFrame(size).SavePng(file);
    }
    settings = usual;
    glBindFramebuffer(GL_FRAMEBUFFER, 0);
    Screen::SetSize(oldSize);
}

// Replaces whatever settings were chosen before the device was opened.
void Renderer::OnDeviceOpened(bool isSoftware) { settings = isSoftware ? RenderSettings::Fast() : RenderSettings(); }
// Must run while the context still lives, because the targets delete their buffers in it. The next
// `Draw` makes a new `Drawing`.
void Renderer::OnDeviceClosing() { drawing.reset(); }

}  // namespace engine
