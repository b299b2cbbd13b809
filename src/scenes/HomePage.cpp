/*
 * Builds the home page out of game objects and components: sky, level path, play button, two edge
 * columns of buttons and, on a canvas of its own, a footer with three tabs. The helpers create
 * objects under the parent they get, and AddHomePage stores what it needs of them in the page
 * component. Order counts: the page and its columns exist before the helpers that add buttons
 * through the page run. Click handlers hold components by reference, so these must live as long as
 * their buttons.
 */
#include "scenes/HomePage.h"

#include "engine/render/ParticleSystem.h"
#include "engine/ui/Button.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Image.h"
#include "engine/ui/ScrollView.h"
#include "features/home/HomeBubble.h"
#include "features/home/MainMenuTabInside.h"
#include "features/home/MainPageCalendarButton.h"
#include "features/home/MainPageController.h"
#include "features/home/MainPageFooterCalendarUIController.h"
#include "features/home/MainPageFooterItem.h"
#include "features/home/MainPageFooterUIController.h"
#include "features/home/MainPageLevelContainerUI.h"
#include "features/home/MainPageLevelItemUI.h"
#include "features/home/MainPagePlayButtonUIController.h"
#include "features/home/MainPageUIController.h"
#include "kit/NotificationIndicator.h"
#include "kit/pieces/Pieces.h"
#include "kit/pieces/Row.h"
#include "kit/scenery/CircularWaweDecorator.h"
#include "kit/scenery/CloudManager.h"
#include "kit/scenery/CrownDecorator.h"
#include "scenes/Competitions.h"

