/*
 * Keeps the record of which coin values have been opened and closed, and hands out the surfaces
 * that coins wear. The record lies in the current level's CoinInfos, where a value is its own
 * index; it is live while opened and not closed. Producing a coin goes through GetCoinByEnum,
 * which notes a first opening, advances the player's level and may then retire the lowest live
 * value. A table that starts with higher values gets its records from SetCoinInfosFromScratch. The
 * surfaces are read in OnCreated, which must have run before any look is asked for.
 */
#include "table/board/coins/GameDataContainer.h"

#include <algorithm>

#include "core/Authored.h"
#include "core/CurrentGame.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/GlobalVariables.h"
#include "core/events/GameEvents.h"
#include "core/remote/RemoteConfigData.h"
#include "table/board/SlotController.h"
#include "table/board/TableManager.h"

namespace game {

namespace {

using Player = GetSetPlayerDataValues;

bool IsLive(const CoinInfo& coin) { return coin.HasOpened && !coin.HasClosed; }

// Fills the record up to the value asked for: with three entries, asking for 5 adds 3, 4 and 5 as
// unopened. The value must not be negative. The reference points into a vector, so a later call
// that adds entries can invalidate it.
CoinInfo& RecordOf(int value) {
    auto& coins = Level().CoinInfos;
    while (static_cast<int>(coins.size()) <= value)
        coins.push_back(CoinInfo{static_cast<int>(coins.size()), false, false});
    return coins[value];
}

}  // namespace

// Each closed value pushes the threshold up. With a start of 10, a step of 3 and two values
// closed, it is 10 + 2 × 3 = 16: opening number 15 retires nothing, 16 does. One number per table
// is exempt even past the threshold; on table 2 that is 10 + 18 - 8 = 20.
bool RetiresValue(int openedNumber, const RetirementState& state) {
    if (openedNumber < state.startDeleteCoinAfterLevelX + state.closedCoinCount * state.deleteCoinEveryXLevel)
        return false;
    return openedNumber != state.startDeleteCoinAfterLevelX + 9 * state.tableIndex - 8;
}

// The sign is tested first because RecordOf can't take a negative value; a rainbow coin's -1 so
// counts as not retired.
bool GameDataContainer::IsRetired(int value) const { return value >= 0 && RecordOf(value).HasClosed; }

CoinInfo GameDataContainer::GetCoinByEnum(int value) {
    CoinInfo produced = RecordOf(value);
    // In the returned copy HasOpened means "opened by this very call": true for the first coin of
    // a value, false for later ones, though the record stays opened.
    produced.HasOpened = HasCoinOpenedWhileGetCoin(value);
    if (!produced.HasOpened) return produced;

    // The number counts from 1, so it is set to the value and then raised by one: value 5 gives 6.
    Level().SetLastOpenedCoinNumber(value);
    IncreaseLastOpenedCoinNumber();
    Raise(EventTypes::NEW_COIN_OPENED, NewCoinOpenedEventParameters{value});
    SendStartCompleteAndTargetEvents();
    // Comes after the opening has been recorded and announced, so the new value already counts as
    // live when the lowest is sought.
    if (int retired = GetFirstClosableCoin(value); retired != -1) {
        SetCloseCoin(retired, true);
        Raise(EventTypes::COIN_REMOVED_FROM_GAME, CoinRemovedFromGameEventParameters{retired});
    }
    return produced;
}

bool GameDataContainer::HasCoinOpenedWhileGetCoin(int value) {
    CoinInfo& coin = RecordOf(value);
    // Every table begins with the two lowest values: they count as no opening.
    if (value < 2) {
        coin = CoinInfo{value, true, false};
        return false;
    }
    // Marks the value as opened and reports whether it was unopened before, in one step.
    return !std::exchange(coin.HasOpened, true);
}

int GameDataContainer::GetFirstClosableCoin(int value) const {
    const LevelValuesVirtual& level = Level();
    if (!RetiresValue(value + 1, {level.StartDeleteCoinAfterLevelX, level.DeleteCoinEveryXLevel, level.ClosedCoinCount,
                                  level.CurrentTableIndex}))
        return -1;
    // Records are in order of value, so the first live one is the lowest. -1 stands for nothing to
    // retire.
    const auto lowest = std::ranges::find_if(level.CoinInfos, IsLive);
    return lowest == level.CoinInfos.end() ? -1 : static_cast<int>(lowest - level.CoinInfos.begin());
}

// Call it once per value: the count rises on every call, and the next retirement depends on it.
// The value is marked first, so code that runs during the deletion and the event already finds it
// closed. Without a table in play only the coins' deletion is skipped.
void GameDataContainer::SetCloseCoin(int value, bool deletePhysically) {
    RecordOf(value).HasClosed = true;
    SlotController* slots = TableManager::GetSlotsInPlay();
    if (deletePhysically && slots) slots->DeleteAllGivenCoinTypeEvent(value);
    if (Remote().IngameElementDeal) Raise(EventTypes::CHECK_INGAME_ELEMENTCOUNT);
    ++Level().ClosedCoinCount;
}

void GameDataContainer::SetCoinInfosFromScratch(int maxCoinIndexInTable) {
    LevelValuesVirtual& level = Level();
    // At least values 0 and 1 are recorded, however low the table's coins are.
    const int highest = std::max(maxCoinIndexInTable, 1);
    int next = level.GetCoinInfosCount();
    if (next > highest) {
        // With no records missing, a restart of the first table without checkpoints sets the
        // levels back. From a start level of 10 and an initial number of 5 the player returns to
        // level 14, the fifth in the table.
        if (GlobalVariables::IsRestarted && level.CurrentTableIndex == 1 && !Remote().RestartFromCheckpoint) {
            const int levels = std::max(level.InitialLastOpenedCoinValue - 1, 0);
            Player::SetLevel(Player::GetTableStartLevel() + levels);
            Player::SetLevelInTable(1 + levels);
        }
        return;
    }
    // Starting from nothing with a highest value of 4, this records five opened values, brings the
    // last number to 5 and sends five level starts and four completions.
    for (; next <= highest; ++next) {
        // A lone first record may have been made without being opened or counted; it is made up
        // for here before the second joins it.
        if (level.CoinInfos.size() == 1) {
            level.CoinInfos.front().HasOpened = true;
            if (level.LastOpenedCoinNumber == 0) {
                level.SetLastOpenedCoinNumber(1);
                SendStartCompleteAndTargetEvents();
            }
        }
        level.CoinInfos.push_back(CoinInfo{next, true, false});
        IncreaseLastOpenedCoinNumber();
        SendStartCompleteAndTargetEvents();
    }
    // Remembered for the restart branch above, which works out the level from it.
    level.InitialLastOpenedCoinValue = level.LastOpenedCoinNumber;
}

void GameDataContainer::IncreaseLastOpenedCoinNumber() {
    Level().SetLastOpenedCoinNumber(Level().LastOpenedCoinNumber + 1);
}

// The first number only starts a level; from the second on, the former level is completed first.
// That order matters, as completing raises the level that the start event reports.
void GameDataContainer::SendStartCompleteAndTargetEvents() {
    if (Level().LastOpenedCoinNumber > 1) SendLevelCompleteEvent();
    if (Level().LastOpenedCoinNumber >= 1) SendLevelStartEvent();
}

void GameDataContainer::SendLevelCompleteEvent() {
    // Raised before the level goes up, so the event names the level just finished.
    Raise(EventTypes::LEVEL_COMPLETE, LevelCompleteEventParameters{Player::GetLevel()});
    Player::SetLevel(Player::GetLevel() + 1);
    Player::SetLevelInTable(Player::GetLevelInTable() + 1);
}

void GameDataContainer::SendLevelStartEvent() {
    Raise(EventTypes::LEVEL_START, LevelStartEventParameters{Player::GetLevel()});
}

std::vector<CoinInfo> GameDataContainer::GetNotClosedOpenedCoins() const {
    std::vector<CoinInfo> live;
    std::ranges::copy_if(Level().CoinInfos, std::back_inserter(live), IsLive);
    return live;
}

int GameDataContainer::GetNotClosedOpenedCoinsCount() const {
    // -1 tells missing level data apart from a level with no live coins, which gives 0.
    if (!GlobalVariables::CurrentLevelData) return -1;
    return static_cast<int>(std::ranges::count_if(Level().CoinInfos, IsLive));
}

CoinInfo GameDataContainer::GetNotClosedOpenedFirstCoin() const {
    const auto lowest = std::ranges::find_if(Level().CoinInfos, IsLive);
    // A default CoinInfo stands for "none live".
    return lowest == Level().CoinInfos.end() ? CoinInfo{} : *lowest;
}

// Looks

namespace {

CoinMaterial ReadMaterial(const Json& text) {
    // Drops the leading sign and reads the rest as hexadecimal red, green and blue: "#FF8000"
    // becomes 255, 128, 0 and, after the division, about 1, 0.5, 0 with full alpha. Text that
    // isn't a number throws.
    const int hex = std::stoi(text.get<std::string>().substr(1), nullptr, 16);
    CoinMaterial material;
    material.Color = vec4(hex >> 16 & 255, hex >> 8 & 255, hex & 255, 255) / 255.f;
    material.Gloss = 0.14f;  // the numbers stay readable in the light
    return material;
}

std::vector<CoinMaterial> ReadMaterials(const Json& list) {
    std::vector<CoinMaterial> materials;
    for (const Json& text : list) materials.push_back(ReadMaterial(text));
    return materials;
}

// Repeats the list without end: index 12 in a list of ten gives entry 2. The list must not be
// empty, and a negative index would turn into a huge one, so it has to be clamped beforehand.
template <class List>
const auto& GoingRound(const List& list, int index) {
    return list[static_cast<std::size_t>(index) % list.size()];
}

}  // namespace

void GameDataContainer::OnCreated() {
    const Json looks = Json::parse(AuthoredText("board/coins.json"));
    for (const Json& entry : looks.at("values")) {
        CoinHold2 look;
        // All three surfaces start from one colour; the next lines change only the glow of the
        // opened one and the transparency of the offer.
        look.newCoinMaterial = look.newCoinOpenedMaterial = look.newCoinOfferMaterial = ReadMaterial(entry);
        look.newCoinOpenedMaterial.Emission = 0.25f;
        look.newCoinOfferMaterial.Color.a = 0.7f;
        _coins.push_back(std::move(look));
    }
    _hiddenCoinMaterials = ReadMaterials(looks.at("hidden"));
    _rainbowCoinMaterial = ReadMaterial(looks.at("rainbow"));
    _lockAndKeyMaterials = ReadMaterials(looks.at("locksAndKeys"));
}

const CoinHold2& GameDataContainer::GetCalculatedAndSelectedCoinInfo(int value) const {
    // Negative values, such as a rainbow coin's -1, take the first look.
    return GoingRound(_coins, std::max(value, 0));
}

const CoinMaterial& GameDataContainer::GetHiddenCoinMaterial(int index) const {
    return GoingRound(_hiddenCoinMaterials, index);
}

const CoinMaterial& GameDataContainer::GetRainbowCoinMaterial() const { return _rainbowCoinMaterial; }

// Drawn at random on each call, so a lock and key meant to match must share one result.
const CoinMaterial& GameDataContainer::GetLockAndKeyMaterial() const {
    return _lockAndKeyMaterials[Random::Range(0, static_cast<int>(_lockAndKeyMaterials.size()))];
}

}  // namespace game
