#pragma once

#include <memory>

#include "core/Engine.h"
#include "services/RemoteConfiguration.h"

namespace game {

struct RemoteConfigData;

/// Publishes the built-in values, fetches the remote ones and lays them over, and then opens the way into the game.
class FirebaseRemoteController : public Singleton<FirebaseRemoteController> {
public:
    static constexpr const char* PrefKeyIsFirstFetchCompleted = "FirebaseFirstFetchComplete";
    /// 1 keeps the device on the built-in values: its very first fetch failed.
    static constexpr const char* PrefKeyAlwaysGiveDefaults = "FirebaseAlwaysGiveDefaults";

    FirebaseRemoteController();
    void OnFirstFrame() override;

    /// Begins the chain. A second call in the same run changes nothing.
    void SetFetchTimeOut();
    /// Instead of the chain, when nothing can be fetched: the values of the last start that fetched some stay in use.
    void StayOnActiveValues();
    /// Copies the service's current values into the one record. `isLocalValuesUsed` leaves the balance tables alone.
    std::shared_ptr<RemoteConfigData> SetRemoteConfigData(bool isLocalValuesUsed);

private:
    void StartFetch();
    void UseActiveValues(services::RemoteConfiguration::Done defaultsAreSet);
    void DefaultsAreSet();
    void FetchComplete();
    void ValuesAreActive(bool wasFetched);
    void OpenGate(const char* debugType);
    void MergeTables(bool isLocalValuesUsed);
    static bool IsPinnedToDefaults();

    std::shared_ptr<RemoteConfigData> _remoteConfigData;
    bool _hasDefaults = false;
};

}  // namespace game
