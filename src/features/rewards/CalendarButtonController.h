#pragma once

#include "features/rewards/EntryButton.h"

namespace game {

/// The way to the calendar from the table, where there is no home page.
class CalendarButtonController : public Singleton<CalendarButtonController> {
public:
    EntryButton SmallButton;
    EntryButton BigButton;

    /// Shows itself off, then makes itself small.
    void ShowBigButton();
    void ShowSmallButton();
    void CloseButtons();
    void OnClick();

    void OnEnabled() override;
    void OnDisabled() override;

private:
    void Show(const EntryButton& shown);

    Tween BigButtonTween;
};

}  // namespace game
