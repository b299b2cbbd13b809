#pragma once

// The game scene's share of what reaches the player from outside.
namespace game {

void AddAdvertising();
void AddNotifications();

}  // namespace game
