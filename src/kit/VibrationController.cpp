/*
 * Passes haptic presets on to the current haptics service, subject to the player's setting.
 */
#include "kit/VibrationController.h"

#include "core/GlobalVariables.h"
#include "core/records/GameData.h"
#include "services/Services.h"

namespace game {

void VibrationController::Haptic(HapticPreset preset) {
    if (IsVibrationActive()) services::Services::Current().haptics->Play(preset);
}

bool VibrationController::IsVibrationActive() const {
    // While there is no game data this counts as off, and the pointer isn't followed.
    return GlobalVariables::GameData && GlobalVariables::GameData->Settings.Vibration;
}

void SelectionHaptic() {
    if (auto* vibration = VibrationController::Instance()) vibration->SelectionHaptic();
}

}  // namespace game
