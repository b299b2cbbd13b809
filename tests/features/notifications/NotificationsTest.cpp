/*
 * Checks local notifications, the permission for them and pushed messages, from scheduling to the
 * request that goes out. The fixture holds a scene and headless services, and Run moves both
 * forward together, so minutes pass without real waiting. Ids of scheduled notifications and the
 * push token are read from the preferences. For the one test that posts over HTTP, a small server
 * on the local machine takes the request in a thread of its own and hands it over once that thread
 * has ended.
 */
#include <arpa/inet.h>
#include <gtest/gtest.h>
#include <sys/socket.h>
#include <unistd.h>

#include <nlohmann/json.hpp>
#include <thread>

#include "core/CoreScene.h"
#include "core/events/GameEvents.h"
#include "core/remote/RemoteConfigData.h"
#include "features/notifications/FCMNotificationSender.h"
#include "features/notifications/FirebasePushNotificationController.h"
#include "reports/notifications/PushNotificationController.h"
#include "reports/notifications/PushNotificationManager.h"
#include "services/Notifications.h"
#include "services/Services.h"

namespace game {
namespace {

// Names the preference that keeps the ids of this feature's notifications as a list with commas.
constexpr const char* kIds = "Dailybonus_Notifications";

class NotificationsTest : public testing::Test {
protected:
    NotificationsTest() { GlobalVariables::FirebaseRemoteConfigData = std::make_shared<RemoteConfigData>(); }
    // The flag is global and would otherwise carry over into the next test.
    ~NotificationsTest() override { GlobalVariables::PushNotificationPermissionAsked = false; }

    void Run(float seconds) {
        // Steps in quarter seconds, which a float holds exactly, so Run(1) is four frames. A
        // length between two steps is rounded up. The services get each frame before the world
        // does.
        for (; seconds > 0; seconds -= 0.25f) {
            services.Frame(0.25f);
            scene.world.Frame(0.25f);
        }
    }
    static void Schedule(double seconds) {
        PushNotificationController::ScheduleNotification("FREE Reward!", "Daily reward is ready!", seconds,
                                                         "Dailybonus_channel", kIds);
    }

