/*
 * Builds one step of the path and repaints it later. Create makes the disc with its mark and,
 * where the step has gifts, a gift button with a tick. Paint and ShowGift then change just the
 * disc's shape and the tick, through the references that Create has stored. On a step without
 * gifts _gift and _claimed stay null.
 */
#include "features/competitions/LevelRow.h"

#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "features/competitions/WinStreakManager.h"
#include "features/competitions/WinStreakTypeProperties.h"
#include "features/competitions/WinStreakUI.h"
#include "features/rewards/GiftBoxManager.h"
#include "features/rewards/GiftBoxPicture.h"
#include "kit/pieces/Pieces.h"

namespace game {

LevelRow& LevelRow::Create(GameObject& path, int step, vec2 place) {
    using namespace kit;
    const WinStreakTypeProperties& streak = WinStreakManager::Instance()->CurrentWinStrikeLevel();
    const bool isLast = step == streak.LevelCount;
    const float size = isLast ? 150 : 108;
    GameObject& object = AddObject(path, "Step", {.anchor = {0.5f, 1}, .position = place, .size = vec2(size)});
    auto& row = object.Add<LevelRow>();
    row._step = step;
    row._disc = &AddBox(object, "Disc", ControlShape(), {.size = vec2(size)});
    if (isLast || step == 0)
        AddIcon(object, isLast ? "trophy" : "flag", {.size = vec2(size * 0.64f)});
    else
        AddLabel(object, "Number", std::to_string(step), 48, {.position = {0, 3}, .size = vec2(90, 60)});
    if (!streak.GetGifts(step)) return row;

    // The gift lies on the outer side, left of a step with negative x and right of the others. On
    // a normal step its centre is 108 / 2 + 92 = 146 away, which leaves a gap of 30 between disc
    // and button.
    const float side = place.x < 0 ? -1 : 1;
    Button& gift = AddSquareButton(object, "StreakGiftButton" + std::to_string(step), "",
                                   {.position = {side * (size / 2 + 92), 0}, .size = vec2(124)});
    GiftBoxPicture::AddTo(gift.Object(), {.size = vec2(92)}, GiftBoxManager::GetGiftIndex(step));
    gift.OnClick([step] { WinStreakUI::Instance()->OnClickGiftBox(step); });
    row._gift = &gift.Object();
    row._claimed =
        &AddIcon(gift.Object(), "check", {.anchor = {1, 0}, .position = {-10, 12}, .size = vec2(58)}).Object();
    // A gift claimed earlier has to be ticked from the start.
    row.ShowGift();
    return row;
}

void LevelRow::Paint(int winCount) {
    // Equality counts as done, so step 0 is painted even at a win count of 0.
    _disc->SetShape(_step <= winCount ? kit::ButtonShape(kit::Tone::Yellow, 1000) : kit::ControlShape());
}

void LevelRow::ShowGift() {
    if (_claimed) _claimed->SetActive(WinStreakManager::Instance()->IsRewardClaimed(_step));
}

vec2 LevelRow::ArrowPlace() const {
    // The arrow takes the side away from the gift: for a step at x = -200 it stands at -88.
    const vec2 place = Rect().AnchoredPosition();
    return place + vec2(place.x < 0 ? 112 : -112, 0);
}

}  // namespace game
