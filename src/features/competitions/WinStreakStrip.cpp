/*
 * Builds a row of numbered steps with gift boxes and repaints it whenever it is enabled. AddTo
 * creates the points once and stores the function that picks the first step. OnEnabled calls that
 * function with the current win count, and Decorate then hands the points to Paint one after
 * another. While no streak with wins is counting, the content is hidden and the strip shrinks to
 * zero size.
 */
#include "features/competitions/WinStreakStrip.h"

#include <algorithm>

#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "features/competitions/WinStreakEndlessAdapter.h"
#include "features/competitions/WinStreakManager.h"
#include "features/competitions/WinStreakTypeProperties.h"
#include "features/rewards/GiftBoxManager.h"
#include "features/rewards/GiftBoxPicture.h"
#include "kit/pieces/Pieces.h"

namespace game {

// Keeps the win near the middle, but stops at either end. With 5 of 10 steps shown, 4 wins start
// at 2 and show 2 to 6, 1 win starts at 1, and 8 wins start at 6 to end at 10. If the streak is
// shorter than the strip, the result can be below 1; Decorate leaves such steps out.
int WinStreakStrip::StartLevelAfterWin(int winCount, int levelCount, int shown) {
    return winCount + shown > levelCount ? levelCount - shown + 1 : std::max(winCount - shown / 2, 1);
}

int WinStreakStrip::StartLevelBeforeLoss(int winCount, int levelCount, int /*shown*/) {
    // Looks ahead from the win count, or back from it near the end. In a streak of 10, 5 wins
    // start at 5 and 8 wins start at 5 too. The 3 doesn't follow the number of points, and 2 wins
    // of 4 give -1, which Decorate skips.
    return winCount + 3 > levelCount ? winCount - 3 : winCount;
}

void WinStreakStrip::AddTo(GameObject& parent, const kit::Place& place, int points, Start start) {
    using namespace kit;
    GameObject& object = AddObject(parent, "WinStreakStrip", place);
    auto& strip = object.Add<WinStreakStrip>();
    strip._start = start;
    GameObject& content = AddBox(object, "Content", FieldShape(48), {.size = place.size}).Object();
    strip._content = &content;
    // Leaves 20 free on either side. A width of 540 with 5 points gives a step of 100, centres
    // from -200 to 200 and points of 82. The number of points must be above zero, as it divides
    // the width.
    const float step = (place.size.x - 40) / static_cast<float>(points);
    AddBox(content, "Line", HollowShape(), {.position = {0, -28}, .size = {place.size.x - step, 16}});
    for (int i = 0; i < points; ++i)
        strip._points.push_back(AddPoint(content, (static_cast<float>(i) - static_cast<float>(points - 1) / 2) * step,
                                         std::min(step * 0.82f, 84.0f)));
}

WinStreakStrip::Point WinStreakStrip::AddPoint(GameObject& parent, float x, float size) {
    using namespace kit;
    Point point;
    GameObject& object = AddObject(parent, "Point", {.position = {x, -28}, .size = vec2(size)});
    point.object = &object;
    point.disc = &AddBox(object, "Disc", ControlShape(), {.size = vec2(size)});
    point.number = &AddLabel(object, "Number", "", size * 0.48f, {.position = {0, 2}, .size = vec2(size * 0.8f)});
    point.gift = &GiftBoxPicture::AddTo(object, {.position = {0, size * 0.78f}, .size = vec2(size * 0.72f)});
    GameObject& box = point.gift->Object();
    // Tick and distance share a corner of the gift box, and Paint shows at most one of them. As
    // its children they vanish with the box at a step without gifts.
    point.tick = &AddIcon(box, "check", {.anchor = {1, 0}, .size = vec2(size * 0.42f)}).Object();
    point.distance =
        &AddLabel(box, "Distance", "", size * 0.4f, {.anchor = {1, 0}, .position = {4, 4}, .size = vec2(size * 0.8f)});
    return point;
}

void WinStreakStrip::OnEnabled() {
    const int winCount = WinStreakEndlessAdapter::GetWinCount();
    const bool isShown = winCount > 0 && WinStreakEndlessAdapter::WinStreakIsActiveForLevelComplete();
    const int levelCount = isShown ? WinStreakManager::Instance()->CurrentWinStrikeLevel().LevelCount : 0;
    // A count beyond the last step hides the strip; reaching the last step exactly still shows it.
    _content->SetActive(winCount <= levelCount && isShown);
    Rect().SetSizeDelta(_content->ActiveSelf() ? _content->Rect().SizeDelta() : vec2(0));
    if (_content->ActiveSelf())
        StartSteps(Decorate(_start(winCount, levelCount, static_cast<int>(_points.size())), winCount, levelCount));
}

StepSequence WinStreakStrip::Decorate(int first, int winCount, int levelCount) {
    // The points are reused, so those from the last time are hidden before the new ones appear.
    for (const Point& point : _points) point.object->SetActive(false);
    for (std::size_t i = 0; i < _points.size(); ++i) {
        const int step = first + static_cast<int>(i);
        // Skipped before the wait, so a step outside the streak leaves a gap in the row but no
        // pause.
        if (step < 1 || step > levelCount) continue;
        Paint(_points[i], step, winCount);
        co_await Seconds(0.1f);
    }
}

void WinStreakStrip::Paint(const Point& point, int step, int winCount) {
    const WinStreakManager& streak = *WinStreakManager::Instance();
    const bool isReached = step <= winCount;
    // Green marks the step just reached, yellow those before it, and the plain shape those ahead.
    point.disc->SetShape(step == winCount ? kit::ButtonShape(kit::Tone::Green, 1000)
                         : isReached      ? kit::ButtonShape(kit::Tone::Yellow, 1000)
                                          : kit::ControlShape());
    point.number->SetText(std::to_string(step));
    point.gift->Show(GiftBoxManager::GetGiftIndex(step));
    point.gift->Object().SetActive(streak.CurrentWinStrikeLevel().GetGifts(step));
    // A gift that was earned on the way but not taken yet has neither a tick nor a distance.
    const bool isTicked = step == winCount || streak.IsRewardClaimed(step);
    // The current step is ticked even before its gift is claimed.
    point.tick->SetActive(isTicked);
    point.distance->SetText("+" + std::to_string(step - winCount));
    // With 4 wins, step 6 shows +2. For steps already reached the text would be zero or negative,
    // so it stays hidden.
    point.distance->Object().SetActive(!isTicked && !isReached);
    point.object->SetActive(true);
    Tween::PunchScale(point.object->Transform(), vec3(0.1f), 0.5f, 1);
}

}  // namespace game
