/*
 * Fills one canvas with the popup panels. AddPanel takes a build function for a panel; those here
 * call BuildPanel for the common frame, adjust the parts it returns, store them in the panel's
 * fields and tie the buttons to its methods. Further groups of panels are added by functions of
 * their own, which AddPopups calls in turn.
 */
#include "scenes/Popups.h"
#include "scenes/BoosterScreens.h"
#include "scenes/ChallengeScreens.h"

#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "features/competitions/WinStreakStrip.h"
#include "features/competitions/ZazEzuzMultiplierUI.h"
#include "kit/pieces/PanelFrame.h"
#include "kit/pieces/Row.h"
#include "reports/ads/BeforeInterstitialShowPanel.h"
#include "scenes/AddPanel.h"
#include "scenes/Competitions.h"
#include "scenes/Shop.h"
#include "services/Advertising.h"
#include "table/flow/LevelEndRewardPanel.h"
#include "table/levels/CheckPointPanel.h"
#include "table/levels/CheckPointRewardMultiplierRewardedButton.h"

namespace game {

namespace {

using namespace kit;

/// Holds a panel a little above the middle, or higher when what hangs below it would reach behind a banner.
class RoomBelow : public Fitting {
public:
    explicit RoomBelow(Ref<GameObject> hanging) : _hanging(hanging) {}

private:
    // Works out how far the hanging object reaches below this one's middle and lifts the pair
    // until that end clears the banner and a margin. For a body 1040 high and an object 352 high
    // at -22, the length is 520 + 22 + 352 = 894. If the canvas were 1920 high and the banner 150,
    // `lowest` would be -794; the sum of 100 is less than 110, so the usual place holds.
    void Fit() override {
        constexpr float kUsual = 110, kMargin = 16;
        const UIRect& hanging = _hanging->Rect();
        // The hanging object's position is negative, as it starts below the lower edge, so
        // subtracting it adds the gap.
        const float length = Rect().Size().y / 2 - hanging.AnchoredPosition().y + hanging.Size().y;
        // Counted from the parent's middle, where a height of 0 lies, so the lower edge is minus
        // half the parent's height.
        const float lowest = services::kBannerHeight + kMargin - Object().Parent()->Rect().Size().y / 2;
        Rect().SetAnchoredPosition({0, glm::max(kUsual, lowest + length)});
    }

