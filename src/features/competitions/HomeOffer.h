#pragma once

namespace game {

class IUIShowItem;

/// Queues a popup that nobody asked for. It waits for the home page; where there is none, it may come at any time.
void OfferAtHome(IUIShowItem* panel, int priority);

}  // namespace game
