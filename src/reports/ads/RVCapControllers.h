#pragma once

#include "reports/ads/RVCapControllerBase.h"

namespace game {

/// The cap of one kind of rewarded video; the scene has one of each.
template <const RVCapControllerBase::Kind& kKind>
class RVCapControllerFor final : public Singleton<RVCapControllerFor<kKind>, RVCapControllerBase> {
public:
    RVCapControllerFor() : Singleton<RVCapControllerFor<kKind>, RVCapControllerBase>(kKind) {}
};

using RVCapControllerForShuffle = RVCapControllerFor<RVCapControllerBase::Shuffle>;
using RVCapControllerForHammer = RVCapControllerFor<RVCapControllerBase::Hammer>;
using RVCapControllerForFreeMove = RVCapControllerFor<RVCapControllerBase::FreeMove>;
using RVCapControllerForUndo = RVCapControllerFor<RVCapControllerBase::Undo>;
using RVCapControllerForReverse = RVCapControllerFor<RVCapControllerBase::Reverse>;
using RVCapControllerForRent = RVCapControllerFor<RVCapControllerBase::Rent>;
using RVCapControllerForRevive = RVCapControllerFor<RVCapControllerBase::Revive>;
using RVCapControllerForHeart = RVCapControllerFor<RVCapControllerBase::Heart>;
using RVCapContollerForSpin = RVCapControllerFor<RVCapControllerBase::Spin>;

/// For those that get told which cap is theirs: `&FindCap<RVCapControllerForHeart>`.
using CapFinder = RVCapControllerBase* (*)();
template <class Cap>
RVCapControllerBase* FindCap() {
    return Cap::Instance();
}

}  // namespace game
