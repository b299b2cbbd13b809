/*
 * Reads the running game for a playtest, finds where it can be touched, and can lay coins out on
 * the table. What is in front is decided by asking the canvas who would take a tap at a point, so
 * a button under a panel is not reachable even though it shows. Texts changes the language while
 * it looks and then sets it back. SetBoard rewrites the slot records at once but leaves the
 * spawning of coins to steps that go on afterwards, so its caller has to wait until IsSettingBoard
 * is false.
 */
#include "playtest/GameView.h"

#include <regex>

#include "core/GameManager.h"
#include "core/GameStateManager.h"
#include "core/GetSetPlayerDataValues.h"
#include "engine/Wording.h"
#include "engine/render/Camera.h"
#include "engine/render/Screen.h"
#include "engine/ui/Button.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Graphic.h"
#include "engine/ui/Label.h"
#include "features/boosters/BoosterStock.h"
#include "features/challenge/ChallengeModeTimerController.h"
#include "kit/CanvasPanelBase.h"
#include "kit/UIShowController.h"
#include "kit/language/LanguageManager.h"
#include "table/board/SlotController.h"
#include "table/board/TableManager.h"
#include "table/board/slots/SlotOpened.h"
#include "table/board/slots/SlotRentable.h"
#include "table/board/slots/SlotSystem.h"
#include "table/flow/GamePlayManager.h"
#include "table/flow/HeartController.h"
#include "table/levels/SpawnPlacedCoinsOnTable.h"

