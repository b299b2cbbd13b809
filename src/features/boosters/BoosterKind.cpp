/*
 * Holds what sets the booster kinds apart in one table and finds the row for a type. Shared code
 * such as BoosterButton and BoosterActivationController reads its stages, prices and events from
 * that row, so it needs few branches by type.
 */
#include "features/boosters/BoosterKind.h"

#include <stdexcept>

#include "core/records/PlayerData.h"
#include "core/remote/RemoteConfigData.h"

namespace game {

namespace {

using Tuned = RemoteConfigData;
using Video = AdsController::RewardTypes;
using enum EventTypesBooster;

// Values are matched by position, so a row must follow the order of BoosterKind's fields. Player
// and config numbers are kept as pointers to members: Remote().*kind.buyCount reads the number at
// the time of use, not a copy made here. A nullptr means that the kind has no such number, and
// None that it has no such event. Rent, undo and reverse, for example, have no activation stage,
// and shuffle can be neither canceled nor refused. Code that serves every kind has to check such a
// pointer before reading through it.
const BoosterKind kKinds[] = {
    {BoosterTypes::RENT, "SlotRentable_Rent", "hourglass", &PlayerData::RentCount, &PlayerData::RentUsedCountInCP,
     nullptr, &Tuned::InGameRentPrice, nullptr, &Tuned::BuyRentCount, ItemName::rent, Video::RENTSLOT,
     "InGameRentBooster", &FindCap<RVCapControllerForRent>, None, None, None, None},
    {BoosterTypes::UNDO, "Booster_Undo", "undo", &PlayerData::UndoCount, nullptr, &PlayerData::UndoUnLocked,
     &Tuned::InGameUndoPrice, nullptr, &Tuned::BuyBoosterCount, ItemName::undo, Video::UNDO_INGAME, "InGameUndoBooster",
     &FindCap<RVCapControllerForUndo>, None, None, None, None},
    {BoosterTypes::FREE_MOVE, "Booster_FreeMove", "feather", &PlayerData::FreeMoveCount,
     &PlayerData::FreeMoveUsedCountInCP, &PlayerData::FreeMoveUnLocked, &Tuned::InGameFreeMovePrice,
     &Tuned::InGameFreeMoveActivationStage, &Tuned::BuyBoosterCount, ItemName::free_move, Video::FREEMOVE_INGAME,
     "InGameFreeMoveBooster", &FindCap<RVCapControllerForFreeMove>, BOOSTER_FREE_MOVE_STARTED, BOOSTER_FREE_MOVE_ENDED,
     BOOSTER_FREE_MOVE_CANCELED, BOOSTER_FREE_MOVE_WRONG_CLICK},
    {BoosterTypes::SHUFFLE, "Booster_Shuffle", "shuffle", &PlayerData::ShuffleCountBooster,
     &PlayerData::ShuffleUsedCountInCP, &PlayerData::ShuffleUnLocked, &Tuned::InGameShufflePrice,
     &Tuned::InGameShuffleActivationStage, &Tuned::BuyShuffleCount, ItemName::shuffle, Video::SHUFFLE_INGAME,
     "InGameShuffleBooster", &FindCap<RVCapControllerForShuffle>, BOOSTER_SHUFFLE_STARTED, BOOSTER_SHUFFLE_ENDED, None,
     None},
    {BoosterTypes::REVERSE, "Booster_Reverse", "reverse", &PlayerData::ReverseCount, nullptr,
     &PlayerData::ReverseUnLocked, &Tuned::InGameReversePrice, nullptr, &Tuned::BuyBoosterCount, ItemName::reverse,
     Video::REVERSE_INGAME, "InGameReverseBooster", &FindCap<RVCapControllerForReverse>, BOOSTER_REVERSE_STARTED,
     BOOSTER_REVERSE_ENDED, None, BOOSTER_CAN_NOT_REVERSE},
    {BoosterTypes::HAMMER, "HAMMER", "hammer", &PlayerData::HammerCount, &PlayerData::HammerUsedCountInCP,
     &PlayerData::HammerUnLocked, &Tuned::InGameHammerPrice, &Tuned::InGameHammerActivationStage,
     &Tuned::BuyBoosterCount, ItemName::hammer, Video::HAMMER_INGAME, "InGameHammerBooster",
     &FindCap<RVCapControllerForHammer>, BOOSTER_HAMMER_HIT_STARTED, BOOSTER_HAMMER_RETURN_ENDED,
     BOOSTER_HAMMER_CANCELED, BOOSTER_HAMMER_WRONG_CLICK},
};

}  // namespace

// Returns a reference into the table, which lives as long as the program, so callers may keep it.
const BoosterKind& BoosterKind::Of(BoosterTypes type) {
    for (const BoosterKind& kind : kKinds)
        if (kind.type == type) return kind;
    // A type without a row ends here and never yields an empty kind, so a new booster type needs
    // its row before anything asks for it. TIME_FREEZE has none and gets its own message.
    throw std::invalid_argument(type == BoosterTypes::TIME_FREEZE ? "TimeFreeze booster doesnt't exists!"
                                                                  : "Booster doesn't exists.");
}

}  // namespace game
