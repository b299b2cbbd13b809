#pragma once

#include <vector>

#include "engine/GameObject.h"
#include "engine/render/Renderer.h"

namespace engine {

/// A full table with controls above and below it, to look at and to measure drawing.
class DemoTable : public Overlay {
public:
    /// Each slot gets a stack of that many coins.
    explicit DemoTable(int coinsPerSlot);
    void Paint(Painter& painter) override;

    std::vector<Ref<GameObject>> coins;
};

}  // namespace engine
