/*
 * Keeps the daily bonus entry current: whether it shows, its count, its text and, in a level,
 * which of its two forms stands at the table. Refresh does the whole round about once a second,
 * and events call parts of it in between. In a level, the number of open slots and the win streak
 * choose the form, and ShowButton slides one out before the other in. _isSmall holds the form
 * chosen last, which is also the one that pulses on a change.
 */
#include "features/rewards/DailyBonusButtonController.h"

#include "core/CurrentGame.h"
#include "core/DailyUsageSystem.h"
#include "core/EventTypes.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/ui/Label.h"
#include "features/competitions/WinStreakEndlessAdapter.h"
#include "features/rewards/DailyBonusController.h"
#include "features/rewards/DailyBonusUIController.h"
#include "features/tutorial/TutorialController.h"
#include "kit/language/TimeTexts.h"
#include "table/board/CurrentTable.h"

namespace game {

namespace {

// How far the forms stand from the middle of their place: out of sight, and at rest. The small one peeks over the edge.
struct Way {
    float hidden, rest;
};
constexpr Way kBig{160, 2}, kSmall{156, 78};

// The small form needs both conditions: at least 9 opened slots and an active win streak.
bool CanUseSmallButton() {
    return CurrentTable::GetOpenedSlotCount() > 8 && WinStreakEndlessAdapter::WinStreakIsActive();
}

}  // namespace

// One list serves both subscribing and unsubscribing, so the two can't drift apart. isInLevel must
// therefore stay the same from OnEnabled to OnDisabled.
template <class Visit>
void DailyBonusButtonController::ForEachSubscription(Visit visit) {
    visit(EventTypes::UpdateDailyBonuses, &DailyBonusButtonController::UpdateNotificationText);
    visit(EventTypes::TUTORIAL_COMPLETED, &DailyBonusButtonController::Refresh);
    if (isInLevel) visit(EventTypes::SLOT_OPENED, &DailyBonusButtonController::SetDailyBonusButtons);
}

void DailyBonusButtonController::OnEnabled() {
    ForEachSubscription([this](auto event, auto method) { Subscribe(event, this, method); });
    // A full second is already on the clock, so the next frame refreshes at once.
    _sinceRefresh = 1;
}

void DailyBonusButtonController::OnDisabled() {
    ForEachSubscription([this](auto event, auto method) { Unsubscribe(event, this, method); });
    buttonMoveTween.Kill();
    blinkTween.Kill();
}

void DailyBonusButtonController::OnFrame() {
    if ((_sinceRefresh += Time::Delta()) < 1) return;
    _sinceRefresh = 0;
    Refresh();
}

void DailyBonusButtonController::Refresh() {
    const bool isWanted = isInLevel ? GlobalVariables::ShowDailyRewardButtonInLevel : Remote().HomePageActive;
    // The place has to be set before the buttons, because SetDailyBonusButtons does nothing while
    // it is inactive.
    place->SetActive(isWanted && Remote().DailyBonusActive && TutorialController::Instance()->IsTutorialCompleted());
    if (isInLevel) SetDailyBonusButtons();
    SetDescriptionText();
    ShowCount();
}

void DailyBonusButtonController::OnClickOpenButton() { DailyBonusUIController::Instance()->ChangeActivation(true); }

void DailyBonusButtonController::ShowCount() {
    // The small form is absent outside a level, hence the check for its button.
    for (const EntryButton& form : {bigButton, smallButton})
        if (form.button) form.SetCount(DailyBonusController::Instance()->GetOpenCount());
}

void DailyBonusButtonController::UpdateNotificationText() {
    ShowCount();
    Pose& shown = (_isSmall ? smallButton : bigButton).button->Transform();
    // A pulse still running is finished first, so the new one doesn't start from a half-grown
    // button.
    blinkTween.Complete();
    blinkTween = Tween::ScaleTo(shown, 1.075f, 0.5f).Loops(2, true);
}

void DailyBonusButtonController::SetDescriptionText() {
    const auto& bonus = *DailyBonusController::Instance();
    // The countdown runs to the end of the day, when the track starts over. The refresh each
    // second keeps it moving.
    descriptionText->SetText(bonus.IsTrackDone() ? CountdownText(DailyUsageSystem::GetTimeUntilEndOfDay())
                                                 : "ShopPanel_ButtonFree");
}

void DailyBonusButtonController::SetDailyBonusButtons() {
    if (place->ActiveSelf()) ShowButton(CanUseSmallButton());
}

void DailyBonusButtonController::ShowButton(bool isSmall) {
    const EntryButton& wanted = isSmall ? smallButton : bigButton;
    const EntryButton& other = isSmall ? bigButton : smallButton;
    // Nothing to do if this form is already out or on its way. Without this, the refresh each
    // second would restart the slide. At the start both forms are inactive and no tween runs, so
    // the first call gets through even though _isSmall already matches.
    if (_isSmall == isSmall && (wanted.button->ActiveSelf() || buttonMoveTween.IsActive())) return;
    _isSmall = isSmall;
    buttonMoveTween.Kill();
    buttonMoveTween = Tween::Sequence();
    if (other.button->ActiveSelf()) buttonMoveTween.Append(other.MoveTo((isSmall ? kBig : kSmall).hidden));
    // The swap waits in the sequence until the old form is out of sight. From big to small, the
    // big one slides to 160 and is switched off, then the small one starts at 156 and comes in to
    // 78.
    buttonMoveTween.AppendCall([shown = wanted.button, hidden = other.button, from = (isSmall ? kSmall : kBig).hidden] {
        hidden->SetActive(false);
        shown->Transform().SetLocalPosition({from, 0, 0});
        shown->SetActive(true);
    });
    buttonMoveTween.Append(wanted.MoveTo((isSmall ? kSmall : kBig).rest));
}

}  // namespace game
