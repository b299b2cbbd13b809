/*
 * Plays whole tables without graphics, on the game's own balance files and rule functions.
 * PlayTable sets up a table and then merges when it can, otherwise moves, otherwise deals, until
 * the target is reached or no deal is possible. Merging drives the rest: new values, thawing ice,
 * breaking covers, checkpoints and opened slots. Money, stage and opened values carry over, so one
 * Game has to play its tables in order.
 */
#include "bot/Game.h"

#include <algorithm>
#include <cmath>
#include <fstream>

#include "bot/Strategy.h"
#include "engine/AssetPaths.h"
#include "engine/Random.h"
#include "engine/RecordJson.h"
#include "table/board/SlotController.h"
#include "table/board/coins/GameDataContainer.h"
#include "table/levels/CheckRemoteLevelData.h"
#include "table/levels/DealRules.h"
#include "table/levels/LevelUpCalculations.h"

namespace bot {

using engine::Random;
using game::CoinUsageType;
using game::SlotType;

namespace {

constexpr int kStartMoney = 300;
constexpr int kRewardOfCheckpoint = 10;
constexpr int kLeastSpecialStage = 2;

engine::Json ReadAsset(const std::string& name) {
    std::ifstream file(std::string(ASSETS_DIR) + "/" + name + ".json");
    return engine::Json::parse(file);
}

template <class List>
void ReadBucket(const std::string& name, int bucket, List& list) {
    // A balance file is keyed by the bucket number as text, so bucket 2 reads the entry "2".
    engine::ReadJson(ReadAsset("balances/" + name).at(std::to_string(bucket)), list);
}

}  // namespace

Content::Content(int bucket) {
    engine::ReadJson(ReadAsset("tables"), tables);
    ReadBucket("CheckPoints", bucket, checkpoints.LevelUpPointsList);
    ReadBucket("OpenSlots", bucket, openSlots.OpenSlotData);
    ReadBucket("HiddenCoins", bucket, hidden);
    ReadBucket("RainbowCoins", bucket, rainbow);
    ReadBucket("StickedCoins", bucket, sticked);
    ReadBucket("IcedCoins", bucket, iced);
    ReadBucket("ElementLimiter", bucket, limiter);
    checkpoints.Execute();
}

Game::Game(const Content& content) : _content(content), _money(kStartMoney) {}

void Game::BeginTable() {
    ++_table;
    const auto& tables = _content.tables.TableDatas;
    auto definition = std::ranges::find(tables, _table, &game::TableRemoteData::TableIndex);
    // A table without a definition of its own uses the one with index 0.
    if (definition == tables.end()) definition = std::ranges::find(tables, 0, &game::TableRemoteData::TableIndex);
    // Copied first, because the next line replaces _level and later tables need the opened values
    // back.
    auto coins = _level.CoinInfos;
    _level = game::CheckRemoteLevelData::CreateLevelClass(*definition);
    _level.CurrentTableIndex = _table;
    // Later tables are defined relative to the last target. If that was 12, a coin of 3 becomes 15
    // and a target of 8 becomes 20.
    const int shift = _table == 1 ? 0 : _lastTarget;
    if (_table > 1) _level.CoinInfos = coins;
    _level.LastOpenedCoinNumber = shift;
    for (auto& target : _level.TargetList) target.targetNumberValue += shift;

    _board.slots.assign(_level.CurrentTableSlotCount, {});
    _types.clear();
    _covers.clear();
    _iceCounters.clear();
    Values values;
    for (int i = 0; i < _level.CurrentTableSlotCount; ++i) FillSlot(i, shift, values);
    // Needs the lowest and highest values of all slots, so it follows the whole loop. OpenSlots
    // comes last because it reads the prices and stages set in between.
    RecordCoins(values);
    ReadSlotPrices();
    _result = {};
    OpenSlots();
}

void Game::FillSlot(int index, int shift, Values& values) {
    const game::SlotVirtual& source = _level.Slots[index];
    Slot& slot = _board.slots[index];
    _types.push_back(source.slotType);
    slot.isOpen = source.slotType == SlotType::SlotOpened;
    std::map<std::string, int> groups;
    std::size_t nextIce = 0;
    for (std::size_t j = 0; j < source.PlacedCoinIndexes.size(); ++j) {
        const CoinUsageType kind = source.CoinUsageTypes[j];
        int value = source.PlacedCoinIndexes[j];
        // Rainbow coins have no number of their own, so they are neither shifted nor counted in
        // the range.
        if (kind != CoinUsageType::Rainbow) {
            value += shift;
            values.smallest = std::min(values.smallest, value);
            values.highest = std::max(values.highest, value);
        }
        int group = 0;
        if (source.GUIDList[j] != "Null") {
            auto [found, isNew] = groups.try_emplace(source.GUIDList[j], 0);
            if (isNew) {
                found->second = ++_lastGroup;
                // The source lists one counter for each ice group, so nextIce moves on only when a
                // new group begins.
                if (kind == CoinUsageType::IcedCoin) _iceCounters[_lastGroup] = source.IcedCoinMoveCounts[nextIce++];
            }
            group = found->second;
        }
        slot.Push({static_cast<int16_t>(value), static_cast<int16_t>(group), kind});
    }
    for (const auto& wood : source.SlotWoodList) {
        _covers.push_back({index, wood.WoodPlacesCount, wood.DamageCount});
        // The cover takes these places away until MergeAll breaks it and gives them back.
        slot.places = static_cast<int8_t>(slot.places - wood.WoodPlacesCount);
    }
}

void Game::RecordCoins(const Values& values) {
    // Values below the lowest coin on the table count as retired: with a lowest value of 6, these
    // are 0 to 5.
    if (_table > 1)
        for (int value = 0; value < std::min<int>(values.smallest, _level.GetCoinInfosCount()); ++value) {
            _level.CoinInfos[value].HasClosed = true;
            ++_level.ClosedCoinCount;
        }
    if (_table == 1) _level.CoinInfos.clear();
    // Opens the values up to the highest, including those not on the board, so that a value is
    // also its index in CoinInfos. LastOpenedCoinNumber is one above the value: a highest value of
    // 5 makes it at least 6.
    for (int value = _level.GetCoinInfosCount(); value <= values.highest; ++value) {
        _level.CoinInfos.push_back({value, true, false});
        _level.LastOpenedCoinNumber = std::max(_level.LastOpenedCoinNumber, value + 1);
    }
}

void Game::ReadSlotPrices() {
    const auto& openSlots = _content.openSlots;
    // A slot without a row keeps stage 0, which OpenSlots reads as never free, and the price of
    // 500.
    _unlockStages.assign(_board.slots.size(), 0);
    _prices.assign(_board.slots.size(), 500);
    const auto& rows = *openSlots.GetSlotDataListByTable(std::min(_table, 5));
    const auto& before = *openSlots.GetSlotDataListByTable(4);
    int offset = 0;
    // Tables from 5 on share one set of rows, moved up by a span for each further table. If table
    // 4 ends at 20 and the two rows used here have 9 and 3, the span is 7 and table 7 gets 20 + 2
    // * 7 = 34.
    if (_table >= 5)
        offset = before.back().CheckPointNumber +
                 (_table - 5) * (rows[before.size() - 1].CheckPointNumber - rows.front().CheckPointNumber + 1);
    for (const auto& row : rows) {
        _unlockStages[row.SlotNumber - 1] = row.CheckPointNumber + offset;
        _prices[row.SlotNumber - 1] = row.SlotPrice;
    }
}

TableResult Game::PlayTable() {
    BeginTable();
    int movesSinceDeal = 0;
    while (!_result.isFinished) {
        if (_board.CanMerge()) {
            MergeAll();
            continue;
        }
        // After too many moves without a deal no further move is sought, so coins cannot be pushed
        // to and fro for ever.
        auto move = movesSinceDeal < kMostMovesBetweenDeals ? ChooseMove(_board) : std::nullopt;
        if (move) {
            _board.Play(*move);
            ++_result.moves;
            ++movesSinceDeal;
        } else if (Deal()) {
            movesSinceDeal = 0;
        } else {
            // With neither a move nor a deal left the table is lost, and isFinished stays false.
            break;
        }
    }
    _result.reachedNumber = _level.LastOpenedCoinNumber;
    // Becomes the shift of the next table, even if this one was not finished.
    _lastTarget = _level.TargetList.back().targetNumberValue;
    _result.openedSlots = static_cast<int>(std::ranges::count(_types, SlotType::SlotOpened));
    if (_result.isFinished) _money += static_cast<int>(_level.LevelEndMinReward);
    return _result;
}

// The values come out in rising order, so callers take front() as the lowest one still in play.
std::vector<int> Game::LiveValues() const {
    std::vector<int> live;
    for (const auto& coin : _level.CoinInfos)
        if (coin.HasOpened && !coin.HasClosed) live.push_back(coin.coinIndex);
    return live;
}

void Game::AddCoins(Slot& slot, int value, CoinUsageType kind, int count) {
    // Special coins added together share a new group, which keeps them apart from others of the
    // same value. Plain and rainbow coins stay in group 0.
    int group = kind == CoinUsageType::InGameCoin || kind == CoinUsageType::Rainbow ? 0 : ++_lastGroup;
    for (count = std::min(count, slot.Free()); count > 0; --count)
        slot.Push({static_cast<int16_t>(value), static_cast<int16_t>(group), kind});
}

int Game::CountSpecialGroups() const {
    int groups = 0;
    for (const Slot& slot : _board.slots)
        for (int i = 0; i < slot.count; ++i)
            groups += slot.coins[i].kind != CoinUsageType::InGameCoin && (i == 0 || slot.coins[i] != slot.coins[i - 1]);
    return groups;
}

bool Game::Deal() {
    std::vector<int> free;
    for (std::size_t i = 0; i < _board.slots.size(); ++i)
        if (_board.slots[i].Free() > 0) free.push_back(static_cast<int>(i));
    // Also guards the shuffle, where size() - 1 would wrap round to a huge number for an empty
    // list.
    if (free.empty()) return false;
    for (std::size_t i = free.size() - 1; i > 0; --i)
        std::swap(free[i], free[Random::Range(0, static_cast<int>(i) + 1)]);

    // Stages count from 1, and those past the end use the last row: with 5 rows, stage 8 reads the
    // fifth.
    auto row = [this](const auto& rows) { return rows[std::min<std::size_t>(_stage, rows.size()) - 1]; };
    _canDealSpecials = Random::Percent(60);
    // Drawn once for the whole deal, so all its slots share the same luck for a kind.
    _specialWins[0] = Random::Percent(row(_content.iced).PercentageOfCoinDeal);
    _specialWins[1] = Random::Percent(row(_content.sticked).PercentageOfCoinDeal);
    _specialWins[2] = Random::Percent(row(_content.hidden).PercentageOfCoinDeal);
    _specialWins[3] = Random::Percent(row(_content.rainbow).PercentageOfCoinDeal);
    std::fill_n(_specialTries, 4, 0);
    // The list has been shuffled, so taking the first ones deals into random slots.
    const int dealt = game::CountDealtSlots(static_cast<int>(free.size()), false);
    for (int order = 0; order < dealt; ++order) DealInto(_board.slots[free[order]], order);
    ++_result.deals;
    return true;
}

void Game::DealInto(Slot& slot, int order) {
    auto range = game::FindDealRange(_level, slot.Free(), false);
    int count = Random::Range(range.lowest, range.highest + 1);
    // Plain coins follow only if no special group was placed.
    if (_canDealSpecials && _stage >= kLeastSpecialStage && DealSpecial(slot, order, count)) return;
    int value = game::ChooseDealValue(_level, LiveValues(), order);
    AddCoins(slot, value, CoinUsageType::InGameCoin, game::CapDealCount(_level, value, count, false));
}

bool Game::DealSpecial(Slot& slot, int order, int count) {
    auto row = [this](const auto& rows) { return rows[std::min<std::size_t>(_stage, rows.size()) - 1]; };
    // Gives the size of the group to place, or 0 for none. A try is used up once the limits and
    // the room allow it, even if the draw was lost. A count of 1 with a smallest size of 2 is
    // raised to 2.
    auto tries = [&](int kind, const auto& balance, int smallest, auto hasRoom) {
        if (CountSpecialGroups() >= row(_content.limiter).MaxElementGroupCountByDeal ||
            balance.PercentageOfCoinDeal == 0)
            return 0;
        int size = engine::Clamp(count, smallest, balance.MaxCoinCountInOneGroupByDeal);
        if (_specialTries[kind] >= balance.MaxCoinGroupCountByDeal || !hasRoom(size)) return 0;
        ++_specialTries[kind];
        return _specialWins[kind] ? size : 0;
    };
    const int free = slot.Free();
    const auto live = LiveValues();
    const int value = game::ChooseDealValue(_level, live, order);
    // The kinds are tried in a fixed order and the first to give a size wins. Iced coins may take
    // two thirds of the room, so 6 free places hold at most 4.
    if (int size = tries(0, row(_content.iced), 2, [&](int n) { return 3 * n <= 2 * free; })) {
        size = game::CapDealCount(_level, value, size, false);
        AddCoins(slot, value, CoinUsageType::IcedCoin, size);
        // _lastGroup is the group that AddCoins has just handed out, so no other coins may be
        // added in between.
        _iceCounters[_lastGroup] = Random::Range(3, row(_content.iced).MaxIceCounter + 1);
    } else if ((size = tries(1, row(_content.sticked), 2, [&](int n) { return n <= free; }))) {
        AddCoins(slot, value, CoinUsageType::StickedCoin, game::CapDealCount(_level, value, size, false));
    } else if ((size = tries(2, row(_content.hidden), 0, [&](int n) { return 3 * n <= 2 * free; }))) {
        AddCoins(slot, game::ChooseDealValue(_level, live, Random::Range(0, _level.LastOpenedCoinNumber - 3)),
                 CoinUsageType::HiddenCoin, size);
        // Hidden coins need a cover. Their room rule leaves at least one place: 3 free places
        // allow 2 hidden coins, and AddCoins then cuts a cover of two down to one.
        int covering = game::ChooseDealValue(_level, live, Random::Range(1, _level.LastOpenedCoinNumber - 3));
        AddCoins(slot, covering, CoinUsageType::InGameCoin, Random::Range(1, 3));
    } else if ((size = tries(3, row(_content.rainbow), 1, [&](int n) { return n < free; }))) {
        // The value -1 stands for no number; at least one place above stays free.
        AddCoins(slot, -1, CoinUsageType::Rainbow, size);
    } else {
        return false;
    }
    return true;
}

void Game::MergeAll() {
    for (std::size_t i = 0; i < _board.slots.size(); ++i) {
        if (!_board.slots[i].CanMerge()) continue;
        // CanMerge has made sure that all the values are equal, so the lowest coin speaks for the
        // slot: ten 4s become 5s.
        int value = _board.slots[i].coins[0].value + 1;
        _board.slots[i].count = 0;
        if (++_result.merges == 1) _result.movesToFirstMerge = _result.moves;
        // Has to be read before OpenValue, which adds the value to the list. The lookup of
        // CoinInfos[value] below in turn relies on that entry.
        const bool isNew = value >= _level.GetCoinInfosCount();
        if (isNew) OpenValue(value);
        const bool isRetired = _level.CoinInfos[value].HasClosed;
        // A retired value must not come back, so the lowest live one takes its place. It is given
        // as one coin, like a new value, while other merges give two.
        if (isRetired) value = LiveValues().front();
        AddCoins(_board.slots[i], value, CoinUsageType::InGameCoin, isNew || isRetired ? 1 : 2);

        for (auto ice = _iceCounters.begin(); ice != _iceCounters.end();) {
            // Each merge lowers every ice counter by one. At 0 the coins of that group become
            // plain, keeping their value.
            if (--ice->second > 0) {
                ++ice;
                continue;
            }
            for (Slot& slot : _board.slots)
                for (Coin& coin : slot.coins)
                    if (coin.group == ice->first) coin = {coin.value};
            ice = _iceCounters.erase(ice);
        }
        // Only the last cover in the list takes damage, so covers break one after another.
        if (!_covers.empty() && --_covers.back().damage <= 0) {
            Slot& slot = _board.slots[_covers.back().slot];
            slot.places = static_cast<int8_t>(slot.places + _covers.back().places);
            _covers.pop_back();
        }
        CountCheckpoints();
        if (_level.LastOpenedCoinNumber >= _level.TargetList.back().targetNumberValue) _result.isFinished = true;
    }
}

void Game::OpenValue(int value) {
    _level.CoinInfos.push_back({value, true, false});
    _level.LastOpenedCoinNumber = value + 1;
    // Opening a value can retire the lowest live one. The closed count goes into this decision, so
    // it must rise with each retirement.
    if (!game::RetiresValue(value + 1, {_level.StartDeleteCoinAfterLevelX, _level.DeleteCoinEveryXLevel,
                                        _level.ClosedCoinCount, _table}))
        return;
    int retired = LiveValues().front();
    _level.CoinInfos[retired].HasClosed = true;
    ++_level.ClosedCoinCount;
    RemoveValue(retired);
}

void Game::RemoveValue(int value) {
    for (Slot& slot : _board.slots) {
        auto end = std::remove_if(slot.coins.begin(), slot.coins.begin() + slot.count,
                                  [value](const Coin& coin) { return coin.value == value; });
        // The remaining coins keep their order: 2, 5, 2, 6 without the 2s is 5, 6. That can leave
        // a hidden coin on top, hence the Reveal.
        slot.count = static_cast<int8_t>(end - slot.coins.begin());
        _board.Reveal(slot);
    }
}

// Passes every checkpoint already reached. One with CoinNumber 8 and PointNumber 5 needs five
// plain coins of value 7 on the board, or a higher number opened.
void Game::CountCheckpoints() {
    int number = _level.LastOpenedCoinNumber;
    int coins = 0;
    for (const Slot& slot : _board.slots)
        for (int i = 0; i < slot.count; ++i)
            coins += slot.coins[i].value == number - 1 && slot.coins[i].kind == CoinUsageType::InGameCoin;
    while (auto next = _content.checkpoints.GetLevelUpPoint(_stage - 1)) {
        if (next->CoinNumber > number || (next->CoinNumber == number && coins < next->PointNumber)) break;
        ++_stage;
        // Each checkpoint raises _stage, which picks the balance rows, but only real ones pay
        // money and raise _realStage, which opens slots.
        if (!next->IsRealCheckPoint) continue;
        ++_realStage;
        _money += kRewardOfCheckpoint;
    }
    OpenSlots();
}

// Opens locked slots in order, free of charge once their stage is reached, otherwise for money.
void Game::OpenSlots() {
    for (std::size_t i = 0; i < _types.size(); ++i) {
        if (_types[i] != SlotType::SlotLocked) continue;
        const bool isFree = _unlockStages[i] != 0 && _realStage >= _unlockStages[i];
        const int ahead = _unlockStages[i] - _realStage;
        // Buying early costs more: at a price of 500 and stage 12, real stage 7 is 5 ahead and
        // pays 1000.
        const int price = _prices[i] * (ahead <= 4 ? 1 : ahead <= 6 ? 2 : 3);
        // Stops instead of skipping, so money is saved for this slot before any later one is
        // looked at.
        if (!isFree && _money < price) return;
        if (!isFree) {
            _money -= price;
            ++_result.boughtSlots;
        }
        _types[i] = SlotType::SlotOpened;
        _board.slots[i].isOpen = true;
        auto next = game::FindNextSlot(_types, static_cast<int>(i));
        // Opening a slot can make another one locked, and if that lies further on, this same loop
        // may open it too.
        if (next.change != game::NextSlot::Change::None) _types[next.index] = SlotType::SlotLocked;
    }
}

}  // namespace bot
