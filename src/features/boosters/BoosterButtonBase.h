#pragma once

#include "features/boosters/BoosterController.h"

namespace game {

struct BoosterUnlockedEParams;
struct OpenedSlotsFullnessEventParameters;

/// Base of the buttons that use a booster in normal play, and offer more of them when the player has none.
class BoosterButtonBase : public Component {
public:
    explicit BoosterButtonBase(BoosterController& controller) : _controller(&controller) {}

    /// Draws the eye to the button that many times, -1 without end.
    void IndicateBooster(int repeat);
    void CancelIndicateTween();

    /// Does nothing outside normal play and while the booster is locked.
    virtual void OnClick();
    /// Uses the booster now. A player without one gets it for this.
    virtual void Execute();
    /// Shows the number of boosters, or that they are locked.
    virtual void UpdateButtonUI() = 0;
    const BoosterKind& Kind() const { return _controller->Kind(); }

    void OnEnabled() override;
    void OnDisabled() override;

protected:
    BoosterController& Controller() const { return *_controller; }
    /// Whether the panel sells more; otherwise a press buys them.
    virtual bool IsSoldOnPanel() const;

private:
    template <class Visit>
    void ForEachSubscription(Visit visit);
    void OnBoosterUnlocked(const BoosterUnlockedEParams& parameters);
    void OnOpenedSlotsFullness(const OpenedSlotsFullnessEventParameters& parameters);
    void ObtainMore();

    Ref<BoosterController> _controller;
    Tween _indicateTween;
};

}  // namespace game
