#pragma once

#include <string>

#include "core/Engine.h"
#include "core/Enumerations.h"

namespace engine {
class Image;
class Label;
}  // namespace engine

namespace game {

class ChallengeBoosterButton;
struct ChallengeLevelTablePropertiesScriptable;

/// What surrounds the table of a challenge level: its name, its limits and its buttons.
class ChallengeModeUI : public Singleton<ChallengeModeUI> {
public:
    Ref<Label> challengeLevelText, levelHardnessTextValue;
    Ref<GameObject> levelAndMoveInfoArea;  ///< shown for levels with a move limit
    Ref<Label> moveTextValue;
    Ref<GameObject> counterBackgroundImage;  ///< shown for levels with a time limit
    Ref<Label> counterTextValue;
    Ref<Image> counterBar;
    Ref<GameObject> closeChallengeLevelButton, retryChallengeLevelButton;
    Ref<ChallengeBoosterButton> UndoBoosterButton, FreeMoveBoosterButton, ReverseBoosterButton;

    ChallengeBoosterButton& GetBoosterButton(BoosterTypes type) const;

    /// `number`: the level's place among those of its hardness. With the calendar on, its day is shown instead.
    void ShowLevel(int number, const ChallengeLevelTablePropertiesScriptable& level);
    void SetMoveTextValue(int moves);
    void ShowTime(const std::string& text, float share, bool isNewSecond);
    /// Quit and retry, which work only while the level can be played.
    void ActivationLevelButtons(bool value);
    void OnClickCloseChallengeLevelButton();

    void OnEnabled() override;
    void OnDisabled() override;

private:
    template <class Visit>
    void ForEachSubscription(Visit visit);
    void ShowLevelButtons() { ActivationLevelButtons(true); }
    void HideLevelButtons() { ActivationLevelButtons(false); }

    Tween _moveBlink, _timeBlink;
};

}  // namespace game
