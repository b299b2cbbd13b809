/*
 * Moves the camera to the view that suits the slots in play. LookAtTable picks the ten-slot or the
 * fifteen-slot view and blends height, distance, tilt and field of view from their present values.
 * A newly built table or the end of a challenge sets the view at once, while a table change or an
 * opened slot takes a second.
 */
#include "table/board/look/TableViewController.h"

#include "core/GameStateManager.h"
#include "core/events/GameEvents.h"
#include "engine/render/Camera.h"
#include "table/board/SlotController.h"
#include "table/board/TableManager.h"
#include "table/board/look/BoardLayout.h"
#include "table/board/slots/SlotActivateController.h"

namespace game {

namespace {
// The travelling object stands this much nearer while the third row of a table is out of sight.
constexpr float kTravellerStep = 2;
}  // namespace

void TableViewController::OnEnabled() {
    Subscribe(EventTypes::SLOTS_INITIALIZED, this, &TableViewController::OnTableBuilt);
    Subscribe(EventTypes::TABLE_CHANGED, this, &TableViewController::OnTableChanged);
    Subscribe(EventTypes::SLOT_OPEN_ACTIVATE, this, &TableViewController::OnTableChanged);
    Subscribe(EventTypes::GAME_STATE_CHANGED, this, &TableViewController::OnGameStateChanged);
    LookAtTable(0);
}

void TableViewController::OnDisabled() {
    // A move still running would go on changing the camera after the component is switched off.
    _move.Kill();
    Unsubscribe(EventTypes::SLOTS_INITIALIZED, this, &TableViewController::OnTableBuilt);
    Unsubscribe(EventTypes::TABLE_CHANGED, this, &TableViewController::OnTableChanged);
    Unsubscribe(EventTypes::SLOT_OPEN_ACTIVATE, this, &TableViewController::OnTableChanged);
    Unsubscribe(EventTypes::GAME_STATE_CHANGED, this, &TableViewController::OnGameStateChanged);
}

void TableViewController::OnGameStateChanged(const GameStateChangedEParams& change) {
    if (change.PreviousGameState == GameStates::CHALLENGE_MODE) LookAtTable(0);
}

void TableViewController::LookAtTable(float seconds) {
    auto* activation = SlotActivateController::Instance();
    // A challenge shows all its slots, and its table stands where the travelling object looks.
    const bool isChallenge = GameStateManager::Instance()->CheckGameState(GameStates::CHALLENGE_MODE);
    // Without an activation controller the slots count as not all active, which leads to the
    // ten-slot view.
    bool isAllActive = isChallenge || (activation && activation->IsAllSlotActive());
    const SlotController* slots = TableManager::GetSlotsInPlay();
    // Fifteen slots of which some are still inactive keep the ten-slot view.
    bool showsThirdRow = isAllActive && slots && slots->SlotSystems.size() > 10;
    const TableView& view = showsThirdRow ? BoardLayout::Get().ViewOf15Slots : BoardLayout::Get().ViewOf10Slots;

    // The old move has to end before the start values are read, or two moves would pull at the
    // same camera.
    _move.Kill();
    vec3 from = Transform().LocalPosition();
    // A view distance of -12 becomes -10 until all slots are active.
    vec3 to(0, view.Height, view.Distance + (isAllActive ? 0 : kTravellerStep));
    float fromAngle = Transform().LocalEulerAngles().x;
    float fromField = Object().Get<Camera>()->FieldOfView;
    // The view is captured by reference and read throughout the move, so it must stay a part of
    // the lasting layout, not a local copy.
    auto apply = [this, from, to, fromAngle, fromField, &view](float t) {
        Transform().SetLocalPosition(glm::mix(from, to, t));
        Transform().SetLocalEulerAngles({glm::mix(fromAngle, view.Angle, t), 0, 0});
        Object().Get<Camera>()->FieldOfView = glm::mix(fromField, view.FieldOfView, t);
    };
    if (seconds <= 0)
        apply(1);
    else
        _move = Tween::Drive(*this, seconds, apply).Ease(Ease::OutQuad);
}

}  // namespace game
