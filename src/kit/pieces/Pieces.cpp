/*
 * Makes the pieces that screens are composed of: each function creates an object under its parent,
 * places it and gives it an image or a label in the shared style. Buttons go through one template,
 * which adds the press behaviour after the caller's own parts. Small parts let touches through, so
 * that the button below them gets the press. AddPrice and AddVideoSign work on a finished big
 * button and find its words by the object name "Text", so that name must stay as it is.
 */
#include "kit/pieces/Pieces.h"

#include "engine/Wording.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "kit/ButtonClickSequence.h"
#include "kit/pieces/LockedLook.h"
#include "kit/pieces/PriceTag.h"
#include "kit/pieces/Row.h"

namespace game::kit {

namespace {

// Anything smaller can't be read on a phone.
constexpr float kSmallestLetters = 26;

// Both anchors lie on one point, so the size delta is the piece's size itself.
void Put(GameObject& object, const Place& place) {
    engine::UIRect& rect = object.Rect();
    rect.SetAnchor(place.anchor);
    rect.SetPivot(place.pivot);
    rect.SetSizeDelta(place.size);
    rect.SetAnchoredPosition(place.position);
}

// Places the object and runs `build` before the Button is added. A LockedLook added by `build`
// thus precedes the Button it reads, which works because it first asks for it at the end of the
// frame.
template <class Build>
Button& AddButton(GameObject& parent, const std::string& name, const Place& place, Build build) {
    GameObject& object = GameObject::CreateUI(name, &parent, [&](GameObject& button) {
        Put(button, place);
        build(button);
        button.Add<Button>();
        button.Add<ButtonClickSequence>();
    });
    return *object.Get<Button>();
}

}  // namespace

GameObject& AddObject(GameObject& parent, const std::string& name, const Place& place) {
    GameObject& object = GameObject::CreateUI(name, &parent);
    Put(object, place);
    return object;
}

GameObject& AddLayer(GameObject& parent, const std::string& name) {
    GameObject& layer = GameObject::CreateUI(name, &parent);
    layer.Rect().Stretch();
    return layer;
}

Image& AddIcon(GameObject& parent, const std::string& icon, const Place& place) {
    Image& image = AddObject(parent, "Icon", place).Add<Image>(icon);
    image.SetRaycastTarget(false);
    return image;
}

Image& AddBox(GameObject& parent, const std::string& name, const BoxStyle& shape, const Place& place) {
    Image& image = AddObject(parent, name, place).Add<Image>(shape);
    image.SetRaycastTarget(false);
    return image;
}

Label& AddLabel(GameObject& parent, const std::string& name, const std::string& text, float size, const Place& place,
                Align align) {
    Label& label = AddObject(parent, name, place).Add<Label>(text, size, align);
    label.SetStyle(Letters(size));
    // Long texts may shrink to half their size, but not below the readable limit: 84 goes down to
    // 42, while 48 stops at 26 instead of 24.
    label.SetSmallestSize(glm::max(size / 2, kSmallestLetters));
    return label;
}

Button& AddBigButton(GameObject& parent, const std::string& name, Tone tone, const std::string& text,
                     const Place& place) {
    return AddButton(parent, name, place, [&](GameObject& button) {
        button.Add<Image>(ButtonShape(tone));
        // The letters follow the button's height: 158 gives about 73. The label stays 24 clear of
        // the button's sides and 10 of its upper and lower edges.
        button.Add<LockedLook>(AddLabel(button, "Text", engine::TextInCapitals(text), place.size.y * 0.46f,
                                        {.position = {0, 3}, .size = place.size - vec2(48, 20)}));
    });
}

Button& AddSquareButton(GameObject& parent, const std::string& name, const std::string& icon, const Place& place) {
    return AddButton(parent, name, place, [&](GameObject& button) {
        button.Add<Image>(ControlShape(place.size.x * 0.24f));
        if (!icon.empty()) AddIcon(button, icon, {.size = place.size * 0.72f});
    });
}

Button& AddLink(GameObject& parent, const std::string& name, const std::string& text, const Place& place) {
    return AddButton(parent, name, place, [&](GameObject& button) {
        Label& label = button.Add<Label>(text, 42.0f);
        label.SetColor(engine::Rgb(0xDCD0FF));
        label.SetUnderlined(true);
        label.SetSmallestSize(kSmallestLetters);
        // A link has no image, so its letters must catch the touches themselves.
        label.SetRaycastTarget(true);
    });
}

// Moves the button's words into a new row, followed by the coin and the amount. The amount is
// empty until the returned tag is given a price.
PriceTag& AddPrice(Button& button) {
    constexpr float kIconSize = 84;
    // The width starts at 0, as the Row sets it from what it holds.
    GameObject& row = AddObject(button.Object(), "Price", {.position = {0, 3}, .size = {0, 100}});
    Label& words = *button.Object().Find("Text")->Get<Label>();
    words.Object().SetParent(&row, false);
    words.Rect().SetAnchoredPosition({0, 0});
    Image& coin = AddIcon(row, "coin", {.size = vec2(kIconSize)});
    Label& price = AddLabel(row, "Amount", "", words.Style().size, {.size = words.Rect().SizeDelta()});
    // The Row has to be there before the PriceTag, whose Fit asks it to arrange the parts.
    row.Add<Row>(20.0f);
    return row.Add<PriceTag>(&words, &coin.Object(), &price);
}

void AddVideoSign(Button& button, float roomAtEnd) {
    const vec2 size = button.Rect().SizeDelta();
    // `begin` is where the words start, 14 after the sign. A button of 500 by 100 gets a sign of
    // 58 with its middle at 56, so the words begin at 99.
    const float sign = size.y * 0.58f, middle = size.y * 0.56f, begin = middle + sign / 2 + 14;
    AddIcon(button.Object(), "video", {.anchor = {0, 0.5f}, .position = {middle, 3}, .size = vec2(sign)});
    UIRect& words = button.Object().Find("Text")->Rect();
    words.SetSizeDelta({size.x - begin - roomAtEnd, words.SizeDelta().y});
    // The words are placed from the button's middle, so they shift by half the difference between
    // the two ends. In the example they are 371 wide and shift by 34.5 with the default room.
    words.SetAnchoredPosition({(begin - roomAtEnd) / 2, 3});
}

// The middle lies 18 inside the parent's lower right corner, so a badge of 56 juts out by 10 on
// both sides.
Label& AddBadge(GameObject& parent, const std::string& text) {
    Image& badge =
        AddBox(parent, "Badge", RoundShape(0x35C759, 4), {.anchor = {1, 0}, .position = {-18, 18}, .size = vec2(56)});
    return AddLabel(badge.Object(), "Text", text, 34, {.size = {48, 40}});
}

Image& AddBar(GameObject& parent, const std::string& name, const Place& place) {
    Image& hollow = AddBox(parent, name, HollowShape(), place);
    Image& fill = AddLayer(hollow.Object(), "Fill").Add<Image>(BarFillShape());
    // AddLayer doesn't go through AddBox, so the filling has to be told to let touches through.
    fill.SetRaycastTarget(false);
    fill.SetFillAmount(0);
    return fill;
}

Label& AddBarText(GameObject& parent, const std::string& name, float size, const Place& place) {
    Label& label = AddLabel(parent, name, "", size, place);
    engine::TextStyle style = Letters(size);
    style.outline = size * 0.12f;
    // The outline has the colour of the hollow: it hardly shows on the empty bar and sets the
    // letters off from the filling.
    style.outlineColor = HollowShape().bottom;
    label.SetStyle(style);
    return label;
}

// Draws a rim and a paler disc inside it, both tinted from one colour. The measures follow from
// the width alone, so the place should be square: 200 gives a disc of 148 and letters of 96.
GameObject& AddCoinPicture(GameObject& parent, vec4 color, const std::string& sign, const Place& place) {
    const float size = place.size.x;
    const auto darker = [color](float share) { return vec4(vec3(color) * share, 1); };
    // Mixes towards white. A channel of 0.5 becomes 0.62 with a share of 0.24, while `darker`
    // takes it to 0.41 with 0.82.
    const auto paler = [color](float share) { return glm::mix(color, vec4(1), share); };
    const BoxStyle edge{.top = paler(0.08f),
                        .bottom = color,
                        .radius = 1000,
                        .border = size * 0.03f,
                        .borderColor = darker(0.82f),
                        .lip = size * 0.06f,
                        .lipColor = darker(0.65f)};
    const BoxStyle middle{.top = paler(0.24f),
                          .bottom = paler(0.24f),
                          .radius = 1000,
                          .border = size * 0.02f,
                          .borderColor = paler(0.72f)};
    GameObject& coin = AddBox(parent, "Coin", edge, place).Object();
    AddBox(coin, "Middle", middle, {.size = vec2(size * 0.74f)});
    AddLabel(coin, "Sign", sign, size * 0.48f, {.position = {0, size * 0.01f}, .size = size * vec2(0.66f, 0.6f)});
    return coin;
}

}  // namespace game::kit
