/*
 * Sends a push message by HTTP, with the address and key that push-sender.json provides. Both are
 * read once, on creation, and without either of them nothing is sent. SendNotification builds the
 * JSON payload and starts Send, a coroutine that steps the request once per frame and logs how it
 * ended.
 */
#include "features/notifications/FCMNotificationSender.h"

#include <cstdio>
#include <nlohmann/json.hpp>

#include "engine/Files.h"
#include "services/HttpRequest.h"

namespace game {

namespace {

// Pads the fields with zeros, so that hour 7 becomes 07. The closing Z stands for UTC, so the time
// passed in has to be UTC.
std::string UtcText(DateTime time) {
    char text[32];
    std::snprintf(text, sizeof text, "%04d-%02d-%02dT%02d:%02d:%02dZ", time.Year(), time.Month(), time.Day(),
                  time.Hour(), time.Minute(), time.Second());
    return text;
}

}  // namespace

void FCMNotificationSender::OnCreated() {
    const auto text = ReadFile(DataFolder() / "push-sender.json");
    // With exceptions turned off, broken JSON gives a value that is no object and is reported
    // below. If no text was read, {} leaves both settings empty without an error here.
    const auto settings = nlohmann::json::parse(text.value_or("{}"), nullptr, false);
    if (!settings.is_object()) return LogError("push-sender.json can't be read");
    FcmApiUrl = settings.value("FcmApiUrl", "");
    ServerKey = settings.value("ServerKey", "");
}

FCMPayload FCMNotificationSender::MakePayload(const std::string& targetToken, const std::string& title,
                                              const std::string& body, float delaySeconds) {
    constexpr float kAtOnce = 5;
    // Zero or a negative delay becomes 5 seconds. The delay only goes into scheduleTime; the
    // request itself isn't held back.
    const DateTime time = Time::UtcNow().AddSeconds(delaySeconds > 0 ? delaySeconds : kAtOnce);
    return {.data = {.title = title, .body = body, .scheduleTime = UtcText(time)}, .to = targetToken};
}

void FCMNotificationSender::SendNotification(const std::string& targetToken, const std::string& title,
                                             const std::string& body, float delaySeconds) {
    if (FcmApiUrl.empty() || ServerKey.empty()) return LogError("FCM notification send error: there is no server key");
    std::string json;
    WriteJson(json, MakePayload(targetToken, title, body, delaySeconds));
    StartSteps(Send(std::move(json)));
}

// Takes the payload by value, because the coroutine goes on after SendNotification has returned
// and needs a string of its own.
StepSequence FCMNotificationSender::Send(std::string payload) {
    services::HttpRequest post(FcmApiUrl, std::move(payload), "key=" + ServerKey);
    while (post.Step()) co_await NextFrame();
    const std::string error = post.Error();
    if (error.empty())
        Log(LogKind::Info, "FCM notification sent successfully");
    else
        LogError("FCM notification send error: " + error);
}

}  // namespace game
