/*
 * Loads the deal chance from the preferences at creation and writes each new value back; with
 * nothing saved, the default from the header stays.
 */
#include "table/board/coins/InGameElementsController.h"

#include "engine/Preferences.h"

namespace game {

namespace {
constexpr std::string_view kDealPercent = "InGameElementDealPercent";
}

void InGameElementsController::OnCreated() {
    if (Preferences::Has(kDealPercent)) SetInGameElementDealPercent(Preferences::GetFloat(kDealPercent));
}

void InGameElementsController::SetInGameElementDealPercent(float value) {
    ingameElementDealPercent = value;
    Preferences::SetFloat(kDealPercent, value);
}

}  // namespace game
