/*
 * Leads a press to a rewarded video and pays for it afterwards. The button's state is refreshed at
 * intervals, while a press checks again and hands AdsController two callbacks. One pays, counts
 * the video against the cap and announces the reward; the other tells the button that the video is
 * over.
 */
#include "reports/ads/RewardedAdButtonBase.h"

#include <stdexcept>

#include "core/GameStateManager.h"
#include "core/GetSetPlayerDataValues.h"
#include "engine/ui/Button.h"
#include "reports/ads/AdReports.h"
#include "reports/ads/AdsManager.h"

namespace game {

namespace {

// Without an AdsManager no video counts as ready.
bool IsVideoReady() {
    auto* ads = AdsManager::Instance();
    return ads && ads->IsAdsReady(AdsManager::AdsTypes::REWARD);
}

}  // namespace

RewardedAdButtonBase::RewardedAdButtonBase(AdsController::RewardTypes type, ItemType itemType, ItemName itemName,
                                           CapFinder cap)
    : RewardedPlacementName(EnumName(type)), _type(type), _itemType(itemType), _itemName(itemName), _cap(cap) {}

void RewardedAdButtonBase::SetReward(AdsController::RewardTypes type, ItemName itemName, CapFinder cap) {
    _type = type;
    _itemName = itemName;
    _cap = cap;
}

void RewardedAdButtonBase::OnFirstFrame() {
    if (!button) button = Object().Get<Button>();
}

void RewardedAdButtonBase::HandleInteractionOfButton() {
    // OnEnabled sets 60, so the first frame makes 61 and looks; after the reset, 60 frames are
    // skipped.
    if (++frameCount <= 60) return;
    frameCount = 0;
    button->SetInteractable(CanWatchVideo());
}

void RewardedAdButtonBase::OnRewardedButtonClicked() {
    if (!GameStateManager::Instance()->CheckGameState(GameStates::TABLE_CHANGING)) HandleRewardClickWithRVAd();
}

// Reaching this is a programming error; a button that can be free must override it.
void RewardedAdButtonBase::HandleRewardClickWithFree() { throw std::logic_error("this reward is never free"); }

bool RewardedAdButtonBase::CanWatchVideo() const { return IsVideoReady() && (!_cap || _cap()->HasVideoLeft()); }

void RewardedAdButtonBase::HandleRewardClickWithRVAd() {
    // Reported before the check, so that presses without a ready video show up too.
    SendRewardedPreEvent();
    if (!CanWatchVideo()) return;
    // The promise is made at the press, and type and cap are copied, so a later SetReward doesn't
    // alter what this video pays. The cap is a finder, which looks up its instance only on
    // completion.
    const auto completed = [pay = PromisedReward(), type = _type, cap = _cap] {
        pay();
        if (cap) cap()->ClaimReward();
        AdsController::Instance()->AnnounceReward(type);
    };
    // The button may be gone by then, in which case nobody is told.
    const auto closed = [self = Ref(this)] {
        if (self) self->OnRewardedClosed();
    };
    AdsController::Instance()->ShowRewardedVideo(RewardedPlacementName, completed, closed, Earned());
}

void RewardedAdButtonBase::SendRewardedPreEvent() {
    const int count = GetSetPlayerDataValues::GetRV_Count();
    // Starting from -1, the first press at count 0 reports, a second at 0 is silent, and count 1
    // reports again.
    if (std::exchange(lastRewardedCountForEventBase, count) == count) return;
    ReportAdWatch("RewardedCount", count, "RewardedPre");
    if (!IsVideoReady()) ReportAdWatch("RewardedCount", count, "RewardedNotReady");
}

void RewardedAdButtonBase::Indicate() {
    // A punch still running is stopped and its scale undone, so that repeated calls don't start
    // from a distorted size.
    _indicateTween.Kill();
    Transform().SetLocalScale(1);
    _indicateTween =
        Tween::PunchScale(Transform(), vec3(0.25f), 1, 1, 0.2f).OnComplete([this] { Transform().SetLocalScale(1); });
}

}  // namespace game
