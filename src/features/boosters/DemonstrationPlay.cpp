/*
 * Reads the authored demonstrations on the first request, checks that each move names a piece of
 * its own play, and hands out references into that static map.
 */
#include "features/boosters/DemonstrationPlay.h"

#include <algorithm>
#include <map>

#include "core/Authored.h"

namespace game {

namespace {

using Plays = std::map<BoosterTypes, DemonstrationPlay>;

void Check(const Plays& plays) {
    for (const auto& [type, play] : plays)
        for (const auto& step : play.Steps)
            for (const DemonstrationMove& move : step)
                Demand(std::ranges::find(play.Pieces, move.Piece, &DemonstrationPiece::Name) != play.Pieces.end(),
                       std::string(engine::EnumName(type)) + " has no piece " + move.Piece);
}

}  // namespace

const DemonstrationPlay& DemonstrationPlay::Of(BoosterTypes type) {
    // Initialised once; if reading or checking throws, the next call tries again.
    static const auto plays = ReadAuthored<Plays>("boosters/demonstrations.json", Check);
    return plays.at(type);
}

}  // namespace game
