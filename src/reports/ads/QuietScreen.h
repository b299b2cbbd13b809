#pragma once

#include "core/Engine.h"
#include "engine/Listed.h"

namespace game {

/// Goes on a screen that interstitials keep away from.
class QuietScreen : public Component, public Listed<QuietScreen> {
public:
    enum class Kind {
        Pauses,  ///< the time before it doesn't count, so none becomes due
        Sells    ///< none is ready; one that was decided on already comes
    };

    explicit QuietScreen(Kind kind) : _kind(kind) {}

    static bool IsShown(Kind kind) {
        bool isShown = false;
        ForEach([&](const QuietScreen& screen) { isShown |= screen._kind == kind && screen.IsEnabled(); });
        return isShown;
    }

private:
    Kind _kind;
};

}  // namespace game
