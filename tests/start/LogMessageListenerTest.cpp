/*
 * Checks which log messages LogMessageListener passes on to the analytics service and in what
 * form. The gate decides from when on it may send, and Errors reads back what has arrived.
 */
#include "start/LogMessageListener.h"

#include <gtest/gtest.h>

#include <cstdlib>

#include "reports/analytics/AnalyticsScene.h"
#include "start/RemoteConfigController.h"

namespace game {
namespace {

struct LogMessageListenerTest : testing::Test, AnalyticsScene {
    LogMessageListenerTest() { GameObject::Create("LogMessageListener").Add<LogMessageListener>(); }

    std::vector<std::string> Errors() {
        std::vector<std::string> errors;
        for (const LoggedEvent& event : Sent("bytebrew")) errors.push_back(event.event + ": " + event.parameters);
        return errors;
    }
    // Initialised before the constructor's body runs, so the gate exists when the listener is
    // created.
    RemoteConfigController& gate = GameObject::Create("Gate").Add<RemoteConfigController>();
};

using Texts = std::vector<std::string>;

TEST_F(LogMessageListenerTest, EarlyErrorsWaitForTheService) {
    LogError("first");
    LogError("second");
    Contained("a click", [] { throw std::runtime_error("no coin"); });
    EXPECT_EQ(Errors(), Texts());
    gate.ByteBrewToNextScenePermission = true;
    // Neither the permission nor a warning sends what is waiting; the next error does.
    Log(LogKind::Warning, "a warning");
    EXPECT_EQ(Errors(), Texts());
    LogError("third");
    // "second" is missing: of the early messages, the first error and the first exception are
    // kept.
    EXPECT_EQ(Errors(), (Texts{"Error: first", "Exception: a click failed: no coin", "Error: third"}));
}

TEST_F(LogMessageListenerTest, AnErrorOfEveryFrameFillsNoLog) {
    gate.ByteBrewToNextScenePermission = true;
    for (int i = 0; i < 1000; ++i) LogError("the same");
    EXPECT_EQ(Errors().size(), 1u);
    // Texts that all differ get past the check for repeats, so a limit on the total has to stop
    // them.
    for (int i = 0; i < 1000; ++i) LogError("no. " + std::to_string(i));
    EXPECT_LE(Errors().size(), 100u);
}

TEST_F(LogMessageListenerTest, ThePlayersFolderStaysPrivate) {
    gate.ByteBrewToNextScenePermission = true;
    LogError(std::string("can't read ") + std::getenv("HOME") + "/save");
    EXPECT_EQ(Errors(), Texts{"Error: can't read ~/save"});
}

TEST_F(LogMessageListenerTest, ARefusingServiceDoesNotComeBackAsAnError) {
    gate.ByteBrewToNextScenePermission = true;
    services.SetAnswer("analytics", "fail");
    // The failed sending must not be logged as an error that would be sent in turn.
    LogError("lost");
    EXPECT_EQ(Errors(), Texts());
}

}  // namespace
}  // namespace game
