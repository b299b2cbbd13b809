#pragma once

#include "core/Engine.h"

namespace game {

/// Brings the challenge mode's progress when the scene is created, and keeps it.
class ChallengeSaveLoadController : public Singleton<ChallengeSaveLoadController> {
public:
    static constexpr const char* kFile = "ChallangeGameData";

    void SaveGameData();

    void OnCreated() override;
    void OnEnabled() override;
    void OnDisabled() override;
    void OnPause(bool isPaused) override;
    void OnQuit() override { LeaveGame(); }

private:
    void LeaveGame();
};

}  // namespace game
