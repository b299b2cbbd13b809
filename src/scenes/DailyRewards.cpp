/*
 * Builds the widgets of the daily bonus and the piggy bank in three places: pop-up panels, buttons
 * on the home page and an entry for a level. A builder makes the objects, stores pointers to them
 * in the fields of a controller and sends button presses back to that controller through lambdas
 * that hold it by reference, so the controller has to live as long as its buttons. What is shown
 * at a given moment is left to the controllers. AddDailyPopups reads a field of the main page that
 * AddHomeDailyRewards fills, so the home page has to be built first.
 */
#include "scenes/DailyRewards.h"

#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "features/home/MainPageUIController.h"
#include "features/rewards/DailyBonusButtonController.h"
#include "features/rewards/DailyBonusController.h"
#include "features/rewards/DailyBonusUIController.h"
#include "features/rewards/GiftKind.h"
#include "features/rewards/HomePagePiggyBankController.h"
#include "features/rewards/PiggyBankPanelUIController.h"
#include "features/rewards/WatchToWinButton.h"
#include "features/shop/IAPUIItem.h"
#include "kit/NotificationIndicator.h"
#include "kit/pieces/PanelFrame.h"
#include "kit/pieces/Row.h"
#include "scenes/AddPanel.h"
#include "table/levels/CheckPointPanel.h"

