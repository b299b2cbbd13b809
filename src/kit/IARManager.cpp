/*
 * Asks for a store review some time after a certain coin is opened, if the scene has run long
 * enough. The request has two stages, fetching the review info and launching the dialog with it,
 * and the sequence waits frame by frame for each answer.
 */
#include "kit/IARManager.h"

#include <optional>

#include "core/events/GameEvents.h"
#include "services/Review.h"
#include "services/Services.h"

namespace game {

using services::ReviewErrorCode;

void IARManager::OnEnabled() { Subscribe(EventTypes::NEW_COIN_OPENED, this, &IARManager::OnNewCoinOpened); }

void IARManager::OnDisabled() { Unsubscribe(EventTypes::NEW_COIN_OPENED, this, &IARManager::OnNewCoinOpened); }

void IARManager::OnNewCoinOpened(const NewCoinOpenedEventParameters& opened) {
    constexpr int kRewardingCoin = 5;
    if (opened.OpenedCoinIndex == kRewardingCoin) CallLater(2, [this] { DeleyadRequest(); });
}

void IARManager::DeleyadRequest() {
    constexpr float kLeastPlay = 30;
    // The time is checked after the 2 second wait, and too early a request is dropped, not
    // postponed: a coin opened at 20 seconds leads to nothing.
    if (_timer >= kLeastPlay) StartSteps(RequestReview());
}

StepSequence IARManager::RequestReview() {
    // The answers may come after this sequence has ended with its scene.
    auto answer = std::make_shared<std::optional<ReviewErrorCode>>();
    auto info = std::make_shared<std::shared_ptr<services::ReviewInfo>>();
    auto& review = *services::Services::Current().review;
    // The info is stored before the answer, because the waiting loop goes on as soon as the answer
    // is there.
    review.RequestReviewFlow([answer, info](ReviewErrorCode error, std::shared_ptr<services::ReviewInfo> flow) {
        *info = std::move(flow);
        *answer = error;
    });
    while (!*answer) co_await NextFrame();
    if (**answer != ReviewErrorCode::NoError) {
        LogError("RequestFlowOperation " + std::string(EnumName(**answer)));
        co_return;
    }

    _playReviewInfo = *info;
    // Both stages share this answer; left filled, it would end the second wait at once.
    answer->reset();
    review.LaunchReviewFlow(_playReviewInfo, [answer](ReviewErrorCode error) { *answer = error; });
    while (!*answer) co_await NextFrame();
    _playReviewInfo = nullptr;
    if (**answer != ReviewErrorCode::NoError) LogError("LaunchFlowOperation " + std::string(EnumName(**answer)));
}

}  // namespace game