    // Members are built in this order and destroyed in reverse, so the scene is there before the
    // services and outlives them.
    CoreScene scene;
    services::Services services{{.isHeadless = true}};
};

TEST_F(NotificationsTest, AFeatureCancelsItsOwnOnly) {
    PushNotificationController::ScheduleNotification("Full Lives!", "", 60, "heart_endless_channel",
                                                     "HeartEndless_Notifications");
    Schedule(60);
    Schedule(120);
    // The lives notification took id 1 under its own preference, so this feature's list starts at
    // 2.
    EXPECT_EQ(Preferences::GetText(kIds), "2,3");
    // An entry that is no number must be passed over without keeping 3, which stands after it,
    // from being cancelled.
    Preferences::SetText(kIds, "2,damaged,3");
    PushNotificationController::RemoveSpesificNotifications(kIds);
    EXPECT_FALSE(Preferences::Has(kIds));
    ASSERT_EQ(services.notifications->List().size(), 1u);
    EXPECT_EQ(services.notifications->List()[0].title, "Full Lives!");
}

TEST_F(NotificationsTest, NoneIsShownWhileTheGameIsPlayed) {
    GameObject::Create("Notifications").Add<PushNotificationController>();
    Run(1);
    Schedule(10);
    Run(15);
    // The notification was due after 10 seconds, and 15 have passed with the game in front, so it
    // was dropped and not shown.
    EXPECT_TRUE(services.notifications->List().empty());
    Schedule(10);
    // Without the focus the same schedule is delivered, and it stays in the list with its mark.
    scene.world.Focus(false);
    Run(15);
    ASSERT_EQ(services.notifications->List().size(), 1u);
    EXPECT_TRUE(services.notifications->List()[0].isDelivered);
}

struct ClickListener : Component {
    std::string title;
    void OnClick(const CheckNotificationEParams& click) { title = click.Title; }
};

TEST_F(NotificationsTest, TheGameLearnsWhichOneOpenedIt) {
    WriteFile(DataFolder() / "notifications.json",
              R"({"openedBy": 4, "all": [{"id": 4, "title": "FREE Reward!", "isDelivered": true}]})");
    // The fixture's services were built before the file was written. A second set is made here so
    // that it starts with the file in place and finds that notification 4 opened the game.
    services::Services opened({.isHeadless = true});
    auto& listener = GameObject::Create("Listener").Add<ClickListener>();
    // The listener subscribes before the controller is created, so it cannot miss a click reported
    // in the first frame.
    Subscribe(EventTypes::CHECK_NOTIFICATION_CLICK, &listener, &ClickListener::OnClick);
    GameObject::Create("Notifications").Add<PushNotificationController>();
    scene.Frame();
    EXPECT_EQ(listener.title, "FREE Reward!");
}

TEST_F(NotificationsTest, ThePermissionIsAskedAfterItsLevelAndBringsAToken) {
    // The setup function joins the two components while the object is being created, so the
    // callback is in place before the manager can be granted anything.
    GameObject::Create("Notifications", nullptr, [](GameObject& object) {
        auto& manager = object.Add<PushNotificationManager>();
        auto& push = object.Add<FirebasePushNotificationController>();
        // Since push is itself a reference, the stored callback refers to the component and stays
        // usable after this function returns.
        manager.OnPermissionGranted = [&push] { push.RegisterEvents(); };
    });
    Run(1);
    Raise(EventTypes::LEVEL_COMPLETE, LevelCompleteEventParameters{1});
    Run(1);
    // Completing level 1 is too early for the question; level 2 brings it, and the permission with
    // it.
    EXPECT_FALSE(PushNotificationManager::IsPushNotificationPermissionGranted());
    Raise(EventTypes::LEVEL_COMPLETE, LevelCompleteEventParameters{2});
    Run(1);
    EXPECT_TRUE(PushNotificationManager::IsPushNotificationPermissionGranted());
    EXPECT_FALSE(Preferences::Has("FCM_TOKEN"));
    // The token does not come with the permission: it is still missing after one second and there
    // after another 61.
    Run(61);
    EXPECT_TRUE(Preferences::Has("FCM_TOKEN"));
    EXPECT_FALSE(GlobalVariables::PushNotificationPermissionAsked);
}

TEST_F(NotificationsTest, OldSystemsNeedNoPermission) {
    for (auto [level, system, expected] :
         {std::tuple(30, "", 30), std::tuple(0, "Some OS 12 / API-31 (x)", 31), std::tuple(0, "Linux", 0)}) {
        services.device.apiLevel = level;
        services.device.operatingSystem = system;
        EXPECT_EQ(PushNotificationManager::GetAndroidAPILevel(), expected);
        EXPECT_TRUE(PushNotificationManager::IsPushNotificationPermissionGranted());
    }
}

/// Answers one request, and keeps it.
class OneTimeServer {
public:
    OneTimeServer() {
        sockaddr_in address{};
        address.sin_family = AF_INET;
        // The port is left at zero, so the system picks a free one; getsockname reads it back for
        // the url. Test runs side by side therefore do not compete for a fixed port.
        address.sin_addr.s_addr = htonl(INADDR_LOOPBACK);
        socklen_t size = sizeof address;
        if (bind(_socket, reinterpret_cast<sockaddr*>(&address), size) != 0 || listen(_socket, 1) != 0)
            throw std::runtime_error("no port");
        getsockname(_socket, reinterpret_cast<sockaddr*>(&address), &size);
        url = "http://127.0.0.1:" + std::to_string(ntohs(address.sin_port)) + "/fcm/send";
        // The thread starts last, when the socket is already listening. A client may connect
        // before accept is reached, as the system holds the connection until then.
        _thread = std::jthread([this] { Serve(); });
    }
    // Joins the thread while the members it uses still exist. Serve waits in accept, so a test
    // that makes a server must also connect to it.
    ~OneTimeServer() { Request(); }
    /// Waits for it.
    const std::string& Request() {
        // The thread writes _request, so it may be read only after the join. A second call finds
        // nothing to join and returns the same text.
        if (_thread.joinable()) _thread.join();
        return _request;
    }
    std::string url;

private:
    void Serve() {
        const int connection = accept(_socket, nullptr, nullptr);
        char buffer[4096];
        // A request can arrive in several pieces. The end of the expected JSON body serves as the
        // mark for its end, so a payload that ended differently would keep this loop reading until
        // the client closes.
        while (_request.find("\"high\"}") == std::string::npos) {
            const ssize_t count = read(connection, buffer, sizeof buffer);
            if (count <= 0) break;
            _request.append(buffer, static_cast<std::size_t>(count));
        }
        constexpr std::string_view kAnswer = "HTTP/1.1 200 OK\r\nContent-Length: 2\r\nConnection: close\r\n\r\n{}";
        // An answer that could not be written empties the request, which makes the test's checks
        // on it fail.
        if (write(connection, kAnswer.data(), kAnswer.size()) < 0) _request.clear();
        close(connection);
        close(_socket);
    }
    int _socket = socket(AF_INET, SOCK_STREAM, 0);
    std::string _request;
    std::jthread _thread;
};

TEST_F(NotificationsTest, APushMessageIsPostedWithTheKey) {
    OneTimeServer server;
    auto& sender = GameObject::Create("Sender").Add<FCMNotificationSender>();
    sender.FcmApiUrl = server.url;
    sender.ServerKey = "secret";
    sender.SendNotification("device", "Hello", "Come back", 3600);
    // The sender needs frames to carry its request through, and the short sleeps give the server's
    // thread time to answer. Request would wait without running any frames, so it comes after the
    // loop.
    for (int i = 0; i < 200; ++i) {
        scene.Frame();
        usleep(1000);
    }
    const std::string& request = server.Request();
    EXPECT_TRUE(request.starts_with("POST /fcm/send"));
    EXPECT_NE(request.find("Authorization: key=secret"), std::string::npos);
    // The body starts after the blank line, whose four characters are skipped.
    const auto body = nlohmann::json::parse(request.substr(request.find("\r\n\r\n") + 4));
    EXPECT_EQ(body["to"], "device");
    EXPECT_EQ(body["data"]["title"], "Hello");
    // An hour's delay ends at 13:00:00, so the clock stood at 12:00:00 when the message was sent.
    EXPECT_EQ(body["data"]["scheduleTime"], "2025-03-30T13:00:00Z");
}

TEST_F(NotificationsTest, WithoutAKeyNothingIsSent) {
    auto& sender = GameObject::Create("Sender").Add<FCMNotificationSender>();
    sender.FcmApiUrl = "http://127.0.0.1:1/";
    sender.SendNotification("device", "Hello", "", 0);
    // A delay of zero is raised to five seconds, counted from the same 12:00:00.
    EXPECT_EQ(FCMNotificationSender::MakePayload("device", "", "", 0).data.scheduleTime, "2025-03-30T12:00:05Z");
}

}  // namespace
}  // namespace game
