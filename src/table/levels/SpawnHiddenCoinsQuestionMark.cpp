/*
 * Finds a slot's groups of hidden coins at once and decorates them after DecorationDelay. The
 * coins of a group share one question mark, which is a child of the front coin.
 */
#include "table/levels/SpawnHiddenCoinsQuestionMark.h"

#include <algorithm>

#include "table/board/coins/CoinKinds.h"
#include "table/board/coins/QuestionMark.h"
#include "table/board/look/BoardTemplates.h"
#include "table/levels/CoinGroups.h"

namespace game {

namespace {

IHiddenCoin& AsHidden(const Ref<CoinBase>& coin) { return dynamic_cast<IHiddenCoin&>(*coin); }

void AttachQuestionMark(const CoinList& group, int number) {
    // Neighbouring groups get different faces.
    for (const auto& coin : group) AsHidden(coin).SetHiddenCoinMaterial(number % 2);
    // A group that has its mark already still gets its face set above; only a second mark is held
    // back.
    if (std::ranges::any_of(group, [](const auto& coin) { return AsHidden(coin).HasAttachedQuestionMark(); })) return;
    GameObject& object = CreateQuestionMark();
    object.Transform().SetPosition(PlaceAboveGroup(group) + vec3(0, 0, 0.25f));
    object.SetParent(&group.front()->Object());
    auto* mark = object.Get<QuestionMark>();
    for (const auto& coin : group) AsHidden(coin).SetAttachedQuestionMark(mark);
}

}  // namespace

void SpawnHiddenCoinsQuestionMark::SpawnHiddenCoinsQuestionMarks(SlotController& controller, int slotIndex) {
    auto groups = FindCoinGroups(controller, slotIndex, CoinUsageType::HiddenCoin);
    if (groups.empty()) return;
    CallLater(DecorationDelay(), [groups = std::move(groups)]() mutable {
        int number = 0;
        for (CoinList& group : groups) {
            // Counted before the check for empty, so a vanished group still uses up its number: if
            // the second of three is gone, the others keep 1 and 3.
            ++number;
            RemoveGoneCoins(group);
            if (!group.empty()) AttachQuestionMark(group, number);
        }
    });
}

}  // namespace game
