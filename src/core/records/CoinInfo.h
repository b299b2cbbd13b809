#pragma once

#include "engine/Record.h"

namespace game {

/// What the run knows of one coin value. The coin's face shows the value plus one.
struct CoinInfo {
    int coinIndex = 0;
    bool HasOpened = false;  ///< the value has been reached
    bool HasClosed = false;  ///< the value is retired and no longer comes onto the table
    bool test_bool = true;
    FIELDS(coinIndex, HasOpened, HasClosed, test_bool)
};

}  // namespace game
