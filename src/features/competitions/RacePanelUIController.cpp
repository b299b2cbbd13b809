/*
 * Shows the running race: remaining time, target, and a row for each rank. UpdateRacePanel fetches
 * fresh standings, hangs each racer's part into the row of his rank and starts his slider;
 * RaceManager calls it before opening the panel and on progress. The time is refreshed separately,
 * about once a second.
 */
#include "features/competitions/RacePanelUIController.h"

#include <algorithm>

#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "features/competitions/RaceManager.h"
#include "features/competitions/RaceTypes.h"
#include "features/rewards/GiftBubble.h"

namespace game {

void RacePanelUIController::OnEnabled() {
    QueuedPanel::OnEnabled();
    rewardShowPopup->Close();
    UpdateRaceTimeText();
}

void RacePanelUIController::OnFrame() {
    if ((_timerElapsedTime += Time::Delta()) <= 1) return;
    _timerElapsedTime = 0;
    UpdateRaceTimeText();
}

void RacePanelUIController::UpdateRaceTimeText() {
    RaceTimeText->SetText(RaceManager::Instance()->GetRemainingTimeText());
}

void RacePanelUIController::UpdateRacePanel() {
    RaceManager& race = *RaceManager::Instance();
    RaceDescription->SetText(RaceManager::GetRaceStartTitle(race.TargetCoin));
    for (const RaceCurrentData& player : race.GetPlayersData()) {
        const Racer& racer = RaceSliders[player.PlayerId];
        // The fraction is cut off: 12.7 shows as 12.
        racer.level->SetText(std::to_string(static_cast<int>(player.CurrentTarget)));
        // Ranks must lie between 1 and 5, as they choose the row.
        racer.place->SetParent(RankParents[player.Order - 1].Get(), false);
        MoveSlider(player.PlayerId, RaceManager::GetModifiedSliderValue(player.SliderValue));
    }
}

void RacePanelUIController::MoveSlider(int index, float value) {
    Racer racer = RaceSliders[index];
    Tween::KillOf(*racer.place);
    // The slider fills from the start again at each update, with the face at its tip.
    Tween::Drive(*racer.place, 2, [racer, end = std::min(value, 1.0f)](float share) {
        racer.slider->SetFillAmount(share * end);
        racer.face->Rect().SetAnchor({share * end, 0.5f});
    }).Ease(Ease::OutCubic);
}

void RacePanelUIController::ShowRewardedPopup(int index) {
    const RaceManager& race = *RaceManager::Instance();
    // LevelIndex moves on only at the finish, so during a race it names the running one.
    rewardShowPopup->ShowAbove(*RaceRewardedGiftBoxes[index],
                               RaceManager::GetRaceLevel(race.LevelIndex).GetRewards(index + 1));
}

}  // namespace game
