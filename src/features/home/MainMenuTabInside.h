#pragma once

#include "core/Engine.h"

namespace game {

/// Lets the home tab's content slide in when it shows.
class MainMenuTabInside : public Component {
public:
    Ref<GameObject> mainMenuInsideRect;
    Ease openEase = Ease::OutCubic;
    float easeSpeed = 0.3f;

    void OnEnabled() override;
    void OnDisabled() override { mainMenuTabInsideTween.Kill(); }

private:
    Tween mainMenuTabInsideTween;
};

}  // namespace game
