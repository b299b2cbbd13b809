#pragma once

#include "services/Review.h"

namespace services {

struct Services;

/// Asks for stars and forgets them. Answers of "review": "ready", "none" (no dialog can be had), "fail" (it can't be
/// shown), "silent", "late".
class LocalReview final : public Review {
public:
    explicit LocalReview(Services& services) : _services(services) {}

    void RequestReviewFlow(std::function<void(ReviewErrorCode, std::shared_ptr<ReviewInfo>)> answered) override;
    void LaunchReviewFlow(std::shared_ptr<ReviewInfo> info, std::function<void(ReviewErrorCode)> answered) override;

private:
    Services& _services;
};

}  // namespace services
