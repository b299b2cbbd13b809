#pragma once

#include "core/Saved.h"

namespace game {

struct GameStateChangedEParams;
struct LevelUpEParams;

/// Decides when the player is invited to a tournament, and what its button opens.
class ZazEzuzOfferController : public Singleton<ZazEzuzOfferController> {
public:
    /// Whether it's time for another tournament.
    bool CanOfferNewZazEzuzRace() const;
    static void OfferZazEzuzPlay();
    static void OnZazEzuzButtonClicked();
    /// Whether the player has come far enough.
    static bool IsUnlocked();

    void OnEnabled() override;
    void OnDisabled() override;
    void OnFirstFrame() override;

private:
    void OnLevelUp(const LevelUpEParams* reached);
    void OnGameStateChanged(const GameStateChangedEParams* change);
    void OfferZazEzuzStart();

    Saved<bool> _wasOffered{"ZazEzuzEndless_Offered"};
    Saved<int> _offerCount{"ZazEzuzEndless_ZAZEZUZ_OFFERCOUNT"};
};

}  // namespace game
