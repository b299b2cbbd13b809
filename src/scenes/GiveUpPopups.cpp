/*
 * Builds the popups in which a player gives up a level, restarts or leaves it, and gets hearts.
 * Each Build function with a panel's name fills one panel. In a panel with pages, BuildPage makes
 * a body with its parts, helpers such as TellWinStreak and OfferPlayOn add to those parts, and
 * Pages.Add files the body under a section. The buttons that lead on call a method of the panel,
 * and no page names its successor. Looks and helpers are shared, so a change to one can show in
 * several panels.
 */
#include "core/CurrentGame.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "features/competitions/WinStreakStrip.h"
#include "features/competitions/ZazEzuzMultiplierUI.h"
#include "features/shop/IAPUIItem.h"
#include "kit/PanelPage.h"
#include "kit/ShownIf.h"
#include "kit/pieces/PanelFrame.h"
#include "kit/pieces/PriceTag.h"
#include "kit/pieces/Row.h"
#include "scenes/AddPanel.h"
#include "scenes/PackLook.h"
#include "scenes/Popups.h"
#include "table/flow/BuyHeartPage.h"
#include "table/flow/BuyHeartRewardedButton.h"
#include "table/flow/BuyHeartWithMoney.h"
#include "table/flow/HeartCostText.h"
#include "table/flow/HeartNotificationUIController.h"
#include "table/flow/LevelQuitUIController.h"
#include "table/flow/NoMoreMovesController.h"
#include "table/flow/NoMoreMovesPanel.h"
#include "table/flow/NoMoreMovesPlayOnButton.h"
#include "table/flow/NoMoreMovesReviveButton.h"
#include "table/flow/NotEnoughHeartUIController.h"
#include "table/flow/RestartUIController.h"

