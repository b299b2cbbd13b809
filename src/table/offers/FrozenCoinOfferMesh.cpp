#include "table/offers/FrozenCoinOfferMesh.h"

#include "engine/render/ParticleSystem.h"
#include "table/board/BoardLayout.h"
#include "table/board/BoardMeshes.h"
#include "table/board/TemplateParts.h"

namespace game {

namespace {

constexpr float kScaleOfCoin = 0.2f, kSmallestScale = 0.01f;

}  // namespace

void FrozenCoinOfferMesh::SetFrozenCoinCount(int count) {
    FrozenMeshParent->Transform().SetLocalScale({1, 1, static_cast<float>(count) * kScaleOfCoin + kSmallestScale});
    FrozenSmokeParticle->Play();
}

FrozenCoinOfferMesh& FrozenCoinOfferMesh::Create(GameObject& firstCoin) {
    constexpr vec3 kPlace{0, 0, -0.15f};
    FrozenCoinOfferMesh* made = nullptr;
    GameObject::Create("OfferIce", &firstCoin, [&](GameObject& object) {
        object.Transform().SetLocalPosition(kPlace);
        made = &object.Add<FrozenCoinOfferMesh>();
        const BoardLayout& layout = BoardLayout::Get();
        GameObject& sloping = AddNode(AddUprightNode(object, kPlace), "Sloping", vec3(0),
                                      {glm::degrees(std::atan(layout.Places.Rise / layout.Places.Step)), 0, 0});
        const float radius = layout.Coin.Radius;
        // Long enough to cover the usual three coins once it is stretched.
        const float length = (radius + layout.Places.Step) * 2 / (3 * kScaleOfCoin + kSmallestScale);
        constexpr float kHeight = 0.3f, kBottom = -0.12f;
        vec4 color = BoardColor("Ice");
        color.a = 0.35f;
        made->FrozenMeshParent = &AddNode(sloping, "Stretched", {0, kBottom, -radius});
        auto& ice = AddMesh(*made->FrozenMeshParent, "Ice", BoardMeshes::IcePiece(), {0, 0, length / 2},
                            {.Color = color, .Gloss = 0.6f, .Rim = 0.2f});
        ice.Transform().SetLocalScale({radius * 2, kHeight, length});
        ice.CastsShadow = false;
        made->FrozenSmokeParticle = &AddParticles(sloping, ParticleStyle::CoinDust(), vec4(1), {0, kHeight, 0});
    });
    return *made;
}

}  // namespace game
