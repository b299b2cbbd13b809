#pragma once

#include <optional>
#include <string>

#include "core/PoolingManager.h"
#include "table/board/SlotInterfaces.h"

namespace game {

class CoinBase;
class PulsingButton;
class TableController;
class WoodBase;

// The 3D things of the board. Each call makes one, complete with its components, ready to be placed.

/// A table with 15 slot positions (all inactive), its `SlotController` and `TableController` wired.
TableController& CreateTable(const std::string& name, vec3 position);
/// Makes a rentable slot's offer the button of the rent booster. The scene tells how.
inline PulsingButton& (*AddRentBoosterButton)(GameObject& offer) = nullptr;

/// A coin of that kind, whose value, place and group are for the caller to set.
CoinBase& CreateCoin(CoinUsageType kind);
/// The pool that keeps coins of that kind; none for those that are made anew each time.
std::optional<PoolingItemTypes> PoolOfCoin(CoinUsageType kind);

GameObject& CreateQuestionMark();
/// What decorates a group stands at the far edge of its top coin, here seen from that coin's place: the number stays free, and
/// coins on top hide neither.
constexpr vec3 kIconPlace{0.45f, 0.06f, 0.47f};
GameObject& CreateBombIcon();
GameObject& CreateLockIcon();
GameObject& CreateIceCover(int coinCount);
/// Null for groups that no rope fits (1 coin, or more than 10).
GameObject* CreateRope(int coinCount);
/// A cover over neighbouring places, below `parent`.
WoodBase& CreateWoodCover(GameObject& parent, const PointList& places);
GameObject& CreateWoodCrusher();

}  // namespace game
