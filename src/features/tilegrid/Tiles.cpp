/*
 * Keeps a tile's kind, colour and lock, converts them to and from a short code, and shows the
 * models that fit. Reading a code, stepping to the next kind and clearing all end in SetTile,
 * which hides every model before it shows the right ones.
 */
#include "features/tilegrid/Tiles.h"

#include <cstdio>

namespace game {

std::string Tiles::CreateCodeName() const {
    return std::to_string(static_cast<int>(TileType)) + "," + std::to_string(static_cast<int>(CarColor)) + "," +
           (HasLocked ? "1" : "0");
}

void Tiles::SetTileByCodeName(const std::string& codeName) {
    int type = 0, color = 0, lock = 0;
    // The ranges are checked before the casts: "2,3,1" is a locked orange car, while "2,4,0" has
    // no such colour and "5,0,0" no such kind, so both give a plain tile.
    const bool isReadable = std::sscanf(codeName.c_str(), "%d,%d,%d", &type, &color, &lock) == 3 && type >= 0 &&
                            type <= static_cast<int>(TileTypes::Exit) && color >= 0 &&
                            color <= static_cast<int>(CarColors::Orange);
    if (!isReadable) return ClearTile();
    TileType = static_cast<TileTypes>(type);
    CarColor = static_cast<CarColors>(color);
    HasLocked = lock != 0;
    SetTile();
}

void Tiles::SetTile() {
    ClearForSet();
    const bool isCar = TileType == TileTypes::Car;
    OutsideTileModel->SetActive(TileType == TileTypes::Outside);
    ExitTileModel->SetActive(TileType == TileTypes::Exit);
    // Cars and obstacles stand on the inner tile, so it shows for them too.
    InsideTileModel->SetActive(TileType != TileTypes::Outside && TileType != TileTypes::Exit);
    Obstacles->SetActive(TileType == TileTypes::Obstacle);
    // This runs for other kinds as well, so Cars needs an entry at the colour's index even then,
    // or at() throws.
    Cars.at(static_cast<std::size_t>(CarColor))->SetActive(isCar);
    Lock->SetActive(isCar && HasLocked);
}

void Tiles::NextKind() {
    // A blue car turns red, purple, then orange; the next step makes an obstacle and sets the
    // colour back to blue. The 5 below is the number of kinds, so after Exit comes Inside.
    const bool hasNextColor = TileType == TileTypes::Car && CarColor != CarColors::Orange;
    CarColor = hasNextColor ? static_cast<CarColors>(static_cast<int>(CarColor) + 1) : CarColors::Blue;
    if (!hasNextColor) TileType = static_cast<TileTypes>((static_cast<int>(TileType) + 1) % 5);
    SetTile();
}

void Tiles::ClearForSet() {
    for (const auto& model : {InsideTileModel, OutsideTileModel, ExitTileModel, Lock, Obstacles})
        model->SetActive(false);
    for (const auto& car : Cars) car->SetActive(false);
}

void Tiles::ClearTile() {
    TileType = TileTypes::Inside;
    HasLocked = false;
    SetTile();
}

}  // namespace game
