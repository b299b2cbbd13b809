/*
 * Runs the panel that sells boosters for money or a video. ObtainMore is the way in: it either
 * opens the panel and fills it through SetBooster, or buys on the spot. The chosen type and count
 * are kept, and both the buy button and the video offer work from them. Either way of paying ends
 * in OnObtained, which flies the icon and closes the panel.
 */
#include "features/boosters/BuyBoosterMenu.h"

#include "core/GameStateManager.h"
#include "engine/Wording.h"
#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "features/boosters/BuyBoosterWithRVButton.h"
#include "features/boosters/ChallengeBoosterButton.h"
#include "features/challenge/ChallengeModeUI.h"
#include "kit/pieces/PriceTag.h"
#include "table/flow/BoosterMenuUI.h"
#include "table/flow/ControlAndCheckManager.h"
#include "table/flow/MoneyVirtualController.h"

namespace game {

void BuyBoosterMenu::OnEnabled() {
    CanvasPanelBase::OnEnabled();
    // The player's money can change while the panel is open, so the video offer is decided anew
    // each time.
    Subscribe(EventTypes::MONEY_AMOUNT_CHANGED, this, &BuyBoosterMenu::OfferVideo);
}

void BuyBoosterMenu::OnDisabled() {
    CanvasPanelBase::OnDisabled();
    Unsubscribe(EventTypes::MONEY_AMOUNT_CHANGED, this, &BuyBoosterMenu::OfferVideo);
}

bool BuyBoosterMenu::ObtainMore(BoosterStock& stock, int count, bool isSoldOnPanel) {
    if (isSoldOnPanel) {
        Instance()->ChangeActivation(true);
        Instance()->SetBooster(stock.Kind().type, count);
        // False means only that nothing has been bought yet; the player may still buy on the
        // panel, and OnObtained then does the celebrating.
        return false;
    }
    const bool isBought = stock.ObtainBooster(count, BoosterPurchasedSubTypes::BUYWITHMONEY);
    if (!isBought) stock.ReportNotEnoughMoney();
    return isBought;
}

void BuyBoosterMenu::SetBooster(BoosterTypes type, int purchaseBoosterCount) {
    const BoosterStock stock(type);
    _boosterType = type;
    _purchaseBoosterCount = purchaseBoosterCount;
    boosterCountText->SetText("x" + std::to_string(purchaseBoosterCount));
    priceText->SetPrice(std::to_string(stock.Price(purchaseBoosterCount)));
    titleImage->SetPicture(stock.Kind().icon);
    titleText->SetText(TextInCapitals(stock.Kind().title));
    descriptionText->SetText(type == BoosterTypes::RENT ? "Get Rent Slots" : "Get Boosters");
    buyBoosterButtonWithRV->SetBooster(stock.Kind());
    OfferVideo();
}

void BuyBoosterMenu::OfferVideo() {
    const int price = BoosterStock(_boosterType).Price(_purchaseBoosterCount);
    const bool isAffordable = ControlAndCheckManager::Instance()->HasAmountMoney(static_cast<float>(price));
    // The video is for players who can't pay: at a price of 100 and a count of 3 the cost is 300,
    // so with 250 in hand the video shows if its own conditions allow it.
    buyBoosterButtonWithRV->Object().SetActive(!isAffordable && buyBoosterButtonWithRV->IsAllowed());
}

void BuyBoosterMenu::OnClickBuyButton() {
    BoosterStock stock(_boosterType);
    if (stock.ObtainBooster(_purchaseBoosterCount, BoosterPurchasedSubTypes::BUYWITHMONEY))
        return OnObtained(*buyBoosterButton);
    // The panel stays open after a refusal, with a notice at the price.
    stock.ReportNotEnoughMoney();
    MoneyVirtualController::Instance()->SpawnNotEnoughMoneyVirtualAndSet(priceText->Transform().Position(), 1, 2, true);
}

// The target depends on the screen: challenge levels have their own buttons, elsewhere the bar is
// asked. If the bar has no button for the type, there is no flight, but the panel still closes.
void BuyBoosterMenu::OnObtained(const GameObject& from) {
    if (GameStateManager::Instance()->CheckGameState(GameStates::CHALLENGE_MODE)) {
        ChallengeBoosterButton& target = ChallengeModeUI::Instance()->GetBoosterButton(_boosterType);
        MoneyVirtualController::Instance()->MoveBoosterVisualToTarget(_boosterType, from.Transform(),
                                                                      target.Transform().Position(),
                                                                      [button = Ref(&target)] { button->Indicate(); });
    } else if (auto* target = BoosterMenuUI::Instance()->FindButton(_boosterType))
        MoneyVirtualController::Instance()->MoveBoosterVisualToTarget(_boosterType, from.Transform(), *target);
    OnClickCloseButton();
}

}  // namespace game
