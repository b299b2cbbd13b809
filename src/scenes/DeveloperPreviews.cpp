/*
 * Fills a developer page with buttons that show tutorials, video boosters, flying rewards and the
 * loading screen on demand. Three constant tables pair a button name with what it shows, and
 * AddPreviews walks them in turn, so adding a preview mostly means adding a row. Buttons come from
 * the caller through addButton, which also decides their place, while panels are made once on the
 * canvas and switched on by a press.
 */
#include "scenes/DeveloperPreviews.h"

#include "core/CurrentGame.h"
#include "core/records/LevelValuesVirtual.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "features/boosters/BoosterButton_RewardedBase.h"
#include "features/boosters/BoosterDemonstration.h"
#include "features/boosters/BoosterKind.h"
#include "features/home/GameSceneLoadingCanvas.h"
#include "features/migration/MigrationBetweenControls.h"
#include "features/migration/MigrationBetweenControlsUIController.h"
#include "kit/pieces/PanelFrame.h"
#include "scenes/AddPanel.h"
#include "scenes/LoadingLook.h"
#include "table/board/SlotController.h"
#include "table/board/TableManager.h"
#include "table/board/slots/SlotRentable.h"
#include "table/flow/AfterMergeIndicatorsController.h"
#include "table/flow/MoneyVirtualController.h"

