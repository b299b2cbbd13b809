#include "scenes/DeveloperTools.h"

#include <utility>

#include "engine/ui/Button.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Image.h"
#include "engine/ui/Slider.h"
#include "features/devtools/CustomLevelSlider.h"
#include "features/devtools/GameHackController.h"
#include "features/devtools/RaceInfoPanels.h"
#include "features/devtools/SettingsPanelController.h"
#include "features/devtools/SliderBinder.h"
#include "features/devtools/TuningPanel.h"
#include "features/devtools/ZazEzuzHackTestController.h"
#include "kit/pieces/PanelFrame.h"
#include "table/flow/LevelManager.h"

namespace game {

namespace {

using namespace kit;

constexpr int kOverPopups = 15;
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
    {"Win challenge", [](Hacks& hacks) { hacks.OnClickCompleteChallengeLevel(); }},
    {"Lose challenge", [](Hacks& hacks) { hacks.OnClickFailChallengeLevel(); }},
    {"Race: 10 min on", [](Hacks&) { RaceInfoPanels::ForwardRaceTime(10); }},
    {"Next race: 10 min", [](Hacks&) { RaceInfoPanels::ForwardNextRaceOffer(); }},
    {"Hats: 14 min on", [](Hacks&) { ZazEzuzHackTestController::IncreaseTime(); }},
    {"Next hats: 30 min", [](Hacks&) { ZazEzuzHackTestController::StartNewRace(); }},
};

const std::pair<const char*, void (*)(Hacks&)> kQuickCheats[] = {
    {"TOP", [](Hacks& hacks) { hacks.OnClickSpawnLastOpenedCoinButton(1); }},
    {"TOP-1", [](Hacks& hacks) { hacks.OnClickSpawnLastOpenedCoinMinus1Button(1); }},
    {"+$", [](Hacks& hacks) { hacks.OnClickChangeMoneyAmountButton(1000); }},
};

GameObject& AddPage(GameObject& canvas, const char* name) {
    GameObject& page = AddLayer(canvas, name);
    page.SetActive(false);
    ShadeScreen(page);
    GameObject& body = AddObject(page, "Body", {.size = {1040, 1560}});
    body.Add<Image>(PanelShape());
    return body;
}

Button& AddCloseButton(GameObject& body) {
    return AddBigButton(body, "CloseDeveloperPage", Tone::Red, "Close",
                        {.anchor = {0.5f, 0}, .position = {0, 84}, .size = {460, 96}});
}

/// Buttons in three columns, from the top.
class Grid {
public:
    explicit Grid(GameObject& body) : _body(body) {}
    Button& Add(const std::string& text, Tone tone) {
        const vec2 position{static_cast<float>(_count % 3 - 1) * kColumn,
                            -90 - static_cast<float>(_count / 3) * (kLine + 10)};
        ++_count;
        return AddBigButton(_body, text, tone, text,
                            {.anchor = {0.5f, 1}, .position = position, .size = {kColumn - 14, kLine}});
    }

private:
    GameObject& _body;
    int _count = 0;
};

SliderBinder& AddSlider(GameObject& body, const char* name, float y, float min, float max,
                        std::function<void(float)> change) {
    GameObject& row = AddObject(body, name, {.anchor = {0.5f, 1}, .position = {0, y}, .size = {940, 130}});
    AddLabel(row, "Name", name, 38, {.position = {-150, 36}, .size = {600, 50}}, Align::Left);
    auto& binder = row.Add<SliderBinder>();
    binder.valueText = &AddLabel(row, "Value", "", 38, {.position = {320, 36}, .size = {280, 50}}, Align::Right);
    GameObject& track = AddObject(row, "Track", {.position = {0, -24}, .size = {900, 44}});
    track.Add<Image>(HollowShape());
    Image& handle = AddBox(track, "Handle", RoundShape(0xFFB100), {.size = vec2(64)});
    binder.slider = &track.Add<Slider>();
    binder.slider->Bind(nullptr, &handle.Object());
    binder.Init(min, max, std::move(change));
    return binder;
}

GameObject& AddTuning(GameObject& canvas, SettingsPanelController& pages, const char* name,
                      std::vector<TuningRow> rows) {
    GameObject& body = AddPage(canvas, name);
    auto& panel = body.Add<TuningPanel>(std::move(rows));
    float y = -110;
    for (const TuningRow& row : panel.Rows) {
        panel.Sliders.emplace_back(&AddSlider(body, row.name, y, row.min, row.max, row.set));
        y -= 150;
    }
    AddBigButton(body, "ResetTuning", Tone::Yellow, "Reset",
                 {.anchor = {0.5f, 0}, .position = {0, 200}, .size = {460, 96}})
        .OnClick([&panel] { panel.OnResetButtonClicked(); });
    AddCloseButton(body).OnClick([&pages] { pages.OnSubPanelClosed(); });
    return *pages.SubPanels.emplace_back(body.Parent());
}

void AddMainPage(GameObject& canvas, SettingsPanelController& pages, Hacks& hacks) {
    GameObject& body = AddPage(canvas, "DeveloperSettings");
    pages.SettingsPanel = body.Parent();
    Grid grid(body);
    for (const auto& [name, cheat] : kCheats)
        grid.Add(name, Tone::Green).OnClick([&hacks, run = cheat] { run(hacks); });

    const std::pair<const char*, std::vector<TuningRow>> subjects[] = {
        {"Camera", CameraSettings()}, {"Controls", ControlSettings()}, {"Quality", QualitySettings()}};
    for (const auto& [name, rows] : subjects) {
        GameObject& panel = AddTuning(canvas, pages, name, rows);
        grid.Add(name, Tone::Yellow).OnClick([&pages, &panel] { pages.OnSubPanelClicked(panel); });
    }
    grid.Add("Quick cheats", Tone::Yellow).OnClick([&pages] { pages.OnClickOpenCloseDebugButtons(); });
    grid.Add("Delete everything", Tone::Red).OnClick([&pages] { pages.OnResetGameButtonClicked(); });
    grid.Add("Quit", Tone::Red).OnClick([&pages] { pages.QuitApp(); });

    constexpr float kLastStage = 60;
    auto& stage = body.Add<CustomLevelSlider>();
    stage.slider = &AddSlider(body, "Play from checkpoint", -1230, -1, kLastStage,
                              [&stage](float value) { stage.OnValueChanged(value); });
    AddCloseButton(body).OnClick([&pages] { pages.OnSettingsButtonClosed(); });
}

}  // namespace

void AddDeveloperTools() {
    GameObject& canvas = GameObject::CreateUI("DeveloperTools", nullptr, [](GameObject& object) {
        object.SetActive(false);
        object.Add<Canvas>(kOverPopups);
        auto& hacks = object.Add<Hacks>();
        auto& pages = object.Add<SettingsPanelController>();
        AddSquareButton(object, "DeveloperButton", "gear",
                        {.anchor = {0, 0.5f}, .position = {52, -60}, .size = vec2(84)})
            .OnClick([&pages] { pages.OnSettingsButtonClicked(); });
        GameObject& quick =
            AddObject(object, "QuickCheats", {.anchor = {0, 0.5f}, .position = {52, -60}, .size = vec2(0)});
        float y = -94;
        for (const auto& [name, cheat] : kQuickCheats) {
            AddBigButton(quick, name, Tone::Green, name, {.position = {0, y}, .size = {96, 76}})
                .OnClick([&hacks, run = cheat] { run(hacks); });
            y -= 88;
        }
        AddMainPage(object, pages, hacks);
    });
    LevelManager& level = *LevelManager::Instance();
    level.BuildTypeObjects = {&canvas};
    level.DebugButtonObjects = {canvas.Find("QuickCheats")};
}

}  // namespace game
