/*
 * Keeps two amounts apart: the real one in the level record, which changes at once, and the shown
 * one, which trails behind. A change updates the statistics and the record, raises the event and
 * starts ShowChange, which lets flying coins arrive, counts the number to its new value and then
 * calls the settled listeners.
 */
#include "table/flow/MoneyManager.h"

#include <cmath>

#include "core/CurrentGame.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/events/GameEvents.h"
#include "core/records/LevelValuesVirtual.h"
#include "table/flow/MoneyVirtualController.h"
#include "table/flow/ResourcePanelUI.h"

namespace game {

void MoneyManager::ChangeMoneyAmount(float value) {
    using Player = GetSetPlayerDataValues;
    // The statistics take whole amounts without a sign: -12.3 counts as 13 spent, 12.3 as 13
    // earned, and 0 as neither.
    const int whole = static_cast<int>(std::ceil(std::abs(value)));
    if (value < 0) Player::SetSpentMoneyInCheckpoint(Player::GetSpentMoneyInCheckpoint() + whole);
    if (value > 0) Player::SetEarnedMoneyInCheckpoint(Player::GetEarnedMoneyInCheckpoint() + whole);

    // The total is rounded up, so the record holds whole money: 10 and a gain of 2.5 make 13.
    const float total = std::ceil(GetCurrentMoneyAmount() + value);
    SetCurrentMoneyAmount(total);
    Raise(EventTypes::MONEY_AMOUNT_CHANGED, MoneyAmountChangedEventParameters{value, total});
    StartSteps(ShowChange(value > 0));
}

StepSequence MoneyManager::ShowChange(bool isGain) {
    co_await EndOfFrame();  // by then the coins that go with the money are on their way, too
    // Only gains wait for the coins; spending counts down right after the end of the frame.
    if (auto* icons = MoneyVirtualController::Instance(); icons && isGain && icons->GetMoneyFlight().IsActive())
        co_await icons->GetMoneyFlight();
    // A newer change replaces a running count. It starts from the number last shown and reads the
    // record now, so with 40 on display and 70 in the record it runs from 40 to 70, however many
    // changes led there.
    _moneyIncreasingTween.Kill();
    _moneyIncreasingTween = Tween::Value(_shownAmount, GetCurrentMoneyAmount(), 0.5f,
                                         [this](float shown) { SetMoneyAmountToResourceUI(shown); });
    _moneyIncreasingTween.BelongsTo(*this).OnComplete([this] { CheckAndFetchLockedSlotOpenableIndicators(); });
}

void MoneyManager::SetMoneyAmount(float value) {
    // A count still running would overwrite the number set below.
    _moneyIncreasingTween.Kill();
    SetCurrentMoneyAmount(std::ceil(value));
    SetMoneyAmountToResourceUI(std::ceil(value));
}

float MoneyManager::GetCurrentMoneyAmount() const { return Level().CurrentMoneyAmount; }

void MoneyManager::SetCurrentMoneyAmount(float value) { Level().CurrentMoneyAmount = value; }

void MoneyManager::SetMoneyAmountToResourceUI(float value) {
    _shownAmount = value;
    if (auto* panel = ResourcePanelUI::Instance()) panel->SetMoneyText(value);
}

void MoneyManager::RemoveSettledListeners(const Component* listener) {
    std::erase_if(_listeners, [&](const SettledListener& entry) { return !entry.owner || entry.owner == listener; });
}

void MoneyManager::CheckAndFetchLockedSlotOpenableIndicators() {
    // Entries whose owner is gone are only skipped here; RemoveSettledListeners erases them.
    for (std::size_t i = 0; i < _listeners.size(); ++i)
        if (_listeners[i].owner) _listeners[i].call();
}

void MoneyManager::OnDisabled() { _listeners.clear(); }

}  // namespace game
