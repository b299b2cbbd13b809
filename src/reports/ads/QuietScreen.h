#pragma once

#include "core/Engine.h"
#include "engine/Listed.h"

namespace game {

/// Goes on a screen where the time doesn't count towards the next interstitial: none becomes due as long as it shows.
class QuietScreen : public Component, public Listed<QuietScreen> {
public:
    static bool IsShown() {
        bool isShown = false;
        ForEach([&](const QuietScreen& screen) { isShown |= screen.IsEnabled(); });
        return isShown;
    }
};

}  // namespace game
