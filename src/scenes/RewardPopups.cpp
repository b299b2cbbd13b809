/*
 * Builds the spin wheel popup and the gift box popup as trees of objects, and puts the spin button
 * on the home page. AddRewardPopups hands AddPanel a build function for each of the two; that
 * function makes the objects, stores pointers to them in the fields of the popup's controller and
 * ties the buttons to the controller's methods. Places, looks and wiring are decided here, while
 * what a press does is left to the controllers. The click handlers capture those controllers by
 * reference, so a controller has to live as long as its buttons.
 */
#include "engine/render/ParticleSystem.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "features/home/HomeBubble.h"
#include "features/home/MainPageUIController.h"
#include "features/rewards/GiftBoxPicture.h"
#include "features/rewards/GiftBoxUI.h"
#include "features/rewards/HomePageSpinController.h"
#include "features/rewards/SpinUI.h"
#include "features/rewards/SpinWheel.h"
#include "features/rewards/WatchToWinButton.h"
#include "kit/NotificationIndicator.h"
#include "kit/pieces/PanelFrame.h"
#include "kit/pieces/Row.h"
#include "reports/ads/RVCapControllers.h"
#include "scenes/AddPanel.h"
#include "scenes/Calendar.h"
#include "scenes/DailyRewards.h"
#include "scenes/HomePage.h"
#include "scenes/Popups.h"

