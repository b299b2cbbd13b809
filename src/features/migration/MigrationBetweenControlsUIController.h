#pragma once

#include <map>

#include "kit/QueuedPanel.h"

namespace engine {
class Label;
}

namespace game {

/// Tells a player of an old version, in three steps, what became of his money.
class MigrationBetweenControlsUIController : public Singleton<MigrationBetweenControlsUIController, QueuedPanel> {
public:
    enum class PopUpTypes { None, UpdateNotice, CurrencyConversion, BonusReward };

    /// Builds the hidden panel.
    static void AddTo(GameObject& canvas);

    MigrationBetweenControlsUIController() : Singleton("MigrationBetweenControlsUIController") {}

    void ShowAmounts(float oldMoney, int newMoney, int bonus);
    /// To the next step; the last one closes the panel and lets the money fly.
    void OnClickConfirmButton();

    void OnEnabled() override;

private:
    void SetCurrentSection(PopUpTypes section);

    std::map<PopUpTypes, Ref<GameObject>> _sections;
    Ref<Label> _oldMoney, _newMoney, _bonus;
    PopUpTypes _currentSection = PopUpTypes::None;
};

}  // namespace game
