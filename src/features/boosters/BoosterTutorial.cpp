/*
 * Runs the panel that introduces a booster. Opening it pauses the challenge level, announces the
 * unlock and holds the claim button back for a second; claiming flies the icon to the booster's
 * button, closes the panel and makes that button pulse. Closing resumes the level.
 */
#include "features/boosters/BoosterTutorial.h"

#include "core/events/FeatureEvents.h"
#include "features/boosters/BoosterButtonBase.h"
#include "features/challenge/ChallengeModeGamePlayManager.h"
#include "table/flow/BoosterMenuUI.h"

namespace game {

void BoosterTutorialBase::OnEnabled() {
    OnlyOnceClickedClaimButton = false;
    // The last claim left the icon at the button, so it returns to the place noted in OnCreated.
    ClaimVirtualIcon->Rect().SetAnchoredPosition(_iconPlace);
    Raise(EventTypesChallengeMode::CHALLENGE_LEVEL_PAUSED);
    StartSteps(ShowClaimButtonLater());
    Raise(EventTypesBooster::BOOSTER_UNLOCKED, BoosterUnlockedEParams{_type});
    QueuedPanel::OnEnabled();
}

void BoosterTutorialBase::OnClosing() {
    // A restart takes both away, in any order.
    if (auto* challenge = ChallengeModeGamePlayManager::Instance()) challenge->ResumeLevel();
    QueuedPanel::OnClosing();
}

StepSequence BoosterTutorialBase::ShowClaimButtonLater() {
    claimButton->SetActive(false);
    co_await Seconds(1);
    claimButton->SetActive(true);
}

void BoosterTutorialBase::Claim() {
    if (std::exchange(OnlyOnceClickedClaimButton, true)) return;
    GameObject* target = ClaimTarget();
    // Without a button to fly to, the claim finishes at once.
    if (!target) return OnClaimed();
    Tween::MoveTo(ClaimVirtualIcon->Transform(), target->Transform().Position(), 0.3f).OnComplete([this] {
        OnClaimed();
    });
}

GameObject* BoosterTutorialBase::ClaimTarget() const {
    const auto* menu = BoosterMenuUI::Instance();
    const auto* button = menu ? menu->FindButton(_type) : nullptr;
    return button ? &button->Object() : nullptr;
}

void BoosterTutorialBase::OnClaimed() {
    ChangeActivation(false);
    // Looked up again, as the button may have gone during the flight.
    if (GameObject* button = ClaimTarget()) button->Get<PulsingButton>()->IndicateBooster(1);
}

}  // namespace game
