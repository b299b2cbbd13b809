#pragma once

#include <string>
#include <vector>

#include "core/Engine.h"

namespace game {

/// One tile of a grid level. Its models stand ready below it; the tile shows those of its kind.
class Tiles : public Component {
public:
    enum class TileTypes { Inside, Outside, Car, Obstacle, Exit };
    enum class CarColors { Blue, Red, Purple, Orange };

    /// That of collisions, apart from the board's.
    static constexpr int Layer = 20;

    TileTypes TileType = TileTypes::Inside;
    CarColors CarColor = CarColors::Blue;
    bool HasLocked = false;

    Ref<GameObject> InsideTileModel, OutsideTileModel, ExitTileModel, Lock, Obstacles;
    std::vector<Ref<GameObject>> Cars;  ///< by colour

    /// Such as "2,1,0": kind, colour, lock.
    std::string CreateCodeName() const;
    /// An unreadable one gives a plain inner tile.
    void SetTileByCodeName(const std::string& codeName);
    void SetTile();
    /// Cars come in all their colours before the next kind.
    void NextKind();
    /// Back to a plain inner tile.
    void ClearTile();

private:
    void ClearForSet();
};

}  // namespace game
