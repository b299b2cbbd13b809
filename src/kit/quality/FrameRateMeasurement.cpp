/*
 * Averages frame rates sampled between two moments. Game time decides when a sample is due; real
 * time gives the rate.
 */
#include "kit/quality/FrameRateMeasurement.h"

#include <numeric>

namespace game {

bool FrameRateMeasurement::Add(float seconds, float realSeconds) {
    constexpr float kPeriod = 2;
    // Closes a tenth of the gap with each frame, so that one slow frame hardly sways a sample.
    _smoothedFrame += (realSeconds - _smoothedFrame) * 0.1f;
    _elapsed += seconds;
    if (_elapsed >= _start && _elapsed < _end) {
        _sinceSample += seconds;
        if (_sinceSample > kPeriod) {
            _sinceSample = 0;
            _samples.push_back(1 / _smoothedFrame);
        }
    }
    return _elapsed > _end;
}

float FrameRateMeasurement::Average() const {
    if (_samples.empty()) return 0;
    return std::accumulate(_samples.begin(), _samples.end(), 0.0f) / static_cast<float>(_samples.size());
}

}  // namespace game
