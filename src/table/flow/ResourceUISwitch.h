#pragma once

#include "core/Engine.h"
#include "engine/render/Painter.h"

namespace game {

/// The ground of a resource: one shape on a screen with a header, the other without.
class ResourceUISwitch : public Component {
public:
    ResourceUISwitch(const BoxStyle& withHeader, const BoxStyle& withoutHeader)
        : _withHeader(withHeader), _withoutHeader(withoutHeader) {}

    void OnFirstFrame() override;

private:
    BoxStyle _withHeader, _withoutHeader;
};

}  // namespace game
