#pragma once

#include "core/Engine.h"
#include "core/records/Gifts.h"

namespace game {

/// One gift that comes out of a box: its picture and how much of it.
class GiftItem : public Component {
public:
    float ScaleDuration = 1;
    float MoveDuration = 1;

    /// Unseen until it moves.
    static GiftItem& Create(GameObject& parent, const GiftInfos& gift);
    GiftTypes Type() const { return _type; }

    /// Grows where it stands after `createTime` seconds, then moves to its place.
    void Move(vec3 targetPosition, float createTime);
    void Collect(vec3 collectPosition, float seconds);

private:
    GiftTypes _type{};
    Tween MoveTween;
};

}  // namespace game
