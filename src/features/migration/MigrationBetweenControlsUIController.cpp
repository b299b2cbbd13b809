/*
 * Builds and runs a popup that leads through an update notice, the exchanged money and a bonus.
 * The pages are sections of one panel, kept in _sections, and SetCurrentSection shows one at a
 * time. MigrationBetweenControls fills in the amounts with ShowAmounts before it queues the panel.
 * Enabling then starts at the notice, and the confirm button turns the pages. On the last page it
 * closes the panel and brings the money display up to date.
 */
#include "features/migration/MigrationBetweenControlsUIController.h"

#include <cmath>

#include "core/CurrentGame.h"
#include "core/records/LevelValuesVirtual.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "kit/IndicatorCanvas.h"
#include "kit/pieces/PanelFrame.h"
#include "table/flow/MoneyManager.h"
#include "table/flow/MoneyVirtualController.h"

namespace game {

void MigrationBetweenControlsUIController::AddTo(GameObject& canvas) {
    using namespace kit;
    GameObject::CreateUI("MigrationPanel", &canvas, [](GameObject& object) {
        object.SetActive(false);
        object.Rect().SetAnchors({0, 0}, {1, 1});
        auto& panel = object.Add<MigrationBetweenControlsUIController>();
        PanelLook look;
        look.title = "UPDATE";
        look.buttonName = "MigrationConfirmButton";
        look.buttonText = "LevelEnd_ContinueButton";
        // With no close button, the confirm button leads through the pages in order.
        look.hasCloseButton = false;
        PanelParts parts = BuildPanel(panel, look);
        parts.button->OnClick([&panel] { panel.OnClickConfirmButton(); });
        // Makes one hidden page with an icon and a text and files it under its type.
        // SetCurrentSection can only show what is filed here.
        auto addSection = [&](PopUpTypes type, const char* name, const char* icon, const char* text) -> GameObject& {
            GameObject& section = AddLayer(*parts.body, name);
            section.SetActive(false);
            AddIcon(section, icon, {.position = {0, 190}, .size = vec2(190)});
            AddLabel(section, "Text", text, 56, {.position = {0, 10}, .size = {740, 150}}).SetWrapping(true);
            panel._sections[type] = &section;
            return section;
        };
        addSection(PopUpTypes::UpdateNotice, "UpdateNoticePopup", "gift",
                   "The game has grown: new tables and new prices.");
        // The two labels start empty: Conversion::Show later writes the old amount left of the
        // arrow and the new one right of it.
        auto addConversion = [](GameObject& section) -> Conversion {
            AddLabel(section, "Arrow", "\u2192", 76, {.position = {0, -114}, .size = {100, 100}});
            return {&AddLabel(section, "From", "", 76, {.position = {-190, -120}, .size = {300, 100}}),
                    &AddLabel(section, "To", "", 76, {.position = {190, -120}, .size = {300, 100}})};
        };
        panel._money = addConversion(addSection(PopUpTypes::CurrencyConversion, "CurrencyConversionPopup", "coin",
                                                "We exchanged your coins for new ones!"));
        panel._skipIts = addConversion(addSection(PopUpTypes::SkipItConversion, "SkipItConversionPopup", "ticket",
                                                  "We exchanged your coupons for coins!"));
        GameObject& bonus = addSection(PopUpTypes::BonusReward, "BonusRewardPopup", "coin", "And this is for you!");
        panel._bonus = &AddLabel(bonus, "Reward", "", 100, {.position = {0, -120}, .size = {400, 120}});
    });
}

void MigrationBetweenControlsUIController::Conversion::Show(long before, long after) const {
    from->SetText(std::to_string(before));
    to->SetText(std::to_string(after));
}

void MigrationBetweenControlsUIController::ShowAmounts(float oldMoney, int newMoney, int bonus) {
    // The old amount is a float and is shown rounded: 1234.5 reads 1235.
    _money.Show(std::lround(oldMoney), newMoney);
    _bonus->SetText(std::to_string(bonus));
}

// Call it on a panel that is enabled already, since enabling goes back to the notice.
void MigrationBetweenControlsUIController::ShowSkipItConversion(int skipIts, int newMoney) {
    _skipIts.Show(skipIts, newMoney);
    SetCurrentSection(PopUpTypes::SkipItConversion);
}

void MigrationBetweenControlsUIController::OnEnabled() {
    // Set on each enabling, so a panel that is opened again starts at the first page too.
    SetCurrentSection(PopUpTypes::UpdateNotice);
    QueuedPanel::OnEnabled();
}

void MigrationBetweenControlsUIController::SetCurrentSection(PopUpTypes section) {
    _currentSection = section;
    // Goes over all the sections, so None hides every page.
    for (const auto& [type, object] : _sections) object->SetActive(type == section);
}

void MigrationBetweenControlsUIController::OnClickConfirmButton() {
    // The second half of a double tap isn't meant for a page that the player hasn't seen yet.
    if (popUpOpenTween.IsActive()) return;
    switch (_currentSection) {
        case PopUpTypes::None: return;
        case PopUpTypes::UpdateNotice: SetCurrentSection(PopUpTypes::CurrencyConversion); break;
        case PopUpTypes::CurrencyConversion:
        case PopUpTypes::SkipItConversion: SetCurrentSection(PopUpTypes::BonusReward); break;
        case PopUpTypes::BonusReward:
            // Cleared before closing, so a further tap ends at the None case and can't close the
            // panel or send the coins a second time.
            _currentSection = PopUpTypes::None;
            OnClickCloseButton();
            // The level's amount has held the converted money and the bonus since Migrate. This
            // passes it on to MoneyManager and adds nothing.
            MoneyManager::Instance()->SetMoneyAmount(Level().CurrentMoneyAmount);
            MoneyVirtualController::Instance()->SpawnMoneyVirtualAndSetForCanvas(
                _bonus->Transform(), 15, &IndicatorCanvas::Instance()->Object(), 1);
            return;
    }
    // Reached only when a page was turned; the closing step has returned above.
    OpenPopUpSequence(0.75f, 0.25f);
}

}  // namespace game
