#pragma once

#include <string>
#include <vector>

#include "core/Engine.h"
#include "features/challenge/ChallengeLevelTablePropertiesScriptable.h"

namespace game {

/// All challenge levels, from `assets/challenge/levels.json`. A level's position is its order id everywhere.
class ChallengeLevelsContainer : public Singleton<ChallengeLevelsContainer> {
public:
    using Level = ChallengeLevelTablePropertiesScriptable;

    std::vector<Level> easyToHardChallengeLevels;

    /// None past the end.
    const Level* GetLevelByOrderIndex(int index) const;
    const Level& GetLevelByGivenOrderID(int orderID) const {
        return easyToHardChallengeLevels.at(static_cast<std::size_t>(orderID));
    }
    /// -1 for a level of somewhere else.
    int GetLevelOrderIndexByGivenLevel(const Level* level) const;
    int GetLevelCount() const { return static_cast<int>(easyToHardChallengeLevels.size()); }
    const std::vector<Level>& GetSelectedList() const { return easyToHardChallengeLevels; }

    void OnCreated() override { easyToHardChallengeLevels = ReadLevels(); }

    /// Throws, with the level's position, on one that can't be played.
    static std::vector<Level> ReadLevels();
    static std::vector<Level> ReadLevels(const std::string& json);
};

}  // namespace game
