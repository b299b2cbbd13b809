#pragma once

#include <memory>
#include <vector>

namespace game {

struct Target;

/// The targets of a table or challenge in their order. Targets are shared with the level record after a table change.
class TargetSystem {
public:
    void SetAllTargets(const std::vector<std::shared_ptr<Target>>& targets);
    void AddTarget(int number);

    const std::vector<std::shared_ptr<Target>>& GetTargets() const { return targets; }
    std::shared_ptr<Target> GetFirstTarget() const { return GetTargetByGivenIndex(0); }
    std::shared_ptr<Target> GetLastTarget() const { return GetTargetByGivenIndex(static_cast<int>(targets.size()) - 1); }
    /// None outside the list.
    std::shared_ptr<Target> GetTargetByGivenIndex(int index) const;
    std::shared_ptr<Target> GetCurrentTarget(int index) const { return GetTargetByGivenIndex(index); }
    /// The neighbours of the level record's current target.
    std::shared_ptr<Target> GetPreviousTarget() const;
    std::shared_ptr<Target> GetNextTarget() const;

    std::vector<std::shared_ptr<Target>> targets;
};

}  // namespace game
