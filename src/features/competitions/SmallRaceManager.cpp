/*
 * Slides the race's standing in over the header, lets it rest there and slides it out again. It is
 * started by a greeting two seconds after enabling, or by a caller of ShowRace. The slide's tween
 * doubles as the state: while it is active, a further call updates the racers but neither moves
 * the strip nor starts the slide again.
 */
#include "features/competitions/SmallRaceManager.h"

#include "engine/ui/Label.h"
#include "features/competitions/RaceLine.h"
#include "features/competitions/RaceManager.h"
#include "table/flow/GamePlayUIController.h"

namespace game {

void SmallRaceManager::OnEnabled() {
    // Also hides what a slide cut short by OnDisabled may have left showing.
    raceContainer->SetActive(false);
    _greetingTween = Tween::DelayedCall(2, [this] {
                         if (auto* race = RaceManager::Instance(); race && race->RaceActive)
                             ShowRace(race->GetPlayersData());
                     }).BelongsTo(*this);
}

void SmallRaceManager::OnDisabled() {
    _greetingTween.Kill();
    _moveTween.Kill();
}

void SmallRaceManager::ShowRace(const std::vector<RaceCurrentData>& players) {
    if (!IsEnabled()) return;
    const bool isShown = _moveTween.IsActive();
    if (!isShown) LieOnHeader();
    racers->Show(players, 0.5f);
    if (isShown) return;
    RaceTimeText->SetText(RaceManager::Instance()->GetRemainingTimeText());
    raceContainer->SetActive(true);
    UIRect& place = raceContainer->Rect();
    place.SetAnchoredPosition({kHidden, 0});
    // One second in, two at rest and one out, so a slide takes four seconds.
    _moveTween = Tween::Sequence().Unscaled();
    _moveTween.Append(Tween::AnchoredMoveTo(place, {0, 0}, 1).Ease(Ease::OutQuart));
    _moveTween.AppendInterval(2);
    _moveTween.Append(Tween::AnchoredMoveTo(place, {kHidden, 0}, 1).Ease(Ease::InQuart));
    _moveTween.OnComplete([this] { raceContainer->SetActive(false); });
}

// Copied anew for each slide, so the strip still covers a header that has changed its place or
// size since the last one.
void SmallRaceManager::LieOnHeader() {
    const UIRect& place = GamePlayUIController::Instance()->Header->Rect();
    Rect().SetAnchors(place.AnchorMin(), place.AnchorMax());
    Rect().SetPivot(place.Pivot());
    Rect().SetSizeDelta(place.SizeDelta());
    Rect().SetAnchoredPosition(place.AnchoredPosition());
    Transform().SetLocalScale(place.LocalScale());
}

}  // namespace game
