/*
 * Draws the state held by DailyBonusController and passes the player's taps on to it. The panel
 * keeps no progress of its own: taking something raises UpdateDailyBonuses, and ShowState then
 * redraws the whole panel. The running times change without an event, so OnFrame writes them. Item
 * i of linkedBonusList stands for gift i of GetBonuses, so the list must not be longer than that.
 */
#include "features/rewards/DailyBonusUIController.h"

#include "core/EventTypes.h"
#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "features/rewards/DailyBonusController.h"
#include "features/rewards/WatchToWinButton.h"
#include "kit/pieces/Style.h"
#include "table/flow/MoneyVirtualController.h"

namespace game {

void DailyBonusUIController::OnCreated() {
    // Each button's callback holds its own copy of the index, which decides the gift that
    // TakeBonus gives once the video is rewarded.
    for (int i = 0; i < static_cast<int>(linkedBonusList.size()); ++i)
        linkedBonusList[i].RVButton->OnGivingReward = [i] { Instance()->TakeBonus(i); };
}

void DailyBonusUIController::OnEnabled() {
    CanvasPanelBase::OnEnabled();
    Subscribe(EventTypes::UpdateDailyBonuses, this, &DailyBonusUIController::ShowState);
    // Events raised while the panel was closed didn't reach it, so it draws itself on opening.
    ShowState();
    Raise(EventTypesDailyBonus::DailyBonusOpened);
}

void DailyBonusUIController::OnDisabled() {
    Unsubscribe(EventTypes::UpdateDailyBonuses, this, &DailyBonusUIController::ShowState);
    CanvasPanelBase::OnDisabled();
    // Listeners aren't told of a close that is only part of the program shutting down.
    if (!IsQuitting()) Raise(EventTypesDailyBonus::DailyBonusClosed);
}

void DailyBonusUIController::OnFrame() {
    const auto& bonus = *DailyBonusController::Instance();
    if (bonus.IsTimerActive()) timerText->SetText(bonus.GetDurationTime());
    resetTimerText->Object().SetActive(bonus.IsTrackDone());
    if (bonus.IsTrackDone()) resetTimerText->SetText(bonus.GetResetDurationTime());
}

// CollectFree raises the event, so ShowState has already hidden the button when the coins start
// from it. Its pose still serves as their starting point.
void DailyBonusUIController::OnClickGetRewardButton() {
    int coins = DailyBonusController::Instance()->CollectFree();
    MoneyVirtualController::Instance()->SpawnMoneyVirtualAndSetForCanvas(getRewardButton->Transform(), coins, nullptr,
                                                                         1);
}

// Gold sends coin icons flying and any other type sends hearts. The icons are only for show here;
// GiveBonus gives the amount from GetBonuses and moves the track on.
void DailyBonusUIController::TakeBonus(int index) const {
    const Pose& from = linkedBonusList[index].RVButton->Transform();
    auto& icons = *MoneyVirtualController::Instance();
    if (DailyBonusController::GetBonuses()[index].GiftType == GiftTypes::gold)
        icons.SpawnMoneyVirtualAndSetForCanvas(from, 15, nullptr, 1);
    else
        icons.SpawnHeartVirtualAndSetForCanvas(from, 10, nullptr, 1);
    DailyBonusController::Instance()->GiveBonus(index);
}

void DailyBonusUIController::ShowState() {
    constexpr unsigned kAhead = 0x7A5FD6, kCurrent = 0xFFB100, kTaken = 0x35C759;
    const auto& bonus = *DailyBonusController::Instance();
    timer->SetActive(bonus.IsTimerActive());
    getRewardButton->SetActive(!bonus.IsTimerActive());
    // With index 2, items 0 and 1 are claimed, 2 offers its video and the rest are locked. Once
    // the track is done the index is past the last item, so all of them are claimed.
    const int current = bonus.GetCurrentBonusIndex();
    for (int i = 0; i < static_cast<int>(linkedBonusList.size()); ++i) {
        const DailyBonusItemUI& item = linkedBonusList[i];
        item.Claimed->SetActive(i < current);
        item.RVButton->Object().SetActive(i == current);
        item.LockedButton->SetActive(i > current);
        item.dot->SetShape(kit::RoundShape(i < current ? kTaken : i == current ? kCurrent : kAhead, 5));
        // The line belongs to the item before it, so it takes the taken colour as soon as that
        // item is claimed.
        if (item.line) item.line->SetColor(Rgb(i < current ? kTaken : kAhead));
    }
}

}  // namespace game
