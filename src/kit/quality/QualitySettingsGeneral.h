#pragma once

#include "core/Engine.h"

namespace game {

/// Another way to fit the picture to the device, from its memory alone. It acts only where it is switched on, and then
/// has the last word.
class QualitySettingsGeneral : public Singleton<QualitySettingsGeneral> {
public:
    enum class DeviceCapabilities { VERY_LOW, LOW, NORMAL, HIGH };

    bool QualityManagerAvailable = false;
    bool IsIOS = false;  ///< where the memory tells nothing, and other numbers apply
    DeviceCapabilities CurrentDeviceCapability = DeviceCapabilities::NORMAL;

    static DeviceCapabilities CapabilityOfMemory(int megabytes, const std::string& ramValues);

    void FitTo(DeviceCapabilities capability);

    void OnCreated() override;
    void OnFrame() override;

private:
    void SetShadows(int mode);

    float _shadowStrength = 0;  // as authored
    bool _isDone = false;
};

}  // namespace game
