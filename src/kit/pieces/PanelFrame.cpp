/*
 * Builds popup panels from a PanelLook. A body is filled from its lower edge upwards: link, button
 * and sentence each raise a running height, and the picture takes what is left below the title.
 * Pieces that are left out stay null in the returned PanelParts. Fitting components correct the
 * ribbon's width and, where asked for, the body's height at the end of each frame, since words and
 * shown choices can change. BuildPagedPanel must come before BuildPage, which puts its bodies into
 * the layer kept in popUpBackground.
 */
#include "kit/pieces/PanelFrame.h"

#include "engine/Wording.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "kit/pieces/Row.h"

namespace game::kit {

namespace {

/// Keeps a ribbon as wide as its words, which change with the language.
class RibbonWidth : public Fitting {
public:
    explicit RibbonWidth(engine::Ref<Label> words) : _words(words) {}

private:
    void Fit() override {
        // Leaves 55 units on either side of the words. Words 250 wide would give 360 and are
        // raised to 420; the upper bound of 700 leaves just the 590 that AddRibbon gives the
        // label.
        Object().Rect().SetSizeDelta({glm::clamp(_words->PreferredWidth() + 110, 420.0f, 700.0f), 130});
    }

    engine::Ref<Label> _words;
};

// Sets a body's height from its content. Pieces fixed to the lower edge are passed over, as their
// place depends on the height that is sought.
class ContentHeight : public Fitting {
public:
    explicit ContentHeight(float margin) : _margin(margin) {}

private:
    void Fit() override {
        float lowest = 0;
        for (GameObject* piece : Object().Children()) {
            const engine::UIRect& rect = piece->Rect();
            // The sum is the piece's lower edge, counted from the body's top. A piece at -400 that
            // reaches 60 below its pivot gives -460; a margin of 40 then makes the body 500 high.
            if (piece->ActiveSelf() && rect.AnchorMin().y == 1)
                lowest = glm::min(lowest, rect.AnchoredPosition().y + rect.Min().y);
        }
        Object().Rect().SetSizeDelta({Object().Rect().SizeDelta().x, _margin - lowest});
    }

