#pragma once

#include <vector>

#include "engine/Component.h"
#include "engine/Listed.h"
#include "engine/render/Painter.h"

namespace engine {

/// How particles look and fly, in units of their object's space.
struct ParticleStyle {
    enum class Look { Glow, Chip, Icon };

    Look Shape = Look::Glow;
    std::string IconName;
    std::vector<vec4> Colors{vec4(1)};
    int Burst = 20;      ///< at the start
    float Rate = 0;      ///< per second, as long as it plays
    float Duration = 1;  ///< seconds of giving off particles
    bool IsLooping = false;
    float LifeMin = 0.5f, LifeMax = 1;
    float SpeedMin = 1, SpeedMax = 3;
    vec3 Direction{0, 1, 0};
    float Spread = 180;  ///< degrees away from the direction, 180 for all around
    float Radius = 0;    ///< of the sphere in which they start
    vec3 Gravity{0};
    float Drag = 1;  ///< share of the speed lost per second, roughly
    float SizeMin = 0.1f, SizeMax = 0.2f;
    float EndSize = 0;  ///< share of the size left at the end of the life

    static ParticleStyle Confetti();
    static ParticleStyle Sparkle();
    static ParticleStyle CoinDust();
    /// Sparks that rush outwards and slow down.
    static ParticleStyle Sparks();
    /// One big soft light that swells and fades.
    static ParticleStyle Flash(float size, float seconds);
};

/// Gives off particles. Their places are computed from the time when they are drawn, so it costs nothing when it isn't.
/// On a piece of the user interface the canvas paints it, in canvas units.
class ParticleSystem : public Component, public Listed<ParticleSystem> {
public:
    ParticleSystem() = default;
    explicit ParticleSystem(ParticleStyle style, bool playsWhenShown = false)
        : Style(std::move(style)), PlaysWhenShown(playsWhenShown) {}

    void Play();
    /// No new ones; those in the air live on, unless they are to be cleared.
    void Stop(bool clear = false);
    /// True until the last particle is gone.
    bool IsPlaying() const;
    /// Leaves its parent, keeps its place in the world, and destroys itself when the last particle is gone.
    void Detach();

    void Paint(Painter& painter, const glm::mat4& toPixels) const;

    void OnEnabled() override;

    ParticleStyle Style;
    bool PlaysWhenShown = false;

private:
    double Ending() const;

    double _startedAt = -1e9;
    double _stoppedAt = -1e9;
    uint32_t _seed = 1;
};

}  // namespace engine
