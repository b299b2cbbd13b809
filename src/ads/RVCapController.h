#pragma once

#include <string>

#include "core/Engine.h"
#include "core/EventTypes.h"

namespace game {

struct RemoteConfigData;
struct RVCapRemoteData;

/// Counts the rewarded videos of one kind that the player was paid for today, and limits them.
class RVCapController : public Component {
public:
    /// What differs from kind to kind.
    struct Kind {
        const char* name;
        bool RemoteConfigData::* isActive;
        int RemoteConfigData::* limit;
        int RVCapRemoteData::* releasedLimit;
        RVCapEventTypes countChanged;
    };
    static const Kind Heart, Revive;

    explicit RVCapController(const Kind& kind);
    ~RVCapController() override;
    /// Throws when the scene has none of that kind.
    static RVCapController& Of(const Kind& kind);

    void OnCreated() override;
    void OnEnabled() override;
    void OnDisabled() override;

    bool IsActive() const;
    void ClaimReward();
    bool IsFull() const { return _usedCount == 0; }
    bool IsEmpty() const { return _usedCount >= _maxDailyUsage; }
    int GetCurrentCharges() const { return _maxDailyUsage - _usedCount; }

private:
    std::string Key() const { return std::string("RVCap_") + _kind.name + "_UsedCount"; }
    void SetUsedCount(int value);
    void OnNewDay();
    void OnRVCapAdapted();
    void Announce() const;

    const Kind& _kind;
    int _maxDailyUsage = 0;
    int _usedCount = 0;
};

}  // namespace game
