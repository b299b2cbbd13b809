#pragma once

#include <vector>

#include "core/Engine.h"
#include "core/records/Gifts.h"

namespace game {

namespace kit {
struct Place;
}

/// Gifts side by side, around the middle of their place.
class GiftRow : public Component {
public:
    /// The place's height is that of a gift.
    static GiftRow& AddTo(GameObject& parent, const kit::Place& place);

    void Show(const std::vector<GiftInfos>& gifts);
    /// Where the gift of that number stands.
    Pose& PlaceOf(std::size_t index) const { return _items.at(index)->Transform(); }

private:
    std::vector<Ref<GameObject>> _items;
};

}  // namespace game
