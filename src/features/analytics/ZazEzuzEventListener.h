#pragma once

#include "features/analytics/AnalyticsListener.h"

namespace game {

struct ZazEzuzCompletedEParams;

/// Reports the sessions of the tournament as missions.
class ZazEzuzEventListener : public AnalyticsListener {
protected:
    void Listen() override;

private:
    template <std::size_t Row>
    void OnLoggedEvent();
    void OnZazEzuzSessionStarted();
    void OnZazEzuzSessionCompleted(const ZazEzuzCompletedEParams& session);
};

}  // namespace game
