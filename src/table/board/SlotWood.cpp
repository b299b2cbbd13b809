/*
 * Lays wooden covers over free places of a slot and breaks them as merges wear them down. A merge
 * sends a crusher to one covered slot; TakeDamage lowers the count of the last cover, and at zero
 * BreakTopCover and GivePlacesBack return its places. The slot's SlotWoodList and `_covers` run in
 * the same order, and `_covered` holds the places of all covers in a row, so covers are added and
 * removed at the end only.
 */
#include "table/board/SlotWood.h"

#include <algorithm>
#include <tuple>

#include "core/events/GameEvents.h"
#include "table/board/BoardTemplates.h"
#include "table/board/SlotController.h"
#include "table/board/SlotOpened.h"
#include "table/board/SlotPlacePoint.h"
#include "table/board/SlotSystem.h"
#include "table/board/TableManager.h"
#include "table/board/WoodBase.h"
#include "table/board/WoodCrusherMovement.h"

namespace game {

void SlotWood::OnEnabled() { Subscribe(EventTypes::MERGE, this, &SlotWood::OnMergeWood); }

void SlotWood::OnDisabled() { Unsubscribe(EventTypes::MERGE, this, &SlotWood::OnMergeWood); }

// Forgets the former covers without destroying their objects, and saves once after all are laid.
void SlotWood::CreateWoodSlots(SlotOpened& slotOpened, std::vector<SlotWoodData> slotWoodList) {
    _slot = &slotOpened;
    _covered.clear();
    _covers.clear();
    slotOpened.SlotWoodList.clear();
    for (const SlotWoodData& data : slotWoodList) AddCover(data);
    slotOpened.OnSlotSave();
}

// Compares by position in the list. A cover of 3 places with damage 2 takes over damage 1 from an
// entry that also has 3 places; an entry with another size is ignored, and extra entries become
// new covers.
void SlotWood::UpdateWoodList(SlotOpened& slotOpened, std::vector<SlotWoodData> slotWoodList) {
    if (slotOpened.SlotWoodList.empty()) {
        CreateWoodSlots(slotOpened, std::move(slotWoodList));
        return;
    }
    for (std::size_t i = 0; i < slotWoodList.size(); ++i) {
        if (i >= slotOpened.SlotWoodList.size()) {
            AddCover(slotWoodList[i]);
            continue;
        }
        SlotWoodData& own = slotOpened.SlotWoodList[i];
        if (own.WoodPlacesCount != slotWoodList[i].WoodPlacesCount || own.DamageCount == slotWoodList[i].DamageCount)
            continue;
        own.DamageCount = slotWoodList[i].DamageCount;
        _covers[i]->UpdateWoodDamage(own.DamageCount);
    }
    slotOpened.OnSlotSave();
}

// Needs `_slot`, which CreateWoodSlots sets. Covered places are removed from the slot, so the next
// cover gets others and no coin is placed under the wood.
void SlotWood::AddCover(const SlotWoodData& data) {
    PointList places = _slot->GetEmptySlotPlacePoints(data.WoodPlacesCount, false);
    WoodBase& cover = CreateWoodCover(Object(), places);
    cover.UpdateWoodDamage(data.DamageCount);
    _covers.emplace_back(&cover);
    _slot->SlotWoodList.push_back(data);
    for (const auto& place : places) {
        _covered.push_back(place);
        _slot->RemoveSlot(place.Get());
    }
}

// Each enabled SlotWood hears of the merge and draws up the same list; only the one whose slot is
// chosen goes on, so a single crusher flies.
void SlotWood::OnMergeWood(const MergeEventParameters* parameters) {
    if (!parameters || !_slot || _slot->SlotWoodList.empty()) return;
    const SlotController& slots = *TableManager::GetSlotsInPlay();
    const SlotSystem* merging = slots.GetSlotSystemByGivenIndex(parameters->SlotIndex);
    if (!merging) return;

    vec3 from = merging->Transform().Position();
    std::vector<CoveredSlot> covered;
    for (SlotSystem* slot : slots.GetAllOpenedSlots())
        if (!slot->GetSlotOpened()->SlotWoodList.empty())
            covered.push_back({slot->GetSlotOpened()->SlotIndex, glm::distance(from, slot->Transform().Position())});
    if (FindCrushedSlot(covered) != _slot->SlotIndex) return;

    GameObject& crusher = CreateWoodCrusher();
    crusher.Transform().SetPosition(from + kCrusherOffset);
    crusher.Get<WoodCrusherMovement>()->FlyTo(*this);
}

// A count of 1 drops to 0 and breaks the cover. Further hits during the break still lower that
// count, but `_isBreaking` keeps them from starting a second break, which would remove another
// cover too.
void SlotWood::TakeDamage() {
    if (!_slot || _slot->SlotWoodList.empty()) return;
    int left = --_slot->SlotWoodList.back().DamageCount;
    if (_covers.empty() || !_covers.back()) return;
    _covers.back()->UpdateWoodDamage(left);
    if (left <= 0 && !_isBreaking) BreakTopCover();
}

void SlotWood::BreakTopCover() {
    _isBreaking = true;
    // The cover is captured because GivePlacesBack takes it out of `_covers` before it is
    // destroyed.
    CallLater(0.3f, [this, cover = _covers.back()] {
        GivePlacesBack();
        if (cover) cover->Object().Destroy(0.1f);
    });
}

void SlotWood::GivePlacesBack() {
    _isBreaking = false;
    // The last cover's places are at the end of `_covered`. The smaller number counts, so that the
    // loop never pops from an empty list.
    auto count = std::min<std::size_t>(_slot->SlotWoodList.back().WoodPlacesCount, _covered.size());
    for (; count > 0; --count) {
        _slot->AddNewSlot(_covered.back().Get(), true);
        _covered.pop_back();
    }
    _slot->SlotWoodList.pop_back();
    _covers.pop_back();
    CallLater(0.5f, [this] { _slot->SlideAllCoinsToBack(); });
}

// Equal distances go to the lower index: slots 4 and 1, both 2.0 away, give 1. Without covered
// slots the result is -1.
int FindCrushedSlot(const std::vector<CoveredSlot>& slots) {
    auto nearest = std::ranges::min_element(
        slots, {}, [](const CoveredSlot& slot) { return std::tuple(slot.distance, slot.index); });
    return nearest == slots.end() ? -1 : nearest->index;
}

}  // namespace game
