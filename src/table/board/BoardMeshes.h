#pragma once

#include "engine/render/Mesh.h"

namespace game {

using engine::MeshPtr;

/// The shapes of the board. Each is built once and shared.
struct BoardMeshes {
    static MeshPtr Coin();  ///< both sides alike
    static MeshPtr RainbowCoin();
    static MeshPtr Key();
    static MeshPtr Lock();
    static MeshPtr Bomb();
    static MeshPtr Chain();  ///< one link
    static MeshPtr IcePiece();
    static MeshPtr Rope(int coinCount);
    static MeshPtr WoodCover(int places);
    static MeshPtr WoodCrusher();
    static MeshPtr Hammer();  ///< swings around the end of its shaft, the head to the left

    static MeshPtr TableTop(int rows);
    static MeshPtr Tray();
    static MeshPtr ClosedSlot();
    static MeshPtr SlotOutline();
};

}  // namespace game
