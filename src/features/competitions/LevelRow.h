#pragma once

#include "core/Engine.h"

namespace engine {
class Image;
}

namespace game {

class GiftBoxPicture;
class WinStreakManager;

/// One step of the win streak's path, with its gift beside it.
class LevelRow : public Component {
public:
    static LevelRow& Create(GameObject& path, int step, vec2 place);

    /// Steps up to that win count are painted as done.
    void Paint(int winCount);
    /// A claimed gift is ticked off.
    void ShowGift();
    /// Where the player stands on this step.
    vec2 ArrowPlace() const;
    /// Null on a step without gifts.
    GameObject* GetGiftBox() const { return _gift.Get(); }

private:
    int _step = 0;
    Ref<Image> _disc;
    Ref<GameObject> _gift;
    Ref<GameObject> _claimed;
};

}  // namespace game
