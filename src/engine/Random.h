#pragma once

#include <cstdint>
#include <string>

namespace engine {

/// The one source of chance.
struct Random {
    static void Seed(uint64_t seed);
    /// A whole number from `low` up to but without `high`; equal or reversed bounds give `low`.
    static int Range(int low, int high);
    /// Both ends included.
    static float Range(float low, float high);
    /// Draws 0 to 100 and succeeds when the percentage is at least the draw.
    static bool Percent(float percentage);
    /// A random id in its 36-character lower-case text form.
    static std::string Guid();
};

/// `low` below the range, else `high` above it. Bounds may come reversed, which std::clamp does not allow.
template <class T>
T Clamp(T value, T low, T high) {
    if (value < low) return low;
    return high < value ? high : value;
}

}  // namespace engine
