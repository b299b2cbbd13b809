/*
 * Builds the rows of the tuning pages for controls, picture quality and sound, and keeps the
 * sliders in step with them. A row holds a name, a range, a getter, a setter and a function for
 * its reset value. Each frame the getters feed the sliders without applying anything, while a
 * reset sends the initial values through the setters. Rows and Sliders are matched by index, so
 * they need the same order and a slider for each row.
 */
#include "features/devtools/TuningPanel.h"

#include <filesystem>

#include "core/GlobalVariables.h"
#include "core/events/FeatureEvents.h"
#include "core/records/GameData.h"
#include "engine/AssetPaths.h"
#include "engine/Preferences.h"
#include "features/devtools/SliderBinder.h"
#include "kit/SoundController.h"
#include "kit/quality/QualityController.h"

namespace game {

namespace {

// Wraps a constant as a function, because a row's reset value may also be computed when it is
// asked for.
std::function<float()> Fixed(float value) {
    return [value] { return value; };
}

// Counts the entries directly in the sound's folder, whatever they are, and that number becomes
// the upper end of its slider.
int CountClips(const SoundController::Sound& sound) {
    const std::filesystem::path folder = std::string(GENERATED_ASSETS_DIR) + "/Sounds/Music/" + sound.folder;
    std::error_code missing;
    // With the error code, a folder that cannot be opened gives an end iterator instead of an
    // exception, so the count is 0.
    return static_cast<int>(std::distance(std::filesystem::directory_iterator(folder, missing), {}));
}

}  // namespace

// A change of one value may bring others along.
void TuningPanel::OnFrame() {
    // Show does not call the setter, so reading the values back each frame does not apply them
    // again.
    for (std::size_t i = 0; i < Rows.size(); ++i) Sliders[i]->Show(Rows[i].get());
}

void TuningPanel::OnResetButtonClicked() {
    // Goes from first to last, so a row that sets others along with it must stand before them, or
    // it would overwrite their reset values.
    for (std::size_t i = 0; i < Rows.size(); ++i) Sliders[i]->UpdateGivenValue(Rows[i].initial());
}

std::vector<TuningRow> ControlSettings() {
    using G = GlobalVariables;
    // Fetches the settings at each call, so the rows keep no reference to an object that may be
    // replaced.
    auto saved = []() -> GameSettingsData& { return G::GameData->GameSettingsData; };
    // Sliders give fractions, and the casts cut them off: 1.9 on the movement type selects 1, and
    // 2 is reached only at the very end. The getter then puts the slider back on the whole number.
    return {
        {"Coin movement type", 0, 2, [=] { return static_cast<float>(saved().CoinMovementType); },
         [=](float value) { saved().CoinMovementType = static_cast<CoinMovementType>(value); }, Fixed(2)},
        {"Coin flight seconds", 0.05f, 1.5f, [=] { return saved().CoinTransitionDuration; },
         [=](float value) { saved().CoinTransitionDuration = value; }, Fixed(0.35f)},
        {"Coin appearance type", 0, 1, [=] { return static_cast<float>(saved().SpawnDecoratorType); },
         [=](float value) { saved().SpawnDecoratorType = static_cast<SpawnDecoratorType>(value); }, Fixed(1)},
        // It sets the two below along with it, so it comes before them.
        {"Slow coins", 0, 1, [] { return G::CurrentLevelData && G::CurrentLevelData->SlowCoins ? 1.0f : 0.0f; },
         [](float value) { G::CurrentLevelData->SetSlowCoins(static_cast<int>(value) == 1); }, Fixed(0)},
        {"Coin flight height", 0, 5, [] { return G::CoinTransitionHeight; },
         [](float value) { G::CoinTransitionHeight = value; }, Fixed(1)},
        {"Frames between coins", 1, 20, [] { return static_cast<float>(G::CoinTransitionDelay); },
         [](float value) { G::CoinTransitionDelay = static_cast<int>(value); }, Fixed(1)},
    };
}

// Each setter stores the value in the saved data and also hands it to the QualityController, so
// the choice is both kept and applied.
std::vector<TuningRow> QualitySettings() {
    auto saved = []() -> QualityData& { return GlobalVariables::GameData->QualityData; };
    return {
        {"Anti-aliasing (1 to 4)", 1, 4, [=] { return static_cast<float>(saved().AntiAlising); },
         [=](float value) {
             // The saved number is a step from 1 to 4, not the sample count: step 3 reads index 2
             // and passes 4. A step outside that range would miss the table.
             constexpr int kSamples[] = {0, 2, 4, 8};
             saved().AntiAlising = static_cast<int>(value);
             QualityController::Instance()->ChangeAntiAlising(kSamples[saved().AntiAlising - 1]);
         },
         Fixed(1)},
        {"Picture size", 0.25f, 1, [=] { return saved().RenderScale; },
         [=](float value) {
             saved().RenderScale = value;
             QualityController::Instance()->ChangeRenderScale(value);
         },
         Fixed(1)},
        {"Frames per second", 15, 120, [=] { return static_cast<float>(saved().FPS); },
         [=](float value) {
             // Cut to a whole number first, so the saved and the applied rate agree: 59.9 becomes
             // 59 for both.
             saved().FPS = static_cast<int>(value);
             QualityController::Instance()->ChangeFPS(saved().FPS);
         },
         Fixed(60)},
    };
}

std::vector<TuningRow> AudioSettings() {
    std::vector<TuningRow> rows;
    for (const SoundController::Sound& sound : SoundController::All()) {
        // Clips are numbered from 1, and a sound without a saved choice counts as clip 1. The
        // lambdas hold the sound by reference, so the entries of All() must outlive the rows.
        auto clip = [&sound] { return static_cast<float>(Preferences::GetInt(sound.preferenceKey, 1)); };
        auto choose = [&sound, clip](float value) {
            // Compared before the change is raised, since listeners may store the new number and
            // the two would then look equal. A drag from 2.3 to 2.8 stays on clip 2 and does not
            // play it again.
            const bool isNew = static_cast<int>(value) != static_cast<int>(clip());
            Raise(sound.change, AudioChangedEventParameters{static_cast<int>(value)});
            if (isNew) Raise(sound.play);
        };
        // The clip getter also serves as the reset value, so a reset raises the change with the
        // current number and plays nothing.
        rows.push_back({sound.folder, 1, static_cast<float>(CountClips(sound)), clip, choose, clip});
    }
    return rows;
}

}  // namespace game
