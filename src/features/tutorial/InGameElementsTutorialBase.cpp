/*
 * Repeats a short animation on a stage for as long as the panel is shown. The first enabling
 * records how each object below the stage starts out, and PlayRounds then alternates between the
 * subclass's StartAnimation and ResetStage. Subclasses build a round from Hand, Press, Lift and
 * Drop; a tween they don't await runs alongside the next step.
 */
#include "features/tutorial/InGameElementsTutorialBase.h"

namespace game {

void InGameElementsTutorialBase::OnEnabled() {
    QueuedPanel::OnEnabled();
    // Recorded once, before any round has moved a piece; a later recording could take a
    // half-played state for the start.
    if (_pieces.empty()) Remember(*stage);
    StartSteps(PlayRounds());
}

// Closed within its first second, it would never have a way out again.
void InGameElementsTutorialBase::OnDisabled() {
    _closeButton->SetActive(true);
    QueuedPanel::OnDisabled();
}

// Who sees it for the first time shall not close it by an accidental tap.
void InGameElementsTutorialBase::OnFirstFrame() { StartSteps(ShowCloseButton()); }

StepSequence InGameElementsTutorialBase::ShowCloseButton() {
    _closeButton->SetActive(false);
    co_await Seconds(1);
    _closeButton->SetActive(true);
    _closeButton->Transform().SetLocalScale(0.5f);
    co_await Tween::ScaleTo(_closeButton->Transform(), 1, 0.2f);
}

StepSequence InGameElementsTutorialBase::PlayRounds() {
    // An earlier showing may have stopped in the middle of a round.
    ResetStage();
    co_await UnscaledSeconds(0.3f);
    while (true) {
        co_await Seconds(1);
        co_await StartAnimation();
        co_await UnscaledSeconds(0.2f);
        ResetStage();
    }
}

// Goes down through all levels below the stage; the stage itself is not recorded. Poses are local,
// so each piece can be put back independently of its parent.
void InGameElementsTutorialBase::Remember(GameObject& parent) {
    for (GameObject* child : parent.Children()) {
        const Pose& pose = child->Transform();
        _pieces.push_back({child, pose.LocalPosition(), pose.LocalScale(), child->ActiveSelf()});
        Remember(*child);
    }
}

void InGameElementsTutorialBase::ResetStage() {
    for (const Piece& piece : _pieces) {
        // Comes first, as a tween still running would carry the piece away again after the reset.
        Tween::KillOf(*piece.object);
        piece.object->Transform().SetLocalPosition(piece.position);
        piece.object->Transform().SetLocalScale(piece.scale);
        piece.object->SetActive(piece.isShown);
    }
}

Tween InGameElementsTutorialBase::MoveHand(int place, float seconds) {
    return Move(_handUi, _handMovePositions.at(place), seconds);
}

// The hand presses at place 2 and goes back to 1 while the piece rises. The tween is awaited last,
// so the piece has arrived when this returns, even though by default it takes longer than the
// hand.
StepSequence InGameElementsTutorialBase::Lift(Ref<GameObject> piece, vec2 place) {
    co_await Hand(1);
    co_await Press(2);
    Tween lifting = Move(piece, place);
    co_await Press(1);
    co_await lifting;
}

// The pressed position is the one after handPlace: 3 presses at 4, so both must be in the list.
StepSequence InGameElementsTutorialBase::Drop(Ref<GameObject> piece, vec2 place, int handPlace) {
    co_await Hand(handPlace);
    co_await Press(handPlace + 1);
    Tween landing = Move(piece, place);
    co_await Press(handPlace);
    co_await landing;
}

Tween InGameElementsTutorialBase::Move(const Ref<GameObject>& piece, vec2 place, float seconds) {
    return Tween::AnchoredMoveTo(piece->Rect(), place, seconds).Ease(Ease::InOutSine);
}

void InGameElementsTutorialBase::Pop(const Ref<GameObject>& piece) {
    // Swells relative to the present scale and returns to it, so pieces that aren't at scale 1
    // keep their size.
    vec3 scale = piece->Transform().LocalScale();
    Tween::ScaleTo(piece->Transform(), scale * 1.15f, 0.12f).Loops(2, true);
}

void InGameElementsTutorialBase::CheckPop(const Ref<GameObject>& sign) {
    sign->SetActive(true);
    sign->Transform().SetLocalScale(0.7f);
    Tween::ScaleTo(sign->Transform(), 1, 0.2f);
}

}  // namespace game
