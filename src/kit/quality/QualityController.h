#pragma once

#include "core/Engine.h"
#include "engine/render/Renderer.h"
#include "kit/quality/FrameRateMeasurement.h"

namespace game {

/// Fits the picture to the device: by its memory, and on a first run of a weak one by the frames that it manages.
class QualityController : public Singleton<QualityController> {
public:
    enum class QualityTypes : uint8_t { HIGH, MEDIUM, LOW, VERYLOW };

    QualityTypes ActiveQuality = QualityTypes::HIGH;
    /// The measurement has found the device too weak for its tier.
    void (*OnVeryLowDevice)() = nullptr;

    void OnFirstFrame() override;
    void OnFrame() override;

    void SetQuality(QualityTypes quality);
    void ChangeFPS(int rate);
    /// Kept within 0..1.
    void ChangeRenderScale(float scale);
    void ChangeAntiAlising(int samples);
    /// The tier that the device's memory stands for.
    QualityTypes FindDefaultQuality() const;
    static QualityTypes QualityOfMemory(int megabytes);

private:
    void FinishMeasurement();

    bool IsCheckFps = false;
    FrameRateMeasurement _measurement;
};

}  // namespace game
