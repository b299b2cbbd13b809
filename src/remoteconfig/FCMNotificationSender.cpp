/*
 * Sends a push message over HTTP without holding up the game. OnCreated reads the address and the
 * key from a settings file; SendNotification builds the payload, writes it as JSON and starts
 * Send, a step sequence. Send owns one HttpPost and moves it on a little each frame until the
 * transfer ends, then logs the outcome. Callers get no result back, so a failure shows up in the
 * log alone.
 */
#include "remoteconfig/FCMNotificationSender.h"

#include <curl/curl.h>

#include <cstdio>
#include <memory>
#include <nlohmann/json.hpp>

#include "engine/Files.h"

namespace game {

namespace {

/// One request, which goes on a little with each call of `Step`.
class HttpPost {
public:
    HttpPost(const std::string& url, const std::string& authorization, std::string body) : _body(std::move(body)) {
        AddHeader("Authorization: " + authorization);
        AddHeader("Content-Type: application/json");
        curl_easy_setopt(_request.get(), CURLOPT_URL, url.c_str());
        // The list is handed over as it stands here, so all headers must be added before this
        // line, and it must live until the transfer is over.
        curl_easy_setopt(_request.get(), CURLOPT_HTTPHEADER, _headers);
        // curl keeps this pointer and doesn't copy the text, which is why the body is a member and
        // must not change while the request runs.
        curl_easy_setopt(_request.get(), CURLOPT_POSTFIELDS, _body.c_str());
        // Makes an HTTP status of 400 or above count as a failed transfer; otherwise a refused
        // message would look like a success to Error.
        curl_easy_setopt(_request.get(), CURLOPT_FAILONERROR, 1L);
        curl_easy_setopt(_request.get(), CURLOPT_TIMEOUT, 30L);
        curl_easy_setopt(_request.get(), CURLOPT_WRITEDATA, &_response);
        curl_easy_setopt(_request.get(), CURLOPT_WRITEFUNCTION, &HttpPost::Receive);
        curl_multi_add_handle(_runner.get(), _request.get());
    }
    // The request leaves the runner first, so that nothing uses the headers when they are freed;
    // the unique pointers clean up the two handles after this body.
    ~HttpPost() {
        curl_multi_remove_handle(_runner.get(), _request.get());
        curl_slist_free_all(_headers);
    }
    // curl holds pointers to _body and _response, so the object has to stay where it was built.
    HttpPost(const HttpPost&) = delete;

    /// True as long as it isn't finished.
    bool Step() {
        int running = 0;
        // Does what is possible at the moment without waiting for the network, so a frame isn't
        // held up by a slow server.
        curl_multi_perform(_runner.get(), &running);
        return running > 0;
    }
    /// Empty when all went well.
    std::string Error() const {
        // Reading takes the message out of the queue, so call this once, after Step has returned
        // false. A second call would find nothing and answer "no answer".
        int left = 0;
        const CURLMsg* message = curl_multi_info_read(_runner.get(), &left);
        if (!message) return "no answer";
        return message->data.result == CURLE_OK ? "" : curl_easy_strerror(message->data.result);
    }

private:
    // Appending returns the head of the list, which is new for the first header, so the result
    // must be stored. The text is copied, and a temporary string will do.
    void AddHeader(const std::string& header) { _headers = curl_slist_append(_headers, header.c_str()); }
    static size_t Receive(const char* text, size_t size, size_t count, void* response) {
        static_cast<std::string*>(response)->append(text, size * count);
        // curl takes any other number than the one it delivered as an error and stops the
        // transfer.
        return size * count;
    }

    // Members are destroyed in reverse order, so the request goes before the runner it was added
    // to.
    std::unique_ptr<CURLM, decltype(&curl_multi_cleanup)> _runner{curl_multi_init(), &curl_multi_cleanup};
    std::unique_ptr<CURL, decltype(&curl_easy_cleanup)> _request{curl_easy_init(), &curl_easy_cleanup};
    curl_slist* _headers = nullptr;
    std::string _body, _response;
};

std::string UtcText(DateTime time) {
    // A time with a four-digit year takes 20 characters and the closing zero, as in
    // 2030-01-02T03:04:05Z.
    char text[32];
    std::snprintf(text, sizeof text, "%04d-%02d-%02dT%02d:%02d:%02dZ", time.Year(), time.Month(), time.Day(),
                  time.Hour(), time.Minute(), time.Second());
    return text;
}

}  // namespace

void FCMNotificationSender::OnCreated() {
    const auto text = ReadFile(DataFolder() / "push-sender.json");
    // Parsing is told not to throw: broken text gives a discarded value, which the object check
    // below turns into a log entry. A missing file counts as an empty object and leaves both
    // settings empty, which SendNotification reports when it is used.
    const auto settings = nlohmann::json::parse(text.value_or("{}"), nullptr, false);
    if (!settings.is_object()) return LogError("push-sender.json can't be read");
    FcmApiUrl = settings.value("FcmApiUrl", "");
    ServerKey = settings.value("ServerKey", "");
}

FCMPayload FCMNotificationSender::MakePayload(const std::string& targetToken, const std::string& title,
                                              const std::string& body, float delaySeconds) {
    constexpr float kAtOnce = 5;
    // A delay of zero or less becomes five seconds, so 0 plans the message for five seconds from
    // now and 60 for a minute from now.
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

// The payload is taken by value because the sequence outlives the call that started it; a
// reference to the caller's string would dangle after the first wait.
StepSequence FCMNotificationSender::Send(std::string payload) {
    HttpPost post(FcmApiUrl, "key=" + ServerKey, std::move(payload));
    while (post.Step()) co_await NextFrame();
    const std::string error = post.Error();
    if (error.empty())
        Log(LogKind::Info, "FCM notification sent successfully");
    else
        LogError("FCM notification send error: " + error);
}

}  // namespace game
