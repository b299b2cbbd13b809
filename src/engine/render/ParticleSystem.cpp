/*
 * Recreates particles from a seed and the time since `Play` at each painting, so no list of living
 * ones is kept. `Play` and `Stop` only set times and the seed; `Paint` works out which particles
 * can still be alive and hands the number and age of each to `PaintOne`. The same number gives the
 * same chances in each frame, which keeps a particle on its path. Changing `Style` while it plays
 * therefore also changes particles already in the air.
 */
#include "engine/render/ParticleSystem.h"

#include <glm/gtc/constants.hpp>
#include <glm/gtc/matrix_transform.hpp>

#include <cmath>

#include "engine/Time.h"

namespace engine {

namespace {

uint32_t lastSeed = 0;

// A particle's chances come from its number, never from the game's own chance.
class Chances {
public:
    // Particles of a burst have neighbouring seeds; the multiplication and the first step, thrown
    // away, pull their chances apart.
    explicit Chances(uint32_t seed) : _state(seed * 2654435761u + 1) { Next(); }
    // 24 bits divided by 2^24 fit a float exactly, so the result never reaches 1. Choosing a
    // colour by index relies on that.
    float Next() {
        _state ^= _state << 13;
        _state ^= _state >> 17;
        _state ^= _state << 5;
        return static_cast<float>(_state >> 8) / 16777216.0f;
    }
    float Between(float low, float high) { return glm::mix(low, high, Next()); }

private:
    uint32_t _state;
};

// A direction at most `spread` degrees from the axis, evenly spread over that cap of the sphere,
// because equal steps of height cut off equal areas. With 180 the height runs from -1 to 1, with
// 45 from about 0.71 to 1. A direction of zero length counts as up.
vec3 Scattered(Chances& chances, vec3 direction, float spread) {
    const vec3 axis = glm::length(direction) > 0 ? glm::normalize(direction) : vec3(0, 1, 0);
    const float height = glm::mix(std::cos(glm::radians(glm::min(spread, 180.0f))), 1.0f, chances.Next());
    const float angle = chances.Next() * glm::two_pi<float>();
    // The helper axis changes when the first one is nearly parallel, as the cross product would
    // then be too short to normalize.
    const vec3 side = glm::normalize(glm::cross(axis, glm::abs(axis.z) < 0.9f ? vec3(0, 0, 1) : vec3(1, 0, 0)));
    const vec3 other = glm::cross(axis, side);
    return axis * height +
           std::sqrt(glm::max(1 - height * height, 0.0f)) * (side * std::cos(angle) + other * std::sin(angle));
}

void PaintOne(Painter& painter, const ParticleStyle& style, const glm::mat4& toPixels, uint32_t seed, float age) {
    Chances chances(seed);
    const float life = chances.Between(style.LifeMin, style.LifeMax);
    if (age < 0 || age >= life) return;
    const vec3 velocity =
        Scattered(chances, style.Direction, style.Spread) * chances.Between(style.SpeedMin, style.SpeedMax);
    // The cube root fills the sphere evenly instead of crowding its middle: a chance of 0.125
    // gives half the radius.
    const vec3 start = Scattered(chances, style.Direction, 180) * (style.Radius * std::cbrt(chances.Next()));
    const float size = chances.Between(style.SizeMin, style.SizeMax) * glm::mix(1.0f, style.EndSize, age / life);
    vec4 color = style.Colors[static_cast<std::size_t>(chances.Next() * static_cast<float>(style.Colors.size()))];
    // Full colour for three quarters of the life, then a steady fade: at 0.9 of the life 0.4 is
    // left.
    color.a *= glm::min(1.0f, 4 * (1 - age / life));
    // The speed falls as exp(-Drag * t), and this is its sum over time. With a drag of 4 the way
    // never exceeds a quarter of the starting speed; without drag a division by zero must be
    // avoided.
    const float way = style.Drag > 0 ? (1 - std::exp(-style.Drag * age)) / style.Drag : age;
    const vec3 place = start + velocity * way + style.Gravity * (age * age / 2);

    const vec4 projected = toPixels * vec4(place, 1);
    // Behind the viewer, where the division would mirror the particle into the picture.
    if (projected.w <= 0) return;
    const vec3 pixel = vec3(projected) / projected.w;
    // Pixels covered by one unit along an axis of the object. The larger of x and y counts, so
    // particles don't vanish when one of them points at the viewer.
    const auto reach = [&](int axis) {
        const vec4 beside = projected + toPixels[axis];
        return glm::distance(vec2(beside) / beside.w, vec2(pixel));
    };
    const float radius = size * glm::max(reach(0), reach(1)) / 2;
    painter.SetTransform(glm::translate(glm::mat4(1), pixel));
    const float turn = chances.Next() * 6 + age * chances.Between(-6, 6);
    switch (style.Shape) {
        case ParticleStyle::Look::Glow: painter.Glow({0, 0}, radius, color); break;
        case ParticleStyle::Look::Icon: painter.Icon(style.IconName, {vec2(-radius), vec2(radius)}, color); break;
        case ParticleStyle::Look::Chip: {
            // Paper flutters: its width changes as it turns, and it is darker when seen from the side.
            const float flutter = std::cos(turn * 2.3f);
            color = vec4(vec3(color) * glm::mix(0.75f, 1.0f, glm::abs(flutter)), color.a);
            painter.Chip({0, 0}, vec2(std::cos(turn), std::sin(turn)) * radius * flutter,
                         vec2(-std::sin(turn), std::cos(turn)) * radius * 0.6f, color);
            break;
        }
    }
}

}  // namespace

ParticleStyle ParticleStyle::Confetti() {
    ParticleStyle style;
    style.Shape = Look::Chip;
    style.Colors = {
        {1, 0.36f, 0.42f, 1}, {1, 0.76f, 0.2f, 1}, {0.3f, 0.85f, 0.5f, 1}, {0.3f, 0.66f, 1, 1}, {0.95f, 0.5f, 0.9f, 1}};
    style.Burst = 70;
    style.LifeMin = 1.2f, style.LifeMax = 2.2f;
    style.SpeedMin = 5, style.SpeedMax = 13;
    style.Spread = 45;
    style.Gravity = {0, -5, 0};
    style.Drag = 1.8f;
    style.SizeMin = 0.16f, style.SizeMax = 0.3f;
    style.EndSize = 0.8f;
    return style;
}

ParticleStyle ParticleStyle::Sparkle() {
    ParticleStyle style;
    style.Colors = {{1, 1, 1, 0.9f}, {1, 0.93f, 0.6f, 0.9f}};
    style.Burst = 18;
    style.LifeMin = 0.3f, style.LifeMax = 0.7f;
    style.SpeedMin = 1.5f, style.SpeedMax = 4;
    style.Drag = 3;
    style.SizeMin = 0.12f, style.SizeMax = 0.35f;
    return style;
}

ParticleStyle ParticleStyle::CoinDust() {
    ParticleStyle style;
    style.Colors = {{1, 1, 1, 0.35f}, {0.85f, 0.8f, 1, 0.3f}};
    style.Burst = 12;
    style.LifeMin = 0.25f, style.LifeMax = 0.5f;
    style.SpeedMin = 0.8f, style.SpeedMax = 1.8f;
    style.Spread = 95;
    style.Drag = 4;
    style.SizeMin = 0.2f, style.SizeMax = 0.45f;
    style.EndSize = 1.6f;
    return style;
}

ParticleStyle ParticleStyle::Sparks() {
    ParticleStyle style;
    style.Burst = 34;
    style.LifeMin = 0.35f, style.LifeMax = 0.8f;
    style.SpeedMin = 3, style.SpeedMax = 9;
    style.Drag = 4.5f;
    style.Radius = 0.3f;
    style.SizeMin = 0.16f, style.SizeMax = 0.5f;
    return style;
}

ParticleStyle ParticleStyle::Flash(float size, float seconds) {
    ParticleStyle style;
    style.Burst = 1;
    style.LifeMin = style.LifeMax = seconds;
    style.SpeedMin = style.SpeedMax = 0;
    style.SizeMin = style.SizeMax = size;
    style.EndSize = 1.5f;
    return style;
}

void ParticleSystem::OnEnabled() {
    if (PlaysWhenShown) Play();
}

void ParticleSystem::Play() {
    _startedAt = Time::SinceStart();
    // Far beyond any real time, which means not stopped.
    _stoppedAt = 1e18;
    _seed = ++lastSeed * 7919;
}

void ParticleSystem::Stop(bool clear) {
    // The earliest stop counts, so a second call doesn't let out more particles.
    _stoppedAt = glm::min(_stoppedAt, Time::SinceStart());
    if (clear) _startedAt = -1e9;
}

// The latest moment at which a particle can be alive. Without a rate only the burst counts, so
// confetti ends 2.2 seconds after `Play`.
double ParticleSystem::Ending() const {
    const double own = Style.IsLooping ? 1e18 : _startedAt + (Style.Rate > 0 ? Style.Duration : 0);
    return glm::min(own, _stoppedAt) + Style.LifeMax;
}

bool ParticleSystem::IsPlaying() const { return _startedAt >= 0 && Time::SinceStart() < Ending(); }

void ParticleSystem::Detach() {
    Object().SetParent(nullptr, true);
    // Must come before `Ending` is asked, which for a looping style lies at 1e18 until it is
    // stopped.
    Stop();
    Object().Destroy(static_cast<float>(glm::max(Ending() - Time::SinceStart(), 0.0)));
}

void ParticleSystem::Paint(Painter& painter, const glm::mat4& toPixels) const {
    if (!IsPlaying() || Style.Colors.empty()) return;
    const double playing = Time::SinceStart() - _startedAt;
    const double giving = _stoppedAt - _startedAt;
    const double duration = glm::max(static_cast<double>(Style.Duration), 0.01);
    // Whatever was born before this is dead by now, so a long play costs no more than a short one.
    const double oldest = glm::max(playing - Style.LifeMax, 0.0);
    const auto lastRound = static_cast<uint32_t>(Style.IsLooping ? playing / duration : 0);
    // A looping style bursts at the start of each round. With a duration of 1, a longest life of
    // 1.5 and 3.2 seconds played, `oldest` is 1.7 and rounds 1 to 3 are painted.
    for (auto round = static_cast<uint32_t>(Style.IsLooping ? oldest / duration : 0); round <= lastRound; ++round)
        for (int i = 0; i < Style.Burst && round * duration <= giving; ++i)
            PaintOne(painter, Style, toPixels, _seed + round * 1009 + i,
                     static_cast<float>(playing - round * duration));
    if (Style.Rate <= 0) return;
    const double end = glm::min(playing, Style.IsLooping ? giving : glm::min(giving, duration));
    // Particle i is born at i / Rate: with 20 per second, a longest life of 1 and 3 seconds
    // played, 40 to 59 are tried. The added 500000 keeps their chances apart from those of the
    // first bursts.
    for (auto i = static_cast<uint32_t>(oldest * Style.Rate); i / Style.Rate < end; ++i)
        PaintOne(painter, Style, toPixels, _seed + 500000 + i, static_cast<float>(playing - i / Style.Rate));
}

}  // namespace engine
