/*
 * Offers a revive for an advert to players who can't pay, and settles the reward when it is due.
 */
#include "table/flow/NoMoreMovesReviveButton.h"

#include "core/CurrentGame.h"
#include "core/EventTypes.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/remote/RemoteConfigData.h"
#include "table/flow/ControlAndCheckManager.h"
#include "table/flow/NoMoreMovesController.h"
#include "table/flow/NoMoreMovesPanel.h"

namespace game {

// All must hold: the feature is on, videos are left under the cap, playing on isn't free, and the
// money falls short of its price.
bool NoMoreMovesReviveButton::IsOffered() {
    const RemoteConfigData& remote = Remote();
    return remote.ReviveActive && RVCapControllerForRevive::Instance()->HasVideoLeft() &&
           !GetSetPlayerDataValues::GetPlayOnFreeCondition() &&
           !ControlAndCheckManager::Instance()->HasAmountMoney(static_cast<float>(remote.NMMPlayPriceEndless));
}

std::function<void()> NoMoreMovesReviveButton::PromisedReward() {
    // The board is judged when the reward is paid, not when this function is made.
    return [] {
        auto& moves = *NoMoreMovesController::Instance();
        auto& panel = *NoMoreMovesPanel::Instance();
        // An open panel is proof enough; the stuck test, which can pulse buttons, runs only
        // without it.
        if (panel.Object().ActiveInHierarchy() || moves.CheckNMMConditions()) {
            moves.OnClickReviveButton();
            return panel.ClosePanel();
        }
        // The player found another way on, so he keeps a shuffle for the next time.
        GetSetPlayerDataValues::SetShuffleCountBooster(GetSetPlayerDataValues::GetShuffleCountBooster() + 1);
        Raise(EventTypesBooster::BOOSTER_UPDATE_BUTTONS);
    };
}

}  // namespace game
