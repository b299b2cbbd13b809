/*
 * Reads the challenge levels from JSON and refuses a list in which one can't be played or won. One
 * FindFault checks the settings of a level and passes each slot to the other; the first fault
 * comes back as text, and null means none. ReadLevels throws with that text, so a single faulty
 * level stops the whole list. The lookups at the end turn positions into levels and back.
 */
#include "features/challenge/ChallengeLevelsContainer.h"

#include <stdexcept>

#include "core/Authored.h"
#include "table/board/coins/CoinTraits.h"

namespace game {

namespace {

constexpr int kPlaces = 10;

/// Without deals nothing replaces a coin that gets lost.
bool NeedsEveryCoin(const ChallengeLevelsContainer::Level& level) { return !level.DealFeatureActive; }

bool IsPlayable(CoinUsageType kind, bool needsEveryCoin) {
    // Where nothing is dealt, bombs are refused even if their traits allow them in challenges.
    return TraitsOf(kind).playsInChallenges && !(needsEveryCoin && kind == CoinUsageType::BombedCoin);
}

const char* FindFault(const SlotScriptable& slot, bool needsEveryCoin) {
    int coins = 0;
    for (const PlacedCoinsOnSlot& group : slot.PlacedCoinsOnSlot) {
        if (!IsPlayable(group.coinUsageType, needsEveryCoin)) return "has a kind of coin that can't be played here";
        if (group.coinUsageType == CoinUsageType::BombedCoin && group.bombCoinMoveCount < 1)
            return "has a bomb without moves";
        if (group.count < 1 || group.coinIndex < 0) return "has a group without coins";
        // The sum over all groups must fit the places: groups of 6 and 4 coins pass, 6 and 5
        // don't.
        coins += group.count;
    }
    // A slot of another type may be described, but only without coins.
    if (coins > 0 && slot.slotType != SlotType::SlotOpened) return "has coins in a closed slot";
    return coins > kPlaces ? "has a slot with too many coins" : nullptr;
}

const char* FindFault(const ChallengeLevelsContainer::Level& level) {
    if (level.SlotCount != 10 && level.SlotCount != 15) return "needs 10 or 15 slots";
    if (level.SlotInitialValues.size() != static_cast<std::size_t>(level.SlotCount))
        return "must describe each of its slots";
    // Relies on the order of the enum, in which Epic is the highest value allowed.
    if (level.LevelHardnessForVisual == LevelHardnessEnum::None ||
        level.LevelHardnessForVisual > LevelHardnessEnum::Epic)
        return "has a hardness without a name";
    if (!level.ClearTable && !level.TargetFeatureActive) return "can't be won";
    // An active target must be reachable even if the level can also be won by clearing the table.
    if (level.TargetFeatureActive && (!level.MergeFeatureActive || level.TargetList.empty()))
        return "can't reach its target";
    // A limit matters only when its counter is on; without one, MoveLeft and TimeLeft may stay 0.
    if (level.MovementCounter && level.MoveLeft < 1) return "has no moves";
    if (level.TimeCounter && level.TimeLeft < 1) return "has no time";
    for (const SlotScriptable& slot : level.SlotInitialValues)
        if (const char* fault = FindFault(slot, NeedsEveryCoin(level))) return fault;
    return nullptr;
}

}  // namespace

auto ChallengeLevelsContainer::ReadLevels() -> std::vector<Level> {
    return ReadLevels(AuthoredText("challenge/levels.json"));
}

auto ChallengeLevelsContainer::ReadLevels(const std::string& json) -> std::vector<Level> {
    auto levels = engine::FromJson<std::vector<Level>>(Json::parse(json));
    // Positions count from 0, so "challenge level 3 has no moves" means the fourth entry.
    for (std::size_t i = 0; i < levels.size(); ++i)
        if (const char* fault = FindFault(levels[i]))
            throw std::runtime_error("challenge level " + std::to_string(i) + " " + fault);
    return levels;
}

auto ChallengeLevelsContainer::GetLevelByOrderIndex(int index) const -> const Level* {
    // The range is checked before the lookup: with 12 levels, -1 and 12 give null.
    return index >= 0 && index < GetLevelCount() ? &GetLevelByGivenOrderID(index) : nullptr;
}

int ChallengeLevelsContainer::GetLevelOrderIndexByGivenLevel(const Level* level) const {
    // Compares addresses, not contents, so a copy of a level isn't found and gives -1, as null
    // does.
    for (int i = 0; i < GetLevelCount(); ++i)
        if (&GetLevelByGivenOrderID(i) == level) return i;
    return -1;
}

}  // namespace game
