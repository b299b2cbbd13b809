/*
 * Shrinks a copy of a coin to nothing. The copy takes over the pose, mesh, material and face at
 * once, so the coin itself may go right after the call.
 */
#include "table/board/look/VanishingCoin.h"

#include "engine/render/MeshRenderer.h"
#include "table/board/coins/CoinBase.h"

namespace game {

void ShowVanishing(const CoinBase& coin) {
    constexpr float kSeconds = 0.25f;
    const auto& body = *coin.Object().GetInChildren<MeshRenderer>();
    GameObject& picture = GameObject::Create("VanishingCoin", nullptr, [&body](GameObject& object) {
        object.Transform().SetPosition(body.Transform().Position());
        object.Transform().SetRotation(body.Transform().Rotation());
        object.Add<MeshRenderer>(body.GetMesh(), body.Material).SetFace(body.Face());
    });
    // The picture has no parent and no other owner here, so it has to destroy itself at the end.
    Tween::ScaleTo(picture.Transform(), 0, kSeconds).Ease(Ease::InQuad).OnComplete([&picture] { picture.Destroy(); });
}

}  // namespace game
