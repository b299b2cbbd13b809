/*
 * Builds the challenge mode in three parts: an object with its controllers, the screen around the
 * table, and four panels over it. The builders put pieces together with the kit's helpers and
 * store what must change later in fields of the screen, the panels or the controllers. Presses are
 * passed on to those same components, so the layout holds no rules of play. While the screen is
 * being built, the merge button and the target register themselves with GamePlayUIController and
 * TargetController, so both instances must exist by then.
 */
#include "scenes/ChallengeScreens.h"

#include "engine/Wording.h"
#include "engine/ui/Button.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Image.h"
#include "features/challenge/ChallengeGiftController.h"
#include "features/challenge/ChallengeLevelTimeLimitUI.h"
#include "features/challenge/ChallengeLevelsContainer.h"
#include "features/challenge/ChallengeModeGamePlayManager.h"
#include "features/challenge/ChallengeModeLevelComplete.h"
#include "features/challenge/ChallengeModeLevelFailUI.h"
#include "features/challenge/ChallengeModeMoveController.h"
#include "features/challenge/ChallengeModeQuitUI.h"
#include "features/challenge/ChallengeModeTimerController.h"
#include "features/challenge/ChallengeModeUI.h"
#include "features/challenge/ChallengeRewardButtons.h"
#include "features/challenge/ChallengeSaveLoadController.h"
#include "features/challenge/TargetUIControllerChallangeMode.h"
#include "kit/LateButton.h"
#include "kit/pieces/PanelFrame.h"
#include "kit/pieces/Row.h"
#include "scenes/AddPanel.h"
#include "scenes/BoosterScreens.h"
#include "scenes/GameScenes.h"
#include "scenes/Screens.h"
#include "table/board/MergeButton.h"
#include "table/flow/GamePlayUIController.h"
#include "table/levels/SpawnPlacedCoinsOnTable.h"
#include "table/levels/TargetController.h"
#include "table/levels/TargetItemUIContainerBase.h"

