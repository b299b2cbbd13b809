#pragma once

#include "features/boosters/BoosterController.h"
#include "table/flow/PulsingButton.h"

namespace game {

struct BoosterUnlockedEParams;
struct OpenedSlotsFullnessEventParameters;

/// Base of the buttons that use a booster in normal play, and offer more of them when the player has none.
class BoosterButtonBase : public PulsingButton {
public:
    explicit BoosterButtonBase(BoosterController& controller) : _controller(&controller) {}

    /// Does nothing outside normal play and while the booster is locked.
    void OnClick() override;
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

    Ref<BoosterController> _controller;
};

}  // namespace game
