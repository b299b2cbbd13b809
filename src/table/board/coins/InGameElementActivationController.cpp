/*
 * Switches a kind of special coin on once the player's stage reaches the first one of that kind,
 * and announces the unlock unless the player data already holds it. OnCreated works out the stage
 * from the balance data; after that, either the saved stage at the start of the game or a newly
 * reached checkpoint leads to ActivateInGameElement. What differs between the kinds sits mostly in
 * one table of function pointers.
 */
#include "table/board/coins/InGameElementActivationController.h"

#include <stdexcept>

#include "core/CurrentGame.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/events/GameEvents.h"
#include "core/records/LevelValuesVirtual.h"
#include "core/remote/RemoteConfigData.h"
#include "table/board/coins/BalanceControllers.h"
#include "table/levels/LevelUpPointsController.h"

namespace game {

namespace {

using Player = GetSetPlayerDataValues;

// A plain function whose address fits into the constant table below, while Instance() runs only
// when it is called.
template <class Holder>
int FirstStageOf() {
    return Holder::Instance()->BalanceSCO.GetFirstActivationRealStage();
}

/// What tells one kind from the others.
struct Element {
    CoinUsageType kind;
    int (*firstStage)();
    int (*savedStage)();
    bool (*wasUnlocked)();
    void (*setUnlocked)(bool);
    EventTypesInGameElements unlocked;
};

constexpr Element kElements[]{
    {CoinUsageType::HiddenCoin, &FirstStageOf<HiddenCoinBalanceController>, &Player::GetCheckPointRealStage,
     &Player::GetHiddenCoinUnlocked, &Player::SetHiddenCoinUnlocked, EventTypesInGameElements::HiddenCoinUnlocked},
    {CoinUsageType::IcedCoin, &FirstStageOf<IcedCoinBalanceController>, &Player::GetCheckPointRealStage,
     &Player::GetIcedCoinUnlocked, &Player::SetIcedCoinUnlocked, EventTypesInGameElements::IcedCoinUnlocked},
    {CoinUsageType::Rainbow, &FirstStageOf<RainbowCoinBalanceController>, &Player::GetCheckPointStage,
     &Player::GetRainbowCoinUnlocked, &Player::SetRainbowCoinUnlocked, EventTypesInGameElements::RainbowCoinUnlocked},
    {CoinUsageType::StickedCoin, &FirstStageOf<StickedCoinBalanceController>, &Player::GetCheckPointRealStage,
     &Player::GetStickedCoinUnlocked, &Player::SetStickedCoinUnlocked, EventTypesInGameElements::StickedCoinUnlocked},
};

// Throws for a kind without a row in the table, so a new kind needs its row first.
const Element& ElementOf(CoinUsageType kind) {
    for (const Element& element : kElements)
        if (element.kind == kind) return element;
    throw std::invalid_argument("this kind of coin is never dealt");
}

// Hidden coins are older than the switch for the other kinds.
bool IsDealt(CoinUsageType kind) { return kind == CoinUsageType::HiddenCoin || Remote().IngameElementDeal; }

}  // namespace

// A kind that is not dealt keeps the stage -1, which a stage of 0 already passes; the check at the
// top of ActivateInGameElement is what holds it back then.
void InGameElementActivationController::OnCreated() {
    if (IsDealt(_kind))
        _activationStage =
            LevelUpPointsController::Instance()->ConvertSubStageToRealStage(ElementOf(_kind).firstStage());
}

void InGameElementActivationController::OnEnabled() {
    Subscribe(EventTypes::CHECKPOINT_REACHED, this, &InGameElementActivationController::CheckActivationConditions);
    Subscribe(EventTypes::GAME_INITIALIZATION_START, this, &InGameElementActivationController::CheckSavedStage);
}

void InGameElementActivationController::OnDisabled() {
    Unsubscribe(EventTypes::CHECKPOINT_REACHED, this, &InGameElementActivationController::CheckActivationConditions);
    Unsubscribe(EventTypes::GAME_INITIALIZATION_START, this, &InGameElementActivationController::CheckSavedStage);
}

void InGameElementActivationController::CheckActivationConditions(const LevelUpEParams& checkpoint) {
    if (checkpoint.CheckPointStage >= _activationStage) ActivateInGameElement();
}

void InGameElementActivationController::CheckSavedStage() {
    if (ElementOf(_kind).savedStage() >= _activationStage) ActivateInGameElement();
}

// Can run again at later checkpoints: the active flag is just set again, and the stored unlock
// stops a second announcement. On the first table hidden coins become active silently; their
// unlock stays unset, so a call on a later table still announces it.
void InGameElementActivationController::ActivateInGameElement() {
    if (!IsDealt(_kind)) return;
    _isActive = true;
    const Element& element = ElementOf(_kind);
    // The first table explains nothing about hidden coins yet.
    if (_kind == CoinUsageType::HiddenCoin && Level().CurrentTableIndex <= 1) return;
    if (element.wasUnlocked()) return;
    // Stored before the event goes out, so that a listener already finds the kind unlocked.
    element.setUnlocked(true);
    Raise(element.unlocked);
}

}  // namespace game
