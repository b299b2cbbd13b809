#pragma once

#include <string>
#include <vector>

#include "core/Engine.h"
#include "engine/ui/Label.h"
#include "features/shop/HotDealTimerHelper.h"

namespace game {

struct IAPPurchaseEventParameters;
struct LevelUpEParams;
struct NewDayEParams;
class HotDealUIBase;

/// Offers the hot deal of these days, once by itself and then at a button, until it's bought.
class HotDealController : public Singleton<HotDealController> {
public:
    struct OpenButton {
        Ref<GameObject> object;
        Ref<Label> time;
    };
    /// On the gameplay screen and on the home page.
    std::vector<OpenButton> Buttons;

    /// `showNow` shows it over whatever is open.
    void OfferHotDeal(bool showNow);

    void OnEnabled() override;
    void OnFirstFrame() override;
    void OnFrame() override;
    void OnDisabled() override;

private:
    using Phase = HotDealTimerHelper::HotDealPhase;
    static HotDealUIBase* GetOfferUI(Phase phase);
    void ActivationButtons();
    void Execute();
    void TakeCurrentOffer();
    void OnNewDay(const NewDayEParams& day);
    void OnLevelUp(const LevelUpEParams& levelUp);
    void OnPurchaseSucceed(const IAPPurchaseEventParameters& purchase);

    Ref<HotDealUIBase> _currentOfferUI;
    float _timer = 1;
};

}  // namespace game
