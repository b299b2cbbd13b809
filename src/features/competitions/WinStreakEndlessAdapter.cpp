/*
 * Decides whether a win streak is running and passes checkpoints and given-up levels on to
 * WinStreakManager. A real checkpoint is counted first; then OfferWinstreak starts a new streak
 * after a delay, or queues the window again if a gift is waiting. The static questions also serve
 * the buttons and the strip. IsRunning is false without a manager, so code behind a positive
 * answer uses the manager's instance without a test.
 */
#include "features/competitions/WinStreakEndlessAdapter.h"

#include "core/CurrentGame.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/events/GameEvents.h"
#include "core/remote/RemoteConfigData.h"
#include "features/competitions/WinStreakManager.h"
#include "features/competitions/WinStreakUI.h"
#include "kit/UIShowController.h"

namespace game {

namespace {

// The stage matters until the first offer is saved; from then on a lower stage no longer stops the
// streak. A NextStartTime in the future, as set for the pause between streaks, makes this false in
// either case.
bool IsRunning(int firstStage) {
    auto* streak = WinStreakManager::Instance();
    return streak && Remote().WinstreakSystemActive && streak->NextStartTime.Get() <= Time::Now() &&
           (GetSetPlayerDataValues::GetCheckPointRealStage() >= firstStage || Saved<bool>("WinStreakEndless_Offered"));
}

}  // namespace

bool WinStreakEndlessAdapter::WinStreakIsActive() { return IsRunning(Remote().WinStreakOfferLevelIndex); }

bool WinStreakEndlessAdapter::WinStreakIsActiveForLevelComplete() {
    // One stage later than the offer, so the checkpoint that opens the streak isn't its first win.
    // With an offer index of 5, stage 5 makes the offer and stage 6 passes here. Once the offer is
    // saved the stage no longer counts, and FirstEnter and the clock decide.
    if (!IsRunning(Remote().WinStreakOfferLevelIndex + 1)) return false;
    const WinStreakManager& streak = *WinStreakManager::Instance();
    return streak.FirstEnter && !streak.IsTimeOver();
}

int WinStreakEndlessAdapter::GetWinCount() {
    auto* streak = WinStreakManager::Instance();
    return streak ? streak->WinCount.Get() : 0;
}

bool WinStreakEndlessAdapter::CanShowWinstreakForLevelEnd() { return GetWinCount() > 0; }

void WinStreakEndlessAdapter::AddTo(Stakes& stakes) const {
    stakes.hasWinStreak = Remote().WinstreakSystemActive && CanShowWinstreakForLevelEnd();
}

void WinStreakEndlessAdapter::OnLevelFailed() {
    // Once the time is over, giving up costs nothing: the win count stays, and with it the gifts
    // still to be taken.
    if (WinStreakIsActiveForLevelComplete()) WinStreakManager::Instance()->OnLevelFailed();
}

void WinStreakEndlessAdapter::OnEnabled() {
    Subscribe(EventTypes::LEVEL_UP, this, &WinStreakEndlessAdapter::OnLevelComplete);
}

void WinStreakEndlessAdapter::OnDisabled() {
    Unsubscribe(EventTypes::LEVEL_UP, this, &WinStreakEndlessAdapter::OnLevelComplete);
}

// An offer that was queued when the game was closed comes again, and so does a first streak that had no time to begin.
void WinStreakEndlessAdapter::OnFirstFrame() {
    if (WinStreakIsActive() && (!_wasOffered || WinStreakManager::Instance()->FirstEnter)) OfferWinstreak();
    CheckMainMenuButton();
}

void WinStreakEndlessAdapter::OnLevelComplete(const LevelUpEParams* reached) {
    if (!Remote().WinstreakSystemActive || !reached || !reached->IsRealCheckPoint) return;
    // Counted before the offer, so that OfferWinstreak sees a gift earned by this very win.
    if (WinStreakIsActiveForLevelComplete()) WinStreakManager::Instance()->OnLevelComplete();
    OfferWinstreak();
}

void WinStreakEndlessAdapter::OfferWinstreak() {
    if (!WinStreakIsActive()) return;
    const WinStreakManager& streak = *WinStreakManager::Instance();
    // The very first streak starts after three seconds, a later one that hasn't been entered after
    // one. In a streak already entered the clock is left alone, and the window comes back just for
    // a waiting gift.
    if (!_wasOffered)
        StartAfter(3);
    else if (!streak.FirstEnter)
        StartAfter(1);
    else if (streak.GetLastUnClaimedGiftData())
        Tween::DelayedCall(2, [this] { OfferWinStreakUI(); }).BelongsTo(*this);
}

void WinStreakEndlessAdapter::StartAfter(float seconds) {
    Tween::DelayedCall(seconds, [this] {
        // As long as FirstEnter is false, another checkpoint leads here again and gives the streak
        // its full time anew.
        WinStreakManager::Instance()->StartWindow();
        _wasOffered = true;
        OfferWinStreakUI();
        CheckMainMenuButton();
    }).BelongsTo(*this);
}

// The clock was set before this call, so a streak runs even where no window is queued.
void WinStreakEndlessAdapter::OfferWinStreakUI() const {
    // Without a home page, its button is the way in.
    if (!Remote().HomePageActive) return;
    UIShowController::Instance()->AddOffer(WinStreakUI::Instance(), 1, false, {GameStates::MAIN_MENU});
}

void WinStreakEndlessAdapter::CheckMainMenuButton() const {
    // Captures nothing and isn't bound to this component, so the event is raised even if the
    // adapter is disabled meanwhile.
    Tween::DelayedCall(0.1f, [] { Raise(EventTypes::SetWinstreakButtons); });
}

}  // namespace game
