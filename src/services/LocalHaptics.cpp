/*
 * Opens the first haptic device unless the game is headless, and plays a preset as a rumble in one
 * of two strengths.
 */
#include "services/LocalHaptics.h"

#include <SDL2/SDL.h>

#include "services/Services.h"

namespace services {

LocalHaptics::LocalHaptics(const Services& services) {
    if (services.options.isHeadless || SDL_InitSubSystem(SDL_INIT_HAPTIC) != 0 || SDL_NumHaptics() < 1) return;
    _motor.reset(SDL_HapticOpen(0));
    if (_motor && SDL_HapticRumbleInit(_motor.get()) != 0) _motor.reset();
}

void LocalHaptics::Play(HapticPreset preset) {
    // Counted before the motor is looked at, so a run without one still reports its pulses.
    ++_played[preset];
    if (!_motor) return;
    const bool isLight = preset == HapticPreset::Selection;
    SDL_HapticRumblePlay(_motor.get(), isLight ? 0.3f : 0.6f, isLight ? 12 : 35);
}

int LocalHaptics::PlayedCount(HapticPreset preset) const {
    const auto found = _played.find(preset);
    return found == _played.end() ? 0 : found->second;
}

void LocalHaptics::Close::operator()(_SDL_Haptic* motor) const { SDL_HapticClose(motor); }

}  // namespace services
