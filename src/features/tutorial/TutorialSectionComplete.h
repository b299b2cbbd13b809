#pragma once

#include "features/tutorial/TutorialSectionWithCoinTarget.h"

namespace game {

struct OpenedSlotsFullnessEventParameters;
struct SlotOpenedEventParameters;

/// The last step: the game is the player's. In its first run he is once made to open one more slot, when a target coin is
/// reached or the table fills up.
class TutorialSectionComplete : public TutorialSectionWithCoinTarget {
public:
    bool TrackSlotsFulness = false;
    bool forceToOpenSlot6Showing = false;

    TutorialSectionType Kind() const override { return TutorialSectionType::TutorialSectionComplete; }
    void OnEnter() override;
    void OnExecute() override;
    void OnExit() override;

private:
    void CatchEvent();
    void CatchEvent2(const SlotOpenedEventParameters& opened);
    void CatchEvent3(const OpenedSlotsFullnessEventParameters& fullness);
    void ForceOpening();
    void Release();

    bool sendCompleteEvent = false;
    Tween _forcing;
};

}  // namespace game
