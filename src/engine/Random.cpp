/*
 * Draws numbers from a 64-bit Mersenne Twister kept in the current world's state, so ids,
 * percentages and ranges all move the same sequence on.
 */
#include "engine/Random.h"

#include "engine/WorldState.h"

namespace engine {

namespace {

std::mt19937_64& Source() { return World::Current().State().chance; }

}  // namespace

void Random::Seed(uint64_t seed) { Source().seed(seed); }

int Random::Range(int low, int high) {
    if (high <= low) return low;
    // Subtracted in 64 bits, as the distance between two far bounds can exceed an int.
    auto span = static_cast<uint64_t>(static_cast<int64_t>(high) - low);
    return static_cast<int>(low + static_cast<int64_t>(Source()() % span));
}

float Random::Range(float low, float high) {
    // Keeps the top 53 bits, which a double holds exactly.
    return low + (high - low) *
                     static_cast<float>(static_cast<double>(Source()() >> 11) / static_cast<double>((1ull << 53) - 1));
}

bool Random::Percent(float percentage) { return percentage >= static_cast<float>(Range(0, 101)); }

std::string Random::Guid() {
    static constexpr std::string_view pattern = "xxxxxxxx-xxxx-4xxx-8xxx-xxxxxxxxxxxx";
    std::string id(pattern);
    for (char& c : id)
        if (c == 'x') c = "0123456789abcdef"[Range(0, 16)];
    return id;
}

}  // namespace engine