namespace game {

namespace {

using namespace kit;
using Side = MainPageUIController::Side;

// Sizes and places are both multiplied by `scale`, so a smaller cloud keeps its form: 0.65 turns
// 420 by 180 into 273 by 117.
GameObject& CreateCloud(GameObject& sky, float scale) {
    GameObject& cloud = AddObject(sky, "Cloud", {.size = vec2(420, 180) * scale});
    struct Puff {
        vec2 place, size;
    };
    // The puffs are nearly transparent, so the cloud looks a little denser where they overlap.
    BoxStyle white{.top = vec4(1, 1, 1, 0.035f), .bottom = vec4(1, 1, 1, 0.015f), .radius = 1000};
    for (const Puff& puff : {Puff{{0, -40}, {420, 100}}, Puff{{-70, 10}, {180, 160}}, Puff{{70, 30}, {200, 190}}})
        AddBox(cloud, "Puff", white, {.position = puff.place * scale, .size = puff.size * scale});
    return cloud;
}

void AddSky(GameObject& canvas) {
    GameObject& sky = AddLayer(canvas, "Sky");
    auto& clouds = sky.Add<CloudManager>();
    clouds.canvasRect = &sky;
    clouds.speedRange = {12, 40};
    // A cloud prefab is a function that builds a new cloud under the parent it gets. These two
    // capture nothing, so they stay valid after AddSky returns.
    clouds.cloudPrefabs = {[](GameObject& parent) -> GameObject& { return CreateCloud(parent, 1); },
                           [](GameObject& parent) -> GameObject& { return CreateCloud(parent, 0.65f); }};
}

/// Light behind the player's level, and a crown on it.
void AddHonours(GameObject& parent) {
    // The object has no size: it is just the point through which the bars run.
    GameObject& rays = AddObject(parent, "Rays", {.size = vec2(0)});
    rays.Add<CircularWaweDecorator>();
    BoxStyle light{.top = Rgb(0xFFD75E, 0.22f), .bottom = Rgb(0xFFD75E, 0.22f), .radius = 1000};
    // A bar reaches out on both sides of the middle, so six of them, turned by 0 to 150 degrees,
    // look like twelve rays that stand 30 degrees apart.
    for (int i = 0; i < 6; ++i)
        AddBox(rays, "Ray", light, {.size = {18, 204}})
            .Transform()
            .SetLocalEulerAngles({0, 0, 30.0f * static_cast<float>(i)});
    AddIcon(parent, "crown", {.position = {0, 92}, .size = vec2(76)}).Object().Add<CrownDecorator>();
}

// Serves as the prefab of the level path: AddLevelPath stores its address, so it has to keep a
// signature that takes the parent and returns the item. The text stays empty and the disc wears
// the non-selected shape until the item is told which level it shows.
MainPageLevelItemUI& CreateLevelItem(GameObject& path) {
    constexpr vec2 kSize{148};
    GameObject& object = AddObject(path, "LevelItem", {.anchor = {0.5f, 1}, .size = kSize});
    auto& item = object.Add<MainPageLevelItemUI>();
    // Made before the disc, so that rays and sparkles are drawn behind it.
    GameObject& glow = AddObject(object, "Glow", {.size = vec2(0)});
    AddHonours(glow);
    ParticleStyle sparkle;
    sparkle.Colors = {Rgb(0xFFE48A, 0.7f), Rgb(0xFFFFFF, 0.5f)};
    // No burst: the looping system gives off a steady stream at its rate instead.
    sparkle.Burst = 0;
    sparkle.Rate = 14;
    sparkle.IsLooping = true;
    sparkle.LifeMin = 0.8f, sparkle.LifeMax = 1.4f;
    sparkle.SpeedMin = 70, sparkle.SpeedMax = 130;
    sparkle.Radius = 40;
    sparkle.SizeMin = 10, sparkle.SizeMax = 26;
    item.selectedLevelParticle = &glow.Add<ParticleSystem>(sparkle, true);
    item.selectedSprite = ButtonShape(Tone::Yellow, 1000);
    item.nonSelectedSprite = ControlShape();
    item.image = &AddBox(object, "Disc", item.nonSelectedSprite, {.size = kSize});
    item.leveText = &AddLabel(object, "Level", "", 62, {.position = {0, 3}, .size = kSize - vec2(24, 60)});
    return item;
}

Ref<MainPageLevelContainerUI> AddLevelPath(GameObject& parent) {
    constexpr float kHeight = 2240;
    GameObject& view = AddObject(parent, "Levels", {});
    // Stretched in height but not in width: the view is as tall as its parent less 700. Moved up
    // by 160, it leaves 510 free below and 190 above, and the play button, which ends at 428, fits
    // under it.
    view.Rect().SetAnchors({0.5f, 0}, {0.5f, 1});
    view.Rect().SetSizeDelta({660, -700});
    view.Rect().SetAnchoredPosition({0, 160});
    auto& levels = view.Add<MainPageLevelContainerUI>();
    GameObject& path = AddObject(view, "Path", {.size = {660, kHeight}});
    levels.container = &path;
    // The line is there before the level items, so they are drawn over it. It is 240 shorter than
    // the path.
    levels.verticalLine = &AddBox(path, "Line", HollowShape(), {.size = {22, kHeight - 240}}).Object();
    levels.mainPageLevelItemPrefab = &CreateLevelItem;
    // Nothing is seen of this image, but it gives the view a surface that a drag can hit between
    // the level items too.
    view.Add<Image>(BoxStyle{.top = vec4(0), .bottom = vec4(0)});
    view.Add<ScrollView>().Bind(&path);
    return &levels;
}

// The button's middle lies 340 above the lower edge, so it covers 252 to 428 and stays clear of
// the footer, which is 190 high.
Ref<MainPagePlayButtonUIController> AddHomePlayButton(GameObject& parent) {
    Button& button = AddBigButton(parent, "PlayButton", Tone::Green, "CLCard_FirstPlay_Play",
                                  {.anchor = {0.5f, 0}, .position = {0, kFooterHeight + 150}, .size = {560, 176}});
    auto& play = button.Object().Add<MainPagePlayButtonUIController>();
    play.canvasGroup = &button.Object().Add<CanvasGroup>();
    button.OnClick([&play] { play.OnClickButton(); });
    return &play;
}

// `share` picks the edge, 0 for left and 1 for right, and `x` is the way from there to the
// column's middle: 112 puts a width of 170 at 27 to 197. With the pivot on the top edge the column
// grows downward.
Ref<GameObject> AddEdge(GameObject& parent, const char* name, float share, float x) {
    GameObject& edge =
        AddObject(parent, name, {.anchor = {share, 1}, .position = {x, -250}, .size = {170, 0}, .pivot = {0.5f, 1}});
    edge.Add<Stack>(26);
    return &edge;
}

// The page makes the button with its badge and caption; here they are handed to the calendar
// component. The bubble opens to the left because the button stands at the right edge.
void AddCalendarButton(MainPageUIController& page) {
    HomeButton added = page.AddButton(Side::Right, "HomeCalendarButton", "calendar", "");
    GameObject& button = added.button->Object();
    auto& calendar = button.Add<MainPageCalendarButton>();
    calendar.notificationIndicator = added.badge;
    calendar.descriptionText = added.caption;
    calendar.popupUI = &HomeBubble::AddTo(*added.button, HomeBubble::Side::Left);
    added.button->OnClick([&calendar] { calendar.OnClickCalendarButton(); });
    page.HomepageCalendarButton = &calendar;
}

// What sets one footer tab apart. `open` points to a member function, so a single click handler in
// AddTab serves the three tabs.
struct Tab {
    const char* name;
    const char* icon;
    const char* text;
    MainPageStates state;
    void (MainPageFooterUIController::*open)();
};

// `place` counts from 0 at the left: 0, 1 and 2 give -340, 0 and 340, and three tabs of 340 fill
// the bar of 1020.
Ref<MainPageFooterItem> AddTab(GameObject& bar, MainPageFooterUIController& footer, const Tab& tab, int place) {
    constexpr vec2 kSize{340, kFooterHeight};
    vec2 position(static_cast<float>(place - 1) * kSize.x, 0);
    Button& button = AddSquareButton(bar, tab.name, tab.icon, {.position = position, .size = kSize});
    GameObject& object = button.Object();
    // The button's own image turns transparent but stays in place. The coloured ground is a child,
    // which the item can handle apart from the button.
    object.Get<Image>()->SetShape({.top = vec4(0), .bottom = vec4(0)});
    auto& item = object.Add<MainPageFooterItem>();
    item.State = tab.state;
    Image& ground =
        AddBox(object, "Ground",
               {.top = Rgb(0x8E6FF0), .bottom = Rgb(0x6A4ACB), .radius = 44, .border = 5, .borderColor = Rgb(0xB49BFF)},
               {.position = {0, 12}, .size = {290, kFooterHeight - 20}});
    // The ground was added after the icon and would cover it, so it moves to the front of the
    // children, which are drawn in order.
    ground.Object().SetSiblingIndex(0);
    item.downMenuItemBackground = &ground.Object();
    // Relies on the name that AddSquareButton gives its picture; the result is used at once
    // without a check.
    item.downMenuItemIcon = object.Find("Icon");
    item.downMenuItemIcon->Rect().SetSizeDelta(vec2(104));
    // Two points without size mark where the icon rests and where it stands when selected, 24
    // higher. The icon's starting height below must stay equal to that of "Rest".
    item.defaultPositionPoint = &AddObject(object, "Rest", {.position = {0, 22}, .size = vec2(0)});
    item.selectPositionPoint = &AddObject(object, "Raised", {.position = {0, 46}, .size = vec2(0)});
    item.downMenuItemIcon->Rect().SetAnchoredPosition({0, 22});
    item.downMenuItemText = &AddLabel(object, "Text", tab.text, 36, {.position = {0, -54}, .size = {270, 50}});
    // `open` is copied because `tab` is a temporary of the caller and is gone by the time of a
    // click; the footer is held by reference.
    button.OnClick([&footer, open = tab.open] { (footer.*open)(); });
    return &item;
}

// Runs after AddTab, since it moves the icon and text made there into a layer of their own. A
// second layer holds the lock and its text at the same heights, 22 and -54, so the two looks
// match.
void AddCalendarLock(MainPageFooterItem& tab) {
    GameObject& object = tab.Object();
    auto& lock = object.Add<MainPageFooterCalendarUIController>();
    lock.downMenuItemIconDefault = &AddLayer(object, "Open");
    // With false, the icon keeps its place relative to the new parent.
    tab.downMenuItemIcon->SetParent(lock.downMenuItemIconDefault.Get(), false);
    tab.downMenuItemText->Object().SetParent(lock.downMenuItemIconDefault.Get(), false);
    lock.downMenuItemIconLocked = &AddLayer(object, "Locked");
    AddIcon(*lock.downMenuItemIconLocked, "lock", {.position = {0, 22}, .size = vec2(92)});
    lock.downMenuItemLockedText =
        &AddLabel(*lock.downMenuItemIconLocked, "Text", "", 36, {.position = {0, -54}, .size = {270, 50}});
}

void AddFooter(GameObject& canvas) {
    using Footer = MainPageFooterUIController;
    GameObject& ground = AddObject(canvas, "Ground", {});
    // Spans the canvas from side to side at any width, while the tabs stand in the safe column.
    ground.Rect().SetAnchors({0, 0}, {1, 0});
    ground.Rect().SetPivot({0.5f, 0});
    ground.Rect().SetSizeDelta({0, kFooterHeight});
    ground.Add<Image>(
        BoxStyle{.top = Rgb(0x4A3196), .bottom = Rgb(0x2E1D63), .shadowBlur = 30, .shadowColor = Rgb(0x180C45, 0.6f)});
    GameObject& bar = AddObject(AddSafeColumn(canvas), "Tabs",
                                {.anchor = {0.5f, 0}, .size = {1020, kFooterHeight}, .pivot = {0.5f, 0}});
    // Comes before the tabs, whose click handlers refer to it.
    auto& footer = canvas.Add<Footer>();
    footer.shopMenuItem = AddTab(
        bar, footer, {"ShopTab", "shop", "MainMenu_ShopButton", MainPageStates::Shop, &Footer::OnClickShopButton}, 0);
    footer.homeMenuItem =
        AddTab(bar, footer, {"HomeTab", "home", "HOME", MainPageStates::MainMenu, &Footer::OnClickHomeButton}, 1);
    footer.calenderLevelsMenuItem = AddTab(bar, footer,
                                           {"CalendarTab", "calendar", "Calendar_Button_Text",
                                            MainPageStates::CalenderLevels, &Footer::OnClickCalendarButton},
                                           2);
    // Home counts as selected from the start, without its click method being called.
    footer.selectedDownMenuItem = footer.homeMenuItem;
    AddCalendarLock(*footer.calenderLevelsMenuItem);
}

}  // namespace

void AddHomePage(GameObject& canvas, GameObject& footer) {
    // Both wait for the state that shows them: there is no level to speak of before.
    canvas.SetActive(false);
    footer.SetActive(false);
    // Added first, so the sky lies behind the rest of the page.
    AddSky(canvas);
    auto& page = canvas.Add<MainPageUIController>();
    GameObject& tab = AddLayer(AddSafeColumn(canvas), "HomeTabContent");
    // The page's contents, apart from the sky, hang below this object, so the sky stays put if it
    // is moved.
    GameObject& inside = AddLayer(tab, "Inside");
    auto& slide = tab.Add<MainMenuTabInside>();
    slide.mainMenuInsideRect = &inside;
    page.mainMenuTab = &tab;
    page.mainPageLevelContainer = AddLevelPath(inside);
    page.mainPagePlayButtonUI = AddHomePlayButton(inside);
    // Both columns must be set before the calendar, reward and competition helpers below, which
    // get the page to put buttons on it.
    page.leftButtons = AddEdge(inside, "LeftButtons", 0, 112);
    page.rightButtons = AddEdge(inside, "RightButtons", 1, -112);
    AddSquareButton(inside, "HomeSettingsButton", "gear", {.anchor = {1, 1}, .position = {-92, -98}, .size = vec2(112)})
        .OnClick([&page] { page.OnClickSettingsButton(); });
    AddCalendarButton(page);
    AddHomeRewards(page);
    AddHomeCompetitions(page);
    AddFooter(footer);
    // Stands on an object of its own, outside the two canvases switched off above, so it is active
    // while they are hidden.
    GameObject::Create("MainPageController").Add<MainPageController>();
}

}  // namespace game
