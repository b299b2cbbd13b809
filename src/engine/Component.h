#pragma once

#include "engine/GameObject.h"
#include "engine/SmallFunction.h"
#include "engine/StepSequence.h"

namespace engine {

/// A piece of behaviour attached to an object of a scene. All hooks do nothing here; declare overriding ones public.
class Component : public Living {
public:
    /// Once, before the first `OnEnabled`, when the object is active for the first time.
    virtual void OnCreated() {}
    virtual void OnEnabled() {}
    /// Once, at the start of the first frame after being enabled, before any `OnFrame`.
    virtual void OnFirstFrame() {}
    virtual void OnFrame() {}
    virtual void OnDisabled() {}
    /// Once, only if it was created.
    virtual void OnDestroyed() {}
    virtual void OnPause(bool /*isPaused*/) {}
    virtual void OnFocus(bool /*hasFocus*/) {}
    virtual void OnQuit() {}

    GameObject& Object() const { return *_object; }
    Pose& Transform() const { return _object->Transform(); }
    UIRect& Rect() const { return _object->Rect(); }

    /// A component is enabled while its own flag is set and its object is active up the whole parent chain.
    void SetEnabled(bool enabled);
    bool IsEnabled() const { return _isEnabled; }
    bool IsCreated() const { return _isCreated; }

    /// Runs a sequence up to its first wait. It ends with this component's object being hidden or destroyed.
    Steps StartSteps(StepSequence sequence);
    void StopAllSteps();

    /// Calls once after some seconds of scaled time; dies with this component, not with its hiding.
    void CallLater(float seconds, Action action);
    void CancelCalls();

private:
    friend class GameObject;
    friend struct WorldAccess;

    // A singleton notes itself here, right before `OnCreated`.
    virtual void RecordInstance() {}

    void CreateIfActive();
    void Refresh();

    GameObject* _object = nullptr;
    bool _isWanted = true;
    bool _isCreated = false;
    bool _isEnabled = false;
    bool _hadFirstFrame = false;
    bool _hasFrameStep = true;
    bool _isInFrameList = false;
};

}  // namespace engine
