#pragma once

#include <string>

#include "core/Engine.h"
#include "engine/ui/Label.h"

namespace game {

/// One look of a feature's button beside the table, with a number on its corner.
struct EntryButton {
    Ref<GameObject> button;
    Ref<GameObject> notificationBackground;
    Ref<Label> notificationText;

    /// Hidden at first.
    static EntryButton AddTo(GameObject& parent, const char* name, const char* icon, float size, Action onClick);

    /// Nothing shows for 0.
    void SetCount(int count) const;
    Tween MoveTo(float x) const { return Tween::LocalMoveAxisTo(button->Transform(), 0, x, 1).Ease(Ease::OutCubic); }
};

}  // namespace game
