/*
 * Covers a flying coin with a flat copy on the canvas that holds the target. Show builds the copy,
 * gives it the coin and fades it in, then out after the landing time. Fit lays it over the coin's
 * spot on the screen at the coin's size there, and destroys it once the coin is gone.
 */
#include "table/board/look/LandingCoin.h"

#include "engine/render/Camera.h"
#include "engine/render/MeshRenderer.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/UITweens.h"
#include "kit/pieces/Pieces.h"

namespace game {

namespace {

constexpr float kSize = 100;

vec2 PointOnCanvas(vec3 place) { return engine::Canvas::FromPixels(engine::Camera::Main()->WorldToScreen(place)); }

}  // namespace

void LandingCoin::Show(const GameObject& coin, const GameObject& target, float secondsToLand) {
    const auto& body = *coin.GetInChildren<engine::MeshRenderer>();
    GameObject& screen = target.GetInParent<engine::Canvas>()->Object();
    GameObject& picture = kit::AddObject(screen, "LandingCoin", {.size = vec2(kSize)});
    kit::AddCoinPicture(picture, body.Material.Color, body.Face(), {.size = vec2(kSize)});
    picture.Add<LandingCoin>(coin);
    auto& group = picture.Add<engine::CanvasGroup>();
    group.SetBlocksRaycasts(false);
    group.SetAlpha(0);
    FadeTo(group, 1, 0.1f);
    FadeTo(group, 0, 0.2f).Delay(secondsToLand);
}

void LandingCoin::Fit() {
    if (!_coin) return Object().Destroy();
    const auto& body = *_coin->GetInChildren<engine::MeshRenderer>();
    const vec3 middle = _coin->Transform().Position();
    // Column 0 of the matrix is the body's scaled x axis, so this reaches from the middle to the
    // rim.
    const vec3 toEdge = vec3(body.Transform().WorldMatrix()[0]) * body.GetMesh()->Max().x;
    const vec2 place = PointOnCanvas(middle);
    Transform().SetPosition(vec3(place, 0));
    // The rim gives half the width: 30 canvas units become 30 * 2 / 100 = 0.6 of the picture.
    Transform().SetLocalScale(glm::distance(place, PointOnCanvas(middle + toEdge)) * 2 / kSize);
}

}  // namespace game
