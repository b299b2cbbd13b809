#pragma once

namespace game {

class SlotController;

/// The slots of the table being played; null between tables and outside the game scene.
SlotController* CurrentSlots();

}  // namespace game
