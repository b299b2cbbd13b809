/*
 * Moves small reward icons across the canvas and gets rid of them once they land. Create looks a
 * kind up in one table for its object name, picture and pool; MoveTo then bursts the icon outwards
 * and flies it to a target, while Rise lets it climb and fade where it is. Both keep their
 * sequence in _moveTween and end in Finish, which returns the icon to its pool or destroys it, so
 * a caller must not count on the icon after its motion.
 */
#include "table/flow/ConsumableVirtual.h"

#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Image.h"
#include "engine/ui/UITweens.h"
#include "kit/pieces/Pieces.h"

namespace game {

namespace {

struct KindInfo {
    const char* name;
    const char* icon;
    std::optional<PoolingItemTypes> pool;
};

const KindInfo& InfoOf(ConsumableVirtual::Kind kind) {
    // Rows are picked by the number of the enum value, so their order must match Kind: Timer is 6
    // and takes the seventh row.
    static const KindInfo infos[] = {
        {"MoneyVirtual", "coin", PoolingItemTypes::UI_COIN},
        {"HeartVirtual", "heart", PoolingItemTypes::UI_HEART},
        {"BadgeVirtual", "star", PoolingItemTypes::UI_BADGE},
        {"ShieldVirtual", "medal", PoolingItemTypes::UI_SHIELD},
        {"HatVirtual", "hat", PoolingItemTypes::UI_HAT},
        {"SkipItCouponVirtual", "ticket", std::nullopt},
        {"TimerVirtual", "stopwatch", std::nullopt},
        {"NotEnoughMoneyVirtual", "coin", std::nullopt},
        {"UndoVirtual", "undo", std::nullopt},
        {"FreeMoveVirtual", "feather", std::nullopt},
        {"ShuffleVirtual", "shuffle", std::nullopt},
        {"ReverseVirtual", "reverse", std::nullopt},
        {"HammerVirtual", "hammer", std::nullopt},
    };
    return infos[static_cast<int>(kind)];
}

}  // namespace

GameObject& ConsumableVirtual::Create(Kind kind, GameObject* parent) {
    const KindInfo& info = InfoOf(kind);
    return GameObject::CreateUI(info.name, parent, [&](GameObject& icon) {
        icon.Rect().SetSizeDelta(vec2(64));
        icon.Add<CanvasGroup>().SetBlocksRaycasts(false);
        icon.Add<Image>(info.icon);
        icon.Add<ConsumableVirtual>(kind);
        if (kind == Kind::NotEnoughMoney)
            kit::AddLabel(icon, "Text", "Not enough money", 44, {.position = {0, -60}, .size = {600, 60}});
    });
}

const char* ConsumableVirtual::PictureOf(Kind kind) { return InfoOf(kind).icon; }

std::optional<PoolingItemTypes> ConsumableVirtual::PoolOf(Kind kind) { return InfoOf(kind).pool; }

vec2 ConsumableVirtual::DrawDurations(float duration) const {
    // From Undo on, both axes get the same time and the path is a straight line. The other kinds
    // draw each axis separately and so curve: with a duration of 2, a coin takes 0.25 to 0.9
    // seconds sideways and 0.35 to 1.3 upwards, a timer up to 2.275 and 2.325.
    if (_kind >= Kind::Undo) return vec2(Random::Range(0.35f, 0.6f) * duration);
    const bool isTimer = _kind == Kind::Timer;
    const float sideways = Random::Range(0.25f, isTimer ? duration + 0.275f : 0.45f * duration);
    return {sideways, Random::Range(0.35f, isTimer ? duration + 0.325f : 0.65f * duration)};
}

void ConsumableVirtual::MoveTo(vec2 spreadPosition, vec2 target, float delay, float duration, Action arrived) {
    const float burst = _kind == Kind::Timer ? 0.1f : 0.35f;
    const vec2 seconds = DrawDurations(duration);
    Pose& pose = Transform();
    _moveTween.Kill();
    _moveTween = Tween::Sequence();
    _moveTween.Append(Tween::MoveTo(pose, vec3(spreadPosition, 0), burst).Ease(Ease::OutExpo));
    _moveTween.Append(Tween::MoveAxisTo(pose, 0, target.x, seconds.x).Delay(delay));
    _moveTween.Join(Tween::MoveAxisTo(pose, 1, target.y, seconds.y).Delay(delay));
    _moveTween.OnComplete([this, arrived = std::move(arrived)]() mutable {
        // The caller is told while the icon still exists, because Finish may destroy it.
        if (arrived) arrived();
        Finish();
    });
}

void ConsumableVirtual::Rise(float duration) {
    float height = Transform().Position().y + 200;
    _moveTween = Tween::Sequence();
    _moveTween.Append(Tween::MoveAxisTo(Transform(), 1, height, Random::Range(0.35f, 0.65f * duration)));
    _moveTween.Join(FadeTo(*Object().Get<CanvasGroup>(), 0, duration));
    _moveTween.OnComplete([this] { Finish(); });
}

void ConsumableVirtual::Finish() {
    auto* pools = PoolingManager::Instance();
    if (auto pool = PoolOf(_kind); pool && pools)
        pools->Push(*pool, Object());
    else
        Object().Destroy();
}

}  // namespace game
