#pragma once

#include "core/Engine.h"

namespace game::kit {

/// Measures that follow from other pieces. They are taken when all else in a frame has been said, so that every frame that
/// is drawn shows them right, the first one too.
class Fitting : public Component {
public:
    void OnEnabled() override { StartSteps(FitEachFrame()); }

protected:
    virtual void Fit() = 0;

private:
    StepSequence FitEachFrame() {
        while (true) {
            Fit();
            co_await EndOfFrame();
        }
    }
};

}  // namespace game::kit
