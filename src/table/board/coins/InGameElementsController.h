#pragma once

#include "core/Engine.h"

namespace game {

/// The chance, in percent, that a deal tries special groups at all.
class InGameElementsController : public Singleton<InGameElementsController> {
public:
    float ingameElementDealPercent = 60;

    /// Also remembers the value for later runs.
    void SetInGameElementDealPercent(float value);
    float GetIngameElementDealPercent() const { return ingameElementDealPercent; }

    void OnCreated() override;
};

}  // namespace game
