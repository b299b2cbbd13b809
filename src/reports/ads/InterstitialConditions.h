#pragma once

namespace game {

/// The rules that decide whether an interstitial is due. Times are seconds of play since the last advertising.
struct InterstitialConditions {
    /// The time that a player is left alone depends on how many he has seen in this scene.
    static bool GetInterstitialShowSecondCondition(int showedInterstitialCount, float passedTimeAfterLastAdShow);
    static bool GetInterstitialShowThirdCondition(int showedInterstitialCount, float passedTimeAfterLastAdShow);
    static bool GetInterstitialShowConditionWithHeartSystem(float passedTimeAfterLastAdShow);
    /// A beginner sees none.
    static bool InterstitialBlockCondition();
};

}  // namespace game
