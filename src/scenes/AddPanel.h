#pragma once

#include "core/Engine.h"

namespace game {

/// A hidden panel, dressed by `build(panel)`.
template <class Panel, class Build>
GameObject& AddPanel(GameObject& canvas, const char* name, Build build) {
    return GameObject::CreateUI(name, &canvas, [&](GameObject& object) {
        object.SetActive(false);
        build(object.Add<Panel>());
    });
}

}  // namespace game
