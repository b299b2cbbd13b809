#pragma once

#include "engine/Component.h"
#include "engine/Listed.h"

namespace engine {

struct Ray {
    vec3 origin{0};
    vec3 direction{0, 0, 1};
};

/// The eye: looks along its object's +z axis. Works without a window.
class Camera : public Component, public Listed<Camera> {
public:
    /// Degrees from bottom to top on a 9:16 screen. Longer screens see more above and below, wider ones more at the
    /// sides.
    float FieldOfView = 40;
    float Near = 0.5f;
    float Far = 200;

    /// The ray through a pixel position, its direction of length 1.
    Ray ScreenToRay(vec2 pixels) const;
    /// Pixel position, and as z the distance in front of the camera (negative behind it).
    vec3 WorldToScreen(vec3 position) const;

    glm::mat4 View() const;
    glm::mat4 Projection() const;

    /// Turns the object so that the camera looks at that place.
    void LookAt(vec3 target);

    /// The enabled camera that was enabled last, or null.
    static Camera* Main();

    void OnEnabled() override;

private:
    unsigned _turn = 0;
};

}  // namespace engine
