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
    enum class PopUpTypes { None, UpdateNotice, CurrencyConversion, SkipItConversion, BonusReward };

    /// Builds the hidden panel.
    static void AddTo(GameObject& canvas);

    MigrationBetweenControlsUIController() : Singleton("MigrationBetweenControlsUIController") {}

    void ShowAmounts(float oldMoney, int newMoney, int bonus);
    /// What became of old coupons. No migration leads here; the next step is the bonus.
    void ShowSkipItConversion(int skipIts, int newMoney);
    /// To the next step; the last one closes the panel and lets the money fly.
    void OnClickConfirmButton();

    void OnEnabled() override;

private:
    struct Conversion {
        Ref<Label> from, to;
        void Show(long before, long after) const;
    };

    void SetCurrentSection(PopUpTypes section);

    std::map<PopUpTypes, Ref<GameObject>> _sections;
    Conversion _money, _skipIts;
    Ref<Label> _bonus;
    PopUpTypes _currentSection = PopUpTypes::None;
};

}  // namespace game
