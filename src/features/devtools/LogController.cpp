/*
 * Times the splash scene and sends events about the start through one private Send. While the
 * splash scene is active, it reports every 15 seconds that the player still waits; in the game
 * scene it sends the markers that others have set and, once, the time the splash took. Other code
 * can add debug events of its own at any moment. The object outlives scene loads because its
 * timers and markers are filled in one scene and read in another.
 */
#include "features/devtools/LogController.h"

#include "core/GameManager.h"
#include "core/GlobalVariables.h"
#include "engine/Preferences.h"
#include "reports/analytics/Containment.h"
#include "reports/analytics/EventQueue.h"

namespace game {

namespace {

constexpr float kTick = 15;

}  // namespace

void LogController::OnCreated() {
    Object().KeepAcrossScenes();
    _startTime = static_cast<float>(Time::RealSinceStart());
}

void LogController::OnFirstFrame() {
    // The object is kept across scenes, so a change of scene does not count as another session.
    Preferences::SetInt("PlayerSessionCount", Preferences::GetInt("PlayerSessionCount") + 1);
}

void LogController::OnFrame() {
    // Markers may be set during the splash scene; they wait here until the game scene is active.
    if (Scenes::ActiveIndex() == GameManager::GameScene) {
        SendOnce(firebasefetchnotsuccessfull, "FireBaseFetchNotSuccessfull");
        SendOnce(firebasefetchsuccessfull, "FireBaseFetchSuccessfull");
        SendOnce(userloadedfromdefault, "UserLoadedFromDefault");
        SendOnce(userloadedfromremote, "UserLoadedFromRemote");
        // EndTime is negative until the splash scene is left, and the flag keeps the event from
        // going out in each later frame. A start at 2.0 and an end at 9.7 are sent as 7 seconds.
        if (EndTime >= 0 && _sendsLoadTime) {
            _sendsLoadTime = false;
            Send("SplashSceneLoadTime", {{"Time", static_cast<int>(EndTime - _startTime)},
                                         {"WaitingReason", static_cast<int>(GlobalVariables::WaitingReason)}});
        }
    } else if (Scenes::ActiveIndex() == GameManager::SplashScene && (_timer += Time::Delta()) >= kTick) {
        // The frame time is added inside the condition, after the scene test, so only frames of
        // the splash scene count.
        _timer = 0;
        Send("Debug_ES", {{"Type", "SplashSceneWaitTime"}, {"TryCount", ++_counter}});
    }
}

void LogController::SendOnce(std::string& marker, const std::string& event) {
    // A marker that was sent stays, so that it is not sent again.
    if (marker != "1") return;
    // The marker changes before the sending, so the next frame finds something other than "1" and
    // returns.
    marker = "sent";
    Send(event, {});
}

// Full ticks plus the part of the current one: after two ticks and 4.5 seconds it is 4.5 + 15 * 2,
// cut to 34.
int LogController::SecondsWaited() const { return static_cast<int>(_timer + kTick * static_cast<float>(_counter)); }

void LogController::SendCustomDebugLog(const std::string& type) {
    SendDebug(type, {{"Type", type}, {"Timer", SecondsWaited()}});
}

void LogController::SendFirebaseCheckDependencyLog(const std::string& type, const std::string& message, int count) {
    SendDebug(type, {{"Type", type}, {"Count", count}, {"Message", message}});
}

void LogController::SendDebug(const std::string& type, const EventData& data) {
    Send("Debug_ES", data);
    // The copy in the error log comes on top of the event and does not replace it.
    if (ShowDebugInfo) LogError(type + ":Debug_ES:" + data.Flat());
}

void LogController::Send(const std::string& event, const EventData& data) {
    Contain([&] { EventQueue::Send(EventQueue::EventToolTypes::bytebrew, event, data.Flat()); });
}

}  // namespace game
