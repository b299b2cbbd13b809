#pragma once

#include <functional>
#include <vector>

#include "core/Engine.h"

namespace game {

class SliderBinder;

/// A live value of the game that developers may turn.
struct TuningRow {
    const char* name;
    float min, max;
    std::function<float()> get;
    std::function<void(float)> set;
    std::function<float()> initial;  ///< what the reset returns to
};

/// The values of one subject, from top to bottom.
class TuningPanel : public Component {
public:
    explicit TuningPanel(std::vector<TuningRow> rows) : Rows(std::move(rows)) {}
    void OnFrame() override;
    void OnResetButtonClicked();

    std::vector<TuningRow> Rows;
    std::vector<Ref<SliderBinder>> Sliders;
};

// Changes are saved with the game.
std::vector<TuningRow> CameraSettings();
std::vector<TuningRow> ControlSettings();
std::vector<TuningRow> QualitySettings();
/// Which clip each sound plays.
std::vector<TuningRow> AudioSettings();

}  // namespace game
