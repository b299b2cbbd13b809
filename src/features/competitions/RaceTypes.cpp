/*
 * Reads the authored races, checks them, and turns the reward table of a race into the gifts for
 * one rank. The check and the payout depend on each other: GetRewards indexes RewardCounts and
 * dereferences the result of KindOf without a test, because Check demands five counts and a known
 * kind for every reward.
 */
#include "features/competitions/RaceTypes.h"

#include <map>

#include "core/Authored.h"
#include "core/CurrentGame.h"
#include "core/remote/RemoteConfigData.h"
#include "features/rewards/GiftKind.h"

namespace game {

namespace {

constexpr int kRanks = 5;

/// None for what can't be given any more.
const GiftKind* KindOf(RaceTypes::RaceRewardTypes type) {
    using enum RaceTypes::RaceRewardTypes;
    // ENERGY, SKIP_IT and TIME_FREEZE have no entry, so they give null and Check refuses a race
    // that uses them.
    static const std::map<RaceTypes::RaceRewardTypes, GiftTypes> kinds{
        {COIN, GiftTypes::gold},
        {FREE_MOVE, GiftTypes::free_move},
        {UNDO, GiftTypes::undo},
        {SHUFFLE, GiftTypes::shuffle},
        {REVERSE, GiftTypes::reverse},
        {HEARTH, GiftTypes::heart},
        {HEARTH_WITH_SECONDS, GiftTypes::heart_with_second},
        {RENT, GiftTypes::rent},
        {HAMMER, GiftTypes::hammer}};
    auto found = kinds.find(type);
    return found == kinds.end() ? nullptr : GiftKind::Of(found->second);
}

void Check(const std::vector<RaceTypes>& races) {
    constexpr int kSimulatedRacers = 4;
    Demand(!races.empty(), "there must be a race");
    for (const RaceTypes& race : races) {
        Demand(race.AiDatas.size() == kSimulatedRacers, "a race needs four AiDatas");
        for (const auto& racer : race.AiDatas) Demand(!racer.Curve.empty(), "a Curve needs points");
        for (const auto& reward : race.RaceRewardsBucket3) {
            Demand(reward.RewardCounts.size() == kRanks, "RewardCounts needs a number for each of the five ranks");
            Demand(KindOf(reward.RaceRewardType), "this reward can't be given");
        }
    }
}

}  // namespace

std::vector<GiftInfos> RaceTypes::GetRewards(int rank) const {
    std::vector<GiftInfos> gifts;
    if (rank < 1 || rank > kRanks) return gifts;
    for (const RewardData& reward : RaceRewardsBucket3) {
        const GiftKind& kind = *KindOf(reward.RaceRewardType);
        // Ranks count from 1 and the vector from 0: rank 2 reads RewardCounts[1].
        const int count = reward.RewardCounts[rank - 1];
        // A count of 0 means nothing for this rank. Boosters are dropped while the game runs
        // without them, so even a winner's list can be shorter than the authored one.
        if (count > 0 && (!kind.booster || Remote().InGameBoostersActive)) gifts.push_back({kind.type, count});
    }
    return gifts;
}

const std::vector<RaceTypes>& RaceTypes::All() {
    // Read at the first call and kept, so the returned reference stays valid for later callers.
    static const auto races = ReadAuthored<std::vector<RaceTypes>>("competitions/races.json", Check);
    return races;
}

}  // namespace game
