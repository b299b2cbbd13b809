#pragma once

#include <vector>

#include "core/EventTypes.h"
#include "kit/QueuedPanel.h"

namespace game {

/// Base of the tournament's panels: they report their opening and closing, and their pieces pop in one after the other.
class ZazEzuzPanelBase : public QueuedPanel {
public:
    ZazEzuzPanelBase(std::string name, EventTypesZazEzuz opened, EventTypesZazEzuz closed)
        : QueuedPanel(std::move(name)), _opened(opened), _closed(closed) {}

    /// The buttons come last.
    std::vector<Ref<GameObject>> items;

    void OnEnabled() override;
    void OnDisabled() override;

private:
    StepSequence ShowItems();

    EventTypesZazEzuz _opened, _closed;
};

}  // namespace game
