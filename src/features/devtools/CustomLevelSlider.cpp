/*
 * Sets the slider to -1 on enabling, and writes each changed value, cut to a whole number, to
 * CustomLoadLevel and the slider's label.
 */
#include "features/devtools/CustomLevelSlider.h"

#include "core/GlobalVariables.h"
#include "engine/ui/Label.h"
#include "features/devtools/SliderBinder.h"

namespace game {

void CustomLevelSlider::OnEnabled() { slider->UpdateGivenValue(-1); }

void CustomLevelSlider::OnValueChanged(float value) {
    GlobalVariables::CustomLoadLevel = static_cast<int>(value);
    slider->valueText->SetText("C.P.Real: " + std::to_string(GlobalVariables::CustomLoadLevel));
}

}  // namespace game