namespace playtest::view {

using namespace game;
using nlohmann::json;

namespace {

// Outlives the call to SetBoard, so that IsSettingBoard can ask later whether the steps still run.
Steps settingBoard;

std::string Name(auto value) { return std::string(EnumName(value)); }

// The two lists run side by side: the kind at a position belongs to the coin at the same position.
// Both stay empty when the slot has no active variant or its variant holds no coins.
json SlotState(const SlotSystem& slot) {
    json coins = json::array(), kinds = json::array();
    SlotBase* variant = slot.GetCurrentActiveSlot();
    if (auto* points = variant ? variant->As<IPointsInSlot>() : nullptr)
        for (const Ref<CoinBase>& coin : points->GetAllAttachedCoins()) {
            coins.push_back(coin->GetCoinIndex());
            kinds.push_back(Name(coin->GetCoinUsageType()));
        }
    return {{"type", Name(slot.GetSlotType())}, {"coins", coins}, {"kinds", kinds}};
}

/// The panel in front, found by who would take a tap anywhere on the screen's middle line.
CanvasPanelBase* OpenPanel() {
    // Starts in the middle and moves outwards, so a panel with a gap at one height is still found
    // at another. On a screen 1000 pixels high the points lie at 500, 400, 600, 300 and 700. A hit
    // outside a panel does not end the search.
    for (float height : {0.5f, 0.4f, 0.6f, 0.3f, 0.7f})
        if (Graphic* top = Canvas::TopmostRaycastTarget(Screen::Size() * vec2(0.5f, height)))
            if (auto* panel = top->Object().GetInParent<CanvasPanelBase>()) return panel;
    return nullptr;
}

void AddButton(json& buttons, const char* key, const char* objectName) {
    // A button that is not showing leaves no key at all, which differs from false for one that
    // shows but cannot be pressed.
    if (const Button* button = Button::FindShown(objectName)) buttons[key] = button->IsInteractable();
}

// Adds one entry to each of the three lists, which therefore stay in step. A plain 5 becomes 5,
// InGameCoin and "Null". `[5, "IcedCoin", "a", 3]` becomes 5, IcedCoin and "a", and its 3 goes to
// the iced move counts; those lists grow only when a fourth item is given, so their positions are
// not those of the coins.
void AddCoin(SlotVirtual& record, const json& coin) {
    const bool isPlain = coin.is_number();
    const auto kind =
        isPlain ? CoinUsageType::InGameCoin : EnumFromName<CoinUsageType>(coin.at(1).get<std::string>()).value();
    record.PlacedCoinIndexes.push_back(isPlain ? coin.get<int>() : coin.at(0).get<int>());
    record.CoinUsageTypes.push_back(kind);
    record.GUIDList.push_back(isPlain ? "Null" : coin.at(2).get<std::string>());
    if (isPlain || coin.size() < 4) return;
    (kind == CoinUsageType::BombedCoin ? record.BombCoinMoveCounts : record.IcedCoinMoveCounts).push_back(coin.at(3));
}

// Takes its parameters by value because the coroutine goes on after SetBoard has returned, when
// references to its locals would be gone.
StepSequence FillSlots(Ref<SlotController> slots, std::vector<SlotVirtual> normalTable) {
    co_await GamePlayManager::Instance()->spawnPlacedCoinsOnTable->COR_SpawnPlacedCoins(slots);
    // The record lent a challenge only its form.
    if (GameStateManager::Instance()->CheckGameState(GameStates::CHALLENGE_MODE)) {
        // Put back only after the spawning has read the changed records.
        GlobalVariables::CurrentLevelData->Slots = std::move(normalTable);
        co_return;
    }
    // Comes after the spawning, so that the list is fetched with the new coins in place.
    slots->FetchSaveableSlotsList();
    GamePlayManager::Instance()->RaiseGameInitializationCompleteEvent();
}

}  // namespace

// Each part is added only when the object it comes from exists, so a reader must expect missing
// keys. "popup" and "buttons" are there in any case, the first as null when no panel is open.
json State() {
    json state = json::object();
    if (auto* states = GameStateManager::Instance()) state["gameState"] = Name(states->GetCurrentGameState());
    if (GlobalVariables::GameData && GlobalVariables::CurrentLevelData) {
        state["table"] = GetSetPlayerDataValues::GetCurrentTableNumber();
        state["money"] = GetSetPlayerDataValues::GetMoney();
        state["lastOpened"] = GetSetPlayerDataValues::GetLastOpenedCoinNumber();
        state["target"] = GetSetPlayerDataValues::GetCurrentTargetNumber();
    }
    if (auto* clock = ChallengeModeTimerController::Instance(); clock && clock->IsEnabled())
        state["timeLeft"] = clock->timeLeft;
    if (auto* hearts = HeartController::Instance()) state["hearts"] = hearts->currentHeartAmount;
    if (auto* slots = TableManager::GetSlotsInPlay()) {
        state["slots"] = json::array();
        // Empty entries are left out, so after one of them a position in this list is smaller than
        // the index SlotPoint takes.
        for (const Ref<SlotSystem>& slot : slots->SlotSystems)
            if (slot) state["slots"].push_back(SlotState(*slot));
    }
    if (GlobalVariables::GameData)
        for (BoosterTypes type : {BoosterTypes::UNDO, BoosterTypes::FREE_MOVE, BoosterTypes::REVERSE,
                                  BoosterTypes::SHUFFLE, BoosterTypes::HAMMER, BoosterTypes::RENT})
            state["boosters"][Name(type)] = BoosterStock(type).Count();
    state["popup"] = nullptr;
    if (auto* panel = OpenPanel()) state["popup"] = panel->Object().Name();
    if (auto* queue = UIShowController::Instance()) state["waitingPopups"] = queue->GetWaiting();
    state["buttons"] = json::object();
    AddButton(state["buttons"], "deal", "DealButton");
    AddButton(state["buttons"], "merge", "MergeButton");
    return state;
}

json Texts() {
    auto& manager = *LanguageManager::Instance();
    // Kept to give the player's language back once all have been tried.
    const auto spoken = manager.CurrentLanguage;
    // Three Latin letters in a row count as English; shorter ones such as "x1" or "OK" pass.
    const std::regex english("[A-Za-z]{3}");
    json misfits = json::array(), untranslated = json::array();
    for (int number = 0; number <= static_cast<int>(LanguageManager::Languages::Turkish); ++number) {
        const auto language = static_cast<LanguageManager::Languages>(number);
        manager.ChangeLanguage(language);
        for (GameObject* root : World::Current().Roots()) {
            if (root->Name() == "DeveloperTools") continue;
            for (Label* label : root->GetAllInChildren<Label>()) {
                // The label keeps its stored text, and the words are looked up anew for the
                // language just set.
                const std::string text = Wording::Of(label->Text());
                const std::string where = label->Object().Parent()->Name() + "/" + label->Object().Name() + ": " + text;
                if (!label->Fits()) misfits.push_back(Name(language) + " " + where);
                if (language == LanguageManager::Languages::Chinese && std::regex_search(text, english))
                    untranslated.push_back(where);
            }
        }
    }
    manager.ChangeLanguage(spoken);
    return {{"misfits", misfits}, {"untranslated", untranslated}};
}

// The checks go from front to back. An open panel decides alone, since it lies over whatever else
// could be tapped, and it counts only if it has a button. Without a panel the main menu needs a
// reachable play button, and the table needs to be built with its first slot uncovered.
bool TakesTaps(bool isTableBuilt) {
    if (Scenes::ActiveIndex() != GameManager::GameScene) return false;
    if (const auto* panel = OpenPanel()) return panel->Object().GetInChildren<Button>() != nullptr;
    auto* states = GameStateManager::Instance();
    if (states && states->CheckGameState(GameStates::MAIN_MENU)) {
        const Button* play = Button::FindShown("PlayButton");
        return play && IsReachable(*play);
    }
    auto slot = SlotPoint(0);
    return isTableBuilt && slot && !IsCovered(*slot);
}

// The index counts through all slot entries, including empty ones, for which there is no point.
// Dropping the depth from the camera's result leaves pixels on the screen.
std::optional<vec2> SlotPoint(int index) {
    auto* slots = TableManager::GetSlotsInPlay();
    auto* camera = Camera::Main();
    if (!slots || !camera || index < 0 || index >= static_cast<int>(slots->SlotSystems.size())) return std::nullopt;
    const Ref<SlotSystem>& slot = slots->SlotSystems[static_cast<std::size_t>(index)];
    if (!slot) return std::nullopt;
    return vec2(camera->WorldToScreen(slot->Transform().Position()));
}

bool IsCovered(vec2 point) { return Canvas::PointerIsOverUI(point); }

bool IsReachable(const Button& button) {
    // The hit may be a picture or label inside the button, so the button above it in the tree is
    // compared rather than the graphic itself.
    Graphic* top = Canvas::TopmostRaycastTarget(button.ScreenPoint());
    return top && top->Object().GetInParent<Button>() == &button;
}

std::vector<Button*> PressableButtons() {
    std::vector<Button*> buttons;
    for (GameObject* root : World::Current().Roots())
        for (Button* button : root->GetAllInChildren<Button>())
            if (button->IsEnabled() && button->IsInteractable() && IsReachable(*button)) buttons.push_back(button);
    return buttons;
}

Button* FindButton(const std::string& name) {
    // Panels lie over each other, and each has its way to close.
    for (Button* button : PressableButtons())
        if (button->Object().Name() == name) return button;
    // Reached when no button of that name takes taps; the one returned may be covered or switched
    // off.
    return Button::FindShown(name);
}

void SetBoard(const json& coins) {
    auto* slots = TableManager::GetSlotsInPlay();
    if (!slots || !GlobalVariables::CurrentLevelData) throw std::logic_error("there is no table");
    // Copied before the records are overwritten, because FillSlots gives this state back in a
    // challenge.
    const std::vector<SlotVirtual> normalTable = GlobalVariables::CurrentLevelData->Slots;
    // Moves on only at opened slots. With the lists [1, 1] and [5] and the slots opened, rentable,
    // opened, the first gets two coins, the second is passed over and the third gets the 5. Opened
    // slots left over after the last list end up empty.
    auto next = coins.begin();
    for (std::size_t i = 0; i < slots->SlotSystems.size(); ++i) {
        SlotSystem& slot = *slots->SlotSystems[i];
        if (auto* variant = slot.GetCurrentActiveSlot())
            if (auto* filled = variant->As<IMerge>()) filled->DestroyAllAttachedCoins();
        if (slot.GetSlotType() != SlotType::SlotOpened) continue;
        // Records and slots are matched by index, so both must have the same order; a missing
        // record throws.
        SlotVirtual& record = GlobalVariables::CurrentLevelData->Slots.at(i);
        record.PlacedCoinIndexes.clear();
        record.CoinUsageTypes.clear();
        record.GUIDList.clear();
        record.BombCoinMoveCounts.clear();
        record.IcedCoinMoveCounts.clear();
        if (next != coins.end())
            for (const json& coin : *next++) AddCoin(record, coin);
    }
    if (next != coins.end()) throw std::invalid_argument("there are fewer opened slots than that");
    settingBoard = slots->StartSteps(FillSlots(slots, normalTable));
}

bool IsSettingBoard() { return settingBoard.IsRunning(); }

}  // namespace playtest::view
