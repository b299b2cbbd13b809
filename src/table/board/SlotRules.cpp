/*
 * Works out which coins of a slot belong together and whether the slot merges, from plain faces
 * alone and without changing anything. Both group searches share CollectFromTop, which walks down
 * from the highest place and asks a rule whether each coin joins, is passed over or ends the walk.
 * TestMerge goes the other way, pair by pair from the bottom.
 */
#include "table/board/SlotRules.h"

#include "table/board/coins/CoinTraits.h"

namespace game {

namespace {

enum class Step { Join, Skip, Stop };

Step JoinsTopGroup(const CoinFace& coin, const CoinFace& top, GroupRule rule) {
    switch (coin.kind) {
        case CoinUsageType::InGameCoin:
            // Equal value is not enough: a plain coin below a special one ends the group.
            return coin.value == top.value && coin.kind == top.kind ? Step::Join : Step::Stop;
        case CoinUsageType::HiddenCoin: return rule == GroupRule::Rentable ? Step::Skip : Step::Stop;
        case CoinUsageType::LockedCoin:
        // Here the whole face has to match: kind, value and group.
        case CoinUsageType::KeyCoin: return rule == GroupRule::Opened && coin == top ? Step::Join : Step::Stop;
        case CoinUsageType::Rainbow:
        case CoinUsageType::BombedCoin:
        case CoinUsageType::IcedCoin:
        case CoinUsageType::StickedCoin: return coin == top ? Step::Join : Step::Stop;
        case CoinUsageType::TransparentForAdsCoin:
        case CoinUsageType::None: return Step::Skip;
    }
    ThrowNoSuchCoin();
}

Step JoinsHiddenGroup(const CoinFace& coin, const CoinFace& top) {
    if (coin.kind != CoinUsageType::HiddenCoin) return Step::Skip;
    return coin.value == top.value && coin.group == top.group ? Step::Join : Step::Stop;
}

template <class Joins>
PlaceSet CollectFromTop(PlaceFaces places, Joins joins) {
    // One bit per place, so a slot may have at most 32. Plain coins 5, 3, free, 3 from the bottom
    // give bits 3 and 1, which is 10; the 5 ends the walk.
    PlaceSet found = 0;
    const CoinFace* top = nullptr;
    for (std::size_t i = places.size(); i-- > 0;) {
        if (!places[i]) continue;
        // The highest coin stays the measure for all below it, even if the rule skips it.
        if (!top) top = &*places[i];
        Step step = joins(*places[i], *top);
        if (step == Step::Stop) break;
        if (step == Step::Join) found |= PlaceSet{1} << i;
    }
    return found;
}

}  // namespace

PlaceSet FindTopGroup(PlaceFaces places, GroupRule rule) {
    return CollectFromTop(places,
                          [rule](const CoinFace& coin, const CoinFace& top) { return JoinsTopGroup(coin, top, rule); });
}

PlaceSet FindHiddenTopGroup(PlaceFaces places) { return CollectFromTop(places, JoinsHiddenGroup); }

MergeTest TestMerge(PlaceFaces places, bool hasWoodenCovers) {
    for (std::size_t i = 0; i + 1 < places.size(); ++i) {
        // The top coin is never `lower`, so its kind is tested only for being hidden. With 3, 3, 3
        // and a free top place, the third pair fails and the answer is No.
        const auto &lower = places[i], &upper = places[i + 1];
        if (!lower || !upper || !TraitsOf(lower->kind).mergesBelowOthers || upper->kind == CoinUsageType::HiddenCoin ||
            lower->value != upper->value)
            return MergeTest::No;
        // Under wooden covers only the lowest pair counts: if it fails the answer is No, otherwise
        // the look stays.
        if (hasWoodenCovers) return MergeTest::Unchanged;
    }
    return places.size() < 2 ? MergeTest::Unchanged : MergeTest::Yes;
}

}  // namespace game
