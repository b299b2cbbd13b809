#pragma once

#include <vector>

#include "core/Engine.h"

namespace game {

/// The game's money. It belongs to the level record, so it is saved with it.
class MoneyManager : public Singleton<MoneyManager> {
public:
    /// Gains and spends. Callers test first whether it suffices. The money changes at once; the shown number follows, and waits
    /// for coins that fly to it from `MoneyVirtualController`.
    void ChangeMoneyAmount(float value);
    /// Sets and shows the money without any announcement.
    void SetMoneyAmount(float value);
    float GetCurrentMoneyAmount() const;
    void SetCurrentMoneyAmount(float value);
    void SetMoneyAmountToResourceUI(float value);

    /// Listeners hear when the shown money has settled: `listener->method()`. Gone listeners are dropped.
    template <class Listener>
    void AddSettledListener(Listener* listener, void (Listener::*method)()) {
        _listeners.push_back({listener, [listener, method] { (listener->*method)(); }});
    }
    void RemoveSettledListeners(const Component* listener);
    /// Tells the locked slots to look whether the money opens them now.
    void CheckAndFetchLockedSlotOpenableIndicators();

    void OnDisabled() override;

private:
    StepSequence ShowChange(bool isGain);

    struct SettledListener {
        Ref<Component> owner;
        Action call;
    };
    std::vector<SettledListener> _listeners;
    float _shownAmount = 0;
    Tween _moneyIncreasingTween;
};

}  // namespace game
