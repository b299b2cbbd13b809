#pragma once

#include "core/Engine.h"

namespace game {

/// A shade that covers its siblings, all but one.
class Spotlight : public Component {
public:
    Ref<GameObject> lit;

    void OnEnabled() override {
        std::size_t last = Object().Parent()->Children().size() - 1;
        Object().SetSiblingIndex(last);
        lit->SetSiblingIndex(last);
    }
};

}  // namespace game
