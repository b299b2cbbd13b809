/*
 * Builds the calendar of daily challenges, the panel that offers it, and its entry button.
 * BuildCalendar sets up the full screen and lets one helper for each area add its part: month,
 * days, milestones, play and unlock. The helpers store pointers in CalendarUI, which later fills
 * the month in, and lead taps back to it; the play button answers to its own component. Positions
 * inside the content count down from its upper edge through BelowTop.
 */
#include "scenes/Calendar.h"

#include "core/CurrentGame.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "features/rewards/CalendarButtonController.h"
#include "features/rewards/CalendarUI.h"
#include "features/rewards/CalendarWellDoneUI.h"
#include "features/rewards/DayButton.h"
#include "features/rewards/GiftBoxController.h"
#include "features/rewards/GiftBubble.h"
#include "features/rewards/PlayButtonCalendar.h"
#include "features/shop/IAPUIItem.h"
#include "kit/ShownIf.h"
#include "kit/pieces/PanelFrame.h"
#include "kit/pieces/Row.h"
#include "reports/ads/QuietScreen.h"
#include "scenes/AddPanel.h"
#include "table/flow/TableEntries.h"

namespace game {

namespace {

using namespace kit;

/// In the middle, so far below the upper edge.
Place BelowTop(float top, vec2 size, float x = 0) { return {.anchor = {0.5f, 1}, .position = {x, -top}, .size = size}; }

// The month written here is a placeholder text; CalendarUI holds the label to change it. It also
// gets the objects of both arrows, so that it can show or hide them.
void AddMonthTitle(CalendarUI& calendar, GameObject& content) {
    calendar.monthTitleText = &AddRibbon(content, "Month", "September 2025", BelowTop(62, {}));
    // The arrows are characters in a label, so the button is made without a picture.
    auto addArrow = [&content](const char* name, const char* sign, float x) -> Button& {
        Button& button = AddSquareButton(content, name, "", BelowTop(62, vec2(104), x));
        AddLabel(button.Object(), "Sign", sign, 84, {.position = {0, 6}, .size = vec2(90)});
        return button;
    };
    Button& previous = addArrow("PreviousMonthButton", "\u2039", -410);
    previous.OnClick([&calendar] { calendar.GoToPreviousMonth(); });
    calendar.previousMonthButton = &previous.Object();
    Button& next = addArrow("NextMonthButton", "\u203A", 410);
    next.OnClick([&calendar] { calendar.GoToNextMonth(); });
    calendar.nextMonthButton = &next.Object();
}

void AddMilestones(CalendarUI& calendar, GameObject& content) {
    constexpr float kLength = 800, kTop = 212;
    calendar.GiftBar = &AddBar(content, "GiftBar", BelowTop(kTop, {kLength, 40}));
    Image& start = AddBox(content, "Count", RoundShape(0x35C759, 5), BelowTop(kTop, vec2(84), -kLength / 2));
    calendar.LevelCompleteCountText =
        &AddLabel(start.Object(), "Text", "0", 44, {.position = {0, 2}, .size = {70, 54}});
    const auto& steps = GiftBoxController::kMilestones;
    for (int i = 0; i < static_cast<int>(steps.size()); ++i) {
        // Spreads the gifts along the bar in proportion to the last milestone. A step at a quarter
        // of the last one lands at 800 * 0.25 - 400 = -200, and the last one at 400, the bar's
        // right end.
        const float x = kLength * static_cast<float>(steps[i]) / static_cast<float>(steps.back()) - kLength / 2;
        // Has no size of its own; it is a point on the bar that carries the gift and its number.
        GameObject& place = AddObject(content, "Milestone", BelowTop(kTop, vec2(0), x));
        Button& gift =
            AddSquareButton(place, ("GiftButton" + std::to_string(i + 1)).c_str(), "gift", {.size = vec2(96)});
        // The popup gets the index from 0, while the object names count from 1. The index is
        // copied, as the loop variable is gone when the tap comes.
        gift.OnClick([&calendar, i] { calendar.ShowGiftPopup(i); });
        // `milestones` needs an entry for each step in kMilestones, in the same order.
        CalendarUI::Milestone& milestone = calendar.milestones[i];
        milestone.giftButton = &gift.Object();
        milestone.tick =
            &AddIcon(gift.Object(), "check", {.anchor = {1, 0}, .position = {-6, 8}, .size = vec2(50)}).Object();
        milestone.number =
            &AddLabel(place, "Number", std::to_string(steps[i]), 36, {.position = {0, -68}, .size = {90, 44}});
    }
}

// Makes one cell without a date. The tick is the picture that the square button was created with,
// shrunk and moved to the lower right corner to leave the middle to the number.
void AddDay(CalendarUI& calendar, GameObject& grid, vec2 position, vec2 size) {
    GameObject& object = AddObject(grid, "Day", {.anchor = {0, 1}, .position = position, .size = size});
    Button& button = AddSquareButton(object, "DayButton", "check", {.size = size});
    auto& day = object.Add<DayButton>();
    day.ground = button.Object().Get<Image>();
    day.dayText = &AddLabel(button.Object(), "Text", "", 54, {.position = {0, 3}, .size = {90, 70}});
    GameObject& tick = *button.Object().Find("Icon");
    tick.Rect().SetAnchor({1, 0});
    tick.Rect().SetAnchoredPosition({-16, 16});
    tick.Rect().SetSizeDelta(vec2(42));
    // Order among siblings decides what covers what, so the tick is given a fixed place after the
    // number was added.
    tick.SetSiblingIndex(1);
    day.completedUI = &tick;
    button.OnClick([&calendar, &day] { calendar.OnClickDay(day); });
    // Cells are added row by row from the upper left, so the place in this list is also the place
    // in the grid.
    calendar.dayList.push_back(&day);
}

void AddGrid(CalendarUI& calendar, GameObject& content) {
    // A month of 31 days that begins in the last column needs 6 empty cells and 31 days, which
    // makes 37. They reach into a sixth row, hence the 6 in the height below.
    constexpr int kCells = 37, kWeek = 7;
    constexpr float kWidth = 136, kHeight = 124, kHead = 92;
    constexpr const char* kWeekdays[kWeek] = {"Calendar_Sunday",   "Calendar_Monday",   "Calendar_Tuesday",
                                              "Calendar_Wednesdy", "Calendar_Thursday", "Calendar_Friday",
                                              "Calendar_Saturday"};
    // Comes to 980 by 848. Half the height is added to 326 because the box is placed by its
    // middle, so its upper edge stays at 326 whatever the height.
    const vec2 size(kWeek * kWidth + 28, 6 * kHeight + kHead + 12);
    GameObject& grid = AddBox(content, "Days", FieldShape(50), BelowTop(326 + size.y / 2, size)).Object();
    // The 14 is half of the 28 spare units in the width. Column 0 has its middle at 82, column 6
    // at 898.
    auto middleOf = [](int column) { return 14 + (static_cast<float>(column) + 0.5f) * kWidth; };
    for (int i = 0; i < kWeek; ++i)
        AddLabel(grid, "Weekday", kWeekdays[i], 34,
                 {.anchor = {0, 1}, .position = {middleOf(i), -46}, .size = {kWidth, 44}});
    // In a place of its own, as the selected day comes to the front.
    GameObject& days = AddLayer(grid, "Cells");
    for (int i = 0; i < kCells; ++i) {
        // Whole-number division picks the row and the remainder the column: cell 36 falls in row
        // 5, column 1, at 218 across and 774 down.
        const float row = static_cast<float>(i / kWeek);
        AddDay(calendar, days, {middleOf(i % kWeek), -kHead - (row + 0.5f) * kHeight}, {116, 104});
    }
}

void AddCalendarPlayButton(GameObject& content) {
    Button& button = AddBigButton(content, "PlayCalendarButton", Tone::Green, "", BelowTop(1278, {660, 150}));
    auto& play = button.Object().Add<PlayButtonCalendar>();
    play.button = &button;
    play.PlayText = button.Object().Find("Text")->Get<Label>();
    // Leaves room on both sides. On a button 660 wide, centred words cover 120 to 540, the sign at
    // the left ends at 114 and the count at the right begins at 544.
    play.PlayText->Rect().SetSizeDelta({420, 100});
    // Both pictures share this place, so the component should show just one of them at a time.
    constexpr Place kSign{.anchor = {0, 0.5f}, .position = {74, 2}, .size = vec2(80)};
    play.RewardIcon = &AddIcon(button.Object(), "video", kSign).Object();
    play.PlayedIcon = &AddIcon(button.Object(), "check", kSign).Object();
    play.PlayeableLevelCountText =
        &AddLabel(button.Object(), "Count", "", 44, {.anchor = {1, 0.5f}, .position = {-66, 2}, .size = {100, 60}});
    button.OnClick([&play] { play.OnRewardedButtonClicked(); });
}

void AddUnlockButton(CalendarUI& calendar, GameObject& content) {
    Button& button =
        AddBigButton(content, "UnlockAllButton", Tone::Yellow, "Calendar_UnlockAll", BelowTop(1436, {660, 96}));
    Label& words = *button.Object().Find("Text")->Get<Label>();
    words.Rect().SetAnchoredPosition({-80, 3});
    // Moved left and narrowed so that the words end 135 units right of the middle, exactly where
    // the price begins.
    words.Rect().SetSizeDelta({430, 70});
    auto& item = button.Object().Add<IAPUIItem>(IAPProductType::allchallanges);
    item.PriceText =
        &AddLabel(button.Object(), "Price", "", 44, {.anchor = {1, 0.5f}, .position = {-110, 3}, .size = {170, 60}});
    // The tap goes to the calendar, although the shop item sits on this button and is given the
    // price label.
    button.OnClick([&calendar] { calendar.OnClickUnlockAllChallengesButton(); });
    calendar.unlockButton = &button.Object();
}

// Ground comes first and so lies behind the rest. The QuietScreen on the same object is of the
// kind that pauses.
void BuildCalendar(CalendarUI& calendar) {
    GameObject& screen = calendar.Object();
    screen.Rect().Stretch();
    screen.Add<QuietScreen>(QuietScreen::Kind::Pauses);
    AddLayer(screen, "Ground").Add<Image>(BoxStyle{.top = Rgb(0x6C4ED0), .bottom = Rgb(0x3B2A86)});
    GameObject& column = AddSafeColumn(screen);
    GameObject& content = AddObject(column, "Content", {.position = {0, 22}, .size = {1040, 1480}});
    calendar.popUpBackground = &content;
    AddMonthTitle(calendar, content);
    AddGrid(calendar, content);
    AddMilestones(calendar, content);
    AddCalendarPlayButton(content);
    AddUnlockButton(calendar, content);
    // Added after the other parts of the content, so that the bubble lies over the days and gifts.
    calendar.giftBubble = &GiftBubble::AddTo(content);
    // The home page has tabs to leave by.
    Button& close = AddSquareButton(column, "CloseCalendarButton", "home",
                                    {.anchor = {1, 1}, .position = {-92, -98}, .size = vec2(112)});
    close.OnClick([&calendar] { calendar.OnClickCloseButton(); });
    // Sits on the content and not on the button it governs, so that hiding the button does not
    // switch this off with it.
    content.Add<ShownIf>(&close.Object(), [] { return !Remote().HomePageActive; });
}

}  // namespace

void AddCalendar(GameObject& canvas) { AddPanel<CalendarUI>(canvas, "CalendarPanel", BuildCalendar); }

// A separate panel with a single button and no way to close it otherwise from this frame.
void AddCalendarOffer(GameObject& canvas) {
    AddPanel<CalendarWellDoneUI>(canvas, "CalendarOffer", [](CalendarWellDoneUI& panel) {
        PanelParts parts = BuildPanel(panel, {.title = "Calendar_Offer_Title",
                                              .picture = "calendar",
                                              .sentence = "Calendar_Offer_Description",
                                              .buttonName = "ContinueButton",
                                              .buttonText = "Calendar_Offer_Continue",
                                              .hasCloseButton = false});
        parts.button->OnClick([&panel] { panel.OnClickContinueButton(); });
    });
}

void AddCalendarEntry(GameObject& entries) {
    GameObject& object = AddObject(entries, "CalendarEntry", {.size = vec2(TableEntries::kSize)});
    // Read once, when the entry is built, while the close button above gets a condition to be
    // asked again.
    object.SetActive(!Remote().HomePageActive);
    auto& entry = object.Add<CalendarButtonController>();
    // Both sizes of the button do the same. The entry is held by reference, so it must live as
    // long as they do; it shares its object with them.
    auto open = [&entry] { entry.OnClick(); };
    entry.SmallButton = EntryButton::AddTo(object, "SmallCalendarButton", "calendar", 92, open);
    entry.BigButton = EntryButton::AddTo(object, "CalendarButton", "calendar", 112, open);
}

}  // namespace game
