/*
 * Builds a row of multiplier steps in code and brings it up to date each time it is enabled. AddTo
 * creates the boxes and the hat; OnEnabled reads the tournament's current and previous places and
 * starts the animations for the occasion. OnDisabled stops them, so that the next showing starts
 * from plain steps.
 */
#include "features/competitions/ZazEzuzMultiplierUI.h"

#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "features/competitions/ZazEzuzController.h"
#include "kit/pieces/Pieces.h"

namespace game {

void ZazEzuzMultiplierUI::AddTo(GameObject& parent, const kit::Place& place, Occasion occasion) {
    using namespace kit;
    GameObject& object = AddObject(parent, "Multipliers", place);
    auto& ladder = object.Add<ZazEzuzMultiplierUI>();
    ladder._occasion = occasion;
    GameObject& content = AddBox(object, "Content", FieldShape(48), {.size = place.size}).Object();
    ladder._content = &content;
    const float step = (place.size.x - 40) / kSteps, height = place.size.y * 0.46f;
    for (int i = 0; i < kSteps; ++i) {
        // Centres the steps around 0: with five, the factors run from -2 to 2. A width of 540
        // leaves a step of 100, so they lie from -200 to 200.
        const float x = (static_cast<float>(i) - (kSteps - 1) / 2.0f) * step;
        ladder._items[i] = &AddBox(content, "Step", ControlShape(),
                                   {.position = {x, place.size.y * -0.2f}, .size = {step * 0.86f, height}});
        AddLabel(ladder._items[i]->Object(), "Text", "x" + std::to_string(ZazEzuzField::kMultiplierValues[i]),
                 height * 0.68f, {.position = {0, 2}, .size = {step * 0.7f, height * 0.85f}});
    }
    ladder._hat = &AddIcon(content, "hat", {.size = vec2(place.size.y * 0.52f)}).Object();
}

void ZazEzuzMultiplierUI::OnEnabled() {
    _content->SetActive(ZazEzuzController::CanShowZazEzuzInCheckPointUI());
    // Without a tournament the ladder shrinks to nothing. The content keeps its own size, from
    // which the full size is restored later.
    Rect().SetSizeDelta(_content->ActiveSelf() ? _content->Rect().SizeDelta() : vec2(0));
    if (!_content->ActiveSelf()) return;
    const ZazEzuzController& tournament = *ZazEzuzController::Instance();
    const int current = Clamp(tournament.MultiplierIndex.Get(), 0, kSteps - 1);
    // The hat moves only for a step that this ladder hasn't shown yet. _shown starts at -1, so the
    // first showing after a win counts as news, while opening it again at the same step does not.
    const bool isNews = _occasion == Occasion::Win && current != _shown;
    const int previous = isNews ? Clamp(tournament.PrevMultiplierIndex.Get(), 0, kSteps - 1) : current;
    _shown = current;
    auto placeOn = [this](int index) {
        return _items[index]->Rect().AnchoredPosition() + vec2(0, _items[index]->Rect().SizeDelta().y * 0.92f);
    };
    Select(previous);
    _hat->Rect().SetAnchoredPosition(placeOn(previous));
    // At the top the previous and current places can be equal; then the step is only emphasised.
    if (previous != current)
        _movementTween = Tween::AnchoredMoveTo(_hat->Rect(), placeOn(current), 0.75f)
                             .Delay(0.25f)
                             .Ease(Ease::InOutQuart)
                             .OnComplete([this, current] {
                                 Select(current);
                                 Indicate(current);
                             });
    else
        Indicate(current);
    if (_occasion != Occasion::Loss) return;
    // Step 0 is left out, because its multiplier remains after a loss. At place 2, steps 1 and 2
    // blink.
    for (int i = 1; i <= current; ++i) {
        Image& step = *_items[i];
        _blinking[i] = Tween::Drive(step, 1, [&step](float share) {
                           step.SetColor(glm::mix(vec4(1), vec4(1, 0.25f, 0.3f, 0.25f), share));
                       }).Loops(-1, true);
    }
}

void ZazEzuzMultiplierUI::OnDisabled() {
    _movementTween.Kill();
    for (int i = 0; i < kSteps; ++i) {
        _blinking[i].Kill();
        // A stopped blink can leave a step half tinted, so the colour is put back.
        _items[i]->SetColor(vec4(1));
    }
}

void ZazEzuzMultiplierUI::Select(int index) {
    for (int i = 0; i < kSteps; ++i)
        _items[i]->SetShape(i == index ? kit::ButtonShape(kit::Tone::Yellow, 1000) : kit::ControlShape());
}

void ZazEzuzMultiplierUI::Indicate(int index) {
    Tween::PunchScale(_items[index]->Transform(), vec3(0.15f, 0.15f, 0), 0.5f, 2).Delay(0.5f);
}

}  // namespace game
