#pragma once

#include <vector>

#include "kit/QueuedPanel.h"

namespace game {

/// Base of the popups that explain a kind of special coin: a hand plays on a small table, over and over. Everything
/// below `stage` is put back to where it was made before each round.
class InGameElementsTutorialBase : public QueuedPanel {
public:
    explicit InGameElementsTutorialBase(std::string name) : QueuedPanel(std::move(name)) { SetPriority(1); }

    Ref<GameObject> stage;
    Ref<GameObject> _handUi;
    /// Places on the stage; the hand rests at the first one.
    std::vector<vec2> _handMovePositions;
    Ref<GameObject> _closeButton;
    float _handMoveDuration = 0.45f;
    float _handClickDuration = 0.2f;

    /// Fills the panel when it is first shown, as few players see more than one in a run.
    Action dress;

    void OnCreated() override { dress(); }
    void OnEnabled() override;
    void OnFirstFrame() override;
    void OnDisabled() override;

protected:
    /// One round of the play.
    virtual StepSequence StartAnimation() = 0;

    Tween Hand(int place) { return MoveHand(place, _handMoveDuration); }
    Tween Press(int place) { return MoveHand(place, _handClickDuration); }
    /// The hand presses its second place, and the piece rises.
    StepSequence Lift(Ref<GameObject> piece, vec2 place);
    /// The hand goes to `handPlace`, presses there, and the piece comes down.
    StepSequence Drop(Ref<GameObject> piece, vec2 place, int handPlace);
    static Tween Move(const Ref<GameObject>& piece, vec2 place, float seconds = 0.3f);
    /// Swells for a moment.
    static void Pop(const Ref<GameObject>& piece);
    static void CheckPop(const Ref<GameObject>& sign);

private:
    struct Piece {
        Ref<GameObject> object;
        vec3 position, scale;
        bool isShown;
    };

    Tween MoveHand(int place, float seconds);
    void Remember(GameObject& parent);
    void ResetStage();
    StepSequence PlayRounds();
    StepSequence ShowCloseButton();

    std::vector<Piece> _pieces;
};

}  // namespace game
