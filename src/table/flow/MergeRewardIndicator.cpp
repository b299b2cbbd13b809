#include "table/flow/MergeRewardIndicator.h"

#include <cmath>

#include "engine/render/Camera.h"
#include "engine/render/WorldSign.h"
#include "engine/ui/CanvasGroup.h"
#include "kit/pieces/Pieces.h"
#include "kit/pieces/Style.h"

namespace game {

std::string MergeRewardIndicator::TextFor(float amount) {
    std::string number = std::to_string(static_cast<long>(std::nearbyint(amount)));
    return amount > 0 ? "+" + number : number;
}

GameObject& MergeRewardIndicator::CreateInCanvas(float amount, GameObject* parent) {
    return GameObject::CreateUI("MoneyIndicatorInCanvas", parent, [&](GameObject& label) {
        label.Add<CanvasGroup>().SetBlocksRaycasts(false);
        kit::AddIcon(label, "coin", {.position = {-70, 0}, .size = vec2(72)});
        kit::AddLabel(label, "Text", TextFor(amount), 72, {.position = {-24, 0}, .size = {240, 90}, .pivot = {0, 0.5f}},
                      Align::Left);
        label.Add<MergeRewardIndicator>(false);
    });
}

GameObject& MergeRewardIndicator::CreateInWorld(float amount, GameObject* parent) {
    return GameObject::Create("MoneyIndicatorInWorld", parent, [&](GameObject& label) {
        auto& text = label.Add<WorldText>(TextFor(amount));
        text.IsCovered = false;
        text.Style = kit::Letters(0.8f);
        GameObject::Create("Icon", &label, [](GameObject& icon) {
            icon.Transform().SetLocalPosition({0, 0.7f, 0});
            icon.Add<WorldIcon>("coin", 0.7f).IsCovered = false;
        });
        label.Add<MergeRewardIndicator>(true);
    });
}

void MergeRewardIndicator::OnFirstFrame() {
    if (_isInWorld && Camera::Main()) Transform().SetRotation(Camera::Main()->Transform().Rotation());
    Pose& pose = Transform();
    Tween play = Tween::Sequence();
    play.Append(Tween::ScaleTo(pose, pose.LocalScale() * 1.25f, 0.5f).Ease(Ease::InCubic));
    play.Join(
        Tween::LocalMoveAxisTo(pose, 1, pose.LocalPosition().y + (_isInWorld ? 3.0f : 120.0f), 1).Ease(Ease::OutCubic));
    play.Join(Tween::Drive(*this, 1.25f, [this](float share) { SetAlpha(1 - share); }).Ease(Ease::InCubic));
    play.OnComplete([this] { Object().Destroy(); });
}

void MergeRewardIndicator::SetAlpha(float alpha) {
    if (auto* group = Object().Get<CanvasGroup>()) group->SetAlpha(alpha);
    for (WorldSign* sign : Object().GetAllInChildren<WorldSign>()) sign->Alpha = alpha;
}

}  // namespace game
