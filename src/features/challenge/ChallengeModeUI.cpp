/*
 * Writes a challenge level's name, hardness, moves and time into the labels, and switches the quit
 * and retry buttons as the level's events arrive. ShowLevel prepares the display for one level and
 * leaves those buttons hidden until the level is initialized. Moves and time then come in through
 * their own setters, each with its own blink tween.
 */
#include "features/challenge/ChallengeModeUI.h"

#include "core/CurrentGame.h"
#include "core/EventTypes.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/Wording.h"
#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "features/boosters/ChallengeBoosterButton.h"
#include "features/challenge/ChallengeLevelTablePropertiesScriptable.h"
#include "features/challenge/ChallengeModeQuitUI.h"
#include "features/rewards/CalendarHandler.h"

namespace game {

namespace {

// The old blink is killed and the scale put back to 1 first. Otherwise a blink that starts in the
// middle of another would take the shrunken size as its resting size.
void Blink(Tween& blink, Label& text, float scale) {
    constexpr float kSeconds = 0.1f;
    blink.Kill();
    text.Transform().SetLocalScale(1);
    blink = Tween::ScaleTo(text.Transform(), scale, kSeconds);
    blink.Loops(2, true);
}

}  // namespace

// Subscribing and unsubscribing both walk through this one list, so an event added here is also
// released again.
template <class Visit>
void ChallengeModeUI::ForEachSubscription(Visit visit) {
    using enum EventTypesChallengeMode;
    visit(CHALLENGE_LEVEL_INITIALIZED, &ChallengeModeUI::ShowLevelButtons);
    for (auto event :
         {CHALLENGE_LEVEL_OPENED, CHALLENGE_LEVEL_COMPLETED, CHALLENGE_LEVEL_FAILED, CHALLENGE_LEVEL_CLOSED})
        visit(event, &ChallengeModeUI::HideLevelButtons);
}

void ChallengeModeUI::OnEnabled() {
    ForEachSubscription([this](auto event, auto handler) { Subscribe(event, this, handler); });
}

void ChallengeModeUI::OnDisabled() {
    // Running blinks are brought to their end, so that they don't stop halfway when the UI is
    // disabled.
    for (Tween* blink : {&_moveBlink, &_timeBlink}) blink->Complete();
    ForEachSubscription([this](auto event, auto handler) { Unsubscribe(event, this, handler); });
}

// Every type besides FREE_MOVE and REVERSE gets the undo button, so a new booster type needs its
// own branch.
ChallengeBoosterButton& ChallengeModeUI::GetBoosterButton(BoosterTypes type) const {
    return type == BoosterTypes::FREE_MOVE ? *FreeMoveBoosterButton
           : type == BoosterTypes::REVERSE ? *ReverseBoosterButton
                                           : *UndoBoosterButton;
}

void ChallengeModeUI::ShowLevel(int number, const ChallengeLevelTablePropertiesScriptable& level) {
    const bool hasCalendar = Remote().CalendarActive;
    challengeLevelText->SetText(
        TextInCapitals(hasCalendar ? CalendarHandler::Instance()->GetSelectDayValueString() : std::to_string(number)));
    // The text key is built from the enum value's name: renaming a hardness value changes the key.
    levelHardnessTextValue->SetText(
        TextInCapitals("CModeLevelSelection_" + std::string(EnumName(level.LevelHardnessForVisual))));
    levelAndMoveInfoArea->SetActive(level.MovementCounter);
    counterBackgroundImage->SetActive(level.TimeCounter);
    HideLevelButtons();
}

void ChallengeModeUI::SetMoveTextValue(int moves) {
    moveTextValue->SetText(std::to_string(moves));
    Blink(_moveBlink, *moveTextValue, 0.9f);
}

void ChallengeModeUI::ShowTime(const std::string& text, float share, bool isNewSecond) {
    counterBar->SetFillAmount(share);
    if (!isNewSecond) return;
    counterTextValue->SetText(text);
    Blink(_timeBlink, *counterTextValue, 0.95f);
}

void ChallengeModeUI::ActivationLevelButtons(bool value) {
    for (const auto& button : {closeChallengeLevelButton, retryChallengeLevelButton}) button->SetActive(value);
}

void ChallengeModeUI::OnClickCloseChallengeLevelButton() { ChallengeModeQuitUI::Instance()->ChangeActivation(true); }

}  // namespace game
