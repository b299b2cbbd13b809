/*
 * Builds a box with a stopwatch icon and an empty text, and hands back the text for the caller to
 * fill.
 */
#pragma once

#include "kit/pieces/Pieces.h"

namespace game {

/// A stopwatch and the time that is left.
inline Ref<engine::Label> AddTimePill(GameObject& parent, const kit::Place& place) {
    using kit::vec2;
    GameObject& pill = kit::AddBox(parent, "Time", kit::ControlShape(), place).Object();
    kit::AddIcon(pill, "stopwatch", {.anchor = {0, 0.5f}, .position = {50, 0}, .size = vec2(place.size.y * 0.72f)});
    // A pill of 400 x 84 leaves 280 x 68 for the text.
    return &kit::AddLabel(pill, "Text", "", place.size.y * 0.52f,
                          {.position = {30, 2}, .size = place.size - vec2(120, 16)});
}

}  // namespace game
