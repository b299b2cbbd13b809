#pragma once

#include <optional>

#include "table/board/SlotRules.h"

namespace game {

/// All that decides whether a lifted group may go onto a slot.
struct MoveQuestion {
    std::optional<CoinFace> source;  ///< lowest coin of the lifted group; none when nothing can be lifted
    int sourceCount = 0;
    bool isTargetEmpty = false;      ///< the target holds no coin at all
    std::optional<CoinFace> target;  ///< lowest coin of the target's top group; none when its top coin is hidden
    int freePlaces = 0;
};

enum class MoveAnswer {
    Accept,
    Refuse,          ///< without any sign
    Fail,            ///< announced as a failed transfer
    FailNoRoom,      ///< announced, with a light haptic
    FailWrongValue,  ///< announced, with a soft impact
};
MoveAnswer JudgeMove(const MoveQuestion& question);

}  // namespace game
