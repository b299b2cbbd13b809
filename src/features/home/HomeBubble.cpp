/*
 * Builds a hidden bubble beside a button and, on Say, lets it pop up, wait three seconds and
 * shrink away again.
 */
#include "features/home/HomeBubble.h"

#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "kit/pieces/Pieces.h"

namespace game {

HomeBubble& HomeBubble::AddTo(Button& button, Side side) {
    using namespace kit;
    // Left gives anchor 0, pivot 1 and position -16, Right gives 1, 0 and 16, so the bubble's near
    // edge stands 16 outside the button.
    const float edge = side == Side::Left ? 0 : 1;
    Image& ground =
        AddBox(button.Object(), "Bubble", ControlShape(30),
               {.anchor = {edge, 0.5f}, .position = {edge * 32 - 16, 0}, .size = {390, 96}, .pivot = {1 - edge, 0.5f}});
    GameObject& object = ground.Object();
    object.SetActive(false);
    auto& bubble = object.Add<HomeBubble>();
    bubble._text = &AddLabel(object, "Text", "", 36, {.size = {360, 60}});
    return bubble;
}

void HomeBubble::Say(const std::string& text) {
    _text->SetText(text);
    // A sequence still running would otherwise hide the new text too early.
    _tween.Kill();
    Transform().SetLocalScale(0);
    Object().SetActive(true);
    _tween = Tween::Sequence().Unscaled();
    _tween.Append(Tween::ScaleTo(Transform(), 1, 0.2f));
    _tween.AppendInterval(3);
    _tween.Append(Tween::ScaleTo(Transform(), 0, 0.2f));
    _tween.AppendCall([this] { Object().SetActive(false); });
}

}  // namespace game
