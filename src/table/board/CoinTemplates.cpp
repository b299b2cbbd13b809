/*
 * Builds the coins and the things that lie on them or around them out of meshes, signs, particles
 * and a controlling component. Each builder does its work in a setup callback passed to
 * GameObject::Create, and there hands the controller pointers to the parts that it will drive
 * later. Sizes come from the board layout, so the covers follow a change of coin radius or place
 * spacing.
 */
#include "engine/physics/Collider.h"
#include "engine/render/MeshRenderer.h"
#include "engine/render/ParticleSystem.h"
#include "engine/render/WorldSign.h"
#include "table/board/BoardLayers.h"
#include "table/board/BoardLayout.h"
#include "table/board/BoardMeshes.h"
#include "table/board/BoardTemplates.h"
#include "table/board/BombController.h"
#include "table/board/CoinKinds.h"
#include "table/board/CoinMovement.h"
#include "table/board/IcedCoinMesh.h"
#include "table/board/LockController.h"
#include "table/board/QuestionMark.h"
#include "table/board/SlotPlacePoint.h"
#include "table/board/StickRopeController.h"
#include "table/board/TemplateParts.h"
#include "table/board/WoodBase.h"
#include "table/board/WoodCrusherMovement.h"
#include "table/offers/CoinOfferTransparent.h"