namespace game {

namespace {

using namespace kit;

// The screen

GameObject& AddInfo(GameObject& header, const char* name, float width) {
    // Cells get a size but no position, because the Row on the header lines them up.
    return AddObject(header, name, {.size = {width, 100}});
}

void AddLevelName(GameObject& header, ChallengeModeUI& screen) {
    GameObject& name = AddInfo(header, "Level", 190);
    screen.challengeLevelText = &AddLabel(name, "Number", "", 46, {.position = {0, 20}, .size = {186, 52}});
    screen.levelHardnessTextValue = &AddLabel(name, "Hardness", "", 32, {.position = {0, -25}, .size = {186, 40}});
    screen.levelHardnessTextValue->SetColor(engine::Rgb(0xFFD23D));
}

void AddMoves(GameObject& header, ChallengeModeUI& screen) {
    GameObject& moves = AddInfo(header, "Moves", 150);
    screen.moveTextValue = &AddLabel(moves, "Count", "", 56, {.position = {0, 16}, .size = {146, 62}});
    AddLabel(moves, "Caption", "MOVES", 28, {.position = {0, -27}, .size = {146, 36}});
    // This is the cell of the moves alone. The level's name and hardness lie outside it and are
    // not touched when this area is switched.
    screen.levelAndMoveInfoArea = &moves;
}

void AddClock(GameObject& header, ChallengeModeUI& screen) {
    GameObject& clock = AddInfo(header, "Clock", 270);
    AddIcon(clock, "stopwatch", {.anchor = {0, 0.5f}, .position = {40, 0}, .size = vec2(72)});
    screen.counterBar = &AddBar(clock, "Bar", {.position = {40, -24}, .size = {184, 28}});
    screen.counterTextValue = &AddLabel(clock, "Text", "", 46, {.position = {40, 18}, .size = {184, 52}});
    // The whole cell is handed over, not a picture, so hiding it takes the stopwatch, the bar and
    // the text along.
    screen.counterBackgroundImage = &clock;
}

// Unlike the other cells this one is tied to the TargetController instead of the screen. It holds
// a single target place and starts hidden, so a level without a target shows no empty cell.
void AddTarget(GameObject& header) {
    GameObject& row = AddInfo(header, "ChallengeTarget", 100);
    auto& display = row.Add<TargetUIControllerChallangeMode>();
    display.targetItemUIList.push_back(AddTargetPlace(row));
    TargetController::Instance()->targetUIControllerChallenge = &display;
    row.SetActive(false);
}

// The MergeButton component, its canvas group and the button share one object. The press looks up
// GamePlayUIController when it happens, but the last line needs that instance already while
// building.
void AddMergeButton(GameObject& column) {
    Button& press = AddBigButton(column, "MergeButton", Tone::Green, "BottomMenu_MergeButton",
                                 {.anchor = {0.5f, 0}, .position = {0, 312}, .size = {458, 158}});
    auto& merge = press.Object().Add<MergeButton>();
    merge.mergeCanvasGroup = &press.Object().Add<CanvasGroup>();
    press.OnClick([] { GamePlayUIController::Instance()->OnClickMergeButton(); });
    GamePlayUIController::Instance()->ChallengeMergeButton = &merge;
}

// Serves both the level screen and the fail panel. The retry component sits on the button's own
// object, so the reference that the press captures holds as long as that component is not removed.
// The caller gets the whole button object back, to show or hide it together with its video badge.
GameObject& AddRetry(GameObject& parent, const char* name, const Place& place) {
    Button& press = AddSquareButton(parent, name, "retry", place);
    Image& price = AddBox(press.Object(), "Price", RoundShape(0xFFB21E, 4),
                          {.anchor = {1, 0}, .position = {-10, 8}, .size = vec2(58)});
    AddIcon(price.Object(), "video", {.size = vec2(36)});
    auto& retry = press.Object().Add<ChallengeModeRetryButton>();
    retry.button = &press;
    press.OnClick([&retry] { retry.OnRewardedButtonClicked(); });
    return press.Object();
}

// Both buttons hang from the upper right corner. Their centres are 224 - 92 = 132 apart and each
// is 112 wide, which leaves a gap of 20 between them; a larger size needs a larger step.
void AddLevelButtons(GameObject& column, ChallengeModeUI& screen) {
    Button& quit = AddSquareButton(column, "QuitChallengeButton", "home",
                                   {.anchor = {1, 1}, .position = {-92, -98}, .size = vec2(112)});
    quit.OnClick([&screen] { screen.OnClickCloseChallengeLevelButton(); });
    screen.closeChallengeLevelButton = &quit.Object();

    screen.retryChallengeLevelButton =
        &AddRetry(column, "RetryChallengeButton", {.anchor = {1, 1}, .position = {-224, -98}, .size = vec2(112)});
}

// The panels

/// A button that helps for a video.
template <class Help>
Ref<GameObject> AddHelp(const PanelParts& parts, const char* name, const char* text) {
    // Help must offer kAmount, a button field and OnRewardedButtonClicked. The amount on the label
    // is read from the same constant, so "+{count} SEC" with a kAmount of 30 would read "+30 SEC".
    // The place is fixed, so two of these on one panel cover each other and just one should be
    // active at a time.
    Button& press = AddBigButton(*parts.body, name, Tone::Green, TextWith(text, std::to_string(Help::kAmount)),
                                 {.anchor = {0.5f, 0}, .position = {0, 226}, .size = {624, 158}});
    AddVideoSign(press);
    auto& help = press.Object().Add<Help>();
    help.button = &press;
    press.OnClick([&help] { help.OnRewardedButtonClicked(); });
    return &press.Object();
}

void BuildTimeLimit(ChallengeLevelTimeLimitUI& panel) {
    PanelParts parts = BuildPanel(panel, {.title = "CLevelTimeLimitCanvas_CompleteTimer",
                                          .picture = "stopwatch",
                                          .buttonName = "StartChallengeButton",
                                          .buttonText = "CLCard_FirstPlay_Play",
                                          .hasCloseButton = false});
    // Picture and time share the frame: the stopwatch moves left to -170, and the label, centred
    // at 150 and 380 wide, takes the room from -40 to 340.
    parts.picture->Object().Rect().SetAnchoredPosition({-170, 0});
    panel.completeTimerText =
        &AddLabel(*parts.pictureFrame, "Time", "", 120, {.position = {150, 0}, .size = {380, 150}});
    // The point is the stopwatch itself, so it follows the shift made above.
    panel.timerTransformPoint = &parts.picture->Object();
    panel.continueButton = &parts.button->Object();
    parts.button->OnClick([&panel] { panel.OnClickContinueButton(); });
}

void BuildComplete(ChallengeModeLevelComplete& panel) {
    PanelParts parts = BuildPanel(panel, {.title = "CLevelComplete_Title",
                                          .picture = "trophy",
                                          .sentence = "Well played!",
                                          .buttonName = "ContinueChallengeButton",
                                          .buttonText = "LevelEnd_ContinueButton",
                                          .hasCloseButton = false});
    // Stands on the lower edge of the trophy's frame. The panel gets the amount to fill in and the
    // whole row, coin and text together, as the place of the reward.
    GameObject& reward =
        AddObject(*parts.pictureFrame, "Reward", {.anchor = {0.5f, 0}, .position = {0, 52}, .size = {360, 90}});
    AddIcon(reward, "coin", {.position = {-70, 0}, .size = vec2(84)});
    panel.rewardMoneyAmountText = &AddLabel(reward, "Amount", "", 70, {.position = {50, 0}, .size = {180, 84}});
    panel.coinRewardTransform = &reward;
    parts.button->OnClick([&panel] { panel.OnClickContinueButton(); });
    panel.Object().Add<LateButton>(&parts.button->Object(), 0.5f, 1.05f);
}

// One panel serves both ways to fail. It is built with the ribbons, the help buttons and the
// picture for either reason, and nothing is hidden here; the panel has to choose by the reason.
// BuildPanel gets no title, since the ribbons take its place, and no main button, since the help
// buttons do.
void BuildFail(ChallengeModeLevelFailUI& panel) {
    PanelParts parts = BuildPanel(panel, {.picture = "hourglass",
                                          .sentence = "So close! Go on from here?",
                                          .linkName = "NoThanksChallengeButton",
                                          .linkText = "CModePresentation_NoThanks",
                                          .hasCloseButton = false,
                                          .height = 960});
    const Place title{.anchor = {0.5f, 1}, .position = {0, -8}};
    // Both ribbons take the same place, so one of them must be hidden. What is kept is the parent
    // of the object that AddRibbon returns, so that switching it takes the ribbon with its text.
    panel.outOfMovesText = AddRibbon(*parts.body, "OutOfMoves", "CLevelFail_Title_OutOfMove", title).Object().Parent();
    panel.outOfTimeText = AddRibbon(*parts.body, "OutOfTime", "CLevelFail_Title_OutOfTime", title).Object().Parent();
    panel.reasonPicture = parts.picture;
    parts.pictureFrame->Rect().SetSizeDelta({764, 400});
    parts.pictureFrame->Rect().SetAnchoredPosition({0, -328});
    parts.picture->Object().Rect().SetSizeDelta(vec2(290));
    parts.sentence->Object().Rect().SetAnchoredPosition({0, 356});
    panel.plusMoveButton = AddHelp<AddMoveToChallengeLevelButton>(parts, "PlusMovesButton", "+{count} MOVES");
    panel.plusTimeButton = AddHelp<AddTimeToChallengeLevelButton>(parts, "PlusTimeButton", "+{count} SEC");
    // Sits in the lower right corner of the enlarged frame. Its centre is 74 from both edges and
    // half its size is 56, so a margin of 18 remains.
    panel.retryButton =
        &AddRetry(*parts.pictureFrame, "RetryButton", {.anchor = {1, 0}, .position = {-74, 74}, .size = vec2(112)});
    panel.Object().Add<LateButton>(&parts.link->Object(), 2.5f, 1.1f);
    parts.link->OnClick([&panel] { panel.OnClickNoThanksButton(); });
}

// The one panel here that does not ask to go without a close button, because a player may change
// their mind. Just the confirming button gets a handler here; staying in the level needs none from
// this builder.
void BuildQuit(ChallengeModeQuitUI& panel) {
    PanelParts parts = BuildPanel(panel, GivingUp({.title = "CLevelQuit_Title",
                                                   .picture = "home",
                                                   .sentence = "CLevelQuit_Description",
                                                   .buttonName = "ConfirmQuitButton"}));
    parts.button->OnClick([&panel] { panel.OnClickConfirmButton(); });
}

}  // namespace

// The level's manager is added first, as the later components are stored in its fields. All of
// them live on one object and so share its life.
void AddChallengeMode() {
    GameObject::Create("ChallengeMode", nullptr, [](GameObject& object) {
        // These two note how a level ended before that is saved.
        auto& level = object.Add<ChallengeModeGamePlayManager>();
        object.Add<ChallengeGiftController>();
        object.Add<ChallengeSaveLoadController>();
        object.Add<ChallengeLevelsContainer>();
        level.spawnPlacedCoinsOnTable = &object.Add<SpawnPlacedCoinsOnTable>();
        level.challengeModeTimerController = &object.Add<ChallengeModeTimerController>();
        level.challengeModeMoveController = &object.Add<ChallengeModeMoveController>();
        // Both limits start switched off, so neither the clock nor the count of moves runs before
        // a level enables what it needs.
        level.challengeModeTimerController->SetEnabled(false);
        level.challengeModeMoveController->SetEnabled(false);
    });
}

void AddChallengeScreen(GameObject& canvas) {
    GameObject& object = AddLayer(canvas, "Screen");
    // Hidden before ChallengeModeUI is added, so that component does not become active while the
    // fields that the calls below fill are still unset.
    object.SetActive(false);
    auto& screen = object.Add<ChallengeModeUI>();
    GameObject& column = AddSafeColumn(object);
    AddLevelButtons(column, screen);
    GameObject& header =
        AddObject(column, "Header", {.anchor = {0.5f, 0.8f}, .position = {0, 148}, .size = {700, 116}});
    header.Add<Image>(ControlShape());
    header.Add<Row>(14.0f, 30.0f);
    // The order of these four calls is the order of the cells in the row.
    AddLevelName(header, screen);
    AddMoves(header, screen);
    AddClock(header, screen);
    AddTarget(header);
    GameObject& menu = AddBottomMenu(column);
    AddMergeButton(menu);
    AddChallengeBoosterBar(menu, screen);
}

// Later ones lie over earlier ones.
void AddChallengePopups(GameObject& canvas) {
    // The two results come last, so a level that ends while the question about quitting is open
    // shows its result on top of it.
    AddPanel<ChallengeLevelTimeLimitUI>(canvas, "ChallengeTimeLimitPanel", BuildTimeLimit);
    AddPanel<ChallengeModeQuitUI>(canvas, "ChallengeQuitPanel", BuildQuit);
    AddPanel<ChallengeModeLevelFailUI>(canvas, "ChallengeFailPanel", BuildFail);
    AddPanel<ChallengeModeLevelComplete>(canvas, "ChallengeCompletePanel", BuildComplete);
}

}  // namespace game
