#pragma once

#include "core/Engine.h"
#include "features/tutorial/TutorialSectionType.h"

namespace game {

class SlotController;
class SlotSystem;
class TableController;

/// One step of the tutorial. It shows the player what to do, and tells the `TutorialController` when it is done.
class TutorialSectionBase : public Component {
public:
    virtual TutorialSectionType Kind() const = 0;
    virtual void OnEnter() = 0;
    virtual void OnExecute() {}
    virtual void OnExit() = 0;
    /// Whether the table lets the player do what the step asks for. Steps that stay impossible are passed over.
    virtual bool IsPossible() const { return true; }
    bool IsAboutMoving() const {
        return Kind() == TutorialSectionType::TutorialSectionMovementFromClick ||
               Kind() == TutorialSectionType::TutorialSectionMovementToClick;
    }

protected:
    void SendTutorialStartedEvent() const;
    void SendTutorialCompletedEvent() const;
    void RaiseTutorialStateChangeEvent() const;

    static void LockGamePlayScreen(bool isLocked);
    static TableController* Table();
    /// None while there is no table.
    static SlotSystem* SlotAt(int index);
};

}  // namespace game
