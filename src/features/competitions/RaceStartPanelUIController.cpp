/*
 * Offers a race, free or for a video, and starts it or counts the refusal. RaceManager fills the
 * panel through UpdateStartRacePanel when it opens. _isRaceOffered remembers that the offer came
 * by itself; both StartRace and OnClosing take it back, so a started race isn't counted as
 * refused.
 */
#include "features/competitions/RaceStartPanelUIController.h"

#include <algorithm>

#include "core/CurrentGame.h"
#include "core/events/GameEvents.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "features/competitions/RaceManager.h"
#include "features/competitions/RaceTypes.h"
#include "features/rewards/GiftRow.h"

namespace game {

void RaceStartPanelUIController::UpdateStartRacePanel(const std::string& time, bool IsCallFromButton, int target) {
    _isRaceOffered = !IsCallFromButton;
    // From a button, a race is free only if a video has already paid for it.
    const bool isFree = !IsCallFromButton || RaceManager::Instance()->IsNextPaid;
    StartFreeButton->SetActive(isFree);
    StartRewardedButton->SetActive(!isFree);
    RaceStartTitleText->SetText(RaceManager::GetRaceStartTitle(target));
    RaceStartTimeText->SetText(time);
    TargetCoin->SetPicture(Remote().HomePageActive ? "shield" : "star");
    TargetCoinText->SetText(std::to_string(target));
    raceRewards->Show(RaceManager::GetRaceLevel(RaceManager::Instance()->LevelIndex).GetRewards(1));
    NoThanksButton->SetActive(false);
    // A delay left from an earlier showing would bring the button too soon.
    _noThanksTween.Kill();
    _noThanksTween = Tween::DelayedCall(3, [this] { NoThanksButton->SetActive(true); }).BelongsTo(*this);
}

void RaceStartPanelUIController::StartRace(const std::string& type) {
    RaceManager& race = *RaceManager::Instance();
    race.RejectRaceCount = 0;
    // An offered race is free, and leaves what was paid to the next one.
    if (!std::exchange(_isRaceOffered, false)) race.IsNextPaid = false;
    // Must come before the event, which reports the start and target set here.
    race.StartRace();
    Raise(EventTypes::RaceStarted,
          RaceStartEParams{race.StartCoin.Get(), race.TargetCoin.Get(), type, RaceManager::GetRaceTypeName()});
}

void RaceStartPanelUIController::OnClosing() {
    if (auto* race = RaceManager::Instance()) {
        // Closing a panel opened by a button costs nothing.
        if (std::exchange(_isRaceOffered, false)) CountRefusal();
        race->RaceOfferContinue = false;
    }
    QueuedPanel::OnClosing();
}

void RaceStartPanelUIController::CountRefusal() const {
    constexpr int kStep = 5, kLongest = 30;  // minutes
    RaceManager& race = *RaceManager::Instance();
    ++race.RejectRaceCount;
    // The pause grows with each refusal in a row: 5 minutes, then 10, up to 30 from the sixth on.
    // StartRace resets the count.
    race.NextRaceDate = Time::Now().AddSeconds(std::min(kStep * race.RejectRaceCount, kLongest) * 60);
}

}  // namespace game
