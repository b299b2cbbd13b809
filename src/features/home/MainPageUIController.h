#pragma once

#include <string>

#include "core/Engine.h"

namespace engine {
class Button;
class Label;
}  // namespace engine

namespace game {

struct MainPageFooterClickedEParams;
class MainPageCalendarButton;
class MainPageLevelContainerUI;
class MainPagePlayButtonUIController;
class NotificationIndicator;

/// A feature's way in from the home page.
struct HomeButton {
    engine::Button* button = nullptr;
    engine::Label* caption = nullptr;  ///< below the picture: a time, a state
    NotificationIndicator* badge = nullptr;
};

/// The home page's content: the path of levels in the middle, the play button below it, and the features' buttons along
/// both edges.
class MainPageUIController : public Singleton<MainPageUIController> {
public:
    enum class Side { Left, Right };
    /// Hangs a button below the others of that edge, for the scene's building. It and its badge are hidden until the
    /// feature shows them; hidden ones take no room.
    HomeButton AddButton(Side side, const char* name, const char* icon, const std::string& caption);

    Ref<GameObject> mainMenuTab;  ///< what the home tab shows
    Ref<GameObject> leftButtons, rightButtons;
    Ref<MainPageLevelContainerUI> mainPageLevelContainer;
    Ref<MainPagePlayButtonUIController> mainPagePlayButtonUI;

    // The features' buttons; each feature sets its own and keeps it up to date.
    Ref<GameObject> DailyBonusButton;
    Ref<GameObject> WinstreakButton;
    Ref<GameObject> RaceButton;
    Ref<GameObject> HomePagePiggyBank;
    Ref<GameObject> HomePageSpinUI;
    Ref<GameObject> HomePageZazEzuzUI;
    Ref<GameObject> HotDealsButton;
    Ref<MainPageCalendarButton> HomepageCalendarButton;

    void OnEnabled() override;
    void OnDisabled() override;

    void OnClickSettingsButton();
    void ActivationMainMenuTab(bool value) { mainMenuTab->SetActive(value); }

private:
    void OnFooterItemClicked(const MainPageFooterClickedEParams& change);
};

}  // namespace game
