#pragma once

#include <vector>

#include "core/Engine.h"

namespace engine {
class Label;
}

namespace game {

/// The hearts that are left, the time to the next one, and how to get more at once. Several panels have such a page.
class BuyHeartPage : public Component {
public:
    std::vector<Ref<GameObject>> heartsList;
    Ref<Label> heartTimerTitleText;
    Ref<Label> heartTimerText;
    Ref<GameObject> buyButton;
    Ref<GameObject> buyWithRVButton;
    Ref<GameObject> openNotificationsButton;
    /// On pages of a chain: the way on, for players with a heart, and the way out for the others.
    Ref<GameObject> nextSectionButton;
    Ref<GameObject> closeButton;

    void OnEnabled() override { Refresh(); }
    void OnFrame() override { Refresh(); }

private:
    void Refresh();
};

}  // namespace game
