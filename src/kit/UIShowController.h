#pragma once

#include <string>
#include <vector>

#include "core/Engine.h"
#include "core/Enumerations.h"
#include "kit/IUIShowItem.h"

namespace game {

struct GameStateChangedEParams;
struct UIActivationEventParameters;

/// The queue through which all popups go, so that they come one after the other. A closing panel or a change of game state
/// lets the next one in.
class UIShowController : public Singleton<UIShowController> {
public:
    void OnEnabled() override;
    void OnDisabled() override;

    /// Lower numbers come first, but entries for any state (an empty list) always come before those for certain states.
    /// `showNow` shows the item at once, over whatever is open. An item that is queued already keeps its first entry. While
    /// the table changes, all of them wait.
    void AddOffer(IUIShowItem* item, int priority, bool showNow, std::vector<GameStates> allowedStates = {});
    /// For what costs money: whatever its priority, it comes after the prizes.
    void AddOfferForMoney(IUIShowItem* item, int priority, bool showNow,
                          std::vector<GameStates> allowedStates = {GameStates::MAIN_MENU, GameStates::PLAYING});
    void RemoveOffer(IUIShowItem* item);
    bool IsInQueue(const IUIShowItem* item) const;
    bool IsShowingUI() const { return static_cast<bool>(currentShowingUI); }
    bool IsShowing(const IUIShowItem* item) const { return IsShowingUI() && currentShowingUI.Get() == item; }
    /// The names of those that wait, in the order in which they came.
    std::vector<std::string> GetWaiting() const;

    struct OfferEntry {
        Ref<IUIShowItem> Item;
        int Priority = 0;
        std::vector<GameStates> AllowedStates;

        bool IsUnrestricted() const { return AllowedStates.empty(); }
        bool Allows(GameStates state) const;
    };

private:
    void OnUIActivation(const UIActivationEventParameters* change);
    void OnGameStateChanged(const GameStateChangedEParams& change);
    const OfferEntry* ChooseNext() const;
    void ShowNext();
    void Show(Ref<IUIShowItem> item);

    std::vector<OfferEntry> offerQueue;
    Ref<IUIShowItem> currentShowingUI;
};

}  // namespace game
