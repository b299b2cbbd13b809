#pragma once

#include "core/Engine.h"

namespace game {

/// The text of a combo merge: it grows, shakes, shrinks and is gone.
class BonusMerge : public Component {
public:
    void OnFirstFrame() override;
    void OnDisabled() override { _startSequenceTween.Kill(); }

private:
    Tween _startSequenceTween;
};

}  // namespace game
