#pragma once

#include <array>

#include "features/tutorial/InGameElementsTutorialBase.h"

namespace game {

/// Two merges, each of which melts some of the ice.
class IcedCoin_Tutorial : public Singleton<IcedCoin_Tutorial, InGameElementsTutorialBase> {
public:
    IcedCoin_Tutorial() : Singleton("IcedCoin_Tutorial") {}

    /// The coins that merge, and what becomes of them.
    struct Side {
        std::vector<Ref<GameObject>> coins;
        Ref<GameObject> mergeCoin;
    };

    std::array<Ref<GameObject>, 3> _icedCoinVariations;
    Ref<GameObject> _mergeButton;
    std::array<Ref<GameObject>, 2> _coinGroups;
    std::vector<vec2> _coinGroup1MovePositions;
    Side _rightSlot, _leftSlot;

protected:
    StepSequence StartAnimation() override;

private:
    /// Lifts a group to the first place and lets it land at the second, where the hand then is.
    StepSequence MoveGroup(int group, int firstPlace, int handPlace);
    StepSequence MergeAndMelt(Side side, int look);
};

}  // namespace game