namespace game {

namespace {

// Exactly one coin component is added for a kind. A new kind that needs its own behaviour needs a
// case here, or it becomes an ordinary CoinIngame.
CoinBase& AddCoinKind(GameObject& coin, CoinUsageType kind) {
    switch (kind) {
        case CoinUsageType::HiddenCoin: return coin.Add<CoinHidden>();
        case CoinUsageType::Rainbow: return coin.Add<CoinRainbow>();
        case CoinUsageType::BombedCoin: return coin.Add<CoinBombed>();
        case CoinUsageType::LockedCoin: return coin.Add<CoinLocked>();
        case CoinUsageType::KeyCoin: return coin.Add<CoinKey>();
        case CoinUsageType::IcedCoin: return coin.Add<CoinIced>();
        case CoinUsageType::StickedCoin: return coin.Add<CoinSticked>();
        case CoinUsageType::TransparentForAdsCoin: return coin.Add<CoinOfferTransparent>();
        default: return coin.Add<CoinIngame>();
    }
}

MeshPtr BodyOf(CoinUsageType kind) {
    if (kind == CoinUsageType::Rainbow) return BoardMeshes::RainbowCoin();
    return kind == CoinUsageType::KeyCoin ? BoardMeshes::Key() : BoardMeshes::Coin();
}

}  // namespace

CoinBase& CreateCoin(CoinUsageType kind) {
    // Filled in by the callback, which has to run inside Create because the reference is taken
    // right after it.
    CoinBase* made = nullptr;
    GameObject::Create("Coin", nullptr, [&](GameObject& coin) {
        coin.Layer = CoinLayer;
        coin.Transform().SetLocalEulerAngles({0, 180, 0});
        made = &AddCoinKind(coin, kind);
        coin.Add<CoinMovement>();
        // The collider is a box as wide as the coin's diameter, so its corners reach a little
        // beyond the round shape.
        float width = BoardLayout::Get().Coin.Radius * 2;
        coin.Add<Collider>(vec3(width, BoardLayout::Get().Coin.Thickness, width));
        // The body's half turn cancels the one of the coin object: the mesh faces as it was built,
        // while the coin's own x and z axes are reversed.
        AddMesh(coin, "Body", BodyOf(kind)).Transform().SetLocalEulerAngles({0, 180, 0});
    });
    return *made;
}

GameObject& CreateQuestionMark() {
    return GameObject::Create("QuestionMark", nullptr, [](GameObject& object) {
        auto& mark = object.Add<QuestionMark>();
        AddSign(object, vec3(0), 1.05f, "?");
        mark.disappearingParticle = &AddParticles(object, ParticleStyle::Sparkle(), BoardColor("Board"));
    });
}

GameObject& CreateBombIcon() {
    return GameObject::Create("Bomb", nullptr, [](GameObject& object) {
        auto& bomb = object.Add<BombController>();
        bomb.bomb = &AddMesh(object, "Body", BoardMeshes::Bomb(), {0, -0.3f, 0}, {.Gloss = 0.9f}).Object();
        // One link on either side along x, and a third towards negative z.
        for (vec3 place : {vec3(-0.42f, -0.3f, 0), vec3(0.42f, -0.3f, 0), vec3(0, -0.3f, -0.42f)})
            bomb.chainParts.emplace_back(
                &AddMesh(object, "Chain", BoardMeshes::Chain(), place, {.Gloss = 0.8f}).Object());
        bomb.remainingMoveText = &AddSign(object, {0, 0.3f, -0.2f}, 0.55f);
        bomb.disappearingParticle = &AddParticles(object, ParticleStyle::CoinDust(), BoardColor("Gold"));
    });
}

GameObject& CreateLockIcon() {
    return GameObject::Create("Lock", nullptr, [](GameObject& object) {
        auto& lock = object.Add<LockController>();
        lock.placementEulerAngle = {0, 180, 0};
        lock.lockMeshRenderer = &AddMesh(object, "Body", BoardMeshes::Lock(), {0, -0.3f, 0}, {.Gloss = 0.8f});
        // The scale is on the body alone, so the key target, a child of the root, keeps its
        // offset.
        lock.lockMeshRenderer->Transform().SetLocalScale(1.3f);
        lock.KeyTargetTransform = &AddNode(object, "KeyTarget", {0, 0.1f, 0});
    });
}

// One part of the ice lies still over the lowest coin; the rest is stretched along the group by its coin count.
GameObject& CreateIceCover() {
    return GameObject::Create("Ice", nullptr, [](GameObject& object) {
        const BoardLayout& layout = BoardLayout::Get();
        auto& ice = object.Add<IcedCoinMesh>();
        GameObject& upright = AddUprightNode(object, {0, 0, -0.15f});
        // Tilts the cover to the line along which the places climb. A rise of 0.1 on a step of 1,
        // for example, gives about 5.7 degrees.
        float slope = glm::degrees(std::atan(layout.Places.Rise / layout.Places.Step));
        GameObject& sloping = AddNode(upright, "Sloping", vec3(0), {slope, 0, 0});

        vec4 color = BoardColor("Ice");
        color.a = 0.5f;
        Material frozen{.Color = color, .Gloss = 0.6f, .Rim = 0.2f};
        constexpr float kHeight = 0.42f, kBottom = -0.12f;
        float radius = layout.Coin.Radius + 0.04f;
        // The lowest coin lies at 0 and reaches from -radius to +radius. The still piece covers
        // the end from the seam to +radius; the rest belongs to the stretched part, which grows
        // towards negative z.
        float seam = layout.Places.Step - radius;  // where the stretched part begins, counted away from the player

        // Each call adds one piece and one particle system, so equal indices in the two lists
        // belong together.
        auto addPiece = [&](GameObject& parent, vec3 center, vec2 size) {
            auto& piece = AddMesh(parent, "Piece", BoardMeshes::IcePiece(), {center.x, kBottom, center.z}, frozen);
            piece.Transform().SetLocalScale({size.x, kHeight, size.y});
            piece.CastsShadow = false;
            ice.pieces.emplace_back(&piece.Object());
            ice.particleSystems.emplace_back(
                &AddParticles(sloping, ParticleStyle::Sparkle(), BoardColor("Ice"), center));
        };
        // The counter stretches its part to 0.2 for each coin, which must come out as one step between places.
        ice.FrozenMeshParent = &AddNode(sloping, "Stretched", {0, 0, seam});
        // At a scale of 0.2 per coin, n coins make the part n steps long. It then ends at Step -
        // radius - n * Step; for three coins that is -2 * Step - radius, just the outer edge of
        // the third coin. Changing the 0.2 here without the counter breaks this fit.
        float length = layout.Places.Step / 0.2f;
        constexpr int kStretchedPieces = 3;
        float pieceLength = length / kStretchedPieces;
        // Counts down, so the list of pieces begins at the outer end and finishes with the still
        // piece over the lowest coin. The centres at -2.5, -1.5 and -0.5 piece lengths fill the
        // part without gaps.
        for (int i = kStretchedPieces - 1; i >= 0; --i)
            addPiece(*ice.FrozenMeshParent, {0, 0, -(static_cast<float>(i) + 0.5f) * pieceLength},
                     {radius * 2, pieceLength});
        addPiece(sloping, {0, 0, (radius + seam) / 2}, {radius * 2, radius - seam});

        ice.mergeCounterText = &AddSign(sloping, {0, kHeight + 0.1f, 0}, 0.75f);
        ice.FrozenSmokeParticle = &AddParticles(sloping, ParticleStyle::CoinDust(), vec4(1), {0, kHeight, 0});
    });
}

GameObject* CreateRope(int coinCount) {
    // Only groups of 2 to 10 coins get a rope; for any other count the caller receives null and
    // must check for it.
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
        // Without places there is no first one to stand on, and the cover stays where its parent
        // puts it. Otherwise it is set in world space, a coin radius along z from the first place,
        // at the edge of that coin.
        if (count > 0)
            object.Transform().SetPosition(places.front()->Transform().Position() +
                                           vec3(0, -0.2f, BoardLayout::Get().Coin.Radius));
        // Half the covered length towards negative z, where the damage sign and the dust go. Four
        // places with a step of 0.5 give -1.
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
        object.Add<WoodCrusherMovement>();
        AddMesh(object, "Body", BoardMeshes::WoodCrusher(), vec3(0), {.Gloss = 0.6f});
    });
}

}  // namespace game
