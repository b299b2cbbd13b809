/*
 * Chooses the render settings for a device by its memory and lowers them if it proves too slow.
 * The first frame sets the tier; a low one on a first install also starts a measurement, which
 * OnFrame feeds until its end has passed. A poor average then leads to the lowest tier, and the
 * saved flag brings that tier back on later starts. Settings go through SetQuality, which holds
 * them to what the device chose for itself.
 */
#include "kit/quality/QualityController.h"

#include <algorithm>

#include "core/GlobalVariables.h"
#include "core/records/GameData.h"
#include "services/Services.h"

namespace game {

namespace {

struct Tier {
    float leastGigabytes;  ///< excluded
    int framesPerSecond;
    RenderSettings settings;
};

// In the order of QualityTypes.
constexpr Tier kTiers[] = {
    {5.1f, 60, {4, 1, 1024}},
    {3.4f, 60, {4, 1, 1024}},
    {2.5f, 30, {2, 0.85f, 512}},
    {0, 30, {1, 0.7f, 512}},
};

QualityData& SavedQuality() { return GlobalVariables::GameData->QualityData; }

/// What the opened device chose for itself; no tier asks more of it.
const RenderSettings& DeviceSettings() {
    // Copied on the first call, which must come before a tier or one of the Change methods writes
    // to the renderer's settings, or their values would pass for the device's own.
    static const RenderSettings settings = Renderer::Settings();
    return settings;
}

}  // namespace

QualityController::QualityTypes QualityController::QualityOfMemory(int megabytes) {
    float gigabytes = static_cast<float>(megabytes) * (1.0f / 1024);
    // Takes the first tier whose bound is exceeded, so the bounds must fall from row to row: 4096
    // megabytes are 4.0, which fails 5.1 and passes 3.4. With 0 no row matches, and the minimum
    // below leads to the last one.
    auto tier = std::ranges::find_if(kTiers, [gigabytes](const Tier& one) { return gigabytes > one.leastGigabytes; });
    return static_cast<QualityTypes>(std::min(tier - std::begin(kTiers), std::ssize(kTiers) - 1));
}

QualityController::QualityTypes QualityController::FindDefaultQuality() const {
    return QualityOfMemory(services::Services::Current().device.memoryMegabytes);
}

void QualityController::OnFirstFrame() {
    ChangeFPS(SavedQuality().FPS);
    QualityTypes quality = FindDefaultQuality();
    // IsFirstInstall stays set until the measurement is finished; a device that needs none clears
    // it right away.
    if (SavedQuality().IsFirstInstall && quality == QualityTypes::LOW) {
        _measurement = FrameRateMeasurement(static_cast<float>(SavedQuality().FpsCalculateStartSecond),
                                            static_cast<float>(SavedQuality().FpsCalculateEndSecond));
        IsCheckFps = true;
    } else {
        SavedQuality().IsFirstInstall = false;
    }
    bool isKnownAsWeak = quality == QualityTypes::LOW && SavedQuality().IsVeryLowQuality;
    SetQuality(isKnownAsWeak ? QualityTypes::VERYLOW : quality);
}

void QualityController::OnFrame() {
    if (IsCheckFps && _measurement.Add(Time::Delta(), Time::UnscaledDelta())) FinishMeasurement();
}

void QualityController::FinishMeasurement() {
    constexpr float kLeastFramesPerSecond = 20;
    IsCheckFps = false;
    SavedQuality().IsFirstInstall = false;
    // Without a sample the average is 0, which counts as too slow.
    if (_measurement.Average() >= kLeastFramesPerSecond) return;
    SetQuality(QualityTypes::VERYLOW);
    SavedQuality().IsVeryLowQuality = true;
    // Called last, so that a listener finds the new quality active and the flag set.
    if (OnVeryLowDevice) OnVeryLowDevice();
}

void QualityController::SetQuality(QualityTypes quality) {
    ActiveQuality = std::min(quality, QualityTypes::VERYLOW);
    const Tier& tier = kTiers[static_cast<std::size_t>(ActiveQuality)];
    const RenderSettings& device = DeviceSettings();
    // The lesser value wins: a tier with 4 samples on a device that chose 2 gets 2.
    Renderer::Settings().Multisamples = std::min(tier.settings.Multisamples, device.Multisamples);
    Renderer::Settings().Scale = std::min(tier.settings.Scale, device.Scale);
    Renderer::Settings().ShadowMapSize = std::min(tier.settings.ShadowMapSize, device.ShadowMapSize);
    ChangeFPS(tier.framesPerSecond);
}

// A rate of 0 or less becomes 1.
void QualityController::ChangeFPS(int rate) { Renderer::Settings().FramesPerSecond = std::max(rate, 1); }

void QualityController::ChangeRenderScale(float scale) { Renderer::Settings().Scale = Clamp(scale, 0.0f, 1.0f); }

void QualityController::ChangeAntiAlising(int samples) { Renderer::Settings().Multisamples = samples; }

}  // namespace game
