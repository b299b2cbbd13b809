/*
 * Builds the game's canvases, the controllers on them and the sound objects in code. AddScreens is
 * the entry: it makes the UIManager, then one canvas after another, and stores each part in the
 * fields of the controller that uses it. Several builders reach parts of earlier ones through
 * Instance(), so the order of the calls is part of the design. CanvasOrder decides which canvas
 * lies above which, and within a canvas the order of the children does.
 */
#include "scenes/Screens.h"
#include "core/ParticlePlayer.h"

#include "core/CurrentGame.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/audio/AudioSource.h"
#include "engine/render/ParticleSystem.h"
#include "engine/ui/Button.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Image.h"
#include "features/challenge/ChallengeModeUI.h"
#include "features/competitions/RaceStartPanelUIController.h"
#include "features/home/UIManager.h"
#include "features/migration/MigrationBetweenControlsUIController.h"
#include "features/settings/SettingsPanel.h"
#include "features/shop/ShopController.h"
#include "features/tutorial/Spotlight.h"
#include "kit/HeaderController.h"
#include "kit/IndicatorCanvas.h"
#include "kit/Loading.h"
#include "kit/SafeArea.h"
#include "kit/SafeAreaChecker.h"
#include "kit/SoundController.h"
#include "kit/ThemeManager.h"
#include "kit/UIShowController.h"
#include "kit/pieces/Pieces.h"
#include "kit/pieces/Row.h"
#include "scenes/BoosterScreens.h"
#include "scenes/Calendar.h"
#include "scenes/ChallengeScreens.h"
#include "scenes/Competitions.h"
#include "scenes/DailyRewards.h"
#include "scenes/HomePage.h"
#include "scenes/Popups.h"
#include "scenes/RaceScreens.h"
#include "scenes/WinStreakScreens.h"
#include "table/board/MergeButton.h"
#include "table/board/look/CameraController.h"
#include "table/board/look/TutorialHandParent.h"
#include "table/flow/AfterMergeIndicatorsController.h"
#include "table/flow/GamePlayUIController.h"
#include "table/flow/MoneyVirtualController.h"
#include "table/flow/ResourcePanelUI.h"
#include "table/flow/ResourceUIPositioner.h"
#include "table/flow/ResourceUISwitch.h"
#include "table/flow/TableEntries.h"
#include "table/levels/CheckPointBarUIController.h"
#include "table/levels/DealButton.h"
#include "table/levels/TargetController.h"
#include "table/levels/TargetItemUIBase.h"
#include "table/levels/TargetItemUIContainerBase.h"
#include "table/levels/TargetUIControllerNew.h"

