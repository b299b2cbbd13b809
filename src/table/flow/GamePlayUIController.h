#pragma once

#include <vector>

#include "core/Engine.h"

namespace engine {
class CanvasGroup;
}

namespace game {

struct HasMergeableSlotParemeters;
class DealButton;
class MergeButton;

/// The buttons around the table: what a press does, and when it is let through.
class GamePlayUIController : public Singleton<GamePlayUIController> {
public:
    Ref<CanvasGroup> GamePlayUICanvasGroup;
    Ref<game::DealButton> DealButton;
    Ref<game::MergeButton> MergeButton;
    Ref<game::MergeButton> ChallengeMergeButton;  ///< its double on the challenge screen
    Ref<GameObject> Header;
    /// The ways to events and offers (`TableEntries`).
    Ref<GameObject> Entries;
    /// Where buttons lie over the slots.
    Ref<GameObject> HelperCanvas;
    /// Hidden while a challenge level is played.
    std::vector<Ref<GameObject>> ClosableUIsForChallengeMode;
    /// The pulse of the shop's button. It ends when the tutorial has something to point at.
    Tween ShopPanelOfferTween;
    /// Closes what else the player may have opened, when the screen is locked.
    Action CloseOtherPanels;

    void OnEnabled() override;
    void OnDisabled() override;

    void OnClickDealButton();
    void OnClickMergeButton();
    void OnClickRestartButton();
    void OnClickExitButton();
    void OnClickShopHeartButton();
    /// Those that belong to a level.
    static void CloseAllPanels();
    void OnClickShopButton();
    void OnClickShopCoinsButton();

    /// Locks or unlocks the whole screen. Locking closes the panels that the player has opened.
    void ChangeInteractableGamePlayCanvasGroup(bool value);
    void ChangeDealButtonInteractable(bool value);
    void ChangeInteractableMergeButton(bool value);
    void ActivationDealButton(bool value);
    void ActivationMergeButton(bool value);
    /// False when a challenge level starts, true when it closes.
    void SwitchUIPartsForChallengeMode(bool value);

private:
    void OnHasMergeableSlot(const HasMergeableSlotParemeters& report);
};

}  // namespace game
