/*
 * Lays out the tournament's four popups and its button on the home page. Each builder takes an
 * empty panel controller, lets `BuildPanel` make the frame, adds its own pieces to the returned
 * parts, and stores pointers to them in the controller's fields. Clicks are then led back to the
 * controllers. The home button works the same way, except that its controller is added to the
 * page's object and the page also keeps the button's place.
 */
#include "scenes/ZazEzuzScreens.h"

#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "features/competitions/HomePageZazEzuzUIController.h"
#include "features/competitions/ZazEzuzInfoPanelUIController.h"
#include "features/competitions/ZazEzuzMultiplierUI.h"
#include "features/competitions/ZazEzuzPlayPanelOrderUI.h"
#include "features/competitions/ZazEzuzPlayPanelUIController.h"
#include "features/competitions/ZazEzuzRaceCompletedUIController.h"
#include "features/competitions/ZazEzuzStartPanelUIController.h"
#include "features/home/HomeBubble.h"
#include "features/home/MainPageLevelContainerUI.h"
#include "features/home/MainPageUIController.h"
#include "features/rewards/GiftRow.h"
#include "kit/NotificationIndicator.h"
#include "kit/pieces/PanelFrame.h"
#include "scenes/AddPanel.h"
#include "scenes/TimePill.h"

