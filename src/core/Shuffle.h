#pragma once

#include <utility>

#include "engine/Random.h"

namespace game {

struct Shuffle {
    /// Exchanges the first element with a random other one, `shuffleAccuracy` times.
    template <class List>
    static void ShuffleList(List& list, int shuffleAccuracy) {
        if (list.size() < 2) return;
        for (int i = 0; i < shuffleAccuracy; ++i)
            std::swap(list[0], list[engine::Random::Range(1, static_cast<int>(list.size()))]);
    }
};

}  // namespace game
