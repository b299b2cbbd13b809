#pragma once

#include <vector>

namespace game {

/// Samples the frame rate every other second between two moments of a run.
class FrameRateMeasurement {
public:
    FrameRateMeasurement() = default;
    FrameRateMeasurement(float start, float end) : _start(start), _end(end) {}

    /// Takes a frame, whose real length smoothes the rate. True once the end has been passed.
    bool Add(float seconds, float realSeconds);
    /// 0 without a sample.
    float Average() const;

private:
    float _start = 0, _end = 0;
    float _elapsed = 0, _sinceSample = 0, _smoothedFrame = 0;
    std::vector<float> _samples;
};

}  // namespace game