namespace game {

namespace {

using namespace kit;

// Some popups raise the resources above themselves.
enum CanvasOrder { GamePlay = 1, Helpers = 2, Resources = 3, Popups = 5, Indicators = 20, Splash = 30 };

// Places are those of a 1080 x 1920 screen; of a longer one's additional height, each keeps its share below it.
Place Below(float top, vec2 size, float share, float x = 0) {
    // Top is the distance from the screen's upper edge to the piece's pivot, and share is the
    // height of the anchor, counted from below. For top 1610 and share 0.2 the offset is 1920 *
    // 0.8 - 1610 = -74, so on a 1920 screen the piece stands at 384 - 74 = 310 from the bottom. On
    // a 2400 screen it stands at 480 - 74 = 406: of the 480 more, a fifth went below it.
    return {.anchor = {0.5f, share}, .position = {x, 1920 * (1 - share) - top}, .size = size};
}

// Builds one look of a target, switched off until something shows it. Item has to derive from
// TargetItemUIBase, as the result is returned as that. The coin, the number and the sign are
// children of the frame and so move with it, while the alpha of the outer group fades them all
// together.
template <class Item>
Ref<TargetItemUIBase> AddTargetItem(GameObject& place, const char* name, float size, float alpha,
                                    const char* sign = nullptr) {
    GameObject& object = AddObject(place, name, {.size = vec2(size)});
    object.SetActive(false);
    object.Add<CanvasGroup>().SetAlpha(alpha);
    Item& item = object.Add<Item>();
    item.ItemImage = &AddBox(object, "Frame",
                             {.top = vec4(1),
                              .bottom = vec4(1),
                              .radius = 1000,
                              .shadowBlur = 8,
                              .shadowOffset = {0, -4},
                              .shadowColor = Rgb(0x180C45, 0.5f)},
                             {.size = vec2(size)});
    GameObject& frame = item.ItemImage->Object();
    // Measures follow from size: a target of 84 gets a coin of about 74 with a border of about 3
    // and digits of 42.
    item.CoinImage =
        &AddBox(frame, "Coin",
                {.radius = 1000, .border = size * 0.035f, .borderColor = vec4(0.94f, 0.94f, 0.94f, 1), .gloss = 0.25f},
                {.size = vec2(size * 0.88f)});
    item.CoinNumberText =
        &AddLabel(frame, "Number", "", size * 0.5f, {.position = {0, 1}, .size = vec2(size * 0.7f, size * 0.6f)});
    item.CoinTargetPoint = &object;
    if (sign) AddIcon(frame, sign, {.anchor = {1, 0}, .position = {-8, 10}, .size = vec2(34)});
    return &item;
}

}  // namespace

// The Canvas component is added in the creation callback and is there when this returns;
// AddResourcePanel relies on that when it asks for it at once.
GameObject& AddCanvas(const char* name, int order) {
    return GameObject::CreateUI(name, nullptr, [order](GameObject& canvas) { canvas.Add<Canvas>(order); });
}

// One place holds four looks of a target on top of each other, and its container gets a pointer to
// each. The place and all four looks start inactive, so a new place shows nothing until the
// container and a look in it are switched on.
Ref<TargetItemUIContainerBase> AddTargetPlace(GameObject& row) {
    GameObject& place = AddObject(row, "Target", {.size = vec2(82)});
    place.SetActive(false);
    auto& container = place.Add<TargetItemUIContainerNew>();
    container.CompleteTargetItemUI = AddTargetItem<TargetItemUIBase>(place, "Completed", 68, 0.9f, "check");
    container.CurrentTargetItemUI = AddTargetItem<CurrentTargetItemUI>(place, "Current", 84, 1);
    container.NextTargetItemUI = AddTargetItem<TargetItemUIBase>(place, "Next", 64, 0.6f);
    container.NextAndLastItemUI = AddTargetItem<TargetItemUIBase>(place, "Last", 80, 1, "crown");
    return &container;
}

namespace {

void AddTargets(GameObject& parent) {
    constexpr int kPlaces = 5;
    GameObject& row = AddObject(parent, "Targets", {.size = {0, 90}});
    auto& display = row.Add<TargetUIControllerNew>();
    for (int i = 0; i < kPlaces; ++i) display.targetItemUIList.push_back(AddTargetPlace(row));
    row.Add<Row>(6);
    display.TargetUIContainer = &row;
    // The controller may not exist yet, in which case the display is built without being linked to
    // it here.
    if (auto* targets = TargetController::Instance()) targets->targetUIControllerNew = &display;
}

void AddCheckPointBar(GameObject& parent) {
    GameObject& object = AddObject(parent, "CheckPointBar", {.size = {410, 90}});
    auto& bar = object.Add<CheckPointBarUIController>();
    bar.filledImage = &AddBar(object, "Bar", {});
    // The bar's image lies in a hollow, and it is the hollow that gets stretched. Of the width of
    // 410 it takes 410 - 96 = 314, and with its centre moved 42 to the left it reaches from 6 to
    // 320. The badge begins at 326, so both ends have a gap of 6. The percent text uses the same
    // -42 to stay in the bar's middle.
    UIRect& hollow = bar.filledImage->Object().Parent()->Rect();
    hollow.SetAnchors({0, 0.5f}, {1, 0.5f});
    hollow.SetAnchoredPosition({-42, 0});
    hollow.SetSizeDelta({-96, 42});
    bar.percentText = &AddBarText(object, "Percent", 32, {.position = {-42, 1}, .size = {200, 40}});
    bar.badge = &AddIcon(object, "star", {.anchor = {1, 0.5f}, .position = {-42, 2}, .size = vec2(84)});
    bar.badgeText = &AddLabel(bar.badge->Object(), "Stage", "", 34, {.position = {0, -4}, .size = {60, 40}});
}

/// The checkpoint bar moves with the ground that it lies on. Without targets before it, that goes to the middle.
void AddBarPlaces(GameObject& column, GameObject& header, Place place) {
    // Needs the header's CheckPointBar child, so it runs after AddCheckPointBar. The reference is
    // the bar itself, but what is handed over as checkpointBar is the whole header.
    auto& checker = column.Add<SafeAreaChecker>();
    checker.safeAreaReferenceObject = header.Find("CheckPointBar");
    checker.checkpointBar = &header;
    // The two places keep the header's anchor and its pivot on the right edge, so without size
    // they mark where that edge goes.
    place.size = vec2(0);
    checker.checkpointBarSafedPosition = &AddObject(column, "BarPlace", place);
    // Without targets the header is the bar of 410 with 12 at each end, 434 in all. Its right edge
    // at half of that, 217, puts it in the middle; a change of either width has to be followed
    // here.
    place.position.x = 217;
    checker.checkpointBarTargetPassivePosition = &AddObject(column, "BarPlaceWithoutTargets", place);
}

void AddTopShadow(GameObject& canvas) {
    GameObject& shade = AddObject(canvas, "TopShadow", {.anchor = {0.5f, 1}, .size = {0, 260}, .pivot = {0.5f, 1}});
    // Anchored to both upper corners, the width of 0 means exactly as wide as the canvas.
    shade.Rect().SetAnchors({0, 1}, {1, 1});
    auto& image = shade.Add<Image>(BoxStyle{.top = vec4(1), .bottom = vec4(1, 1, 1, 0)});
    // Otherwise the strip would take touches meant for what lies behind it.
    image.SetRaycastTarget(false);
    GameObject::Create("ThemeManager").Add<ThemeManager>().TopShadowUIImage = &image;
}

/// What shows a new player that a button is to be pressed: a hand with some words, and a shade over all the rest.
void AddTutorialPointer(GameObject& button, const char* words, Ref<GameObject>& hand, Ref<GameObject>& shade) {
    // The shade is a sibling of the button, so it covers only what is drawn before it;
    // AddGamePlayScreen moves the menu to the end for that reason. It takes no touches itself, and
    // the Spotlight is told which button to keep lit.
    GameObject& behind = AddObject(*button.Parent(), "TutorialShade", {.size = vec2(6000)});
    behind.SetActive(false);
    behind.Add<Image>(BoxStyle{.top = Rgb(0x120735, 0.6f), .bottom = Rgb(0x120735, 0.6f)}).SetRaycastTarget(false);
    behind.Add<Spotlight>().lit = &button;
    shade = &behind;

    // Has no size and hangs on the middle of the button's upper edge, so offsets count from there.
    // The hand at -168 is centred 10 below the lower edge of a button 158 high. A button 250 off
    // the middle of a 1080 screen is 290 from the nearer side, and half the words take 270 of
    // that.
    GameObject& pointer =
        AddObject(button, "TutorialPointer", {.anchor = {0.5f, 1}, .position = {0, 0}, .size = vec2(0)});
    pointer.SetActive(false);
    // No wider than the screen leaves room for on both sides of the button.
    AddLabel(pointer, "Words", words, 68, {.position = {0, 96}, .size = {540, 90}});
    AddIcon(pointer, "hand", {.position = {160, -168}, .size = vec2(170)}).Object().Add<TutorialHandParentCanvas>();
    hand = &pointer;
}

// Controller has to offer the two tutorial fields, which AddTutorialPointer fills by reference.
// With x at -250 and 250, two buttons of 458 leave 42 between them and 61 at each side of a 1080
// screen.
template <class Controller>
Controller& AddActionButton(GameObject& parent, const char* name, Tone tone, const char* text, const char* hint,
                            float x) {
    Button& button = AddBigButton(parent, name, tone, text, Below(1610, {458, 158}, 0.2f, x));
    auto& controller = button.Object().Add<Controller>();
    AddTutorialPointer(button.Object(), hint, controller.tutorialHandParentCanvas,
                       controller.tutorialTransparentBackgroundImage);
    return controller;
}

/// Which of them shows is up to the layout.
GameObject& AddTopButtons(GameObject& column, HeaderController& layout, GamePlayUIController& screen) {
    GameObject& row = AddObject(column, "TopButtons",
                                {.anchor = {1, 1}, .position = {-36, -98}, .size = {0, 112}, .pivot = {1, 0.5f}});
    // The method pointer is copied into the handler, since the parameter is gone when the press
    // comes; the screen is only referred to.
    auto add = [&row, &screen](const char* name, const char* icon, void (GamePlayUIController::*click)()) -> Button& {
        Button& button = AddSquareButton(row, name, icon, {.size = vec2(112)});
        button.OnClick([&screen, click] { (screen.*click)(); });
        return button;
    };
    layout.restartButton = &add("RestartLevelButton", "retry", &GamePlayUIController::OnClickRestartButton).Object();
    layout.exitButtonInHeader = &add("ExitButton", "home", &GamePlayUIController::OnClickExitButton);
    // The remote setting is read once, while building, so a later change of it does not show or
    // hide this button.
    add("ShopButton", "shop", &GamePlayUIController::OnClickShopButton).Object().SetActive(Remote().ShopActive);
    AddSquareButton(row, "SettingsButton", "gear", {.size = vec2(112)}).OnClick([] {
        UIManager::Instance()->SettingsButtonClicked();
    });
    row.Add<Row>(14.0f);
    return row;
}

// Reads screen.Header and its CheckPointBar child, so the header must be complete before. The
// entries also join the list of what challenge mode closes.
void AddTableEntries(GameObject& column, GamePlayUIController& screen, GameObject& topButtons) {
    GameObject& entries = AddLayer(column, "TableEntries");
    auto& layout = entries.Add<TableEntries>();
    layout.header = screen.Header;
    layout.checkPointBar = screen.Header->Find("CheckPointBar");
    layout.topButtons = &topButtons;
    AddCalendarEntry(entries);
    AddWinStreakEntry(entries);
    AddRaceEntry(entries);
    screen.Entries = &entries;
    screen.ClosableUIsForChallengeMode.push_back(&entries);
}

void AddActionButtons(GameObject& menu, GamePlayUIController& screen) {
    auto& deal = AddActionButton<DealButton>(menu, "DealButton", Tone::Yellow, "BottomMenu_DealButton",
                                             "Tutorial_TapToDeal", -250);
    // The group and the click handler are in place before ChangeInteractable is called below.
    deal.dealButtonCanvasGroup = &deal.Object().Add<CanvasGroup>();
    deal.Object().Get<Button>()->OnClick([&screen] { screen.OnClickDealButton(); });
    screen.DealButton = &deal;

    auto& merge = AddActionButton<MergeButton>(menu, "MergeButton", Tone::Green, "BottomMenu_MergeButton",
                                               "Tutorial_ClickToMerge", 250);
    merge.mergeCanvasGroup = &merge.Object().Add<CanvasGroup>();
    merge.Object().Get<Button>()->OnClick([&screen] { screen.OnClickMergeButton(); });
    screen.MergeButton = &merge;
    // Until the table stands.
    deal.ChangeInteractable(false);
    merge.ChangeInteractable(false);
}

GameObject& AddGamePlayScreen() {
    GameObject& canvas = AddCanvas("GamePlayCanvas", CanvasOrder::GamePlay);
    AddTopShadow(canvas);
    auto& screen = canvas.Add<GamePlayUIController>();
    screen.GamePlayUICanvasGroup = &canvas.Add<CanvasGroup>();
    // The panels are looked up on each call and not now, because the popups are built after this
    // screen; one that does not exist is skipped.
    screen.CloseOtherPanels = [] {
        for (CanvasPanelBase* panel :
             std::initializer_list<CanvasPanelBase*>{SettingsPanel::Instance(), RaceStartPanelUIController::Instance()})
            if (panel) panel->ChangeActivation(false);
        ShopController::CloseShop();
    };
    GameObject& column = AddSafeColumn(canvas);

    // Further targets make it longer to the left; the daily bonus lies on its right.
    Place place = Below(236, {700, 104}, 0.8f, 362);
    // With the pivot on the right edge, x = 362 is where the header ends: 540 + 362 = 902 on a
    // 1080 screen, which leaves 178 beside it.
    place.pivot = {1, 0.5f};
    GameObject& header = AddObject(column, "Header", place);
    header.Add<Image>(ControlShape());
    header.Add<Row>(14.0f, 12.0f);
    AddTargets(header);
    AddCheckPointBar(header);
    AddBarPlaces(column, header, place);
    screen.Header = &header;
    // This assignment replaces the whole list, so it must come before the calls that append to it.
    screen.ClosableUIsForChallengeMode = {&header};
    auto& layout = canvas.Add<HeaderController>();
    layout.header = &header;

    // Made early because the action buttons, the boosters and the race strips go into it, then
    // moved to the end of the column once the other children are there.
    GameObject& menu = AddBottomMenu(column);
    AddActionButtons(menu, screen);
    AddBoosterBar(menu);
    screen.ClosableUIsForChallengeMode.push_back(&AddDailyBonusEntry(column));
    GameObject& topButtons = AddTopButtons(column, layout, screen);
    AddTableEntries(column, screen, topButtons);
    for (const auto& strip : AddRaceStrips(column, menu)) screen.ClosableUIsForChallengeMode.push_back(strip);
    // The shade around a button of the menu covers all the others.
    menu.SetSiblingIndex(column.Children().size() - 1);
    return canvas;
}

// Fills two references for the caller: item is the whole pill, and target is its icon, which
// AddIndicatorCanvas later hands on as the point for rewards.
GameObject& AddResource(GameObject& row, const char* name, const char* icon, Ref<GameObject>& item,
                        Ref<GameObject>& target) {
    GameObject& pill = AddObject(row, name, {.size = {236, 84}});
    pill.Add<Image>(ControlShape());
    pill.Add<ResourceUISwitch>(ControlShape(), HollowShape());
    target = &AddIcon(pill, icon, {.anchor = {0, 0.5f}, .position = {48, 1}, .size = vec2(68)}).Object();
    item = &pill;
    return pill;
}

// The icon ends at 48 + 34 = 82, so the text starts 12 after it and ends at 206 of the pill's 236.
Ref<Label> AddBesideIcon(GameObject& pill, const char* name, const char* text, float size) {
    return &AddLabel(pill, name, text, size,
                     {.anchor = {0, 0.5f}, .position = {94, 2}, .size = {112, 60}, .pivot = {0, 0.5f}}, Align::Left);
}

void AddResourcePanel() {
    GameObject& canvas = AddCanvas("ResourcePanel", CanvasOrder::Resources);
    GameObject& column = AddSafeColumn(canvas);
    auto& panel = canvas.Add<ResourcePanelUI>();
    panel.subCanvas = canvas.Get<Canvas>();
    panel.popUpCanvasGroup = &canvas.Add<CanvasGroup>();
    // Spans the column's upper edge and has no height, so the children's offsets count down from
    // that edge.
    GameObject& container = AddObject(column, "ResourceContainer", {});
    container.Rect().SetAnchors({0, 1}, {1, 1});
    container.Rect().SetSizeDelta(vec2(0));
    // The left edge is tied to the right side: 1080 - 1044 = 36 from the left on a column 1080
    // wide, the same as ShopPoint. On a column of 1200 it stands at 156, while ShopPoint stays at
    // 36. The row starts at the same offset as InGamePoint and MainMenuPoint.
    GameObject& row = AddObject(container, "Resources",
                                {.anchor = {1, 1}, .position = {-1044, -32}, .size = {0, 84}, .pivot = {0, 0.5f}});
    panel.vLayoutGroup = &row;
    GameObject& hearts = AddResource(row, "Hearts", "heart", panel.heartUI, panel.heartTargetPoint);
    panel.HeartText = &AddLabel(hearts, "Text", "5", 46, {.anchor = {0, 0.5f}, .position = {48, 5}, .size = {60, 56}});
    panel.HeartTimerText = AddBesideIcon(hearts, "Timer", "BottomMenu_EnergyFull", 38);
    panel.heartUI->Add<Button>().OnClick([] { GamePlayUIController::Instance()->OnClickShopHeartButton(); });
    // The inner call sets panel.moneyUI, so the button and the badge can be added to it only after
    // this.
    panel.MoneyText =
        AddBesideIcon(AddResource(row, "Money", "coin", panel.moneyUI, panel.moneyTargetPoint), "Text", "0", 44);
    panel.moneyUI->Add<Button>().OnClick([] { GamePlayUIController::Instance()->OnClickShopCoinsButton(); });
    auto& positioner = canvas.Add<ResourceUIPositioner>();
    positioner.container = &container;
    positioner.moneyText = panel.MoneyText;
    positioner.textColorWithoutHeader = Rgb(0xFFE48A);
    AddBadge(*panel.moneyUI, "+").Object().Parent()->Rect().SetAnchoredPosition({-8, 6});
    row.Add<Row>(28.0f);
    auto addPoint = [&container](const char* name, vec2 anchor, vec2 position) {
        return &AddObject(container, name, {.anchor = anchor, .position = position, .size = vec2(0)});
    };
    panel.VLayoutIngamePoint = addPoint("InGamePoint", {1, 1}, {-1044, -32});
    panel.VLayoutMainMenuPoint = addPoint("MainMenuPoint", {1, 1}, {-1044, -32});
    panel.VLayoutShopPoint = addPoint("ShopPoint", {0, 1}, {36, -32});
}

// Copies its targets from the resource panel, the challenge screen and the checkpoint bar, so all
// three have to be built and filled before. Boosters get a point of their own, 120 above the
// middle of the lower edge.
void AddIndicatorCanvas() {
    GameObject& canvas = AddCanvas("IndicatorCanvas", CanvasOrder::Indicators);
    // This canvas lies above the popups, and without this it could take their touches.
    canvas.Add<CanvasGroup>().SetBlocksRaycasts(false);
    canvas.Add<IndicatorCanvas>();
    canvas.Add<AfterMergeIndicatorsController>();
    auto& rewards = canvas.Add<MoneyVirtualController>();
    auto* resources = ResourcePanelUI::Instance();
    rewards.moneyTransformPoint = resources->moneyTargetPoint;
    rewards.heartTransformPoint = resources->heartTargetPoint;
    rewards.timerTransformPoint = ChallengeModeUI::Instance()->counterBackgroundImage;
    rewards.badgeTransformPoint = &CheckPointBarUIController::Instance()->badge->Object();
    rewards.boosterTransformPoint =
        &AddObject(canvas, "Boosters", {.anchor = {0.5f, 0}, .position = {0, 120}, .size = vec2(0)});
}

/// Paper from both sides and from above, thrown in turn.
void AddConfetti(CameraController& thrower) {
    // The indicator canvas lies above the popups, and so does the paper thrown on it.
    GameObject& canvas = IndicatorCanvas::Instance()->Object();
    struct Cannon {
        vec2 place;
        vec3 direction;
    };
    // Places are shares of the canvas: the side ones stand 2 percent in from each edge and throw
    // inwards, with mirrored directions.
    for (const Cannon& cannon :
         {Cannon{{0.02f, 0.35f}, {0.45f, 1, 0}}, {{0.98f, 0.35f}, {-0.45f, 1, 0}}, {{0.5f, 0.62f}, {0, 1, 0}}}) {
        GameObject& object = kit::AddObject(canvas, "Confetti", {.anchor = cannon.place});
        object.Transform().SetLocalScale(130);
        ParticleStyle style = ParticleStyle::Confetti();
        style.Direction = cannon.direction;
        style.Burst = 110;
        Ref<ParticlePlayer> confetti = &object.Add<ParticlePlayer>();
        confetti->ParticleSystem = &object.Add<ParticleSystem>(style);
        thrower.confettiParticles.push_back(confetti);
        // Both lists refer to the same three players, so a change to one of them affects the
        // race's confetti as well.
        thrower.confettiParticlesForRace.push_back(confetti);
    }
}

// Has the highest order of the canvases, so its opaque background hides the others while it is
// active.
GameObject& AddSplashScreen() {
    GameObject& canvas = AddCanvas("SplashScreenCanvas", CanvasOrder::Splash);
    AddLayer(canvas, "Background").Add<Image>(BoxStyle{.top = Rgb(0x3B2A86), .bottom = Rgb(0x2C1D68)});
    Loading& mark = AddIcon(canvas, "coin", {.size = vec2(260)}).Object().Add<Loading>();
    mark.Rainbow = false;
    mark.RotationSpeed = 0.4f;
    return canvas;
}

}  // namespace

void AddSounds() {
    // Makes one object for each known sound, and only the background music loops. The handler
    // refers to the loop's variable, which works because it runs within Create, before the next
    // sound. The source is added first, so it is there when the SoundController comes.
    for (const SoundController::Sound& sound : SoundController::All())
        GameObject::Create(sound.name, nullptr, [&sound](GameObject& object) {
            object.Add<AudioSource>().IsLooping = sound.play == AudioEnum::PlayBackgroundMusic;
            object.Add<SoundController>(sound);
        });
}

// The order is binding. The UIManager comes first because its fields are filled along the way. The
// game screen precedes the use of its Instance() below, and the challenge screen and the resource
// panel precede the indicator canvas, which copies their points. The confetti needs that canvas
// and also a CameraController, which must exist before this is called.
void AddScreens() {
    GameObject::Create("UIShowController").Add<UIShowController>();
    auto& screens = GameObject::Create("UIManager").Add<UIManager>();
    // The home, game, challenge and calendar canvases share one order, so the order alone does not
    // put one of them above another.
    GameObject& homePage = AddCanvas("MainMenuCanvas", CanvasOrder::GamePlay);
    GameObject& footer = AddCanvas("FooterCanvas", CanvasOrder::Helpers);
    screens.MainMenuCanvas = &homePage;
    screens.FooterCanvas = &footer;
    AddHomePage(homePage, footer);
    screens.GamePlayCanvas = &AddGamePlayScreen();
    screens.GamePlayHelperCanvasses = &AddCanvas("GamePlayHelperCanvasses", CanvasOrder::Helpers);
    GamePlayUIController::Instance()->HelperCanvas = screens.GamePlayHelperCanvasses;
    screens.ChallengeModeUI = &AddCanvas("ChallengeModeUI", CanvasOrder::GamePlay);
    AddCalendar(AddCanvas("CalendarCanvas", CanvasOrder::GamePlay));
    AddChallengeScreen(*screens.ChallengeModeUI);
    AddResourcePanel();
    GameObject& popups = AddCanvas("PopupCanvas", CanvasOrder::Popups);
    AddPopups(popups);
    // Goes on the popup canvas after the other popups, and so above them.
    MigrationBetweenControlsUIController::AddTo(popups);
    AddIndicatorCanvas();
    AddConfetti(*CameraController::Instance());
    screens.SplashScreenCanvas = &AddSplashScreen();
}

}  // namespace game
