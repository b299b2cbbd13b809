#pragma once

#include <string>

#include "kit/CanvasPanelBase.h"

namespace engine {
class Canvas;
class Label;
}  // namespace engine

namespace game {

struct GameStateChangedEParams;

/// The player's money and hearts at the top of the screen. It moves with the screen that is shown.
class ResourcePanelUI : public Singleton<ResourcePanelUI, CanvasPanelBase> {
public:
    /// Raised above full-screen panels by its own drawing order.
    Ref<Canvas> subCanvas;
    Ref<Label> MoneyText;
    Ref<Label> HeartText;
    Ref<Label> HeartTimerText;
    /// Holds the items; it takes the position of one of the points.
    Ref<GameObject> vLayoutGroup;
    Ref<GameObject> moneyUI;
    Ref<GameObject> heartUI;
    Ref<GameObject> VLayoutIngamePoint;
    Ref<GameObject> VLayoutShopPoint;
    Ref<GameObject> VLayoutMainMenuPoint;
    /// Where flying icons land.
    Ref<GameObject> moneyTargetPoint;
    Ref<GameObject> heartTargetPoint;

    void OnCreated() override;
    void OnEnabled() override;
    void OnDisabled() override;

    /// Without decimal places.
    void SetMoneyText(float value);
    void SetHeartText(const std::string& text);
    void SetHeartTimerText(const std::string& text);
    void SetInteractable(bool value);
    /// Below the gameplay screen, so that its shade covers the panel too.
    void SetShaded(bool value);
    void OverrideSortingOrder(bool value);
    void SetSortingOrder(int order);

    void SetAdaptiveResourcesToShop();
    void SetAdaptiveResourcesToMainPageUI();
    void SetAdaptiveResourcesToIngameUI();
    void SetAdaptiveResourcesToCalendarUI();
    void SetAdaptiveResourcesToPiggyBank();

private:
    struct Layout {
        bool showsHearts, takesTaps;
        vec2 corner;
        Ref<GameObject> point;
        int raisedTo = 0;
    };
    void Apply(const Layout& layout);
    template <class Visit>
    void ForEachSubscription(Visit visit);
    void OnGameStateChanged(const GameStateChangedEParams& change);
    void OnShopClosed();
    void OnDailyBonusClosed();
};

}  // namespace game
