#pragma once

#include "core/Engine.h"

namespace game {

/// A badge that now and then draws attention to itself.
class NotificationIndicator : public Component {
public:
    void OnEnabled() override;
    void OnDisabled() override;
    void Activation(bool value) { Object().SetActive(value); }

private:
    Tween _tween;
};

}  // namespace game
