#pragma once

#include <initializer_list>
#include <vector>

#include "core/Engine.h"
#include "features/tutorial/TutorialSectionType.h"
#include "table/flow/PlayerActions.h"

namespace game {

class TutorialSectionBase;

/// Leads a new player through the first table, step by step, and answers the rest of the game which actions it lets
/// through meanwhile. A player who leaves comes back to the same step.
class TutorialController : public Singleton<TutorialController>, public PlayerGuide {
public:
    /// The steps in order; the last one is a `TutorialSectionComplete`, which is never left. Without steps the tutorial is
    /// over.
    std::vector<Ref<TutorialSectionBase>> TutorialList3;

    bool Allows(PlayerAction action, int slotIndex) const override;
    /// Whether the active step is of one of these kinds.
    bool IsCurrentStateValid(std::initializer_list<TutorialSectionType> kinds) const;
    bool IsTutorialCompleted() const { return IsCurrentStateValid({TutorialSectionType::TutorialSectionComplete}); }
    TutorialSectionBase* GetActiveTutorialSection() const;
    /// Whether the player is being made to open a slot.
    bool IsOpenSlot6ForcedActive() const;
    /// The slot that the active step asks the player to tap; -1 when it asks for none.
    int GetActiveSlotIndex() const;

    /// 0 until the last step has been reached, then 1.
    int GetTutorialShownCount();
    void SetTutorialShownCount(int value);
    int GetTutorialStateNumber();
    void SetTutorialState(int value);

    void StartTutorial();
    /// The active step is done.
    void OnNextSection();
    /// Back to the step in which the coins are picked up.
    void ReturnToMovementFromClick();

    void OnCreated() override;
    void OnEnabled() override;
    void OnFirstFrame() override;
    void OnFrame() override;
    void OnDisabled() override;

private:
    void OnTableBuilt();
    void OnTableReady() { _isTableReady = true; }
    void Enter();
    void Exit();
    void GoTo(int index);
    void LeaveImpossibleSection();

    int tutorialShownCount = 0;
    int activeSectionIndex = 0;
    bool isSectionChanging = false;
    int tutorialVersion = 0;

    Ref<TutorialSectionBase> _entered;
    bool _isTableReady = false;
    float _impossibleFor = 0;
};

}  // namespace game
