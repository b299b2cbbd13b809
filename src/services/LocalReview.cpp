/*
 * Answers the request for a rating dialog and its launch in two separate steps, each decided by
 * the "review" answer at the time its callback runs. Outside headless runs the launch lays a page
 * over the game, and the caller hears of success only after a button is tapped.
 */
#include "services/LocalReview.h"

#include "services/LocalScreen.h"
#include "services/Services.h"

namespace services {

void LocalReview::RequestReviewFlow(std::function<void(ReviewErrorCode, std::shared_ptr<ReviewInfo>)> answered) {
    _services.AnswerLater("review", [this, answered = std::move(answered)] {
        if (_services.Answer("review") == "none")
            answered(ReviewErrorCode::ErrorRequestingFlow, nullptr);
        else
            answered(ReviewErrorCode::NoError, std::make_shared<ReviewInfo>());
    });
}

// The info isn't used, so the launch doesn't depend on an earlier request. Each button, "Not now"
// too, reports NoError.
void LocalReview::LaunchReviewFlow(std::shared_ptr<ReviewInfo>, std::function<void(ReviewErrorCode)> answered) {
    _services.AnswerLater("review", [this, answered = std::move(answered)] {
        if (_services.Answer("review") == "fail") return answered(ReviewErrorCode::ErrorLaunchingFlow);
        if (_services.options.isHeadless) return answered(ReviewErrorCode::NoError);
        _services.screen->Show({"Do you like the game?",
                                "Your rating helps others to find it.",
                                {"5 stars", "3 stars", "Not now"},
                                0,
                                [answered](std::size_t) { answered(ReviewErrorCode::NoError); }});
    });
}

}  // namespace services
