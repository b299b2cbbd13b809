#pragma once

namespace game {

/// The rules that decide whether an interstitial is due. Times are seconds of play since the last advertising.
struct InterstitialConditions {
    /// The time that a player is left alone depends on how many he has seen in this scene.
    static bool GetInterstitialShowSecondCondition(int showedInterstitialCount, float passedTimeAfterLastAdShow);
    static bool GetInterstitialShowThirdCondition(float passedTimeAfterLastAdShow);
    static bool GetInterstitialShowConditionWithHeartSystem(float passedTimeAfterLastAdShow);
    /// A limit that the remote values leave out reads as 0, and never passes.
    static bool HasPassed(float seconds, float limit) { return limit > 0 && seconds >= limit; }
    /// By the highest coin that he has reached.
    static bool IsBeginner(int reachedCoin);
    /// A beginner sees none.
    static bool InterstitialBlockCondition();
};

}  // namespace game
