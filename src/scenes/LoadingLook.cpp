/*
 * Lays out the loading screen: a gradient, the game's name, a coin, a line of loading text and the
 * bar, which is returned so that the caller can fill it.
 */
#include "scenes/LoadingLook.h"

#include "engine/ui/Image.h"
#include "kit/LoadingText.h"
#include "kit/pieces/Pieces.h"

namespace game {

Image& AddLoadingLook(GameObject& canvas) {
    using namespace kit;
    AddLayer(canvas, "Background")
        .Add<Image>(BoxStyle{.top = {0.24f, 0.17f, 0.53f, 1}, .bottom = {0.47f, 0.34f, 0.85f, 1}});
    AddLabel(canvas, "Name", "COIN PUZZLE", 150, {.position = {0, 560}, .size = {960, 170}});
    AddIcon(canvas, "coin", {.position = {0, 180}, .size = vec2(420)});
    // Shares the bar's anchor, a fifth of the way up, so both keep together at any canvas height.
    AddLabel(canvas, "LoadingText", "", 52, {.anchor = {0.5f, 0.2f}, .position = {0, -90}, .size = {800, 80}})
        .Object()
        .Add<LoadingText>();
    return AddBar(canvas, "LoadingBar", {.anchor = {0.5f, 0.2f}, .size = {776, 72}});
}

}  // namespace game
