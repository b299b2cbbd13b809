#pragma once

#include <optional>
#include <string>
#include <vector>

#include "core/Engine.h"
#include "table/levels/CheckPointInfo.h"

namespace game {

struct LevelUpPointData {
    bool IsRealCheckPoint = false;
    int PointNumber = 0;
    FIELDS(IsRealCheckPoint, PointNumber)
};

struct LevelUpPoints {
    int CoinNumber = 0;
    std::vector<LevelUpPointData> PointsList;
    FIELDS(CoinNumber, PointsList)
};

struct LevelUpPointsWrapper {
    std::vector<LevelUpPoints> LevelUpPointsList;
    FIELDS(LevelUpPointsList)
};

/// The checkpoint list of one balance bucket.
class LevelUpActivationSCO {
public:
    std::vector<LevelUpPoints> LevelUpPointsList;

    /// Builds the flat lists from the authored one; later calls keep them for the rest of the run.
    void Execute();
    std::optional<CheckPointInfo> GetLevelUpPoint(int index) const;
    std::optional<CheckPointInfo> GetRealLevelUpPoint(int index) const;
    const std::vector<CheckPointInfo>& GetFlatList() const { return _flatList; }
    const std::vector<CheckPointInfo>& GetFlatListRealPoints() const { return _realList; }
    /// The entry of a stage counted from 1; none below that.
    std::optional<CheckPointInfo> GetSpesificStageItem(int stage) const;
    /// The real stage that passing this checkpoint leads to; 1 for one that is no real checkpoint.
    int GetRealCheckPointNumberWithSubCheckPointData(const CheckPointInfo& checkPoint) const;

    int LoopStartPointForStagesIndex = -1;
    int LoopStartPointForRealStagesIndex = -1;

private:
    std::vector<CheckPointInfo> _flatList;
    std::vector<CheckPointInfo> _realList;
};

}  // namespace game
