#pragma once

#include "core/Engine.h"
#include "core/records/Target.h"

namespace game {

class TargetUIControllerBase;

/// Counts reached targets, advances to the next one and reports the completed table.
class TargetController : public Singleton<TargetController> {
public:
    void OnCreated() override;

    /// Counts the current target once. When that reaches it, the next one becomes current and `TARGET_REACHED` is raised; the
    /// last one starts the change to the next table instead.
    void SetNextTarget(bool hasUITargetReached);
    SmallFunction<void(bool)> OnSetNextTarget;
    void RaiseTargetReachEvent(bool hasUITargetReached);
    /// Counts targets whose number was opened already, as happens when the game ends between the opening and its counting.
    void CatchUpWithOpenedCoins();

    void IncreaseCurrentTargetIndex();
    void ChangeCurrentTargetValue();

    /// Attaches the display of the running mode: the challenge's in a challenge, else the normal one, which always shows.
    void CheckAndSetCurrentTargetUISystem(bool targetSystemActivation);
    void SetAttachedTargetUISystem(Ref<TargetUIControllerBase> display, bool activation);
    void SetAttachedChallengeTargetUISystem(Ref<TargetUIControllerBase> display, bool activation);
    void DisableTargetUIControllers();

    TargetUIControllerBase* GetAttachedTargetUISystem() const { return attachedTargetUIController.Get(); }
    TargetUIControllerBase* GetAttachedChallengeTargetUISystem() const {
        return attachedChallengeTargetUIController.Get();
    }

    /// The targets of the current table and of the current challenge level.
    TargetSystem attachedTargetSystem;
    TargetSystem attachedChallengeLevelTargetSystem;
    /// The coin that a challenge level asks for lies on the target's picture.
    Action OnChallengeTargetReached;
    Ref<TargetUIControllerBase> attachedTargetUIController;
    Ref<TargetUIControllerBase> attachedChallengeTargetUIController;
    /// The two displays of the scene.
    Ref<TargetUIControllerBase> targetUIControllerNew;
    Ref<TargetUIControllerBase> targetUIControllerChallenge;

private:
    void Show(Ref<TargetUIControllerBase>& attached, Ref<TargetUIControllerBase> display, bool activation);
};

}  // namespace game
