/*
 * Declares the handlers for challenge level events, which the base class calls with the record
 * cast to the type in their signature.
 */
#pragma once

#include "features/analytics/AnalyticsListener.h"

namespace game {

// Forward declarations do for references; the cast in the base class needs the complete types
// where `Listen` is defined.
struct ChallengeLevelAddMoveEventParameters;
struct ChallengeLevelAddTimeEventParameters;
struct ChallengeLevelCloseEventParameters;
struct ChallengeLevelCompleteEventParameters;
struct ChallengeLevelFailEventParameters;
struct ChallengeLevelOpenedEventParameters;

/// Reports the life of challenge levels.
class ChallengeEventListener : public AnalyticsListener {
protected:
    // Called on enabling and again on disabling.
    void Listen() override;

private:
    void CustomEventChallengeLevelOpened(const ChallengeLevelOpenedEventParameters& level);
    void CustomEventChallengeLevelClosed(const ChallengeLevelCloseEventParameters& level);
    void CustomEventChallengeLevelCompleted(const ChallengeLevelCompleteEventParameters& level);
    void CustomEventChallengeLevelFailed(const ChallengeLevelFailEventParameters& level);
    void CustomEventChallengeLevelMoveAdded(const ChallengeLevelAddMoveEventParameters& level);
    void CustomEventChallengeLevelTimeAdded(const ChallengeLevelAddTimeEventParameters& level);
    // The only handler here without a record, so nothing is cast before it runs.
    void CustomEventChallengeLevelRestarted();
};

}  // namespace game
