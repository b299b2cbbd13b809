/*
 * Builds the race's three panels and the ways into them: a button on the home page, one at the
 * table and two strips that show the racers. The build functions make the widgets, store them in
 * the controllers' fields and tie clicks to the controllers' methods. In the race panel, rank rows
 * and racers are separate objects, so a racer isn't bound to the row it starts in. Where a button
 * or strip begins hidden, its controller stands on an object outside the hidden part.
 */
#include "scenes/RaceScreens.h"

#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "features/competitions/RaceButtonController.h"
#include "features/competitions/RaceEndPanelUIController.h"
#include "features/competitions/RaceLine.h"
#include "features/competitions/RaceManager.h"
#include "features/competitions/RacePanelUIController.h"
#include "features/competitions/RaceStartButton.h"
#include "features/competitions/RaceTable.h"
#include "features/competitions/RaceTypes.h"
#include "features/competitions/SmallRaceManager.h"
#include "features/home/HomeBubble.h"
#include "features/home/MainPageUIController.h"
#include "features/rewards/GiftBubble.h"
#include "features/rewards/GiftRow.h"
#include "kit/NotificationIndicator.h"
#include "kit/pieces/PanelFrame.h"
#include "kit/pieces/Row.h"
#include "scenes/AddPanel.h"
#include "scenes/TimePill.h"
#include "table/flow/TableEntries.h"

