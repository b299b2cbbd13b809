#pragma once

#include "core/Engine.h"

namespace game {

class BoosterButtonBase;

/// The bar of boosters below the table. Boosters that can't be used yet have no button.
class BoosterMenuUI : public Singleton<BoosterMenuUI> {
public:
    Ref<BoosterButtonBase> ShuffleBooster;
    Ref<BoosterButtonBase> HammerBooster;
};

}  // namespace game
