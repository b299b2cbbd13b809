/*
 * Stateless helpers for colours, number texts, curves and turning objects. The sampled curves
 * share one loop, which feeds evenly spaced positions from 0 to 1 into a point formula. The
 * turning helpers scale their step by the frame's time, so they take effect over repeated calls.
 * Looking and following end in the same spherical blend, which covers a share of the remaining
 * angle and therefore slows down near the target.
 */
#include "core/Utility.h"

#include <cmath>
#include <cstdio>
#include <utility>

namespace game {

namespace {

// Both ends are included: 4 gives five points, at 0, 0.25, 0.5, 0.75 and 1. `smoothPoints` must be
// at least 1, since it is the divisor.
template <class Curve>
std::vector<vec3> Sample(int smoothPoints, Curve curve) {
    std::vector<vec3> points;
    for (int i = 0; i <= smoothPoints; ++i)
        points.push_back(curve(static_cast<float>(i) / static_cast<float>(smoothPoints)));
    return points;
}

glm::quat Turn(float degrees, Utility::Axis axis) {
    vec3 around(0);
    around[axis] = 1;
    return glm::angleAxis(glm::radians(degrees), around);
}

/// The part of a rotation that goes around one axis.
glm::quat AroundOnly(const glm::quat& rotation, Utility::Axis axis) {
    vec3 part(0);
    part[axis] = vec3(rotation.x, rotation.y, rotation.z)[axis];
    // Dropping two components shortens the quaternion; normalizing makes it a pure rotation again.
    return glm::normalize(glm::quat(rotation.w, part));
}

}  // namespace

vec4 Utility::CombineColors(std::span<const vec4> colors) {
    vec4 sum(0);
    for (const vec4& color : colors) sum += color;
    // Alpha is averaged like the other channels. No colours give all zeros instead of a division
    // by zero.
    return colors.empty() ? sum : sum / static_cast<float>(colors.size());
}

// The intensity works in powers of two: 2 makes the colour four times as bright, -1 halves it. The
// given alpha is replaced by 1.
vec4 Utility::ConvertHDRColor(float HDRIntensity, vec4 color) { return {vec3(color) * std::exp2(HDRIntensity), 1}; }

float Utility::Remap(float OldValue, vec2 OldRange, vec2 NewRange) {
    // The ends of `OldRange` must differ. Mapping 5 from 0..10 to 100..200 gives 100 + 5 * 100 /
    // 10 = 150, and 12 gives 220.
    return NewRange.x + (OldValue - OldRange.x) * (NewRange.y - NewRange.x) / (OldRange.y - OldRange.x);
}

std::string Utility::AbbreviateNumber(float number) {
    // Must run from large to small, because the first threshold that fits wins. The closing 0
    // catches everything below a thousand.
    constexpr std::pair<float, const char*> kAbbrevations[] = {{1e9f, "B"}, {1e6f, "M"}, {1e3f, "K"}, {0.0f, ""}};
    for (const auto& [threshold, letter] : kAbbrevations) {
        // The size is judged without the sign, so -1500 becomes "-1.5K".
        if (std::abs(number) < threshold) continue;
        char text[40];
        // `%g` keeps six significant digits and drops trailing zeros: 1234567 gives "1.23457M" and
        // 2000 gives "2K".
        std::snprintf(text, sizeof text, "%g%s", threshold > 0 ? number / threshold : number, letter);
        return text;
    }
    return {};
}

vec3 Utility::CalculateBazierCurve(float t, vec3 start, vec3 mid, vec3 end) {
    const float rest = 1 - t;
    // The three weights add up to 1. At 0.5 they are 0.25, 0.5 and 0.25, so the curve is drawn
    // towards `mid` without reaching it unless the points coincide.
    return rest * rest * start + 2 * rest * t * mid + t * t * end;
}

vec3 Utility::CalculateCubicCurve(float t, vec3 start, vec3 mid1, vec3 mid2, vec3 end) {
    const float rest = 1 - t;
    // Blending two quadratic curves over neighbouring control points gives the cubic one.
    return rest * CalculateBazierCurve(t, start, mid1, mid2) + t * CalculateBazierCurve(t, mid1, mid2, end);
}

std::vector<vec3> Utility::CalculateLinearCurve(vec3 StartPosition, vec3 EndPosition, int smoothPoints) {
    return Sample(smoothPoints, [=](float t) { return CalculateLinearCurve(t, StartPosition, EndPosition); });
}

std::vector<vec3> Utility::CalculateBeziarCurve(vec3 StartPosition, const GameObject& EndPosition, int smoothPoints,
                                                float bazierCurveHeight) {
    const vec3 end = EndPosition.Transform().Position();
    // The control point has x = 0 whatever the x of the ends, and lies halfway between them in z.
    // Its height only pulls the arc, whose top stays lower when both ends lie below it.
    const vec3 mid(0, end.y + bazierCurveHeight, (StartPosition.z + end.z) / 2);
    return Sample(smoothPoints, [=](float t) { return CalculateBazierCurve(t, StartPosition, mid, end); });
}

std::vector<vec3> Utility::CalculateCubicBeziarCurve(vec3 StartPosition, const GameObject& EndPosition,
                                                     int smoothPoints, float bazierCurveHeight) {
    const vec3 end = EndPosition.Transform().Position();
    const float top = end.y + bazierCurveHeight;
    // One control point stands at the start's z and one at the end's, so the path sets off and
    // arrives with no movement along z.
    const vec3 mid1(0, top, StartPosition.z), mid2(0, top, end.z);
    return Sample(smoothPoints, [=](float t) { return CalculateCubicCurve(t, StartPosition, mid1, mid2, end); });
}

void Utility::LookAt(Pose& trans, vec3 target, vec3 offset, float speed, Axis axis) {
    vec3 direction = target - trans.Position();
    direction[axis] = 0;
    // Nothing is left to face when the target is at the same place or straight along `axis`;
    // normalizing would then divide by almost zero.
    if (glm::dot(direction, direction) < 1e-10f) return;
    direction = glm::normalize(direction);
    // The up vector must not run parallel to the look, so a nearly vertical look takes z instead.
    const vec3 up = std::abs(direction.y) > 0.999f ? vec3(0, 0, 1) : vec3(0, 1, 0);
    // Multiplied on the right, the offset in degrees turns the object about its own axes.
    LookAt(trans, glm::quatLookAtLH(direction, up) * glm::quat(glm::radians(offset)), speed);
}

void Utility::LookAt(Pose& trans, const glm::quat& target, float speed) {
    // Held to 1 so that a long frame ends on the target rather than beyond it. Speed 5 at 0.02
    // seconds covers 0.1 of the remaining angle.
    trans.SetRotation(glm::slerp(trans.Rotation(), target, Clamp(Time::Delta() * speed, 0.0f, 1.0f)));
}

void Utility::FollowRotation(Pose& trans, const Pose& target, vec3 offset, float speed) {
    LookAt(trans, target.Rotation() * glm::quat(glm::radians(offset)), speed);
}

void Utility::ObjectRotator(Pose& trans, float speed, Axis axis) {
    const glm::quat turn = Turn(Time::Delta() * speed, axis);
    // Something that leans keeps its lean while it spins around the upright.
    trans.SetLocalRotation(axis == Y ? turn * trans.LocalRotation() : trans.LocalRotation() * turn);
}

void Utility::ObjectRotator(Pose& trans, float speed, Axis axis, vec3 offset) {
    // An offset around the spin axis itself would be taken for spin on the next call and add up.
    offset[axis] = 0;
    // The spin so far is drawn out of the current rotation and the lean is put on afresh, so the
    // lean doesn't pile up from call to call.
    trans.SetLocalRotation(Turn(Time::Delta() * speed, axis) * AroundOnly(trans.LocalRotation(), axis) *
                           glm::quat(glm::radians(offset)));
}

void Utility::FollowAnchoredPosition(UIRect& edgeRect, float fillAmount, const UIRect& fillAmountImage, float endMargin,
                                     Axis axis) {
    vec3 place = edgeRect.LocalPosition();
    if (axis == Z) return;
    // With a size of 200, a fill of 0.5 and a margin of 10, the mark lands at 90.
    place[axis] = fillAmountImage.Size()[axis] * fillAmount - endMargin;
    place.z = 0;
    edgeRect.SetLocalPosition(place);
}

}  // namespace game