namespace game {

namespace {

using namespace kit;
using Side = MainPageUIController::Side;

// Gifts

GameObject* AddPoint(GameObject& parent, const char* name, vec2 position) {
    return &AddObject(parent, name, {.position = position, .size = vec2(0)});
}

// The picture, the stars and the start of the gifts are placed from kBox, so changing that
// constant moves them together. The target places and the buttons have coordinates of their own
// and stay.
void BuildGiftBox(GiftBoxUI& panel) {
    constexpr vec2 kBox{0, -260};
    GameObject& screen = panel.Object();
    ShadeScreen(screen);
    panel.giftBoxTitle = AddRibbon(screen, "Title", "CModeGiftBox_Title", {.position = {0, 700}}).Object().Parent();
    panel.giftBoxFirstPosition = AddPoint(screen, "BoxPosition", kBox);
    panel.giftBox = &GiftBoxPicture::AddTo(screen, {.position = kBox, .size = vec2(440)});
    GameObject& stars = AddObject(screen, "Stars", {.position = kBox + vec2(0, 60), .size = vec2(0)});
    stars.Transform().SetLocalScale(150);
    panel.StarEffect = &stars.Add<ParticleSystem>(ParticleStyle::Sparkle());
    panel.rewardSpawnStart = AddPoint(screen, "Gifts", kBox + vec2(0, 80));
    panel.collectGiftPosition = AddPoint(screen, "CollectPosition", {0, -900});
    // The order matters to whoever takes places from the front: the first one, three, five, six,
    // seven or all nine are each symmetric about the middle. Three gifts, for example, get (0,
    // 330), (-250, 220) and (250, 220).
    for (vec2 place :
         {vec2(0, 330), {-250, 220}, {250, 220}, {-250, 470}, {250, 470}, {0, 580}, {0, 80}, {-390, 345}, {390, 345}})
        panel.giftSpawnTargetPoints.push_back(AddPoint(screen, "GiftPlace", place));

    // Both buttons take this same place, so they overlap fully and the controller needs a pointer
    // to each to switch between them.
    constexpr Place kButton{.position = {0, -660}, .size = {520, 158}};
    Button& open = AddBigButton(screen, "OpenGiftBoxButton", Tone::Yellow, "CModeGiftBox_Open", kButton);
    open.OnClick([&panel] { panel.OnClickOpenButton(); });
    panel.openBoxButton = &open.Object();
    Button& claim = AddBigButton(screen, "ClaimGiftsButton", Tone::Green, "CModeGiftBox_Claim", kButton);
    claim.OnClick([&panel] { panel.OnClickClaimButton(); });
    panel.claimButton = &claim.Object();
}

// The spin wheel

void AddWheel(SpinUI& panel, GameObject& body) {
    constexpr float kSize = 700;
    // The stand is 56 larger than the wheel, which leaves a rim of 28 on each side.
    GameObject& stand =
        AddObject(body, "Stand", {.anchor = {0.5f, 1}, .position = {0, -508}, .size = vec2(kSize + 56)});
    stand.Add<Image>(RoundShape(0x3F2A93, 10));
    panel.Wheel = &AddObject(stand, "Wheel", {.size = vec2(kSize)}).Add<SpinWheel>();
    // The hub and its star belong to the stand and not to the wheel, so they keep still when the
    // wheel turns, and being added later they lie above it.
    AddBox(stand, "Hub", RoundShape(0xFFC83D, 8), {.size = vec2(120)});
    AddIcon(stand, "star", {.size = vec2(74)});
    // The pivot at 0.8 of the height is 93 units up, inside the round head that reaches from 52 to
    // 116. A turn of the pin therefore swings the tip and leaves the head nearly in place.
    GameObject& pin = AddObject(stand, "Pointer",
                                {.anchor = {0.5f, 1}, .position = {0, 10}, .size = {64, 116}, .pivot = {0.5f, 0.8f}});
    AddBox(pin, "Tip", RoundShape(0xEC4257, 5), {.anchor = {0.5f, 0}, .position = {0, 34}, .size = {30, 84}});
    AddBox(pin, "Head", RoundShape(0xEC4257, 5), {.anchor = {0.5f, 1}, .position = {0, -32}, .size = vec2(64)});
    // Needs panel.Wheel, so the wheel has to be made before the pin.
    pin.Add<SpinPin>(panel.Wheel);
}

// The component sits on the button's own object, so the reference in the click handler lives as
// long as the button does. Without a cap finder the component gets a null one.
Ref<WatchToWinButton> MakeVideoButton(Button& button, AdsController::RewardTypes type, CapFinder cap = nullptr) {
    AddVideoSign(button);
    auto& video = button.Object().Add<WatchToWinButton>(type, cap);
    video.button = &button;
    button.OnClick([&video] { video.OnRewardedButtonClicked(); });
    return &video;
}

// Lays a page over the whole body, so it has to be built after the wheel and the spin buttons that
// it is to cover.
void AddPrizePage(SpinUI& panel, GameObject& body) {
    GameObject& page = AddLayer(body, "PrizePage");
    page.Add<Image>(PanelShape());
    panel.RewardPanel = &page;
    // The new page would cover the title too; as the last child the title is drawn above it again.
    // BuildPanel must have made a child of that name.
    body.Find("Title")->SetSiblingIndex(body.Children().size() - 1);
    AddBox(page, "Glow", FieldShape(1000), {.position = {0, 190}, .size = vec2(640)});
    panel.RewardsParent = &AddObject(page, "Prize", {.position = {0, 200}, .size = vec2(0)});
    constexpr vec2 kButton{624, 158};
    panel.spin2XMultiplierButton =
        MakeVideoButton(AddBigButton(page, "DoublePrizeButton", Tone::Yellow, "DOUBLE IT",
                                     {.anchor = {0.5f, 0}, .position = {0, 376}, .size = kButton}),
                        AdsController::RewardTypes::SPIN2X);
    Button& claim = AddBigButton(page, "ClaimPrizeButton", Tone::Green, "CModeGiftBox_Claim",
                                 {.anchor = {0.5f, 0}, .position = {0, 176}, .size = kButton});
    claim.OnClick([&panel] { panel.OnClickClaimButton(); });
    panel.claimButton = &claim.Object();
}

// BuildPanel supplies the frame, the main button and the link; the rest is added to its body.
// There is no close button, so the link is wired to the closing method instead.
void BuildSpin(SpinUI& panel) {
    PanelParts parts = BuildPanel(panel, {.title = "LUCKY SPIN",
                                          .buttonName = "FreeSpinButton",
                                          .buttonText = "FREE SPIN",
                                          .linkName = "NoThanksButton",
                                          .linkText = "RaceStart_NoThanks",
                                          .hasCloseButton = false,
                                          .height = 1330});
    GameObject& body = *parts.body;
    body.Rect().SetAnchoredPosition({0, -40});
    AddWheel(panel, body);
    GameObject& spins = AddObject(body, "Spins", {.anchor = {0.5f, 0}, .position = {0, 356}, .size = {0, 70}});
    spins.Add<Row>(18.0f);
    panel.spinAvilableImages = &spins;
    panel.freeButton = &parts.button->Object();
    parts.button->OnClick([&panel] { panel.OnClickFreeSpinButton(); });
    panel.NoThanksButton = &parts.link->Object();
    parts.link->OnClick([&panel] { panel.OnClickCloseButton(); });

    Button& again = AddOtherButton(parts, "VideoSpinButton", Tone::Yellow, "SPIN WHEEL");
    panel.RewardedButton = MakeVideoButton(again, AdsController::RewardTypes::SPIN, &FindCap<RVCapContollerForSpin>);
    Label& words = *again.Object().Find("Text")->Get<Label>();
    // Read after MakeVideoButton has added its sign, so that the description below shares the
    // centre and the width that the text has by then.
    const float middle = words.Rect().AnchoredPosition().x;
    words.Rect().SetAnchoredPosition({middle, 20});
    panel.RewardedButtonText = &words;
    panel.RewardedDescriptionText = &AddLabel(again.Object(), "Description", "", 34,
                                              {.position = {middle, -44}, .size = {words.Rect().SizeDelta().x, 44}});
    AddPrizePage(panel, body);
}

}  // namespace

// Later popups lie above earlier ones on the canvas, so the order of these calls counts when two
// are open.
void AddRewardPopups(GameObject& canvas) {
    AddPanel<SpinUI>(canvas, "SpinPanel", BuildSpin);
    AddDailyPopups(canvas);
    AddCalendarOffer(canvas);
    AddPanel<GiftBoxUI>(canvas, "GiftBox", BuildGiftBox);
}

// The home page's buttons

void AddHomeRewards(MainPageUIController& page) {
    HomeButton added = page.AddButton(Side::Left, "HomeSpinButton", "wheel", "");
    GameObject& button = added.button->Object();
    // The controller goes on the page and not on the button, so hiding buttonPlace does not switch
    // off the controller with it. The page keeps a pointer to the same place in HomePageSpinUI.
    auto& spin = page.Object().Add<HomePageSpinController>();
    spin.buttonPlace = button.Parent();
    spin.spinImage = button.Find("Icon");
    spin.barText = added.caption;
    spin.notificationItem = added.badge;
    spin.popupUI = &HomeBubble::AddTo(*added.button, HomeBubble::Side::Right);
    added.button->OnClick([&spin] { spin.OnClickSpinButton(); });
    page.HomePageSpinUI = button.Parent();
    AddHomeDailyRewards(page);
}

}  // namespace game
