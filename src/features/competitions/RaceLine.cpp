#include "features/competitions/RaceLine.h"

#include <algorithm>

#include "engine/ui/Image.h"
#include "features/competitions/RaceManager.h"
#include "kit/pieces/Pieces.h"

namespace game {

RaceLine& RaceLine::AddTo(GameObject& parent, const kit::Place& place) {
    using namespace kit;
    GameObject& line = AddBox(parent, "Line", HollowShape(), place).Object();
    auto& racers = line.Add<RaceLine>();
    AddIcon(line, "flag", {.anchor = {1, 0.5f}, .position = {30, 12}, .size = vec2(56)});
    for (int i = 0; i < PlayersDataCreator::kRacers; ++i) {
        const bool isPlayer = i == PlayersDataCreator::kPlayer;
        const vec2 size(isPlayer ? 70 : 54);
        GameObject& racer =
            AddBox(line, "Racer", RoundShape(isPlayer ? 0xFFC83D : 0x6A4ACB, 4), {.anchor = {0, 0.5f}, .size = size})
                .Object();
        AddIcon(racer, kFaces[i], {.size = size * 0.78f});
        racers._racers[i] = &racer;
    }
    return racers;
}

void RaceLine::Show(const std::vector<RaceCurrentData>& players, float seconds) {
    std::vector<RaceCurrentData> drawn = players;
    std::ranges::sort(drawn, std::greater(), [](const RaceCurrentData& racer) {
        return racer.PlayerId == PlayersDataCreator::kPlayer ? 0 : racer.Order;
    });
    for (const RaceCurrentData& racer : drawn) {
        GameObject& face = *_racers[racer.PlayerId];
        face.SetSiblingIndex(Object().Children().size() - 1);
        const float share = std::min(RaceManager::GetModifiedSliderValue(racer.SliderValue), 1.0f);
        Tween::KillOf(face);
        Tween::AnchoredMoveTo(face.Rect(), {share * Rect().SizeDelta().x, 0}, seconds);
    }
}

}  // namespace game