    float _margin;
};

constexpr float kWidth = 896;

void AddCloseButton(PanelParts& parts, CanvasPanelBase& panel) {
    GameObject& corner =
        AddObject(*parts.body, "CloseCorner", {.anchor = {1, 1}, .position = {-38, -28}, .size = vec2(104)});
    parts.closeButton = &AddSquareButton(corner, "CloseButton", "", {.size = vec2(104)});
    GameObject& button = parts.closeButton->Object();
    button.Get<Image>()->SetShape(RoundShape(0xEC4257));
    button.Get<Image>()->SetTouchMargin(16);
    AddLabel(button, "Text", "\u00D7", 84, {.position = {0, 3}, .size = vec2(90)});
    // The panel is held by reference and must outlive the button.
    parts.closeButton->OnClick([&panel] { panel.OnClickCloseButton(); });
}

PanelParts BuildBody(GameObject& parent, const std::string& name, CanvasPanelBase& panel, const PanelLook& look) {
    PanelParts parts;
    parts.body = &AddObject(parent, name, {.size = {kWidth, look.height}});
    parts.body->Add<Image>(PanelShape());

    // A link and a button take it from 72 to 134 and 330, a sentence of 124 then to 454.
    float below = 72;  // the free edge at the bottom, growing upwards
    if (!look.linkText.empty()) {
        parts.link = &AddLink(*parts.body, look.linkName, look.linkText,
                              {.anchor = {0.5f, 0}, .position = {0, below - 10}, .size = {500, 64}});
        below += 62;
    }
    if (!look.buttonText.empty()) {
        parts.button = &AddBigButton(*parts.body, look.buttonName, look.buttonTone, look.buttonText,
                                     {.anchor = {0.5f, 0}, .position = {0, below + 82}, .size = {624, 158}});
        below += 196;
    }
    if (!look.sentence.empty()) {
        parts.sentence = &AddLabel(*parts.body, "Sentence", look.sentence, 48,
                                   {.anchor = {0.5f, 0},
                                    .position = {0, below + look.sentenceHeight / 2 - 12},
                                    .size = {kWidth - 130, look.sentenceHeight}});
        parts.sentence->SetWrapping(true);
        below += look.sentenceHeight;
    }
    if (!look.picture.empty()) {
        // With those three pieces a body of 960 leaves 378 for the frame. The height must leave
        // more than 70, or the icon has no size.
        float top = 128, height = look.height - top - below;
        Image& frame = AddBox(*parts.body, "Picture", FieldShape(56),
                              {.anchor = {0.5f, 1}, .position = {0, -top - height / 2}, .size = {764, height}});
        parts.pictureFrame = &frame.Object();
        parts.picture = &AddIcon(frame.Object(), look.picture, {.size = vec2(glm::min(height - 70, 290.0f))});
    }
    if (!look.title.empty())
        parts.title = &AddRibbon(*parts.body, "Title", look.title, {.anchor = {0.5f, 1}, .position = {0, -8}});
    if (look.hasCloseButton) AddCloseButton(parts, panel);
    return parts;
}

}  // namespace

PanelLook GivingUp(PanelLook look) {
    look.buttonText = "GIVE UP";
    look.buttonTone = Tone::Red;
    return look;
}

void ShadeScreen(GameObject& screen) {
    screen.Rect().Stretch();
    // The image is added directly, since AddBox would let touches through to what lies behind.
    AddLayer(screen, "Shade")
        .Add<Image>(BoxStyle{.top = engine::Rgb(0x120735, 0.72f), .bottom = engine::Rgb(0x120735, 0.72f)});
}

Label& AddRibbon(GameObject& parent, const std::string& name, const std::string& title, const Place& place) {
    Image& ribbon = AddBox(parent, name, ButtonShape(Tone::Yellow, 1000), place);
    Label& words =
        AddLabel(ribbon.Object(), "Text", engine::TextInCapitals(title), 66, {.position = {0, 2}, .size = {590, 100}});
    ribbon.Object().Add<RibbonWidth>(&words);
    return words;
}

PanelParts BuildPanel(CanvasPanelBase& panel, const PanelLook& look) {
    ShadeScreen(panel.Object());
    PanelParts parts = BuildBody(panel.Object(), "Body", panel, look);
    panel.popUpBackground = parts.body;
    return parts;
}

// Needs a panel with a main button. The copied position counts from the body's lower edge, so call
// this before a stack from StackChoices has arranged that button.
Button& AddOtherButton(const PanelParts& parts, const std::string& name, Tone tone, const std::string& text) {
    const UIRect& place = parts.button->Rect();
    return AddBigButton(*parts.body, name, tone, text,
                        {.anchor = {0.5f, 0}, .position = place.AnchoredPosition(), .size = place.SizeDelta()});
}

void FitHeight(GameObject& body, float margin) { body.Add<ContentHeight>(margin); }

GameObject& StackChoices(const PanelParts& parts, float top, float margin) {
    // The height starts at 0 and is set by the Stack; the pivot at the upper edge keeps the top in
    // place meanwhile. A button of 158 and a link of 64 with 30 between them give 252.
    GameObject& choices = AddObject(*parts.body, "Choices",
                                    {.anchor = {0.5f, 1}, .position = {0, -top}, .size = {700, 0}, .pivot = {0.5f, 1}});
    for (Button* choice : {parts.button, parts.link})
        if (choice) choice->Object().SetParent(&choices, false);
    choices.Add<Stack>(30.0f);
    FitHeight(*parts.body, margin);
    return choices;
}

GameObject& BuildPagedPanel(CanvasPanelBase& panel) {
    ShadeScreen(panel.Object());
    panel.popUpBackground = &AddLayer(panel.Object(), "Pages");
    return *panel.popUpBackground;
}

PanelParts BuildPage(CanvasPanelBase& panel, const std::string& name, const PanelLook& look) {
    PanelParts parts = BuildBody(*panel.popUpBackground, name, panel, look);
    parts.body->SetActive(false);
    return parts;
}

}  // namespace game::kit
