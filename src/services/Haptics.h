#pragma once

namespace services {

enum class HapticPreset { Selection, SoftImpact };

/// The phone's vibration motor.
class Haptics {
public:
    virtual ~Haptics() = default;
    /// Does nothing on a device without a motor.
    virtual void Play(HapticPreset preset) = 0;
};

}  // namespace services
