#pragma once

#include "core/Engine.h"

namespace game {

/// Decides, whenever its object is shown, whether a piece of it shows too.
class ShownIf : public Component {
public:
    ShownIf(Ref<GameObject> piece, bool (*rule)()) : _piece(piece), _rule(rule) {}
    void OnEnabled() override { _piece->SetActive(_rule()); }

private:
    Ref<GameObject> _piece;
    bool (*_rule)();
};

}  // namespace game
