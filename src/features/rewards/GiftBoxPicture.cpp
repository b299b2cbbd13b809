/*
 * Draws a gift box from plain shapes, in a body and a lid that can move apart. AddTo builds the
 * pieces without a look, and Show gives them colour and corners by their names. Close brings the
 * lid back to its rest, so one picture can be used for one box after another.
 */
#include "features/rewards/GiftBoxPicture.h"

#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Image.h"
#include "kit/pieces/Pieces.h"

namespace game {

namespace {

using namespace kit;

// AddTo scales the whole art from this width to the width of its place. A place 170 wide gives a
// scale of 0.5; the height of the place isn't used.
constexpr float kWidth = 340;  // at which the pieces below are measured

struct Colors {
    unsigned paper, ribbon;
};
// The index is the picture number, from 0 to 12, the same range that GiftBoxManager::GetGiftIndex
// returns.
constexpr Colors kColors[13] = {{0x4C9BFF, 0xFFD23D}, {0x35C78A, 0xFFF1C2}, {0xFF7A59, 0xFFE27A}, {0xA66BFF, 0xFFC83D},
                                {0xFF6FA5, 0xFFFFFF}, {0x22BBD8, 0xFFD23D}, {0xF5A623, 0xE0344C}, {0x6C7BFF, 0x8BF0C0},
                                {0xE0344C, 0xFFE59A}, {0x1F9E78, 0xFFC83D}, {0x7D3FC8, 0x6FE3FF}, {0x34406F, 0xFFB100},
                                {0xFFC02E, 0x8E3FD6}};

// Makes a gradient from one colour: the top goes 18% of the way to white and the bottom is
// darkened to 80%. A channel of 0.5 becomes 0.59 at the top and 0.4 at the bottom.
BoxStyle Surface(unsigned color, float radius) {
    vec4 middle = Rgb(color);
    return {.top = glm::mix(middle, vec4(1), 0.18f),
            .bottom = middle * vec4(0.8f, 0.8f, 0.8f, 1),
            .radius = radius,
            .gloss = 0.15f};
}

Image& AddPart(GameObject& parent, const char* name, vec2 position, vec2 size) {
    return AddBox(parent, name, {}, {.position = position, .size = size});
}

}  // namespace

GiftBoxPicture& GiftBoxPicture::AddTo(GameObject& parent, const Place& place, int picture) {
    GameObject& box = AddObject(parent, "GiftBox", place);
    auto& self = box.Add<GiftBoxPicture>();
    GameObject& art = AddObject(box, "Art", {.size = vec2(kWidth)});
    art.Transform().SetLocalScale(place.size.x / kWidth);
    self._body = &AddObject(art, "Body", {.size = vec2(kWidth)});
    AddPart(*self._body, "Paper", {0, -60}, {290, 210});
    AddPart(*self._body, "Ribbon", {0, -60}, {56, 210});
    self._lid = &AddObject(art, "Lid", {.size = vec2(kWidth)});
    // The group lets the whole lid, bow included, fade with a single alpha.
    self._lid->Add<engine::CanvasGroup>();
    // The two loops mirror each other: side flips both the offset of 46 and the tilt of 28
    // degrees. The knot between them is added last.
    for (float side : {-1.0f, 1.0f})
        AddPart(*self._lid, "Bow", {side * 46, 126}, {104, 58}).Transform().SetLocalEulerAngles({0, 0, side * 28});
    AddPart(*self._lid, "Paper", {0, 58}, {330, 82});
    AddPart(*self._lid, "Ribbon", {0, 58}, {60, 82});
    AddPart(*self._lid, "Bow", {0, 108}, {52, 48});
    self.Show(picture);
    return self;
}

void GiftBoxPicture::Show(int picture) {
    const Colors& colors = kColors[picture];
    for (const auto& half : {_body, _lid})
        for (GameObject* part : half->Children()) {
            const std::string& name = part->Name();
            // Names decide here: Paper takes the paper colour and anything else the ribbon's. A
            // new piece needs an Image and a fitting name. The radius of 1000 is far larger than
            // the bow's pieces, to round them fully.
            part->Get<Image>()->SetShape(Surface(name == "Paper" ? colors.paper : colors.ribbon, name == "Bow" ? 1000
                                                                                                 : name == "Paper"
                                                                                                     ? 22
                                                                                                     : 0));
        }
    Close();
}

// Undoes the fade, shift and tilt of GiftBoxUI::LiftLid. Tweens still running on the lid must be
// killed first, or they would move it again.
void GiftBoxPicture::Close() {
    _lid->SetActive(true);
    _lid->Get<engine::CanvasGroup>()->SetAlpha(1);
    _lid->Rect().SetAnchoredPosition({0, 0});
    _lid->Transform().SetLocalEulerAngles(vec3(0));
}

}  // namespace game
