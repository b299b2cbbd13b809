/*
 * Converts between world and screen for the camera that was enabled last. Projection and View feed
 * WorldToScreen, and ScreenToRay undoes the same projection, so drawing and picking agree.
 */
#include "engine/render/Camera.h"

#include <glm/gtc/matrix_transform.hpp>

#include "engine/render/Screen.h"

namespace engine {

namespace {
constexpr float kReferenceAspect = 9.0f / 16;
unsigned turns = 0;
}  // namespace

void Camera::OnEnabled() { _turn = ++turns; }

Camera* Camera::Main() {
    Camera* main = nullptr;
    ForEach([&](Camera& camera) {
        if (camera.IsEnabled() && (!main || camera._turn > main->_turn)) main = &camera;
    });
    return main;
}

glm::mat4 Camera::View() const {
    // Undoes the object's position and rotation; its scale has no part in the view.
    const glm::mat4 turn = glm::mat4_cast(glm::conjugate(Transform().Rotation()));
    return glm::translate(turn, -Transform().Position());
}

glm::mat4 Camera::Projection() const {
    const float aspect = Screen::Aspect();
    float halfHeight = glm::tan(glm::radians(FieldOfView) / 2);
    // Keeps the visible width on narrow screens. At aspect 0.45 the half height grows by 0.5625 /
    // 0.45 = 1.25.
    if (aspect < kReferenceAspect) halfHeight *= kReferenceAspect / aspect;
    return glm::perspectiveLH_NO(2 * glm::atan(halfHeight), aspect, Near, Far);
}

Ray Camera::ScreenToRay(vec2 pixels) const {
    // Maps pixels to -1 to 1, with y counted from the bottom; the middle of the screen gives 0, 0,
    // straight ahead.
    const vec2 place = pixels / Screen::Size() * 2.0f - 1.0f;
    const glm::mat4 projection = Projection();
    const vec3 direction(place.x / projection[0][0], place.y / projection[1][1], 1);
    return {Transform().Position(), Transform().Rotation() * glm::normalize(direction)};
}

vec3 Camera::WorldToScreen(vec3 position) const {
    const vec4 clip = Projection() * View() * vec4(position, 1);
    const float depth = clip.w;
    // Avoids dividing by zero. Points behind the camera come out mirrored, with a negative depth
    // in z to tell them by.
    const float divisor = glm::abs(depth) < 1e-6f ? 1e-6f : depth;
    return {(vec2(clip) / divisor * 0.5f + 0.5f) * Screen::Size(), depth};
}

void Camera::LookAt(vec3 target) {
    const vec3 forward = glm::normalize(target - Transform().Position());
    // Looking almost straight up or down, the usual up would be parallel to forward and leave the
    // turn undefined.
    const vec3 up = glm::abs(forward.y) > 0.999f ? vec3(0, 0, 1) : vec3(0, 1, 0);
    Transform().SetRotation(glm::quatLookAtLH(forward, up));
}

}  // namespace engine