namespace game {

namespace {

using namespace kit;

void BuildTournamentStartPanel(ZazEzuzStartPanelUIController& panel) {
    PanelParts parts = BuildPanel(panel, {.title = "TOURNAMENT",
                                          .picture = "hat",
                                          .sentence = "Collect more hats than 49 others and win great rewards!",
                                          .buttonName = "StartTournamentButton",
                                          .buttonText = "RaceStart_StartText",
                                          .height = 1080});
    // Moves the hat up from the place that `BuildPanel` gave it; the two prizes then stand at
    // either side, 240 from the middle.
    parts.picture->Rect().SetAnchoredPosition({0, 50});
    Image& left = AddIcon(*parts.pictureFrame, "silver-medal", {.position = {-240, 60}, .size = vec2(150)});
    Image& right = AddIcon(*parts.pictureFrame, "trophy", {.position = {240, 60}, .size = vec2(150)});
    panel.zazEzuzTimerUI =
        AddTimePill(*parts.pictureFrame, {.anchor = {0.5f, 0}, .position = {0, 74}, .size = {400, 88}});
    // The timer field holds only the text inside the pill, so its parent is taken to get the whole
    // pill with the stopwatch. The close button is likewise listed by its parent.
    panel.items = {&parts.picture->Object(), &left.Object(),
                   &right.Object(),          panel.zazEzuzTimerUI->Object().Parent(),
                   &parts.button->Object(),  parts.closeButton->Object().Parent()};
    // The handler keeps a reference to the panel, so the panel must exist as long as the button
    // can be clicked.
    parts.button->OnClick([&panel] { panel.OnClickContinueButton(); });
}

void BuildTournamentInfoPanel(ZazEzuzInfoPanelUIController& panel) {
    constexpr float kStep = 204;
    constexpr std::pair<const char*, const char*> kRules[] = {
        {"star", "Reach checkpoints to collect hats."},
        {"lightning", "Each one in a row brings more: x2, x4, x6, x10."},
        {"retry", "Restart a level, and you begin again with x2."},
        {"gift", "The best ranks win the best rewards!"}};
    PanelParts parts = BuildPanel(panel, {.title = "TOURNAMENT",
                                          .buttonName = "TournamentRulesButton",
                                          .buttonText = "LevelEnd_ContinueButton",
                                          .height = 1200});
    // The rows are anchored to the body's upper edge and go down by `kStep`: -216, -420, -624,
    // -828. As a row is 184 high, 20 remain free between two of them. Another rule needs 204 more,
    // so `.height` has to grow with it.
    float y = -216;
    for (const auto& [icon, text] : kRules) {
        Image& rule =
            AddBox(*parts.body, "Rule", FieldShape(50), {.anchor = {0.5f, 1}, .position = {0, y}, .size = {780, 184}});
        AddIcon(rule.Object(), icon, {.anchor = {0, 0.5f}, .position = {100, 0}, .size = vec2(120)});
        AddLabel(rule.Object(), "Text", text, 46, {.position = {84, 2}, .size = {560, 150}}, Align::Left)
            .SetWrapping(true);
        // `items` gets the rules from top to bottom, then the continue button, then the close
        // button's parent.
        panel.items.emplace_back(&rule.Object());
        y -= kStep;
    }
    panel.items.emplace_back(&parts.button->Object());
    panel.items.emplace_back(parts.closeButton->Object().Parent());
    parts.button->OnClick([&panel] { panel.OnClickContinueButton(); });
}

void BuildTournamentPlayPanel(ZazEzuzPlayPanelUIController& panel) {
    constexpr float kHeight = 1010;
    PanelParts parts = BuildPanel(panel, {.title = "TOURNAMENT", .height = 1500});
    GameObject& body = *parts.body;
    panel.zazEzuzTimerUI = AddTimePill(body, {.anchor = {0.5f, 1}, .position = {0, -144}, .size = {400, 84}});
    // This handler is static and captures nothing, unlike those that need their panel.
    AddSquareButton(body, "TournamentInfoButton", "info", {.anchor = {0, 1}, .position = {98, -140}, .size = vec2(92)})
        .OnClick([] { ZazEzuzPlayPanelUIController::OnClickInfoButton(); });
    ZazEzuzMultiplierUI::AddTo(body, {.anchor = {0.5f, 1}, .position = {0, -308}, .size = {810, 190}},
                               ZazEzuzMultiplierUI::Occasion::Win);
    // Above the multipliers, as the first rank's prizes open over them.
    panel.zazEzuzPlayPanelOrderUI = &ZazEzuzPlayPanelOrderUI::AddTo(
        body, {.anchor = {0.5f, 0}, .position = {0, 48 + kHeight / 2}, .size = {810, kHeight}});
}

// There is no close button, so nothing here may use `parts.closeButton`; the claim button is the
// one way on that this builder connects.
void BuildTournamentCompletedPanel(ZazEzuzRaceCompletedUIController& panel) {
    constexpr float kHeight = 640;
    PanelParts parts = BuildPanel(panel, {.title = "TOURNAMENT",
                                          .buttonName = "ClaimTournamentButton",
                                          .buttonText = "CoinOffer_Claim",
                                          .hasCloseButton = false,
                                          .height = 1440});
    GameObject& body = *parts.body;
    Image& trophy = AddIcon(body, "trophy", {.anchor = {0.5f, 1}, .position = {-110, -200}, .size = vec2(200)});
    // The rank is a child of the trophy and moves with it. The trophy's right edge is at -110 +
    // 100 = -10, and 120 further is 110, so trophy and rank stand equally far from the middle.
    panel.rankText =
        &AddLabel(trophy.Object(), "Rank", "", 130, {.anchor = {1, 0.5f}, .position = {120, 4}, .size = {200, 150}});
    panel.reward = &GiftRow::AddTo(body, {.anchor = {0.5f, 1}, .position = {0, -396}, .size = {760, 150}});
    // The centre is at 276 + 320 = 596, so the list ends 276 above the body's lower edge, higher
    // than the 48 of the play panel, which has no button at the bottom.
    panel.zazEzuzPlayPanelOrderUI = &ZazEzuzPlayPanelOrderUI::AddTo(
        body, {.anchor = {0.5f, 0}, .position = {0, 276 + kHeight / 2}, .size = {810, kHeight}});
    parts.button->OnClick([&panel] { panel.OnClickContinueButton(); });
}

}  // namespace

// Each builder must take the controller type named in the same call, as it fills that type's
// fields.
void AddZazEzuzPopups(GameObject& canvas) {
    AddPanel<ZazEzuzPlayPanelUIController>(canvas, "TournamentPanel", BuildTournamentPlayPanel);
    AddPanel<ZazEzuzStartPanelUIController>(canvas, "TournamentStartPanel", BuildTournamentStartPanel);
    AddPanel<ZazEzuzInfoPanelUIController>(canvas, "TournamentInfoPanel", BuildTournamentInfoPanel);
    AddPanel<ZazEzuzRaceCompletedUIController>(canvas, "TournamentEndPanel", BuildTournamentCompletedPanel);
}

// Expects `page.mainPageLevelContainer` to be set already, since it is dereferenced here.
void AddHomeZazEzuzButton(MainPageUIController& page) {
    HomeButton added = page.AddButton(MainPageUIController::Side::Right, "HomeTournamentButton", "hat", "");
    GameObject& button = added.button->Object();
    auto& tournament = page.Object().Add<HomePageZazEzuzUIController>();
    tournament.buttonPlace = button.Parent();
    // Looked up by name, so it depends on the button's icon being called "Icon".
    tournament.hatTransform = button.Find("Icon");
    tournament.zazEzuzTimerUI = added.caption;
    tournament.notificationIndicator = added.badge;
    tournament.popupUI = &HomeBubble::AddTo(*added.button, HomeBubble::Side::Left);
    tournament.indicateStartTransform = &page.mainPageLevelContainer->Object();
    // A small sign at the button's upper left corner for the rank. Its text starts empty, and the
    // controller gets the background separately from the text.
    Image& sign =
        AddBox(button, "Order", RoundShape(0xFFB92E, 4), {.anchor = {0, 1}, .position = {10, -8}, .size = vec2(56)});
    tournament.orderBackground = &sign.Object();
    tournament.orderText = &AddLabel(sign.Object(), "Text", "", 32, {.position = {0, 1}, .size = vec2(46)});
    // Holds a reference to the controller on the page's object, which therefore has to outlast the
    // button's clicks.
    added.button->OnClick([&tournament] { tournament.OnClickZazEzuzButton(); });
    page.HomePageZazEzuzUI = tournament.buttonPlace;
}

}  // namespace game
