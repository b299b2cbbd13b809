/*
 * Checks what surrounds the play: the screens of each game state, the layout around notches and
 * banners, the exit button after merges, and sound and vibration following their settings. The
 * fixture provides the scene, the event managers and the state manager. Each test then creates the
 * objects it needs, causes a change by an event, a state or a setting, lets frames pass where the
 * effect needs them, and reads the objects back.
 */
#include <gtest/gtest.h>

#include "core/GameStateManager.h"
#include "core/GlobalVariables.h"
#include "core/events/FeatureEvents.h"
#include "core/events/GameEvents.h"
#include "core/records/GameData.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/Preferences.h"
#include "engine/Scene.h"
#include "engine/audio/AudioSource.h"
#include "engine/render/Screen.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "features/home/UIManager.h"
#include "kit/HeaderController.h"
#include "kit/SafeArea.h"
#include "kit/SoundController.h"
#include "kit/VibrationController.h"
#include "kit/pieces/Pieces.h"
#include "kit/pieces/Row.h"
#include "services/Advertising.h"
#include "services/LocalHaptics.h"
#include "services/Services.h"

namespace game {
namespace {

class ScreensTest : public testing::Test {
protected:
    ScreensTest() {
        // A new configuration for each test keeps a value such as HomePageActive from reaching the
        // next one.
        GlobalVariables::FirebaseRemoteConfigData = std::make_shared<RemoteConfigData>();
        GameObject::Create("EventManagers").Add<GameEventManager>();
        GameObject::Create("BoosterEvents").Add<GameEventManagerBooster>();
        GameObject::Create("ChallengeEvents").Add<GameEventManagerChallengeMode>();
        GameObject::Create("GameStateManager").Add<GameStateManager>();
    }

