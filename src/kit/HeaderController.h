#pragma once

#include "core/Engine.h"

namespace engine {
class Button;
}

namespace game {

/// Arranges the top of the gameplay screen by the remote header switch, and locks the way out while the table is busy.
class HeaderController : public Component {
public:
    Ref<GameObject> header;
    Ref<GameObject> restartButton;
    Ref<Button> exitButtonInHeader;

    void OnEnabled() override;
    void OnFirstFrame() override;
    void OnDisabled() override;

    void SetExitButtonInHeader(bool value);
    void InteractionExitButtonInHeader(bool value);

private:
    template <class Visit>
    void ForEachSubscription(Visit visit);
    void Lock();
    void Unlock() { InteractionExitButtonInHeader(true); }
    void UnlockAfterMerge();
};

}  // namespace game
