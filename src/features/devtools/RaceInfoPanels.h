#pragma once

#include <string>

#include "core/Engine.h"

namespace engine {
class Label;
}

namespace game {

/// Shows testers a race's clocks, and lets them move these.
class RaceInfoPanels : public Component {
public:
    Ref<Label> SessionTimeText, NextRaceOfferTimeText, RaceTargetCoinText, RaceTimeText;

    void OnFrame() override;

    static void ForwardNextRaceOffer();
    static void ForwardRaceTime(int minutes);
    /// The current session has lasted longer by as many seconds.
    static void ForwardSessionTime(int seconds);
    /// Minutes and seconds, in colour.
    static std::string CalculateTime(double totalSeconds);
};

}  // namespace game
