#include "table/board/InputManager.h"

#include "core/GameStateManager.h"
#include "core/events/GameEvents.h"
#include "engine/Input.h"
#include "engine/physics/Collider.h"
#include "engine/render/Camera.h"
#include "engine/ui/Canvas.h"
#include "features/challenge/ChallengeModeGamePlayManager.h"
#include "features/tutorial/TutorialController.h"
#include "reports/ads/AdsController.h"
#include "table/board/BoardLayers.h"
#include "table/board/SlotInterfaces.h"

namespace game {

namespace {

constexpr float kRayLength = 100;

using Section = TutorialSectionType;

bool TakesTaps() {
    const auto* state = GameStateManager::Instance();
    if (state->CheckGameState(GameStates::TABLE_CHANGING)) return false;
    if (!state->CheckGameState(GameStates::CHALLENGE_MODE)) return true;
    const auto* challenge = ChallengeModeGamePlayManager::Instance();
    return challenge && challenge->challengeLevelState == ChallengeLevelStates::Playing;
}

GameObject* SlotUnderPointer() {
    const Camera* camera = Camera::Main();
    if (!camera) return nullptr;
    const Ray ray = camera->ScreenToRay(Input::Pointer());
    for (BoardLayer layer : {SlotOpenedLayer, SlotLockedLayer, SlotRentableLayer, SlotInactiveLayer})
        if (RayHit hit = Raycast(ray.origin, ray.direction, kRayLength, LayerMask(layer))) return hit.object;
    return nullptr;
}

}  // namespace

void InputManager::OnFrame() {
    if (Input::WentDown() && TakesTaps()) Tap();
}

bool InputManager::IsPointerOverUIObject() const { return Canvas::PointerIsOverUI(Input::Pointer()); }

void InputManager::Tap() {
    Raise(EventTypes::TOUCH_SCREEN_EVENT);
    Raise(AudioEnum::PlayClickSound);
    if (!TapSlot()) return;
    if (auto* ads = AdsController::Instance(); ads && ads->MouseButtonDownAction) ads->MouseButtonDownAction();
}

bool InputManager::TapSlot() {
    const auto& tutorial = *TutorialController::Instance();
    const bool isOverUI = IsPointerOverUIObject();
    GameObject* object = SlotUnderPointer();
    if (!object) {
        if (!isOverUI && !tutorial.IsCurrentStateValid({Section::TutorialSectionMovementToClick}))
            Raise(EventTypes::CANCEL_HOLD, CancelHoldEventParameters{0});
        return true;
    }

    auto* slot = object->GetInParent<IClickSlot>();
    if (object->Layer == SlotInactiveLayer) {
        if (slot && tutorial.IsCurrentStateValid(
                        {Section::TutorialSectionComplete, Section::TutorialSectionMovementFromClick,
                         Section::TutorialSectionMovementToClick, Section::TutorialSectionDealComplete}))
            slot->ClickOnSlot();
        return true;
    }
    if (isOverUI || !slot) return true;
    if (object->Layer == SlotLockedLayer) {
        if (tutorial.IsCurrentStateValid({Section::TutorialSectionComplete, Section::TutorialSectionOpenSlot,
                                          Section::TutorialSectionDealComplete}))
            slot->ClickOnSlot();
        return true;
    }
    if (tutorial.IsOpenSlot6ForcedActive()) return false;
    if (object->Layer == SlotOpenedLayer)
        TapOpenedSlot(*slot);
    else if (tutorial.IsCurrentStateValid({Section::TutorialSectionComplete, Section::TutorialSectionDealComplete,
                                           Section::TutorialSectionOpenSlot}))
        slot->ClickOnSlot();
    return true;
}

void InputManager::TapOpenedSlot(IClickSlot& slot) {
    const auto& tutorial = *TutorialController::Instance();
    const bool isTutorialSlot = slot.GetClickedSlotIndex() == tutorial.GetActiveSlotIndex();
    if (tutorial.IsCurrentStateValid({Section::TutorialSectionMovementFromClick})) {
        if (isTutorialSlot) slot.ClickOnSlot();
    } else if (tutorial.IsCurrentStateValid({Section::TutorialSectionMovementToClick})) {
        if (isTutorialSlot) return slot.ClickOnSlot();
        Raise(EventTypes::DROP_COINS, DropCoinsEventParameters{slot.GetClickedSlotIndex(), false});
        Raise(EventTypes::CANCEL_HOLD, CancelHoldEventParameters{0});
    } else if (tutorial.IsCurrentStateValid({Section::TutorialSectionComplete, Section::TutorialSectionDealComplete})) {
        slot.ClickOnSlot();
    }
}

}  // namespace game
