/*
 * Animates a coin through tweens and step sequences. Short moves between places write the position
 * at every tick, on an arc towards a goal. The longer flights wait out their delay, then run one
 * sequence that moves, scales and turns the coin together, and do their closing work once it has
 * ended. The flights share the members for their steps and their sequence, so a coin is meant to
 * be on one flight at a time.
 */
#include "table/board/look/CoinMovement.h"

#include "core/GlobalVariables.h"
#include "core/ParabolicTransition.h"
#include "core/events/FeatureEvents.h"
#include "core/records/Target.h"
#include "engine/render/Camera.h"
#include "engine/render/ParticleSystem.h"
#include "engine/render/Screen.h"
#include "engine/ui/Canvas.h"
#include "table/board/look/BoardLayout.h"
#include "table/board/look/LandingCoin.h"
#include "table/board/look/TemplateParts.h"
#include "table/flow/MoneyVirtualController.h"
#include "table/levels/TargetController.h"
#include "table/levels/TargetUIControllerBase.h"

namespace game {

namespace {

constexpr vec3 kLying{0, 180, 0};
constexpr vec3 kFacingThePlayer{15, 180, 0};

/// The picture is ticked in the moment in which the coin reaches it.
void ShowReachedTarget(TargetUIControllerBase* display, const CoinMovement::Flight& flight) {
    if (!display) return;
    display->TargetReachedSequence();
    display->TargetToNormalSequence(3.25f);
    display->SetTargetValues(flight.delayTime + flight.duration);
}

// Takes the coin's transform, so it has to run before the coin is destroyed.
void FinishFlight(const CoinMovement& coin, const CoinMovement::Flight& flight) {
    if (!flight.spawnVirtualMoney) return;
    if (auto* money = MoneyVirtualController::Instance()) money->SpawnMoneyVirtualAndSet(coin.Transform(), 10, 1);
}

}  // namespace

// An object of the 3D world gives its own position. A piece of the interface, or the screen's
// middle if there is no target, gives a pixel, whose camera ray is followed to the height of 3.
// With the camera at height 15 and a ray falling 0.8 per unit, that is (3 - 15) / -0.8 = 15 units
// along. The ray must not be level, as its vertical part is the divisor.
vec3 CoinMovement::PlaceInAir(const Ref<GameObject>& target) {
    constexpr float kHeight = 3;
    auto* rect = target ? dynamic_cast<const UIRect*>(&target->Transform()) : nullptr;
    if (target && !rect) return target->Transform().Position();
    vec2 pixel = rect ? Canvas::ToPixels(rect->Position()) : Screen::Size() * 0.5f;
    Ray ray = Camera::Main()->ScreenToRay(pixel);
    return ray.origin + ray.direction * ((kHeight - ray.origin.y) / ray.direction.y);
}

void CoinMovement::OnDestroyed() {
    // The callbacks of the arc and hop use this component, and the flip holds its body, so none of
    // them may run on after it.
    for (Tween* tween : {&_movement, &_flip, &_arc, &_hop}) tween->Kill();
}

// Each step starts from where the coin is by then, so it closes in on its goal ever faster.
Tween CoinMovement::ParabolicMovement(const GameObject& targetPoint, engine::Ease CoinTransitionEaseType,
                                      float duration) {
    _arc = Tween::Drive(*this, duration,
                        [this, target = Ref<const GameObject>(&targetPoint)](float t) {
                            // The target is looked up at every tick, so the coin follows one that
                            // moves. Once the reference is empty, the coin stays where it is.
                            if (!target) return;
                            Transform().SetPosition(
                                ParabolicTransition::Parabol(Transform().Position(), target->Transform().Position(),
                                                             GlobalVariables::CoinTransitionHeight * 0.5f, t));
                        })
               .Ease(CoinTransitionEaseType)
               .OnComplete([this] { Transform().SetLocalScale(1); });
    return _arc;
}

// Works in local space towards zero, so the coin must already be a child of its place. It rises by
// the full transition height, where the arc between places uses half.
Tween CoinMovement::ParabolicMovement(engine::Ease CoinTransitionEaseType) {
    _hop = Tween::Drive(*this, GlobalVariables::CoinMovementTimeWithoutTransition * 2, [this](float t) {
               Transform().SetLocalPosition(ParabolicTransition::Parabol(Transform().LocalPosition(), vec3(0),
                                                                         GlobalVariables::CoinTransitionHeight, t));
           }).Ease(CoinTransitionEaseType);
    return _hop;
}

void CoinMovement::FlipRotate(FlipType flipType, float duration, CoinUsageType coinUsageType) {
    if (flipType == FlipType::None) return;
    // A flip under way is stopped and the coin laid flat before the new one starts, so that angles
    // don't add up. An iced coin is laid flat too, but goes no further.
    _flip.Kill();
    Transform().SetLocalEulerAngles(kLying);
    if (coinUsageType == CoinUsageType::IcedCoin) return;
    // Both faces look the same, so that each flip can begin anew.
    float turn = flipType == FlipType::Right ? 180.0f : -180.0f;
    // Only the body turns, so the coin's own rotation stays free for the flights. Halfway through,
    // a right flip has the body at 90 degrees from lying, a left flip at -90.
    Pose& body = Object().Find("Body")->Transform();
    _flip = Tween::Drive(*this, duration, [&body, turn](float t) {
        body.SetLocalEulerAngles(kLying + vec3(0, 0, t < 1 ? turn * t : 0));
    });
}

void CoinMovement::PlayParticle() { AddParticles(Object(), ParticleStyle::Sparkle(), BoardColor("Outline")).Play(); }

// Where the coin is so fast that nobody sees the change.
void CoinMovement::BecomePicture(Ref<GameObject> target, float flightDuration) {
    // Of a flight of 1 s, the first 0.42 s show the coin, and LandingCoin is given the remaining
    // 0.58 s. The call has to come as the movement starts, after the delay, or the two would end
    // at different times.
    constexpr float kFastest = 0.42f;
    CallLater(flightDuration * kFastest, [this, target, toLand = flightDuration * (1 - kFastest)] {
        if (target) LandingCoin::Show(Object(), *target, toLand);
    });
}

void CoinMovement::Shine() {
    const vec4 color = Object().Find("Body")->Get<MeshRenderer>()->Material.Color;
    const vec3 behind(0, -0.4f, 0);
    ParticleStyle paper = ParticleStyle::Confetti();
    paper.Spread = 180;
    paper.SpeedMin = 5, paper.SpeedMax = 14;
    paper.SizeMin = 0.25f, paper.SizeMax = 0.5f;
    // They stay in the air when the coin goes on.
    for (ParticleSystem* particles :
         {&AddParticles(Object(), ParticleStyle::Flash(6.5f, 1.2f), vec4(1, 0.93f, 0.65f, 0.8f), behind),
          &AddParticles(Object(), ParticleStyle::Sparks(), color, behind),
          &AddNode(Object(), "Confetti", behind).Add<ParticleSystem>(std::move(paper))}) {
        // Played first and then detached, so that the burst starts at the coin's place.
        particles->Play();
        particles->Detach();
    }
}

// The flight runs as steps of its own, held in _flight like those of the other flights, while the
// caller waits for them to end.
StepSequence CoinMovement::MoveToCenterOfTheScreen(Ref<GameObject> target, Flight flight) {
    _flight = StartSteps(FlyToCenter(target, flight));
    co_await _flight;
}

StepSequence CoinMovement::FlyToCenter(Ref<GameObject> target, Flight flight) {
    if (!flight.collectAllCoins) PlayParticle();
    co_await Seconds(flight.delayTime);
    _movement = Tween::Sequence();
    // The place is worked out after the delay, so it fits where the target and camera are by then.
    _movement.Append(Tween::MoveTo(Transform(), PlaceInAir(target), flight.duration).Ease(Ease::InOutQuart));
    // Growth fills the middle half of the flight, from 0.25 s to 0.75 s of a 1 s flight. The
    // multiplier applies to the present scale: a coin at 2 with a multiplier of 1.5 ends at 3. The
    // flights to a target take the same number as the final scale instead.
    _movement.Insert(
        flight.duration * 0.25f,
        Tween::ScaleTo(Transform(), Transform().LocalScale() * flight.coinScaleMultiplier, flight.duration * 0.5f)
            .Ease(Ease::InOutQuart));
    _movement.Insert(0, Tween::RotateTo(Transform(), kFacingThePlayer, flight.duration * 0.25f));
    // The last part of the way is so slow that the coin seems to be there.
    if (!flight.collectAllCoins) CallLater(flight.duration * 0.7f, [this] { Shine(); });
    co_await _movement;
    if (flight.targetChange) co_await Seconds(0.125f);
    FinishFlight(*this, flight);
}

// The display is told at once, not on landing, and gets the delay plus the flight time: 0.25 + 1 =
// 1.25 with the defaults. When all coins are collected, the display is left alone, and the flight
// goes without its sparkle.
void CoinMovement::MoveToTargetPoint(GameObject& target, Flight flight) {
    if (!flight.collectAllCoins) ShowReachedTarget(TargetController::Instance()->GetAttachedTargetUISystem(), flight);
    _flight = StartSteps(FlyToTarget(&target, flight));
}

StepSequence CoinMovement::FlyToTarget(Ref<GameObject> target, Flight flight) {
    co_await Seconds(flight.delayTime);
    if (!flight.collectAllCoins) PlayParticle();
    BecomePicture(target, flight.duration);
    _movement = Tween::Sequence();
    _movement.Append(Tween::MoveTo(Transform(), PlaceInAir(target), flight.duration).Ease(Ease::InOutQuart));
    _movement.Insert(
        flight.duration * 0.25f,
        Tween::ScaleTo(Transform(), flight.coinScaleMultiplier, flight.duration * 0.5f).Ease(Ease::InOutQuart));
    _movement.Insert(0, Tween::RotateTo(Transform(), kFacingThePlayer, flight.duration));
    co_await _movement;
    if (flight.targetChange) co_await Seconds(0.125f);
    FinishFlight(*this, flight);
    // Comes last, because the money still needs the coin's place.
    Object().Destroy(flight.coinDestroyDelay);
}

void CoinMovement::MoveToChallengeTargetPoint(GameObject& target, Flight flight) {
    ShowReachedTarget(TargetController::Instance()->GetAttachedChallengeTargetUISystem(), flight);
    _flight = StartSteps(FlyToChallengeTarget(&target, flight));
}

StepSequence CoinMovement::FlyToChallengeTarget(Ref<GameObject> target, Flight flight) {
    co_await Seconds(flight.delayTime);
    PlayParticle();
    BecomePicture(target, flight.duration);
    vec3 end = PlaceInAir(target);
    _movement = Tween::Sequence();
    // Each axis has its own tween, so that the height can be reached in half the time. The coin
    // rises early and covers the rest of the way level.
    _movement.Append(Tween::MoveAxisTo(Transform(), 0, end.x, flight.duration).Ease(Ease::InOutQuart));
    _movement.Insert(0, Tween::MoveAxisTo(Transform(), 2, end.z, flight.duration).Ease(Ease::InOutQuart));
    _movement.Insert(0, Tween::MoveAxisTo(Transform(), 1, end.y, flight.duration * 0.5f).Ease(Ease::InOutQuart));
    _movement.Insert(
        flight.duration * 0.25f,
        Tween::ScaleTo(Transform(), flight.coinScaleMultiplier, flight.duration * 0.5f).Ease(Ease::InOutQuart));
    // Either two full turns around the x axis over the whole flight, or a quick return to lying
    // flat in its first quarter.
    _movement.Insert(0, flight.rotateAround ? Tween::RotateBy(Transform(), vec3(-720, 0, 0), flight.duration)
                                            : Tween::RotateTo(Transform(), kLying, flight.duration * 0.25f));
    co_await _movement;
    // From here on only the target controller is used, nothing of the coin.
    Object().Destroy(flight.coinDestroyDelay);

    auto& targets = *TargetController::Instance();
    Target* reached = targets.attachedChallengeLevelTargetSystem.GetFirstTarget();
    if (!reached) co_return;  // the level was closed meanwhile
    // The target is marked before the controller hears of it, so that the mark is already there
    // when the controller reacts.
    reached->isTargetReached = true;
    if (auto* display = targets.GetAttachedChallengeTargetUISystem()) display->SetTargetValues(0.5f);
    targets.OnChallengeTargetReached();
}

}  // namespace game
