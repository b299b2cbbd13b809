/*
 * Counts first completions of challenge levels and gives a box for some of them. An earned box is
 * first noted in the preferences as a draw, and the note is deleted only by the callback handed to
 * GiveGifts. As long as it stands, OnFirstFrame tries to give the box again.
 */
#include "features/challenge/ChallengeGiftController.h"

#include "core/CurrentGame.h"
#include "core/GlobalVariables.h"
#include "core/events/FeatureEvents.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/Preferences.h"
#include "features/challenge/ChallengeGameData.h"
#include "features/rewards/GiftBoxManager.h"

namespace game {

namespace {

constexpr int kMoney = 10;
/// The draw for a box that is earned and not claimed yet.
constexpr const char* kEarned = "Challenge_Earned_Gift";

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
    // True for 3, 7, 11 and so on: 7 + 1 is divisible by 4, 8 + 1 is not.
    return completedLevels > 0 && (completedLevels + 1) % 4 == 0;
}

std::vector<GiftInfos> ChallengeGiftController::GetGifts(int giftCount, int draw) {
    // Draws 0 to 29 give a free move, 30 to 59 a reverse and 60 to 99 an undo.
    std::vector<GiftInfos> gifts{{draw < 30   ? GiftTypes::free_move
                                  : draw < 60 ? GiftTypes::reverse
                                              : GiftTypes::undo,
                                  1}};
    // Boxes 1, 4 and 7 bring money, as 0, 3 and 6 are divisible by 3.
    if ((giftCount - 1) % 3 == 0) gifts.push_back({GiftTypes::gold, kMoney});
    return gifts;
}

void ChallengeGiftController::OnChallengeLevelCompleted(const ChallengeLevelCompleteEventParameters& parameters) {
    // LevelType must tell the progress from before this win, or no win would count as the first.
    const bool isFirstTime = parameters.LevelType != ChallengeLevelTypeEnum::Complete;
    ChallengeGameData& progress = *GlobalVariables::ChallengeGameData;
    // The order matters: the counter goes up in the last condition, so a repeated level or an
    // active calendar leaves it untouched.
    if (!isFirstTime || Remote().CalendarActive || !IsGiftDue(++progress.ChallengeLevelCompleteCount)) return;
    ++progress.ChallengeLevelGiftCount;
    // Drawing now, not when the box is given, keeps the booster the same on a second try.
    Preferences::SetInt(kEarned, Random::Range(0, 100));
    Tween::DelayedCall(3, GiveEarnedGifts).Unscaled().BelongsTo(*this);
}

void ChallengeGiftController::OnFirstFrame() { GiveEarnedGifts(); }

void ChallengeGiftController::GiveEarnedGifts() {
    if (!Preferences::Has(kEarned)) return;
    const int count = GlobalVariables::ChallengeGameData->ChallengeLevelGiftCount;
    GiftBoxManager::Instance()->GiveGifts(GetGifts(count, Preferences::GetInt(kEarned)),
                                          {"challenge_level_giftbox", "Calendar"}, nullptr,
                                          [] { Preferences::Delete(kEarned); });
}

}  // namespace game
