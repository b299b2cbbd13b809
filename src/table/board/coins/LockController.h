#pragma once

#include "table/board/coins/CoinBase.h"

namespace game {

struct CoinMaterial;
/// A lock over a group of coins; the key coin with the same group id opens it.
class LockController : public Component {
public:
    std::string Guiid;
    CoinList AttachedCoins;
    vec3 placementEulerAngle{0};
    Ref<GameObject> KeyTargetTransform;  ///< where the key lands
    Ref<MeshRenderer> lockMeshRenderer;

    const std::string& GetGUIID() const { return Guiid; }
    void SetGUIID(std::string value) { Guiid = std::move(value); }
    void SetParent(GameObject* parent);
    void SetLockMaterial(const CoinMaterial* material);

    void OnEnabled() override;
    void OnDisabled() override;

private:
    Tween _openSequence;
};

}  // namespace game
