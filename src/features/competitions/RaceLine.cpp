/*
 * Builds a line with a flag and five faces, and moves the faces to the racers' places. AddTo
 * creates the objects once and stores them by racer number, which Show then uses as PlayerId.
 */
#include "features/competitions/RaceLine.h"

#include <algorithm>

#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "features/competitions/RaceManager.h"
#include "kit/pieces/Pieces.h"

namespace game {

namespace {

// The face size is also the least distance between neighbours in Show.
constexpr float kFaceSize = 58, kRankSize = 40;
// The ranks hang below the faces.
constexpr float kFaceHeight = 9;

}  // namespace

RaceLine& RaceLine::AddTo(GameObject& parent, const kit::Place& place) {
    using namespace kit;
    GameObject& line = AddBox(parent, "Line", HollowShape(), place).Object();
    auto& racers = line.Add<RaceLine>();
    AddIcon(line, "flag", {.anchor = {1, 0.5f}, .position = {30, 12}, .size = vec2(56)});
    for (int i = 0; i < PlayersDataCreator::kRacers; ++i) {
        const bool isPlayer = i == PlayersDataCreator::kPlayer;
        const vec2 size(isPlayer ? kFaceSize * 1.15f : kFaceSize);
        GameObject& racer =
            AddBox(line, "Racer", RoundShape(isPlayer ? 0xFFC83D : 0x6A4ACB, 4), {.anchor = {0, 0.5f}, .size = size})
                .Object();
        AddIcon(racer, kFaces[i], {.size = size * 0.78f});
        Image& sign = AddBox(racer, "Rank", RoundShape(0xFF7A2E, 3), {.anchor = {0.5f, 0}, .size = vec2(kRankSize)});
        racers._racers[i] = &racer;
        racers._ranks[i] = &AddLabel(sign.Object(), "Text", "", 32, {.position = {0, 1}, .size = vec2(kRankSize)});
    }
    return racers;
}

void RaceLine::Show(const std::vector<RaceCurrentData>& players, float seconds) {
    // Close ones would hide one another.
    const float length = Rect().Size().x, distance = kFaceSize;
    std::vector<RaceCurrentData> ranking = players;
    std::ranges::sort(ranking, {}, &RaceCurrentData::Order);
    // Places are given from the leader back. With a length of 400 and five racers, start falls
    // from 232 for the first to 0 for the last, so there is room for those behind. Two racers who
    // would both stand at 300 get 300 and 242. The extra distance in room lets the leader go up to
    // the full length.
    float room = length + distance, start = distance * static_cast<float>(ranking.size());
    for (const RaceCurrentData& racer : ranking) {
        // Whoever is last still stands on the line.
        start -= distance;
        const float place = std::max(RaceManager::GetModifiedSliderValue(racer.SliderValue) * length, start);
        room = std::min(place, room - distance);
        GameObject& face = *_racers[racer.PlayerId];
        // Standings can change during a walk, and two moves would pull at the same face.
        Tween::KillOf(face);
        Tween::AnchoredMoveTo(face.Rect(), {room, kFaceHeight}, seconds);
        _ranks[racer.PlayerId]->SetText(std::to_string(racer.Order));
    }
}

}  // namespace game
