#pragma once

#include "core/Engine.h"
#include "services/Haptics.h"

namespace game {

using services::HapticPreset;

/// The one gate for vibrations: they play only while the player wants them.
class VibrationController : public Singleton<VibrationController> {
public:
    void Haptic(HapticPreset preset);
    void SelectionHaptic() { Haptic(HapticPreset::Selection); }
    /// Plays the soft impact, in spite of its name.
    void RigidImpactHaptic() { Haptic(HapticPreset::SoftImpact); }
    bool IsVibrationActive() const;
};

/// The light tick of most touches; nothing outside the game scene.
void SelectionHaptic();

}  // namespace game
