#pragma once

#include <functional>
#include <memory>
#include <string>

namespace services {

enum class ReviewErrorCode { NoError, ErrorRequestingFlow, ErrorLaunchingFlow };

/// Stands for a dialog that the store has prepared.
struct ReviewInfo {
    std::string id;
};

/// The store's own dialog for rating the game. Whether it really shows is the store's decision.
class Review {
public:
    virtual ~Review() = default;
    /// Without an error the answer brings what the launch needs. It comes in a later frame.
    virtual void RequestReviewFlow(std::function<void(ReviewErrorCode, std::shared_ptr<ReviewInfo>)> answered) = 0;
    virtual void LaunchReviewFlow(std::shared_ptr<ReviewInfo> info, std::function<void(ReviewErrorCode)> answered) = 0;
};

}  // namespace services
