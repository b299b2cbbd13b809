#pragma once

#include "core/Engine.h"
#include "core/Enumerations.h"

namespace game {

/// Restarts the level: takes its cost, rewinds the saved counters and loads the game scene anew. The table build then leads
/// back to the checkpoint or to the start of the table.
class RestartController : public Singleton<RestartController> {
public:
    /// Where the restart was asked.
    game::RestartLocation restartFrom = game::RestartLocation::None;

    RestartType GetRestartType() const;
    /// The restart that the player has confirmed. An interstitial may come first.
    void RestartButtonClicked();
    /// The interstitial is over, or never came.
    void RestartWithInterstitial();
    void Restart();
    /// Pays for a restart that was confirmed before the application ended, if there is one.
    void GoOn();

    /// Notes where a restart is being asked, or that none is asked any more.
    static void SetLocation(game::RestartLocation location);

private:
    void Reload(bool isAfterInterstitial);
    void Pay(bool isAfterInterstitial);
    bool _isConfirmed = false;
};

}  // namespace game
