/*
 * Lays wooden covers over places of an opened slot and lets merges wear them down. The slot's
 * SlotWoodList holds the hits left that count, _covers holds the objects with the hits shown at
 * the same indexes, and _covered lists the places of all covers in a row. A merge lowers the
 * counted number at once, and the crusher lowers the shown one when it lands. When that reaches 0,
 * BreakTopCover hands the places back to the slot.
 */
#include "table/board/slots/SlotWood.h"

#include <algorithm>
#include <tuple>

#include "core/events/GameEvents.h"
#include "table/board/SlotController.h"
#include "table/board/TableManager.h"
#include "table/board/look/BoardTemplates.h"
#include "table/board/slots/SlotOpened.h"
#include "table/board/slots/SlotPlacePoint.h"
#include "table/board/slots/SlotSystem.h"
#include "table/board/slots/WoodBase.h"
#include "table/board/slots/WoodCrusherMovement.h"

namespace game {

void SlotWood::OnEnabled() { Subscribe(EventTypes::MERGE, this, &SlotWood::OnMergeWood); }

void SlotWood::OnDisabled() { Unsubscribe(EventTypes::MERGE, this, &SlotWood::OnMergeWood); }

void SlotWood::CreateWoodSlots(SlotOpened& slotOpened, std::vector<SlotWoodData> slotWoodList) {
    _slot = &slotOpened;
    _covered.clear();
    _covers.clear();
    // The parameter is a copy, so a caller may pass this very list without losing its data here.
    slotOpened.SlotWoodList.clear();
    for (const SlotWoodData& data : slotWoodList)
        if (data.DamageCount > 0) AddCover(data);  // else the game was ended while it broke
    slotOpened.OnSlotSave();
}

void SlotWood::UpdateWoodList(SlotOpened& slotOpened, std::vector<SlotWoodData> slotWoodList) {
    if (slotOpened.SlotWoodList.empty()) {
        CreateWoodSlots(slotOpened, std::move(slotWoodList));
        return;
    }
    // Entries are matched by position, from the bottom up. Those beyond the end of the slot's list
    // have no cover now and get a new one.
    for (std::size_t i = 0; i < slotWoodList.size(); ++i) {
        if (i >= slotOpened.SlotWoodList.size()) {
            AddCover(slotWoodList[i]);
            continue;
        }
        SlotWoodData& own = slotOpened.SlotWoodList[i];
        if (own.WoodPlacesCount != slotWoodList[i].WoodPlacesCount || own.DamageCount == slotWoodList[i].DamageCount)
            continue;
        // Both numbers are set together. If 3 were shown and 2 counted because of a crusher in
        // flight, going back to 3 makes them equal, and TakeDamage then ignores that landing.
        own.DamageCount = slotWoodList[i].DamageCount;
        _covers[i]->UpdateWoodDamage(own.DamageCount);
    }
    slotOpened.OnSlotSave();
}

// Adds to all three lists, so that they stay in step. The places are looked up while they still
// belong to the slot; RemoveSlot then takes them out, and no coin can be put there.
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

void SlotWood::OnMergeWood(const MergeEventParameters* parameters) {
    if (!parameters || !_slot) return;
    const SlotController& slots = *TableManager::GetSlotsInPlay();
    const SlotSystem* merging = slots.GetSlotSystemByGivenIndex(parameters->SlotIndex);
    if (!merging) return;

    const vec3 from = merging->Transform().Position();
    std::vector<CoveredSlot> covered;
    SlotWood* speaker = nullptr;
    for (SlotSystem* slot : slots.GetAllOpenedSlots()) {
        SlotOpened& opened = *slot->GetSlotOpened();
        if (opened.SlotWoodList.empty()) continue;
        // Chosen before the test for a cover that can be hit, so a slot whose covers are all down
        // to 0 can still speak for the others.
        if (!speaker) speaker = opened.SlotWood.Get();
        if (opened.SlotWood->FindWholeCover())
            covered.push_back({opened.SlotIndex, glm::distance(from, slot->Transform().Position())});
    }
    // All covered slots hear of the merge, and one of them answers: each hit changes what the next one would find.
    if (speaker != this || covered.empty()) return;
    slots.GetSlotSystemByGivenIndex(FindCrushedSlot(covered))->GetSlotOpened()->SlotWood->SendCrusher(from);
}

// Searches from the end, where the top cover is. With counts {2, 1, 0} it finds the 1: the last
// cover has no hits left and only waits to break.
SlotWoodData* SlotWood::FindWholeCover() const {
    auto cover = std::find_if(_slot->SlotWoodList.rbegin(), _slot->SlotWoodList.rend(),
                              [](const SlotWoodData& data) { return data.DamageCount > 0; });
    return cover == _slot->SlotWoodList.rend() ? nullptr : &*cover;
}

void SlotWood::SendCrusher(vec3 from) {
    // Needs a cover that can still be hit. OnMergeWood lists only slots that have one.
    --FindWholeCover()->DamageCount;
    _slot->OnSlotSave();
    GameObject& crusher = CreateWoodCrusher();
    crusher.Transform().SetPosition(from + kCrusherOffset);
    crusher.Get<WoodCrusherMovement>()->FlyTo(*this);
}

// A cover takes a landing only while it shows more than is counted. With {2, 2} shown and {1, 0}
// counted, three crushers are under way: two bring the top cover to 0, and the third finds it done
// and lowers the one below to 1.
void SlotWood::TakeDamage() {
    for (std::size_t i = _covers.size(); i-- > 0;) {
        WoodBase& cover = *_covers[i];
        // Taking the move back also took back its hit.
        if (cover.ShownDamage() <= _slot->SlotWoodList[i].DamageCount) continue;
        cover.UpdateWoodDamage(cover.ShownDamage() - 1);
        if (cover.ShownDamage() == 0) CallLater(0.3f, [this] { BreakTopCover(); });
        return;
    }
}

void SlotWood::BreakTopCover() {
    // In the delay before this call the cover may have got its hits back through UpdateWoodList;
    // then it stays.
    if (_covers.empty() || _covers.back()->ShownDamage() > 0) return;
    // The places of the top cover are the last ones in _covered. With covers of 3 and 2 places it
    // holds 5, and the last 2 go back to the slot.
    auto count = std::min<std::size_t>(_slot->SlotWoodList.back().WoodPlacesCount, _covered.size());
    for (; count > 0; --count) {
        _slot->AddNewSlot(_covered.back().Get(), true);
        _covered.pop_back();
    }
    _covers.back()->Object().Destroy(0.1f);
    // Both lists lose their last entry together, as TakeDamage uses one index for both.
    _covers.pop_back();
    _slot->SlotWoodList.pop_back();
    CallLater(0.5f, [this] { _slot->SlideAllCoinsToBack(); });
}

// Tuples compare the distance first and the index second: of slot 4 at 2.0, slot 1 at 2.0 and slot
// 3 at 5.0, slot 1 is chosen.
int FindCrushedSlot(const std::vector<CoveredSlot>& slots) {
    auto nearest = std::ranges::min_element(
        slots, {}, [](const CoveredSlot& slot) { return std::tuple(slot.distance, slot.index); });
    return nearest == slots.end() ? -1 : nearest->index;
}

}  // namespace game