    // As a member it is built before the constructor's body runs, so the managers are created in a
    // scene that exists.
    engine::Scene scene;
};

TEST_F(ScreensTest, EachGameStateShowsItsScreens) {
    std::vector<std::pair<char, Ref<GameObject>>> groups;
    // Files a new group under its letter and returns a copy of the reference, which stays good
    // when the vector grows.
    auto add = [&groups](char letter) { return groups.emplace_back(letter, &GameObject::CreateUI("Group")).second; };
    GameObject::Create("UIManager", nullptr, [&](GameObject& object) {
        auto& screens = object.Add<UIManager>();
        screens.MainMenuCanvas = add('m');
        screens.FooterCanvas = add('f');
        screens.GamePlayCanvas = add('g');
        screens.GamePlayHelperCanvasses = add('h');
        screens.ChallengeModeUI = add('c');
        screens.SplashScreenCanvas = add('s');
    });
    scene.Frame();
    // Changes the state and spells out the active groups in the order they were added, so the main
    // menu with its footer reads "mf". No expectation below contains an "s": the splash screen
    // stays hidden in all of these states.
    auto shownAfter = [&groups](GameStates state) {
        GameStateManager::Instance()->ChangeState(state);
        std::string shown;
        for (const auto& [letter, group] : groups)
            if (group->ActiveSelf()) shown += letter;
        return shown;
    };
    EXPECT_EQ(shownAfter(GameStates::PLAYING), "gh");
    EXPECT_EQ(shownAfter(GameStates::TABLE_CHANGING), "g");
    EXPECT_EQ(shownAfter(GameStates::PAUSE), "g");
    // Visited a second time, to show that the helpers hidden by the pause come back.
    EXPECT_EQ(shownAfter(GameStates::PLAYING), "gh");
    EXPECT_EQ(shownAfter(GameStates::CHALLENGE_MODE), "c");
    EXPECT_EQ(shownAfter(GameStates::MAIN_MENU), "mf");
}

TEST_F(ScreensTest, NotchesCoverNothingAndPhonesGiveTheirWholeWidth) {
    Screen::SetSize({1080, 2400});
    Screen::SetSafeInsets(0, 60, 0, 120);
    GameObject& canvas = GameObject::CreateUI("Canvas", nullptr, [](GameObject& o) { o.Add<Canvas>(); });
    GameObject& safe = GameObject::CreateUI("Safe", &canvas, [](GameObject& o) { o.Add<SafeArea>(); });
    GameObject& column = GameObject::CreateUI("Column", &safe, [](GameObject& o) { o.Add<kit::Column>(); });
    scene.Frame();
    scene.Frame();
    // The column takes the full width of 1080. Its height is 2400 - 60 - 120 = 2220, and it begins
    // at 60, above the lower inset.
    EXPECT_NEAR(column.Rect().Size().x, 1080, 0.5f);
    EXPECT_NEAR(column.Rect().Size().y, 2220, 0.5f);
    EXPECT_NEAR(column.Transform().Position().y + column.Rect().Min().y, 60, 0.5f);

    Screen::SetSafeInsets(0, 0, 0, 0);
    Screen::SetSize({1536, 2048});
    scene.Frame();
    // On a wider screen the column keeps its 1080 and stands in the middle. With a height of 1920
    // units, 1536 by 2048 pixels are 1440 units wide, and half of that is 720.
    EXPECT_NEAR(column.Rect().Size().x, 1080, 0.5f);
    EXPECT_NEAR(column.Transform().Position().x, 720, 0.5f);
    // The screen's size is shared state, so a usual one is left for the tests that follow.
    Screen::SetSize({1080, 1920});
}

TEST_F(ScreensTest, LowerControlsStandAboveABanner) {
    GameObject& canvas = GameObject::CreateUI("Canvas", nullptr, [](GameObject& o) { o.Add<Canvas>(); });
    GameObject& menu = kit::AddBottomMenu(kit::AddSafeColumn(canvas));
    GameObject& button = kit::AddObject(menu, "Button", {.anchor = {0.5f, 0}, .position = {0, 100}, .size = vec2(120)});
    // Lets a second pass first, so that a moving menu has come to rest, then takes the button's
    // lower corner into the world.
    auto lowerEdge = [&] {
        scene.Run(1);
        return (button.Transform().WorldMatrix() * vec4(button.Rect().Min(), 0, 1)).y;
    };
    // The button's middle is at 100 and it is 120 high, so its lower edge is at 100 - 60 = 40.
    EXPECT_NEAR(lowerEdge(), 40, 0.5f);
    SafeArea::HoldBanner(true);
    EXPECT_GT(lowerEdge(), services::kBannerHeight);
    // Brings the menu back down, and also keeps the held banner from reaching later tests.
    SafeArea::HoldBanner(false);
    EXPECT_NEAR(lowerEdge(), 40, 0.5f);
}

TEST_F(ScreensTest, TheWayOutOpensASecondAfterTheLastMerge) {
    Button& exit = GameObject::CreateUI("ExitButton").Add<Button>();
    GameObject& bar = GameObject::CreateUI("Bar");
    bar.Add<Image>();
    GameObject::Create("Header", nullptr, [&](GameObject& object) {
        auto& layout = object.Add<HeaderController>();
        // One object serves as header and as restart button, since the test looks at the exit
        // button alone.
        layout.header = layout.restartButton = &bar;
        layout.exitButtonInHeader = &exit;
    });
    GlobalVariables::FirebaseRemoteConfigData->HomePageActive = true;
    Raise(EventTypes::MERGE_STARTED);
    Raise(EventTypes::MERGE_ENDED);
    // Just short of the second that has to pass after a merge has ended.
    scene.Run(0.9f);
    EXPECT_FALSE(exit.IsInteractable());
    Raise(EventTypes::MERGE_STARTED);
    // Now 1.4 seconds have passed since the first end, but a second merge is under way, so the
    // wait has to begin again with its end.
    scene.Run(0.5f);
    EXPECT_FALSE(exit.IsInteractable());  // the first merge's end must not open it
    Raise(EventTypes::MERGE_ENDED);
    scene.Run(1.1f);
    EXPECT_TRUE(exit.IsInteractable());
}

TEST_F(ScreensTest, AStoredSoundChoiceWinsAndMusicFollowsItsSwitch) {
    GlobalVariables::GameData = std::make_shared<GameData>();
    GameObject::Create("AudioEventManager").Add<AudioEventManager>();
    // One sound has a stored choice and the other has none, so both ways of finding a clip are
    // covered.
    Preferences::SetInt("MergeSoundName", 2);
    Preferences::Delete("BackgroundMusicName");
    std::vector<AudioSource*> sources;
    // The sources keep the order of SoundController::All: below, index 0 is the background music
    // and index 4 the merge sound.
    for (const auto& sound : SoundController::All()) {
        GameObject::Create(sound.name, nullptr, [&](GameObject& object) {
            sources.push_back(&object.Add<AudioSource>());
            object.Add<SoundController>(sound);
        });
    }
    scene.Frame();
    EXPECT_EQ(sources[0]->Clip, "Music/Background/1");
    EXPECT_EQ(sources[4]->Clip, "Music/Merge/2");
    // The default is not just played but also stored as the choice.
    EXPECT_EQ(Preferences::GetInt("BackgroundMusicName"), 1);
    // The music's switch silences the background source by its volume and must leave the merge
    // sound alone.
    Raise(AudioEnum::Activation_Music, ActivationMusicEventParameters{false});
    EXPECT_EQ(sources[0]->Volume(), 0);
    EXPECT_EQ(sources[4]->Volume(), 1);
    Raise(AudioEnum::CoinMergeSoundChanged, AudioChangedEventParameters{1});
    EXPECT_EQ(sources[4]->Clip, "Music/Merge/1");
}

TEST_F(ScreensTest, VibrationFollowsItsSwitchAtOnce) {
    services::Services services({.isHeadless = true});
    // The cast relies on headless services using LocalHaptics, which counts what it has played.
    const auto& motor = static_cast<const services::LocalHaptics&>(*services.haptics);
    GlobalVariables::GameData = std::make_shared<GameData>();
    auto& vibration = GameObject::Create("Player").Add<VibrationController>();
    vibration.SelectionHaptic();
    // The setting is changed directly, with no event and no frame in between, so it has to be read
    // at each call.
    GlobalVariables::GameData->Settings.Vibration = false;
    vibration.SelectionHaptic();
    vibration.RigidImpactHaptic();
    GlobalVariables::GameData->Settings.Vibration = true;
    vibration.RigidImpactHaptic();
    EXPECT_EQ(motor.PlayedCount(HapticPreset::Selection), 1);
    // RigidImpactHaptic is counted under SoftImpact. It was called twice, but the call made while
    // the switch was off must not count.
    EXPECT_EQ(motor.PlayedCount(HapticPreset::SoftImpact), 1);
}

}  // namespace
}  // namespace game
