/*
 * Shows a price or the free text beside a button's words and refits the line at once, then again
 * at the end of each frame.
 */
#include "kit/pieces/PriceTag.h"

#include "engine/ui/Label.h"
#include "kit/pieces/Row.h"

namespace game::kit {

namespace {

void FitWidth(Label& label) { label.Rect().SetSizeDelta({label.PreferredWidth() + 4, label.Rect().SizeDelta().y}); }

}  // namespace

void PriceTag::SetPrice(const std::string& amount) { Show(amount, true); }

void PriceTag::SetFree() { Show("ShopPanel_ButtonFree", false); }

void PriceTag::Show(const std::string& text, bool isMoney) {
    _price->SetText(text);
    _coinImage->SetActive(isMoney);
    Fit();
}

void PriceTag::Fit() {
    constexpr float kMargin = 36;
    FitWidth(*_words);
    FitWidth(*_price);
    Object().Get<Row>()->Arrange();
    // The row must be arranged first, as its new width is measured here. A button 624 wide leaves
    // 552, so a row of 690 shrinks to 0.8; a shorter one isn't enlarged.
    const float room = Object().Parent()->Rect().Size().x - 2 * kMargin;
    Transform().SetLocalScale(glm::min(1.0f, room / Rect().Size().x));
}

}  // namespace game::kit
