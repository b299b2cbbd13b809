/*
 * Builds the ice disc and the smoke on the top coin of an offer. Create leaves the new object
 * switched off, and switching it on later starts the smoke through OnEnabled.
 */
#include "table/offers/FrozenCoinOfferMesh.h"

#include "engine/render/ParticleSystem.h"
#include "table/board/look/BoardLayout.h"
#include "table/board/look/BoardMeshes.h"
#include "table/board/look/TemplateParts.h"

namespace game {

void FrozenCoinOfferMesh::OnEnabled() { FrozenSmokeParticle->Play(); }

FrozenCoinOfferMesh& FrozenCoinOfferMesh::Create(GameObject& topCoin) {
    FrozenCoinOfferMesh* made = nullptr;
    GameObject::Create("OfferIce", &topCoin, [&](GameObject& object) {
        // OnEnabled uses FrozenSmokeParticle, which is set only at the end of this block, so the
        // object must not become active before then.
        object.SetActive(false);
        made = &object.Add<FrozenCoinOfferMesh>();
        vec4 color = BoardColor("Ice");
        color.a = 0.6f;
        // A thin disc under the coin's face, whose number stays clear.
        auto& disc = AddMesh(object, "Disc", BoardMeshes::Coin(), {0, -0.02f, 0}, {.Color = color, .Gloss = 0.7f});
        disc.Transform().SetLocalScale({1.1f, 0.5f, 1.1f});
        disc.CastsShadow = false;
        made->FrozenSmokeParticle = &AddParticles(object, ParticleStyle::CoinDust(), vec4(1));
    });
    return *made;
}

}  // namespace game
