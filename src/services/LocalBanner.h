#pragma once

#include "engine/render/Renderer.h"

namespace services {

/// A strip at the lower edge of the screen that stands for an advertisement. It takes no taps.
class LocalBanner final : public engine::Overlay {
public:
    bool isShown = false;

    int PaintOrder() const override { return 900; }
    void Paint(engine::Painter& painter) override;
};

}  // namespace services
