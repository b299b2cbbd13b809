/*
 * Fills the home page's path with one item per level and clears it when a game starts to
 * initialize. SetLevels replaces the whole list, whose length gives a new item its place and tells
 * whether it is the first. Scrolling is reset separately, when the page is enabled or disabled.
 */
#include "features/home/MainPageLevelContainerUI.h"

#include "core/EventTypes.h"
#include "engine/ui/ScrollView.h"
#include "features/home/MainPageLevelItemUI.h"

namespace game {

// The table is built when the home page is hidden already.
void MainPageLevelContainerUI::OnCreated() {
    Subscribe(EventTypes::GAME_INITIALIZATION_START, this, &MainPageLevelContainerUI::DeleteSpawnedLevelItems);
}

void MainPageLevelContainerUI::OnDestroyed() {
    Unsubscribe(EventTypes::GAME_INITIALIZATION_START, this, &MainPageLevelContainerUI::DeleteSpawnedLevelItems);
}

// Needs the prefab function and the container to be set. An empty list just clears the path.
void MainPageLevelContainerUI::SetLevels(const std::vector<MainPageLevelInfo>& levels) {
    constexpr float kTop = 150, kStep = 196;
    DeleteSpawnedLevelItems();
    for (const MainPageLevelInfo& level : levels) {
        MainPageLevelItemUI& item = mainPageLevelItemPrefab(*container);
        // The list's size is the index of the item being added: the first lies 150 down, the
        // second 346, the third 542.
        float way = kTop + kStep * static_cast<float>(mainPageLevelItemsList.size());
        item.Rect().SetAnchoredPosition({0, -way});
        item.SetLevelText(level.LevelUniqueID);
        item.ChangeMainPageLevelItem(mainPageLevelItemsList.empty() ? MainPageLevelItem::SelectedLevel
                                                                    : MainPageLevelItem::NonSelectedLevel);
        mainPageLevelItemsList.push_back(&item);
    }
}

void MainPageLevelContainerUI::DeleteSpawnedLevelItems() {
    for (const auto& item : mainPageLevelItemsList)
        if (item) item->Object().Destroy();
    mainPageLevelItemsList.clear();
}

void MainPageLevelContainerUI::ResetSlider() {
    if (auto* list = Object().Get<ScrollView>()) list->ScrollTo(0);
}

}  // namespace game
