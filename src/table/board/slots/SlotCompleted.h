#pragma once

#include "table/board/slots/SlotBase.h"

namespace game {

/// What a cleared slot of a challenge level shows. It is never tapped and never saved.
class SlotCompleted : public SlotBase {};

}  // namespace game
