/*
 * Supplies default save and tap methods that throw std::logic_error, so a variant must override
 * each one that gets called on it, and looks up the slot system among its parents.
 */
#include "table/board/slots/SlotBase.h"

#include <stdexcept>

#include "table/board/slots/SlotSystem.h"

namespace game {

namespace {
[[noreturn]] void NotImplemented() { throw std::logic_error("not implemented by this kind of slot"); }
}  // namespace

void SlotBase::OnSlotSave() { NotImplemented(); }
void SlotBase::ClickOnSlot() { NotImplemented(); }
bool SlotBase::GetIsClickable() const { NotImplemented(); }
void SlotBase::SetIsClickable(bool) { NotImplemented(); }

SlotSystem* SlotBase::GetAttachedSlotSystem() const { return Object().GetInParent<SlotSystem>(); }

}  // namespace game
