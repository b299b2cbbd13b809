/*
 * Builds what the player sees of the boosters: the bar in the game, the smaller bar of the
 * challenge screen, the hammer, the shop panel and the tutorials. AddBoosters has to run first,
 * because the bar and the rent button take their controllers from the singletons it creates. The
 * builders create the objects, store pointers to them in the components, and connect presses to
 * the components' methods. Both bars share one template for their buttons, which gives each button
 * an opened and a locked look. Bars, hints and panels refer to each other by plain pointers and
 * references, so they must live equally long.
 */
#include "scenes/BoosterScreens.h"

#include "engine/render/ParticleSystem.h"
#include "engine/ui/Button.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Image.h"
#include "features/boosters/BoosterActivationController.h"
#include "features/boosters/BoosterButton.h"
#include "features/boosters/BoosterDemonstration.h"
#include "features/boosters/BoosterTutorial.h"
#include "features/boosters/BoostersController.h"
#include "features/boosters/BuyBoosterMenu.h"
#include "features/boosters/BuyBoosterWithRVButton.h"
#include "features/boosters/ChallengeBoosterButton.h"
#include "features/boosters/ChallengeBoosterTutorial.h"
#include "features/boosters/FreeMoveBoosterController.h"
#include "features/boosters/FreeMoveControllerChallenge.h"
#include "features/boosters/HammerBoosterController.h"
#include "features/boosters/HammerController.h"
#include "features/boosters/RentBoosterButton.h"
#include "features/boosters/RentBoosterController.h"
#include "features/boosters/ReverseBoosterController.h"
#include "features/boosters/ReverseControllerChallenge.h"
#include "features/boosters/ShuffleBoosterController.h"
#include "features/boosters/TutorialControllerChallengeBoosters.h"
#include "features/boosters/UndoBoosterController.h"
#include "features/boosters/UndoControllerChallenge.h"
#include "features/challenge/ChallengeModeUI.h"
#include "kit/pieces/PanelFrame.h"
#include "kit/pieces/PriceTag.h"
#include "scenes/AddPanel.h"
#include "scenes/GameScenes.h"
#include "table/board/look/BoardLayout.h"
#include "table/board/look/BoardMeshes.h"
#include "table/board/look/BoardTemplates.h"
#include "table/board/look/TemplateParts.h"
#include "table/flow/BoosterMenuUI.h"

