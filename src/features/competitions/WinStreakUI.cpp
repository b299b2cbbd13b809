/*
 * Builds a window's vertical path of steps from the current streak's data each time it is enabled,
 * then plays an opening sequence over it. Open needs the rows and the arrow that CreateLevels
 * makes. It shows the path to a newcomer, moves the arrow to the current win count and then hands
 * out a waiting gift. LastShownLevel lives in the streak manager, so the next opening starts the
 * arrow where the last one left it.
 */
#include "features/competitions/WinStreakUI.h"

#include <algorithm>

#include "core/EventTypes.h"
#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "engine/ui/ScrollView.h"
#include "features/competitions/LevelRow.h"
#include "features/competitions/WinStreakEndlessAdapter.h"
#include "features/competitions/WinStreakManager.h"
#include "features/competitions/WinStreakTypeProperties.h"
#include "features/rewards/GiftBoxManager.h"
#include "features/rewards/GiftBubble.h"
#include "kit/pieces/Pieces.h"

namespace game {

namespace {

constexpr float kStep = 158, kEdge = 130, kSide = 120;

WinStreakManager& Streak() { return *WinStreakManager::Instance(); }

}  // namespace

void WinStreakUI::OnEnabled() {
    QueuedPanel::OnEnabled();
    closeButton->SetActive(false);
    giftPopup->Close();
    CreateLevels();
    StartSteps(Open());
}

// Clearing the rows also tells a gift callback that arrives later that there is nothing left to
// update.
void WinStreakUI::OnDisabled() {
    for (GameObject* piece : container->Children()) piece->Destroy();
    _rows.clear();
    QueuedPanel::OnDisabled();
}

void WinStreakUI::OnFrame() { timerText->SetText(Streak().GetDurationTime()); }

void WinStreakUI::OnClickCloseButton() {
    QueuedPanel::OnClickCloseButton();
    WinStreakEndlessAdapter::Instance()->CheckMainMenuButton();
}

// Only for a step that has gifts, since the result of GetGifts is dereferenced.
void WinStreakUI::OnClickGiftBox(int step) {
    giftPopup->ShowAbove(*_rows.at(step)->GetGiftBox(), ToGiftInfos(*Streak().CurrentWinStrikeLevel().GetGifts(step)));
}

void WinStreakUI::CreateLevels() {
    const int last = Streak().CurrentWinStrikeLevel().LevelCount;
    container->Rect().SetSizeDelta({container->Rect().SizeDelta().x, 2 * kEdge + kStep * static_cast<float>(last)});
    // Places count down from the container's top edge, so step 0 lies lowest. With 50 steps the
    // container is 8160 high, step 0 is at -8030 and step 50 at -130. Even steps go left, odd ones
    // right.
    auto placeOf = [last](int step) {
        return vec2(step % 2 == 0 ? -kSide : kSide, -kEdge - kStep * static_cast<float>(last - step));
    };
    for (int step = 0; step < last; ++step) AddLine(placeOf(step), placeOf(step + 1));
    // A saved step can lie beyond a shorter streak's end; the limit keeps it a valid index into
    // the rows, which run from 0 to last inclusive.
    const int shown = std::min(Streak().LastShownLevel.Get(), last);
    for (int step = 0; step <= last; ++step) {
        _rows.emplace_back(&LevelRow::Create(*container, step, placeOf(step)));
        _rows.back()->Paint(shown);
    }
    Image& arrow = kit::AddBox(*container, "Arrow", kit::RoundShape(0x35C759, 5),
                               {.anchor = {0.5f, 1}, .position = _rows[shown]->ArrowPlace(), .size = vec2(92)});
    kit::AddIcon(arrow.Object(), "player", {.size = vec2(72)});
    _arrow = &arrow.Object();
}

// The box is centred between both places and turned around its middle. From step 0 to step 1 the
// way is (240, 158), so it is about 287 long and turned by 33 degrees.
void WinStreakUI::AddLine(vec2 from, vec2 to) const {
    const vec2 way = to - from;
    Image& line = kit::AddBox(*container, "Line", kit::HollowShape(),
                              {.anchor = {0.5f, 1}, .position = (from + to) / 2.0f, .size = {glm::length(way), 20}});
    line.Transform().SetLocalEulerAngles({0, 0, glm::degrees(std::atan2(way.y, way.x))});
}

void WinStreakUI::ScrollTo(float height) const {
    const float view = scrollRect->Rect().Size().y, room = container->Rect().Size().y - view;
    // Heights are negative, and 0 is the top of the path. With a view of 1000 and a container of
    // 8160, height -4000 gives 3500 / 7160, about 0.49. The lower bound of 1 avoids dividing by
    // zero when everything fits.
    scrollRect->ScrollTo(Clamp((-height - view / 2) / std::max(room, 1.0f), 0.0f, 1.0f));
}

StepSequence WinStreakUI::Open() {
    if (!Streak().FirstEnter && Streak().WinCount == 0) {
        Raise(EventTypesWinstreak::STARTED);
        co_await ComeIn();
    }
    Streak().FirstEnter = true;
    ScrollTo(_arrow->Rect().AnchoredPosition().y);
    co_await Seconds(0.5f);
    co_await MoveArrow();
    // Comes after the walk, so the row with the gift is reached before the gift is given. The
    // close button appears even if there is none.
    GiveLastReward();
    closeButton->SetActive(true);
}

// Shows the final gift first.
StepSequence WinStreakUI::ComeIn() {
    const float top = _rows.back()->Rect().AnchoredPosition().y, bottom = _arrow->Rect().AnchoredPosition().y;
    ScrollTo(top);
    // Who closes the game now has seen it all the same.
    Streak().FirstEnter = true;
    co_await UnscaledSeconds(1);
    co_await Tween::Drive(*this, 2, [this, top, bottom](float share) {
        ScrollTo(glm::mix(top, bottom, share));
    }).Ease(Ease::InOutQuad);
}

// Up step by step; back after a lost streak at once.
StepSequence WinStreakUI::MoveArrow() {
    const int goal = std::min(Streak().WinCount.Get(), static_cast<int>(_rows.size()) - 1);
    int shown = Streak().LastShownLevel;
    // The pace is chosen once for the whole walk: 6 steps take 0.7 seconds each, 7 or more take
    // 0.22 each.
    const float seconds = std::abs(goal - shown) < 7 ? 0.7f : 0.22f;
    while (shown != goal) {
        shown = shown < goal ? shown + 1 : goal;
        const vec2 from = _arrow->Rect().AnchoredPosition(), to = _rows[shown]->ArrowPlace();
        co_await Tween::Drive(*_arrow, seconds, [this, from, to](float share) {
            const vec2 place = glm::mix(from, to, share);
            _arrow->Rect().SetAnchoredPosition(place);
            ScrollTo(place.y);
        }).Ease(Ease::OutCubic);
        // Saved after each step, so a walk that is cut short resumes from the last step reached.
        Streak().LastShownLevel = shown;
        for (const auto& row : _rows) row->Paint(shown);
    }
}

void WinStreakUI::GiveLastReward() {
    const WinStreakGiftData* gifts = Streak().GetLastUnClaimedGiftData();
    if (!gifts) return;
    const int step = gifts->GiftLevelIndex;
    GiftBoxManager& boxes = *GiftBoxManager::Instance();
    boxes.LastGiftIndex = step;
    // The gift counts as claimed only once the callback runs.
    boxes.GiveGifts(ToGiftInfos(*gifts), {"win_streak"}, _rows[step]->GetGiftBox(),
                    [this, step] { OnGiftsClaimed(step); });
}

void WinStreakUI::OnGiftsClaimed(int step) {
    Streak().SetGiftClaimed(step, true);
    if (!_rows.empty()) _rows[step]->ShowGift();
}

}  // namespace game
