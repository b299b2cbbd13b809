/*
 * Builds the four panels that explain special coins, and the bar that leads to them from the news
 * of a new level. A panel is registered at once, but its contents are built when its dress
 * function is called. A builder first makes the stage with its slots, then lays groups of coins on
 * it, and adds the hand last. It moves nothing itself: it leaves the panel objects to show or hide
 * and lists of positions for coins and hand to pass through. The bar refers to the panels by their
 * instances, so it is added after them.
 */
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "features/tutorial/IcedCoin_Tutorial.h"
#include "features/tutorial/RevealedCoinTutorial.h"
#include "features/tutorial/StickedCoin_Tutorial.h"
#include "kit/pieces/PanelFrame.h"
#include "scenes/AddPanel.h"
#include "scenes/Popups.h"
#include "table/board/coins/GameDataContainer.h"
#include "table/levels/CheckPointPanel.h"
#include "table/levels/InGameBar.h"

// The small tables on which the kinds of special coins are explained. Places are those on the stage, from its middle.
namespace game {

namespace {

using namespace kit;

// Coins overlap so that a strip of 34 of each stays visible. Order 0 lies at y = 132 and order 3
// at 132 - 3 * 34 = 30. Seven coins reach from 191 down to -131, well within a slot, which spans
// 215 to -195.
constexpr float kCoinSize = 118, kCoinStep = 34, kFirstCoin = 132;

/// Where a coin lies in a slot that stands at x, counted from the far end.
vec2 CoinPlace(float x, int order) { return {x, kFirstCoin - kCoinStep * static_cast<float>(order)}; }
/// Where the hand is to point at it; its tip is its upper end.
vec2 HandPlace(float x, int order) { return CoinPlace(x, order) + vec2(34, -110); }

// An empty sign leaves the coin's face free for an icon, as the rainbow coins use it.
struct CoinLook {
    vec4 color;
    std::string sign;
};

// Values count from 1 but the container counts from 0, so Plain(1) reads entry 0. A value below 1
// would ask for a negative entry.
CoinLook Plain(int value) {
    const auto& look = GameDataContainer::Instance()->GetCalculatedAndSelectedCoinInfo(value - 1);
    return {look.newCoinMaterial.Color, std::to_string(value)};
}
CoinLook Hidden() { return {GameDataContainer::Instance()->GetHiddenCoinMaterial(0).Color, "?"}; }

GameObject& AddCoin(GameObject& parent, const CoinLook& face, vec2 place) {
    return AddCoinPicture(parent, face.color, face.sign, {.position = place, .size = vec2(kCoinSize)});
}

/// Coins that move together; their places are relative to the first one.
GameObject& AddGroup(GameObject& stage, const char* name, const CoinLook& face, int count, vec2 place) {
    GameObject& group = AddObject(stage, name, {.position = place, .size = vec2(kCoinSize)});
    // Three coins lie at 0, -34 and -68. Later children are drawn in front, so the last coin is
    // the uppermost of the stack.
    for (int i = 0; i < count; ++i) AddCoin(group, face, {0, -kCoinStep * static_cast<float>(i)});
    return group;
}

void AddSlot(GameObject& stage, float x) {
    AddBox(stage, "Slot",
           {.top = Rgb(0x2E1D63), .bottom = Rgb(0x3A2678), .radius = 44, .border = 5, .borderColor = Rgb(0x7657D6)},
           {.position = {x, 10}, .size = {158, 410}});
}

struct Words {
    const char* title;
    const char* sentence;
};

// Turns an ordinary panel into a stage. The slots are added first and therefore lie behind the
// coins, and panel.stage is set here because AddHand relies on it.
GameObject& BuildStage(InGameElementsTutorialBase& panel, const Words& words, std::initializer_list<float> slots) {
    PanelParts parts = BuildPanel(panel, {.title = words.title,
                                          .picture = "coin",
                                          .sentence = words.sentence,
                                          .buttonName = "CloseButton",
                                          .buttonText = "LevelEnd_ContinueButton",
                                          .hasCloseButton = false,
                                          .height = 1120});
    // The picture would stand in the middle of the stage; its frame is still needed as the parent.
    parts.picture->Object().SetActive(false);
    parts.button->OnClick([&panel] { panel.OnClickCloseButton(); });
    panel._closeButton = &parts.button->Object();
    GameObject& stage = AddLayer(*parts.pictureFrame, "Stage");
    panel.stage = &stage;
    for (float x : slots) AddSlot(stage, x);
    return stage;
}

/// In front of all that has been put on the stage.
void AddHand(InGameElementsTutorialBase& panel, std::vector<vec2> places) {
    // The list must not be empty, as the hand starts at its first place. That place is read before
    // the list is moved away.
    panel._handUi = &AddIcon(*panel.stage, "hand", {.position = places.front(), .size = vec2(150)}).Object();
    panel._handMovePositions = std::move(places);
}

// Offsets to add to a place: the hand goes up by 16 to press, and a group of coins rises by 26
// before it travels.
constexpr vec2 kPressed{0, 16};
constexpr vec2 kLifted{0, 26};

// Both groups have three coins at the same place, so swapping which one is active looks as if the
// coins themselves had changed.
void BuildRevealed(RevealedCoinTutorial& panel, GameObject& stage, const CoinLook& before, const CoinLook& after,
                   vec2 place) {
    panel._toCloseCoinSet = &AddGroup(stage, "Before", before, 3, place);
    panel._toOpenCoinSet = &AddGroup(stage, "After", after, 3, place);
    panel._toOpenCoinSet->SetActive(false);
}

// For (-150, 3) to (150, 3) the pair starts at (-150, 30), rises to y = 56 and ends at (150, 30).
// The hand points at the pair's second coin, order 4, which lies in front: that gives (-116,
// -114), and the goal is (184, -80).
void BuildMovedGroup(RevealedCoinTutorial& panel, GameObject& stage, float from, int fromOrder, float to, int toOrder) {
    vec2 start = CoinPlace(from, fromOrder);
    panel.CoinGroup1 = &AddGroup(stage, "Moved", Plain(1), 2, start);
    panel.CoinGroup1MovePositions = {start, start + kLifted, CoinPlace(to, toOrder)};
    vec2 above = HandPlace(from, fromOrder + 1), goal = HandPlace(to, toOrder);
    AddHand(panel, {{250, -250}, above, above + kPressed, goal, goal + kPressed});
}

void BuildHidden(HiddenCoin_Tutorial& panel) {
    GameObject& stage =
        BuildStage(panel, {"HIDDEN COINS", "Move the coins on top to see what lies below!"}, {-150, 150});
    // The hidden coins take orders 0 to 2, so the moved pair, starting at order 3, lies on top of
    // them. The other slot holds three coins of the pair's own value.
    BuildRevealed(panel, stage, Hidden(), Plain(2), CoinPlace(-150, 0));
    AddGroup(stage, "Waiting", Plain(1), 3, CoinPlace(150, 0));
    BuildMovedGroup(panel, stage, -150, 3, 150, 3);
}

void BuildRainbow(RainbowCoin_Tutorial& panel) {
    GameObject& stage =
        BuildStage(panel, {"RAINBOW COINS", "They become like the coins that you put on them!"}, {-150, 150});
    // Afterwards they are shown as 1, the value of the pair that is put on them.
    BuildRevealed(panel, stage, {GameDataContainer::Instance()->GetRainbowCoinMaterial().Color, ""}, Plain(1),
                  CoinPlace(150, 0));
    // The icons go into the coins, not into the group, so the list being walked through does not
    // change.
    for (GameObject* coin : panel._toCloseCoinSet->Children()) AddIcon(*coin, "rainbow", {.size = vec2(76)});
    AddGroup(stage, "Waiting", Plain(2), 3, CoinPlace(-150, 0));
    BuildMovedGroup(panel, stage, -150, 3, 150, 3);
}

// Three tied coins of value 3 leave two of value 1 for the free slot, where two of their own value
// lie. The middle slot has the right value too, but already seven coins, and serves as the wrong
// choice.
void BuildSticked(StickedCoin_Tutorial& panel) {
    GameObject& stage =
        BuildStage(panel, {"TIED COINS", "They move only together, where all of them fit!"}, {-225, 0, 225});
    AddGroup(stage, "Waiting", Plain(1), 2, CoinPlace(-225, 0));
    AddGroup(stage, "Full", Plain(3), 7, CoinPlace(0, 0));
    AddGroup(stage, "Free", Plain(3), 2, CoinPlace(225, 0));
    vec2 start = CoinPlace(-225, 2);
    panel.CoinGroup1 = &AddGroup(stage, "Tied", Plain(3), 3, start);
    AddIcon(*panel.CoinGroup1, "knot", {.position = {0, -kCoinStep - 6}, .size = vec2(64)});
    vec4 red = Rgb(0xFF2E43, 0.75f);
    // Covers exactly the three tied coins: centred on the second one, with a height of 118 + 2 *
    // 34 = 186. It starts fully transparent.
    panel._coinGroupImage = &AddBox(*panel.CoinGroup1, "Red", {.top = red, .bottom = red, .radius = 1000},
                                    {.position = {0, -kCoinStep}, .size = {kCoinSize, kCoinSize + 2 * kCoinStep}});
    panel._coinGroupImage->SetAlpha(0);
    panel.CoinGroup1MovePositions = {start, start + kLifted, CoinPlace(225, 2)};
    // Signs start hidden above their slots, the cross over the full one and the tick over the free
    // one.
    auto addSign = [&stage](const char* icon, float x) {
        GameObject& sign = AddIcon(stage, icon, {.position = {x, 200}, .size = vec2(96)}).Object();
        sign.SetActive(false);
        return Ref<GameObject>(&sign);
    };
    panel._cross = addSign("cross", 0);
    panel._tick = addSign("check", 225);
    vec2 source = HandPlace(-225, 4), goal = HandPlace(225, 3), wrong = HandPlace(0, 4), rest{60, -270};
    // Shows the right move first, then the wrong one. The rest place stands twice in a row, so the
    // hand pauses for a step between them. The coins have no position for the wrong slot: they
    // stay where they are.
    AddHand(panel, {rest, source, source + kPressed, goal, goal + kPressed, rest, rest, wrong, wrong + kPressed});
}

// Collects the three coins lying in the slot and then those of the joining group, five in all,
// next to the hidden coin of the next value that replaces them. The joining group must already
// have its coins, because its children are read here.
IcedCoin_Tutorial::Side AddMergingSide(GameObject& stage, float x, int value, GameObject& joining) {
    IcedCoin_Tutorial::Side side;
    GameObject& group = AddGroup(stage, "Merging", Plain(value), 3, CoinPlace(x, 0));
    for (GameObject* from : {&group, &joining})
        for (GameObject* coin : from->Children()) side.coins.emplace_back(coin);
    side.mergeCoin = &AddCoin(stage, Plain(value + 1), CoinPlace(x, 1));
    side.mergeCoin->SetActive(false);
    return side;
}

void BuildIced(IcedCoin_Tutorial& panel) {
    GameObject& stage = BuildStage(panel, {"ICED COINS", "Each merge melts some ice!"}, {-225, 0, 225});
    // The same two coins in three states: ice at 0.85, ice at 0.55 and no ice. The index is the
    // order of melting, and just the first state starts visible.
    for (int look = 0; look < 3; ++look) {
        GameObject& coins = AddGroup(stage, "Iced", Plain(4), 2, CoinPlace(0, 0));
        if (look < 2) {
            // Centred between the two coins, which together are 118 wide and 152 high, so the ice
            // stands out by 9 on every side.
            Image& ice = AddBox(coins, "Ice",
                                {.top = Rgb(0xBFEFFF, 0.85f - 0.3f * look),
                                 .bottom = Rgb(0x8FD6FF, 0.85f - 0.3f * look),
                                 .radius = 30,
                                 .border = 4,
                                 .borderColor = vec4(1)},
                                {.position = {0, -kCoinStep / 2}, .size = {136, 170}});
            AddIcon(ice.Object(), "snowflake", {.size = vec2(64)});
        }
        coins.SetActive(look == 0);
        panel._icedCoinVariations[look] = &coins;
    }
    // The upper group goes first.
    vec2 lower = CoinPlace(0, 3), upper = CoinPlace(0, 5);
    GameObject& second = AddGroup(stage, "Second", Plain(2), 2, lower);
    GameObject& first = AddGroup(stage, "First", Plain(1), 2, upper);
    panel._coinGroups = {&first, &second};
    // Three positions for each group, start, lifted and goal, in the same order as _coinGroups. A
    // change to one list must be made in the other.
    panel._coinGroup1MovePositions = {upper, upper + kLifted, CoinPlace(225, 3),
                                      lower, lower + kLifted, CoinPlace(-225, 3)};
    // Values and goals must agree: the 1s go right and become a 2, the 2s go left and become a 3.
    panel._rightSlot = AddMergingSide(stage, 225, 1, first);
    panel._leftSlot = AddMergingSide(stage, -225, 2, second);
    // The merging coins were added later and would cover the travelling groups. The upper group
    // goes to the very front and the other right behind it; the button and the hand, added below,
    // still lie over both.
    first.SetSiblingIndex(stage.Children().size() - 1);
    second.SetSiblingIndex(stage.Children().size() - 2);

    // Just a picture of the button, without any handler; the hand pretends to press it.
    Image& merge = AddBox(stage, "Merge", ButtonShape(Tone::Green, 26), {.position = {0, -238}, .size = {230, 72}});
    AddLabel(merge.Object(), "Text", "BottomMenu_MergeButton", 40, {.position = {0, 2}, .size = {200, 50}});
    panel._mergeButton = &merge.Object();
    vec2 source = HandPlace(0, 5), right = HandPlace(225, 3), left = HandPlace(-225, 3), press{80, -290},
         rest{250, -290};
    AddHand(panel,
            {rest, source, source + kPressed, right, right + kPressed, left, left + kPressed, press, press + kPressed});
}

template <class Panel, void (*Build)(Panel&)>
void AddTutorial(GameObject& canvas, const char* name) {
    // The panel keeps this function itself, so the captured reference does not outlive it. Waiting
    // until dress is called also means that the coins' colours are read from the game data then,
    // not while the canvas is set up.
    AddPanel<Panel>(canvas, name, [](Panel& panel) { panel.dress = [&panel] { Build(panel); }; });
}

/// Among the news of the panel that tells of a new level.
void AddInGameBar(GameObject& news) {
    GameObject& object = AddObject(news, "InGameBar", {.size = {640, 116}});
    // Lets touches through to what lies behind the bar.
    object.Add<Image>(ControlShape()).SetRaycastTarget(false);
    auto& bar = object.Add<InGameBar>();
    bar.filledImage = &AddBar(object, "Bar", {.position = {-44, 0}, .size = {470, 48}});
    bar.percentText = &AddBarText(object, "Percent", 36, {.position = {-44, 1}, .size = {200, 46}});
    bar.inGameItem = &AddIcon(object, "question", {.anchor = {1, 0.5f}, .position = {-66, 2}, .size = vec2(86)});
    using enum InGameBar::IngameElementsEnum;
    // Hidden is the enumerator here, not the function above that makes a coin's look. The
    // instances are read now, so all four panels must have been added before.
    bar.Explanations = {{Hidden, HiddenCoin_Tutorial::Instance()},
                        {Rainbow, RainbowCoin_Tutorial::Instance()},
                        {Iced, IcedCoin_Tutorial::Instance()},
                        {Sticked, StickedCoin_Tutorial::Instance()}};
}

}  // namespace

void AddCoinTutorials(GameObject& canvas) {
    AddTutorial<HiddenCoin_Tutorial, BuildHidden>(canvas, "HiddenCoin_Tutorial");
    AddTutorial<RainbowCoin_Tutorial, BuildRainbow>(canvas, "RainbowCoin_Tutorial");
    AddTutorial<IcedCoin_Tutorial, BuildIced>(canvas, "IcedCoin_Tutorial");
    AddTutorial<StickedCoin_Tutorial, BuildSticked>(canvas, "StickedCoin_Tutorial");
    // Comes last for the sake of those instances. It also needs the CheckPointPanel with a child
    // named "News", as the result is used without a check.
    AddInGameBar(*CheckPointPanel::Instance()->popUpBackground->Find("News"));
}

}  // namespace game
