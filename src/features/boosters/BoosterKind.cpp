#include "features/boosters/BoosterKind.h"

#include <stdexcept>

#include "core/records/PlayerData.h"
#include "core/remote/RemoteConfigData.h"

namespace game {

namespace {

using Player = PlayerData;
using Remote = RemoteConfigData;
using Video = AdsController::RewardTypes;
using enum EventTypesBooster;

const BoosterKind kKinds[] = {
    {BoosterTypes::RENT, "SlotRentable_Rent", "hourglass", &Player::RentCount, &Player::RentUsedCountInCP, nullptr,
     &Remote::InGameRentPrice, nullptr, &Remote::BuyRentCount, ItemName::rent, Video::RENTSLOT, "InGameRentBooster",
     &FindCap<RVCapControllerForRent>, None, None, None, None},
    {BoosterTypes::UNDO, "Booster_Undo", "undo", &Player::UndoCount, nullptr, &Player::UndoUnLocked,
     &Remote::InGameUndoPrice, nullptr, &Remote::BuyBoosterCount, ItemName::undo, Video::UNDO_INGAME,
     "InGameUndoBooster", &FindCap<RVCapControllerForUndo>, None, None, None, None},
    {BoosterTypes::FREE_MOVE, "Booster_FreeMove", "feather", &Player::FreeMoveCount, &Player::FreeMoveUsedCountInCP,
     &Player::FreeMoveUnLocked, &Remote::InGameFreeMovePrice, &Remote::InGameFreeMoveActivationStage,
     &Remote::BuyBoosterCount, ItemName::free_move, Video::FREEMOVE_INGAME, "InGameFreeMoveBooster",
     &FindCap<RVCapControllerForFreeMove>, BOOSTER_FREE_MOVE_STARTED, BOOSTER_FREE_MOVE_ENDED,
     BOOSTER_FREE_MOVE_CANCELED, BOOSTER_FREE_MOVE_WRONG_CLICK},
    {BoosterTypes::SHUFFLE, "Booster_Shuffle", "shuffle", &Player::ShuffleCountBooster, &Player::ShuffleUsedCountInCP,
     &Player::ShuffleUnLocked, &Remote::InGameShufflePrice, &Remote::InGameShuffleActivationStage,
     &Remote::BuyShuffleCount, ItemName::shuffle, Video::SHUFFLE_INGAME, "InGameShuffleBooster",
     &FindCap<RVCapControllerForShuffle>, BOOSTER_SHUFFLE_STARTED, BOOSTER_SHUFFLE_ENDED, None, None},
    {BoosterTypes::REVERSE, "Booster_Reverse", "reverse", &Player::ReverseCount, nullptr, &Player::ReverseUnLocked,
     &Remote::InGameReversePrice, nullptr, &Remote::BuyBoosterCount, ItemName::reverse, Video::REVERSE_INGAME,
     "InGameReverseBooster", &FindCap<RVCapControllerForReverse>, BOOSTER_REVERSE_STARTED, BOOSTER_REVERSE_ENDED, None,
     BOOSTER_CAN_NOT_REVERSE},
    {BoosterTypes::HAMMER, "HAMMER", "hammer", &Player::HammerCount, &Player::HammerUsedCountInCP,
     &Player::HammerUnLocked, &Remote::InGameHammerPrice, &Remote::InGameHammerActivationStage,
     &Remote::BuyBoosterCount, ItemName::hammer, Video::HAMMER_INGAME, "InGameHammerBooster",
     &FindCap<RVCapControllerForHammer>, BOOSTER_HAMMER_HIT_STARTED, BOOSTER_HAMMER_RETURN_ENDED,
     BOOSTER_HAMMER_CANCELED, BOOSTER_HAMMER_WRONG_CLICK},
};

}  // namespace

const BoosterKind& BoosterKind::Of(BoosterTypes type) {
    for (const BoosterKind& kind : kKinds)
        if (kind.type == type) return kind;
    throw std::invalid_argument(type == BoosterTypes::TIME_FREEZE ? "TimeFreeze booster doesnt't exists!"
                                                                  : "Booster doesn't exists.");
}

}  // namespace game
