/*
 * Checks tweens: exact end values, easing, delays, killing and completing, sequences, loops and
 * unscaled time. The world's frames drive them, so a test starts a tween, runs the scene for some
 * seconds and looks at the object's x, a counter or the journal. Tolerances allow for about a
 * frame's worth of movement where a tween is caught on its way.
 */
#include <gtest/gtest.h>

#include "engine/Scene.h"

namespace engine {
namespace {

struct TweenTest : testing::Test {
    float X() const { return object.Transform().LocalPosition().x; }

    Scene scene;
    GameObject& object = GameObject::Create("moved");
    Pose& pose = object.Transform();
};

TEST_F(TweenTest, EndsExactlyAtItsGoalAndThenTellsSo) {
    float last = 0;
    int completed = 0;
    // This ease overshoots its goal before settling, so the exact comparison below shows that the
    // end value is set and not merely approached.
    Tween::LocalMoveTo(pose, {0.3f, 0, 0}, 0.35f).Ease(Ease::OutBack).OnComplete([&] { ++completed; });
    Tween::Value(0, 7, 0.35f, [&](float value) { last = value; });
    scene.Run(0.4f);
    EXPECT_EQ(X(), 0.3f);
    EXPECT_EQ(last, 7);
    EXPECT_EQ(completed, 1);
}

TEST_F(TweenTest, EveryEaseStartsAtZeroAndEndsAtOne) {
    // Walks through the eases by number, so one declared after InOutFlash would not be checked.
    for (int ease = 0; ease <= static_cast<int>(Ease::InOutFlash); ++ease) {
        EXPECT_NEAR(Eased(static_cast<Ease>(ease), 0), 0, 1e-3) << ease;
        EXPECT_NEAR(Eased(static_cast<Ease>(ease), 1), 1, 1e-3) << ease;
    }
    EXPECT_GT(Eased(Ease::OutQuad, 0.5f), 0.5f);
    EXPECT_LT(Eased(Ease::InQuad, 0.5f), 0.5f);
}

TEST_F(TweenTest, StartsFromWhereTheTargetStandsAfterItsDelay) {
    Tween::LocalMoveTo(pose, {10, 0, 0}, 1).Ease(Ease::Linear).Delay(0.5f);
    // Moved while the delay still runs. The tween takes its start when the delay is over, so it
    // goes from 4 to 10 and stands near 7 half a second later. A start read at creation would give
    // about 5.
    pose.SetLocalPosition({4, 0, 0});
    scene.Run(0.5f);
    EXPECT_NEAR(X(), 4, 0.15);
    scene.Run(0.5f);
    EXPECT_NEAR(X(), 7, 0.15);
}

TEST_F(TweenTest, KillStopsAndCompleteJumpsAndBothAreHarmlessAfterwards) {
    int completed = 0;
    Tween killed = Tween::LocalMoveTo(pose, {1, 0, 0}, 1).OnComplete([&] { ++completed; });
    scene.Run(0.5f);
    // A kill leaves the object where it is and reports nothing, whereas Complete below jumps to
    // the goal and reports once. Repeating either changes nothing.
    killed.Kill();
    float stopped = X();
    scene.Run(1);
    EXPECT_EQ(X(), stopped);
    EXPECT_EQ(completed, 0);
    Tween finished = Tween::LocalMoveTo(pose, {2, 0, 0}, 1).OnComplete([&] { ++completed; });
    finished.Complete();
    EXPECT_EQ(X(), 2);
    EXPECT_EQ(completed, 1);
    finished.Complete();
    killed.Kill();
    EXPECT_EQ(completed, 1);
}

TEST_F(TweenTest, MayKillItselfFromItsOwnCallback) {
    // Declared before it is assigned so that the callback can refer to it and stop the tween that
    // is calling it.
    Tween tween;
    int updates = 0;
    tween = Tween::Value(0, 1, 1, [&](float) { ++updates, tween.Kill(); });
    scene.Run(1);
    EXPECT_EQ(updates, 1);
}

TEST_F(TweenTest, EndsSilentlyWithItsTarget) {
    int completed = 0;
    Tween::LocalMoveTo(pose, {1, 0, 0}, 0.1f).OnComplete([&] { ++completed; });
    // The object is gone after the first frame, before the 0.1 seconds are over, so the tween ends
    // without reporting completion.
    object.Destroy();
    scene.Run(0.5f);
    EXPECT_EQ(completed, 0);
}

TEST_F(TweenTest, ASequencePlaysStepsInOrderTogetherAndAtTheirTimes) {
    auto note = [](const char* text) { return Tween::DelayedCall(0, [text] { journal.push_back(text); }); };
    Tween::Sequence()
        .Append(Tween::LocalMoveTo(pose, {1, 0, 0}, 0.2f))
        .AppendCall([] { journal.push_back("appended"); })
        .Append(note("late").Delay(0.3f))
        .Join(note("joined"))
        .InsertCall(0.1f, [] { journal.push_back("inserted"); })
        .OnComplete([] { journal.push_back("complete"); });
    // The move ends at 0.2, where "appended" follows, and "inserted" came at 0.1 from the start.
    // The next step waits 0.3 and so fires at 0.5. The joined one fires with it and not at 0.2, so
    // it starts after that delay.
    scene.Run(0.25f);
    EXPECT_EQ(TakeNotes(), (Notes{"inserted", "appended"}));
    scene.Run(0.2f);
    EXPECT_TRUE(TakeNotes().empty());
    scene.Run(0.1f);
    EXPECT_EQ(TakeNotes(), (Notes{"late", "joined", "complete"}));
}

TEST_F(TweenTest, LoopsRunBackAndForthAndForEver) {
    // Two loops with the way back make one round trip of a second: x is 1 at the turn and exactly
    // 0 at the end.
    Tween::LocalMoveTo(pose, {1, 0, 0}, 0.5f).Ease(Ease::Linear).Loops(2, true);
    scene.Run(0.5f);
    EXPECT_NEAR(X(), 1, 0.05);
    scene.Run(0.6f);
    EXPECT_EQ(X(), 0);
    Tween endless = Tween::Sequence()
                        .Append(Tween::LocalMoveTo(pose, {1, 0, 0}, 0.5f))
                        .Append(Tween::LocalMoveTo(pose, {0, 0, 0}, 0.5f))
                        .Loops(-1);
    // A round takes one second, so 3.5 seconds end halfway through the fourth, where the first
    // move has just reached 1.
    scene.Run(3.5f);
    EXPECT_NEAR(X(), 1, 0.1);
    EXPECT_TRUE(endless.IsActive());
}

TEST_F(TweenTest, UnscaledOnesRunWhileTheScaledStandStill) {
    // With a scale of zero the scaled time stands still, so the first delay never runs out, while
    // the second counts the unscaled step of each frame.
    Time::SetScale(0);
    bool scaled = false, unscaled = false;
    Tween::DelayedCall(0.1f, [&] { scaled = true; });
    Tween::DelayedCall(0.1f, [&] { unscaled = true; }).Unscaled();
    scene.Run(0.2f);
    EXPECT_FALSE(scaled);
    EXPECT_TRUE(unscaled);
}

}  // namespace
}  // namespace engine
