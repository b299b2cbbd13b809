/*
 * Shows a bonus text for several slots merged at once, and works out the energy for the same
 * count. Both ignore counts below two.
 */
#include "table/board/BonusMergeController.h"

#include "engine/render/Camera.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Label.h"
#include "kit/pieces/Style.h"
#include "table/board/look/BonusMerge.h"
#include "table/flow/AfterMergeIndicatorsController.h"

namespace game {

namespace {

struct BonusText {
    const char* text;
    vec4 color;
};

constexpr BonusText kDouble{"DOUBLE!", {1, 0.82f, 0.25f, 1}};
constexpr BonusText kTriple{"TRIPLE!", {1, 0.55f, 0.8f, 1}};
constexpr BonusText kUltra{"ULTRA!", {0.45f, 0.95f, 1, 1}};

}  // namespace

void BonusMergeController::OnSpawnBonusTextIndicator(int mergedSlotCount) {
    if (mergedSlotCount < 2) return;
    const BonusText& bonus = mergedSlotCount == 2 ? kDouble : mergedSlotCount == 3 ? kTriple : kUltra;
    GameObject::CreateUI("BonusMerge", &Object(), [&](GameObject& text) {
        text.Rect().SetSizeDelta({700, 160});
        auto& label = text.Add<Label>(bonus.text);
        TextStyle style = kit::Letters(80);
        style.outline = 7;
        style.outlineColor = Rgb(0x3C2B88);
        label.SetStyle(style);
        label.SetColor(bonus.color);
        text.Add<BonusMerge>();
    });
}

int BonusMergeController::GetGiveableEnergyAmount(int mergedSlotCount) {
    // Indexed directly by the slot count; the two leading zeros only keep index and count equal,
    // as smaller counts return earlier.
    constexpr int kAmounts[]{0, 0, 1, 4, 9, 13, 18, 27, 33, 40, 50};
    if (mergedSlotCount < 2) return 0;
    // Past the table the amount grows by 20 for each slot. The line meets the last entry, 20 * 10
    // - 150 = 50, so 11 slots give 70 and 12 give 90.
    return mergedSlotCount <= 10 ? kAmounts[mergedSlotCount] : 20 * mergedSlotCount - 150;
}

}  // namespace game
