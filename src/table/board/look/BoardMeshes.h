#pragma once

#include "engine/render/Mesh.h"

namespace game {

using engine::MeshPtr;

/// The shapes of the board. Each is built once and shared.
struct BoardMeshes {
    static MeshPtr Coin();  ///< both sides alike
    static MeshPtr RainbowCoin();
    static MeshPtr KeyCoin();
    static MeshPtr Lock();
    static MeshPtr Bomb();
    static constexpr int kChainParts = 3;
    static MeshPtr Chain();  ///< a part of the chain round a coin; each further one is turned on
    static constexpr int kIceShards = 3;
    static MeshPtr IceShard();  ///< a part of the ice over a coin; each further one is turned on
    static MeshPtr IceCube();
    static MeshPtr Rope(int coinCount);
    static MeshPtr WoodCover(int places);
    static MeshPtr WoodCrusher();
    static MeshPtr Hammer();  ///< swings around the end of its shaft, the head to the left

    // In shades of white, as each table has a colour of its own.
    static MeshPtr TableTop(int rows);
    static MeshPtr Tray();
    static MeshPtr ClosedSlot();
    static MeshPtr SlotOutline();
};

}  // namespace game
