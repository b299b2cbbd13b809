/*
 * Puts together the win streak popup and the two buttons that lead to it, one on the home page and
 * one at the table. `AddPanel` gets the popup's builder, which fills the panel's fields with the
 * objects it creates. Each button has its own `WinStreakButtonController`, which sits on a larger
 * object and not on the button; `DressButton` fills the fields that both have in common.
 */
#include "scenes/WinStreakScreens.h"

#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/ScrollView.h"
#include "features/competitions/WinStreakButtonController.h"
#include "features/competitions/WinStreakUI.h"
#include "features/home/MainPageUIController.h"
#include "features/rewards/GiftBubble.h"
#include "kit/pieces/PanelFrame.h"
#include "scenes/AddPanel.h"
#include "scenes/TimePill.h"
#include "table/flow/TableEntries.h"

namespace game {

namespace {

using namespace kit;

void BuildWinStreak(WinStreakUI& panel) {
    constexpr vec2 kView{800, 1180};
    PanelParts parts = BuildPanel(panel, {.title = "WIN STREAK", .height = 1440});
    panel.closeButton = &parts.closeButton->Object();
    panel.timerText = AddTimePill(*parts.body, {.anchor = {0.5f, 1}, .position = {0, -144}, .size = {400, 84}});
    // Hangs from the body's lower edge: the centre lies at 54 + 590 = 644, which leaves 54 free
    // below the view.
    GameObject& view =
        AddObject(*parts.body, "View", {.anchor = {0.5f, 0}, .position = {0, 54 + kView.y / 2}, .size = kView});
    view.Add<Image>(BoxStyle{.top = Rgb(0x4F38A8), .bottom = Rgb(0x3F2A93), .radius = 56});
    panel.container = &AddObject(view, "Path", {.size = kView});
    panel.scrollRect = &view.Add<ScrollView>();
    panel.scrollRect->Bind(panel.container);
    panel.giftPopup = &GiftBubble::AddTo(*parts.body);
}

// Leaves `buttonPlace` and `durationText` to the caller, as these differ between the home page and
// the table.
void DressButton(WinStreakButtonController& streak, GameObject& button) {
    Image& sign =
        AddBox(button, "Wins", RoundShape(0xFF7A2E, 4), {.anchor = {1, 1}, .position = {-12, -12}, .size = vec2(56)});
    streak.button = &button;
    streak.streakAmountText = &AddLabel(sign.Object(), "Text", "0", 34, {.position = {0, 1}, .size = vec2(46)});
    streak.plusText = &AddLabel(button, "Plus", "+1", 64, {.size = {120, 80}});
}

}  // namespace

void AddWinStreakPopup(GameObject& canvas) { AddPanel<WinStreakUI>(canvas, "WinStreakPanel", BuildWinStreak); }

void AddHomeWinStreakButton(MainPageUIController& page) {
    HomeButton added = page.AddButton(MainPageUIController::Side::Right, "HomeWinStreakButton", "fire", "");
    GameObject& button = added.button->Object();
    auto& streak = page.Object().Add<WinStreakButtonController>(true);
    // At home the place is the button's parent; at the table it is the button itself.
    streak.buttonPlace = button.Parent();
    streak.durationText = added.caption;
    DressButton(streak, button);
    added.button->OnClick([] { WinStreakButtonController::OnClick(); });
    page.WinstreakButton = streak.buttonPlace;
}

void AddWinStreakEntry(GameObject& entries) {
    Button& button = AddSquareButton(entries, "WinStreakButton", "fire", {.size = vec2(TableEntries::kSize)});
    // The button starts inactive. The controller goes on `entries`, so it isn't part of what is
    // switched off here.
    button.Object().SetActive(false);
    auto& streak = entries.Add<WinStreakButtonController>(false);
    streak.buttonPlace = &button.Object();
    streak.durationText =
        &AddLabel(button.Object(), "Time", "", 28, {.anchor = {0.5f, 0}, .position = {0, -20}, .size = {150, 36}});
    DressButton(streak, button.Object());
    button.OnClick([] { WinStreakButtonController::OnClick(); });
}

}  // namespace game
