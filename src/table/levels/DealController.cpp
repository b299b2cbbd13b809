/*
 * Runs one deal from choosing the slots to announcing its end. Deal takes the chosen slots in
 * turn: BeginSlot sets the number of coins and picks a special kind or none, then SpawnGroup
 * starts the coins and saves the slot. Special groups other than rainbows hold up the next slot
 * until their coins have come, since FinishSpecial builds on them. The coin count travels between
 * these methods in _spawnableCoinCount, so their order matters. Two flags keep a second deal from
 * starting while one is running or ending.
 */
#include "table/levels/DealController.h"

#include <algorithm>
#include <iterator>

#include "core/CurrentGame.h"
#include "core/CustomLogger.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/GlobalVariables.h"
#include "core/Shuffle.h"
#include "core/events/GameEvents.h"
#include "core/records/LevelValuesVirtual.h"
#include "core/remote/RemoteConfigData.h"
#include "table/board/SlotController.h"
#include "table/board/TableManager.h"
#include "table/board/coins/BalanceControllers.h"
#include "table/board/coins/CoinTraits.h"
#include "table/board/coins/InGameElementActivationController.h"
#include "table/board/coins/InGameElementsController.h"
#include "table/board/slots/SlotOpened.h"
#include "table/board/slots/SlotSystem.h"
#include "table/flow/ControlAndCheckManager.h"
#include "table/levels/DealRules.h"
#include "table/levels/SpawnManager.h"

