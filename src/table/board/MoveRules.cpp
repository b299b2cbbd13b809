/*
 * Decides whether a lifted group of coins may go onto a slot, purely from the question handed in
 * and without touching the board. JudgeMove settles the general cases first, then branches on the
 * kind of the lifted coin; tied groups get their own rules.
 */
#include "table/board/MoveRules.h"

#include "table/board/coins/CoinTraits.h"

namespace game {

namespace {

// Three coins fit on three free places; on two, the caller's `tooMany` is the answer.
MoveAnswer JudgeWholeGroup(const MoveQuestion& question, MoveAnswer tooMany) {
    return question.sourceCount <= question.freePlaces ? MoveAnswer::Accept : tooMany;
}

// Coins under ice or on a rope move only as a whole.
MoveAnswer JudgeTiedGroup(const MoveQuestion& question) {
    // JudgeMove has already made sure that there is a source.
    const CoinFace& source = *question.source;
    if (!question.target) return MoveAnswer::Accept;
    const CoinFace& target = *question.target;
    bool isSameValue = source.value == target.value;
    if (target.kind == CoinUsageType::Rainbow) return JudgeWholeGroup(question, MoveAnswer::Refuse);
    // This pair reports the wrong value even when room is short too. For other targets a lack of
    // room is reported first.
    if (source.kind == CoinUsageType::StickedCoin && target.kind == CoinUsageType::IcedCoin && !isSameValue)
        return MoveAnswer::FailWrongValue;
    if (question.sourceCount > question.freePlaces) return MoveAnswer::Fail;
    return isSameValue ? MoveAnswer::Accept : MoveAnswer::FailWrongValue;
}

}  // namespace

MoveAnswer JudgeMove(const MoveQuestion& question) {
    // Comes first, so the rules on kind, value and room never apply to an empty slot.
    if (question.isTargetEmpty) return MoveAnswer::Accept;
    if (!question.source) return MoveAnswer::Fail;
    if (question.freePlaces == 0) return MoveAnswer::FailNoRoom;

    const CoinFace& source = *question.source;
    const auto& target = question.target;
    // A hidden top coin counts as fitting, since its value is not known to the question.
    bool fits = !target || target->kind == CoinUsageType::Rainbow || target->value == source.value;
    switch (source.kind) {
        // The group's size is not asked here: five plain coins are accepted with two places free.
        case CoinUsageType::InGameCoin: return fits ? MoveAnswer::Accept : MoveAnswer::FailWrongValue;
        case CoinUsageType::TransparentForAdsCoin:
        case CoinUsageType::HiddenCoin:
        case CoinUsageType::None:
        case CoinUsageType::Rainbow: return MoveAnswer::Accept;
        case CoinUsageType::BombedCoin:
            if (target && target->kind == CoinUsageType::Rainbow) return MoveAnswer::Accept;
            return fits ? JudgeWholeGroup(question, MoveAnswer::Fail) : MoveAnswer::FailWrongValue;
        case CoinUsageType::LockedCoin:
        case CoinUsageType::KeyCoin: return MoveAnswer::Refuse;
        case CoinUsageType::IcedCoin:
        case CoinUsageType::StickedCoin: return JudgeTiedGroup(question);
    }
    ThrowNoSuchCoin();
}

}  // namespace game