namespace game {

namespace {

using namespace kit;

// These four looks are shared. Functions that adjust one take it by value or copy it first, so a
// page can change its buttons without touching the others, while a change here reaches each panel
// that uses the look.
const PanelLook kWinStreak{.title = "WIN STREAK", .picture = "fire", .sentence = "You will lose your win streak!"};
const PanelLook kZazEzuz{.title = "TOURNAMENT", .picture = "hat", .sentence = "Your multiplier will fall back!"};
const PanelLook kAreYouSure{.title = "ARE YOU SURE?", .picture = "heart", .sentence = "You Will Lose a Life!"};
const PanelLook kFailed{.title = "TRY AGAIN?",
                        .picture = "retry",
                        .sentence = "RestartPanel_Description",
                        .buttonText = "SettingsPanel_Restart"};

void AnimateTitle(const PanelParts& parts, const char* announcedName = "") {
    parts.body->Add<PanelPage>(parts.title->Object().Parent(), announcedName);
}

// With a centred anchor and pivot, the picture now ends at 84 - 85 = -1, about the middle of its
// frame, which leaves the lower half for a strip or a button.
void MakeRoomBelowPicture(const PanelParts& parts) {
    parts.picture->Rect().SetSizeDelta(vec2(170));
    parts.picture->Rect().SetAnchoredPosition({0, 84});
}

/// The streak that is at stake.
void TellWinStreak(const PanelParts& parts) {
    MakeRoomBelowPicture(parts);
    // Hands over the function and not its result, which leaves the strip free to ask later than
    // now, when the panel is only being built.
    WinStreakStrip::AddTo(*parts.pictureFrame, {.anchor = {0.5f, 0}, .position = {0, 90}, .size = {740, 160}}, 7,
                          &WinStreakStrip::StartLevelBeforeLoss);
}

/// The multiplier that is at stake.
void TellMultiplier(const PanelParts& parts) {
    MakeRoomBelowPicture(parts);
    ZazEzuzMultiplierUI::AddTo(*parts.pictureFrame, {.anchor = {0.5f, 0}, .position = {0, 96}, .size = {740, 172}},
                               ZazEzuzMultiplierUI::Occasion::Loss);
}

/// Keeps the sentence true, and marks the picture while a heart is at stake.
void TellHeartCost(const PanelParts& parts, HeartCostText::Kind kind) {
    Image& mark =
        AddBox(*parts.pictureFrame, "LostHeart", RoundShape(0xEC4257), {.position = {118, -82}, .size = vec2(112)});
    AddLabel(mark.Object(), "Text", "-1", 60, {.position = {0, 2}, .size = {96, 70}});
    // The mark is made first because this component takes the sentence and the mark together, so
    // the page's look needs a sentence.
    parts.body->Add<HeartCostText>(kind, parts.sentence, &mark.Object());
}

// Hearts

void AddHeartIcons(GameObject& frame, BuyHeartPage& page) {
    constexpr int kHearts = 5;
    constexpr float kStep = 136;
    for (int i = 0; i < kHearts; ++i) {
        // Integer division gives kHearts / 2 = 2, so the offsets run from -2 to 2 and the x
        // positions from -272 to 272 around the middle. Icons 124 wide at a step of 136 keep 12
        // between them. An even count would sit half a step too far left.
        const Place place{.position = {kStep * static_cast<float>(i - kHearts / 2), 70}, .size = vec2(124)};
        // The pale one is made first and lies under the full one at the same place. Only the full
        // ones go into heartsList, from left to right, so hiding one uncovers its pale twin.
        Image& lost = AddIcon(frame, "heart", place);
        lost.SetGreyness(1);
        lost.SetColor(vec4(1, 1, 1, 0.25f));
        page.heartsList.emplace_back(&AddIcon(frame, "heart", place).Object());
    }
}

void AddBuyButtons(const PanelParts& parts, GameObject& choices, BuyHeartPage& page) {
    GameObject& buy = parts.button->Object();
    page.buyButton = &buy;
    auto& purchase = buy.Add<BuyHeartWithMoney>();
    purchase.priceText = &AddPrice(*parts.button);
    // The returned text is a child of the badge, which is why the next lines size and place its
    // parent: the anchor is the button's upper right corner, and -14 draws the badge inwards.
    purchase.heartAmountText = &AddBadge(buy, "");
    purchase.heartAmountText->Object().Parent()->Rect().SetAnchor({1, 1});
    purchase.heartAmountText->Object().Parent()->Rect().SetSizeDelta(vec2(84));
    purchase.heartAmountText->Object().Parent()->Rect().SetAnchoredPosition({-14, -14});
    parts.button->OnClick([&purchase] { purchase.OnClick(); });

    // A player without hearts gets one here; one with a heart goes on here instead.
    Button& watch =
        AddBigButton(choices, "BuyHeartWithVideoButton", Tone::Yellow, "ShopPanel_ButtonFree", {.size = {420, 124}});
    AddVideoSign(watch);
    auto& video = watch.Object().Add<BuyHeartRewardedButton>();
    video.button = &watch;
    watch.OnClick([&video] { video.OnRewardedButtonClicked(); });
    page.buyWithRVButton = &watch.Object();
}

// Serves both a page in a chain and a panel of its own, so nothing here may count on a link or a
// next section. The hearts take the place of the picture, and the page component has to exist
// before AddHeartIcons and AddBuyButtons, which store their objects in it.
BuyHeartPage& DressHeartPage(const PanelParts& parts) {
    parts.picture->Object().SetActive(false);
    parts.pictureFrame->Rect().SetSizeDelta({764, 430});
    parts.pictureFrame->Rect().SetAnchoredPosition({0, -343});
    GameObject& choices = StackChoices(parts, 592, 66);
    auto& page = parts.body->Add<BuyHeartPage>();
    AddHeartIcons(*parts.pictureFrame, page);
    page.heartTimerTitleText =
        &AddLabel(*parts.pictureFrame, "TimerTitle", "", 40, {.position = {0, -62}, .size = {700, 56}});
    page.heartTimerText = &AddLabel(*parts.pictureFrame, "Timer", "", 76, {.position = {0, -134}, .size = {700, 96}});
    AddBuyButtons(parts, choices, page);
    Button& bell = AddSquareButton(*parts.pictureFrame, "NotificationsButton", "bell",
                                   {.anchor = {1, 0}, .position = {-66, 62}, .size = vec2(92)});
    bell.OnClick([] { HeartNotificationUIController::OnClickOpenNotifications(); });
    page.openNotificationsButton = &bell.Object();
    return page;
}

PanelLook HeartLook() {
    return {
        .title = "LIVES", .picture = "heart", .buttonName = "BuyHeartButton", .buttonText = "REFILL", .height = 960};
}

/// The page of a chain on which a player without hearts can get some.
template <class Panel, class Section>
void AddHeartPage(Panel& panel, Section section, void (Panel::*next)()) {
    PanelLook look = HeartLook();
    look.linkName = "HeartNextButton";
    look.linkText = "CLevelComplete_Continue";
    PanelParts parts = BuildPage(panel, "BuyHeart", look);
    BuyHeartPage& page = DressHeartPage(parts);
    // The method pointer is captured by value, because the parameter is gone by the time of the
    // click. The panel is captured by reference and has to outlive the button.
    parts.link->OnClick([&panel, next] { (panel.*next)(); });
    // Set only for pages in a chain; the panel that BuildNotEnoughHeartPanel makes leaves this
    // field and the next as BuyHeartPage starts them.
    page.nextSectionButton = &parts.link->Object();
    page.closeButton = &parts.closeButton->Object();
    panel.Pages.Add(section, *parts.body);
}

void BuildNotEnoughHeartPanel(NotEnoughHeartUIController& panel) { DressHeartPage(BuildPanel(panel, HeartLook())); }

void BuildHeartNotificationPanel(HeartNotificationUIController& panel) {
    PanelParts parts = BuildPanel(panel, {.title = "FREE LIVES",
                                          .picture = "bell",
                                          .sentence = "Know when your lives are full!",
                                          .buttonName = "AllowNotificationsButton",
                                          .buttonText = "ALLOW"});
    AddIcon(*parts.pictureFrame, "heart", {.position = {200, -70}, .size = vec2(150)});
    panel.rewardAmountText =
        &AddLabel(*parts.pictureFrame, "Amount", "", 64, {.position = {200, -66}, .size = {130, 80}});
    parts.button->OnClick([&panel] { panel.OnClickConfirmButton(); });
}

// The stuck board

void OfferPlayOn(const PanelParts& parts) {
    GameObject& object = parts.button->Object();
    auto& playOn = object.Add<NoMoreMovesPlayOnButton>();
    playOn.playOnPriceText = &AddPrice(*parts.button);
    parts.button->OnClick([&playOn] { playOn.OnClickPlayOnButton(); });
}

/// Below the picture, or over it where a page says below it what is at stake.
void OfferRevive(const PanelParts& parts, bool isOverPicture) {
    // Asked once, while the panel is built: without revive there is no button at all and the
    // picture keeps its size. Whether a button that was built is visible is asked separately,
    // through ShownIf below.
    if (!Remote().ReviveActive) return;
    if (!isOverPicture) MakeRoomBelowPicture(parts);
    // The strips of the streak and tournament pages lie at 90 and 96 above the lower edge, so
    // there the button moves up to 262; elsewhere it takes the free place at 82.
    Button& button =
        AddBigButton(*parts.pictureFrame, "ReviveButton", Tone::Yellow, "REVIVE",
                     {.anchor = {0.5f, 0}, .position = {0, isOverPicture ? 262.0f : 82.0f}, .size = {460, 124}});
    AddVideoSign(button);
    auto& revive = button.Object().Add<NoMoreMovesReviveButton>();
    revive.button = &button;
    button.OnClick([&revive] { revive.OnRewardedButtonClicked(); });
    // Sits on the body and not on the button, so it stays active while the button it controls is
    // hidden.
    parts.body->Add<ShownIf>(&button.Object(), &NoMoreMovesReviveButton::IsOffered);
}

/// A page from which the player can still play on.
PanelParts AddPlayOnPage(NoMoreMovesPanel& panel, NMMSections section, PanelLook look, const char* announcedName = "") {
    // These pages share their buttons, whatever the look says. The link doesn't end the level by
    // itself; it only calls the panel's OnClickNextButton.
    look.buttonName = "PlayOnButton";
    look.buttonText = "PLAY ON";
    look.linkName = "NextButton";
    look.linkText = "GIVE UP";
    PanelParts parts = BuildPage(panel, std::string(EnumName(section)), look);
    AnimateTitle(parts, announcedName);
    OfferPlayOn(parts);
    OfferRevive(parts, section == NMMSections::Winstreak || section == NMMSections::ZazEzuz);
    parts.link->OnClick([&panel] { panel.OnClickNextButton(); });
    panel.Pages.Add(section, *parts.body);
    return parts;
}

/// Below the pages: a pack that helps who is stuck. The remote values say which one.
template <int Type>
void AddBundle(GameObject& pages, IAPProductType product) {
    IAPUIItem& item = AddPackCard(pages, product, "ShopPanel_SpecialOfferTitle", 0xC2459B,
                                  {.position = {0, -690}, .size = {896, 270}});
    // Type is a template argument, so the condition needs no capture, and it reads the remote
    // values anew at each call. Both packs are built at the same place; as NMMBundlePackType can
    // equal only one Type, at most one shows. A value of 2 picks specialofferv2, and one that is
    // neither 1 nor 2 shows none.
    pages.Add<ShownIf>(&item.Object(), [] {
        const RemoteConfigData& remote = Remote();
        return remote.HeartSystemActive && remote.ShopActive && remote.NMMBundlePackType == Type;
    });
}

void BuildNoMoreMovesPanel(NoMoreMovesPanel& panel) {
    GameObject& pages = BuildPagedPanel(panel);
    // Leaves room for the pack above a banner.
    pages.Rect().SetAnchoredPosition({0, 40});
    AddBundle<1>(pages, IAPProductType::specialoffer);
    AddBundle<2>(pages, IAPProductType::specialofferv2);
    PanelParts first = AddPlayOnPage(
        panel, NMMSections::NMM,
        {.title = "BottomMenu_NoMoreMoves", .picture = "shuffle", .sentence = "Shuffle the table and play on!"});
    // The condition is turned around: the button shows while the controller's close conditions do
    // not hold.
    first.body->Add<ShownIf>(&first.closeButton->Object(),
                             [] { return !NoMoreMovesController::Instance()->NMMCloseButtonCloseConditions(); });
    // The strip comes after OfferRevive, which left the picture alone on this page, and makes its
    // own room.
    TellWinStreak(AddPlayOnPage(panel, NMMSections::Winstreak, kWinStreak, "WinstreakSubSectionUIController"));
    TellMultiplier(AddPlayOnPage(panel, NMMSections::ZazEzuz, kZazEzuz));
    TellHeartCost(AddPlayOnPage(panel, NMMSections::AreYouSure, kAreYouSure, "AreYouSureSubSectionUIController"),
                  HeartCostText::Kind::HeartWarning);
    AddHeartPage(panel, NMMSections::BuyHeart, &NoMoreMovesPanel::OnClickNextButton);

    // Built without AddPlayOnPage, so this page has no offer to play on or to revive, and without
    // a close button the main button has to lead on.
    PanelLook look = kFailed;
    look.buttonName = "NextButton";
    look.title = "LEVEL FAILED";
    look.hasCloseButton = false;
    PanelParts failed = BuildPage(panel, "Failed", look);
    AnimateTitle(failed, "FailedSubSectionUIController");
    TellHeartCost(failed, HeartCostText::Kind::RestartWarning);
    failed.button->OnClick([&panel] { panel.OnClickNextButton(); });
    panel.Pages.Add(NMMSections::Failed, *failed.body);
}

// Restarting and leaving

/// A page that leads on with its main button.
template <class Panel, class Section>
PanelParts AddConfirmPage(Panel& panel, Section section, PanelLook look) {
    look.buttonName = "ConfirmButton";
    PanelParts parts = BuildPage(panel, std::string(EnumName(section)), look);
    parts.button->OnClick([&panel] { panel.OnClickConfirmButton(); });
    panel.Pages.Add(section, *parts.body);
    return parts;
}

void BuildRestartPanel(RestartUIController& panel) {
    using enum RestartSections;
    BuildPagedPanel(panel);
    PanelParts streak = AddConfirmPage(panel, WinStreak, GivingUp(kWinStreak));
    AnimateTitle(streak);
    TellWinStreak(streak);
    PanelParts tournament = AddConfirmPage(panel, ZazEzuz, GivingUp(kZazEzuz));
    AnimateTitle(tournament);
    TellMultiplier(tournament);
    PanelParts sure = AddConfirmPage(panel, AreYouSure, GivingUp(kAreYouSure));
    AnimateTitle(sure);
    TellHeartCost(sure, HeartCostText::Kind::HeartWarning);
    // kFailed brings its own button text and, unlike the three looks before it, doesn't go through
    // GivingUp.
    PanelParts failed = AddConfirmPage(panel, Failed, kFailed);
    AnimateTitle(failed);
    TellHeartCost(failed, HeartCostText::Kind::RestartWarning);
    // Without hearts the last page is the only one.
    panel.Pages.Add(RestartWarning, *failed.body);
    AddHeartPage(panel, BuyHeart, &RestartUIController::OnClickConfirmButton);
}

void BuildLevelQuitPanel(LevelQuitUIController& panel) {
    using enum LevelQuitSections;
    BuildPagedPanel(panel);
    // Unlike the restart panel, this chain has no page for the tournament multiplier.
    TellWinStreak(AddConfirmPage(panel, WinStreak, GivingUp(kWinStreak)));
    TellHeartCost(AddConfirmPage(panel, AreYouSure, GivingUp(kAreYouSure)), HeartCostText::Kind::HeartWarning);
    PanelLook look = kFailed;
    look.linkName = "LeaveButton";
    look.linkText = "Leave the level";
    PanelParts failed = AddConfirmPage(panel, Failed, look);
    TellHeartCost(failed, HeartCostText::Kind::RestartWarning);
    // The main button of this page still confirms, with the restart text of kFailed, while leaving
    // goes through the panel's cancel method.
    failed.link->OnClick([&panel] { panel.OnClickCancelButton(); });
    // One body serves two sections here too, so whatever changes it shows in both.
    panel.Pages.Add(RestartWarning, *failed.body);
    AddHeartPage(panel, BuyHeart, &LevelQuitUIController::OnClickConfirmButton);
}

}  // namespace

// Later ones lie over earlier ones.
void AddGiveUpPopups(GameObject& canvas) {
    AddPanel<NoMoreMovesPanel>(canvas, "NoMoreMovesPanel", BuildNoMoreMovesPanel);
    AddPanel<LevelQuitUIController>(canvas, "LevelQuitPanel", BuildLevelQuitPanel);
    AddPanel<RestartUIController>(canvas, "RestartPanel", BuildRestartPanel);
    AddPanel<NotEnoughHeartUIController>(canvas, "NotEnoughHeartPanel", BuildNotEnoughHeartPanel);
    // The bell that opens this one sits on the heart pages of the panels above, so it has to lie
    // over them.
    AddPanel<HeartNotificationUIController>(canvas, "HeartNotificationPanel", BuildHeartNotificationPanel);
}

}  // namespace game
