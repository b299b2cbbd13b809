#pragma once

#include <string>

#include "core/Engine.h"
#include "core/EventTypes.h"

namespace game {

struct RemoteConfigData;
struct RVCapEParams;
struct RVCapRemoteData;

/// Counts the rewarded videos of one kind that the player was paid for today, and limits them.
class RVCapControllerBase : public Component {
public:
    /// What differs from kind to kind.
    struct Kind {
        const char* name;
        bool RemoteConfigData::*isActive;
        int RemoteConfigData::*limit;
        int RVCapRemoteData::*releasedLimit;  ///< none where the limit never changes
        RVCapEventTypes countChanged;
    };
    static const Kind Shuffle, Hammer, FreeMove, Undo, Reverse, Rent, Revive, Heart, Spin;

    explicit RVCapControllerBase(const Kind& kind) : _kind(kind) {}

    void OnCreated() override;
    void OnEnabled() override;
    void OnDisabled() override;

    /// While a cap isn't active it counts nothing, and videos of its kind aren't limited.
    bool IsActive() const;
    /// Whether the player may have one more today.
    bool HasVideoLeft() const { return !IsActive() || !IsEmpty(); }
    /// Call it once for each reward that was given.
    void ClaimReward();
    /// None was used today.
    bool IsFull() const { return _usedCount == 0; }
    /// All were used today.
    bool IsEmpty() const { return _usedCount >= maxDailyUsage; }
    /// Less than none when the limit was lowered during the day.
    int GetCurrentCharges() const { return maxDailyUsage - _usedCount; }
    int GetMaxCharges() const { return maxDailyUsage; }
    int GetUsedCount() const { return _usedCount; }

private:
    std::string Key() const { return std::string("RVCap_") + _kind.name + "_UsedCount"; }
    void SetUsedCount(int value);
    void OnNewDay();
    void OnRVCapAdapted();
    void Announce() const;

    const Kind& _kind;
    int maxDailyUsage = 0;
    int _usedCount = 0;
};

/// A button that follows the count of its cap.
class IRVCap {
public:
    virtual ~IRVCap() = default;
    virtual void OnRVCapCountChanged(const RVCapEParams& count) = 0;
};

}  // namespace game
