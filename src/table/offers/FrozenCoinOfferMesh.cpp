#include "table/offers/FrozenCoinOfferMesh.h"

#include "engine/render/ParticleSystem.h"
#include "table/board/look/BoardTemplates.h"
#include "table/board/look/TemplateParts.h"

namespace game {

void FrozenCoinOfferMesh::OnEnabled() { FrozenSmokeParticle->Play(); }

FrozenCoinOfferMesh& FrozenCoinOfferMesh::Create(GameObject& topCoin, int coinCount) {
    FrozenCoinOfferMesh* made = nullptr;
    GameObject::Create("OfferIce", &topCoin, [&](GameObject& object) {
        object.SetActive(false);
        made = &object.Add<FrozenCoinOfferMesh>();
        GameObject& upright = AddUprightNode(object, vec3(0));
        for (int coin = 0; coin < coinCount; ++coin) AddIce(upright, -coin, 0.4f);
        made->FrozenSmokeParticle = &AddParticles(upright, ParticleStyle::CoinDust(), vec4(1));
    });
    return *made;
}

}  // namespace game
