/*
 * Reads a curve by linear interpolation between neighbouring points; the list must hold at least
 * one.
 */
#include "features/competitions/AuthoredCurve.h"

#include "engine/Random.h"

namespace game {

float ValueAt(const std::vector<float>& points, float share) {
    // With 5 points, a share of 0.6 gives place 2.4, which is 40% of the way from points[2] to
    // points[3].
    const float place = engine::Clamp(share, 0.0f, 1.0f) * static_cast<float>(points.size() - 1);
    const auto before = static_cast<std::size_t>(place);
    if (before + 1 >= points.size()) return points.back();
    const float rest = place - static_cast<float>(before);
    return points[before] + (points[before + 1] - points[before]) * rest;
}

}  // namespace game
