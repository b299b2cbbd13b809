#pragma once

#include <map>
#include <memory>

#include "services/Haptics.h"

struct _SDL_Haptic;

namespace services {

struct Services;

/// Shakes whatever SDL finds that can be shaken, and counts the pulses. Without a player it only counts.
class LocalHaptics final : public Haptics {
public:
    explicit LocalHaptics(const Services& services);

    void Play(HapticPreset preset) override;
    int PlayedCount(HapticPreset preset) const;

private:
    struct Close {
        void operator()(_SDL_Haptic* motor) const;
    };

    std::unique_ptr<_SDL_Haptic, Close> _motor;
    std::map<HapticPreset, int> _played;
};

}  // namespace services
