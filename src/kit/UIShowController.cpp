/*
 * Holds the offered popups and the one now showing. An offer shows at once when it is forced or
 * alone; otherwise it waits until a closing panel or a change of game state calls ShowNext(),
 * which picks the best entry allowed in the current state. A shown item stays in the queue and
 * blocks the others until RemoveOffer() takes it out, so a panel has to remove itself before its
 * closing is announced if that closing is to let the next one in.
 */
#include "kit/UIShowController.h"

#include <algorithm>
#include <stdexcept>

#include "core/GameStateManager.h"
#include "core/events/GameEvents.h"

namespace game {

namespace {

GameStates CurrentState() {
    auto* states = GameStateManager::Instance();
    return states ? states->GetCurrentGameState() : GameStates::MAIN_MENU;
}

std::string NameOf(const Ref<IUIShowItem>& item) {
    // Every item must also be a Component; otherwise the cast throws std::bad_cast.
    return item ? dynamic_cast<const Component&>(*item).Object().Name() : "nothing";
}

/// Nothing covers the celebration of a finished table.
bool IsClosed() { return CurrentState() == GameStates::TABLE_CHANGING; }

}  // namespace

bool UIShowController::OfferEntry::Allows(GameStates state) const {
    return IsUnrestricted() || std::ranges::find(AllowedStates, state) != AllowedStates.end();
}

void UIShowController::OnEnabled() {
    Subscribe(EventTypes::UI_ACTIVATION, this, &UIShowController::OnUIActivation);
    Subscribe(EventTypes::GAME_STATE_CHANGED, this, &UIShowController::OnGameStateChanged);
}

void UIShowController::OnDisabled() {
    Unsubscribe(EventTypes::UI_ACTIVATION, this, &UIShowController::OnUIActivation);
    Unsubscribe(EventTypes::GAME_STATE_CHANGED, this, &UIShowController::OnGameStateChanged);
}

void UIShowController::AddOffer(IUIShowItem* item, int priority, bool showNow, std::vector<GameStates> allowedStates) {
    // Entries whose item is gone are dropped first, as they would spoil the count of 1 below.
    std::erase_if(offerQueue, [](const OfferEntry& entry) { return !entry.Item; });
    if (!IsInQueue(item)) offerQueue.push_back({item, priority, std::move(allowedStates)});
    bool isAlone = !IsShowingUI() && offerQueue.size() == 1 && offerQueue[0].Allows(CurrentState());
    // A forced item passes over its allowed states, but not over the table change.
    if (!IsClosed() && (showNow || isAlone)) return Show(item);
    Log(LogKind::Info, NameOf(item) + " waits: the game is in " + std::string(EnumName(CurrentState())) + ", " +
                           NameOf(currentShowingUI) + " is showing, " + std::to_string(offerQueue.size() - 1) +
                           " more in the queue");
}

void UIShowController::AddOfferForMoney(IUIShowItem* item, int priority, bool showNow,
                                        std::vector<GameStates> allowedStates) {
    // A priority of 5 becomes 105, so among entries of the same kind it sorts behind prizes
    // numbered up to 100.
    constexpr int kAfterPrizes = 100;
    AddOffer(item, kAfterPrizes + priority, showNow, std::move(allowedStates));
}

void UIShowController::RemoveOffer(IUIShowItem* item) {
    std::erase_if(offerQueue, [item](const OfferEntry& entry) { return entry.Item == item; });
    // This frees the place but shows nothing; the next item waits for the Closed event or a change
    // of state.
    if (currentShowingUI == item) currentShowingUI = nullptr;
}

bool UIShowController::IsInQueue(const IUIShowItem* item) const {
    return std::ranges::any_of(offerQueue, [item](const OfferEntry& entry) { return entry.Item.Get() == item; });
}

std::vector<std::string> UIShowController::GetWaiting() const {
    std::vector<std::string> names;
    for (const OfferEntry& entry : offerQueue)
        if (entry.Item && entry.Item != currentShowingUI) names.push_back(NameOf(entry.Item));
    return names;
}

void UIShowController::OnUIActivation(const UIActivationEventParameters* change) {
    if (!change) throw std::invalid_argument("UI parameter is null!");
    if (change->UIActivation == UIActivation::Closed) ShowNext();
}

void UIShowController::OnGameStateChanged(const GameStateChangedEParams& change) {
    Log(LogKind::Info, EnumName(change.GameState));
    ShowNext();
}

const UIShowController::OfferEntry* UIShowController::ChooseNext() const {
    GameStates state = CurrentState();
    const OfferEntry* chosen = nullptr;
    for (const OfferEntry& entry : offerQueue) {
        if (!entry.Item || !entry.Allows(state)) continue;
        // Between entries of the same kind the lower number wins, and a tie keeps the earlier one.
        // Between kinds the unrestricted one wins, so an unrestricted 50 beats a restricted 1.
        bool isBetter =
            !chosen || (entry.IsUnrestricted() == chosen->IsUnrestricted() ? entry.Priority < chosen->Priority
                                                                           : entry.IsUnrestricted());
        if (isBetter) chosen = &entry;
    }
    return chosen;
}

void UIShowController::ShowNext() {
    if (IsClosed() || IsShowingUI()) return;
    if (const OfferEntry* next = ChooseNext()) Show(next->Item);
}

void UIShowController::Show(Ref<IUIShowItem> item) {
    // Set before the call, so that an item that removes itself while it is being shown leaves the
    // place free.
    currentShowingUI = item;
    item->ShowOffer();
}

}  // namespace game
