/*
 * Creates, scores and sorts the participants, and calculates the tournament's end. Scoring leaves
 * the order alone, so Rank has to follow it.
 */
#include "features/competitions/ZazEzuzField.h"

#include <algorithm>

#include "core/Shuffle.h"
#include "features/competitions/AuthoredCurve.h"

namespace game {

// Needs at least 49 names and one curve. All scores start at 0, so the shuffled order alone
// decides the first ranks.
ZazEzuzField ZazEzuzField::Create(const std::vector<std::string>& opponentNames, int curveCount) {
    std::vector<std::string> names = opponentNames;
    Shuffle::ShuffleList(names, 2);
    ZazEzuzField field;
    field.gamerDatas.push_back({1, "You", 0, 0, 0});
    // Each curve gets equally many, one after the other; the first curves share the rest.
    const int evenly = kOpponents / curveCount;
    // With 4 curves, evenly is 12: indices 0 to 11 get curve 1, 12 to 23 curve 2, and the leftover
    // index 48 gets curve 1 again.
    for (int i = 0; i < kOpponents; ++i)
        field.gamerDatas.push_back(
            {0, names[i], 0, 0, (i < evenly * curveCount ? i / evenly : i - evenly * curveCount) + 1});
    Shuffle::ShuffleList(field.gamerDatas, 1);
    for (std::size_t i = 0; i < field.gamerDatas.size(); ++i) field.gamerDatas[i].Rank = static_cast<int>(i) + 1;
    return field;
}

// Points into the list, so after sorting it may refer to somebody else.
ZazEzuzGamerData* ZazEzuzField::Player() {
    auto found = std::ranges::find_if(gamerDatas, &ZazEzuzGamerData::IsPlayer);
    return found == gamerDatas.end() ? nullptr : &*found;
}

void ZazEzuzField::ScoreOpponents(const std::vector<std::vector<float>>& curves, float timeShare, int periods,
                                  bool isSlowed) {
    for (ZazEzuzGamerData& gamer : gamerDatas) {
        const int curve = gamer.zazEzuzOpponentCurveType - 1;
        if (gamer.IsPlayer() || curve < 0 || curve >= static_cast<int>(curves.size())) continue;
        const float speed = ValueAt(curves[curve], timeShare);
        const auto luck = static_cast<float>(engine::Random::Range(3, isSlowed ? 5 : 8));
        // A new total, not an addition: speed 2, luck 4 and 30 periods give about 216 to 264. A
        // lower draw than before is dropped.
        const float score = engine::Random::Range(speed * 0.9f, speed * 1.1f) * luck * static_cast<float>(periods);
        gamer.Score = std::max(gamer.Score, score);
    }
}

void ZazEzuzField::Rank() {
    std::ranges::stable_sort(gamerDatas, std::greater(), &ZazEzuzGamerData::Score);
    for (std::size_t i = 0; i < gamerDatas.size(); ++i) gamerDatas[i].Rank = static_cast<int>(i) + 1;
}

// Starts at index 1, as OnLevelUp raises the multiplier before scoring.
int ZazEzuzField::HighestScore(int checkPoints, int scorePerCheckPoint) {
    int score = 0;
    for (int i = 1; i <= checkPoints; ++i) score += scorePerCheckPoint * kMultiplierValues[std::min(i, 4)];
    return score;
}

double ZazEzuzField::SecondsUntilEnd(engine::DateTime now) {
    constexpr double kShortest = 4 * 3600;
    engine::DateTime end = now.Date().AddHours(2);
    if (now > end) end = end.AddDays(1);
    // At 20:00 the end is 6 hours away; at 23:00 the next one is only 3 hours away, so it becomes
    // 27.
    if (end - now < kShortest) end = end.AddDays(1);
    return end - now;
}

}  // namespace game
