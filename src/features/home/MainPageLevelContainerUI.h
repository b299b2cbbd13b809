#pragma once

#include <vector>

#include "core/Engine.h"

namespace game {

class MainPageLevelItemUI;

struct MainPageLevelInfo {
    int LevelUniqueID = 0;  ///< the number that the path shows
};

/// The path of the levels that come next. The first one is the player's.
class MainPageLevelContainerUI : public Singleton<MainPageLevelContainerUI> {
public:
    using Template = MainPageLevelItemUI& (*)(GameObject& parent);

    Template mainPageLevelItemPrefab = nullptr;
    Ref<GameObject> verticalLine;
    Ref<GameObject> container;
    std::vector<Ref<MainPageLevelItemUI>> mainPageLevelItemsList;

    void OnCreated() override;
    void OnEnabled() override { ResetSlider(); }
    void OnDisabled() override { ResetSlider(); }
    void OnDestroyed() override;

    void SetLevels(const std::vector<MainPageLevelInfo>& levels);
    void DeleteSpawnedLevelItems();
    /// Back to the top.
    void ResetSlider();
};

}  // namespace game
