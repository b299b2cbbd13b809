/*
 * Takes the game from its built-in values to the fetched ones and then gives the permission to
 * leave for the next scene. The chain runs through the service's callbacks: settings, defaults,
 * fetch, activation, gate. One shared RemoteConfigData record is filled in place at each stage and
 * announced by an event, while two saved flags decide whether the device stays on the defaults.
 * OnFirstFrame has to load the built-in tables before the chain starts, because the defaults are
 * made from the record.
 */
#include "start/FirebaseRemoteController.h"

#include <limits>
#include <map>

#include "core/EventTypes.h"
#include "core/GlobalVariables.h"
#include "core/events/FeatureEvents.h"
#include "core/remote/RemoteConfigData.h"
#include "core/remote/RemoteText.h"
#include "engine/Preferences.h"
#include "features/devtools/LogController.h"
#include "services/Services.h"
#include "start/RemoteBalances.h"
#include "start/RemoteConfigController.h"
#include "start/VersionController.h"
#include "table/levels/LoadDefaultLevels.h"
#include "table/levels/LoadRemoteLevels.h"

namespace game {

namespace {

constexpr const char* kTablesKey = "TableLevelsData";
constexpr int kFetchTimeOut = 10000;

services::RemoteConfiguration& Service() { return *services::Services::Current().remote; }

void Report(const char* type) {
    if (auto* log = LogController::Instance()) log->SendCustomDebugLog(type);
}

// Takes a pointer to the field, so that one helper can set each of the marks; without a
// LogController nothing happens.
void Mark(std::string LogController::*marker) {
    if (auto* log = LogController::Instance()) log->*marker = "1";
}

// Whole numbers are widened to int64_t and floats to double. What is neither number, bool nor
// string goes as JSON text, which TakeOver hands to ReadRemoteText on the way back.
template <class T>
services::RemoteValue ToRemote(const T& value) {
    if constexpr (std::same_as<T, int>) {
        return int64_t{value};
    } else if constexpr (std::same_as<T, float>) {
        return double{value};
    } else if constexpr (std::same_as<T, bool> || std::same_as<T, std::string>) {
        return value;
    } else {
        std::string json;
        WriteJson(json, value);
        return json;
    }
}

/// What a number must reach at least. Without hearts or money nobody can begin, and hearts that refill in no time would be endless;
/// below 0 a price would pay the player, and a gift rob him.
int LeastPlayable(std::string_view key) {
    static const std::map<std::string_view, int> kLeast = {
        {"CModeHeartCount", 1},      {"CModeHeartRefillPeriod", 1}, {"BuyBoosterCount", 1},
        {"BuyShuffleCount", 1},      {"BuyRentCount", 1},           {"BoostersStartAmount", 0},
        {"CheckPointStartMoney", 0}, {"LevelUpRewardAmount", 0},    {"CheckPointRewardMultiplier", 0},
        {"AdbreakReward", 0},        {"HeartBuyPrice", 0},          {"NMMPlayPriceEndless", 0},
        {"InGameUndoPrice", 0},      {"InGameReversePrice", 0},     {"InGameFreeMovePrice", 0},
        {"InGameShufflePrice", 0},   {"InGameHammerPrice", 0},      {"InGameRentPrice", 0}};
    const auto found = kLeast.find(key);
    // A key without a row gets the lowest int, which no number falls below.
    return found == kLeast.end() ? std::numeric_limits<int>::min() : found->second;
}

// An empty result makes TakeOver keep the field. "BuyRentCount" at 0 is refused, since its least
// is 1; "RVCapLimitForSpin" passes at 9 and is refused at 10.
std::optional<int> PlayableNumber(std::string_view key, const services::RemoteValue& value) {
    // The wheel shows a sign for each of the day's spins, and has room for so many beside the free one.
    constexpr int kMostSpins = 9;
    const auto number = services::AsWhole(value);
    if (!number || static_cast<int>(*number) < LeastPlayable(key)) return std::nullopt;
    if (key == "RVCapLimitForSpin" && *number > kMostSpins) return std::nullopt;
    return static_cast<int>(*number);
}

// An unusable value leaves the field as it is.
template <class T>
void TakeOver(const char* key, const services::RemoteValue& value, T& field) {
    auto take = [&](const auto& read) {
        if (read)
            field = static_cast<T>(*read);
        else
            ReportUnusable(key, services::AsText(value));
    };
    // Numbers and bools can turn out unreadable and go through `take`. A string is copied as it
    // comes, so an empty one empties the field.
    if constexpr (std::same_as<T, bool>)
        take(services::AsBool(value));
    else if constexpr (std::same_as<T, int>)
        take(PlayableNumber(key, value));
    else if constexpr (std::same_as<T, float>)
        take(services::AsDecimal(value));
    else if constexpr (std::same_as<T, std::string>)
        field = services::AsText(value);
    else
        ReadRemoteText(key, services::AsText(value), field);
}

}  // namespace

FirebaseRemoteController::FirebaseRemoteController() : _remoteConfigData(std::make_shared<RemoteConfigData>()) {}

void FirebaseRemoteController::OnFirstFrame() {
    *_remoteConfigData->RemoteAllTables = LoadDefaultLevels::Load();
    GlobalVariables::FirebaseRemoteConfigData = _remoteConfigData;
    // Written only where nothing is saved yet, so that a 0 from an earlier successful fetch stays.
    if (!Preferences::Has(PrefKeyAlwaysGiveDefaults)) Preferences::SetInt(PrefKeyAlwaysGiveDefaults, 1);
}

void FirebaseRemoteController::SetFetchTimeOut() {
    // The callbacks of this chain test their Ref first, as the object can be gone with its scene
    // by the time the service answers.
    Service().SetSettings(kFetchTimeOut, 0, [self = Ref(this)] {
        if (self) self->StartFetch();
    });
}

void FirebaseRemoteController::StartFetch() {
    // UseActiveValues sets this flag, so a second SetFetchTimeOut, or one after
    // StayOnActiveValues, ends here.
    if (_hasDefaults) return;
    Report("Firebase_SetLocalValues_Start");
    UseActiveValues([self = Ref(this)] {
        if (self) self->DefaultsAreSet();
    });
}

void FirebaseRemoteController::StayOnActiveValues() {
    // The empty callback ends the chain after the defaults: nothing is fetched, and the gate isn't
    // opened from here.
    if (!_hasDefaults) UseActiveValues([] {});
    // Prices would jump if the balances that an earlier start fetched were left out.
    if (!IsPinnedToDefaults()) SetRemoteConfigData(false);
}

// The defaults are read from the record while it still holds the built-in values.
// SetRemoteConfigData then writes the service's values into that same record, so it has to come
// after.
void FirebaseRemoteController::UseActiveValues(services::RemoteConfiguration::Done defaultsAreSet) {
    _hasDefaults = true;
    std::map<std::string, services::RemoteValue> defaults;
    RemoteConfigData::VisitValues(std::as_const(*_remoteConfigData),
                                  [&](const char* key, const auto& field) { defaults[key] = ToRemote(field); });
    defaults[kTablesKey] = ToRemote(*_remoteConfigData->RemoteAllTables);
    RemoteBalances::AddDefaults(defaults);

    // A service without defaults answers missing keys with nothing, which would empty the texts.
    Service().SetDefaults(std::move(defaults), std::move(defaultsAreSet));
    SetRemoteConfigData(true);
}

// Both flags have to be 1. With the first at 0 and the second at 1 the device still tries to
// fetch.
bool FirebaseRemoteController::IsPinnedToDefaults() {
    return Preferences::GetInt(PrefKeyIsFirstFetchCompleted) == 1 &&
           Preferences::GetInt(PrefKeyAlwaysGiveDefaults) == 1;
}

void FirebaseRemoteController::DefaultsAreSet() {
    if (IsPinnedToDefaults()) {
        SetRemoteConfigData(true);
        OpenGate("Firebase_AlwaysGiveDefaults_GoToNextScene");
    } else {
        Service().Fetch([self = Ref(this)] {
            if (self) self->FetchComplete();
        });
    }
}

// There are three ways on. A success goes to the activation. A failed first fetch pins the device
// to the defaults and opens the gate at once. A later failure goes to the activation too, and the
// gate opens from ValuesAreActive.
void FirebaseRemoteController::FetchComplete() {
    bool wasFetched = Service().LastFetchStatus() == services::FetchStatus::Success;
    bool isFirstFetch = Preferences::GetInt(PrefKeyIsFirstFetchCompleted) == 0;
    if (wasFetched) {
        Report("Firebase_WasSuccesfull");
        Mark(&LogController::firebasefetchsuccessfull);
    } else {
        if (!isFirstFetch) Mark(&LogController::firebasefetchnotsuccessfull);
        Report("Firebase_WasUnSuccesfull");
        if (isFirstFetch) {
            Preferences::SetInt(PrefKeyAlwaysGiveDefaults, 1);
            Mark(&LogController::userloadedfromdefault);
            // This ends the scene, and with it this object, before the activation answers: the values stay as they are.
            OpenGate("Firebase_WasUnSuccesfull_GoToNextScene");
        }
    }
    Service().Activate([self = Ref(this), wasFetched] {
        if (self) self->ValuesAreActive(wasFetched);
    });
}

void FirebaseRemoteController::ValuesAreActive(bool wasFetched) {
    // The values have to be in place before the gate opens, because that ends the scene.
    SetRemoteConfigData(false);
    // Only a first fetch that succeeded takes the pin off; after a failed one the flag stays as it
    // is.
    if (wasFetched && Preferences::GetInt(PrefKeyIsFirstFetchCompleted) == 0) {
        Preferences::SetInt(PrefKeyAlwaysGiveDefaults, 0);
        Mark(&LogController::userloadedfromremote);
    }
    OpenGate("Firebase_WasSuccesfull_GoToNextScene");
}

void FirebaseRemoteController::OpenGate(const char* debugType) {
    Report(debugType);
    auto* gate = RemoteConfigController::Instance();
    if (!gate) return;
    gate->FirebaseToNextScenePermission = true;
    gate->ToTheNextScene();
}

// The fields come first, since Select and MergeTables go by the new CheckPointBucket. Balances are
// merged after the bucket is chosen, and the event is raised once the record and its tables are
// complete, so that listeners don't see a half-filled state.
std::shared_ptr<RemoteConfigData> FirebaseRemoteController::SetRemoteConfigData(bool isLocalValuesUsed) {
    RemoteConfigData& data = *_remoteConfigData;
    RemoteConfigData::VisitValues(data, [](const char* key, auto& field) { TakeOver(key, Service().Get(key), field); });

    RemoteBalances::Select(data.CheckPointBucket);
    if (!isLocalValuesUsed) RemoteBalances::Merge(Service());
    if (auto* version = VersionController::Instance()) version->InitVersion();
    MergeTables(isLocalValuesUsed);

    GlobalVariables::FirebaseRemoteConfigData = _remoteConfigData;
    SetRemoteConfigDataEventParameters applied;
    applied.IsLocalValuesUsed = isLocalValuesUsed;
    Raise(SplashSceneEventTypes::SetRemoteConfigData, applied);
    Log(LogKind::Info, data.ABName + " " + data.AbAndVariantName + " " + std::to_string(data.CheckPointBucket) +
                           " isLocalValuesUsed: " + (isLocalValuesUsed ? "True" : "False"));
    return _remoteConfigData;
}

// The tables are rebuilt only when ReadRemoteText accepts the text; otherwise those already in the
// record stay.
void FirebaseRemoteController::MergeTables(bool isLocalValuesUsed) {
    RemoteConfigData& data = *_remoteConfigData;
    RemoteTables remoteTables;
    if (ReadRemoteText(kTablesKey, services::AsText(Service().Get(kTablesKey)), remoteTables)) {
        // Tables of an earlier apply would be added once more.
        *data.RemoteAllTables = LoadDefaultLevels::Load();
        LoadRemoteLevels::Load(&remoteTables, data);
    }
    // Runs after the merge, so that remote tables are covered too. With bucket 2 and a
    // CheckPointStartMoney of 500 every table starts with 500, whatever it brought along; with
    // bucket 0 each keeps its own amount.
    if (isLocalValuesUsed || data.CheckPointBucket == 0) return;
    for (TableRemoteData& table : data.RemoteAllTables->TableDatas) {
        table.BalanceData.StartDeleteCoinAfterLevelX = 13;
        table.BalanceData.StartMoneyAmount = static_cast<float>(data.CheckPointStartMoney);
    }
}

}  // namespace game
