/*
 * Lays gifts out in a centred row, building the pieces anew at each `Show` and shrinking them when
 * the place is too narrow.
 */
#include "features/rewards/GiftRow.h"

#include "features/rewards/GiftKind.h"
#include "kit/pieces/Pieces.h"

namespace game {

GiftRow& GiftRow::AddTo(GameObject& parent, const kit::Place& place) {
    return kit::AddObject(parent, "Gifts", place).Add<GiftRow>();
}

void GiftRow::Show(const std::vector<GiftInfos>& gifts) {
    for (const auto& item : _items) item->Destroy();
    _items.clear();
    const vec2 room = Rect().SizeDelta();
    const auto count = static_cast<float>(gifts.size());
    // In a place of 700 by 112, up to five gifts stand 140 apart at full size; ten stand 70 apart
    // and are 63 wide. The 1 keeps an empty list from dividing by zero.
    const float step = glm::min(room.y * 1.25f, room.x / glm::max(count, 1.0f));
    const float size = glm::min(room.y, step * 0.9f);
    for (const GiftInfos& gift : gifts) {
        // The items made so far give this gift's number: three gifts stand at -1, 0 and 1 steps.
        const float x = (static_cast<float>(_items.size()) - (count - 1) / 2) * step;
        GameObject& item = kit::AddObject(Object(), "Gift", {.position = {x, 0}, .size = vec2(size)});
        kit::AddIcon(item, IconOf(gift.GiftType), {.position = {0, size * 0.14f}, .size = vec2(size * 0.7f)});
        kit::AddLabel(item, "Amount", AmountText(gift), size * 0.34f,
                      {.position = {0, size * -0.35f}, .size = {step, size * 0.4f}});
        _items.emplace_back(&item);
    }
}

}  // namespace game
