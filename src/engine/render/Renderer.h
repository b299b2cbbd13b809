#pragma once

#include <string>
#include <vector>

#include "engine/Pose.h"

namespace engine {

class Painter;

/// Light and background of the whole scene.
struct Environment {
    vec3 LightDirection{0.30f, -1.0f, 0.42f};  ///< the way that the light travels
    vec3 LightColor{0.42f, 0.40f, 0.33f};
    vec3 SkyColor{0.60f, 0.60f, 0.70f};     ///< soft light from above
    vec3 GroundColor{0.42f, 0.30f, 0.62f};  ///< and from below
    float ShadowStrength = 0.5f;
    vec3 BackgroundTop{0.235f, 0.169f, 0.533f};
    vec3 BackgroundMiddle{0.392f, 0.282f, 0.741f};
    vec3 BackgroundBottom{0.180f, 0.118f, 0.420f};

    bool operator==(const Environment&) const = default;
};

struct RenderSettings {
    int Multisamples = 4;
    float Scale = 1;  ///< size of the drawn 3D picture, as a share of the screen's
    int ShadowMapSize = 1024;
    int FramesPerSecond = 60;  ///< the most that are drawn

    /// What a machine without a graphics chip can draw 60 times a second.
    static RenderSettings Fast() { return {1, 1, 512, 60}; }
};

/// Something painted over the 3D picture, such as a canvas. Higher orders are in front.
class Overlay {
public:
    Overlay();
    virtual ~Overlay();
    Overlay(const Overlay&) = delete;

    virtual int PaintOrder() const { return 0; }
    /// The painter starts in pixels from the lower left corner.
    virtual void Paint(Painter& painter) = 0;

    /// All living ones, those in front last.
    static std::vector<Overlay*> InOrder();
};

/// Draws all mesh renderers, particles, world signs and overlays.
struct Renderer {
    static Environment& Look();
    /// Chosen when the device opens, and free to change after that.
    static RenderSettings& Settings();

    /// Draws the frame to the open device; does nothing without one.
    static void Draw();
    /// Draws the frame into a PNG file at the best quality, and opens an offscreen device for that if none is open.
    /// With a size, the screen has that size while it is drawn.
    static void SaveShot(const std::string& file, int width = 0, int height = 0);
    /// Draw calls of the last frame.
    static int DrawCalls();
    /// The device calls these after it opened and before it closes.
    static void OnDeviceOpened(bool isSoftware);
    static void OnDeviceClosing();
};

}  // namespace engine
