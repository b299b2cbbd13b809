/*
 * Checks step sequences, which are coroutines that a component starts and the world continues
 * frame by frame, along with delayed calls. A sequence runs inside StartSteps up to its first
 * wait, and later frames carry it on until it ends, throws or loses its object. The sequences
 * write into the shared journal, so the notes taken between frames show exactly when each part
 * ran.
 */
#include <gtest/gtest.h>

#include "engine/Scene.h"

namespace engine {
namespace {

struct Stepper : Component {
    // The name is taken by value because the coroutine outlives the call that starts it. A
    // reference to a temporary would dangle after the first wait.
    StepSequence Count(std::string name, int times) {
        for (int i = 0; i < times; ++i) {
            journal.push_back(name + std::to_string(i));
            co_await NextFrame();
        }
    }
    StepSequence Outer() {
        journal.push_back("outer");
        co_await Count("inner", 2);
        journal.push_back("outer ends");
    }
    StepSequence Busy() {
        // Lives in the coroutine's frame, so the flag is released when the sequence ends, and also
        // when it is dropped in the middle of a wait.
        ScopedFlag flag(isBusy);
        co_await Seconds(10);
    }
    StepSequence After(Wait wait, std::string name) {
        co_await wait;
        journal.push_back(std::move(name));
    }
    StepSequence HideMyself() {
        ScopedFlag flag(isBusy);
        co_await NextFrame();
        // Ends this very sequence, but running code cannot be cut off in the middle. It goes on to
        // the next wait, so "hidden" is still noted and "never" is not.
        Object().SetActive(false);
        journal.push_back("hidden");
        co_await NextFrame();
        journal.push_back("never");
    }
    StepSequence AfterSteps(Steps steps) {
        co_await steps;
        journal.push_back("after steps");
    }
    StepSequence Fail() {
        co_await NextFrame();
        throw std::runtime_error("as expected");
    }

    bool isBusy = false;
};

struct StepsTest : testing::Test {
    Scene scene;
    GameObject& object = GameObject::Create("steps");
    Stepper& stepper = object.Add<Stepper>();
};

TEST_F(StepsTest, StartingRunsToTheFirstWaitInsideTheCallAndSequencesInterleaveInOrder) {
    stepper.StartSteps(stepper.Count("a", 2));
    stepper.StartSteps(stepper.Count("b", 2));
    EXPECT_EQ(TakeNotes(), (Notes{"a0", "b0"}));
    scene.Frame();
    EXPECT_EQ(TakeNotes(), (Notes{"a1", "b1"}));
}

TEST_F(StepsTest, AnOuterSequenceGoesOnWhenItsInnerOneEnds) {
    stepper.StartSteps(stepper.Outer());
    EXPECT_EQ(TakeNotes(), (Notes{"outer", "inner0"}));
    scene.Frame();
    EXPECT_EQ(TakeNotes(), (Notes{"inner1"}));
    // The inner sequence ends in this frame and the outer one goes on in the same frame, without
    // losing another.
    scene.Frame();
    EXPECT_EQ(TakeNotes(), (Notes{"outer ends"}));
}

TEST_F(StepsTest, WaitingForSomethingThatIsOverGoesOnInTheNextFrame) {
    // An empty handle counts as over, yet waiting for it still takes one frame, so the code after
    // a wait does not run inside StartSteps.
    stepper.StartSteps(stepper.AfterSteps(Steps()));
    EXPECT_TRUE(TakeNotes().empty());
    scene.Frame();
    EXPECT_EQ(TakeNotes(), (Notes{"after steps"}));
}

TEST_F(StepsTest, TheEndOfTheFrameComesAfterUpdatesAndTweens) {
    object.Add<Reporter>("update").notesFrames = true;
    // Gets the Reporter's first frame hook out of the way, so that the frame under test holds only
    // its update.
    scene.Frame();
    TakeNotes();
    stepper.StartSteps(stepper.After(EndOfFrame(), "end"));
    Tween::Value(0, 1, 1, [](float) { journal.push_back("tween"); });
    scene.Frame();
    EXPECT_EQ(TakeNotes(), (Notes{"update:frame", "tween", "end"}));
}

TEST_F(StepsTest, HidingTheObjectEndsItsSequencesAndReleasesWhatTheyHold) {
    Steps steps = stepper.StartSteps(stepper.Busy());
    EXPECT_TRUE(stepper.isBusy);
    object.SetActive(false);
    EXPECT_FALSE(stepper.isBusy);
    EXPECT_FALSE(steps.IsRunning());
    // On a hidden object nothing starts. Otherwise "hidden0" would be noted at once, since Count
    // writes before it waits.
    stepper.StartSteps(stepper.Count("hidden", 1));
    EXPECT_TRUE(TakeNotes().empty());
}

TEST_F(StepsTest, ASequenceMayHideItsOwnObject) {
    stepper.StartSteps(stepper.HideMyself());
    scene.Run(0.1f);
    EXPECT_EQ(TakeNotes(), (Notes{"hidden"}));
    EXPECT_FALSE(stepper.isBusy);
}

TEST_F(StepsTest, AFailingSequenceEndsAloneAndWaitersGoOn) {
    Steps failing = stepper.StartSteps(stepper.Fail());
    // The waiter depends on the other sequence being over, not on its success. The exception ends
    // that sequence and does not come out of Frame.
    stepper.StartSteps(stepper.AfterSteps(failing));
    scene.Frame();
    EXPECT_EQ(TakeNotes(), (Notes{"after steps"}));
}

TEST_F(StepsTest, ADelayOfOneFramesDurationFiresInTheNextFrameAndNoEarlier) {
    struct Starter : Component {
        void OnFirstFrame() override {
            // Started during the first frame, these must fire in the second, although the
            // remaining time is then about zero and rounding could go either way. The component's
            // own call comes before the library's, even though it was started later.
            Tween::DelayedCall(Time::Delta(), [] { journal.push_back("library"); });
            CallLater(Time::Delta(), [] { journal.push_back("own"); });
            Tween::DelayedCall(5 * Time::Delta(), [] { journal.push_back("five"); });
        }
    };
    object.Add<Starter>();
    scene.Frame();
    EXPECT_TRUE(TakeNotes().empty());
    scene.Frame();
    EXPECT_EQ(TakeNotes(), (Notes{"own", "library"}));
    // These are frames three to five. The call started in frame one with a delay of five frames is
    // due in frame six.
    scene.Run(3 / 60.0f);
    EXPECT_TRUE(TakeNotes().empty());
    scene.Frame();
    EXPECT_EQ(TakeNotes(), (Notes{"five"}));
}

TEST_F(StepsTest, OwnCallsDieWithTheComponentAndLibraryCallsWithKillAll) {
    // Belongs to the component and is dropped with it, while the tween's delayed call has no owner
    // and fires after the object is gone.
    stepper.CallLater(0.1f, [] { journal.push_back("own"); });
    Tween::DelayedCall(0.1f, [] { journal.push_back("library"); });
    object.Destroy();
    scene.Run(0.2f);
    EXPECT_EQ(TakeNotes(), (Notes{"library"}));
    Tween::DelayedCall(0.1f, [] { journal.push_back("killed"); });
    Tween::KillAll();
    scene.Run(0.2f);
    EXPECT_TRUE(TakeNotes().empty());
}

}  // namespace
}  // namespace engine
