/*
 * Keeps a stack of coins on an ordered list of places and tells what lies there, which run is on
 * top and whether the slot can merge. Place 0 is the bottom, and the last filled place is the top.
 * The rules see only a plain copy of the places, made by Faces, and answer with a set of places
 * that CoinsAt turns back into coins. Events drive the rest: merges count down the ice, transfers
 * the bombs, and an explosion closes the gaps that it left. Methods that change the stack save it
 * through OnSlotSave.
 */
#include "table/board/slots/CoinSlot.h"

#include <algorithm>

#include "core/CurrentGame.h"
#include "core/GameStateManager.h"
#include "core/GlobalVariables.h"
#include "core/events/GameEvents.h"
#include "core/remote/RemoteConfigData.h"
#include "core/remote/RemoteTables.h"
#include "kit/VibrationController.h"
#include "table/board/ArmedBooster.h"
#include "table/board/MergeSequence.h"
#include "table/board/SlotRules.h"
#include "table/board/TransferController.h"
#include "table/board/coins/BombController.h"
#include "table/board/coins/CoinKinds.h"
#include "table/board/coins/CoinTraits.h"
#include "table/board/coins/GameDataContainer.h"
#include "table/board/coins/IcedCoinMesh.h"
#include "table/board/coins/SpawnPlainCoins.h"
#include "table/board/slots/SlotDecorator.h"
#include "table/board/slots/SlotPlacePoint.h"
#include "table/board/slots/SlotSystem.h"

