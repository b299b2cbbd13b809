#pragma once

#include "features/analytics/AnalyticsListener.h"

namespace game {

struct SpinEventParamaters;

/// Reports the spin wheel as missions: each spin is a step, and the day's last one completes it.
class SpinEventListener : public AnalyticsListener {
protected:
    void Listen() override;

private:
    void OnSpinStarted();
    void OnSpinOpened();
    void OnSpinCompleted(const SpinEventParamaters& spin);
    void OnSpinClosed();
    void OnSpinAbandoned();
    void OnSpinFilled(const SpinEventParamaters& spin);
};

}  // namespace game
