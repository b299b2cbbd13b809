/*
 * Tests what happens around the start and the life of the app: the remembered version numbers, the
 * single RemoteConfigController and the events for pause and focus. The first two build a small
 * world by hand, while the last sends commands to a whole game through playtest::Player.
 */
#include <gtest/gtest.h>

#include <filesystem>

#include "engine/Files.h"
#include "engine/Preferences.h"
#include "engine/Saving.h"
#include "playtest/Player.h"
#include "services/Services.h"
#include "start/RemoteConfigController.h"
#include "start/VersionController.h"

namespace game {
namespace {

TEST(VersionController, RemembersTheFirstAndThePreviousVersion) {
    std::filesystem::path folder = std::filesystem::path(testing::TempDir()) / "versions";
    engine::SetDataFolder(folder);
    engine::Preferences::Reload();
    // The folder has a fixed name, so values left by an interrupted run could still be in it.
    engine::Preferences::DeleteAll();
    World world;
    services::Services services({.isHeadless = true});
    auto& versions = GameObject::Create("Versions").Add<VersionController>();
    // Plays one start of the app with the given version and returns the installed, previous and
    // current version.
    auto start = [&](const char* version) {
        services.device.applicationVersion = version;
        versions.InitVersion();
        using Key = VersionController::KeyTypes;
        return versions.Get(Key::Install) + " " + versions.Get(Key::Previous) + " " + versions.Get(Key::Current);
    };
    EXPECT_EQ(start("1.0"), "1.0 1.0 1.0");
    EXPECT_EQ(start("1.1"), "1.0 1.0 1.1");
    // Starting the same version again must not turn 1.1 into the previous one.
    EXPECT_EQ(start("1.1"), "1.0 1.0 1.1");
    engine::Saving::Now();
    std::filesystem::remove_all(folder);
}

TEST(RemoteConfigController, ASecondGateRemovesItself) {
    World world;
    auto& first = GameObject::Create("First").Add<RemoteConfigController>();
    // A Ref turns false once its object is destroyed, which the last check relies on.
    Ref<GameObject> second = &GameObject::Create("Second");
    second->Add<RemoteConfigController>();
    world.Frame(0.1f);
    EXPECT_EQ(RemoteConfigController::Instance(), &first);
    EXPECT_FALSE(second);
}

TEST(OnApplicationEventsController, TellsTheGameAboutThePhonesLife) {
    playtest::Player player;
    player.Send("start");
    // Takes away the events of the start, so that the later answer begins with the pause.
    player.Send("events");
    for (const char* event : {"pause", "resume", "focus off", "focus on"}) player.Send(event);
    std::vector<std::string> heard;
    auto answer = player.Send("events");
    for (const auto& event : answer["events"])
        if (event["event"] == "ONQUIT") heard.push_back(event["data"]["QuitType"]);
    // Coming back is reported by ONQUIT as well; the QuitType tells the four cases apart.
    EXPECT_EQ(heard, (std::vector<std::string>{"OnPause", "OnResume", "OnLostFocus", "OnFocus"}));
}

}  // namespace
}  // namespace game
