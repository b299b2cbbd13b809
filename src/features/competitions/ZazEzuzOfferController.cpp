/*
 * Decides when the tournament's panels are offered. The first start offer waits for a checkpoint
 * at or above the activation stage; once it has been shown, later ones can also come at the first
 * frame or on returning to the main menu. The home button chooses its panel from the tournament's
 * state instead.
 */
#include "features/competitions/ZazEzuzOfferController.h"

#include "core/CurrentGame.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/events/FeatureEvents.h"
#include "core/events/GameEvents.h"
#include "core/remote/RemoteConfigData.h"
#include "features/competitions/HomeOffer.h"
#include "features/competitions/ZazEzuzController.h"
#include "features/competitions/ZazEzuzPlayPanelUIController.h"
#include "features/competitions/ZazEzuzRaceCompletedUIController.h"
#include "features/competitions/ZazEzuzStartPanelUIController.h"
#include "kit/UIShowController.h"

namespace game {

namespace {

constexpr int kTournamentPriority = 3;

}  // namespace

bool ZazEzuzOfferController::IsUnlocked() {
    return GetSetPlayerDataValues::GetCheckPointRealStage() >= Remote().ZazEzuzSetup.ActivationCheckPoint;
}

// Covers repeated offers only: _wasOffered must already be set, which happens when the start panel
// is shown. The first offer has its own condition in OnLevelUp.
bool ZazEzuzOfferController::CanOfferNewZazEzuzRace() const {
    const ZazEzuzController& tournament = *ZazEzuzController::Instance();
    return Remote().ZazEzuzSetup.Active && !tournament.SessionActive && tournament.NextStartTime.Get() <= Time::Now() &&
           _wasOffered;
}

void ZazEzuzOfferController::OnEnabled() {
    Subscribe(EventTypes::LEVEL_UP, this, &ZazEzuzOfferController::OnLevelUp);
    Subscribe(EventTypes::GAME_STATE_CHANGED, this, &ZazEzuzOfferController::OnGameStateChanged);
}

void ZazEzuzOfferController::OnDisabled() {
    Unsubscribe(EventTypes::LEVEL_UP, this, &ZazEzuzOfferController::OnLevelUp);
    Unsubscribe(EventTypes::GAME_STATE_CHANGED, this, &ZazEzuzOfferController::OnGameStateChanged);
}

void ZazEzuzOfferController::OnFirstFrame() {
    if (CanOfferNewZazEzuzRace()) OfferZazEzuzStart();
}

void ZazEzuzOfferController::OnLevelUp(const LevelUpEParams* reached) {
    if (!Remote().ZazEzuzSetup.Active || !reached || !reached->IsRealCheckPoint) return;
    // Uses at least rather than equal, so a player who is already past the activation stage still
    // gets the first offer at the next real checkpoint.
    const bool isFirst = !_wasOffered && reached->CheckPointRealStage >= Remote().ZazEzuzSetup.ActivationCheckPoint;
    if (isFirst || CanOfferNewZazEzuzRace()) OfferZazEzuzStart();
}

void ZazEzuzOfferController::OnGameStateChanged(const GameStateChangedEParams* change) {
    // Only arriving from another state counts; a change from the main menu to itself brings no
    // offer.
    if (!change || change->GameState != GameStates::MAIN_MENU || change->PreviousGameState == GameStates::MAIN_MENU)
        return;
    if (CanOfferNewZazEzuzRace()) OfferZazEzuzStart();
}

void ZazEzuzOfferController::OfferZazEzuzStart() {
    Tween::DelayedCall(1, [this] {
        // The player may have started one himself in the meantime.
        if (ZazEzuzController::IsZazEzuzSessionActive()) return;
        auto* panel = ZazEzuzStartPanelUIController::Instance();
        // Counted when the panel is shown, not when it is queued, so an offer that never appears
        // leaves _wasOffered and the count alone.
        panel->OnShowAction = [this] {
            _wasOffered = true;
            ++_offerCount;
            Raise(EventTypesZazEzuz::ZazEzuzOffered, ZazEzuzOfferedEParams{_offerCount.Get()});
        };
        OfferAtHome(panel, kTournamentPriority);
    }).BelongsTo(*this);
}

void ZazEzuzOfferController::OfferZazEzuzPlay() {
    UIShowController::Instance()->AddOffer(ZazEzuzPlayPanelUIController::Instance(), kTournamentPriority, true,
                                           {GameStates::MAIN_MENU});
}

void ZazEzuzOfferController::OnZazEzuzButtonClicked() {
    // Asked first, because a tournament whose time is up still has an active session and would
    // otherwise lead to the play panel.
    if (ZazEzuzController::Instance()->HasZazEzuzCompleted())
        UIShowController::Instance()->AddOffer(ZazEzuzRaceCompletedUIController::Instance(), 1, true,
                                               {GameStates::MAIN_MENU});
    else if (ZazEzuzController::IsZazEzuzSessionActive())
        OfferZazEzuzPlay();
    else
        UIShowController::Instance()->AddOffer(ZazEzuzStartPanelUIController::Instance(), kTournamentPriority, true,
                                               {GameStates::MAIN_MENU});
}

}  // namespace game
