/*
 * Posts one impression as JSON and waits for the answer frame by frame, without blocking the game.
 */
#include "reports/analytics/DevToDevApiClient.h"

#include <stdexcept>

#include "services/HttpRequest.h"

namespace game {

// Taken by value, as a coroutine can outlive the caller's own object.
StepSequence DevToDevApiClient::TrackImpressionAsync(Impression impression) const {
    std::string body;
    WriteJson(body, impression);
    services::HttpRequest post(_host + "/track/impression/?apikey=" + _apiKey, std::move(body));
    while (post.Step()) co_await NextFrame();
    if (const std::string error = post.Error(); !error.empty())
        throw std::runtime_error("Failed to track impression: " + error);
}

}  // namespace game
