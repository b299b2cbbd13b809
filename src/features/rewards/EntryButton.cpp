/*
 * Builds a square button with a count badge on its corner and keeps that badge up to date.
 */
#include "features/rewards/EntryButton.h"

#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "kit/pieces/Pieces.h"

namespace game {

EntryButton EntryButton::AddTo(GameObject& parent, const char* name, const char* icon, float size, Action onClick) {
    using namespace kit;
    Button& button = AddSquareButton(parent, name, icon, {.size = vec2(size)});
    button.OnClick(std::move(onClick));
    // The owner switches the button on when it is wanted.
    button.Object().SetActive(false);
    Image& badge = AddBox(button.Object(), "Badge", RoundShape(0xEC4257, 4),
                          {.anchor = {0, 1}, .position = {8, -6}, .size = vec2(46)});
    return {&button.Object(), &badge.Object(), &AddLabel(badge.Object(), "Text", "", 32, {.size = {40, 40}})};
}

void EntryButton::SetCount(int count) const {
    notificationText->SetText(std::to_string(count));
    // The text is a child of the badge, so hiding the badge hides a 0 as well.
    notificationBackground->SetActive(count > 0);
}

}  // namespace game
