/*
 * Puts together the board's objects from components, meshes, signs and particles. Each maker fills
 * its object inside the callback given to GameObject::Create, and hands the parts that a component
 * works with to that component's fields. For coins, the kind chooses the component, the body mesh
 * and the pool. Decorations are laid out around the coin they belong to, using the spacing and
 * lean of the board's layout.
 */
#include "engine/physics/Collider.h"
#include "engine/render/MeshRenderer.h"
#include "engine/render/ParticleSystem.h"
#include "engine/render/WorldSign.h"
#include "table/board/BoardLayers.h"
#include "table/board/coins/BombController.h"
#include "table/board/coins/CoinKinds.h"
#include "table/board/coins/CoinTraits.h"
#include "table/board/coins/IcedCoinMesh.h"
#include "table/board/coins/LockController.h"
#include "table/board/coins/QuestionMark.h"
#include "table/board/coins/StickRopeController.h"
#include "table/board/look/BoardLayout.h"
#include "table/board/look/BoardMeshes.h"
#include "table/board/look/BoardTemplates.h"
#include "table/board/look/CoinMovement.h"
#include "table/board/look/TemplateParts.h"
#include "table/board/slots/SlotPlacePoint.h"
#include "table/board/slots/WoodBase.h"
#include "table/board/slots/WoodCrusherMovement.h"
#include "table/offers/CoinOfferTransparent.h"

