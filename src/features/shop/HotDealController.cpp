/*
 * Offers the deal of the current phase and keeps the open buttons in step with it.
 * TakeCurrentOffer picks the phase's panel, OfferHotDeal queues it, and marks in the preferences,
 * kept by phase, remember whether it was shown or bought. The first offer can come from reaching a
 * certain stage, others from the day's first open. A purchase or a new day during play closes the
 * panel.
 */
#include "features/shop/HotDealController.h"

#include "core/CurrentGame.h"
#include "core/GlobalVariables.h"
#include "core/events/FeatureEvents.h"
#include "core/events/GameEvents.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/Preferences.h"
#include "features/shop/HotDealUI.h"
#include "features/shop/ShopOfferController.h"
#include "kit/UIShowController.h"

namespace game {

namespace {

using Timer = HotDealTimerHelper;

constexpr const char* kFirstShown = "HotDeal1FirstShown";
constexpr const char* kLastShownPhase = "HotDeal1LastShownPhase";
constexpr const char* kShown = "HotDeal1Shown_";
constexpr const char* kBought = "HotDeal1Bought_";

bool IsActive() { return Remote().HotDealsType != 0; }

// For example, kShown and Offer2 make HotDeal1Shown_Offer2.
std::string KeyOf(const char* what, Timer::HotDealPhase phase) { return what + std::string(EnumName(phase)); }

bool IsMarked(const char* what) { return Preferences::GetInt(KeyOf(what, Timer::GetCurrentPhase())) == 1; }

void Mark(const char* what) { Preferences::SetInt(KeyOf(what, Timer::GetCurrentPhase()), 1); }

/// Once another deal has its days, all may come again.
void ForgetEarlierDeals() {
    using enum Timer::HotDealPhase;
    const int current = static_cast<int>(Timer::GetCurrentPhase());
    // While the phase last shown is still the current one its marks must stay, or the same deal
    // would be offered again.
    if (!Preferences::Has(kLastShownPhase) || Preferences::GetInt(kLastShownPhase) == current) return;
    for (auto phase : {None, Offer1, Offer2, Offer3})
        for (const char* what : {kShown, kBought}) Preferences::Delete(KeyOf(what, phase));
}

}  // namespace

void HotDealController::OnEnabled() {
    // Asked once here, while OnFrame asks anew, so a deal type set later brings the events only
    // when the component is enabled again.
    if (!IsActive()) return;
    Subscribe(IAPResultType::PURCHASE_SUCCEED, this, &HotDealController::OnPurchaseSucceed);
    Subscribe(EventTypes::NewDay, this, &HotDealController::OnNewDay);
    Subscribe(EventTypes::NewDayFirstOpenedRecord, this, &HotDealController::Execute);
    Subscribe(EventTypes::LEVEL_UP, this, &HotDealController::OnLevelUp);
}

void HotDealController::OnDisabled() {
    Unsubscribe(IAPResultType::PURCHASE_SUCCEED, this, &HotDealController::OnPurchaseSucceed);
    Unsubscribe(EventTypes::NewDay, this, &HotDealController::OnNewDay);
    Unsubscribe(EventTypes::NewDayFirstOpenedRecord, this, &HotDealController::Execute);
    Unsubscribe(EventTypes::LEVEL_UP, this, &HotDealController::OnLevelUp);
}

void HotDealController::OnFirstFrame() {
    if (IsActive()) TakeCurrentOffer();
}

void HotDealController::OnFrame() {
    if (!IsActive() || (_timer += Time::Delta()) < 1) return;
    _timer = 0;
    const std::string time = Timer::GetFormattedRemainingTime();
    if (_currentOfferUI) _currentOfferUI->SetRemainingTimeText(time);
    for (const OpenButton& button : Buttons) button.time->SetText(time);
}

HotDealUIBase* HotDealController::GetOfferUI(Phase phase) {
    switch (phase) {
        case Phase::Offer1: return HotDeal1Pack1UI::Instance();
        case Phase::Offer2: return HotDeal1Pack2UI::Instance();
        case Phase::Offer3: return HotDeal1Pack3UI::Instance();
        default: return nullptr;
    }
}

void HotDealController::TakeCurrentOffer() {
    _currentOfferUI = GetOfferUI(Timer::GetCurrentPhase());
    // Makes the next frame write the time at once instead of after a second.
    _timer = 1;
    ActivationButtons();
}

void HotDealController::ActivationButtons() {
    const bool isOffered = Preferences::GetInt(kFirstShown) == 1 && !IsMarked(kBought);
    for (const OpenButton& button : Buttons) button.object->SetActive(isOffered);
}

void HotDealController::OfferHotDeal(bool showNow) {
    // The mark is set when the panel shows, not when it's queued, so a deal that never got its
    // turn can still be offered.
    _currentOfferUI->OnShowAction = [this] {
        Preferences::SetInt(kLastShownPhase, static_cast<int>(Timer::GetCurrentPhase()));
        Mark(kShown);
        ActivationButtons();
    };
    Preferences::SetInt(kFirstShown, 1);
    UIShowController::Instance()->AddOfferForMoney(_currentOfferUI.Get(), 4, showNow);
}

void HotDealController::Execute() {
    // Goes first, since the marks checked below may be left from an earlier round of deals.
    ForgetEarlierDeals();
    TakeCurrentOffer();
    if (IsMarked(kShown) || IsMarked(kBought)) return;
    CallLater(3, [this] {
        // Asked again because the deal may have been bought during the wait.
        if (ShopOfferController::MayOffer() && !IsMarked(kBought)) OfferHotDeal(false);
    });
}

void HotDealController::OnNewDay(const NewDayEParams& day) {
    if (day.IsTriggeredInAppOpen) return Execute();
    // Kept before TakeCurrentOffer replaces it. The old panel is closed in either case, but its
    // offer is removed only when another panel has taken its place.
    Ref<HotDealUIBase> yesterday = _currentOfferUI;
    TakeCurrentOffer();
    if (!yesterday) return;
    if (yesterday != _currentOfferUI) yesterday->RemoveOffer();
    yesterday->ChangeActivation(false);
}

void HotDealController::OnLevelUp(const LevelUpEParams& levelUp) {
    constexpr int kFirstStage = 6;
    if (Preferences::GetInt(kFirstShown) == 1 || !levelUp.IsRealCheckPoint || levelUp.CheckPointRealStage < kFirstStage)
        return;
    // The first offer waits for the checkpoint's delay and a frame's time more, and is left out if
    // the panel is queued by then.
    CallLater(GlobalVariables::CheckPointOpenDelay + Time::Delta(), [this] {
        if (!UIShowController::Instance()->IsInQueue(_currentOfferUI.Get())) OfferHotDeal(false);
    });
}

void HotDealController::OnPurchaseSucceed(const IAPPurchaseEventParameters& purchase) {
    if (Timer::PhaseOf(purchase.IAPProductType) == Phase::None) return;
    // Has to come before ActivationButtons, which hides the open buttons by this mark.
    Mark(kBought);
    for (Phase each : {Phase::Offer1, Phase::Offer2, Phase::Offer3}) GetOfferUI(each)->ChangeActivation(false);
    ActivationButtons();
}

}  // namespace game
