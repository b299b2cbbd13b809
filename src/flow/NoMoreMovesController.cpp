/*
 * Answers on demand whether the board is stuck. Event handlers keep the latest reports on
 * mergeable slots, empty slots and fullness, and CheckNMMConditions weighs them together with the
 * game state. The stacks on the board are read and compared only when no cheaper condition has
 * already ruled the case out. Before the first fullness report the stored value is 0, so the
 * answer is no.
 */
#include "flow/NoMoreMovesController.h"

#include <algorithm>

#include "board/SlotController.h"
#include "board/SlotOpened.h"
#include "board/SlotRentable.h"
#include "board/SlotSystem.h"
#include "board/TableManager.h"
#include "core/GameStateManager.h"
#include "core/GlobalVariables.h"
#include "core/events/GameEvents.h"
#include "flow/ControlAndCheckManager.h"
#include "remoteconfig/RemoteConfigData.h"
#include "remoteconfig/RemoteTables.h"
#include "ui/tutorial/TutorialController.h"

namespace game {

namespace {

// Emptier boards always have a way on.
constexpr float kAlmostFull = 85;
// A single opened slot with more free places than this, so 5 or more, counts as a way on.
constexpr int kEnoughPlaces = 4;

// The coins of one slot, where the last group is the top one. The places are the slot's whole
// capacity, not what is still free.
struct Stack {
    std::vector<PlacedCoinsOnSlot> groups;
    int places = 0;
    int CoinCount() const {
        int count = 0;
        for (const auto& group : groups) count += group.count;
        return count;
    }
};

// These kinds may be laid on one another; a coin of another kind needs its own kind below it.
bool IsMovable(CoinUsageType kind) {
    return kind == CoinUsageType::InGameCoin || kind == CoinUsageType::StickedCoin || kind == CoinUsageType::IcedCoin ||
           kind == CoinUsageType::Rainbow;
}

// Neither stack may be empty, since both top groups are read with back(); ReadStacks keeps to this
// by leaving empty slots out.
bool CanMoveOnto(const Stack& from, const Stack& to) {
    const PlacedCoinsOnSlot& top = from.groups.back();
    const PlacedCoinsOnSlot& target = to.groups.back();
    if (top.coinIndex != target.coinIndex) return false;
    if (IsMovable(top.coinUsageType) ? !IsMovable(target.coinUsageType) : top.coinUsageType != target.coinUsageType) return false;
    // The top group has to fit as a whole: with 10 places and 8 coins, a group of 2 fits and one
    // of 3 does not. A target that holds just one group is accepted whatever its room.
    return to.CoinCount() + top.count <= to.places || to.groups.size() == 1;
}

// Tries every ordered pair, because a move may be possible in one direction only.
bool HasAnyMove(const std::vector<Stack>& stacks) {
    for (const Stack& from : stacks) {
        CoinUsageType kind = from.groups.back().coinUsageType;
        // Hidden and iced coins cannot leave their stack, but the stack is still tried as a
        // target, so a coin may go onto an iced one.
        if (kind == CoinUsageType::HiddenCoin || kind == CoinUsageType::IcedCoin) continue;
        for (const Stack& to : stacks)
            if (&to != &from && CanMoveOnto(from, to)) return true;
    }
    return false;
}

std::vector<Stack> ReadStacks(const SlotController& controller) {
    std::vector<Stack> stacks;
    for (const auto& slot : controller.SlotSystems) {
        bool isRented = slot->IsValidSlotType({SlotType::SlotRentable}) && slot->SlotRentable->RentableState == RentableSlotState::Opened;
        // Closed slots and rentable slots that are not open at present take no part.
        if (!isRented && !slot->IsValidSlotType({SlotType::SlotOpened})) continue;
        auto* points = dynamic_cast<IPointsInSlot*>(slot->GetCurrentActiveSlot());
        Stack stack{points->GetAllCoinBundleInfos(), points->GetSlotPlacePointsCount()};
        // Empty slots are covered by the empty slot report, and dropping them keeps back() valid
        // in the move check.
        if (!stack.groups.empty()) stacks.push_back(std::move(stack));
    }
    return stacks;
}

}  // namespace

void NoMoreMovesController::OnCreated() {
    Subscribe(EventTypes::EMPTY_SLOT_COUNT, this, &NoMoreMovesController::OnEmptySlotCount);
    Subscribe(EventTypes::HAS_MERGEABLE_SLOT, this, &NoMoreMovesController::OnHasMergeableSlot);
    Subscribe(EventTypes::OPENED_SLOTS_FULLNESS, this, &NoMoreMovesController::OnFullness);
}

void NoMoreMovesController::OnDisabled() {
    Unsubscribe(EventTypes::EMPTY_SLOT_COUNT, this, &NoMoreMovesController::OnEmptySlotCount);
    Unsubscribe(EventTypes::HAS_MERGEABLE_SLOT, this, &NoMoreMovesController::OnHasMergeableSlot);
    Unsubscribe(EventTypes::OPENED_SLOTS_FULLNESS, this, &NoMoreMovesController::OnFullness);
}

void NoMoreMovesController::OnHasMergeableSlot(const HasMergeableSlotParemeters& report) { _hasAnyMergeableSlot = report.IsMergeable; }

void NoMoreMovesController::OnFullness(const OpenedSlotsFullnessEventParameters& report) {
    _openedSlotsFullness = report.fullnessPercentage;
    _openedSlotsEmptyPointCountList = report.openedSlotsEmptyPointCountList;
}

void NoMoreMovesController::OnEmptySlotCount(const EmptySlotCountEventParameters& report) {
    _hasEmptySlot = report.EmptyOpenedSlotPlacePointCount > 0 || report.EmptyRentableSlotPlacePointCount > 0;
}

bool NoMoreMovesController::CheckNMMConditions() const {
    return CheckNMMCancelConditions() && !GameStateManager::Instance()->CheckGameState(GameStates::MAIN_MENU) &&
           !ControlAndCheckManager::Instance()->IsShuffling;
}

bool NoMoreMovesController::CheckNMMCancelConditions() const {
    auto* state = GameStateManager::Instance();
    // The stored reports come first as the cheapest test, and any one of them is enough to say
    // that play can go on.
    if (_hasAnyMergeableSlot || _hasEmptySlot || _openedSlotsFullness < kAlmostFull) return false;
    if (state->CheckGameState(GameStates::TABLE_CHANGING) || state->CheckGameState(GameStates::CHALLENGE_MODE)) return false;
    if (!TutorialController::Instance()->IsTutorialCompleted()) return false;
    if (!GlobalVariables::FirebaseRemoteConfigData->NoMoreMovePanel) return false;
    if (ControlAndCheckManager::Instance()->CanOpenFirstLockedSlot()) return false;
    if (std::ranges::any_of(_openedSlotsEmptyPointCountList, [](int places) { return places > kEnoughPlaces; })) return false;
    TableController* table = TableManager::Instance()->GetCurrentActiveTable();
    // Without an active table the board does not count as stuck.
    return table && !HasAnyMove(ReadStacks(*table->GetSlotController()));
}

}  // namespace game
