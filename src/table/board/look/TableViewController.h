#pragma once

#include "core/Engine.h"

namespace game {

struct GameStateChangedEParams;

/// Stands the camera so that all visible slots of the table fill the screen. It belongs on the camera itself, below the object
/// that travels from table to table.
class TableViewController : public Singleton<TableViewController> {
public:
    void OnEnabled() override;
    void OnDisabled() override;

    /// Moves there from where it stands.
    void LookAtTable(float seconds);

private:
    void OnTableBuilt() { LookAtTable(0); }
    void OnTableChanged() { LookAtTable(1); }
    void OnGameStateChanged(const GameStateChangedEParams& change);

    Tween _move;
};

}  // namespace game
