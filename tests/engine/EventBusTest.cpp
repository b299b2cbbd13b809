/*
 * Checks who hears a raised event, in which order and with which record, and then dates, random
 * numbers and clamping. Hearers write into the shared journal and TakeNotes empties it, so each
 * comparison covers what happened since the last one. Subscribe and Raise are not told which bus
 * to use, so the fixture creates one before any test subscribes.
 */
#include <gtest/gtest.h>

#include "engine/Scene.h"

namespace engine {
namespace {

enum class Signal { Ping, Pong };

struct Ping : EventParameters {
    int Count = 0;
    std::string Text;
    EVENT_FIELDS(Count, Text)
};
EVENT_WRITER(Ping)
struct Echo : EventParameters {};

// Offers the three kinds of handler: one that needs a record, one that takes a pointer and so can
// be told there is none, and one without a parameter.
struct Hearer : Component {
    explicit Hearer(std::string hearerName) : name(std::move(hearerName)) {}
    void Hear(Ping& ping) {
        journal.push_back(name + std::to_string(ping.Count));
        // Runs after the note is written, so whatever it raises or throws comes later in the
        // journal than the call that caused it.
        if (onHear) onHear();
    }
    void HearMaybe(const Ping* ping) { journal.push_back(name + (ping ? "record" : "nothing")); }
    void HearPlain() { journal.push_back(name + "plain"); }

    std::string name;
    std::function<void()> onHear;
};

struct EventBusTest : testing::Test {
    Hearer& Make(const std::string& name) { return GameObject::Create(name).Add<Hearer>(name); }
    void Send(int count) {
        Ping ping;
        ping.Count = count;
        Raise(Signal::Ping, ping);
    }