namespace game {

namespace {

using namespace kit;

constexpr float kButtonSize = 146;
constexpr const char* kFreeMoveHint = "Pick any coins, then tap a slot with room!";
constexpr const char* kReverseHint = "Tap a slot to turn its coins over!";

/// What stands in a booster's place until the player reaches the stage that unlocks it.
template <class Look>
void AddLockedLook(Look& look, const BoosterKind& kind) {
    // The layer is not hidden here. Both looks exist side by side, and the button receives Locked
    // and Opened to choose between them.
    GameObject& locked = AddLayer(look.Object(), "Locked");
    locked
        .Add<Image>(BoxStyle{.top = engine::Rgb(0x4A4560),
                             .bottom = engine::Rgb(0x38334C),
                             .radius = kButtonSize * 0.24f,
                             .border = 4,
                             .borderColor = engine::Rgb(0x6C6684)})
        .SetRaycastTarget(false);
    // Grey and partly see-through, so the booster can still be recognized under the lock. The
    // picture is 146 * 0.58, about 85 units wide, against about 105 in the opened look.
    Image& icon = AddIcon(locked, kind.icon, {.position = {0, 16}, .size = vec2(kButtonSize * 0.58f)});
    icon.SetGreyness(0.9f);
    icon.SetAlpha(0.6f);
    AddIcon(locked, "lock", {.anchor = {1, 1}, .position = {-24, -24}, .size = vec2(50)});
    // Starts empty, as the unlocking stage is not known to this builder; the look fills it through
    // the pointer.
    look.UnlockAtText = &AddLabel(locked, "UnlockAt", "", 32,
                                  {.anchor = {0.5f, 0}, .position = {0, 26}, .size = {kButtonSize + 20, 36}});
    look.Locked = &locked;
}

/// A picture and a "Text" on the button's lower edge: what a press costs or brings when the player has none left.
GameObject& AddPill(GameObject& opened, const char* name, unsigned color, const char* icon) {
    // Name, colour and picture vary but the place is fixed, so two pills on one button lie on top
    // of each other.
    GameObject& pill =
        AddBox(opened, name, RoundShape(color, 4), {.anchor = {0.5f, 0}, .position = {0, 10}, .size = {132, 50}})
            .Object();
    AddIcon(pill, icon, {.anchor = {0, 0.5f}, .position = {26, 0}, .size = vec2(38)});
    AddLabel(pill, "Text", "", 32, {.position = {18, 0}, .size = {76, 40}});
    return pill;
}

// The counterpart of AddLockedLook for a booster that can be used. It offers two badges, a count
// and a plus, and a price pill, and hands the look a pointer to each so that it can show the one
// that fits.
template <class Look>
void AddOpenedLook(Look& look, const BoosterKind& kind) {
    GameObject& opened = AddLayer(look.Object(), "Opened");
    AddIcon(opened, kind.icon, {.size = vec2(kButtonSize * 0.72f)});
    look.CounterText = &AddBadge(opened, "");
    // AddBadge returns the label. Its parent is the badge around it, which is what has to be
    // hidden to make the whole badge go.
    look.CountImage = look.CounterText->Object().Parent();
    look.PlusImage = AddBadge(opened, "+").Object().Parent();
    GameObject& price = AddPill(opened, "Price", 0x35C759, "coin");
    // Relies on the name "Text" given in AddPill. The result of Find is used without a test, so
    // both places must change together.
    look.PriceText = price.Find("Text")->Get<Label>();
    look.CoinResourceBackground = &price;
    look.Opened = &opened;
}

/// A banner over the deal and merge buttons: they wait too.
template <class Booster>
GameObject& AddHint(GameObject& column, Booster& button, const char* words) {
    // Hangs from the column and not from the bar, so switching the bar off does not take the
    // banner with it.
    GameObject& hint = AddObject(column, "Popup", {.anchor = {0.5f, 0.2f}, .position = {0, -74}, .size = {980, 180}});
    // Hidden until the button shows it; the callers store the returned object as the button's
    // Popup.
    hint.SetActive(false);
    hint.Add<Image>(PanelShape());
    AddIcon(hint, button.Kind().icon, {.anchor = {0, 0.5f}, .position = {100, 0}, .size = vec2(116)});
    AddLabel(hint, "Words", words, 44, {.position = {-10, 0}, .size = {620, 140}}).SetWrapping(true);
    Button& cancel = AddSquareButton(hint, "CancelBoosterButton", "cross",
                                     {.anchor = {1, 0.5f}, .position = {-96, 0}, .size = vec2(104)});
    // Holds the button by reference, so the button must not be destroyed while the banner can
    // still be tapped.
    cancel.OnClick([&button] { button.Cancel(); });
    return hint;
}

/// `owner` is what the button is made with.
template <class Look, class Owner>
Look& AddBoosterButton(GameObject& bar, Owner&& owner, const BoosterKind& kind, const char* name, float x) {
    // No picture is asked for, since the opened and locked looks bring their own.
    Button& press = AddSquareButton(bar, name, "", {.position = {x, 0}, .size = vec2(kButtonSize)});
    GameObject& object = press.Object();
    // The component sits on the same object as the pressable button. The bar passes its controller
    // here, the challenge screen a booster type.
    auto& button = object.Add<Look>(owner);
    button.button = &press;
    AddOpenedLook(button, kind);
    AddLockedLook(button, kind);
    return button;
}

// The press goes to the component's OnClick, which is also given a CanvasGroup of its own, apart
// from the one of the whole bar.
BoosterButton& AddBarButton(GameObject& bar, BoosterController& controller, const char* name, float x) {
    auto& button = AddBoosterButton<BoosterButton>(bar, controller, controller.Kind(), name, x);
    button.canvasGroup = &button.Object().Add<CanvasGroup>();
    button.button->OnClick([&button] { button.OnClick(); });
    return button;
}

// Uses a booster type instead of a controller, and a press leads to the rewarded video path. The
// template has already made a price pill, and the reward pill is added to the same opened layer.
ChallengeBoosterButton& AddChallengeButton(GameObject& bar, BoosterTypes type, const char* name, float x) {
    auto& button = AddBoosterButton<ChallengeBoosterButton>(bar, type, BoosterKind::Of(type), name, x);
    // Covers the same spot as the price pill, so the two are not meant to be seen together.
    GameObject& reward = AddPill(*button.Opened, "Reward", 0xFFB21E, "video");
    button.RewardIcon = &reward;
    button.RewardText = reward.Find("Text")->Get<Label>();
    button.button->OnClick([&button] { button.OnRewardedButtonClicked(); });
    return button;
}

// Offers two ways to get a booster: the panel's own button for coins, and a second button that
// pays with a video. Title, picture, sentence and count are handed to the panel, so one panel can
// serve more than one booster.
void BuildBuyBoosterMenu(BuyBoosterMenu& panel) {
    PanelParts parts = BuildPanel(panel, {.title = "Booster_FreeMove",
                                          .picture = "feather",
                                          .sentence = "Get Boosters",
                                          .buttonName = "BuyBoosterButton",
                                          .buttonText = "BUY"});
    panel.titleText = parts.title;
    panel.titleImage = parts.picture;
    panel.descriptionText = parts.sentence;
    parts.pictureFrame->Rect().SetSizeDelta({764, 400});
    parts.pictureFrame->Rect().SetAnchoredPosition({0, -328});
    // From here the sentence is measured from its parent's upper edge, so -590 means 590 units
    // down.
    parts.sentence->Object().Rect().SetAnchor({0.5f, 1});
    parts.sentence->Object().Rect().SetAnchoredPosition({0, -590});
    panel.boosterCountText =
        &AddLabel(*parts.pictureFrame, "Count", "", 96, {.position = {210, -90}, .size = {220, 120}});

    // The panel keeps the object of the button, while the click and the price need the Button
    // itself.
    panel.buyBoosterButton = &parts.button->Object();
    panel.priceText = &AddPrice(*parts.button);
    parts.button->OnClick([&panel] { panel.OnClickBuyButton(); });

    GameObject& choices = StackChoices(parts, 665, 72);
    Button& watch =
        AddBigButton(choices, "BuyBoosterWithVideoButton", Tone::Yellow, "ShopPanel_ButtonFree", {.size = {460, 132}});
    AddVideoSign(watch, 126);
    // Unlike the count on the picture, this label is not handed to a component.
    AddLabel(watch.Object(), "Count", "x1", 52, {.anchor = {1, 0.5f}, .position = {-76, 2}, .size = {100, 70}});
    // The video button has a component of its own that handles the click; the panel just holds a
    // pointer to it.
    auto& video = watch.Object().Add<BuyBoosterWithRVButton>();
    video.button = &watch;
    watch.OnClick([&video] { video.OnRewardedButtonClicked(); });
    panel.buyBoosterButtonWithRV = &video;
}

// Does by hand what AddPanel does, because a tutorial is constructed with its name and AddPanel
// creates its panels without arguments. The object is switched off before the component is added,
// so the tutorial does not start out on screen.
template <class Tutorial>
void AddTutorial(GameObject& canvas, const char* name, const char* title, const char* sentence) {
    GameObject::CreateUI(name, &canvas, [&](GameObject& object) {
        object.SetActive(false);
        BuildBoosterTutorial(object.Add<Tutorial>(name), title, sentence);
    });
}

// Reached through the AddRentBoosterButton hook and not by a direct call. The
// RentBoosterController must exist by then, as its instance is used without a test.
PulsingButton& AddRentButton(GameObject& offer) {
    auto& button = offer.Add<RentBoosterButton>(*RentBoosterController::Instance());
    // A mesh and not a picture: this button lies on the table among the coins, not on a canvas.
    button.CountImage =
        &AddMesh(offer, "Count", BoardMeshes::Coin(), {0, 0.12f, -0.85f}, {.Color = BoardColor("Badge")});
    button.CountImage->Transform().SetLocalScale(0.55f);
    return button;
}

}  // namespace

void AddBoosters() {
    // Lets the code that makes rent offers dress them without knowing this builder.
    AddRentBoosterButton = &AddRentButton;
    AddObject<UndoBoosterController, FreeMoveBoosterController, ReverseBoosterController, HammerBoosterController,
              ShuffleBoosterController, RentBoosterController, FreeMoveControllerChallenge, ReverseControllerChallenge,
              UndoControllerChallenge, BoosterActivationController, TutorialControllerChallengeBoosters>("Boosters");
}

// Starts hidden and carries its own poses. The start and target rotations differ around z alone,
// from -50 to 35, which makes a swing of 85 degrees.
void AddHammer(GameObject& rig) {
    GameObject::Create("Hammer", &rig, [](GameObject& object) {
        object.SetActive(false);
        auto& hammer = object.Add<HammerController>();
        hammer.initialLocalPosition = {3.6f, 2.6f, -3.4f};
        hammer.initialLocalRotation = {0, 0, -50};
        hammer.targetLocalRotation = {0, 0, 35};
        AddMesh(object, "Body", BoardMeshes::Hammer(), vec3(0), {.Gloss = 0.6f});
        // The hammer's head lies off the object's origin, and both particle effects are placed
        // there so that they burst where the blow lands.
        const vec3 head(-1.3f, 0, 0);
        hammer.hitParticles = {&AddParticles(object, ParticleStyle::CoinDust(), BoardColor("Outline"), head),
                               &AddParticles(object, ParticleStyle::Sparkle(), BoardColor("Steel"), head)};
    });
}

// Lays out five buttons, connects them to the menu, and gives hints to the three boosters that
// wait for a tap on a slot. Undo and shuffle get none. The bar starts hidden.
void AddBoosterBar(GameObject& column) {
    GameObject& bar =
        AddObject(column, "BoosterBar", {.anchor = {0.5f, 0}, .position = {0, 112}, .size = {1000, kButtonSize}});
    bar.SetActive(false);
    auto& menu = bar.Add<BoosterMenuUI>();
    menu.canvasGroup = &bar.Add<CanvasGroup>();

    // The centres lie at -400, -200, 0, 200 and 400. With buttons 146 wide the outer edges reach
    // 473 on either side, which fits the bar's half width of 500, and 54 units stay free between
    // neighbours.
    constexpr float kStep = 200;
    BoosterButton& freeMove = AddBarButton(bar, *FreeMoveBoosterController::Instance(), "FreeMoveBoosterButton", kStep);
    BoosterButton& reverse =
        AddBarButton(bar, *ReverseBoosterController::Instance(), "ReverseBoosterButton", 2 * kStep);
    BoosterButton& hammer = AddBarButton(bar, *HammerBoosterController::Instance(), "HammerBoosterButton", 0);
    menu.UndoBooster = &AddBarButton(bar, *UndoBoosterController::Instance(), "UndoBoosterButton", -2 * kStep);
    menu.ShuffleBooster = &AddBarButton(bar, *ShuffleBoosterController::Instance(), "ShuffleBoosterButton", -kStep);
    menu.FreeMoveBooster = &freeMove;
    menu.ReverseBooster = &reverse;
    menu.HammerBooster = &hammer;

    freeMove.Popup = &AddHint(column, freeMove, kFreeMoveHint);
    reverse.Popup = &AddHint(column, reverse, kReverseHint);
    hammer.Popup = &AddHint(column, hammer, "Tap a slot to smash all its coins!");
    // Has an object of its own outside the bar, so hiding the bar does not switch the controller
    // off.
    GameObject::Create("BoostersController").Add<BoostersController>().boosterMenu = &menu;
}

// Three buttons at -230, 0 and 230. The bar is not hidden here, unlike the one in the game, and
// the screen is handed the buttons directly instead of through a menu. Free move and reverse wait
// for a tap and so share the hint texts of the other bar.
void AddChallengeBoosterBar(GameObject& column, ChallengeModeUI& screen) {
    constexpr float kStep = 230;
    GameObject& bar = AddObject(column, "ChallengeBoosterBar",
                                {.anchor = {0.5f, 0}, .position = {0, 132}, .size = {1000, kButtonSize}});
    ChallengeBoosterButton& freeMove = AddChallengeButton(bar, BoosterTypes::FREE_MOVE, "FreeMoveButton", 0);
    ChallengeBoosterButton& reverse = AddChallengeButton(bar, BoosterTypes::REVERSE, "ReverseButton", kStep);
    freeMove.Popup = &AddHint(column, freeMove, kFreeMoveHint);
    reverse.Popup = &AddHint(column, reverse, kReverseHint);
    screen.UndoBoosterButton = &AddChallengeButton(bar, BoosterTypes::UNDO, "UndoButton", -kStep);
    screen.FreeMoveBoosterButton = &freeMove;
    screen.ReverseBoosterButton = &reverse;
}

// Without a close button, claiming is the way on that this builder offers. The panel has to know
// its booster type already, because both the demonstration and the icon are chosen by it.
void BuildBoosterTutorial(BoosterTutorialBase& panel, const char* title, const char* sentence) {
    PanelParts parts = BuildPanel(panel, {.title = title,
                                          .picture = "gift",
                                          .sentence = sentence,
                                          .buttonName = "ClaimBoosterButton",
                                          .buttonText = "CoinOffer_Claim",
                                          .hasCloseButton = false,
                                          .height = 1090});
    // The demonstration takes the picture's place inside the same frame, so the picture that
    // BuildPanel made is switched off.
    parts.picture->Object().SetActive(false);
    AddLayer(*parts.pictureFrame, "Demonstration").Add<BoosterDemonstration>(panel.Type());
    // The booster that the player gets sits on the panel's corner until it is claimed.
    panel.ClaimVirtualIcon =
        &AddObject(*parts.body, "Booster", {.anchor = {1, 1}, .position = {-60, -60}, .size = vec2(150)});
    // The icon's ground is not to catch taps meant for what lies beneath it.
    panel.ClaimVirtualIcon->Add<Image>(ControlShape(36)).SetRaycastTarget(false);
    AddIcon(*panel.ClaimVirtualIcon, BoosterKind::Of(panel.Type()).icon, {.size = vec2(108)});
    panel.claimButton = &parts.button->Object();
    parts.button->OnClick([&panel] { panel.Claim(); });
}

// Creates the shop panel and the tutorials under one canvas, all hidden. Free move has two
// tutorials, one for the normal game and one for the challenge, which differ in type and texts.
void AddBoosterPopups(GameObject& canvas) {
    AddPanel<BuyBoosterMenu>(canvas, "BuyBoosterMenu", BuildBuyBoosterMenu);
    AddTutorial<FreeMoveTutorial>(canvas, "FreeMoveTutorial", "Booster_FreeMove", "Booster_FreeMoveDescription");
    AddTutorial<FreeMoveTutorialChallenge>(canvas, "FreeMoveTutorialChallenge", "CModeFreeMoveTutorial_FreeMove",
                                           "CModeFreeMoveTutorial_Description");
    AddTutorial<ReverseTutorial>(canvas, "ReverseTutorial", "CModeReverseTutorial_Reverse",
                                 "CModeReverseTutorial_Description");
    AddTutorial<ShuffleTutorial>(canvas, "ShuffleTutorial", "Booster_Shuffle", "Booster_ShuffleDescription");
    AddTutorial<HammerTutorial>(canvas, "HammerTutorial", "HAMMER", "Smash all coins of a slot.");
}

}  // namespace game
