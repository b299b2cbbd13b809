#include "features/competitions/RaceLine.h"

#include <algorithm>

#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "features/competitions/RaceManager.h"
#include "kit/pieces/Pieces.h"

namespace game {

RaceLine& RaceLine::AddTo(GameObject& parent, const kit::Place& place, float faceSize) {
    using namespace kit;
    GameObject& line = AddBox(parent, "Line", HollowShape(), place).Object();
    auto& racers = line.Add<RaceLine>();
    AddIcon(line, "flag", {.anchor = {1, 0.5f}, .position = {30, 12}, .size = vec2(56)});
    for (int i = 0; i < PlayersDataCreator::kRacers; ++i) {
        const bool isPlayer = i == PlayersDataCreator::kPlayer;
        const vec2 size(isPlayer ? faceSize * 1.3f : faceSize);
        GameObject& racer =
            AddBox(line, "Racer", RoundShape(isPlayer ? 0xFFC83D : 0x6A4ACB, 4), {.anchor = {0, 0.5f}, .size = size})
                .Object();
        AddIcon(racer, kFaces[i], {.size = size * 0.78f});
        Image& sign =
            AddBox(racer, "Rank", RoundShape(0xFF7A2E, 3), {.anchor = {0.5f, 0}, .size = vec2(faceSize * 0.62f)});
        racers._racers[i] = &racer;
        racers._ranks[i] =
            &AddLabel(sign.Object(), "Text", "", faceSize * 0.46f, {.position = {0, 1}, .size = vec2(faceSize * 0.6f)});
    }
    return racers;
}

void RaceLine::Show(const std::vector<RaceCurrentData>& players, float seconds) {
    // Close ones would hide one another.
    const float length = Rect().SizeDelta().x, distance = length / 20;
    std::vector<RaceCurrentData> ranking = players;
    std::ranges::sort(ranking, {}, &RaceCurrentData::Order);
    float room = length + distance;
    for (const RaceCurrentData& racer : ranking) {
        const float place = RaceManager::GetModifiedSliderValue(racer.SliderValue) * length;
        room = std::min(place, room - distance);
        GameObject& face = *_racers[racer.PlayerId];
        Tween::KillOf(face);
        Tween::AnchoredMoveTo(face.Rect(), {room, 0}, seconds);
        _ranks[racer.PlayerId]->SetText(std::to_string(racer.Order));
    }
}

}  // namespace game
