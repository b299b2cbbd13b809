/*
 * Derives angle and hue from the time since start, so the speed does not depend on the frame rate.
 */
#include "kit/Loading.h"

#include <cmath>

#include "engine/ui/Image.h"

namespace game {

namespace {

// A colour of that hue (0..1) at full brightness.
vec4 ColorOf(float hue, float saturation) {
    // Hue 0 gives distances 3, 1, 1, less one 2, 0, 0, clamped to 1, 0, 0: pure red.
    vec3 away = glm::abs(glm::fract(vec3(hue) + vec3(0, 2.0f / 3, 1.0f / 3)) * 6.0f - 3.0f) - 1.0f;
    return vec4(glm::mix(vec3(1), glm::clamp(away, 0.0f, 1.0f), saturation), 1);
}

}  // namespace

void Loading::OnFirstFrame() { _period = RandomPeriod ? Random::Range(0.0f, 1.0f) : 0; }

void Loading::OnFrame() {
    auto share = [this](float speed) {
        // A share of one cycle: speed 0.5 takes 2 seconds for a round.
        return static_cast<float>(std::fmod(speed * Time::SinceStart() + _period, 1.0));
    };
    if (Rotation) Transform().SetLocalEulerAngles({0, 0, -360 * share(RotationSpeed)});
    if (Rainbow) Object().Get<Image>()->SetColor(ColorOf(share(RainbowSpeed), RainbowSaturation));
}

}  // namespace game
