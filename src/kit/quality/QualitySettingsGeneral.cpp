/*
 * Maps a device tier to shadows, quality tier, render scale and frame rate. Creation installs the
 * config and remembers the authored shadow strength; the first frame on which the manager is
 * switched on picks a tier and hands it to FitTo, which pushes the numbers to QualityController
 * and the renderer. Creation has to come first, because both later steps read the config through
 * its global pointer.
 */
#include "kit/quality/QualitySettingsGeneral.h"

#include <sstream>

#include "core/GlobalVariables.h"
#include "kit/quality/QualityController.h"
#include "kit/quality/RemoteConfig.h"
#include "services/Services.h"

namespace game {

namespace {

struct Level {
    int shadows;
    int qualityIndex;
    float renderScale;
};

Level LevelOnIOS(QualitySettingsGeneral::DeviceCapabilities capability, const RemoteConfig& config) {
    using enum QualitySettingsGeneral::DeviceCapabilities;
    switch (capability) {
        case LOW:
            return {config.ToggleShadowForLowEndIOS, config.QualityIndexForLowEndIOS, config.RenderScaleForLowEndIOS};
        case HIGH:
            return {config.ToggleShadowForHighEndIOS, config.QualityIndexForHighEndIOS,
                    config.RenderScaleForHighEndIOS};
        // NORMAL and VERY_LOW both land here, as iOS has three sets of numbers for the four tiers.
        default:
            return {config.ToggleShadowForNormalLevelIOS, config.QualityIndexForNormalLevelIOS,
                    config.RenderScaleForNormalLevelIOS};
    }
}

Level LevelOf(QualitySettingsGeneral::DeviceCapabilities capability, const RemoteConfig& config) {
    using enum QualitySettingsGeneral::DeviceCapabilities;
    switch (capability) {
        case VERY_LOW:
            return {config.ToggleShadowForVeryLowEnd, config.QualityIndexForVeryLowEnd,
                    config.RenderScaleForVeryLowEnd};
        case LOW: return {config.ToggleShadowForLowEnd, config.QualityIndexForLowEnd, config.RenderScaleForLowEnd};
        case HIGH: return {config.ToggleShadowForHighEnd, config.QualityIndexForHighEnd, config.RenderScaleForHighEnd};
        default:
            return {config.ToggleShadowForNormalLevel, config.QualityIndexForNormalLevel,
                    config.RenderScaleForNormalLevel};
    }
}

}  // namespace

// Walks the thresholds from the highest down and drops one tier for each that the memory misses.
// With "7.3/5.3/3.6", 6144 MB is 6.0 GB: it misses 7.3, meets 5.3 and gives NORMAL, while 3072 MB
// misses all three and ends at VERY_LOW. An empty list gives HIGH, numbers past the third are not
// read, and text that is no number makes std::stof throw.
QualitySettingsGeneral::DeviceCapabilities QualitySettingsGeneral::CapabilityOfMemory(int megabytes,
                                                                                      const std::string& ramValues) {
    std::istringstream values(ramValues);
    int capability = static_cast<int>(DeviceCapabilities::HIGH);
    std::string gigabytes;
    while (capability > 0 && std::getline(values, gigabytes, '/')) {
        if (static_cast<float>(megabytes) / 1024 >= std::stof(gigabytes)) break;
        --capability;
    }
    return static_cast<DeviceCapabilities>(capability);
}

void QualitySettingsGeneral::OnCreated() {
    GlobalVariables::RemoteConfig = std::make_shared<RemoteConfig>();
    // Has to be read before SetShadows first writes 0 there, or the authored strength could not be
    // brought back.
    _shadowStrength = Renderer::Look().ShadowStrength;
}

// After everybody's first frame, the other quality controller's among them.
void QualitySettingsGeneral::OnFrame() {
    // The flag is set only once the manager is available, so switching it on later still gets its
    // one fit on the next frame.
    if (!QualityManagerAvailable || _isDone) return;
    _isDone = true;
    FitTo(IsIOS ? DeviceCapabilities::NORMAL
                : CapabilityOfMemory(services::Services::Current().device.memoryMegabytes,
                                     GlobalVariables::RemoteConfig->AndroidRamValues));
}

void QualitySettingsGeneral::FitTo(DeviceCapabilities capability) {
    CurrentDeviceCapability = capability;
    const RemoteConfig& config = *GlobalVariables::RemoteConfig;
    const Level level = IsIOS ? LevelOnIOS(capability, config) : LevelOf(capability, config);
    QualityController& quality = *QualityController::Instance();
    // The config counts up from the lowest quality and QualityTypes counts down from HIGH, hence
    // the subtraction: index 3 becomes HIGH (0), index 0 VERYLOW (3). An index outside 0..3 would
    // name no tier.
    quality.SetQuality(static_cast<QualityController::QualityTypes>(3 - level.qualityIndex));
    // Scale and rate follow SetQuality so that they replace whatever the tier has set for them.
    quality.ChangeRenderScale(level.renderScale);
    quality.ChangeFPS(capability == DeviceCapabilities::HIGH && !IsIOS ? 60 : 30);
    // The overall switch only matters as zero or not: at 0 it turns shadows off, and with any
    // other value the tier's own mode counts.
    SetShadows((IsIOS ? config.ToggleShadowForAllIOS : config.ToggleShadowForAll) == 0 ? 0 : level.shadows);
}

void QualitySettingsGeneral::SetShadows(int mode) {
    constexpr int kHardShadows = 1;
    Renderer::Look().ShadowStrength = mode == 0 ? 0 : _shadowStrength;
    if (mode == kHardShadows) Renderer::Settings().ShadowMapSize = 512;
}

}  // namespace game
