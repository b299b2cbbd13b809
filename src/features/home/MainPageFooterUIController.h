#pragma once

#include "core/Engine.h"
#include "core/Enumerations.h"

namespace game {

struct CustomEventsParameters;
class MainPageFooterItem;

/// The tabs at the bottom of the home page.
class MainPageFooterUIController : public Singleton<MainPageFooterUIController> {
public:
    Ref<MainPageFooterItem> calenderLevelsMenuItem;
    Ref<MainPageFooterItem> homeMenuItem;
    Ref<MainPageFooterItem> shopMenuItem;
    Ref<MainPageFooterItem> selectedDownMenuItem;

    void OnEnabled() override;
    void OnDisabled() override;

    void OnClickHomeButton() { Open(homeMenuItem); }
    void OnClickShopButton() { Open(shopMenuItem); }
    /// Nothing happens before the calendar is unlocked.
    void OnClickCalendarButton();

    // These mark a tab and change nothing else.
    void IndicateHomeButton() { Indicate(homeMenuItem); }
    void IndicateShopButton() { Indicate(shopMenuItem); }
    void IndicateCalendarButton() { Indicate(calenderLevelsMenuItem); }

private:
    template <class Visit>
    void ForEachSubscription(Visit visit);
    void Open(Ref<MainPageFooterItem> item);
    void Indicate(const Ref<MainPageFooterItem>& item);
    void OnCalendarEvent(const CustomEventsParameters& event);
};

}  // namespace game
