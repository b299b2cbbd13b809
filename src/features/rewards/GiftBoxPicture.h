#pragma once

#include "core/Engine.h"

namespace game {

namespace kit {
struct Place;
}

/// A drawn gift box with a bow. There are 13 of them, told apart by their colours.
class GiftBoxPicture : public Component {
public:
    static GiftBoxPicture& AddTo(GameObject& parent, const kit::Place& place, int picture = 0);

    /// Chooses the box, closed.
    void Show(int picture);
    /// The part that comes off, with the bow.
    GameObject& Lid() const { return *_lid; }
    void Close();

private:
    Ref<GameObject> _body, _lid;
};

}  // namespace game
