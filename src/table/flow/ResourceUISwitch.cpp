/*
 * Gives its own object's image one of two shapes on the first frame, by the remote header setting.
 */
#include "table/flow/ResourceUISwitch.h"

#include "core/CurrentGame.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/ui/Image.h"

namespace game {

void ResourceUISwitch::OnFirstFrame() {
    Object().Get<Image>()->SetShape(Remote().HeaderActive ? _withHeader : _withoutHeader);
}

}  // namespace game
