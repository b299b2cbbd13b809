/*
 * Ties three win streak events to private handlers; their parameter struct needs no definition
 * here, as it is passed by reference.
 */
#pragma once

#include "features/analytics/AnalyticsListener.h"

namespace game {

struct WinstreakCustomParameters;

/// Reports win streaks as missions.
class WinstreakEventListener : public AnalyticsListener {
protected:
    void Listen() override;

private:
    void OnWinstreakStarted();
    void OnWinstreakFailed(const WinstreakCustomParameters& streak);
    void OnWinstreakCompleted(const WinstreakCustomParameters& streak);
};

}  // namespace game
