#pragma once

#include "core/Engine.h"
#include "engine/ui/Canvas.h"

namespace engine {
class Image;
}

namespace game {

class SlotSystem;

/// Keeps an offer's button over the offered coins, and takes the offer back when its time has run out. The time stands still
/// while a video is asked for.
class FreeAdController : public Component, public engine::ScreenFitted {
public:
    Ref<GameObject> freeAdIconObject;  ///< shown once the coins have settled
    Ref<Image> timerImage;
    Ref<SlotSystem> parentSlotSystem;

    void OnFrame() override;
    void FitScreen() override { FollowCoins(); }

private:
    /// The button hangs below the last coin, whose number shows what is offered.
    void FollowCoins();
    void TimerCompleted();

    static constexpr float timerInitialValue = 20;
    float timer = timerInitialValue;
};

}  // namespace game
