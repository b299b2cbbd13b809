#pragma once

#include <string>

#include "engine/Component.h"
#include "engine/Listed.h"
#include "engine/render/Painter.h"

namespace engine {

/// Something flat that stands in the world, painted in its object's x-y plane and seen from -z. Turned by (90, 0, 0) it
/// lies on the table and reads from the player's side.
class WorldSign : public Component, public Listed<WorldSign> {
public:
    virtual void Paint(Painter& painter) = 0;
    /// Hidden by things in front of it.
    bool IsCovered = true;
    float Alpha = 1;
};

/// Centred text in the player's language; line feeds make lines.
class WorldText : public WorldSign {
public:
    WorldText() { Style.size = 0.5f; }
    explicit WorldText(std::string text, float size = 0.5f) : Text(std::move(text)) { Style.size = size; }
    void Paint(Painter& painter) override;

    std::string Text;
    float MaxWidth = 1000;  ///< longer lines make the letters smaller
    TextStyle Style;
};

class WorldIcon : public WorldSign {
public:
    WorldIcon() = default;
    explicit WorldIcon(std::string name, float size = 1) : Name(std::move(name)), Size(size) {}
    void Paint(Painter& painter) override;

    std::string Name;
    float Size = 1;
    vec4 Tint{1};
};

}  // namespace engine
