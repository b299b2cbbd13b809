/*
 * Sends icons of money, hearts, boosters and other goods across the canvas to the places that
 * display them. Most spawning methods settle the start, target and delay, and hand them as a
 * Flight to Spawn, which obtains the icons, scatters them and lets them go. Flights to the money
 * display also start a timer, so that the shown money can wait for them. Single booster icons and
 * the notes about missing money take their own paths.
 */
#include "table/flow/MoneyVirtualController.h"

#include "core/CurrentGame.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/render/Camera.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Image.h"
#include "kit/pieces/Pieces.h"
#include "table/flow/BoosterMenuUI.h"
#include "table/flow/PulsingButton.h"

namespace game {

namespace {

using Kind = ConsumableVirtual::Kind;

// Tested on arrival and not at the start: the button may be gone by then, and flights without a
// button pass an empty one.
void IndicateArrival(const Ref<PulsingButton>& button) {
    if (button) button->IndicateBooster(1);
}

const std::map<BoosterTypes, Kind> kBoosterKinds{{BoosterTypes::UNDO, Kind::Undo},
                                                 {BoosterTypes::FREE_MOVE, Kind::FreeMove},
                                                 {BoosterTypes::SHUFFLE, Kind::Shuffle},
                                                 {BoosterTypes::REVERSE, Kind::Reverse},
                                                 {BoosterTypes::HAMMER, Kind::Hammer}};

// The camera gives screen pixels, which are then turned into canvas units. It needs a main camera.
vec2 PointOfWorld(vec3 position) { return Canvas::FromPixels(Camera::Main()->WorldToScreen(position)); }

}  // namespace

void MoneyVirtualController::SpawnMoneyVirtualAndSet(const Pose& spawnPoint, int count, float duration) {
    Spawn({Kind::Money, PointOfWorld(spawnPoint.Position()), moneyTransformPoint}, count, nullptr, duration);
}

void MoneyVirtualController::SpawnMoneyVirtualAndSetForCanvas(const Pose& spawnPoint, int count, GameObject* parent,
                                                              float duration) {
    SpawnMoneyVirtualAndSetForCanvas(spawnPoint, count, parent, moneyTransformPoint.Get(), duration);
}

void MoneyVirtualController::SpawnMoneyVirtualAndSetForCanvas(const Pose& spawnPoint, int count, GameObject* parent,
                                                              GameObject* target, float duration) {
    Spawn({Kind::Money, spawnPoint.Position(), target}, count, parent, duration);
}

void MoneyVirtualController::SpawnHeartVirtualAndSetForCanvas(const Pose& spawnPoint, int count, GameObject* parent,
                                                              float duration) {
    SpawnHeartVirtualAndSetForCanvas(spawnPoint, count, parent, heartTransformPoint.Get(), duration);
}

void MoneyVirtualController::SpawnHeartVirtualAndSetForCanvas(const Pose& spawnPoint, int count, GameObject* parent,
                                                              GameObject* target, float duration) {
    Spawn({Kind::Heart, spawnPoint.Position(), target, 0.15f}, count, parent, duration);
}

void MoneyVirtualController::SpawnSkipItCouponVirtualAndSetForCanvas(const Pose& spawnPoint, int count,
                                                                     GameObject* parent, float duration) {
    // The coupons share the money display as their target, so Spawn starts the money timer for
    // them, too.
    Spawn({Kind::SkipItCoupon, spawnPoint.Position(), moneyTransformPoint, 0.15f}, count, parent, duration);
}

void MoneyVirtualController::SpawnTimerVirtualAndSetForCanvas(const Pose& spawnPoint, int count, GameObject* parent,
                                                              float duration) {
    Spawn({Kind::Timer, spawnPoint.Position(), timerTransformPoint, 0.1f}, count, parent, duration);
}

void MoneyVirtualController::SpawnBoosterVirtualAndSetForCanvas(BoosterTypes type, const Pose& spawnPoint, int count,
                                                                GameObject* parent, float duration) {
    auto kind = kBoosterKinds.find(type);
    if (kind == kBoosterKinds.end()) return;
    auto* menu = BoosterMenuUI::Instance();
    PulsingButton* button = menu ? menu->FindButton(type) : nullptr;
    // A button that isn't visible is no use as a target. The icons then fly to
    // boosterTransformPoint, and no button reacts to their arrival.
    if (button && !button->Object().ActiveInHierarchy()) button = nullptr;
    GameObject* target = button ? &button->Object() : boosterTransformPoint.Get();
    Spawn({kind->second, spawnPoint.Position(), target, 0.1f, button}, count, parent, duration);
}

void MoneyVirtualController::SpawnShieldAndSetForCanvas(vec3 screenPoint, int count, GameObject* parent,
                                                        float duration) {
    // This start is given in screen pixels and has to be converted, unlike the poses above, whose
    // positions are used as they are.
    Spawn({Kind::Shield, Canvas::FromPixels(screenPoint), badgeTransformPoint}, count, parent, duration);
}

void MoneyVirtualController::SpawnBadgeVirtualAndSetForCanvas(vec3 screenPoint, int count, GameObject* parent,
                                                              float duration) {
    Spawn({Kind::Badge, Canvas::FromPixels(screenPoint), badgeTransformPoint}, count, parent, duration);
}

void MoneyVirtualController::SpawnHatAndSetForCanvas(vec3 screenPoint, int count, GameObject* target,
                                                     GameObject* parent, float duration) {
    // Each hat is a flight of its own with a random delay and length, so they don't move as one
    // block. With a duration of 2, the delay lies between 0.5 and 1 and the flight takes between 1
    // and 2.
    for (int i = 0; i < count; ++i) {
        float delay = Random::Range(0.25f * duration, 0.5f * duration);
        Spawn({Kind::Hat, Canvas::FromPixels(screenPoint), target, delay}, 1, parent,
              Random::Range(0.5f * duration, duration));
    }
}

void MoneyVirtualController::MoveBoosterVisualToTarget(BoosterTypes boosterType, const Pose& startPoint,
                                                       PulsingButton& booster) {
    // Holds a Ref and not the plain reference, since the button may disappear during the flight.
    auto indicate = [button = Ref(&booster)] { IndicateArrival(button); };
    // The rent button lies on the table, close to where the player looks.
    if (boosterType == BoosterTypes::RENT) return indicate();
    MoveBoosterVisualToTarget(boosterType, startPoint, booster.Transform().Position(), indicate);
}

void MoneyVirtualController::MoveBoosterVisualToTarget(BoosterTypes boosterType, const Pose& startPoint, vec3 target,
                                                       Action arrived) {
    // Only types listed in kBoosterKinds may come here: `at` throws for others, whereas
    // SpawnBoosterVirtualAndSetForCanvas quietly ignores them. RENT isn't listed, which is why the
    // method above returns before this call.
    GameObject& icon =
        kit::AddIcon(Object(), ConsumableVirtual::PictureOf(kBoosterKinds.at(boosterType)), {.size = vec2(130)})
            .Object();
    icon.Transform().SetPosition(startPoint.Position());
    Tween::MoveTo(icon.Transform(), target, 0.5f).OnComplete([&icon, done = std::move(arrived)]() mutable {
        icon.Destroy();
        done();
    });
}

void MoneyVirtualController::SpawnNotEnoughMoneyVirtualAndSet(vec3 spawnPoint, int count, float duration, bool isUi) {
    // With the shop active no note appears at all.
    if (Remote().ShopActive) return;
    for (int i = 0; i < count; ++i) {
        GameObject& note = ConsumableVirtual::Create(Kind::NotEnoughMoney, &Object());
        // UI points are taken as they are and points of the world are projected first; the depth
        // becomes 0 in both cases.
        note.Transform().SetPosition(vec3(isUi ? vec2(spawnPoint) : PointOfWorld(spawnPoint), 0));
        note.Get<ConsumableVirtual>()->Rise(duration);
    }
}

void MoneyVirtualController::Spawn(const Flight& flight, int count, GameObject* parent, float duration) {
    constexpr float kShortestFlight = 0.7f;
    // Judged by the target and not by the kind. The timer runs for 0.7 of the duration, so for 0.7
    // seconds with a duration of 1. A batch sent while it is running doesn't extend it.
    if (flight.to == moneyTransformPoint && !_moneyFlight.IsActive())
        _moneyFlight = Tween::DelayedCall(kShortestFlight * duration, [] {});
    // Read once for the whole batch, so the icons head for where the target is now. The flight
    // must have a target, even for a count of 0.
    vec2 target = flight.to->Transform().Position();
    for (int i = 0; i < count; ++i) {
        GameObject& icon = Obtain(flight.kind, parent ? *parent : Object());
        icon.Transform().SetPosition(vec3(flight.from, 0));
        // Two independent draws spread the icons over a square around the start: with a
        // spreadDistance of 50, up to 50 to either side and up to 50 up or down.
        float x = Random::Range(-spreadDistance, spreadDistance);
        float y = Random::Range(-spreadDistance, spreadDistance);
        // The button is copied into the callback, because the callers pass a temporary Flight that
        // is gone before the icons land.
        icon.Get<ConsumableVirtual>()->MoveTo(flight.from + vec2(x, y), target, flight.delay, duration,
                                              [button = flight.button] { IndicateArrival(button); });
    }
}

GameObject& MoneyVirtualController::Obtain(ConsumableVirtual::Kind kind, GameObject& parent) {
    // Kinds without a pool get a new object each time. A pooled icon is moved under the wanted
    // parent, since it may come from elsewhere.
    auto pool = ConsumableVirtual::PoolOf(kind);
    if (!pool) return ConsumableVirtual::Create(kind, &parent);
    GameObject& icon = *PoolingManager::Instance()->Pull(*pool, 1).at(0);
    icon.SetParent(&parent);
    return icon;
}

}  // namespace game
