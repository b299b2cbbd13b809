/*
 * Logs the test group twice, first as the remote service gives it now and then as the game's own
 * copy holds it, so that a difference between the two can be seen. The lines ending in LOCAL come
 * from the copy.
 */
#include "features/devtools/RemoteConfigCheck.h"

#include "core/GlobalVariables.h"
#include "core/remote/RemoteConfigData.h"
#include "services/RemoteConfiguration.h"
#include "services/Services.h"

namespace game {

void RemoteConfigCheck::OnFrame() {
    constexpr float kPeriod = 60;
    // The counter starts at 0, so the first lines come after a full minute.
    if ((_counter += Time::Delta()) < kPeriod) return;
    _counter = 0;
    const auto& data = GlobalVariables::FirebaseRemoteConfigData;
    // The copy is read further down, so without it the check ends here and tries again a minute
    // later.
    if (!data) return Log(LogKind::Info, "There are no remote values yet.");
    auto& service = *services::Services::Current().remote;
    auto text = [&](const char* key) { return services::AsText(service.Get(key)); };
    // A value that cannot be read as a boolean is logged as "False", just like a real false.
    auto flag = [&](const char* key) { return services::AsBool(service.Get(key)).value_or(false) ? "True" : "False"; };
    Log(LogKind::Info, "AbAndVariantName: " + text("AbAndVariantName"));
    Log(LogKind::Info, "AbName: " + text("ABName"));
    Log(LogKind::Info, std::string("LevelBasedActive: ") + flag("LevelBasedActive"));
    Log(LogKind::Info, std::string("SkipItActive: ") + flag("SkipItActive"));
    Log(LogKind::Info, "AbAndVariantNameLOCAL: " + data->AbAndVariantName);
    Log(LogKind::Info, "AbNameLOCAL: " + data->ABName);
}

}  // namespace game