namespace game {

namespace {

// Has no default case, so a value outside the listed kinds falls through to the throw. None makes
// the same coin as InGameCoin, and PoolOfCoin pairs the two in the same way.
CoinBase& AddCoinKind(GameObject& coin, CoinUsageType kind) {
    switch (kind) {
        case CoinUsageType::InGameCoin:
        case CoinUsageType::None: return coin.Add<CoinIngame>();
        case CoinUsageType::HiddenCoin: return coin.Add<CoinHidden>();
        case CoinUsageType::Rainbow: return coin.Add<CoinRainbow>();
        case CoinUsageType::BombedCoin: return coin.Add<CoinBombed>();
        case CoinUsageType::LockedCoin: return coin.Add<CoinLocked>();
        case CoinUsageType::KeyCoin: return coin.Add<CoinKey>();
        case CoinUsageType::IcedCoin: return coin.Add<CoinIced>();
        case CoinUsageType::StickedCoin: return coin.Add<CoinSticked>();
        case CoinUsageType::TransparentForAdsCoin: return coin.Add<CoinOfferTransparent>();
    }
    ThrowNoSuchCoin();
}

// Only the rainbow and key coins have a shape of their own; the other kinds share the plain one.
MeshPtr BodyOf(CoinUsageType kind) {
    if (kind == CoinUsageType::Rainbow) return BoardMeshes::RainbowCoin();
    return kind == CoinUsageType::KeyCoin ? BoardMeshes::KeyCoin() : BoardMeshes::Coin();
}

}  // namespace

std::optional<PoolingItemTypes> PoolOfCoin(CoinUsageType kind) {
    switch (kind) {
        case CoinUsageType::InGameCoin:
        case CoinUsageType::None: return PoolingItemTypes::IN_GAME_COIN;
        case CoinUsageType::TransparentForAdsCoin: return PoolingItemTypes::OFFER_COIN;
        case CoinUsageType::HiddenCoin: return PoolingItemTypes::HIDDEN_COIN;
        case CoinUsageType::Rainbow: return PoolingItemTypes::RAINBOW_COIN;
        case CoinUsageType::IcedCoin: return PoolingItemTypes::ICED_COIN;
        case CoinUsageType::StickedCoin: return PoolingItemTypes::STICKED_COIN;
        // These three belong to no pool, so the caller has to make them anew.
        case CoinUsageType::BombedCoin:
        case CoinUsageType::LockedCoin:
        case CoinUsageType::KeyCoin: return std::nullopt;
    }
    ThrowNoSuchCoin();
}

CoinBase& CreateCoin(CoinUsageType kind) {
    // Set inside the callback, which must therefore have run by the time Create returns.
    CoinBase* made = nullptr;
    GameObject::Create("Coin", nullptr, [&](GameObject& coin) {
        coin.Layer = CoinLayer;
        coin.Transform().SetLocalEulerAngles({0, 180, 0});
        made = &AddCoinKind(coin, kind);
        coin.Add<CoinMovement>();
        float width = BoardLayout::Get().Coin.Radius * 2;
        // The box is as wide and deep as the coin's diameter and as high as its thickness.
        coin.Add<Collider>(vec3(width, BoardLayout::Get().Coin.Thickness, width));
        // CoinMovement finds this child by the name "Body" to flip it and to read its colour, so
        // the name must stay.
        auto& body = AddMesh(coin, "Body", BodyOf(kind));
        // The same angles from which a flip starts and to which it returns. Together with the
        // coin's own half turn they make a full one.
        body.Transform().SetLocalEulerAngles({0, 180, 0});
        body.CastsShadow = kind != CoinUsageType::TransparentForAdsCoin;
    });
    return *made;
}

GameObject& CreateQuestionMark() {
    return GameObject::Create("QuestionMark", nullptr, [](GameObject& object) {
        auto& mark = object.Add<QuestionMark>();
        AddSign(object, {0, -0.45f, -0.05f}, 0.64f, "?");
        mark.disappearingParticle = &AddParticles(object, ParticleStyle::Sparkle(), BoardColor("Sparkle"));
    });
}

namespace {

// The icon stands at kIconPlace from its coin, so moving the parts back by as much centres the
// chain on the coin. The three parts are turned by 0, 120 and 240 degrees.
std::vector<Ref<GameObject>> AddChain(GameObject& parent) {
    std::vector<Ref<GameObject>> parts;
    for (int i = 0; i < BoardMeshes::kChainParts; ++i) {
        GameObject& part = AddMesh(parent, "Chain", BoardMeshes::Chain(), -kIconPlace, {.Gloss = 0.8f}).Object();
        part.Transform().SetLocalEulerAngles({0, 360.0f / BoardMeshes::kChainParts * static_cast<float>(i), 0});
        parts.emplace_back(&part);
    }
    return parts;
}

}  // namespace

GameObject& CreateBombIcon() {
    return GameObject::Create("Bomb", nullptr, [](GameObject& object) {
        auto& bomb = object.Add<BombController>();
        bomb.placementEulerAngle = {-BoardLayout::Get().Places.Lean, 0, 0};
        // The bomb keeps hold of its chain parts, whereas the lock below leaves them as mere
        // children.
        bomb.chainParts = AddChain(object);
        bomb.bomb = &AddNode(object, "Ball");
        // The scale is set on the mesh and not on the ball's node, so the node stays at its own
        // scale for the controller. The count is a child of the icon, not of the ball, and doesn't
        // follow what the ball does.
        AddMesh(*bomb.bomb, "Body", BoardMeshes::Bomb(), vec3(0), {.Gloss = 0.9f}).Transform().SetLocalScale(0.8f);
        bomb.remainingMoveText = &AddSign(object, {0, 0.3f, 0}, 0.42f);
        bomb.disappearingParticle = &AddParticles(object, ParticleStyle::CoinDust(), BoardColor("Gold"));
    });
}

GameObject& CreateLockIcon() {
    return GameObject::Create("Lock", nullptr, [](GameObject& object) {
        auto& lock = object.Add<LockController>();
        lock.placementEulerAngle = {0, 180, 0};
        AddChain(object);
        lock.lockMeshRenderer = &AddMesh(object, "Body", BoardMeshes::Lock(), vec3(0), {.Gloss = 0.8f});
        // Shrinks the lock alone; the chain and the key's target are its siblings and keep their
        // size.
        lock.lockMeshRenderer->Transform().SetLocalScale(0.8f);
        lock.KeyTargetTransform = &AddNode(object, "KeyTarget");
    });
}

namespace {

/// Ice over the coin that lies that many places above the upright node's; its shards. Each coin has ice of its own, no higher
/// than the next coin, so that whatever lies on the group stays free.
std::vector<GameObject*> AddIce(GameObject& upright, int place) {
    const PlaceRow& row = BoardLayout::Get().Places;
    vec4 color = BoardColor("Ice");
    color.a = 0.36f;
    // Place 0 lies at the node itself, and each further one is a rise higher and a step towards
    // negative z. Place 2 is thus at (0, 2 * Rise, -2 * Step). The lean is applied to the layer,
    // so its shards tilt together.
    GameObject& layer =
        AddNode(upright, "Layer", vec3(0, row.Rise, -row.Step) * static_cast<float>(place), {-row.Lean, 0, 0});
    std::vector<GameObject*> shards;
    for (int i = 0; i < BoardMeshes::kIceShards; ++i) {
        auto& shard = AddMesh(layer, "Shard", BoardMeshes::IceShard(), {0, -0.1f, 0},
                              {.Color = color, .Gloss = 0.7f, .Rim = 0.4f, .Emission = 0.1f});
        // The shards stand at 30, 150 and 270 degrees.
        shard.Transform().SetLocalEulerAngles({0, 30 + 360.0f / BoardMeshes::kIceShards * static_cast<float>(i), 0});
        shard.CastsShadow = false;
        shards.push_back(&shard.Object());
    }
    return shards;
}

}  // namespace

GameObject& CreateIceCover(int coinCount) {
    return GameObject::Create("Ice", nullptr, [coinCount](GameObject& object) {
        auto& ice = object.Add<IcedCoinMesh>();
        GameObject& upright = AddUprightNode(object, vec3(0));
        // Ends up as the layer of the last coin, which carries the cube, the counter and the
        // smoke. There has to be at least one coin, or there would be no layer to hold them.
        GameObject* top = nullptr;
        for (int coin = 0; coin < coinCount; ++coin)
            for (GameObject* shard : AddIce(upright, coin)) {
                top = shard->Parent();
                // Pieces and particle systems are added in pairs, so the same index in both lists
                // belongs to the same shard. Four coins give 12 of each. The particles hang on the
                // layer, not on the shard, so they don't depend on the shard's object.
                ice.pieces.emplace_back(shard);
                ice.particleSystems.emplace_back(&AddParticles(*top, ParticleStyle::Sparkle(), BoardColor("Ice")));
            }
        AddMesh(*top, "Cube", BoardMeshes::IceCube(), kIconPlace, {.Gloss = 0.9f, .Rim = 0.5f});
        ice.mergeCounterText = &AddSign(*top, kIconPlace + vec3(0, 0.2f, 0), 0.42f);
        ice.FrozenSmokeParticle = &AddParticles(*top, ParticleStyle::CoinDust(), vec4(1));
    });
}

GameObject* CreateRope(int coinCount) {
    // Checked before anything is created, so a refused count leaves no empty object behind.
    if (coinCount < 2 || coinCount > 10) return nullptr;
    return &GameObject::Create("Rope", nullptr, [coinCount](GameObject& object) {
        object.Add<StickRopeController>();
        AddMesh(AddUprightNode(object, {0, 0, -0.45f}), "Body", BoardMeshes::Rope(coinCount), vec3(0), {.Gloss = 0.1f});
    });
}

WoodBase& CreateWoodCover(GameObject& parent, const PointList& places) {
    WoodBase* made = nullptr;
    GameObject::Create("Wood", &parent, [&](GameObject& object) {
        made = &object.Add<WoodBase>();
        auto count = static_cast<int>(places.size());
        // Without places the cover stays where it was created. Otherwise it starts one coin radius
        // beyond the first place in z and slightly below it, set in world space whatever the
        // parent's position.
        if (count > 0)
            object.Transform().SetPosition(places.front()->Transform().Position() +
                                           vec3(0, -0.2f, BoardLayout::Get().Coin.Radius));
        // Half the covered length, towards negative z: four places with a step of 1 give -2. The
        // list must therefore begin with the place of the highest z, or the count and the dust
        // would miss the middle.
        float middle = -0.5f * static_cast<float>(count) * BoardLayout::Get().Places.Step;
        AddMesh(object, "Body", BoardMeshes::WoodCover(count), vec3(0), {.Gloss = 0.1f});
        made->WoodDamageCountText = &AddSign(object, {0, 0.4f, middle}, 0.6f);
        made->WoodCrushParticle =
            &AddParticles(object, ParticleStyle::CoinDust(), BoardColor("Wood"), {0, 0.3f, middle});
    });
    return *made;
}

GameObject& CreateWoodCrusher() {
    return GameObject::Create("WoodCrusher", nullptr, [](GameObject& object) {
        // Needs no parts handed to it, unlike the components of the cover and the icons.
        object.Add<WoodCrusherMovement>();
        AddMesh(object, "Body", BoardMeshes::WoodCrusher(), vec3(0), {.Gloss = 0.6f});
    });
}

}  // namespace game
