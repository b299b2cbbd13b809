/*
 * Builds tweens that carry a UI property in a straight line from its current value to a target;
 * each public function only supplies how to read and write it.
 */
#include "engine/ui/UITweens.h"

#include <memory>

#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Image.h"

namespace engine {

namespace {

// Tweens a property from what it is when the tween starts.
template <class Value, class Target, class Read, class Write>
Tween Change(Target& target, Value to, float seconds, Read read, Write write) {
    // Both lambdas copy this pointer, so the value that one reads at the start is the one the
    // other computes with. A plain captured float would leave them with separate copies.
    auto from = std::make_shared<Value>(to);
    Target* changed = &target;  // the tween ends with its target
    // Fading from 1 to 0, a share of 0.25 writes 1 + (0 - 1) * 0.25 = 0.75.
    return Tween::Drive(
        target, seconds, [=](float share) { write(*changed, *from + (to - *from) * share); },
        [=] { *from = read(*changed); });
}

}  // namespace

Tween FadeTo(CanvasGroup& group, float alpha, float seconds) {
    return Change(
        group, alpha, seconds, [](CanvasGroup& g) { return g.Alpha(); },
        [](CanvasGroup& g, float a) { g.SetAlpha(a); });
}

Tween FadeTo(Graphic& graphic, float alpha, float seconds) {
    return Change(
        graphic, alpha, seconds, [](Graphic& g) { return g.Color().a; }, [](Graphic& g, float a) { g.SetAlpha(a); });
}

Tween ColorTo(Graphic& graphic, vec4 color, float seconds) {
    return Change(
        graphic, color, seconds, [](Graphic& g) { return g.Color(); }, [](Graphic& g, vec4 c) { g.SetColor(c); });
}

Tween FillTo(Image& image, float amount, float seconds) {
    return Change(
        image, amount, seconds, [](Image& i) { return i.FillAmount(); }, [](Image& i, float a) { i.SetFillAmount(a); });
}

}  // namespace engine
