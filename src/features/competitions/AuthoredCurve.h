#pragma once

#include <vector>

namespace game {

/// The height of a curve that is drawn through evenly spaced points, the first at 0 and the last at 1. It stays level beyond
/// both ends.
float ValueAt(const std::vector<float>& points, float share);

}  // namespace game