    Ref<GameObject> _hanging;
};

/// A coin and an amount, in the middle below the picture.
Label& AddReward(GameObject& body, float height) {
    // `height` is measured from the body's lower edge up to the middle of the row.
    GameObject& row = AddObject(body, "Reward", {.anchor = {0.5f, 0}, .position = {0, height}, .size = {400, 110}});
    row.Add<Row>(18.0f);
    AddIcon(row, "coin", {.size = vec2(104)});
    Label& amount = AddLabel(row, "Amount", "", 84, {.size = {230, 100}});
    amount.Object().Add<FitsWords>();
    return amount;
}

// Offers two ways on: the big button goes through the rewarded multiplier, and the link below it
// claims the plain reward.
void BuildCheckPointPanel(CheckPointPanel& panel) {
    PanelParts parts = BuildPanel(panel, {.title = "CheckPoint_Title",
                                          .picture = "star",
                                          .buttonName = "Get3xButton",
                                          .buttonText = "CoinOffer_Claim",
                                          .linkName = "ClaimButton",
                                          .linkText = "CLevelComplete_Continue",
                                          .hasCloseButton = false,
                                          .height = 1040});
    parts.pictureFrame->Rect().SetSizeDelta({764, 440});
    parts.pictureFrame->Rect().SetAnchoredPosition({0, -348});
    parts.picture->Object().Rect().SetSizeDelta(vec2(370));
    panel.TitleIcon = parts.picture;
    // A child of the star, so the number stays on it wherever the picture goes.
    panel.badgeText = &AddLabel(parts.picture->Object(), "Stage", "", 130, {.position = {0, -14}, .size = {200, 150}});
    panel.rewardAmountText = &AddReward(*parts.body, 394);
    // AddReward returns just the label; the coin beside it is reached through their common row by
    // its name.
    panel.rewardTargetIcon = panel.rewardAmountText->Object().Parent()->Find("Icon");

    Image& pig =
        AddIcon(*parts.pictureFrame, "piggy-bank", {.anchor = {1, 0}, .position = {-96, 84}, .size = vec2(110)});
    panel.piggyBankTargetIcon = &pig.Object();
    panel.piggyBankRewardAmountText =
        &AddLabel(pig.Object(), "Amount", "", 44, {.anchor = {0.5f, 1}, .position = {0, 22}, .size = {170, 54}});

    // The field holds the link, not the big button.
    panel.continueButton = &parts.link->Object();
    parts.link->OnClick([&panel] { panel.OnClickClaimButton(); });
    // What else the new level brings stands below, each in a row of its own.
    GameObject& news = AddObject(*parts.body, "News",
                                 {.anchor = {0.5f, 0}, .position = {0, -22}, .size = {896, 0}, .pivot = {0.5f, 1}});
    news.Add<Stack>(12.0f);
    // Sits on the body because that is what moves. The news is a child of the body, so it comes
    // along, and its pivot at the top makes it grow downward, towards the banner.
    parts.body->Add<RoomBelow>(&news);
    WinStreakStrip::AddTo(news, {.size = {896, 168}}, 10, &WinStreakStrip::StartLevelAfterWin);
    ZazEzuzMultiplierUI::AddTo(news, {.size = {896, 172}}, ZazEzuzMultiplierUI::Occasion::Win);

    GameObject& button = parts.button->Object();
    panel.get3xButton = &button;
    // The words get a narrower box, since the video sign stands at the left end of the button and
    // the multiplier at the right.
    button.Find("Text")->Rect().SetSizeDelta({300, 110});
    AddIcon(button, "video", {.anchor = {0, 0.5f}, .position = {90, 4}, .size = vec2(92)});
    // Lives on the button itself, so the reference in the click handler lasts as long as the
    // button does.
    auto& multiplied = button.Add<CheckPointRewardMultiplierRewardedButton>();
    multiplied.button = parts.button;
    multiplied.RewardedPlacementName = "LEVELENDMULTIPLEREWARD";
    multiplied.MultipleText =
        &AddLabel(button, "Multiplier", "", 70, {.anchor = {1, 0.5f}, .position = {-90, 3}, .size = {120, 100}});
    parts.button->OnClick([&multiplied] { multiplied.OnRewardedButtonClicked(); });
}

// One button is the whole way out, as there is neither a link nor a close button. The same button
// is also the point from which the coins are to spawn.
void BuildLevelEndRewardPanel(LevelEndRewardPanel& panel) {
    PanelParts parts = BuildPanel(panel, {.title = "LevelEnd_Title",
                                          .picture = "trophy",
                                          .buttonName = "ContinueButton",
                                          .buttonText = "LevelEnd_ContinueButton",
                                          .hasCloseButton = false});
    parts.pictureFrame->Rect().SetSizeDelta({764, 400});
    parts.pictureFrame->Rect().SetAnchoredPosition({0, -328});
    panel.CoinRewardValueText = &AddReward(*parts.body, 354);
    panel.noThanksVirtualMoneySpawnPoint = &parts.button->Object();
    parts.button->OnClick([&panel] { panel.OnClickContinueButton(); });
}

/// Nothing to press: it goes by itself.
void BuildAdBreakPanel(BeforeInterstitialShowPanel& panel) {
    BuildPanel(panel, {.title = "SHORT BREAK",
                       .picture = "hourglass",
                       .sentence = "Your game goes on in a moment!",
                       .hasCloseButton = false,
                       .height = 760});
}

}  // namespace

// Panels are drawn in the order they are added, so a later one lies over an earlier one when both
// are open. That is why the ad break stands at the end: a panel added after it could cover it.
void AddPopups(GameObject& canvas) {
    AddPanel<CheckPointPanel>(canvas, "CheckPointPanel", BuildCheckPointPanel);
    AddPanel<LevelEndRewardPanel>(canvas, "LevelEndRewardPanel", BuildLevelEndRewardPanel);
    AddSettingsPanel(canvas);
    AddGiveUpPopups(canvas);
    AddCompetitionPopups(canvas);
    AddRewardPopups(canvas);
    AddChallengePopups(canvas);
    AddBoosterPopups(canvas);
    AddCoinTutorials(canvas);
    AddShopPopups(canvas);
    // It comes by itself, whatever is open.
    AddPanel<BeforeInterstitialShowPanel>(canvas, "BeforeInterstitialShowPanel", BuildAdBreakPanel);
}

}  // namespace game