namespace game {

namespace {

using namespace kit;

// Sets up two ways to start: the green button calls StartRace at once, while the yellow one goes
// through a RaceStartButton and its rewarded click. The panel keeps both objects.
void BuildStartPanel(RaceStartPanelUIController& panel) {
    // The sentence is a single space instead of being left out, because its label is stored below
    // for a text that comes later.
    PanelParts parts = BuildPanel(panel, {.title = "Race_Title",
                                          .picture = "star",
                                          .sentence = " ",
                                          .buttonName = "StartRaceButton",
                                          .buttonText = "RaceStart_StartText",
                                          .linkName = "NoThanksButton",
                                          .linkText = "RaceStart_NoThanks",
                                          .hasCloseButton = false,
                                          .height = 1240});
    GameObject& frame = *parts.pictureFrame;
    // The star moves up to make room for the time and the row of gifts; car and flag stand on
    // either side of it.
    parts.picture->Object().Rect().SetAnchoredPosition({0, 150});
    panel.TargetCoin = parts.picture;
    panel.TargetCoinText =
        &AddLabel(parts.picture->Object(), "Level", "", 110, {.position = {0, 4}, .size = {190, 130}});
    AddIcon(frame, "car", {.position = {-250, 175}, .size = vec2(150)});
    AddIcon(frame, "flag", {.position = {250, 150}, .size = vec2(150)});
    panel.RaceStartTimeText = AddTimePill(frame, {.position = {0, -60}, .size = {330, 84}});
    panel.raceRewards = &GiftRow::AddTo(frame, {.anchor = {0.5f, 0}, .position = {0, 108}, .size = {700, 150}});
    panel.RaceStartTitleText = parts.sentence;

    panel.StartFreeButton = &parts.button->Object();
    parts.button->OnClick([&panel] { panel.StartRace("Free"); });
    Button& watch = AddOtherButton(parts, "StartRaceForVideoButton", Tone::Yellow, "RaceStart_StartText");
    AddVideoSign(watch);
    auto& video = watch.Object().Add<RaceStartButton>();
    video.button = &watch;
    watch.OnClick([&video] { video.OnRewardedButtonClicked(); });
    panel.StartRewardedButton = &watch.Object();

    panel.NoThanksButton = &parts.link->Object();
    parts.link->OnClick([&panel] { panel.OnClickCloseButton(); });
}

// `index` tells who the racer is, not the rank held: it picks the face and marks the player, who
// gets a ground and a gold face. The pieces come back as references for the panel to update.
RacePanelUIController::Racer AddRacer(GameObject& row, int index) {
    const bool isPlayer = index == PlayersDataCreator::kPlayer;
    constexpr vec2 kBar{430, 54};
    RacePanelUIController::Racer racer;
    // The racer's pieces hang under this one object, so they can move to another row together.
    GameObject& place = AddLayer(row, "Racer");
    racer.place = &place;
    if (isPlayer) {
        Image& ground = AddLayer(place, "Ground")
                            .Add<Image>(BoxStyle{.top = Rgb(0x8E6FF0),
                                                 .bottom = Rgb(0x6A4ACB),
                                                 .radius = 40,
                                                 .border = 5,
                                                 .borderColor = Rgb(0xFFD75E)});
        // Mere decoration, so it takes no clicks.
        ground.SetRaycastTarget(false);
    }
    racer.slider = &AddBar(place, "Bar", {.position = {-34, 0}, .size = kBar});
    // The slider is the part that fills, and its parent is the hollow around it. The face goes on
    // the hollow, so it isn't a child of the part that changes.
    GameObject& hollow = *racer.slider->Object().Parent();
    if (!isPlayer) racer.slider->SetColor(vec4(0.75f, 0.7f, 1, 1));
    Image& face =
        AddBox(hollow, "Face", RoundShape(isPlayer ? 0xFFC83D : 0x6A4ACB, 5), {.anchor = {0, 0.5f}, .size = vec2(92)});
    AddIcon(face.Object(), RaceLine::kFaces[index], {.size = vec2(72)});
    racer.face = &face.Object();
    // Ends 121 before the right edge, and the gift button, which AddRank puts in the row, begins
    // at 116, so they don't touch.
    racer.level = &AddLabel(place, "Level", "", 46, {.anchor = {1, 0.5f}, .position = {-166, 2}, .size = {90, 60}});
    return racer;
}

// `index` counts from 0, the rank shown from 1. Rows are 128 high and stand 142 apart, which
// leaves gaps of 14; the fifth ends 1062 below the top of a panel 1136 high. There are five
// colours, so `index` must stay below 5.
void AddRank(RacePanelUIController& panel, GameObject& body, int index) {
    constexpr unsigned kColors[] = {0xFFB92E, 0xA9B4CC, 0xD08A4E, 0x5A41B5, 0x5A41B5};
    constexpr float kTop = 430, kStep = 142;
    GameObject& row =
        AddBox(body, "Rank", FieldShape(40),
               {.anchor = {0.5f, 1}, .position = {0, -kTop - kStep * static_cast<float>(index)}, .size = {792, 128}})
            .Object();
    // Made before the number and the gift, so these are drawn over whichever racer is put into the
    // row.
    panel.RankParents[index] = &AddLayer(row, "Place");
    Image& rank = AddBox(row, "Number", RoundShape(kColors[index], 5),
                         {.anchor = {0, 0.5f}, .position = {64, 0}, .size = vec2(80)});
    AddLabel(rank.Object(), "Text", std::to_string(index + 1), 46, {.position = {0, 2}, .size = vec2(70)});
    // Race level 0 decides for the whole panel which ranks get a gift button. A rank without
    // rewards there leaves its entry in RaceRewardedGiftBoxes unset.
    if (RaceManager::GetRaceLevel(0).GetRewards(index + 1).empty()) return;
    Button& gift = AddSquareButton(row, "RankGiftButton" + std::to_string(index + 1), "gift",
                                   {.anchor = {1, 0.5f}, .position = {-68, 0}, .size = vec2(96)});
    // The index is copied, since the parameter is gone by the time of the click.
    gift.OnClick([&panel, index] { panel.ShowRewardedPopup(index); });
    panel.RaceRewardedGiftBoxes[index] = &gift.Object();
}

void BuildRacePanel(RacePanelUIController& panel) {
    PanelParts parts = BuildPanel(panel, {.title = "Race_Title", .height = 1136});
    GameObject& body = *parts.body;
    panel.RaceTimeText = AddTimePill(body, {.anchor = {0.5f, 1}, .position = {0, -144}, .size = {360, 84}});
    Label& sentence =
        AddLabel(body, "Sentence", "", 44, {.anchor = {0.5f, 1}, .position = {0, -256}, .size = {770, 116}});
    sentence.SetWrapping(true);
    panel.RaceDescription = &sentence;
    // Rows come first, because a racer is built into RankParents[i], which AddRank fills. At the
    // start racer i stands in row i.
    for (int i = 0; i < RacePanelUIController::kRacers; ++i) AddRank(panel, body, i);
    for (int i = 0; i < RacePanelUIController::kRacers; ++i) panel.RaceSliders[i] = AddRacer(*panel.RankParents[i], i);
    // Comes last, so the bubble is drawn over the rows.
    panel.rewardShowPopup = &GiftBubble::AddTo(body);
}

// The sentence and the button's words are single spaces here, to be filled when the result is
// known. The trophy moves up so that the rank fits between it and the gifts.
void BuildEndPanel(RaceEndPanelUIController& panel) {
    PanelParts parts = BuildPanel(panel, {.title = "RaceEnd_Title",
                                          .picture = "trophy",
                                          .sentence = " ",
                                          .sentenceHeight = 210,
                                          .buttonName = "ClaimRaceButton",
                                          .buttonText = " ",
                                          .hasCloseButton = false,
                                          .height = 1226});
    parts.picture->Object().Rect().SetAnchoredPosition({0, 130});
    panel.OrderImage = parts.picture;
    panel.OrderText = &AddLabel(*parts.pictureFrame, "Rank", "", 100, {.position = {0, -82}, .size = {400, 120}});
    panel.raceRewards =
        &GiftRow::AddTo(*parts.pictureFrame, {.anchor = {0.5f, 0}, .position = {0, 104}, .size = {700, 150}});
    panel.RaceEndTitleText = parts.sentence;
    panel.ClaimButton = &parts.button->Object();
    parts.button->OnClick([&panel] { panel.OnClickClaimButton(); });
}

// Puts a small sign for the player's rank on a race button, with its middle at `corner`, a share
// of the button's size. It starts hidden, and the controller gets both the text and the sign.
void AddOrder(RaceButtonController& race, GameObject& button, vec2 corner) {
    Image& sign = AddBox(button, "Order", RoundShape(0xFFB92E, 4), {.anchor = corner, .size = {78, 50}});
    sign.Object().SetActive(false);
    race.orderText = &AddLabel(sign.Object(), "Text", "", 32, {.position = {0, 1}, .size = {66, 40}});
    race.orderBackground = &sign.Object();
}

}  // namespace

// The start and end panels come after the race panel and so are drawn over it.
void AddRacePopups(GameObject& canvas) {
    AddPanel<RacePanelUIController>(canvas, "RacePanel", BuildRacePanel);
    AddPanel<RaceStartPanelUIController>(canvas, "RaceStartPanel", BuildStartPanel);
    AddPanel<RaceEndPanelUIController>(canvas, "RaceEndPanel", BuildEndPanel);
}

void AddHomeRaceButton(MainPageUIController& page) {
    HomeButton added = page.AddButton(MainPageUIController::Side::Left, "HomeRaceButton", "flag", "");
    GameObject& button = added.button->Object();
    // Stands on the page and not in `buttonPlace`, so it stays active when that place is hidden.
    auto& race = page.Object().Add<RaceButtonController>();
    race.buttonPlace = button.Parent();
    race.descriptionText = added.caption;
    race.notificationIndicator = added.badge;
    race.popupUI = &HomeBubble::AddTo(*added.button, HomeBubble::Side::Right);
    AddOrder(race, button, {0.1f, 0.92f});
    added.button->OnClick([&race] { race.OnClick(); });
    page.RaceButton = race.buttonPlace;
}

// The button starts hidden, so the controller sits on `entries`, where it can run and bring the
// button up. Unlike on the home page, it gets no caption, badge or bubble.
void AddRaceEntry(GameObject& entries) {
    Button& button = AddSquareButton(entries, "RaceButton", "flag", {.size = vec2(TableEntries::kSize)});
    button.Object().SetActive(false);
    auto& race = entries.Add<RaceButtonController>();
    race.buttonPlace = &button.Object();
    AddOrder(race, button.Object(), {0.5f, 0});
    button.OnClick([&race] { race.OnClick(); });
}

// Makes one strip in `column` and one in `menu`. In both, the component sits on the outer object
// and what is seen is a child that starts hidden. The outer objects are returned, so switching
// them doesn't touch the state the components give to their children.
std::vector<Ref<GameObject>> AddRaceStrips(GameObject& column, GameObject& menu) {
    GameObject& strip = AddObject(column, "SmallRace", {});
    auto& small = strip.Add<SmallRaceManager>();
    GameObject& container = AddLayer(strip, "Container");
    container.Add<Image>(ControlShape()).SetRaycastTarget(false);
    container.SetActive(false);
    small.raceContainer = &container;
    small.RaceTimeText =
        &AddLabel(container, "Time", "", 34, {.anchor = {0, 0.5f}, .position = {96, 1}, .size = {140, 46}});
    small.racers = &RaceLine::AddTo(container, {});
    UIRect& line = small.racers->Rect();
    line.SetAnchors({0, 0.5f}, {1, 0.5f});
    line.SetAnchoredPosition({62, 0});
    // The line is 296 narrower than the container and moved 62 to the right, which leaves 210 free
    // on the left and 86 on the right. The time ends at 166, so it stays clear. A container 900
    // wide gives a line of 604.
    line.SetSizeDelta({-296, 24});

    GameObject& table = AddObject(menu, "RaceTable", {.anchor = {0.5f, 0}, .position = {0, 116}, .size = vec2(0)});
    auto& track = table.Add<RaceTable>();
    Button& button = AddSquareButton(table, "RaceTrackButton", "", {.size = {980, 132}});
    button.Object().SetActive(false);
    // The manager is looked up at the click and not now, so it needn't exist while the strips are
    // built, but must by then.
    button.OnClick([] { RaceManager::Instance()->OpenRace(); });
    track.RaceUi = &button.Object();
    track.racers = &RaceLine::AddTo(button.Object(), {.size = {840, 44}});
    return {&strip, &table};
}

}  // namespace game
