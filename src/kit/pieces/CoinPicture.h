#pragma once

#include "kit/pieces/Pieces.h"

namespace game::kit {

/// A coin among the controls. Its colour and number are the caller's.
struct CoinPicture {
    Image* rim;  ///< holds the other parts
    Image* face;
    Label* number;
};

CoinPicture AddCoinPicture(GameObject& parent, float size);

}  // namespace game::kit
