#pragma once

#include <string>

namespace game {

/// What the memory-based quality manager does on each kind of device. Shadows: 0 none, 1 hard, 2 soft. Quality indexes
/// count from the lowest quality.
struct RemoteConfig {
    int ToggleShadowForAll = 2;
    int ToggleShadowForVeryLowEnd = 0;
    int ToggleShadowForLowEnd = 0;
    int ToggleShadowForNormalLevel = 1;
    int ToggleShadowForHighEnd = 0;
    int QualityIndexForVeryLowEnd = 0;
    int QualityIndexForLowEnd = 1;
    int QualityIndexForNormalLevel = 2;
    int QualityIndexForHighEnd = 3;
    /// Gigabytes from which on a device is high-end, normal and low-end.
    std::string AndroidRamValues = "7.3/5.3/3.6";
    float RenderScaleForVeryLowEnd = 0.5f;
    float RenderScaleForLowEnd = 0.6f;
    float RenderScaleForNormalLevel = 0.8f;
    float RenderScaleForHighEnd = 1;

    int ToggleShadowForAllIOS = 2;
    int ToggleShadowForLowEndIOS = 0;
    int ToggleShadowForNormalLevelIOS = 1;
    int ToggleShadowForHighEndIOS = 2;
    int QualityIndexForLowEndIOS = 1;
    int QualityIndexForNormalLevelIOS = 2;
    int QualityIndexForHighEndIOS = 3;
    float RenderScaleForLowEndIOS = 0.5f;
    float RenderScaleForNormalLevelIOS = 0.8f;
    float RenderScaleForHighEndIOS = 1;
};

}  // namespace game
