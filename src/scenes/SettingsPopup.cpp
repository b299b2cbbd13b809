/*
 * Builds the settings popup and wires it to a SettingsPanel. BuildSettingsPanel takes the common
 * parts from BuildPanel, puts the toggles into the picture frame and adds the version line, two
 * corner buttons and two boxes that start hidden. The panel is handed the objects it works with
 * later, and the click handlers hold it by reference, so it must live as long as its buttons.
 * AddSettingsPanel is the way in from outside.
 */
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/InputField.h"
#include "features/settings/LanguageButton.h"
#include "features/settings/SettingsPanel.h"
#include "kit/ButtonClickSequence.h"
#include "kit/pieces/PanelFrame.h"
#include "reports/ads/GDPRController.h"
#include "scenes/AddPanel.h"
#include "scenes/Popups.h"

namespace game {

namespace {

using namespace kit;

// One row of the table makes a button and its caption. The toggle value is both what a click
// passes on and the key of the button's image in ToggleButtons, so reordering the rows moves the
// buttons without mixing up their meaning.
void AddToggles(SettingsPanel& panel, GameObject& frame) {
    struct {
        SettingsPanel::Toggle toggle;
        const char *name, *icon, *text;
    } const toggles[] = {{SettingsPanel::Music, "MusicButton", "music", "MUSIC"},
                         {SettingsPanel::Sound, "SoundButton", "speaker", "SOUND"},
                         {SettingsPanel::Vibration, "VibrationButton", "vibration", "SettingsPanel_Vibration"}};
    // The columns stand at -236, 0 and 236, centred on the frame; buttons 180 wide leave gaps of
    // 56. A fourth row would land at 472, so the start and the step have to change with the number
    // of toggles.
    float x = -236;
    for (const auto& one : toggles) {
        Button& button = AddSquareButton(frame, one.name, one.icon, {.position = {x, 30}, .size = vec2(180)});
        // The toggle is copied into the handler, because the table it comes from is gone once this
        // function returns.
        button.OnClick([&panel, toggle = one.toggle] { panel.OnClickToggle(toggle); });
        panel.ToggleButtons[one.toggle] = button.Object().Get<Image>();
        AddLabel(frame, "Text", one.text, 34, {.position = {x, -104}, .size = {220, 50}});
        x += 236;
    }
}

void AddLanguages(SettingsPanel& panel, GameObject& body) {
    // Over all that the panel shows, however much that is.
    GameObject& box = AddObject(body, "Languages", {});
    // The anchors span the full height of the body but a single point of its width. So 820 is the
    // real width, while -100 is relative: a body 830 high gives a box 730 high.
    box.Rect().SetAnchors({0.5f, 0}, {0.5f, 1});
    box.Rect().SetSizeDelta({820, -100});
    box.Rect().SetAnchoredPosition({0, -26});
    panel.LanguageListBox = &box;
    box.Add<Image>(HollowShape(56));
    box.SetActive(false);
    // The names stand in their own languages, so a player who can't read the current one still
    // recognises his own.
    constexpr std::pair<LanguageManager::Languages, const char*> kLanguages[] = {
        {LanguageManager::Languages::English, "English"},  {LanguageManager::Languages::German, "Deutsch"},
        {LanguageManager::Languages::French, "Français"},  {LanguageManager::Languages::Spanish, "Español"},
        {LanguageManager::Languages::Italian, "Italiano"}, {LanguageManager::Languages::PortugueseBr, "Português"},
        {LanguageManager::Languages::Polish, "Polski"},    {LanguageManager::Languages::Turkish, "Türkçe"},
        {LanguageManager::Languages::Chinese, "繁體字"},   {LanguageManager::Languages::Japanese, "日本語"},
        {LanguageManager::Languages::Korean, "한국어"},
    };
    int index = 0;
    for (const auto& [language, name] : kLanguages) {
        // The remainder gives the column and the whole division the row: index 4 is column 1 of
        // row 1, at x = 0 and y = 69. The eleven entries fill rows at 207, 69, -69 and -207, the
        // last one with two.
        const vec2 position{(index % 3 - 1) * 256, 207 - 138 * (index / 3)};
        GameObject& entry =
            AddObject(box, std::string(EnumName(language)) + "Button", {.position = position, .size = {240, 116}});
        Image& background = entry.Add<Image>(ControlShape(36));
        AddLabel(entry, "Name", name, 42, {.position = {0, 3}, .size = {216, 70}});
        auto& choice = entry.Add<LanguageButton>(language);
        choice.ButtonBg = &background;
        // The handler may hold the choice by reference, since both components belong to the same
        // object.
        entry.Add<Button>().OnClick([&choice] { choice.ChangeLanguage(); });
        entry.Add<ButtonClickSequence>();
        ++index;
    }
}

/// Hidden from players: what support asks for, and the developers' door.
void AddSupportBox(SettingsPanel& panel, GameObject& body) {
    panel.FirebaseIDContainer = &AddObject(body, "SupportBox", {.position = {0, -20}, .size = {820, 560}});
    GameObject& box = *panel.FirebaseIDContainer;
    box.Add<Image>(HollowShape(56));
    box.SetActive(false);
    panel.FirebaseIDText = &AddLabel(box, "Id", "", 36, {.position = {0, 200}, .size = {760, 60}});
    AddLink(box, "CopyIdButton", "Copy", {.position = {0, 120}, .size = {300, 70}}).OnClick([&panel] {
        panel.OnClickFirebaseIDCopyButton();
    });
    panel.ABNameText = &AddLabel(box, "ABName", "", 32, {.position = {0, 50}, .size = {760, 50}});
    // Switched off separately from the box, so showing the box alone doesn't bring up this line.
    panel.ABNameText->Object().SetActive(false);

    GameObject& field = AddObject(box, "PasswordField", {.position = {0, -60}, .size = {640, 100}});
    field.Add<Image>(ControlShape(30));
    // Both labels have the same place and size, so typed text appears where the hint stood; Bind
    // takes the typed one first.
    Label& typed = AddLabel(field, "Typed", "", 40, {.size = {600, 60}});
    Label& hint = AddLabel(field, "Hint", "...", 40, {.size = {600, 60}});
    panel.PasswordField = &field.Add<InputField>();
    panel.PasswordField->Bind(&typed, &hint);
    AddLink(box, "DebugConsoleButton", "OK", {.position = {0, -180}, .size = {300, 70}}).OnClick([&panel] {
        panel.OnClickOpenDebugConsole();
    });
}

void BuildSettingsPanel(SettingsPanel& panel) {
    PanelParts parts = BuildPanel(panel, {.title = "SettingsPanel_Title",
                                          .picture = "gear",
                                          .buttonName = "RestartButton",
                                          .buttonText = "SettingsPanel_Restart",
                                          .linkName = "QuitLevelButton",
                                          .linkText = "Leave the level",
                                          .buttonTone = Tone::Yellow,
                                          .height = 830});
    parts.picture->Object().SetActive(false);
    // The frame outlives its hidden picture as the ground for the toggles. The outer ones reach
    // 236 + 90 = 326 from the middle, within half the width, 382.
    parts.pictureFrame->Rect().SetSizeDelta({764, 330});
    parts.pictureFrame->Rect().SetAnchoredPosition({0, -293});
    AddToggles(panel, *parts.pictureFrame);
    StackChoices(parts, 492, 160);
    panel.RestartButton = &parts.button->Object();
    parts.button->OnClick([&panel] { panel.OnClickRestartButton(); });
    panel.ExitGameButton = &parts.link->Object();
    parts.link->OnClick([&panel] { panel.OnClickQuitButton(); });

    GameObject& version =
        AddObject(*parts.body, "VersionButton", {.anchor = {0.5f, 0}, .position = {0, 58}, .size = {600, 60}});
    Image& touchable = version.Add<Image>();
    // Invisible, but still a surface of 600 by 60 for the pointer, so a click beside the letters
    // counts too.
    touchable.SetColor(vec4(0));
    version.Add<Button>().OnClick([&panel] { panel.OnClickVersionFirebaseButton(); });
    // Right and left alignment make the word and the number meet whatever their lengths: the word
    // ends at -150 + 70 = -80 and the number starts at -10 - 65 = -75. Its box ends at 55, just
    // where the short id begins.
    AddLabel(version, "Word", "SettingsPanel_Version", 30, {.position = {-150, 0}, .size = {140, 44}}, Align::Right);
    panel.VersionNumberText =
        &AddLabel(version, "Number", "", 30, {.position = {-10, 0}, .size = {130, 44}}, Align::Left);
    panel.FirebaseFakeIdText =
        &AddLabel(version, "ShortId", "", 30, {.position = {160, 0}, .size = {210, 44}}, Align::Left);

    Button& language = AddSquareButton(*parts.body, "LanguageButton", "globe",
                                       {.anchor = {0, 0}, .position = {90, 90}, .size = vec2(92)});
    language.OnClick([&panel] { panel.ShowLanguagePopup(true); });
    panel.LanguageButton = &language.Object();
    Button& privacy = AddSquareButton(*parts.body, "PrivacyButton", "shield",
                                      {.anchor = {1, 0}, .position = {-90, 90}, .size = vec2(92)});
    privacy.OnClick([] { GDPRController::GetGDPR(); });
    // The controller sits on the body, so switching the button off doesn't switch the controller
    // off with it.
    parts.body->Add<GDPRController>().GDPRButton = &privacy.Object();
    // The boxes come after the rest of the body, and the languages after the support box, because
    // later children are drawn over earlier ones.
    AddSupportBox(panel, *parts.body);
    AddLanguages(panel, *parts.body);
}

}  // namespace

void AddSettingsPanel(GameObject& canvas) { AddPanel<SettingsPanel>(canvas, "SettingsPanel", BuildSettingsPanel); }

}  // namespace game
