#include "table/flow/NoMoreMovesReviveButton.h"

#include "core/CurrentGame.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/remote/RemoteConfigData.h"
#include "table/flow/ControlAndCheckManager.h"
#include "table/flow/NoMoreMovesController.h"
#include "table/flow/NoMoreMovesPanel.h"

namespace game {

bool NoMoreMovesReviveButton::IsOffered() {
    const RemoteConfigData& remote = Remote();
    return remote.ReviveActive && RVCapControllerForRevive::Instance()->HasVideoLeft() &&
           !GetSetPlayerDataValues::GetPlayOnFreeCondition() &&
           !ControlAndCheckManager::Instance()->HasAmountMoney(static_cast<float>(remote.NMMPlayPriceEndless));
}

void NoMoreMovesReviveButton::GiveReward() {
    NoMoreMovesController::Instance()->OnClickReviveButton();
    NoMoreMovesPanel::Instance()->ClosePanel();
}

}  // namespace game
