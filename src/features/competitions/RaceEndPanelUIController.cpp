/*
 * Shows the rank and rewards of the race that ended last and pays them on a click. Both come from
 * RaceManager's UnpaidOrder, which stays set until PayRewards, so a panel closed without a claim
 * is offered again at the next start. The claim starts the flying icons first, then pays, then
 * closes.
 */
#include "features/competitions/RaceEndPanelUIController.h"

#include "engine/Wording.h"
#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "features/competitions/RaceManager.h"
#include "features/competitions/RaceTypes.h"
#include "features/rewards/GiftKind.h"
#include "features/rewards/GiftRow.h"
#include "kit/pieces/Style.h"
#include "table/board/look/CameraController.h"
#include "table/flow/MoneyVirtualController.h"

namespace game {

void RaceEndPanelUIController::OnEnabled() {
    QueuedPanel::OnEnabled();
    const int order = RaceManager::Instance()->UnpaidOrder;
    UpdateRaceEndPanel(order);
    CameraController::Instance()->PlayRaceParticle(order);
}

void RaceEndPanelUIController::UpdateRaceEndPanel(int order) {
    const bool hasWon = order == 1;
    ClaimButton->SetActive(true);
    ClaimButton->Get<Image>()->SetShape(kit::ButtonShape(hasWon ? kit::Tone::Green : kit::Tone::Yellow));
    // The first two ranks are asked to claim, the others just to continue.
    ClaimButton->Find("Text")->Get<Label>()->SetText(order <= 2 ? "RaceEnd_ClaimButton" : "LevelEnd_ContinueButton");
    OrderImage->SetPicture(order == 1 ? "trophy" : order == 2 ? "silver-medal" : order == 3 ? "bronze-medal" : "flag");
    const std::string rank = RaceManager::GetOrderText(order);
    OrderText->SetText(rank);
    RaceEndTitleText->SetText(
        TextWith(hasWon ? "RaceEnd_Description" : "RaceEnd_DescriptionLoss", "<color=yellow>" + rank + "</color>"));
    raceRewards->Show(RaceManager::Instance()->GetFinishedRace().GetRewards(order));
}

void RaceEndPanelUIController::OnClickClaimButton() {
    RaceManager& race = *RaceManager::Instance();
    // Hidden first, as the panel stays open for another 0.75 seconds and a second click would pay
    // again.
    ClaimButton->SetActive(false);
    MoneyVirtualController& icons = *MoneyVirtualController::Instance();
    // Read before PayRewards, which sets UnpaidOrder to 0.
    const auto gifts = race.GetFinishedRace().GetRewards(race.UnpaidOrder);
    for (std::size_t i = 0; i < gifts.size(); ++i) {
        const Pose& from = raceRewards->PlaceOf(i);
        // A gift that is neither gold nor a booster has no flying icon, but PayRewards still gives
        // it.
        if (gifts[i].GiftType == GiftTypes::gold)
            icons.SpawnMoneyVirtualAndSetForCanvas(from, 15, nullptr, 1);
        else if (auto booster = GiftKind::Of(gifts[i].GiftType)->booster)
            icons.SpawnBoosterVirtualAndSetForCanvas(*booster, from, gifts[i].GiftAmount, nullptr, 1);
    }
    race.PayRewards();
    Tween::DelayedCall(0.75f, [this] { OnClickCloseButton(); }).BelongsTo(*this);
}

}  // namespace game
