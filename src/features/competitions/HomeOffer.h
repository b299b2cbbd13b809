#pragma once

namespace game {

class IUIShowItem;

/// Queues a popup that nobody asked for. It waits for the home page or, where there is none, for the
/// normal table: a challenge level's clock would run on below it.
void OfferAtHome(IUIShowItem* panel, int priority);

}  // namespace game
