#pragma once

#include "features/rewards/EntryButton.h"

namespace game {

/// A way to the daily bonus, with a count of what there is to take. The one beside the table makes itself small when the
/// screen gets crowded.
class DailyBonusButtonController : public Component {
public:
    bool isInLevel = false;
    Ref<GameObject> place;  ///< what is hidden while there is no daily bonus
    EntryButton bigButton;
    EntryButton smallButton;  ///< only in a level
    Ref<Label> descriptionText;

    void OnClickOpenButton();

    void OnEnabled() override;
    void OnDisabled() override;
    void OnFrame() override;

private:
    template <class Visit>
    void ForEachSubscription(Visit visit);
    void Refresh();
    void ShowCount();
    void UpdateNotificationText();
    void SetDescriptionText();
    void SetDailyBonusButtons();
    void ShowButton(bool isSmall);

    bool _isSmall = false;
    float _sinceRefresh = 0;
    Tween buttonMoveTween, blinkTween;
};

}  // namespace game
