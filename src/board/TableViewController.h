#pragma once

#include "core/Engine.h"

namespace game {

/// Stands the camera so that all visible slots of the table fill the screen. It belongs on the camera itself, below the object
/// that travels from table to table.
class TableViewController : public Component {
public:
    void OnEnabled() override;
    void OnDisabled() override;

private:
    void OnTableBuilt() { LookAtTable(0); }
    void OnTableChanged() { LookAtTable(1); }
    void LookAtTable(float seconds);

    Tween _move;
};

}  // namespace game
