/*
 * Builds the developer overlay: a gear button, a strip of quick cheats and a set of pages with
 * cheats, tuning sliders, tests and previews. Tables pair a caption with a function, Grid turns
 * the rows into buttons, and a press calls GameHackController or a test directly. The pages are
 * made up front and inactive; SettingsPanelController gets pointers to their layers and moves
 * between them. LevelManager must exist before AddDeveloperTools runs, because it's handed the
 * finished objects at the end.
 */
#include "scenes/DeveloperTools.h"

#include <utility>

#include "core/GlobalVariables.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/ui/Button.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Image.h"
#include "engine/ui/InputField.h"
#include "engine/ui/Slider.h"
#include "features/devtools/ClickWithHandController.h"
#include "features/devtools/CustomLevelSlider.h"
#include "features/devtools/GameHackController.h"
#include "features/devtools/HotDealTester.h"
#include "features/devtools/InputFieldLevelNumber.h"
#include "features/devtools/LiveValue.h"
#include "features/devtools/RaceInfoPanels.h"
#include "features/devtools/RemoteConfigCheck.h"
#include "features/devtools/SettingsPanelController.h"
#include "features/devtools/SliderBinder.h"
#include "features/devtools/TuningPanel.h"
#include "features/devtools/UsageTester.h"
#include "features/devtools/ZazEzuzHackTestController.h"
#include "kit/pieces/PanelFrame.h"
#include "scenes/DeveloperPreviews.h"
#include "table/flow/GamePlayManager.h"
#include "table/flow/LevelManager.h"

