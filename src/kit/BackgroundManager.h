#pragma once

#include <string>
#include <vector>

#include "core/Engine.h"
#include "engine/render/MeshRenderer.h"

namespace game {

/// Gives each table its background, and keeps the player's choices of colours.
class BackgroundManager : public Singleton<BackgroundManager> {
public:
    enum class BackgroundColorType { Blue, Purple, Pink, Brown, Green, Gray };

    void OnCreated() override;

    /// The tables take these in turn.
    const Material& GetBackgroundSprite() const;
    /// Moves the choice with that index on to the next colour.
    void ChangeButtonColor(int index);
    std::string GetColorNameByIndex(int index) const;

private:
    std::vector<Material> _backgroundMaterials;
};

}  // namespace game
