#pragma once

#include <span>
#include <string>
#include <vector>

#include "core/Engine.h"

namespace game {

/// Curves, colours, numbers and turns that any part of the game may need. Speeds are shares of the way a second.
struct Utility {
    enum Axis { X, Y, Z };

    static vec4 CombineColors(std::span<const vec4> colors);
    static vec4 ConvertHDRColor(float HDRIntensity, vec4 color);
    /// Not held within the new range.
    static float Remap(float OldValue, vec2 OldRange, vec2 NewRange);
    /// From 0..360 degrees to -180..180.
    static float ConvertAngle(float angle) { return angle > 180 ? angle - 360 : angle; }
    /// "1.5K"; numbers below a thousand as they are.
    static std::string AbbreviateNumber(float number);

    static vec3 CalculateLinearCurve(float t, vec3 start, vec3 end) { return start + (end - start) * t; }
    static vec3 CalculateBazierCurve(float t, vec3 start, vec3 mid, vec3 end);
    static vec3 CalculateCubicCurve(float t, vec3 start, vec3 mid1, vec3 mid2, vec3 end);
    /// The ends and `smoothPoints` - 1 points between them.
    static std::vector<vec3> CalculateLinearCurve(vec3 StartPosition, vec3 EndPosition, int smoothPoints);
    /// An arc that rises above the end.
    static std::vector<vec3> CalculateBeziarCurve(vec3 StartPosition, const GameObject& EndPosition, int smoothPoints,
                                                  float bazierCurveHeight);
    static std::vector<vec3> CalculateCubicBeziarCurve(vec3 StartPosition, const GameObject& EndPosition,
                                                       int smoothPoints, float bazierCurveHeight);

    /// Turns towards a place as seen along `axis`: `Y` keeps the look level.
    static void LookAt(Pose& trans, vec3 target, vec3 offset, float speed, Axis axis);
    static void LookAt(Pose& trans, const glm::quat& target, float speed);
    static void FollowRotation(Pose& trans, const Pose& target, vec3 offset, float speed);
    /// Spins by `speed` degrees a second.
    static void ObjectRotator(Pose& trans, float speed, Axis axis);
    /// Spins while it leans by `offset` degrees.
    static void ObjectRotator(Pose& trans, float speed, Axis axis, vec3 offset);

    /// Puts a mark on the edge of a filled picture.
    static void FollowAnchoredPosition(UIRect& edgeRect, float fillAmount, const UIRect& fillAmountImage,
                                       float endMargin, Axis axis);
};

}  // namespace game
