#pragma once

#include "core/Engine.h"

namespace game {

/// Starts the impression analytics, which nothing is sent to so far.
class DTDManager : public Singleton<DTDManager> {
public:
    /// With children's privacy kept, whatever the player allows.
    void InitializeDTD(bool appTrackStatus);
};

}  // namespace game
