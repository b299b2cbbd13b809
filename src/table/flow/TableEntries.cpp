/*
 * Places the active child entries in two rows and then fits the header into the width left beside
 * the lower one. Fit counts the space taken on the left and passes it to FitHeader.
 */
#include "table/flow/TableEntries.h"

#include "kit/pieces/Row.h"

namespace game {

void TableEntries::Fit() {
    constexpr float kEdge = 36, kGap = 14, kStep = kSize + kGap;
    constexpr float kRoomBesideMoney = 488;  // the buttons take theirs of it
    const float buttons = topButtons->Rect().SizeDelta().x;
    // With buttons 200 wide, (488 - 200) / 118 gives 2 entries above. Of four, the first goes
    // below, two go above and the fourth goes below, so left ends at 36 + 2 * 118 = 272.
    int roomAbove = static_cast<int>((kRoomBesideMoney - buttons) / kStep);

    float left = kEdge, right = kEdge + buttons + kGap;
    for (GameObject* entry : Object().Children()) {
        if (!entry->ActiveSelf()) continue;
        // The first has its place beside the header for good.
        if (left == kEdge || roomAbove <= 0) {
            entry->Rect().SetAnchor({0, 0.8f});
            entry->Rect().SetAnchoredPosition({left + kSize / 2, 148});
            left += kStep;
        } else {
            entry->Rect().SetAnchor({1, 1});
            entry->Rect().SetAnchoredPosition({-right - kSize / 2, -98});
            right += kStep;
            --roomAbove;
        }
    }
    FitHeader(left);
}

void TableEntries::FitHeader(float left) const {
    constexpr float kShortestBar = 190, kLongestBar = 410;
    UIRect& place = header->Rect();
    UIRect& bar = checkPointBar->Rect();
    const float room = Rect().Size().x / 2 + place.AnchoredPosition().x - left;
    // The width of the header without its bar, which the bar must leave free.
    const float others = place.SizeDelta().x - bar.SizeDelta().x;
    bar.SetSizeDelta({Clamp(room - others, kShortestBar, kLongestBar), bar.SizeDelta().y});
    header->Get<kit::Row>()->Arrange();
    // Many targets beside many entries.
    header->Transform().SetLocalScale(glm::min(room / place.SizeDelta().x, 1.0f));
}

}  // namespace game
