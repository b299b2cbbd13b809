/*
 * Loads the booster demonstrations from one JSON file, checks them and hands them out by booster
 * type. A bad file fails at the first request, not in the middle of a demonstration.
 */
#include "boosters/DemonstrationPlay.h"

#include <algorithm>
#include <map>
#include <stdexcept>

#include "engine/AssetPaths.h"
#include "engine/Files.h"
#include "engine/RecordJson.h"

namespace game {

namespace {

std::map<BoosterTypes, DemonstrationPlay> Load() {
    const std::string path = std::string(ASSETS_DIR) + "/boosters/demonstrations.json";
    const auto text = engine::ReadFile(path);
    if (!text) throw std::runtime_error("missing " + path);
    std::map<BoosterTypes, DemonstrationPlay> plays;
    engine::ReadJson(engine::Json::parse(*text), plays);
    // Each move names its piece, so a misspelt name is caught here, with the file and booster in
    // the message.
    for (const auto& [type, play] : plays)
        for (const auto& step : play.Steps)
            for (const DemonstrationMove& move : step)
                if (std::ranges::find(play.Pieces, move.Piece, &DemonstrationPiece::Name) == play.Pieces.end())
                    throw std::runtime_error(path + ": " + std::string(engine::EnumName(type)) + " has no piece " +
                                             move.Piece);
    return plays;
}

}  // namespace

const DemonstrationPlay& DemonstrationPlay::Of(BoosterTypes type) {
    // Loaded on the first call and then shared. If loading throws, the next call tries again.
    static const auto plays = Load();
    return plays.at(type);
}

}  // namespace game