namespace game {

namespace {

using namespace kit;
using Side = MainPageUIController::Side;

// Top and bottom hold the same colour, which makes the card flat instead of graded.
constexpr BoxStyle kCard{
    .top = vec4(0.247f, 0.165f, 0.576f, 1), .bottom = vec4(0.247f, 0.165f, 0.576f, 1), .radius = 56};

// Daily bonus

void AddFreeCollect(DailyBonusUIController& panel, GameObject& body) {
    // The free gift: the amount on the left and, on the right, either the collect button or the
    // countdown to the next one.
    GameObject& card =
        AddBox(body, "FreeCoins", kCard, {.anchor = {0.5f, 1}, .position = {0, -236}, .size = {764, 210}}).Object();
    AddIcon(card, "coin", {.anchor = {0, 0.5f}, .position = {112, 0}, .size = vec2(128)});
    AddLabel(card, "Amount", "10", 84,
             {.anchor = {0, 0.5f}, .position = {190, 2}, .size = {130, 100}, .pivot = {0, 0.5f}}, Align::Left);
    // One place for both the button and the timer, so they cover each other. Neither is hidden
    // here; the panel gets pointers to both and has to choose.
    constexpr Place kRight{.anchor = {1, 0.5f}, .position = {-214, 6}, .size = {348, 130}};
    Button& collect = AddBigButton(card, "CollectButton", Tone::Green, "COLLECT", kRight);
    collect.OnClick([&panel] { panel.OnClickGetRewardButton(); });
    panel.getRewardButton = &collect.Object();
    GameObject& timer = AddObject(card, "Timer", kRight);
    AddIcon(timer, "stopwatch", {.anchor = {0, 0.5f}, .position = {44, 0}, .size = vec2(76)});
    panel.timer = &timer;
    panel.timerText = &AddLabel(timer, "Text", "", 52, {.position = {46, 2}, .size = {250, 70}});
}

// Makes one day's column and returns pointers to the parts that change with its state. The column
// has no size of its own: children are placed from a point on the track's top edge, so x alone
// moves the whole column.
DailyBonusItemUI AddBonus(GameObject& track, const GiftInfos& gift, float x, bool isLast) {
    constexpr float kDotHeight = -306;
    DailyBonusItemUI item;
    GameObject& column = AddObject(track, "Bonus", {.anchor = {0.5f, 1}, .position = {x, 0}, .size = vec2(0)});
    AddIcon(column, IconOf(gift.GiftType), {.position = {0, -84}, .size = vec2(104)});
    AddLabel(column, "Amount", AmountText(gift), 46, {.position = {0, -160}, .size = {170, 56}});
    // Check mark, lock and video button share this spot because they stand for states that exclude
    // one another.
    constexpr Place kState{.position = {0, -230}, .size = {150, 84}};
    item.Claimed = &AddIcon(column, "check", {.position = kState.position, .size = vec2(76)}).Object();
    item.LockedButton = &AddIcon(column, "lock", {.position = kState.position, .size = vec2(70)}).Object();
    Button& watch = AddBigButton(column, "DailyVideoButton", Tone::Yellow, "", kState);
    AddIcon(watch.Object(), "video", {.position = {0, 2}, .size = vec2(64)});
    auto& video = watch.Object().Add<WatchToWinButton>(AdsController::RewardTypes::DAILYBONUS);
    // The result is dereferenced at once, so a gift type in the bonus list must have a GiftKind.
    const GiftKind& kind = *GiftKind::Of(gift.GiftType);
    video.earned = EarnedRecord(kind.itemType, kind.itemName, gift.GiftAmount);
    video.button = &watch;
    watch.OnClick([&video] { video.OnRewardedButtonClicked(); });
    item.RVButton = &video;
    // The pivot is at the line's left end, so it starts at this column's dot and runs 184 to the
    // right, exactly the kDistance between columns in BuildDailyBonus. Change the two together.
    // The last column has no neighbour to reach and gets no line.
    if (!isLast)
        item.line = &AddBox(column, "Line", {}, {.position = {0, kDotHeight}, .size = {184, 10}, .pivot = {0, 0.5f}});
    item.dot = &AddBox(column, "Dot", {}, {.position = {0, kDotHeight}, .size = vec2(38)});
    return item;
}

void BuildDailyBonus(DailyBonusUIController& panel) {
    constexpr float kDistance = 184;
    PanelParts parts = BuildPanel(panel, {.title = "DAILY BONUS"});
    AddFreeCollect(panel, *parts.body);
    GameObject& track =
        AddBox(*parts.body, "Track", kCard, {.anchor = {0.5f, 1}, .position = {0, -546}, .size = {764, 356}}).Object();
    const auto& gifts = DailyBonusController::Instance()->GetBonuses();
    // Centres the row of columns on the track. Four gifts give a first x of -276, then -92, 92 and
    // 276. For an empty list size() - 1 wraps around, but the loop below doesn't run then and the
    // value goes unused.
    const float first = -kDistance * static_cast<float>(gifts.size() - 1) / 2;
    // Items are pushed in the order of the gifts, so an index means the same day in both lists.
    for (std::size_t i = 0; i < gifts.size(); ++i)
        panel.linkedBonusList.push_back(
            AddBonus(track, gifts[i], first + kDistance * static_cast<float>(i), i + 1 == gifts.size()));
    panel.resetTimerText =
        &AddLabel(*parts.body, "Reset", "", 44, {.anchor = {0.5f, 1}, .position = {0, -774}, .size = {700, 60}});
    FitHeight(*parts.body, 58);
}

// The controller goes on the page's object and not on the button, so it stays outside the place
// that it's given to manage.
void AddHomeDailyBonus(MainPageUIController& page) {
    HomeButton added = page.AddButton(Side::Left, "HomeDailyBonusButton", "gift", "ShopPanel_ButtonFree");
    auto& entry = page.Object().Add<DailyBonusButtonController>();
    GameObject& badge = added.badge->Object();
    entry.place = added.button->Object().Parent();
    // The badge's label is found by its object name, "Text"; renaming that child would break this
    // line.
    entry.bigButton = {&added.button->Object(), &badge, badge.Find("Text")->Get<Label>()};
    entry.descriptionText = added.caption;
    added.button->OnClick([&entry] { entry.OnClickOpenButton(); });
    page.DailyBonusButton = entry.place;
}

// Piggy bank

void BuildPiggyBank(PiggyBankPanelUIController& panel) {
    // There's no close button, so the link below is the way out of the panel without buying.
    PanelParts parts = BuildPanel(panel, {.title = "PIGGY BANK",
                                          .picture = "piggy-bank",
                                          .sentence = "Fill it at checkpoints, then break it!",
                                          .buttonName = "BreakPiggyBankButton",
                                          .buttonText = "BREAK",
                                          .linkName = "NoThanksButton",
                                          .linkText = "RaceStart_NoThanks",
                                          .hasCloseButton = false,
                                          .height = 1080});
    panel.pig = &parts.picture->Object();
    panel.pig->Rect().SetAnchoredPosition({0, 44});
    panel.slider = &AddBar(*parts.pictureFrame, "Bar", {.anchor = {0.5f, 0}, .position = {0, 66}, .size = {620, 64}});
    panel.piggyBankText =
        &AddBarText(*parts.pictureFrame, "Amount", 46, {.anchor = {0.5f, 0}, .position = {0, 68}, .size = {560, 60}});
    panel.breakButton = parts.button;
    panel.noThanksButton = &parts.link->Object();
    parts.link->OnClick([&panel] { panel.OnClickCloseButton(); });

    GameObject& button = parts.button->Object();
    // The caption moves up by 22 to leave room for the price, which goes under it inside the same
    // button.
    Label& words = *button.Find("Text")->Get<Label>();
    words.Rect().SetAnchoredPosition({0, 22});
    auto& item = button.Add<IAPUIItem>(IAPProductType::break_piggy_bank);
    item.PriceText = &AddLabel(button, "Price", "", 44, {.position = {0, -42}, .size = {400, 54}});
    // The pig doubles as the spawn point of the shop item, so the picture has to be stored in the
    // panel before this line.
    item.SpawnTransform = panel.pig;
    parts.button->OnClick([&item] { item.OnClickBuyButton(); });
}

void AddHomePiggyBank(MainPageUIController& page) {
    HomeButton added = page.AddButton(Side::Left, "HomePiggyBankButton", "piggy-bank", "");
    GameObject& button = added.button->Object();
    auto& bank = page.Object().Add<HomePagePiggyBankController>();
    bank.buttonPlace = button.Parent();
    // The button's own icon serves as the pig. It's raised by 10 to make room for the small bar
    // along the bottom edge.
    bank.pig = button.Find("Icon");
    bank.pig->Rect().SetAnchoredPosition({0, 10});
    bank.slider = &AddBar(button, "Bar", {.anchor = {0.5f, 0}, .position = {0, 18}, .size = {104, 16}});
    // The button was made with an empty caption because this label shows the amount.
    bank.piggyBankAmountText = added.caption;
    bank.notificationIndicator = added.badge;
    added.button->OnClick([&bank] { bank.OnClickPiggyBankButton(); });
    page.HomePagePiggyBank = bank.buttonPlace;
}

}  // namespace

void AddDailyPopups(GameObject& canvas) {
    // Both panels are made before the lines below, which ask for the piggy bank panel through
    // Instance().
    AddPanel<DailyBonusUIController>(canvas, "DailyBonusPanel", BuildDailyBonus);
    AddPanel<PiggyBankPanelUIController>(canvas, "PiggyBankPanel", BuildPiggyBank);
    CheckPointPanel::Instance()->PiggyBankPanel = PiggyBankPanelUIController::Instance();
    // Copies the value that AddHomePiggyBank stored in the page; a home button made later wouldn't
    // reach the checkpoint panel.
    CheckPointPanel::Instance()->HomePiggyBank = MainPageUIController::Instance()->HomePagePiggyBank;
}

void AddHomeDailyRewards(MainPageUIController& page) {
    AddHomeDailyBonus(page);
    AddHomePiggyBank(page);
}

GameObject& AddDailyBonusEntry(GameObject& column) {
    GameObject& object =
        AddObject(column, "DailyBonusEntry", {.anchor = {1, 0.8f}, .position = {-94, 148}, .size = vec2(0)});
    // The buttons hang on this child instead of on the object with the controller, so the place
    // can be switched off while the controller's object stays active.
    GameObject& place = AddObject(object, "Place", {.size = vec2(0)});
    auto& entry = object.Add<DailyBonusButtonController>();
    entry.isInLevel = true;
    entry.place = &place;
    // The big and the small button stand at the same place and open the same thing; the controller
    // gets both to pick from. The description is a child of the big one, so it's hidden along with
    // it.
    entry.bigButton =
        EntryButton::AddTo(place, "DailyBonusButton", "gift", 112, [&entry] { entry.OnClickOpenButton(); });
    entry.smallButton =
        EntryButton::AddTo(place, "SmallDailyBonusButton", "gift", 92, [&entry] { entry.OnClickOpenButton(); });
    entry.descriptionText = &AddLabel(*entry.bigButton.button, "Description", "", 28,
                                      {.anchor = {0.5f, 0}, .position = {0, -18}, .size = {140, 36}});
    return object;
}

}  // namespace game
