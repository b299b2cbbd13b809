#pragma once

#include "kit/CanvasPanelBase.h"
#include "kit/IUIShowItem.h"

namespace game {

/// A panel that is offered to the popup queue and leaves it when it closes. Its object belongs below the scene's
/// `PopupCanvas`, which no change of screen hides; a panel that can't be seen would block the queue.
class QueuedPanel : public CanvasPanelBase, public IUIShowItem {
public:
    using CanvasPanelBase::CanvasPanelBase;

    void ShowOffer() override;
    void RemoveOffer() override;

protected:
    void OnClosing() override { RemoveOffer(); }
};

}  // namespace game
