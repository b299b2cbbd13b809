#pragma once

#include "core/Engine.h"

namespace game {

/// Moves the checkpoint bar to another place while a piece of the screen lies under a notch, or while the targets above
/// the bar are switched off.
class SafeAreaChecker : public Component {
public:
    Ref<GameObject> safeAreaReferenceObject;
    Ref<GameObject> checkpointBar;
    Ref<GameObject> checkpointBarSafedPosition;
    Ref<GameObject> checkpointBarTargetPassivePosition;

    void OnFrame() override;

private:
    bool IsOutside() const;
};

}  // namespace game
