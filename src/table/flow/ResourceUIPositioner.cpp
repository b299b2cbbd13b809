/*
 * Sets the height of the resource container and the colour of the money text once, on the first
 * frame, by the remote header setting.
 */
#include "table/flow/ResourceUIPositioner.h"

#include "core/CurrentGame.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/ui/Label.h"

namespace game {

void ResourceUIPositioner::OnFirstFrame() {
    const bool hasHeader = Remote().HeaderActive;
    // Only y is chosen here; x stays as it was placed.
    container->Rect().SetAnchoredPosition({container->Rect().AnchoredPosition().x, hasHeader ? -70 : -60});
    moneyText->SetColor(hasHeader ? textColorWithHeader : textColorWithoutHeader);
}

}  // namespace game
