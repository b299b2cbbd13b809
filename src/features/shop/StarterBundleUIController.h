#pragma once

#include <vector>

#include "features/shop/IAPUIItem.h"
#include "kit/QueuedPanel.h"

namespace game {

/// Packs for new players.
class StarterBundleUIController : public Singleton<StarterBundleUIController, QueuedPanel> {
public:
    StarterBundleUIController() : Singleton("StarterBundleUIController") {}

    // The last pack and the bundle of all come without a game without ads, too, for those who own that.
    Ref<IAPUIItem> starterBundle1Pack1, starterBundle1Pack2, starterBundle1Pack3, starterBundle1Pack3V2,
        starterBundle1all, starterBundle1allV2;

    void CreateUI(bool isNoAdsBought);

    void OnEnabled() override;
};

}  // namespace game
