/*
 * Shows a row of gifts above a tapped box. `ShowAbove` fills the row, sizes the bubble to it and
 * starts one sequence that grows it, holds it for 1.5 seconds, shrinks it and calls `Close`, while
 * `OnFrame` keeps it over the box.
 */
#include "features/rewards/GiftBubble.h"

#include "engine/ui/Image.h"
#include "features/rewards/GiftRow.h"
#include "kit/pieces/Pieces.h"

namespace game {

namespace {

constexpr float kGift = 112, kHeight = 156;

}  // namespace

GiftBubble& GiftBubble::AddTo(GameObject& parent) {
    kit::BoxStyle shape = kit::ControlShape(44);
    GameObject& object = kit::AddBox(parent, "GiftBubble", shape, {.size = {0, kHeight}, .pivot = {0.5f, 0}}).Object();
    object.SetActive(false);
    auto& bubble = object.Add<GiftBubble>();
    bubble._gifts = &GiftRow::AddTo(object, {.size = {700, kGift}});
    return bubble;
}

void GiftBubble::ShowAbove(GameObject& box, const std::vector<GiftInfos>& gifts) {
    Close();
    if (gifts.empty()) return;
    _box = &box;
    _gifts->Show(gifts);
    // Each gift adds 112 * 1.25 = 140 to the width, and the edges 30: three gifts make 450.
    Rect().SetSizeDelta({static_cast<float>(gifts.size()) * kGift * 1.25f + 30, kHeight});
    Object().SetActive(true);
    OnFrame();
    Transform().SetLocalScale(0);
    _tween = Tween::Sequence();
    _tween.Append(Tween::ScaleTo(Transform(), 1, 0.3f));
    _tween.AppendInterval(1.5f);
    _tween.Append(Tween::ScaleTo(Transform(), 0, 0.3f));
    _tween.AppendCall([this] { Close(); });
}

void GiftBubble::Close() {
    _tween.Kill();
    Object().SetActive(false);
}

// The box may lie in a list that is being scrolled.
void GiftBubble::OnFrame() {
    if (!_box) return Close();
    constexpr float kAbove = 58, kHalfScreen = 516;
    vec3 place = _box->Transform().Position();
    // How far the bubble may stand from the parent's middle. At a width of 450 that is 516 - 225 =
    // 291 to either side; from 1032 on it is 0, and the bubble stays centred.
    const float room = glm::max(0.0f, kHalfScreen - Rect().SizeDelta().x / 2);
    const float middle = Object().Parent()->Transform().Position().x;
    place.x = Clamp(place.x, middle - room, middle + room);
    Transform().SetPosition(place + vec3(0, kAbove, 0));
}

}  // namespace game