    // Members are built in this order: the world has to exist before objects are created in it.
    Scene scene;
    EventBus<Signal>& bus = GameObject::Create("bus").Add<EventBus<Signal>>();
    Hearer &a = Make("a"), &b = Make("b"), &c = Make("c");
};

TEST_F(EventBusTest, ServesTheListAsItStoodWhenTheRaiseBegan) {
    Subscribe(Signal::Ping, &a, &Hearer::Hear);
    Subscribe(Signal::Ping, &b, &Hearer::Hear);
    // During the first raise a removes b and adds c. That raise still reaches b and not yet c, and
    // the second one reaches a and c.
    a.onHear = [&] {
        a.onHear = nullptr;
        Unsubscribe(Signal::Ping, &b, &Hearer::Hear);
        Subscribe(Signal::Ping, &c, &Hearer::Hear);
    };
    Send(1);
    Send(2);
    EXPECT_EQ(TakeNotes(), (Notes{"a1", "b1", "a2", "c2"}));
}

TEST_F(EventBusTest, FinishesNestedRaisesFirst) {
    Subscribe(Signal::Ping, &a, &Hearer::Hear);
    Subscribe(Signal::Ping, &b, &Hearer::Hear);
    a.onHear = [&] {
        // Cleared before sending, because the inner raise calls a again and would otherwise nest
        // without end. The inner raise reaches both hearers before the outer one gets to b, hence
        // a9, b9, b1.
        a.onHear = nullptr;
        Send(9);
    };
    Send(1);
    EXPECT_EQ(TakeNotes(), (Notes{"a1", "a9", "b9", "b1"}));
}

TEST_F(EventBusTest, CallsDoubleRegistrationsTwiceAndRemovesThemTogether) {
    Subscribe(Signal::Ping, &a, &Hearer::Hear);
    Subscribe(Signal::Ping, &a, &Hearer::Hear);
    Subscribe(Signal::Ping, &a, &Hearer::HearPlain);
    Send(1);
    // One call removes both registrations of Hear but leaves HearPlain, which is another handler
    // of the same owner. The second raise therefore adds just one note.
    Unsubscribe(Signal::Ping, &a, &Hearer::Hear);
    Send(2);
    EXPECT_EQ(TakeNotes(), (Notes{"a1", "a1", "aplain", "aplain"}));
}

TEST_F(EventBusTest, SkipsDestroyedOwnersAndLetsFailuresReachTheRaiser) {
    Subscribe(Signal::Ping, &a, &Hearer::Hear);
    Subscribe(Signal::Ping, &b, &Hearer::Hear);
    Subscribe(Signal::Ping, &c, &Hearer::Hear);
    a.Object().Destroy();
    // Destruction takes effect at the end of a frame. Nobody unsubscribes a, so the bus has to
    // notice by itself that the owner is gone.
    scene.Frame();
    // The exception leaves Raise at once, so c, next in the list, is not called.
    b.onHear = [] { throw std::runtime_error("as expected"); };
    EXPECT_THROW(Send(1), std::runtime_error);
    EXPECT_EQ(TakeNotes(), (Notes{"b1"}));
}

TEST_F(EventBusTest, AListenerMayBePreparedForAMissingRecord) {
    Subscribe(Signal::Pong, &a, &Hearer::HearMaybe);
    Raise(Signal::Pong);
    Raise(Signal::Pong, Ping());
    EXPECT_EQ(TakeNotes(), (Notes{"anothing", "arecord"}));
}

// The pointer handler accepts a missing record but not one of another type, and the reference
// handler accepts neither. The empty journal shows that the refusal comes before the handler runs.
TEST_F(EventBusTest, AListenerRefusesARecordOfAnotherKind) {
    Subscribe(Signal::Ping, &a, &Hearer::Hear);
    Subscribe(Signal::Pong, &a, &Hearer::HearMaybe);
    EXPECT_THROW(Raise(Signal::Ping), std::invalid_argument);
    EXPECT_THROW(Raise(Signal::Ping, Echo()), std::invalid_argument);
    EXPECT_THROW(Raise(Signal::Pong, Echo()), std::invalid_argument);
    EXPECT_EQ(TakeNotes(), Notes());
}

TEST_F(EventBusTest, ARecordsFieldsMakeItsTextAndNamesComeFromTheDeclaration) {
    Ping ping;
    ping.Text = "say \"hi\"";
    std::string json;
    ping.WriteTo(json);
    EXPECT_EQ(json, R"({"Count":0,"Text":"say \"hi\""})");
    EXPECT_EQ(EnumName(Signal::Pong), "Pong");
    // The value 2 is one past Pong, so it has no name and gives an empty text instead of failing.
    EXPECT_EQ(EnumName(static_cast<Signal>(2)), "");
    EXPECT_EQ(EnumFromName<Signal>("Pong"), Signal::Pong);
    EXPECT_EQ(EnumFromName<Signal>("Peng"), std::nullopt);
}

TEST(Clocks, CountDaysAndHours) {
    DateTime leap = DateTime::Of(2028, 2, 29, 23, 59, 58);
    // February has 29 days in a leap year, so two seconds after 23:59:58 on the last of them it is
    // March 1. AddSeconds returns a new time, and the checks on leap below rely on it being
    // unchanged.
    EXPECT_EQ(leap.AddSeconds(2), DateTime::Of(2028, 3, 1));
    EXPECT_EQ(leap.AddSeconds(2).Month(), 3);
    EXPECT_EQ(leap.Day(), 29);
    EXPECT_EQ(leap.Minute(), 59);
    EXPECT_EQ(DateTime().Year(), 1);
    EXPECT_EQ(DateTime::Of(2026, 12, 25).DayOfWeek(), 5);
}

TEST(Chance, KeepsItsBounds) {
    Scene scene;
    for (int i = 0; i < 1000; ++i) {
        int drawn = Random::Range(-2, 3);
        // The upper bound is excluded, so the values run from -2 to 2. An empty or reversed range
        // gives its first bound, as the two checks after the loop show.
        EXPECT_TRUE(drawn >= -2 && drawn < 3);
    }
    EXPECT_EQ(Random::Range(4, 4), 4);
    EXPECT_EQ(Random::Range(4, 1), 4);
    EXPECT_TRUE(Random::Percent(100));
    EXPECT_EQ(Random::Guid().size(), 36u);
    // With the bounds crossed, 7 below and 3 above, the lower one wins.
    EXPECT_EQ(Clamp(5, 7, 3), 7);
}

}  // namespace
}  // namespace engine
