/*
 * Once per press, casts a ray from the pointer to the slots and asks the player-action rules
 * whether the slot found may react. Depending on the answer the slot is clicked, held coins are
 * put down, or the tap is dropped. The advertising callback runs last, and only if the tap wasn't
 * refused.
 */
#include "table/board/InputManager.h"

#include "core/GameStateManager.h"
#include "core/events/GameEvents.h"
#include "engine/Input.h"
#include "engine/physics/Collider.h"
#include "engine/render/Camera.h"
#include "engine/ui/Canvas.h"
#include "reports/ads/AdsController.h"
#include "table/board/BoardLayers.h"
#include "table/board/SlotInterfaces.h"
#include "table/flow/PlayerActions.h"

namespace game {

namespace {

constexpr float kRayLength = 100;

PlayerAction TapOn(int layer) {
    switch (layer) {
        case SlotLockedLayer: return PlayerAction::TapLockedSlot;
        case SlotRentableLayer: return PlayerAction::TapRentableSlot;
        case SlotInactiveLayer: return PlayerAction::TapInactiveSlot;
        default: return PlayerAction::TapOpenedSlot;
    }
}

GameObject* SlotUnderPointer() {
    const Camera* camera = Camera::Main();
    if (!camera) return nullptr;
    const Ray ray = camera->ScreenToRay(Input::Pointer());
    // One cast per layer, not one for the nearest hit: an opened slot wins even when a locked one
    // lies closer to the camera.
    for (BoardLayer layer : {SlotOpenedLayer, SlotLockedLayer, SlotRentableLayer, SlotInactiveLayer})
        if (RayHit hit = Raycast(ray.origin, ray.direction, kRayLength, LayerMask(layer))) return hit.object;
    return nullptr;
}

}  // namespace

void InputManager::OnFrame() {
    if (!Input::WentDown() || GameStateManager::Instance()->CheckGameState(GameStates::TABLE_CHANGING)) return;
    if (MayPlayer(PlayerAction::TapTable)) Tap();
}

bool InputManager::IsPointerOverUIObject() const { return Canvas::PointerIsOverUI(Input::Pointer()); }

void InputManager::Tap() {
    // Raised before any slot is looked for, so even a tap that hits nothing stops the pulse of the
    // merge button.
    Raise(EventTypes::TOUCH_SCREEN_EVENT);
    Raise(AudioEnum::PlayClickSound);
    if (!TapSlot()) return;
    if (auto* ads = AdsController::Instance(); ads && ads->MouseButtonDownAction) ads->MouseButtonDownAction();
}

bool InputManager::TapSlot() {
    const bool isOverUI = IsPointerOverUIObject();
    GameObject* object = SlotUnderPointer();
    if (!object) {
        // A tap beside all slots lowers the held coins, unless it was meant for the user
        // interface.
        if (!isOverUI && MayPlayer(PlayerAction::LowerCoins))
            Raise(EventTypes::CANCEL_HOLD, CancelHoldEventParameters{0});
        return true;
    }
    auto* slot = object->GetInParent<IClickSlot>();
    // The user interface shields the slots beneath it, except those on the inactive layer, which
    // take the tap all the same.
    if (!slot || (isOverUI && object->Layer != SlotInactiveLayer)) return true;

    const int index = slot->GetClickedSlotIndex();
    if (MayPlayer(TapOn(object->Layer), index)) {
        slot->ClickOnSlot();
        return true;
    }
    // The slot itself is refused, but the player may still give up the move: the coins are told to
    // drop, then the hold is cancelled. The tap counts as refused even so.
    if (object->Layer == SlotOpenedLayer && MayPlayer(PlayerAction::GiveUpMove)) {
        Raise(EventTypes::DROP_COINS, DropCoinsEventParameters{index, false});
        Raise(EventTypes::CANCEL_HOLD, CancelHoldEventParameters{0});
    }
    return false;
}

}  // namespace game
