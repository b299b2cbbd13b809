/*
 * Builds labels for gained or used amounts and animates them. A static table gives each type its
 * name, icon, place and animation; Create fills a canvas or world object from the matching row and
 * adds the component, which keeps a reference to that row. On its first frame the component plays
 * the row's animation, and the end of it destroys the object.
 */
#include "table/flow/MergeRewardIndicator.h"

#include <cmath>

#include "engine/render/Camera.h"
#include "engine/render/WorldSign.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Image.h"
#include "kit/pieces/Pieces.h"
#include "kit/pieces/Style.h"

namespace game {

// One row of the table in Create. `play` points to a member function, so one call in OnFirstFrame
// serves all animations.
struct MergeRewardIndicator::Look {
    MergeRewardIndicatorTypes type;
    const char* name;
    const char* icon;
    bool isInWorld;
    Tween (MergeRewardIndicator::*play)();
};

namespace {

constexpr const char* kTornTicket = "torn-ticket";

void FillInCanvas(GameObject& label, const char* icon, const std::string& text) {
    // The label is only for show, so touches pass through it to what lies below. SetAlpha fades
    // the same group.
    label.Add<CanvasGroup>().SetBlocksRaycasts(false);
    kit::AddIcon(label, icon, {.position = {-70, 0}, .size = vec2(72)});
    kit::AddLabel(label, "Text", text, 72, {.position = {-24, 0}, .size = {240, 90}, .pivot = {0, 0.5f}}, Align::Left);
}

void FillInWorld(GameObject& label, const char* icon, const std::string& text) {
    auto& sign = label.Add<WorldText>(text);
    sign.IsCovered = false;
    sign.Style = kit::Letters(0.8f);
    GameObject::Create("Icon", &label, [icon](GameObject& picture) {
        picture.Transform().SetLocalPosition({0, 0.7f, 0});
        picture.Add<WorldIcon>(icon, 0.7f).IsCovered = false;
    });
}

}  // namespace

std::string MergeRewardIndicator::TextFor(float amount) {
    // Rounds to the nearest whole number, in the default mode with halves going to the even one:
    // 2.6 gives +3, 2.5 gives +2, -2 gives -2 and 0 gives 0.
    std::string number = std::to_string(static_cast<long>(std::nearbyint(amount)));
    return amount > 0 ? "+" + number : number;
}

GameObject* MergeRewardIndicator::Create(MergeRewardIndicatorTypes type, float amount, vec3 target,
                                         GameObject* parent) {
    using enum MergeRewardIndicatorTypes;
    using Self = MergeRewardIndicator;
    // Static, because each component refers to its row long after Create has returned.
    static const Look looks[] = {
        {MoneyIndicatorInCanvas, "MoneyIndicatorInCanvas", "coin", false, &Self::Rise},
        {MoneyIndicatorInWorld, "MoneyIndicatorInWorld", "coin", true, &Self::Rise},
        {HeartIndicatorInCanvas, "HeartIndicatorInCanvas", "heart", false, &Self::Rise},
        {SkipItIndicatorInCanvas, "SkipItCouponIndicatorInCanvas", "ticket", false, &Self::FlyToTarget},
        {SkipItIndicatorInWorld, "SkipItCouponIndicatorInWorld", "ticket", true, &Self::Rise},
        {SkipItUseIndicatorInCanvas, "SkipItCouponUseIndicatorInCanvas", "ticket", false, &Self::TearAndFly},
    };
    for (const Look& look : looks) {
        if (look.type != type) continue;
        auto fill = [&](GameObject& label) {
            (look.isInWorld ? FillInWorld : FillInCanvas)(label, look.icon, TextFor(amount));
            label.Add<MergeRewardIndicator>(look, target);
        };
        return &(look.isInWorld ? GameObject::Create(look.name, parent, fill)
                                : GameObject::CreateUI(look.name, parent, fill));
    }
    return nullptr;
}

void MergeRewardIndicator::OnFirstFrame() {
    // Turned once at the start; the label doesn't follow a camera that turns later.
    if (_look.isInWorld && Camera::Main()) Transform().SetRotation(Camera::Main()->Transform().Rotation());
    (this->*_look.play)().OnComplete([this] { Object().Destroy(); });
}

Tween MergeRewardIndicator::Fade(float seconds) {
    // The cubic ease keeps the amount readable for long: halfway through, the share is 0.125 and
    // the alpha still 0.875.
    return Tween::Drive(*this, seconds, [this](float share) { SetAlpha(1 - share); }).Ease(Ease::InCubic);
}

Tween MergeRewardIndicator::Rise() {
    Pose& pose = Transform();
    // Relative to the start and in the units of the label's place: a canvas label at height 10
    // rises to 130, one in the world at height 1 to 4.
    const float height = pose.LocalPosition().y + (_look.isInWorld ? 3.0f : 120.0f);
    Tween play = Tween::Sequence();
    play.Append(Tween::ScaleTo(pose, pose.LocalScale() * 1.25f, 0.5f).Ease(Ease::InCubic));
    play.Join(Tween::LocalMoveAxisTo(pose, 1, height, 1).Ease(Ease::OutCubic));
    // Joined tweens start together, so the longest sets the length: growth ends after 0.5 seconds,
    // the rise after 1, and the label fades out at rest until 1.25.
    play.Join(Fade(1.25f));
    return play;
}

Tween MergeRewardIndicator::FlyToTarget() {
    Pose& pose = Transform();
    Tween play = Tween::Sequence();
    play.Append(Tween::ScaleTo(pose, pose.LocalScale() * 1.25f, 0.5f).Ease(Ease::InCubic));
    play.Join(Tween::MoveTo(pose, _target, 1).Ease(Ease::InCubic));
    // Appended and not joined, so the label stays opaque until it has arrived: 1 second of flight,
    // then 0.5 of fading.
    play.Append(Fade(0.5f));
    return play;
}

Tween MergeRewardIndicator::TearAndFly() {
    Pose& pose = Transform();
    // Both scalings refer to this first size: up to 1.8 times, later down to 1.4 times, and not to
    // 1.4 times the enlarged ticket.
    const vec3 scale = pose.LocalScale();
    Tween play = Tween::Sequence();
    // The ticket is torn when it is largest, after 0.5 seconds, and the interval below leaves time
    // to see it before it flies off.
    play.Append(Tween::ScaleTo(pose, scale * 1.8f, 0.5f).Ease(Ease::InCubic).OnComplete([this] {
        Object().GetInChildren<Image>()->SetPicture(kTornTicket);
    }));
    play.AppendInterval(0.5f);
    play.Append(Fade(2));
    // The height takes 1 second and the sideways move half of that, so the path bends: across
    // first, then straight along the vertical. The fade runs on for another second after arrival.
    play.Join(Tween::MoveAxisTo(pose, 1, _target.y, 1).Ease(Ease::InOutQuad));
    play.Join(Tween::MoveAxisTo(pose, 0, _target.x, 0.5f).Ease(Ease::InOutQuad));
    play.Join(Tween::ScaleTo(pose, scale * 1.4f, 0.5f).Ease(Ease::InCubic));
    return play;
}

void MergeRewardIndicator::SetAlpha(float alpha) {
    // Canvas labels have the group and world labels the signs; for the other kind each step finds
    // nothing to do.
    if (auto* group = Object().Get<CanvasGroup>()) group->SetAlpha(alpha);
    for (WorldSign* sign : Object().GetAllInChildren<WorldSign>()) sign->Alpha = alpha;
}

}  // namespace game
