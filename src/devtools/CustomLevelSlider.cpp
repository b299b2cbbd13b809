/*
 * Stores the slider's value as the level to load and shows it. Each enabling sets the slider to -1
 * first.
 */
#include "devtools/CustomLevelSlider.h"

#include "core/GlobalVariables.h"
#include "devtools/SliderBinder.h"
#include "engine/ui/Label.h"

namespace game {

void CustomLevelSlider::OnEnabled() { slider->UpdateGivenValue(-1); }

void CustomLevelSlider::OnValueChanged(float value) {
    // The cast drops the fraction: 4.9 gives 4.
    GlobalVariables::CustomLoadLevel = static_cast<int>(value);
    slider->valueText->SetText("C.P.Real: " + std::to_string(GlobalVariables::CustomLoadLevel));
}

}  // namespace game
