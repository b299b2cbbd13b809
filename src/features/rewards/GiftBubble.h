#pragma once

#include <vector>

#include "core/Engine.h"
#include "core/records/Gifts.h"

namespace game {

class GiftRow;

/// Tells what a gift box holds, above the box that was tapped. There is one for all boxes of a screen, so that a second tap
/// closes the first answer.
class GiftBubble : public Component {
public:
    /// Above all that the parent holds so far, hidden.
    static GiftBubble& AddTo(GameObject& parent);

    /// Goes away by itself. Nothing shows where there are no gifts.
    void ShowAbove(GameObject& box, const std::vector<GiftInfos>& gifts);
    void Close();

    void OnFrame() override;

private:
    Ref<GameObject> _box;
    Ref<GiftRow> _gifts;
    Tween _tween;
};

}  // namespace game
