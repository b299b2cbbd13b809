#pragma once

#include "core/Engine.h"
#include "table/flow/ResourcePanelUI.h"

namespace game {

/// A shade that covers its siblings, all but one, and the player's money and hearts.
class Spotlight : public Component {
public:
    Ref<GameObject> lit;

    void OnEnabled() override {
        std::size_t last = Object().Parent()->Children().size() - 1;
        Object().SetSiblingIndex(last);
        lit->SetSiblingIndex(last);
        ShadeResources(true);
    }
    void OnDisabled() override { ShadeResources(false); }

private:
    static void ShadeResources(bool value) {
        if (auto* resources = ResourcePanelUI::Instance()) resources->SetShaded(value);
    }
};

}  // namespace game
