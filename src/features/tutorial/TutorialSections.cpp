/*
 * Turns the authored list of steps into components and hands them to the controller in playing
 * order. Check states what a usable list looks like, MakeSection builds one component and copies
 * the fields its kind uses, and AddTutorialSections links each pick-up step to the step after it.
 */
#include "features/tutorial/TutorialSections.h"

#include <stdexcept>

#include "core/Authored.h"
#include "features/tutorial/TutorialController.h"
#include "features/tutorial/TutorialSectionComplete.h"
#include "features/tutorial/TutorialSectionDeal.h"
#include "features/tutorial/TutorialSectionDealComplete.h"
#include "features/tutorial/TutorialSectionMerge.h"
#include "features/tutorial/TutorialSectionMergeComplete.h"
#include "features/tutorial/TutorialSectionMovementFromClick.h"
#include "features/tutorial/TutorialSectionMovementToClick.h"
#include "features/tutorial/TutorialSectionOpenSlot.h"

namespace game {

namespace {

// One entry of the list. Not every kind uses every field: slotIndex goes to the slot steps and the
// coin target steps, TrackSlotsFulness to the last step alone.
struct Step {
    TutorialSectionType kind{};
    int slotIndex = -1;
    bool discountSlot = false;
    int TargetCoinIndex = -1;
    bool TrackSlotsFulness = false;
    FIELDS(kind, slotIndex, discountSlot, TargetCoinIndex, TrackSlotsFulness)
};

// Gives the makers one common signature, so that pointers to them fit in a single list.
template <class Section>
TutorialSectionBase& Make(GameObject& object) {
    return object.Add<Section>();
}

TutorialSectionBase& MakeSection(const Step& step, GameObject& object) {
    // The order must be that of TutorialSectionType, whose value is the index: TutorialSectionDeal
    // is 2 and picks the third maker. A kind inserted in the enum needs its maker at the same
    // place.
    static constexpr auto makers = {&Make<TutorialSectionMovementFromClick>,
                                    &Make<TutorialSectionMovementToClick>,
                                    &Make<TutorialSectionDeal>,
                                    &Make<TutorialSectionDealComplete>,
                                    &Make<TutorialSectionMerge>,
                                    &Make<TutorialSectionMergeComplete>,
                                    &Make<TutorialSectionOpenSlot>,
                                    &Make<TutorialSectionComplete>};
    TutorialSectionBase& section = makers.begin()[static_cast<std::size_t>(step.kind)](object);
    // Steps for dealing, merging and the pause match none of these casts and take nothing from the
    // entry but their kind.
    if (auto* withSlot = dynamic_cast<TutorialSectionWithSlot*>(&section)) {
        withSlot->slotIndex = step.slotIndex;
        withSlot->discountSlot = step.discountSlot;
    }
    if (auto* withTarget = dynamic_cast<TutorialSectionWithCoinTarget*>(&section)) {
        withTarget->SlotIndex = step.slotIndex;
        withTarget->TargetCoinIndex = step.TargetCoinIndex;
    }
    if (auto* last = dynamic_cast<TutorialSectionComplete*>(&section)) last->TrackSlotsFulness = step.TrackSlotsFulness;
    return section;
}

void Check(const std::vector<Step>& steps) {
    using enum TutorialSectionType;
    if (steps.empty() || steps.back().kind != TutorialSectionComplete)
        throw std::runtime_error("tutorial.json: the last step must be a TutorialSectionComplete");
    // A drop must come directly after a pick-up: a list of deal, drop, complete throws for step 1.
    // The reverse isn't asked for, so a pick-up without a drop passes.
    for (std::size_t i = 0; i < steps.size(); ++i)
        if (steps[i].kind == TutorialSectionMovementToClick &&
            (i == 0 || steps[i - 1].kind != TutorialSectionMovementFromClick))
            throw std::runtime_error("tutorial.json: step " + std::to_string(i) +
                                     " drops coins that nobody has picked up");
}

}  // namespace

void AddTutorialSections(TutorialController& tutorial) {
    const auto steps = ReadAuthored<std::vector<Step>>("tutorial.json", Check);
    for (std::size_t i = 0; i < steps.size(); ++i) {
        GameObject& object = GameObject::Create(std::string(EnumName(steps[i].kind)), &tutorial.Object());
        TutorialSectionBase& section = MakeSection(steps[i], object);
        // The pick-up step needs the destination to judge whether the move is possible: if the
        // next entry has slotIndex 2, nextSlotIndex becomes 2.
        if (auto* pickUp = dynamic_cast<TutorialSectionMovementFromClick*>(&section); pickUp && i + 1 < steps.size())
            pickUp->nextSlotIndex = steps[i + 1].slotIndex;
        tutorial.TutorialList3.emplace_back(&section);
    }
}

}  // namespace game
