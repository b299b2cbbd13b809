/*
 * Keeps a button showing the streak's win count and remaining time, and plays a small plus
 * animation after a checkpoint. Visibility and time are polled in OnFrame, while the count is
 * written on enabling, on SetWinstreakButtons and when the animation ends. The event subscriptions
 * last from OnEnabled to OnDisabled, and both must list the same handlers.
 */
#include "features/competitions/WinStreakButtonController.h"

#include "core/CurrentGame.h"
#include "core/EventTypes.h"
#include "core/GlobalVariables.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/ui/Label.h"
#include "features/competitions/WinStreakEndlessAdapter.h"
#include "features/competitions/WinStreakManager.h"
#include "features/competitions/WinStreakUI.h"

namespace game {

namespace {

constexpr vec2 kPlusStart{-150, 0};

}  // namespace

void WinStreakButtonController::OnEnabled() {
    Subscribe(EventTypes::SetWinstreakButtons, this, &WinStreakButtonController::UpdateStreakAmountText);
    Subscribe(EventTypes::ReturnedMainMenuAfterCheckPointReached, this,
              &WinStreakButtonController::OnMainMenuReturnedAfterCheckPointReached);
    // Disabling kills the slide before it can tidy up, so the plus is put back here.
    EndReturn();
    UpdateStreakAmountText();
}

void WinStreakButtonController::OnDisabled() {
    Unsubscribe(EventTypes::SetWinstreakButtons, this, &WinStreakButtonController::UpdateStreakAmountText);
    Unsubscribe(EventTypes::ReturnedMainMenuAfterCheckPointReached, this,
                &WinStreakButtonController::OnMainMenuReturnedAfterCheckPointReached);
    _plusTween.Kill();
}

void WinStreakButtonController::OnFrame() {
    if (!GlobalVariables::CurrentLevelData) return;
    // True for just one of the two kinds of button: the home page's when there is a home page, the
    // table's when there is none.
    const bool isPlaceRight = Remote().HomePageActive == _isOnHomePage;
    buttonPlace->SetActive(isPlaceRight && WinStreakEndlessAdapter::WinStreakIsActive());
    if (buttonPlace->ActiveSelf()) durationText->SetText(WinStreakManager::Instance()->GetDurationTime());
}

void WinStreakButtonController::OnClick() { WinStreakUI::Instance()->ShowOffer(); }

void WinStreakButtonController::UpdateStreakAmountText() {
    streakAmountText->SetText(std::to_string(WinStreakEndlessAdapter::GetWinCount()));
}

void WinStreakButtonController::OnMainMenuReturnedAfterCheckPointReached() {
    // The table's button ignores the event, and so does the home page's while wins don't count.
    if (!_isOnHomePage || !WinStreakEndlessAdapter::WinStreakIsActiveForLevelComplete()) return;
    _plusTween.Kill();
    plusText->Object().SetActive(true);
    _plusTween = Tween::Sequence();
    _plusTween.AppendInterval(1.5f);
    _plusTween.Append(Tween::AnchoredMoveTo(plusText->Rect(), {0, 0}, 0.5f));
    // Comes two seconds after the start, 1.5 waiting and 0.5 sliding, so the number is written and
    // punched as the plus arrives.
    _plusTween.OnComplete([this] {
        EndReturn();
        UpdateStreakAmountText();
        for (Pose* pose : {&button->Transform(), &streakAmountText->Transform()})
            Tween::PunchScale(*pose, vec3(0.1f), 0.5f, 3);
    });
}

// Hides the plus and sets it 150 to the left of where it slides to, ready for the next time.
void WinStreakButtonController::EndReturn() {
    plusText->Object().SetActive(false);
    plusText->Rect().SetAnchoredPosition(kPlusStart);
}

}  // namespace game