namespace game {

namespace {

using namespace kit;

constexpr int kOverPopups = 15;
// Distances between button centres across and down, before the gaps. Three columns take 978 of the
// page's 1040.
constexpr float kColumn = 326, kLine = 88;

using Hacks = GameHackController;

/// Cheats in the order of their buttons.
const std::pair<const char*, void (*)(Hacks&)> kCheats[] = {
    {"+1000 money", [](Hacks& hacks) { hacks.OnClickChangeMoneyAmountButton(1000); }},
    {"-100 money", [](Hacks& hacks) { hacks.OnClickChangeMoneyAmountButton(-100); }},
    {"+1 heart", [](Hacks& hacks) { hacks.OnClickHeartButton(1); }},
    {"-1 heart", [](Hacks& hacks) { hacks.OnClickHeartButton(-1); }},
    {"Rainbow coin", [](Hacks& hacks) { hacks.SpawnCoinRainbow(); }},
    {"Sticked coins", [](Hacks& hacks) { hacks.SpawnStickedCoin(); }},
    {"Iced coins", [](Hacks& hacks) { hacks.SpawnIcedCoin(); }},
    {"Bombed coins", [](Hacks& hacks) { hacks.SpawnBombCoin(); }},
    {"Lock and key", [](Hacks& hacks) { hacks.SpawnLockedCoinsAndKeyCoin(); }},
    {"Wooden covers", [](Hacks& hacks) { hacks.OnClickCreateWoodCoveredSlot(); }},
    {"Coin offer", [](Hacks& hacks) { hacks.OnClickCoinOfferButton(); }},
    {"Delete all coins", [](Hacks& hacks) { hacks.OnClickDeleteAllCoins(); }},
    {"Deal", [](Hacks& hacks) { hacks.OnClickDeal(); }},
    {"Merge", [](Hacks& hacks) { hacks.OnClickMergeButton(); }},
    {"Next language", [](Hacks& hacks) { hacks.OnclickChangeLanguage(); }},
    {"Next day", [](Hacks& hacks) { hacks.OnClikNextDay(); }},
    {"No interstitials", [](Hacks& hacks) { hacks.StopInterstitial(); }},
    {"30 or 60 frames", [](Hacks& hacks) { hacks.OnChangeAppTargetFrameRateChanged(); }},
    {"Stop the clock", [](Hacks& hacks) { hacks.PauseUnPauseGame(); }},
    {"Win the level", [](Hacks&) { GamePlayManager::Instance()->StageComplete(); }},
    {"Lose the level", [](Hacks&) { GamePlayManager::Instance()->StageFail(); }},
    {"Win challenge", [](Hacks& hacks) { hacks.OnClickCompleteChallengeLevel(); }},
    {"Lose challenge", [](Hacks& hacks) { hacks.OnClickFailChallengeLevel(); }},
};

// Same form as kCheats, but these stay on the screen under the gear instead of on a page. Captions
// have to fit a button 96 wide.
const std::pair<const char*, void (*)(Hacks&)> kQuickCheats[] = {
    {"TOP", [](Hacks& hacks) { hacks.OnClickSpawnLastOpenedCoinButton(1); }},
    {"TOP-1", [](Hacks& hacks) { hacks.OnClickSpawnLastOpenedCoinMinus1Button(1); }},
    {"+$", [](Hacks& hacks) { hacks.OnClickChangeMoneyAmountButton(1000); }},
};

/// What testers move on, in the order of the buttons.
const std::pair<const char*, void (*)()> kTests[] = {
    {"Race: 10 min on", [] { RaceInfoPanels::ForwardRaceTime(10); }},
    {"Next race: 10 min", [] { RaceInfoPanels::ForwardNextRaceOffer(); }},
    {"Session: 10 min on", [] { RaceInfoPanels::ForwardSessionTime(600); }},
    {"Hats: 14 min on", [] { ZazEzuzHackTestController::IncreaseTime(); }},
    {"Next hats: 30 min", [] { ZazEzuzHackTestController::StartNewRace(); }},
    {"Hats: +10 points", [] { ZazEzuzHackTestController::IncreaseScore(10); }},
};

// Returns the body, to which content is added, while the object to switch on and off is the layer
// around it. That's why callers pass body.Parent() to the controller.
GameObject& AddPage(GameObject& canvas, const char* name) {
    GameObject& page = AddLayer(canvas, name);
    page.SetActive(false);
    ShadeScreen(page);
    GameObject& body = AddObject(page, "Body", {.size = {1040, 1560}});
    body.Add<Image>(PanelShape());
    return body;
}

// The caller adds the handler, because the main page and its sub-pages close in different ways.
Button& AddCloseButton(GameObject& body) {
    return AddBigButton(body, "CloseDeveloperPage", Tone::Red, "Close",
                        {.anchor = {0.5f, 0}, .position = {0, 84}, .size = {460, 96}});
}

/// Buttons in three columns, from `top` downwards.
class Grid {
public:
    // A layout helper that lives just as long as the function filling the page. Click handlers run
    // later, so they mustn't capture it.
    explicit Grid(GameObject& body, float top = -90) : _body(body), _top(top) {}
    Button& Add(const std::string& text, Tone tone) {
        const vec2 position{static_cast<float>(_count % 3 - 1) * kColumn,
                            _top - static_cast<float>(_count / 3) * (kLine + 10)};
        ++_count;
        return AddBigButton(_body, text, tone, text,
                            {.anchor = {0.5f, 1}, .position = position, .size = {kColumn - 14, kLine}});
    }

private:
    GameObject& _body;
    float _top;
    int _count = 0;
};

// A name and a value above a track with a handle. Returns the binder, through which the slider can
// be reached later.
SliderBinder& AddSlider(GameObject& body, const char* name, vec2 position, float width, float min, float max,
                        std::function<void(float)> change) {
    GameObject& row = AddObject(body, name, {.anchor = {0.5f, 1}, .position = position, .size = {width, 130}});
    AddLabel(row, "Name", name, 38, {.position = {-60, 36}, .size = {width - 120, 50}}, Align::Left);
    auto& binder = row.Add<SliderBinder>();
    // Centred at width / 2 - 110 with a width of 220, so its right edge meets the row's: for a
    // width of 900 it runs from 230 to 450.
    binder.valueText =
        &AddLabel(row, "Value", "", 38, {.position = {width / 2 - 110, 36}, .size = {220, 50}}, Align::Right);
    GameObject& track = AddObject(row, "Track", {.position = {0, -24}, .size = {width, 44}});
    track.Add<Image>(HollowShape());
    Image& handle = AddBox(track, "Handle", RoundShape(0xFFB100), {.size = vec2(64)});
    binder.slider = &track.Add<Slider>();
    // There's no fill image, just the handle.
    binder.slider->Bind(nullptr, &handle.Object());
    // Comes last, once the value label and the slider that the binder works with are set.
    binder.Init(min, max, std::move(change));
    return binder;
}

GameObject& AddTuning(GameObject& canvas, SettingsPanelController& pages, const char* name,
                      std::vector<TuningRow> rows) {
    GameObject& body = AddPage(canvas, name);
    // The rows are moved into the panel, so from here on they have to be read from panel.Rows; the
    // parameter is spent.
    auto& panel = body.Add<TuningPanel>(std::move(rows));
    constexpr std::size_t kLines = 8;
    // Up to eight rows get one wide column, more get two narrow ones. With nine, row 8 goes to x
    // 245 and, as 8 % 8 is 0, back to the top at y -110. Two columns hold 16; a 17th row would
    // land on the ninth.
    const bool hasTwoColumns = panel.Rows.size() > kLines;
    for (std::size_t i = 0; i < panel.Rows.size(); ++i) {
        const TuningRow& row = panel.Rows[i];
        const float x = !hasTwoColumns ? 0 : i < kLines ? -245 : 245;
        const vec2 position(x, -110 - 150 * static_cast<float>(i % kLines));
        // Kept in the order of Rows, so a slider and its row share an index.
        panel.Sliders.emplace_back(
            &AddSlider(body, row.name, position, hasTwoColumns ? 430 : 900, row.min, row.max, row.set));
    }
    AddBigButton(body, "ResetTuning", Tone::Yellow, "Reset",
                 {.anchor = {0.5f, 0}, .position = {0, 200}, .size = {460, 96}})
        .OnClick([&panel] { panel.OnResetButtonClicked(); });
    AddCloseButton(body).OnClick([&pages] { pages.OnSubPanelClosed(); });
    // Registers the layer as a sub-page and returns it, so the main page can give it to the button
    // that opens it.
    return *pages.SubPanels.emplace_back(body.Parent());
}

// One line of a readout: a fixed name and, to its right, the value label that's returned. The dash
// stands there until something writes a value.
Label& AddReading(GameObject& body, const char* name, float y) {
    AddLabel(body, "Name", name, 34, {.anchor = {0, 1}, .position = {200, y}, .size = {300, 50}}, Align::Left);
    return AddLabel(body, name, "-", 34, {.anchor = {0, 1}, .position = {440, y}, .size = {220, 50}}, Align::Right);
}

void AddRaceReadings(GameObject& body) {
    auto& race = body.Add<RaceInfoPanels>();
    race.SessionTimeText = &AddReading(body, "Session", -80);
    race.NextRaceOfferTimeText = &AddReading(body, "Next race", -135);
    race.RaceTargetCoinText = &AddReading(body, "Race to", -190);
    race.RaceTimeText = &AddReading(body, "Race ends", -245);
}

HotDealTester& AddHotDealTester(GameObject& body) {
    auto& deals = body.Add<HotDealTester>();
    // Uses the right half of the strip whose left half AddRaceReadings fills.
    deals.logText =
        &AddLabel(body, "HotDeals", "", 34, {.anchor = {1, 1}, .position = {-235, -165}, .size = {420, 230}});
    return deals;
}

/// Above everything, and only while it's wanted.
GameObject& AddPointingHand(GameObject& canvas) {
    GameObject& layer = AddLayer(canvas, "PointingHand");
    layer.SetActive(false);
    auto& pointer = layer.Add<ClickWithHandController>();
    pointer.HandPoint = &AddObject(layer, "HandPoint", {.size = vec2(0)});
    AddBox(*pointer.HandPoint, "Mark", RoundShape(0xFFFFFF), {.size = vec2(70)});
    pointer.Hand = &AddObject(layer, "Hand", {.size = vec2(0)});
    // The icon is shifted so that the origin of Hand lies near its top edge, left of the middle:
    // 80 above the centre, with a half-height of 85. Moving Hand therefore moves the tip and not
    // the centre of the picture.
    AddIcon(*pointer.Hand, "hand", {.position = {45, -80}, .size = vec2(170)});
    return layer;
}

void AddLevelNumber(GameObject& body) {
    GameObject& field = AddObject(body, "LevelNumber", {.anchor = {0.5f, 0}, .position = {0, 200}, .size = {460, 90}});
    field.Add<Image>(ControlShape(30));
    // Both labels have the same place; the input field gets them as the typed text and the hint.
    Label& typed = AddLabel(field, "Typed", "", 38, {.size = {420, 60}});
    Label& hint = AddLabel(field, "Hint", "Level number", 38, {.size = {420, 60}});
    auto& input = field.Add<InputField>();
    input.Bind(&typed, &hint);
    // Runs when the text is submitted, not at each keystroke, in spite of the handler's name.
    input.OnSubmitted([&input] { InputFieldLevelNumber::OnValueChanged(input.Text()); });
}

GameObject& AddTestPanels(GameObject& canvas, SettingsPanelController& pages) {
    GameObject& body = AddPage(canvas, "TestPanels");
    AddRaceReadings(body);
    HotDealTester& deals = AddHotDealTester(body);
    // Starts lower than on other pages to clear the readings and the deal log, which reach down to
    // about -280.
    Grid grid(body, -370);
    // The captions show the units: the race time is moved in minutes, 10 for ten of them, but the
    // session time in seconds, 600 for the same span.
    for (const auto& [name, test] : kTests) grid.Add(name, Tone::Green).OnClick(test);
    // Advance counts in minutes, so an hour is 60.
    grid.Add("Deals: 1 hour on", Tone::Green).OnClick([&deals] { deals.Advance(60); });
    grid.Add("Deals: 4 min on", Tone::Green).OnClick([&deals] { deals.Advance(4); });
    for (const LiveValue& value : LiveValue::All()) {
        Button& button = grid.Add(value.name, Tone::Yellow);
        // The caption's label is found by its object name and gets a component tied to the value,
        // since a fixed text couldn't follow its changes.
        button.Object().Find("Text")->Add<LiveText>(value);
        button.OnClick(value.change);
    }
    GameObject& hand = AddPointingHand(canvas);
    // The state is read at the press, so the button toggles correctly even if something else has
    // switched the hand.
    grid.Add("Pointing hand", Tone::Yellow).OnClick([&hand] { hand.SetActive(!hand.ActiveSelf()); });
    GameObject& tiles = AddTileGrid();
    grid.Add("Tile grid", Tone::Yellow).OnClick([&pages, &tiles] {
        // The pages cover the screen, so they're closed before the tiles are shown. The trials
        // below do the same.
        pages.DisableAllPanels();
        tiles.SetActive(true);
    });
    // The function is copied into the handler, which then doesn't depend on the list of trials
    // lasting beyond this loop.
    for (const DeveloperTrial& trial : AddDeveloperTrials())
        grid.Add(trial.name, Tone::Yellow).OnClick([&pages, run = trial.run] {
            pages.DisableAllPanels();
            run();
        });
    AddLevelNumber(body);
    AddCloseButton(body).OnClick([&pages] { pages.OnSubPanelClosed(); });
    return *pages.SubPanels.emplace_back(body.Parent());
}

GameObject& AddPreviewPage(GameObject& canvas, SettingsPanelController& pages) {
    GameObject& body = AddPage(canvas, "Previews");
    Grid grid(body);
    // AddPreviews calls this lambda before it returns and doesn't keep it, so capturing the local
    // grid by reference is enough.
    AddPreviews(canvas, [&](const char* name) -> Button& {
        Button& button = grid.Add(name, Tone::Green);
        // The first of two handlers: AddPreviews adds its own to the same button. This one closes
        // the pages so that they don't cover the preview.
        button.OnClick([&pages] { pages.DisableAllPanels(); });
        return button;
    });
    AddCloseButton(body).OnClick([&pages] { pages.OnSubPanelClosed(); });
    return *pages.SubPanels.emplace_back(body.Parent());
}

// Sub-pages are built along the way, because a button that opens one needs a reference to it. The
// order of the statements is the order of the buttons.
void AddMainPage(GameObject& canvas, SettingsPanelController& pages, Hacks& hacks) {
    GameObject& body = AddPage(canvas, "DeveloperSettings");
    pages.SettingsPanel = body.Parent();
    Grid grid(body);
    for (const auto& [name, cheat] : kCheats)
        grid.Add(name, Tone::Green).OnClick([&hacks, run = cheat] { run(hacks); });

    const std::pair<const char*, std::vector<TuningRow>> subjects[] = {{"Camera", CameraSettings()},
                                                                       {"Controls", ControlSettings()},
                                                                       {"Quality", QualitySettings()},
                                                                       {"Sounds", AudioSettings()}};
    for (const auto& [name, rows] : subjects) {
        GameObject& panel = AddTuning(canvas, pages, name, rows);
        grid.Add(name, Tone::Yellow).OnClick([&pages, &panel] { pages.OnSubPanelClicked(panel); });
    }
    GameObject& tests = AddTestPanels(canvas, pages);
    grid.Add("Test panels", Tone::Yellow).OnClick([&pages, &tests] { pages.OnSubPanelClicked(tests); });
    GameObject& previews = AddPreviewPage(canvas, pages);
    grid.Add("Previews", Tone::Yellow).OnClick([&pages, &previews] { pages.OnSubPanelClicked(previews); });
    grid.Add("Quick cheats", Tone::Yellow).OnClick([&pages] { pages.OnClickOpenCloseDebugButtons(); });
    grid.Add("Delete everything", Tone::Red).OnClick([&pages] { pages.OnResetGameButtonClicked(); });
    grid.Add("Quit", Tone::Red).OnClick([&pages] { pages.QuitApp(); });

    constexpr float kLastStage = 60;
    // Added before the slider because the slider's handler refers to it. The 32 buttons above fill
    // eleven lines, the last centred at -90 - 10 * 98 = -1070, and the slider's row begins at
    // -1165. A twelfth line, from the 34th button on, would run into it.
    auto& stage = body.Add<CustomLevelSlider>();
    stage.slider = &AddSlider(body, "Play from checkpoint", {0, -1230}, 900, -1, kLastStage,
                              [&stage](float value) { stage.OnValueChanged(value); });
    AddCloseButton(body).OnClick([&pages] { pages.OnSettingsButtonClosed(); });
}

}  // namespace

// Makes the overlay inactive and leaves showing it to LevelManager, which gets pointers to the
// canvas and to the quick cheats.
void AddDeveloperTools() {
    GameObject& canvas = GameObject::CreateUI("DeveloperTools", nullptr, [](GameObject& object) {
        object.SetActive(false);
        object.Add<Canvas>(kOverPopups);
        auto& hacks = object.Add<Hacks>();
        object.Add<UsageTester>();
        auto& pages = object.Add<SettingsPanelController>();
        AddSquareButton(object, "DeveloperButton", "gear",
                        {.anchor = {0, 0.5f}, .position = {52, -60}, .size = vec2(84)})
            .OnClick([&pages] { pages.OnSettingsButtonClicked(); });
        GameObject& quick =
            AddObject(object, "QuickCheats", {.anchor = {0, 0.5f}, .position = {52, -60}, .size = vec2(0)});
        // The strip has the gear's anchor and position, so its buttons start below the gear, at
        // -94, and go on to -182 and -270. With a height of 76, a step of 88 leaves a gap of 12.
        float y = -94;
        for (const auto& [name, cheat] : kQuickCheats) {
            AddBigButton(quick, name, Tone::Green, name, {.position = {0, y}, .size = {96, 76}})
                .OnClick([&hacks, run = cheat] { run(hacks); });
            y -= 88;
        }
        AddMainPage(object, pages, hacks);
        // On a child of its own, but still under the canvas, so it's inactive whenever the overlay
        // is.
        GameObject::Create("RemoteConfigCheck", &object).Add<RemoteConfigCheck>();
    });
    LevelManager& level = *LevelManager::Instance();
    // Both assignments replace whatever the lists held. The account buttons are created by this
    // very call.
    level.BuildTypeObjects = {&canvas, &AddAccountButtons()};
    // Looked up by name, so it has to match the one given to the strip above.
    level.DebugButtonObjects = {canvas.Find("QuickCheats")};
}

}  // namespace game
