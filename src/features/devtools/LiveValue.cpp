/*
 * Holds the table of values that testers can read and change while the game runs, each row pairing
 * a function that gives the text with one that makes the next change. Most changes step through a
 * cycle, so repeated presses come back to where they were. LiveText reads its row anew in each
 * frame, so its label also follows changes made elsewhere. The preset and the device have no plain
 * switch and get their own step functions.
 */
#include "features/devtools/LiveValue.h"

#include "core/CurrentGame.h"
#include "core/PlayerPrefController.h"
#include "core/PlayerPrefManager.h"
#include "core/Utility.h"
#include "core/remote/ForcedVersion.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/Names.h"
#include "engine/TweenSettings.h"
#include "engine/Wording.h"
#include "engine/ui/Label.h"
#include "features/devtools/UsageTester.h"
#include "kit/BackgroundManager.h"
#include "kit/quality/QualitySettingsGeneral.h"
#include "reports/ads/InterstitialBidFloorCPM.h"

namespace game {

namespace {

ForcedVersion takenVersion = ForcedVersion::None;

// The remainder makes the presets a ring from 1 to V2_5_8_Bucket1: the last one gives remainder 0
// and so 1, any earlier one just moves up by one. The value 0 is never reached this way.
void TakeNextVersion() {
    takenVersion = static_cast<ForcedVersion>(
        static_cast<int>(takenVersion) % static_cast<int>(ForcedVersion::V2_5_8_Bucket1) + 1);
    ForceVariables(*GlobalVariables::FirebaseRemoteConfigData, takenVersion);
}

std::string DeviceKind() {
    const auto& quality = *QualitySettingsGeneral::Instance();
    return (quality.IsIOS ? "iOS " : "") + std::string(EnumName(quality.CurrentDeviceCapability));
}

/// Shows the game as on the next stronger device, and after the strongest as on the other system's weakest.
void TakeNextDevice() {
    using Strength = QualitySettingsGeneral::DeviceCapabilities;
    auto& quality = *QualitySettingsGeneral::Instance();
    // Below HIGH, one step up on the same system is enough; only the strongest goes on to the
    // switch of systems.
    if (quality.CurrentDeviceCapability != Strength::HIGH)
        return quality.FitTo(static_cast<Strength>(static_cast<int>(quality.CurrentDeviceCapability) + 1));
    // The flip comes first because the next line picks the weakest level of the system just
    // switched to: LOW on iOS, VERY_LOW otherwise.
    quality.IsIOS = !quality.IsIOS;
    quality.FitTo(quality.IsIOS ? Strength::LOW : Strength::VERY_LOW);
}

// The flag is a template argument because LiveValue holds plain function pointers, which cannot
// carry a captured address.
template <bool* Flag>
std::string FlagText() {
    return *Flag ? "ON" : "OFF";
}

template <bool* Flag>
void Switch() {
    *Flag = !*Flag;
}

// Kept in the preferences under a test key, 0 when unset. The "Bid floor" row moves it through 0
// to 7, as (7 + 1) % 8 is 0 again.
int BidTry() { return PlayerPrefController::Get(PlayerPrefKeys::TEST_KEY_1, 0); }

/// After an interstitial that earned a cent.
std::string BidFloor() {
    return "$" + Utility::AbbreviateNumber(static_cast<float>(InterstitialBidFloorCPM::GetNewCpmFloor(0.01, BidTry())));
}

// The lambdas capture nothing, so they convert to function pointers and the table can be constant.
// Singletons are looked up when a row is used, not when the table is built.
constexpr LiveValue kLiveValues[] = {
    {"Safe tweens", &FlagText<&TweenSettings::SafeMode>, &Switch<&TweenSettings::SafeMode>},
    {"Tween log", &FlagText<&TweenSettings::DebugMode>, &Switch<&TweenSettings::DebugMode>},
    {"Preset", [] { return std::string(EnumName(takenVersion)); }, &TakeNextVersion},
    {"Progress", [] { return std::to_string(PlayerPrefManager::LoadLevelProgress()); },
     [] { PlayerPrefManager::SaveLevelProgress(PlayerPrefManager::LoadLevelProgress() + 1); }},
    {"Charges", [] { return UsageTester::Instance()->Charges(); }, [] { UsageTester::Instance()->UseCharge(); }},
    {"Left today", [] { return UsageTester::Instance()->UsesToday(); }, [] { UsageTester::Instance()->UseToday(); }},
    {"Device", &DeviceKind, &TakeNextDevice},
    {"Bid floor", &BidFloor, [] { PlayerPrefController::Set(PlayerPrefKeys::TEST_KEY_1, (BidTry() + 1) % 8); }},
    {"Colour", [] { return BackgroundManager::Instance()->GetColorNameByIndex(0); },
     [] { BackgroundManager::Instance()->ChangeButtonColor(0); }},
};

}  // namespace

// The span views a static table, so it stays valid as long as the program runs.
std::span<const LiveValue> LiveValue::All() { return kLiveValues; }

void LiveText::OnFrame() {
    Object().Get<Label>()->SetText(TextInCapitals(std::string(_value.name) + ": " + _value.value()));
}

}  // namespace game
