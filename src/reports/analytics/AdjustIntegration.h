#pragma once

#include "core/Engine.h"

namespace game {

/// Starts the attribution service, once per run, and with it the reports of where this installation came from. Survives scene
/// loads.
class AdjustIntegration : public Singleton<AdjustIntegration> {
public:
    /// Does nothing when it's there already.
    static void AddOnce();

    void OnCreated() override { Object().KeepAcrossScenes(); }
    void OnFirstFrame() override;

    /// Tells the service's partners that a main mission was completed.
    static void CompleteLevelPartnerEvent(int levelNumber);

private:
    void AdjustIDInitialized();
};

}  // namespace game
