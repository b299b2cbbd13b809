#pragma once

#include "core/Engine.h"

namespace game {

class TargetItemUIBase;
struct Target;

enum class TargetItemUITypes : uint8_t { None, CompletedTarget, CurrentTarget, NextTarget, LastTarget, SingleTarget };

/// One place of a target row. It owns an item for each state of a target and shows one of them.
class TargetItemUIContainerBase : public Component {
public:
    Ref<TargetItemUIBase> currentActiveTargetItemUI;
    Ref<TargetItemUIBase> CompleteTargetItemUI;
    Ref<TargetItemUIBase> CurrentTargetItemUI;
    Ref<TargetItemUIBase> NextTargetItemUI;
    Ref<TargetItemUIBase> NextAndLastItemUI;

    virtual void SetTargetItemValues(const Target& target, TargetItemUITypes type, bool isLastTarget) = 0;

    TargetItemUIBase* GetcurrentActiveTargetItemUI() const { return currentActiveTargetItemUI.Get(); }
    bool Shows(const Ref<TargetItemUIBase>& item) const { return item && currentActiveTargetItemUI == item; }
};

/// The normal game's place.
class TargetItemUIContainerNew : public TargetItemUIContainerBase {
public:
    void SetTargetItemValues(const Target& target, TargetItemUITypes type, bool isLastTarget) override;
    void DisableAllTargetItemUIs();
};

}  // namespace game
