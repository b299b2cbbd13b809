#include "features/challenge/ChallengeGiftController.h"

#include "core/CurrentGame.h"
#include "core/GlobalVariables.h"
#include "core/events/FeatureEvents.h"
#include "core/remote/RemoteConfigData.h"
#include "features/challenge/ChallengeGameData.h"
#include "features/rewards/GiftBoxManager.h"

namespace game {

namespace {

constexpr int kMoney = 10;

}  // namespace

void ChallengeGiftController::OnEnabled() {
    Subscribe(EventTypesChallengeMode::CHALLENGE_LEVEL_COMPLETED, this,
              &ChallengeGiftController::OnChallengeLevelCompleted);
}

void ChallengeGiftController::OnDisabled() {
    Unsubscribe(EventTypesChallengeMode::CHALLENGE_LEVEL_COMPLETED, this,
                &ChallengeGiftController::OnChallengeLevelCompleted);
}

bool ChallengeGiftController::IsGiftDue(int completedLevels) {
    return completedLevels > 0 && (completedLevels + 1) % 4 == 0;
}

std::vector<GiftInfos> ChallengeGiftController::GetGifts(int giftCount, int draw) {
    std::vector<GiftInfos> gifts{{draw < 30   ? GiftTypes::free_move
                                  : draw < 60 ? GiftTypes::reverse
                                              : GiftTypes::undo,
                                  1}};
    if ((giftCount - 1) % 3 == 0) gifts.push_back({GiftTypes::gold, kMoney});
    return gifts;
}

void ChallengeGiftController::OnChallengeLevelCompleted(const ChallengeLevelCompleteEventParameters& parameters) {
    const bool isFirstTime = parameters.LevelType != ChallengeLevelTypeEnum::Complete;
    if (isFirstTime && !Remote().CalendarActive)
        Tween::DelayedCall(3, [this] { CountCompletion(); }).Unscaled().BelongsTo(*this);
}

void ChallengeGiftController::CountCompletion() {
    ChallengeGameData& progress = *GlobalVariables::ChallengeGameData;
    if (!IsGiftDue(++progress.ChallengeLevelCompleteCount)) return;
    GiftBoxManager::Instance()->GiveGifts(GetGifts(++progress.ChallengeLevelGiftCount, Random::Range(0, 100)),
                                          {"challenge_level_giftbox", "Calendar"});
}

}  // namespace game
