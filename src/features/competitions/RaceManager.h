#pragma once

#include <string>
#include <vector>

#include "core/Saved.h"
#include "features/competitions/PlayersDataCreator.h"

namespace game {

struct GameStateChangedEParams;
struct RaceTypes;

/// The race to a level some way ahead, against four simulated racers. It is offered from time to time, goes on while the
/// game is closed, and ends with the time or with the first who gets there.
class RaceManager : public Singleton<RaceManager> {
public:
    // The race that is run, or was run last
    Saved<bool> RaceActive{"Race_Active"};
    Saved<int> LevelIndex{"Race_LevelIndex"};  ///< races finished
    Saved<DateTime> StartDate{"Race_StartDate"}, EndDate{"Race_EndDate"}, NextRaceDate{"Race_NextRaceDate"};
    Saved<float> StartCoin{"Race_StartCoin", 1};  ///< the player's level at the start
    Saved<int> TargetCoin{"Race_TargetCoin", 1};  ///< the level at the finish
    Saved<float> TargetCoinFirst{"Race_TargetCoinFirst"};
    Saved<int> LastOrder{"Race_LastOrder"};  ///< the player's rank, 0 before there are standings
    /// The rank whose rewards wait to be claimed, or 0.
    Saved<int> UnpaidOrder{"Race_UnpaidOrder"};
    Saved<bool> IsNextPaid{"Race_IsNextPaid"};          ///< a watched video starts it
    Saved<float> StartSessionTime{"StartSessionTime"};  ///< seconds since the application's start
    Saved<int> RejectRaceCount{"RejectRaceCount"};
    /// An offer is on its way or on the screen.
    bool RaceOfferContinue = false;

    static const RaceTypes& GetRaceLevel(int index);
    /// The race that the unclaimed rewards belong to.
    const RaceTypes& GetFinishedRace() const { return GetRaceLevel(LevelIndex - 1); }
    static int GetCurrentLevelIndex();
    static int GetRaceMinutes();
    static int GetPauseMinutes();
    /// "10h" or "30m", as the reports name the kind of race.
    static const char* GetRaceTypeName();

    float GetPlayersLastTarget(int racer) const;
    /// Without `isForce` a lower value changes nothing.
    void SetPlayersLastTarget(int racer, float value, bool isForce) const;

    /// The standings now. The simulated racers move with each call.
    std::vector<RaceCurrentData> GetPlayersData();
    /// Where the screens put a racer; long races widen the part in which most of them are.
    static float GetModifiedSliderValue(float value);
    std::string GetRemainingTimeText() const;
    static std::string GetRaceStartTitle(int target);
    /// "1st".
    static std::string GetOrderText(int order);

    /// The buttons' way: shows the running race, or offers one.
    void OpenRace();
    void OfferRace(bool IsFromButton);
    void StartRace();
    /// Gives the finished race's rewards, once.
    void PayRewards();
    /// Forgets a race that is going on.
    static void ClearRaceData();
    static bool GetRaceActive();
    /// The player's rank at the last standings, from 1; 0 before there were any.
    static int GetLastOrder();

    void OnEnabled() override;
    void OnFirstFrame() override;
    void OnFrame() override;
    void OnPause(bool isPaused) override;
    void OnDisabled() override;

private:
    void StartSession();
    void CheckNewSessionForRace();
    bool IsRaceEnded() const { return EndDate.Get() < Time::Now(); }
    void CanOfferRace();
    void OnLevelUp();
    void OnProgress();
    void OnGameStateChanged(const GameStateChangedEParams& change);
    void CheckTarget();
    void FinishRace();
    void SendFinishRaceEvent() const;
    void ResetSteps() const;

    Tween _offerTween;
    float _updateElapsedTime = 0;
    DateTime _leftAt;
};

}  // namespace game
