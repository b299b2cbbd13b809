#pragma once

#include <array>
#include <vector>

#include "features/rewards/CalendarManager.h"
#include "kit/CanvasPanelBase.h"

namespace engine {
class Image;
class Label;
}  // namespace engine

namespace game {

class DayButton;
class GiftBubble;

/// The month's page of the calendar.
class CalendarUI : public Singleton<CalendarUI, CanvasPanelBase> {
public:
    CalendarUI() : Singleton("CalendarUI") {}

    struct Milestone {
        Ref<GameObject> giftButton;
        Ref<GameObject> tick;
        Ref<Label> number;
    };

    Ref<Label> monthTitleText;
    Ref<GameObject> nextMonthButton, previousMonthButton;
    std::vector<Ref<DayButton>> dayList;  ///< in reading order; weeks begin on Sunday
    std::array<Milestone, 4> milestones;
    Ref<Image> GiftBar;
    Ref<Label> LevelCompleteCountText;
    Ref<GameObject> unlockButton;
    Ref<GiftBubble> giftBubble;

    /// Opens at the current month.
    void ShowPanel();
    /// Shows again as it was, and celebrates the day if it was completed.
    void ReturnFromLevel();
    /// Today, as long as none is selected.
    DateTime GetSelectedDay() const;
    void SelectDayButton(Ref<DayButton> selectedDay);

    void OnClickDay(DayButton& day);
    void Play(DateTime day, CalendarManager::PlayTypes playType);
    void OnClickUnlockAllChallengesButton();
    void OnClickCloseButton() override;
    void GoToNextMonth() { GoToMonth(1); }
    void GoToPreviousMonth() { GoToMonth(-1); }
    /// Tells what there is at the milestone, from 0.
    void ShowGiftPopup(int giftOrder);

    void OpenPopUpSequence(float startScale, float duration) override;
    void OnEnabled() override;
    void OnFrame() override;
    void OnDisabled() override;

private:
    void GoToToday();
    void GoToMonth(int step);
    void UpdateCalendar();
    void SetLastDayButton();
    void UpdateGifts();
    void UpdateUnlockButton();

    DateTime currentDate;
    DateTime _updatedAt;
    Ref<DayButton> selectedDayButton;
};

}  // namespace game
