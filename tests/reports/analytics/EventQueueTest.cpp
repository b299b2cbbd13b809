/*
 * Checks when the EventQueue lets events go and in which order. The events are callbacks that note
 * a number on delivery, so the list of numbers shows what went out. Ordinary and cohort events
 * wait for a frame, while AddEventNow may deliver during the call itself.
 */
#include <gtest/gtest.h>

#include "reports/analytics/AnalyticsScene.h"

namespace game {
namespace {

using Tool = EventQueue::EventToolTypes;

struct EventQueueTest : testing::Test {
    std::function<void()> Note(int number) {
        return [this, number] { delivered.push_back(number); };
    }
    // Returns what was delivered since the list was last emptied, and empties it for the next
    // question.
    std::vector<int> Frame() {
        scene.world.Frame(0.1f);
        return std::exchange(delivered, {});
    }

    AnalyticsScene scene;
    EventQueue& queue = *scene.queue;
    std::vector<int> delivered;
};

// Nothing leaves while Adjust is down, not even 2 and 4 for Firebase, which is up. After that the
// cohort events 3 and 4 take the first frame and the earlier 1 and 2 the second.
TEST_F(EventQueueTest, CohortsGoFirstAndEachServiceKeepsItsOrder) {
    queue.AddEvent(Note(1), Tool::adjust);
    queue.AddEvent(Note(2), Tool::firebase);
    EXPECT_EQ(Frame(), std::vector<int>());
    queue.AddCohortEvent(Note(3), Tool::adjust);
    queue.AddCohortEvent(Note(4), Tool::firebase);
    EXPECT_EQ(Frame(), std::vector<int>());
    queue.AdjustInitialized = true;
    EXPECT_EQ(Frame(), (std::vector{3, 4}));
    EXPECT_EQ(Frame(), (std::vector{1, 2}));
}

// Sixty waiting events are kept and do not delay Firebase. The next one makes the queue drop them,
// so no -1 turns up once Adjust is ready.
TEST_F(EventQueueTest, AServiceThatNeverComesUpHoldsNobodyUp) {
    for (int i = 0; i < 60; ++i) queue.AddEvent(Note(-1), Tool::adjust);
    queue.AddEventNow(Note(1), Tool::firebase);
    EXPECT_EQ(delivered, std::vector{1});
    queue.AddEvent(Note(-1), Tool::adjust);  // one too many: all are given up
    queue.AddEventNow(Note(2), Tool::firebase);
    EXPECT_EQ(delivered, (std::vector{1, 2}));
    queue.AdjustInitialized = true;
    queue.AddEventNow(Note(3), Tool::adjust);
    EXPECT_EQ(delivered, (std::vector{1, 2, 3}));
}

// The throwing callback is tried once and not queued again, although two more deliveries follow.
TEST_F(EventQueueTest, AFailedDeliveryIsOverAndTheOthersGoOut) {
    int tries = 0;
    queue.AddEvent(
        [&] {
            ++tries;
            throw std::runtime_error("refused");
        },
        Tool::firebase);
    queue.AddEventNow(Note(1), Tool::firebase);
    queue.AddEventNow(Note(2), Tool::firebase);
    EXPECT_EQ(delivered, (std::vector{1, 2}));
    EXPECT_EQ(tries, 1);
}

// Fewer than 1000 of the 20000 get through before a frame passes. The frame renews the allowance,
// so 7 goes out immediately.
TEST_F(EventQueueTest, AFloodInOneFrameIsCut) {
    for (int i = 0; i < 20000; ++i) queue.AddEventNow(Note(i), Tool::firebase);
    EXPECT_LT(delivered.size(), 1000u);
    Frame();
    queue.AddEventNow(Note(7), Tool::firebase);
    EXPECT_EQ(delivered, std::vector{7});
}

}  // namespace
}  // namespace game