namespace game {

namespace {

constexpr float kPickupSeconds = 0.1f;
constexpr float kLiftedHeight = 1;

/// The coins of a slot as its rules see them.
class Faces {
public:
    // Takes at most 32 places and leaves out those beyond. An empty place stays in the list as an
    // empty entry, so that the positions still match the slot's.
    explicit Faces(const PointList& points) : _count(std::min(points.size(), _faces.size())) {
        for (std::size_t i = 0; i < _count; ++i)
            if (const CoinBase* coin = points[i]->GetAttachedCoin())
                _faces[i] = CoinFace{coin->GetCoinUsageType(), coin->GetCoinIndex(), coin->GetGuiid()};
    }
    // The result points into this object and must not outlive it. A temporary handed straight to a
    // rule lasts until that call is over.
    operator PlaceFaces() const { return {_faces.data(), _count}; }

private:
    std::array<std::optional<CoinFace>, 32> _faces;
    std::size_t _count;
};

// A second entry for the same item would make it count down twice for one event.
template <class T>
void AddOnce(std::vector<Ref<T>>& list, T* item) {
    if (std::find(list.begin(), list.end(), item) == list.end()) list.emplace_back(item);
}

// Coins belong together only when value, kind and group id all match.
bool AreAlike(const CoinBase& a, const CoinBase& b) {
    return a.GetCoinIndex() == b.GetCoinIndex() && a.GetCoinUsageType() == b.GetCoinUsageType() &&
           a.GetGuiid() == b.GetGuiid();
}

}  // namespace

void CoinSlot::OnEnabled() {
    Subscribe(EventTypes::DEAL, this, &CoinSlot::OnMergeTest);
    Subscribe(EventTypes::TRANSFER_COMPLETE, this, &CoinSlot::OnMergeTest);
    Subscribe(EventTypes::MERGE, this, &CoinSlot::OnMergeTest);
    Subscribe(EventTypes::MERGE, this, &CoinSlot::OnMergeCountIce);
    Subscribe(EventTypes::TRANSFER_COMPLETE, this, &CoinSlot::OnTransferCountBombs);
    Subscribe(EventTypes::BOMB_EXPLODED, this, &CoinSlot::OnCoinsExploded);
}

void CoinSlot::OnDisabled() {
    Unsubscribe(EventTypes::DEAL, this, &CoinSlot::OnMergeTest);
    Unsubscribe(EventTypes::TRANSFER_COMPLETE, this, &CoinSlot::OnMergeTest);
    Unsubscribe(EventTypes::MERGE, this, &CoinSlot::OnMergeTest);
    Unsubscribe(EventTypes::MERGE, this, &CoinSlot::OnMergeCountIce);
    Unsubscribe(EventTypes::TRANSFER_COMPLETE, this, &CoinSlot::OnTransferCountBombs);
    Unsubscribe(EventTypes::BOMB_EXPLODED, this, &CoinSlot::OnCoinsExploded);
}

// A slot without a system has nowhere to save to, so the call does nothing.
void CoinSlot::OnSlotSave() {
    if (parentSlotSystem) parentSlotSystem->SetSlotValuesToCurrentLevelData();
}

// Groups

CoinList CoinSlot::CoinsAt(PlaceSet places) const {
    CoinList coins;
    // Bit i stands for place i: a set of 12, which is bits 2 and 3, gives the coins at places 2
    // and 3, the lower one first.
    for (std::size_t i = 0; i < slots.size(); ++i)
        if (places >> i & 1) coins.push_back(slots[i]->attachedCoin);
    return coins;
}

// No value means that the slot holds no coin. The list can also come back empty when the rule
// finds no group, so callers test for both.
std::optional<CoinList> CoinSlot::GetLastOrderCoinBundle() const {
    if (!GetLastFullSlotPlacePoint()) return std::nullopt;
    return CoinsAt(FindTopGroup(Faces(slots), IsRentable() ? GroupRule::Rentable : GroupRule::Opened));
}

std::optional<CoinList> CoinSlot::GetLastOrderCoinBundleIfHiddenCoins() const {
    if (!GetLastFullSlotPlacePoint()) return std::nullopt;
    return CoinsAt(FindHiddenTopGroup(Faces(slots)));
}

// Splits the stack into runs of like coins, from the bottom up. With equal kinds and groups, the
// values 3 3 5 3 give three runs, (3 3), (5) and (3): like coins that do not touch stay apart.
std::vector<CoinList> CoinSlot::GetAllCoinBundles() const {
    std::vector<CoinList> runs;
    if (IsEmptyAllSlots()) return runs;
    for (const auto& coin : GetAllAttachedCoins()) {
        if (runs.empty() || !AreAlike(*runs.back().back(), *coin)) runs.emplace_back();
        runs.back().push_back(coin);
    }
    return runs;
}

// Unlike a run, these coins may lie anywhere in the slot; only the kind and the group id count.
CoinList CoinSlot::GetCoinBundleByGuid(const std::string& guid, CoinUsageType coinUsageType) const {
    CoinList coins = GetAllSpesificCoins(coinUsageType);
    std::erase_if(coins, [&guid](const Ref<CoinBase>& coin) { return coin->GetGuiid() != guid; });
    return coins;
}

int CoinSlot::SpesificCoinCount(CoinUsageType coinUsageType, int index) const {
    return static_cast<int>(std::ranges::count_if(slots, [=](const Ref<SlotPlacePoint>& point) {
        const CoinBase* coin = point->GetAttachedCoin();
        return coin && coin->GetCoinUsageType() == coinUsageType && coin->GetCoinIndex() == index;
    }));
}

int CoinSlot::SpesificCoinCount(std::span<const CoinUsageType> coinUsageTypes) const {
    return static_cast<int>(std::ranges::count_if(slots, [=](const Ref<SlotPlacePoint>& point) {
        const CoinBase* coin = point->GetAttachedCoin();
        return coin && std::ranges::find(coinUsageTypes, coin->GetCoinUsageType()) != coinUsageTypes.end();
    }));
}

// Describes each run by its first coin, which is enough because value, kind and group id are the
// same throughout. The move count of a bomb is also read from that first coin alone.
std::vector<PlacedCoinsOnSlot> CoinSlot::GetAllCoinBundleInfos() const {
    std::vector<PlacedCoinsOnSlot> infos;
    for (const CoinList& run : GetAllCoinBundles()) {
        CoinBase& first = *run.front();
        PlacedCoinsOnSlot info;
        info.coinIndex = first.GetCoinIndex();
        info.count = static_cast<int>(run.size());
        info.coinUsageType = first.GetCoinUsageType();
        info.guiid = first.GetGuiid();
        if (auto* bombed = dynamic_cast<IBombedCoin*>(&first); bombed && bombed->HasAttachedBombCoinIcon())
            info.bombCoinMoveCount = bombed->GetAttachedBombIcon()->GetRemainingMoveCount();
        infos.push_back(std::move(info));
    }
    return infos;
}

// Lists the slot as it will be once running changes are done, not as it looks now. Vanishing coins
// are left out, those that turn plain are written as plain already, and awaited ones are added on
// top. The three lists run in parallel, so each coin has to add one entry to each of them.
SlotCoinInfo CoinSlot::GetOpenedSlotInfo() const {
    SlotCoinInfo info;
    for (const auto& point : slots)
        if (const CoinBase* coin = point->GetAttachedCoin(); coin && coin->Fate != CoinFate::Vanishes) {
            const bool isPlain = coin->Fate == CoinFate::TurnsPlain;
            info.PlacedCoinIndexes.push_back(coin->GetCoinIndex());
            info.CoinUsageTypes.push_back(isPlain ? CoinUsageType::InGameCoin : coin->GetCoinUsageType());
            info.GUUIDList.push_back(isPlain ? "Null" : coin->GetGuiid());
        }
    // Awaited coins fill up only as far as there are places: with 10 places, 8 coins and 3
    // awaited, just 2 are added.
    for (const AwaitedCoins& coins : GetAwaitedCoins())
        for (int i = 0; i < coins.count && info.GUUIDList.size() < slots.size(); ++i) {
            info.PlacedCoinIndexes.push_back(coins.value);
            info.CoinUsageTypes.push_back(coins.kind);
            info.GUUIDList.push_back(coins.group);
        }
    return info;
}

// Announces coins that are on their way but lie on no place yet. The slot keeps only a weak
// pointer, so the caller must hold on to the result: the announcement lasts as long as that does
// and the caller may change its count meanwhile. Dead entries are swept out at the next call.
std::shared_ptr<AwaitedCoins> CoinSlot::Await(AwaitedCoins coins) {
    std::erase_if(_awaited, [](const auto& entry) { return entry.expired(); });
    auto awaited = std::make_shared<AwaitedCoins>(std::move(coins));
    _awaited.push_back(awaited);
    return awaited;
}

std::vector<AwaitedCoins> CoinSlot::GetAwaitedCoins() const {
    std::vector<AwaitedCoins> all;
    for (const auto& entry : _awaited)
        if (const auto coins = entry.lock(); coins && coins->count > 0) all.push_back(*coins);
    return all;
}

// Lifting and lowering

void CoinSlot::RaiseLastBundleCoinsPositions() {
    // The haptic answers the tap even when the kind of coin cannot be lifted; in that case no slot
    // becomes the held one and no event is raised.
    auto group = GetLastOrderCoinBundle();
    if (!group || group->empty()) return;
    CoinUsageType kind = group->front()->GetCoinUsageType();
    if (kind != CoinUsageType::None) SelectionHaptic();
    if (!TraitsOf(kind).canBeLifted) return;

    GlobalVariables::HoldedSlotBase = this;
    for (const auto& coin : *group) {
        // Without this, a lowering that still runs would fight with the lift over the same height.
        coin->PickupTween.Kill();
        coin->PickupTween = Tween::LocalMoveAxisTo(coin->Transform(), 1, kLiftedHeight, kPickupSeconds);
    }
    Raise(EventTypes::PICK_UP_COINS, PickUpCoinsEventParameters{SlotIndex});
}

void CoinSlot::ResetLastBundleCoinsPositions(float waitForDelay) {
    auto group = GetLastOrderCoinBundle();
    // In a free move the held run may differ from the top group, so it takes the group's place,
    // even when there is none.
    if (GlobalVariables::IsFreeMoveActive) group = TransferController::Instance()->freeMove->HeldRun(this);
    if (!group) return;
    for (const auto& coin : *group) {
        // Coins in flight are left to their own movement; lowering them here would pull them off
        // their path.
        if (coin->GetIsMoving()) continue;
        coin->PickupTween.Kill();
        coin->PickupTween = Tween::LocalMoveAxisTo(coin->Transform(), 1, 0, kPickupSeconds).Delay(waitForDelay);
    }
}

// Ends a hold at this slot, either by sending the held coins here or by letting them down. A slot
// must be held when this is called, since the pointer is used unchecked.
void CoinSlot::DropHeldCoins(bool takesCoins) {
    SlotBase& held = *GlobalVariables::HoldedSlotBase;
    // Coins go over only if this slot takes them, the held slot can be clicked, and the two are
    // not the same.
    bool toDifferentSlot = takesCoins && held.GetIsClickable() && &held != this;
    // Each drop is felt except a move onto a rentable slot.
    if (!toDifferentSlot || !IsRentable()) SelectionHaptic();
    if (toDifferentSlot) TransferController::Instance()->CheckAndStartTransfer(&held, this);
    Raise(EventTypes::CANCEL_HOLD, CancelHoldEventParameters{toDifferentSlot ? 0.25f : 0.0f});
    Raise(EventTypes::DROP_COINS, DropCoinsEventParameters{SlotIndex, toDifferentSlot});
}

// Places

// The rules never leave a gap below a coin for longer than a slide takes, so the bottom place tells.
bool CoinSlot::IsEmptyAllSlots() const { return !slots.empty() && !slots.front()->GetAttachedCoin(); }

// A slot without places counts as full, 0 - 0 being 0, and IsEmptyAllSlots does not call it empty.
bool CoinSlot::IsFullAllSlots() const { return GetEmptySlotPlacePointCount() == 0; }

// Gives up to count free places, from the bottom or from the top. Of the free places 3, 4 and 5, a
// count of 2 gives 3 and 4, or 5 and 4 in reverse. A negative count gives none.
PointList CoinSlot::GetEmptySlotPlacePoints(int count, bool isReverse) const {
    PointList free = GetEmptySlotPlacePoints();
    if (isReverse) std::ranges::reverse(free);
    if (static_cast<int>(free.size()) > count) free.resize(std::max(count, 0));
    return free;
}

PointList CoinSlot::GetEmptySlotPlacePoints() const {
    PointList free;
    for (const auto& point : slots)
        if (!point->GetAttachedCoin()) free.push_back(point);
    return free;
}

int CoinSlot::GetEmptySlotPlacePointCount() const { return GetSlotPlacePointsCount() - GetFullSlotPlacePointsCount(); }

int CoinSlot::GetFullSlotPlacePointsCount() const {
    return static_cast<int>(
        std::ranges::count_if(slots, [](const auto& point) { return point->GetAttachedCoin() != nullptr; }));
}

SlotPlacePoint* CoinSlot::GetLastFullSlotPlacePoint() const {
    for (std::size_t i = slots.size(); i-- > 0;)
        if (slots[i]->GetAttachedCoin()) return slots[i].Get();
    return nullptr;
}

// An index outside the slot throws, while GetIndexOfSlotPlacePoint answers -1 for a place that is
// not its own.
SlotPlacePoint* CoinSlot::GetSpesificSlotPlacePointByGivenIndex(int index) const { return slots.at(index).Get(); }

int CoinSlot::GetIndexOfSlotPlacePoint(const SlotPlacePoint* point) const {
    auto found = std::ranges::find_if(slots, [point](const auto& own) { return own.Get() == point; });
    return found == slots.end() ? -1 : static_cast<int>(found - slots.begin());
}

SlotPlacePoint* CoinSlot::GetAvailableSlotPlacePoint(bool reverse) const {
    for (std::size_t i = 0; i < slots.size(); ++i) {
        const auto& point = slots[reverse ? slots.size() - 1 - i : i];
        if (!point->GetAttachedCoin()) return point.Get();
    }
    return nullptr;
}

CoinList CoinSlot::GetAllAttachedCoins() const {
    CoinList coins;
    for (const auto& point : slots)
        if (point->GetAttachedCoin()) coins.push_back(point->attachedCoin);
    return coins;
}

CoinList CoinSlot::GetAllSpesificCoins(CoinUsageType coinUsageType) const {
    CoinList coins = GetAllAttachedCoins();
    std::erase_if(coins, [=](const Ref<CoinBase>& coin) { return coin->GetCoinUsageType() != coinUsageType; });
    return coins;
}

int CoinSlot::GetSpesificCoinCountByGivenIndex(int index) const {
    return static_cast<int>(std::ranges::count_if(slots, [=](const Ref<SlotPlacePoint>& point) {
        const CoinBase* coin = point->GetAttachedCoin();
        return coin && coin->GetCoinIndex() == index;
    }));
}

void CoinSlot::DeleteCoinReference() {
    for (const auto& point : slots) point->DeleteCoinReference();
}

// Closes gaps by moving each coin down to the lowest free place, keeping their order: coins at 0,
// 2 and 3 end up at 0, 1 and 2. The target never lies above the coin's own place, so it is either
// that place or one already vacated.
void CoinSlot::SlideAllCoinsToBack() {
    std::size_t free = 0;
    for (const auto& point : slots) {
        CoinBase* coin = point->GetAttachedCoin();
        if (!coin) continue;
        SlotPlacePoint& target = *slots[free++];
        if (&target != point.Get()) {
            // The old place has to let go first, or two places would claim the same coin.
            point->DeleteCoinReference();
            coin->Object().SetParent(&target.Object());
            target.SetAttachedCoin(coin);
            coin->SetMemberOfSlotPlacePoint(&target);
        }
        // Coins that kept their place are sent to its zero point too.
        coin->MoveToZeroPoint();
    }
    OnSlotSave();
}

// Hidden coins, ice and bombs

StepSequence CoinSlot::CheckHiddenCoins() {
    // Turns the hidden group on top into plain coins, one coin a frame. Since it runs over many
    // frames, the slot may be saved or changed halfway, and the marks and the announcement below
    // keep its contents right meanwhile.
    auto group = GetLastOrderCoinBundleIfHiddenCoins();
    if (!group || group->empty()) co_return;

    ScopedFlag converting{AreHiddenCoinsConverting};
    // Value and count are read now, because the coins are gone by the time the plain ones are
    // made.
    int value = group->front()->GetCoinIndex();
    int count = static_cast<int>(group->size());
    for (const auto& coin : *group) coin->Fate = CoinFate::TurnsPlain;
    // The count starts at 0 and rises as each coin goes, so the sum stays the same: of three
    // coins, after the first step two are marked as turning plain and one is awaited.
    auto revealed = Await({CoinUsageType::InGameCoin, value, "Null", 0});
    for (const auto& coin : *group) {
        // Something else may have taken the coin off the table in the meantime.
        if (coin && coin->GetMemberOfSlotPlacePoint()) {
            coin->GetMemberOfSlotPlacePoint()->DestroyCoinForMerge();
            ++revealed->count;
        }
        co_await NextFrame();
    }
    // The announcement ends before the new coins arrive, or GetOpenedSlotInfo would list them both
    // as placed and as awaited.
    revealed.reset();
    if (Remote().InGameBoostersActive) Raise(EventTypes::CHECK_INGAME_ELEMENTCOUNT);
    co_await SpawnPlainCoins(*this, CoinSpawnReason::ConvertFromHiddenCoin, value, count);
}

void CoinSlot::AddIceToList(IcedCoinMesh* icedCoinMesh) { AddOnce(_iceCovers, icedCoinMesh); }

void CoinSlot::RemoveIceFromList(IcedCoinMesh* icedCoinMesh) { std::erase(_iceCovers, icedCoinMesh); }

void CoinSlot::DecreaseCounter() {
    auto covers = _iceCovers;  // a broken cover leaves the list
    for (const auto& cover : covers) {
        if (cover) cover->DecreaseMergeCounter();
        OnSlotSave();
    }
}

void CoinSlot::AddBombToList(BombController* bomb) { AddOnce(_bombs, bomb); }

void CoinSlot::RemoveBombFromList(BombController* bomb) { std::erase(_bombs, bomb); }

// This is the bomb that was added last, which need not be the highest one in the stack.
BombController* CoinSlot::GetLastBomb() const { return _bombs.empty() ? nullptr : _bombs.back().Get(); }

// The event names no slot, so each enabled slot reacts to each transfer, not just the two that
// took part.
void CoinSlot::OnTransferCountBombs() {
    // The move first carries its own bomb over to the slot that it went to.
    CallLater(Time::Delta(), [this] {
        // Unless bombs are set to count everywhere, they count only in slots with bombed coins on
        // top; buried ones wait.
        if (!GlobalVariables::AlwaysActiveBombCoins) {
            auto group = GetLastOrderCoinBundle();
            if (!group || group->empty() || group->front()->GetCoinUsageType() != CoinUsageType::BombedCoin) return;
        }
        CheckBomb();
    });
}

void CoinSlot::CheckBomb() {
    if (_bombs.empty()) return;
    auto bombs = _bombs;  // one that goes off leaves the list
    for (const auto& bomb : bombs) {
        // A bomb that went off earlier in this loop may have taken this one with it.
        if (!bomb) continue;
        bomb->DecreaseRemainingMoveCount();
        // With 2 moves left, this transfer leaves 1, and the next one brings 0 and sends the bomb
        // off.
        if (bomb->GetRemainingMoveCount() == 0)
            Raise(EventTypes::BOMB_MOVE_TO_TARGET,
                  BombCoinMoveToTargetEventParameters{bomb, this, bomb->AttachedCoins});
    }
    OnSlotSave();
}

void CoinSlot::OnCoinsExploded(const BombExplodedEventParameters& parameters) {
    // Each slot hears of each explosion, but only the one that was hit closes its gaps, and only
    // after a delay of 1.
    if (parameters.ExplodedSlot == this) CallLater(1, [this] { SlideAllCoinsToBack(); });
}

// Merging

bool CoinSlot::IsMergeableSlot() {
    // While a merge runs, the slot is not mergeable, whatever lies on it.
    if (_isMerging) return IsMergeable = false;
    MergeTest result = TestMerge(Faces(slots), HasWoodenCovers());
    // Here the field IsMergeable and the particles keep their state although the answer is no, so
    // the result and the field can differ.
    if (result == MergeTest::Unchanged) return false;
    IsMergeable = result == MergeTest::Yes;
    if (IsMergeable) {
        PlayMergeableParticle();
        if (!IsRentable()) Raise(EventTypes::MERGEABLE_SLOT, MergeableSlotEventParameters{SlotIndex});
    } else {
        StopMergeableParticle();
    }
    return IsMergeable;
}

// Starts the merge that fits the game mode; its steps run on after this returns. The flag goes to
// the sequence and is not set here. While it is set, further calls do nothing.
void CoinSlot::Merge(float rewardCoinAmountForMerge, bool IsCombo) {
    if (_isMerging) return;
    if (GameStateManager::Instance()->CheckGameState(GameStates::CHALLENGE_MODE))
        StartSteps(MergeSequenceForChallenge(*this, _isMerging));
    else
        StartSteps(MergeSequence(*this, _isMerging, rewardCoinAmountForMerge, IsCombo));
    StopMergeableParticle();
}

void CoinSlot::DestroyAllAttachedCoins() {
    for (const auto& point : slots) point->DestroyCoinForMerge();
}

void CoinSlot::DestroyCoinsWithoutReference() {
    for (const auto& point : slots) point->DestroyCoinsWithoutReference();
}

// The decorator is optional; a slot without one merges just the same, only without the effect.
void CoinSlot::PlayMergeableParticle() {
    if (decorator) decorator->OnPlayMergeableParticle();
}

void CoinSlot::StopMergeableParticle() {
    if (decorator) decorator->OnStopMergeableParticle();
}

}  // namespace game