namespace game {

namespace {

using namespace kit;
using enum MergeRewardIndicatorTypes;

// The button's caption, the name of the panel object and the booster to demonstrate in it.
struct Demonstration {
    const char* button;
    const char* panel;
    BoosterTypes type;
};

constexpr Demonstration kDemonstrations[] = {
    {"Show free move", "FreeMovePopupTutorial", BoosterTypes::FREE_MOVE},
    {"Show reverse", "ReversePopupTutorial", BoosterTypes::REVERSE},
    {"Show hammer", "HammerPopupTutorial", BoosterTypes::HAMMER},
    {"Show shuffle", "ShuffleAnimation", BoosterTypes::SHUFFLE},
};

// Used twice: AddPreviews makes a video button for each row, and FlyBoosters sends out each row's
// type. A new row changes both.
constexpr std::pair<const char*, BoosterTypes> kVideos[] = {
    {"Video: undo", BoosterTypes::UNDO},       {"Video: shuffle", BoosterTypes::SHUFFLE},
    {"Video: hammer", BoosterTypes::HAMMER},   {"Video: free move", BoosterTypes::FREE_MOVE},
    {"Video: reverse", BoosterTypes::REVERSE}, {"Video: rent", BoosterTypes::RENT},
};

/// From the pressed button, or on the table.
template <MergeRewardIndicatorTypes Type>
void ShowLabel(const Pose& from) {
    // The type is a template argument so that an instance has the plain signature that kRewards
    // stores.
    auto& icons = *MoneyVirtualController::Instance();
    const bool isOnTable = Type == SkipItIndicatorInWorld;
    // The torn coupon passes -1, as one is spent, and the other types pass 1. The world label
    // appears at (0, 2, 0) with no parent; the canvas ones start at the pressed button under the
    // money icons' object.
    AfterMergeIndicatorsController::Instance()->SpawnAfterMergeIndicator(
        Type, Type == SkipItUseIndicatorInCanvas ? -1 : 1, isOnTable ? vec3(0, 2, 0) : from.Position(),
        isOnTable ? nullptr : &icons.Object(), icons.moneyTransformPoint->Transform().Position());
}

void FlyCoupons(const Pose& from) {
    MoneyVirtualController::Instance()->SpawnSkipItCouponVirtualAndSetForCanvas(from, 5, nullptr, 1);
}

void FlyBoosters(const Pose& from) {
    for (const auto& [name, type] : kVideos)
        MoneyVirtualController::Instance()->SpawnBoosterVirtualAndSetForCanvas(type, from, 2, nullptr, 1);
}

void ShowLoading(const Pose&) { GameSceneLoadingCanvas::Instance()->ChangeActivation(true); }

/// As on a table that is nearly full.
void PointAtRentedSlot(const Pose&) {
    // Both the slots and the rented slot may be null; the button then does nothing.
    const SlotController* slots = TableManager::GetNormalSlots();
    if (SlotRentable* slot = slots ? slots->GetRentedSlot() : nullptr) slot->PlaySlotsAreAlmostFullSequence();
}

void ShowCouponExchange(const Pose&) {
    using Migration = MigrationBetweenControls;
    // An invented number of coupons, so the exchange can be shown to a player who has none. The
    // money is the level's current amount.
    constexpr int kCoupons = 3;
    const float money = Level().CurrentMoneyAmount;
    auto& popup = *MigrationBetweenControlsUIController::Instance();
    popup.ShowAmounts(money, Migration::RoundOldMoneyToNearestTenForNewMoney(money), Migration::kBonus);
    popup.ChangeActivation(true);
    popup.ShowSkipItConversion(kCoupons, Migration::ConvertSkipItsToNewMoney(kCoupons));
}

// Plain function pointers that get the pressed button's pose. Those that don't need it leave the
// parameter unnamed.
constexpr std::pair<const char*, void (*)(const Pose&)> kRewards[] = {
    {"Coupon exchange", ShowCouponExchange},
    {"Coupons fly", FlyCoupons},
    {"Boosters fly", FlyBoosters},
    {"Heart label", ShowLabel<HeartIndicatorInCanvas>},
    {"Coupon label", ShowLabel<SkipItIndicatorInCanvas>},
    {"Coupon on table", ShowLabel<SkipItIndicatorInWorld>},
    {"Torn coupon", ShowLabel<SkipItUseIndicatorInCanvas>},
    {"Point at rent", PointAtRentedSlot},
    {"Loading screen", ShowLoading},
};

// Asks BuildPanel for a picture to get its frame, then hides the still icon and puts the moving
// demonstration into that frame.
void BuildDemonstration(CanvasPanelBase& panel, BoosterTypes type) {
    const BoosterKind& kind = BoosterKind::Of(type);
    PanelParts parts = BuildPanel(panel, {.title = kind.title,
                                          .picture = kind.icon,
                                          .buttonName = "DemonstrationSeenButton",
                                          .buttonText = "LevelEnd_ContinueButton",
                                          .hasCloseButton = false});
    parts.picture->Object().SetActive(false);
    AddLayer(*parts.pictureFrame, "Demonstration").Add<BoosterDemonstration>(type);
    // The panel is deactivated in the callback handed to the closing sequence, not by the press
    // itself, so the sequence has an active panel to work on.
    parts.button->OnClick(
        [&panel] { panel.ClosePopUpSequence(0.75f, 0.15f, [&panel] { panel.ChangeActivation(false); }); });
}

void BuildLoading(GameSceneLoadingCanvas& screen) {
    screen.Rect().Stretch();
    screen.loadingBarImage = &AddLoadingLook(screen.Object());
}

}  // namespace

void AddPreviews(GameObject& canvas, const std::function<Button&(const char*)>& addButton) {
    for (const auto& [name, panelName, type] : kDemonstrations) {
        // The type is copied into the lambda by name because it comes from a structured binding.
        // The panel is captured by reference below and has to stay on the canvas as long as its
        // button.
        GameObject& panel = AddPanel<CanvasPanelBase>(
            canvas, panelName, [type = type](CanvasPanelBase& made) { BuildDemonstration(made, type); });
        addButton(name).OnClick([&panel] { panel.SetActive(true); });
    }
    AddPanel<GameSceneLoadingCanvas>(canvas, "LoadingScreen", BuildLoading);
    for (const auto& [name, type] : kVideos) {
        Button& button = addButton(name);
        // The video component sits on the button it serves, so the two live and go together.
        auto& video = button.Object().Add<BoosterButton_RewardedBase>(type);
        button.OnClick([&video] { video.OnRewardedButtonClicked(); });
    }
    for (const auto& [name, show] : kRewards) {
        Button& button = addButton(name);
        // Binds the transform by reference, so the pose is read at the press and not now, when the
        // button may not have its final place yet.
        button.OnClick([show = show, &from = button.Transform()] { show(from); });
    }
}

}  // namespace game
