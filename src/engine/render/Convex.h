#pragma once

#include <cstdint>

namespace engine {

namespace detail {
template <class Emit>
void FillArc(uint32_t from, uint32_t to, uint32_t count, const Emit& emit) {
    if (to - from < 2) return;
    const uint32_t middle = (from + to) / 2;
    emit(from % count, middle % count, to % count);
    FillArc(from, middle, count, emit);
    FillArc(middle, to, count, emit);
}
}  // namespace detail

/// Cuts a convex outline of `count` points into triangles, `emit(a, b, c)` in its own direction. Large ones first instead of
/// a fan: long thin ones are dear to draw.
template <class Emit>
void FillConvex(uint32_t count, const Emit& emit) {
    const uint32_t half = count / 2;
    detail::FillArc(0, half, count, emit);
    detail::FillArc(half, count, count, emit);
}

}  // namespace engine
