/*
 * Runs the spin wheel's rules: when it is offered, what a spin wins and how the prize reaches the
 * player. `Spin` draws a prize and keeps it in memory and in the preferences; `DoublePrize` may
 * then raise it, and `ClaimPrize` hands it over and raises the events. As long as a prize is kept,
 * no other spin is possible. One left over from an earlier run is read in `OnCreated` and given
 * through the gift box on the first frame.
 */
#include "features/rewards/SpinController.h"

#include "core/Authored.h"
#include "core/CurrentGame.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/events/FeatureEvents.h"
#include "core/events/GameEvents.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/Preferences.h"
#include "features/rewards/GiftBoxManager.h"
#include "features/rewards/GiftKind.h"
#include "features/rewards/SpinUI.h"
#include "features/rewards/SpinWheel.h"
#include "kit/UIShowController.h"
#include "reports/ads/RVCapControllers.h"

namespace game {

namespace {

constexpr const char* kFreeSpinKey = "HasDailyFreeSpin";
constexpr const char* kPrizeKey = "SpinPrize";

// One that can't be read is none.
std::optional<SpinItemInject> KeptPrize() {
    if (!Preferences::Has(kPrizeKey)) return {};
    try {
        return FromJson<SpinItemInject>(Json::parse(Preferences::GetText(kPrizeKey)));
    } catch (const std::exception& error) {
        Log(LogKind::Warning, std::string("the kept prize can't be read: ") + error.what());
        // Otherwise the same text would fail again at every start.
        Preferences::Delete(kPrizeKey);
        return {};
    }
}

GiftSource SourceOf(const SpinItemInject& prize) {
    // Boosters get an empty placement, which leaves them out of the publisher's report; other
    // prizes, and kinds not in the table, go under "Spin".
    const GiftKind* kind = GiftKind::Of(prize.SpinItemtype);
    return {.purchaseName = "spin", .placement = kind && kind->booster ? "" : "Spin", .canExceedFullHearts = true};
}

void OfferWheel() {
    // Without a home page it would wait for ever, and hold back other offers.
    if (Remote().HomePageActive)
        UIShowController::Instance()->AddOffer(SpinUI::Instance(), 3, false, {GameStates::MAIN_MENU});
}

}  // namespace

bool SpinController::SpinIsActive() {
    return GetSetPlayerDataValues::GetCheckPointRealStage() >= Remote().SpinOfferCheckPoint;
}

bool SpinController::IsOpen() { return Remote().SpinActive && SpinIsActive(); }

// A player with nothing saved yet counts as having the free spin.
bool SpinController::GetHasDailyFreeSpin() { return Preferences::GetInt(kFreeSpinKey, 1) == 1; }

void SpinController::SetHasDailyFreeSpin(bool value) { Preferences::SetInt(kFreeSpinKey, value); }

int SpinController::SpinStep() const {
    // The free spin isn't part of the used count, so it is added once it is gone: a count of 2
    // without a free spin left gives 3.
    return RVCapContollerForSpin::Instance()->GetUsedCount() + (GetHasDailyFreeSpin() ? 0 : 1);
}

void SpinController::OnCreated() {
    _prizes = ReadSpinPrizes(AuthoredText("spin-wheel.json"));
    _prize = KeptPrize();
}

void SpinController::OnEnabled() {
    Subscribe(EventTypes::LEVEL_UP, this, &SpinController::OnLevelUp);
    Subscribe(EventTypes::GAME_STATE_CHANGED, this, &SpinController::OnGameStateChanged);
    Subscribe(EventTypes::NewDay, this, &SpinController::OnNewDay);
}

void SpinController::OnDisabled() {
    Unsubscribe(EventTypes::LEVEL_UP, this, &SpinController::OnLevelUp);
    Unsubscribe(EventTypes::GAME_STATE_CHANGED, this, &SpinController::OnGameStateChanged);
    Unsubscribe(EventTypes::NewDay, this, &SpinController::OnNewDay);
}

// The game ended between the spin and the claim.
void SpinController::OnFirstFrame() {
    if (_prize) HandOutPrize();
}

void SpinController::HandOutPrize() {
    // The kept prize is deleted in the callback and not here, so if the game ends before that, the
    // next start hands it out again.
    GiftBoxManager::Instance()->GiveGifts({{_prize->SpinItemtype, _prize->Amount}}, SourceOf(*_prize), nullptr,
                                          [self = Ref(this)] { self->Keep({}); });
}

void SpinController::OnLevelUp(const LevelUpEParams* stage) {
    GameData& save = *GlobalVariables::GameData;
    // The wheel is introduced once per save, at a real checkpoint that finds it open. The event
    // may come without a stage.
    if (!stage || !stage->IsRealCheckPoint || !IsOpen() || save.SpinStarted) return;
    save.SpinStarted = true;
    Raise(EventTypesSpin::SpinStarted);
    OfferWheel();
}

void SpinController::OnGameStateChanged(const GameStateChangedEParams& change) {
    // A change from the main menu to itself is taken for the launch, so coming back from a game
    // doesn't offer the wheel again.
    bool isLaunch = change.GameState == GameStates::MAIN_MENU && change.PreviousGameState == GameStates::MAIN_MENU;
    if (isLaunch && IsOpen() && !RVCapContollerForSpin::Instance()->IsEmpty()) OfferWheel();
}

void SpinController::OnNewDay() {
    if (Remote().SpinActive) SetHasDailyFreeSpin(true);
}

std::optional<int> SpinController::Spin(bool isFree) {
    // A second spin would overwrite a prize that hasn't been claimed.
    if (_prize || RVCapContollerForSpin::Instance()->IsEmpty()) return {};
    const int prize = PickSpinPrize(_prizes, Random::Range(0, 100));
    if (isFree) SetHasDailyFreeSpin(false);
    // Kept before the result is returned, so a game closed while the wheel turns neither loses the
    // prize nor gets another draw.
    Keep(_prizes[prize]);
    Raise(AudioEnum::PlaySpinStart);
    return prize;
}

void SpinController::SpinUnseen() {
    // Tests whether there was a spin, not which prize came: number 0 is a prize too.
    if (Spin(false)) HandOutPrize();
}

void SpinController::DoublePrize() {
    // Needs a kept prize, as `value` throws without one. The doubled amount is stored again, so 50
    // is still 100 after a restart.
    SpinItemInject doubled = _prize.value();
    doubled.Amount *= 2;
    Keep(doubled);
}

void SpinController::ClaimPrize() {
    if (!_prize) return;
    // A copy, since `Keep` empties `_prize`. Emptying comes before giving, so that a second claim,
    // even one made from a listener, finds nothing.
    const SpinItemInject prize = *_prize;
    Keep({});
    GivePrize(prize);
    SpinEventParamaters completed{prize};
    Raise(EventTypesSpin::SpinCompleted, completed);
    // After the day's last spin listeners get both events, the completed one first.
    if (RVCapContollerForSpin::Instance()->IsEmpty()) Raise(EventTypesSpin::SpinFilled, completed);
}

void SpinController::GivePrize(const SpinItemInject& prize) {
    GiveGift({prize.SpinItemtype, prize.Amount}, SourceOf(prize));
}

// Changes memory and preferences together; no prize means no key, which is how `KeptPrize` finds
// none at the next start.
void SpinController::Keep(std::optional<SpinItemInject> prize) {
    _prize = std::move(prize);
    if (!_prize) return Preferences::Delete(kPrizeKey);
    std::string json;
    WriteJson(json, *_prize);
    Preferences::SetText(kPrizeKey, json);
}

}  // namespace game