namespace game {

namespace {

bool AreSpecialCoinsOn() { return Remote().IngameElementDeal; }

template <class Controller>
bool IsActivated() {
    // A controller that doesn't exist counts as not activated.
    auto* controller = Controller::Instance();
    return controller && controller->IsActivated();
}

/// What a deal may bring of a special kind at the player's checkpoint stage.
template <class Controller>
typename Controller::Row DealBalance(const typename Controller::Row& otherwise = {}) {
    // Without the remote switch or the controller the given row is used, which is an empty one
    // unless the caller passes its own.
    auto* controller = Controller::Instance();
    if (!AreSpecialCoinsOn() || !controller) return otherwise;
    return controller->GetBalance(GetSetPlayerDataValues::GetCheckPointStage());
}

/// The table's own record has values for hidden coins, which all versions of the game deal.
HiddenCoinBalance HiddenOf(const LevelValuesVirtual& level) {
    return {0, level.MaxHiddenCoinGroupCountWithDeal, level.PercentageOfHiddenCoinDeal,
            level.MaxHiddenCoinCountWithDeal};
}

int SpecialGroupLimit() { return DealBalance<IngameElementLimiterController>().MaxElementGroupCountByDeal; }

}  // namespace

int DealController::SpawnedIngameElementCount() const {
    int count = 0;
    for (const Special& special : _specials) count += special.spawnedGroups;
    return count;
}

// Stops the spawn that was started last and clears both flags, for otherwise Deal would go on
// refusing to start.
void DealController::ForgetRunningDeal() {
    _runningSpawn.Stop();
    _isRunning = _isEnding = false;
}

StepSequence DealController::Deal() {
    if (_isRunning || _isEnding) co_return;
    Ref<SlotController> controller = TableManager::Instance()->GetCurrentActiveTable()->GetSlotController();
    {
        // Both flags are released when this block is left, also by the early return for a table
        // that is gone.
        ScopedFlag running{_isRunning};
        ScopedFlag dealing{ControlAndCheckManager::Instance()->IsDealing};
        Raise(AudioEnum::PlayDealSound);
        Raise(EventTypes::DealFunctionStarted);

        // Forgets the previous deal's spawn, so that a deal without available slots has nothing
        // old to wait for.
        _runningSpawn = {};
        ChooseSlots(*controller);
        if (!availableSlots.empty()) {
            StartDeal();
            int groupLimit = SpecialGroupLimit();
            for (int i = 0; i < _coinGiveableSlotCount; ++i) {
                Special* special = BeginSlot(i, groupLimit);
                // No special kind means plain coins. The loop doesn't wait for them, so several
                // slots can fill at the same time.
                if (!special) {
                    SpawnGroup(CoinUsageType::InGameCoin, i,
                               dealGetSpawnableCoinInfo.CalculateAndGetSpawnableCoinInfo(i));
                    continue;
                }
                DealSpecial(*special, i, controller);
                // Rainbows need no finishing step, so the next slot can begin at once.
                if (special->kind == CoinUsageType::Rainbow) continue;
                // The rope and the covering coins go onto coins that are already there.
                co_await _runningSpawn;
                if (!controller) co_return;  // the player has left the table
                FinishSpecial(*special, i, *controller);
            }
        }
        co_await _runningSpawn;
    }
    availableSlots.clear();
    co_await EndOfFrame();
    FinishDeal(controller);
}

void DealController::ChooseSlots(const SlotController& controller) {
    auto slots = controller.DetectEmptyAndNotCoinOfferedSlotSystemOnSlotOpened();
    // The wider search runs only when the first finds nothing. A slot found this way may still
    // hold a coin offer, which SpawnGroup deletes.
    if (slots.empty()) slots = controller.DetectEmptySlotPointsOnSlotOpened();
    availableSlots.assign(slots.begin(), slots.end());
}

void DealController::StartDeal() {
    dealCalculations.Begin();
    Raise(EventTypes::DEAL_START_EVENT);
    const auto hidden = DealBalance<HiddenCoinBalanceController>(HiddenOf(Level()));
    const auto rainbow = DealBalance<RainbowCoinBalanceController>();
    const auto iced = DealBalance<IcedCoinBalanceController>();
    const auto sticked = DealBalance<StickedCoinBalanceController>();
    const ControlAndCheckManager& rules = *ControlAndCheckManager::Instance();
    auto* elements = InGameElementsController::Instance();

    // All these draws are made once per deal and not per slot. This one decides about special
    // coins as a whole, the following ones about each kind.
    _canDealInGameElement = Random::Percent(elements ? elements->GetIngameElementDealPercent() : 0);
    bool hasHidden = Random::Percent(hidden.PercentageOfCoinDeal);
    bool hasRainbow = Random::Percent(rainbow.PercentageOfCoinDeal);
    bool hasIced = Random::Percent(iced.PercentageOfCoinDeal);
    bool hasSticked = Random::Percent(sticked.PercentageOfCoinDeal);
    _maxIcedCounter = iced.MaxIceCounter;
    // The order is a ranking, as BeginSlot takes the first kind that passes: iced, sticked,
    // hidden, rainbow. The last number of each entry is its smallest group.
    _specials = {{
        {CoinUsageType::IcedCoin, IsActivated<IcedCoinActivationController>(),
         rules.CanDealIcedCoinAfterOpenXAmountSlot(), hasIced, iced.MaxCoinGroupCountByDeal,
         iced.MaxCoinCountInOneGroupByDeal, 2},
        {CoinUsageType::StickedCoin, IsActivated<StickedCoinActivationController>(),
         rules.CanDealStickedCoinAfterOpenXAmountSlot(), hasSticked, sticked.MaxCoinGroupCountByDeal,
         sticked.MaxCoinCountInOneGroupByDeal, 2},
        {CoinUsageType::HiddenCoin, IsActivated<HiddenCoinActivationController>(),
         rules.CanDealHiddenCoinAfterOpenXAmountSlot(), hasHidden, hidden.MaxCoinGroupCountByDeal,
         hidden.MaxCoinCountInOneGroupByDeal, 0},
        {CoinUsageType::Rainbow, IsActivated<RainbowCoinActivationController>(),
         rules.CanDealRainbowCoinAfterOpenXAmountSlot(), hasRainbow, rainbow.MaxCoinGroupCountByDeal,
         rainbow.MaxCoinCountInOneGroupByDeal, 1},
    }};

    int count = static_cast<int>(availableSlots.size());
    _coinGiveableSlotCount = dealCalculations.CalculateAndGetCoinGiveableSlotCount(count);
    // Deal serves slots from the front of this list, so shuffling decides which ones get coins
    // when not all are served.
    Shuffle::ShuffleList(availableSlots, 2 * count);
}

DealController::Special* DealController::BeginSlot(int order, int groupLimit) {
    int freePlaces = availableSlots[order]->SlotOpened->GetEmptySlotPlacePointCount();
    // Sets the count for this slot anew. CanDeal may replace it when a special kind is chosen;
    // otherwise it goes to the plain coins.
    _spawnableCoinCount = dealCalculations.CalculateSpawnableCoinCount(freePlaces);
    if (_spawnableCoinCount > 0) Raise(EventTypes::SNAPSHOT_INGAME);

    // With special coins switched off, hidden coins are the one kind left. Neither the common draw
    // nor the group limit applies to them then, but their own draw still does.
    if (!AreSpecialCoinsOn()) {
        Special& hidden = *std::ranges::find(_specials, CoinUsageType::HiddenCoin, &Special::kind);
        return CanDeal(hidden, freePlaces) ? &hidden : nullptr;
    }
    if (!_canDealInGameElement || std::ranges::none_of(_specials, &Special::isActivated)) return nullptr;
    for (Special& special : _specials) {
        if (GlobalVariables::SpawnedIngameElementCount >= groupLimit) {
            CustomLogger::Log("You have already" + std::to_string(groupLimit) + " ingame element on scene!",
                              CustomLogger::Red);
            continue;
        }
        if (CanDeal(special, freePlaces)) return &special;
    }
    return nullptr;
}

namespace {

bool HasRoom(CoinUsageType kind, int count, int freePlaces) {
    switch (kind) {
        // Room for covering coins, and for plain ones to melt the ice with.
        case CoinUsageType::HiddenCoin:
        // At most two thirds of the free places: with 9 free, 6 coins fit and 7 don't, as 21 is
        // more than 18.
        case CoinUsageType::IcedCoin: return 3 * count <= 2 * freePlaces;
        // Leaves at least one place free.
        case CoinUsageType::Rainbow: return count < freePlaces;
        case CoinUsageType::InGameCoin:
        case CoinUsageType::TransparentForAdsCoin:
        case CoinUsageType::None:
        case CoinUsageType::BombedCoin:
        case CoinUsageType::LockedCoin:
        case CoinUsageType::KeyCoin:
        case CoinUsageType::StickedCoin: return count <= freePlaces;
    }
    ThrowNoSuchCoin();
}

}  // namespace

// Checks one kind for the current slot. The wanted count is first brought into the kind's range,
// so 1 coin becomes 2 for iced ones, and the room is judged by that result. A refusal leaves
// _spawnableCoinCount as it was, so the next kind or the plain coins start from the original
// number.
bool DealController::CanDeal(Special& special, int freePlaces) {
    if (!special.isActivated || !special.hasEnoughSlots || special.triedGroups >= special.maxGroups) return false;
    int count = Clamp(_spawnableCoinCount, special.smallestGroup, special.maxCoins);
    if (!HasRoom(special.kind, count, freePlaces)) return false;
    // Counted before the draw is looked at, so a lost draw uses up a try as well.
    ++special.triedGroups;
    if (!special.hasWonDraw) return false;
    _spawnableCoinCount = count;
    return true;
}

void DealController::DealSpecial(Special& special, int order, Ref<SlotController> controller) {
    bool isHidden = special.kind == CoinUsageType::HiddenCoin;
    // The upper bound is exclusive. With 8 as the last opened number, hidden coins draw an index
    // from 0 to 4; the other kinds use the slot's position in the deal.
    int valueIndex = isHidden ? Random::Range(0, Level().LastOpenedCoinNumber - 3) : order;
    SpawnGroup(special.kind, order, dealGetSpawnableCoinInfo.CalculateAndGetSpawnableCoinInfo(valueIndex));
    int slotIndex = controller->GetSlotSystemIndexByGivenSlotSystem(availableSlots[order].Get());
    if (special.kind == CoinUsageType::IcedCoin) {
        // The added 1 makes the highest counter itself possible.
        int counter = Random::Range(GlobalVariables::InitialMeshMergeCounterValue, _maxIcedCounter + 1);
        SpawnManager::Instance()->SpawnIcedCoinMesh->SpawnIcedMesh(*controller, slotIndex, counter);
        // SpawnGroup saved the slot before the ice was there, so it is saved again.
        availableSlots[order]->SlotOpened->OnSlotSave();
    } else if (isHidden) {
        // The table may be gone after the delay, so the controller is checked again. The slot's
        // index is found beforehand because availableSlots is cleared when the deal ends.
        CallLater(0.25f, [controller, slotIndex] {
            if (controller)
                SpawnManager::Instance()->SpawnHiddenCoinsQuestionMark->SpawnHiddenCoinsQuestionMarks(*controller,
                                                                                                      slotIndex);
        });
    }
    // Counts groups really dealt, unlike triedGroups, which also includes lost draws.
    ++special.spawnedGroups;
    if (AreSpecialCoinsOn()) Raise(EventTypes::CHECK_INGAME_ELEMENTCOUNT);
}

void DealController::FinishSpecial(const Special& special, int order, SlotController& controller) {
    int slotIndex = controller.GetSlotSystemIndexByGivenSlotSystem(availableSlots[order].Get());
    if (special.kind == CoinUsageType::StickedCoin) {
        SpawnManager::Instance()->SpawnStickRope->SpawnRope(controller, slotIndex);
    } else if (special.kind == CoinUsageType::HiddenCoin) {
        // One or two plain coins cover the hidden ones.
        int valueIndex = Random::Range(1, Level().LastOpenedCoinNumber - 3);
        // Must be set before SpawnGroup, which reads its count from this field. The result is 1 or
        // 2.
        _spawnableCoinCount = Random::Range(1, 3);
        SpawnGroup(CoinUsageType::InGameCoin, order,
                   dealGetSpawnableCoinInfo.CalculateAndGetSpawnableCoinInfo(valueIndex));
    }
}

// Starts the coins of one group in the slot at this position of the deal. The caller must have set
// _spawnableCoinCount. Special kinds except rainbows get a new id that ties their coins together.
void DealController::SpawnGroup(CoinUsageType kind, int order, const CoinInfo& coin) {
    DeleteCoinOffersInSlot(order);
    int count = _spawnableCoinCount;
    std::string groupId = "Null";
    if (kind == CoinUsageType::Rainbow)
        groupId = "NULL";
    else if (kind != CoinUsageType::InGameCoin)
        groupId = Random::Guid();
    // Hidden and rainbow coins keep the count that CanDeal approved; the others are capped by the
    // table's rules.
    if (kind != CoinUsageType::HiddenCoin && kind != CoinUsageType::Rainbow)
        count = CapDealCount(Level(), coin.coinIndex, count, dealCalculations.isTutorialDeal);
    // Holds only the latest spawn. Plain groups started earlier run on, but Deal no longer waits
    // for them.
    _runningSpawn = StartSteps(SpawnManager::Instance()->COR_Spawn(availableSlots[order], kind, CoinSpawnReason::ByDeal,
                                                                   coin.coinIndex, count, false, groupId));
    // From now on these coins are the player's, also when the game ends before they have all come.
    availableSlots[order]->SlotOpened->OnSlotSave();
}

void DealController::DeleteCoinOffersInSlot(int order) {
    SlotSystem& slot = *availableSlots[order];
    if (slot.GetIsOfferActive()) slot.SlotOpened->DeleteVirtualCoinOfferReward();
}

// Saves the slots and, after two coin movements, saves again and announces the end. The controller
// may be null when the table is gone; the events are raised even so.
void DealController::FinishDeal(Ref<SlotController> controller) {
    if (controller) controller->FetchSaveableSlotsList();
    // Takes over from _isRunning, so a new deal is refused during the delay as well.
    _isEnding = true;
    CallLater(2 * GlobalVariables::CoinMovementTimeWithoutTransition, [this, controller] {
        // A group that was started before the last one may have ended after it.
        if (controller) controller->FetchSaveableSlotsList();
        // Takes the totals before they are reset below, so both events carry the same numbers.
        DealEventParameters deal{GetSetPlayerDataValues::GetDealCount(), totalSpawnedCoinCount};
        // Cleared before the events, so a handler can start the next deal right away.
        _isEnding = false;
        Raise(EventTypes::DEAL, deal);
        Raise(EventTypes::DealFunctionEnded, deal);
        totalSpawnedCoinCount = 0;
    });
}

}  // namespace game
