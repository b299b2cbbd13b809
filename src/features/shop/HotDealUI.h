/*
 * Makes the panels of the three hot deals from one template, so that callers can handle each as a
 * `HotDealUIBase`.
 */
#pragma once

#include "features/shop/IAPUIItem.h"
#include "kit/QueuedPanel.h"
#include "kit/TimerUI.h"

namespace game {

/// One of the hot deals.
class HotDealUIBase : public QueuedPanel {
public:
    using QueuedPanel::QueuedPanel;

    Ref<game::IAPUIItem> IAPUIItem;
    Ref<game::TimerUI> TimerUI;

    void SetRemainingTimeText(const std::string& text) { TimerUI->SetTimerText(text); }
};

template <int Pack>
class HotDealUI : public Singleton<HotDealUI<Pack>, HotDealUIBase> {
public:
    // The number becomes part of the panel's name: `HotDealUI<2>` is "HotDeal1Pack2UI".
    HotDealUI() : Singleton<HotDealUI, HotDealUIBase>("HotDeal1Pack" + std::to_string(Pack) + "UI") {}
};

using HotDeal1Pack1UI = HotDealUI<1>;
using HotDeal1Pack2UI = HotDealUI<2>;
using HotDeal1Pack3UI = HotDealUI<3>;

}  // namespace game
