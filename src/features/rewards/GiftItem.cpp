/*
 * Builds the picture of one gift and animates it, first out of the box with `Move`, later away
 * with `Collect`; both use the one `MoveTween`.
 */
#include "features/rewards/GiftItem.h"

#include "features/rewards/GiftKind.h"
#include "kit/pieces/Pieces.h"

namespace game {

GiftItem& GiftItem::Create(GameObject& parent, const GiftInfos& gift) {
    using namespace kit;
    GameObject& object = AddObject(parent, "Gift", {.size = vec2(190)});
    object.Transform().SetLocalScale(0);
    AddBox(object, "Ground", RoundShape(0x6A4ACB, 6), {.size = vec2(190)});
    AddIcon(object, IconOf(gift.GiftType), {.position = {0, 24}, .size = vec2(96)});
    AddLabel(object, "Count", AmountText(gift), 46, {.anchor = {0.5f, 0}, .position = {0, 44}, .size = {146, 52}});
    auto& item = object.Add<GiftItem>();
    item._type = gift.GiftType;
    return item;
}

void GiftItem::Move(vec3 targetPosition, float createTime) {
    MoveTween = Tween::Sequence();
    MoveTween.AppendInterval(createTime);
    // The steps follow each other: with a `createTime` of 0.5 and the default durations, the gift
    // is grown at 1.5 seconds and in place at 2.5.
    MoveTween.Append(Tween::ScaleTo(Transform(), 1, ScaleDuration).Ease(Ease::OutBack));
    MoveTween.Append(Tween::MoveTo(Transform(), targetPosition, MoveDuration).Ease(Ease::InOutCubic));
}

void GiftItem::Collect(vec3 collectPosition, float seconds) {
    // A `Move` still under way would pull at the same position and scale.
    MoveTween.Kill();
    MoveTween = Tween::Sequence();
    MoveTween.Append(Tween::MoveTo(Transform(), collectPosition, seconds).Ease(Ease::InCubic));
    MoveTween.Join(Tween::ScaleTo(Transform(), 0, seconds).Ease(Ease::InCubic));
}

}  // namespace game
