#pragma once

#include "core/Engine.h"

namespace game {

/// The way to the player's choice about his data, where the law asks for one.
class GDPRController : public Component {
public:
    Ref<GameObject> GDPRButton;

    void OnEnabled() override;

    static void GetGDPR();
    // While the player chooses, nothing but rewarded videos shows.
    static void OnPopupOpened();
    static void OnPopupClosed();
};

}  // namespace game
