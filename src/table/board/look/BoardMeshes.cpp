/*
 * Builds the meshes of the board in code, from the sizes and colours of the layout and fixed
 * proportions. The makers string shapes onto a MeshBuilder, where a pose or a colour holds for the
 * shapes after it until the next one is set. The public functions at the end wrap the makers in
 * caches: a mesh is built on its first request and shared from then on. Along the y axis things
 * rise, and -z runs towards the player.
 */
#include "table/board/look/BoardMeshes.h"

#include <map>

#include "engine/render/MeshBuilder.h"
#include "table/board/look/BoardLayout.h"

namespace game {

using engine::MeshBuilder;
using engine::Ring;
using engine::vec2;
using engine::vec3;

namespace {

// Two halves back to back: the rim gets a groove, and there is a number on either side.
MeshPtr MakeCoin() {
    // The names bind by position, so the order of the fields in CoinSize matters.
    auto [radius, thickness] = BoardLayout::Get().Coin;
    float half = thickness / 2, bevel = half * 0.6f;
    return MeshBuilder().Cylinder(radius, half, bevel).At(vec3(0), {0, 0, 180}).Cylinder(radius, half, bevel).Build();
}

MeshPtr MakeRainbowCoin() {
    auto [radius, thickness] = BoardLayout::Get().Coin;
    const vec4 colors[] = {{1, 0.42f, 0.45f, 1},   {1, 0.65f, 0.25f, 1}, {1, 0.87f, 0.3f, 1},
                           {0.4f, 0.87f, 0.5f, 1}, {0.35f, 0.7f, 1, 1},  {0.72f, 0.5f, 1, 1}};
    float half = thickness / 2;
    // A ring is an inset from the edge, a height and a colour. These three form the rim: straight
    // up to 60% of the half, then slanting inwards to its full height.
    std::vector<Ring> rings{{0, 0, colors[0]}, {0, half * 0.6f, colors[0]}, {half * 0.4f, half, colors[0]}};
    // Six bands of radius / 6.5 take 92% of the radius. The first inset must fit into the rest, so
    // 0.2 * thickness has to stay below radius / 13, or the last ring passes the middle.
    float inset = half * 0.4f, band = radius / 6.5f;
    // Each colour gets a ring at both ends of its band, and the next colour starts at the same
    // inset, so they meet sharply instead of blending.
    for (const vec4& color : colors) {
        rings.push_back({inset, half, color});
        inset += band;
        rings.push_back({inset, half, color});
    }
    return MeshBuilder()
        .Plate(vec2(radius * 2), radius, rings, 12)
        .At(vec3(0), {0, 0, 180})
        .Plate(vec2(radius * 2), radius, rings, 12)
        .Build();
}

MeshPtr MakeKeyCoin() {
    auto [radius, thickness] = BoardLayout::Get().Coin;
    const float half = thickness / 2;
    // The key is sunk 0.03 into the upper face so that no gap shows. Its ring, centred at z 0.2
    // with radius 0.17, comes down to 0.03, where the shaft's end at 0.02 meets it.
    return MeshBuilder()
        .Color(BoardColor("KeyCoin"))
        .Cylinder(radius, half, half * 0.6f)
        .At(vec3(0), {0, 0, 180})
        .Cylinder(radius, half, half * 0.6f)
        .Color(BoardColor("Gold"))
        .At({0, half - 0.03f, 0.2f})
        .Torus(0.17f, 0.065f)
        .At({0, half - 0.03f, 0})
        .Tube({{0, 0.065f, 0.02f}, {0, 0.065f, -0.42f}}, 0.06f)
        .Tube({{0, 0.065f, -0.39f}, {0.16f, 0.065f, -0.39f}}, 0.05f)
        .Tube({{0, 0.065f, -0.22f}, {0.13f, 0.065f, -0.22f}}, 0.05f)
        .Build();
}

MeshPtr MakeLock() {
    // Both legs end at z 0.1, inside the body, which reaches up to 0.18. The arc between them has
    // 13 points, from 180 down to 0 degrees.
    std::vector<vec3> shackle{{-0.17f, 0.12f, 0.1f}};
    for (int degrees = 180; degrees >= 0; degrees -= 15) {
        float angle = glm::radians(static_cast<float>(degrees));
        shackle.emplace_back(0.17f * std::cos(angle), 0.12f, 0.32f + 0.17f * std::sin(angle));
    }
    shackle.emplace_back(0.17f, 0.12f, 0.1f);
    return MeshBuilder()
        .Color(BoardColor("Steel"))
        .Tube(shackle, 0.055f)
        .Color(BoardColor("Gold"))
        .At({0, 0, -0.08f})
        .RoundedBox({0.62f, 0.24f, 0.52f}, 0.11f, 0.06f)
        .Color(BoardColor("Ink"))
        .At({0, 0.235f, -0.03f})
        .Cylinder(0.075f, 0.015f, 0.004f, 20)
        .At({0, 0.235f, -0.14f})
        .RoundedBox({0.065f, 0.014f, 0.17f}, 0.025f, 0.004f)
        .Build();
}

MeshPtr MakeBomb() {
    // The pose goes back to the origin before the fuse, because the fuse's points are given in the
    // bomb's own space: the first lies inside the tilted neck, the last at the small sphere.
    return MeshBuilder()
        .Color(BoardColor("Bomb"))
        .Sphere(0.36f)
        .At({0.2f, 0.55f, 0.16f}, {25, 0, -30})
        .Cylinder(0.11f, 0.12f, 0.03f, 20)
        .Color(BoardColor("Fuse"))
        .At(vec3(0))
        .Tube({{0.25f, 0.64f, 0.2f}, {0.3f, 0.74f, 0.27f}, {0.4f, 0.77f, 0.3f}, {0.47f, 0.72f, 0.34f}}, 0.03f)
        .Color(BoardColor("Outline"))
        .At({0.48f, 0.64f, 0.35f})
        .Sphere(0.07f, 12)
        .Build();
}

// Oval links along the rim of a coin, every other one on its edge.
MeshPtr MakeChain() {
    // A full ring has 24 links, one every 15 degrees, and turned copies of this part complete it.
    // The number of parts has to divide 24, or a gap remains; an even number of links keeps the
    // alternation going across the seams.
    constexpr int kLinks = 24 / BoardMeshes::kChainParts;
    const float radius = BoardLayout::Get().Coin.Radius - 0.03f;
    std::vector<vec3> link;
    for (int i = 0; i < 10; ++i) {
        const float angle = glm::radians(36.0f * static_cast<float>(i));
        link.emplace_back(0.05f * std::cos(angle), 0, 0.105f * std::sin(angle));
    }
    MeshBuilder chain;
    chain.Color(BoardColor("Steel"));
    for (int i = 0; i < kLinks; ++i) {
        const float degrees = 15.0f * static_cast<float>(i);
        const float angle = glm::radians(degrees);
        // Turning by -degrees about y lays the link's long axis, z, along the rim.
        chain.At({radius * std::cos(angle), 0.1f, radius * std::sin(angle)}, {0, -degrees, i % 2 ? 80.0f : 10.0f})
            .Tube(link, 0.024f, true, 6);
    }
    return chain.Build();
}

/// A third of a frozen coin, with a crack on either side.
MeshPtr MakeIceShard() {
    constexpr int kSteps = 12;
    const float radius = BoardLayout::Get().Coin.Radius + 0.05f, width = 360.0f / BoardMeshes::kIceShards;
    // The outline runs out along one crack, round the arc and back along the other. The second and
    // third points lie on opposite sides of the straight line, which makes the crack a zigzag.
    std::vector<vec2> outline{{0.008f, 0.005f}, {0.32f * radius, -0.05f}, {0.62f * radius, 0.06f}};
    for (int i = 0; i <= kSteps; ++i) {
        const float angle = glm::radians(width * static_cast<float>(i) / kSteps);
        outline.push_back(radius * vec2(std::cos(angle), std::sin(angle)));
    }
    // The next shard begins with the same crack.
    const float end = glm::radians(width);
    // The braces copy both points before the loop appends, so a reallocation of the vector does no
    // harm. Their order is reversed because the outline now runs inwards.
    for (const vec2 point : {outline[2], outline[1]})
        outline.emplace_back(point.x * std::cos(end) - point.y * std::sin(end),
                             point.x * std::sin(end) + point.y * std::cos(end));
    return MeshBuilder().Extrude(outline, 0.24f, 0.025f).Build();
}

MeshPtr MakeIceCube() {
    return MeshBuilder().Color(BoardColor("Ice")).RoundedBox({0.5f, 0.2f, 0.5f}, 0.15f, 0.08f).Build();
}

/// A loop round the group and a knot before its top coin. On the player's side it lies so low that a coin above covers it.
MeshPtr MakeRope(int coinCount) {
    const PlaceRow& row = BoardLayout::Get().Places;
    float radius = BoardLayout::Get().Coin.Radius + 0.03f;
    std::vector<vec3> loop;
    for (int i = 0; i < 48; ++i) {
        float angle = glm::radians(360.0f * static_cast<float>(i) / 48);
        bool isFar = std::sin(angle) >= 0;
        // The far half of the loop stays at the first coin and the near half goes to the last:
        // with 3 coins it lies 2 * Step nearer to the player and 2 * Rise higher.
        float coin = isFar ? 0.0f : static_cast<float>(coinCount - 1);
        float height = 0.02f + 0.08f * std::sin(angle);
        loop.emplace_back(radius * std::cos(angle), coin * row.Rise + height,
                          radius * std::sin(angle) - coin * row.Step);
    }
    auto top = static_cast<float>(coinCount - 1);
    // Lies at the loop's nearest point. The loose ends start 0.12 above the knot, at top * Rise -
    // 0.06, which is the loop's own height there (0.02 - 0.08).
    vec3 knot(0, top * row.Rise - 0.18f, -top * row.Step - radius);
    return MeshBuilder()
        .Color(BoardColor("Rope"))
        .Tube(loop, 0.06f, true)
        .At(knot)
        .Sphere(0.1f, 14)
        .Tube({{0.05f, 0.12f, 0}, {0.2f, 0.09f, -0.1f}}, 0.045f)
        .Tube({{-0.05f, 0.12f, 0}, {-0.2f, 0.09f, -0.1f}}, 0.045f)
        .Build();
}

MeshPtr MakeWoodCover(int places) {
    float length = static_cast<float>(places) * BoardLayout::Get().Places.Step,
          width = BoardLayout::Get().Tray.Width - 0.3f;
    MeshBuilder wood;
    int planks = std::max(places, 1);
    for (int i = 0; i < planks; ++i) {
        // Planks follow each other from z 0 towards the player: 3 places with a step of 0.4 give
        // centres at -0.2, -0.6 and -1, each plank 0.38 long with a gap of 0.02.
        float z = -(static_cast<float>(i) + 0.5f) * length / static_cast<float>(planks);
        wood.Color(BoardColor(i % 2 ? "WoodDark" : "Wood"))
            .At({0, 0, z})
            .RoundedBox({width, 0.3f, length / static_cast<float>(planks) - 0.02f}, 0.05f, 0.04f);
    }
    return wood.Build();
}

MeshPtr MakeWoodCrusher() {
    // The handle starts at z 0.2, inside the head, which begins at 0.13, so the two join without a
    // gap.
    return MeshBuilder()
        .Color(BoardColor("Steel"))
        .At({0, 0.1f, 0.3f})
        .RoundedBox({0.8f, 0.34f, 0.34f}, 0.1f, 0.06f)
        .Color(BoardColor("WoodDark"))
        .At({0, 0.27f, 0})
        .Tube({{0, 0, 0.2f}, {0, 0, -0.6f}}, 0.07f)
        .Build();
}

MeshPtr MakeHammer() {
    // The origin is the free end of the handle, so turning the object swings the head in an arc.
    // The head's three parts overlap by 0.05 and lie evenly about the handle, from -0.55 to 0.55.
    return MeshBuilder()
        .Color(BoardColor("Wood"))
        .Tube({{0, 0, 0}, {-1.35f, 0, 0}}, 0.13f)
        .Color(BoardColor("Gold"))
        .Tube({{-0.98f, 0, 0}, {-1.08f, 0, 0}}, 0.19f)
        .Color(BoardColor("Steel"))
        .At({-1.4f, -0.55f, 0})
        .Cylinder(0.42f, 0.3f, 0.1f)
        .At({-1.4f, -0.3f, 0})
        .Cylinder(0.34f, 0.6f, 0.04f)
        .At({-1.4f, 0.25f, 0})
        .Cylinder(0.42f, 0.3f, 0.1f)
        .Build();
}

MeshPtr MakeTableTop(int rows) {
    const BoardLayout& layout = BoardLayout::Get();
    // Needs two rows in the layout even for a table of one, and works whichever way the rows run.
    float rowDistance = std::abs(layout.Rows[0] - layout.Rows[1]);
    float width = layout.Columns.back() - layout.Columns.front() + layout.Tray.Width + 0.44f;
    float length = static_cast<float>(rows - 1) * rowDistance + layout.Tray.Length + 0.44f;
    const vec4 top(1), side = BoardColor("TopSide");
    // Two rings share the height 0.36, so the side's colour ends there in a sharp edge. The pose
    // of -0.5 brings the surface, at height 0.5, to y 0.
    std::vector<Ring> rings{{0.05f, 0, side},    {0, 0.08f, side},   {0, 0.36f, side}, {0, 0.36f, top},
                            {0.03f, 0.45f, top}, {0.12f, 0.5f, top}, {0.2f, 0.5f, top}};
    return MeshBuilder().At({0, -0.5f, 0}).Plate({width, length}, layout.Tray.Corner + 0.2f, rings, 14).Build();
}

MeshPtr MakeTray() {
    const TraySize& tray = BoardLayout::Get().Tray;
    // The hollow's colour is passed as a factor on the rim's: a rim of 0.8 and a hollow of 0.4
    // give 0.5. No channel of the rim's colour may be 0, as it is a divisor.
    return MeshBuilder()
        .Color(BoardColor("TrayRim"))
        .At({0, -0.02f, 0})
        .Tray({tray.Width, 0.16f, tray.Length}, tray.Corner, 0.09f, 0.12f,
              BoardColor("TrayHollow") / BoardColor("TrayRim"))
        .Build();
}

MeshPtr MakeClosedSlot() {
    const TraySize& tray = BoardLayout::Get().Tray;
    return MeshBuilder()
        .At({0, -0.02f, 0})
        .RoundedBox({tray.Width - 0.02f, 0.07f, tray.Length - 0.02f}, tray.Corner, 0.03f)
        .Build();
}

MeshPtr MakeSlotOutline() {
    const TraySize& tray = BoardLayout::Get().Tray;
    // With 0.1 more on both axes, 0.05 sticks out on each side of the tray; the corner grows by
    // the same 0.05 to keep the border even.
    return MeshBuilder()
        .At({0, -0.02f, 0})
        .Tray({tray.Width + 0.1f, 0.2f, tray.Length + 0.1f}, tray.Corner + 0.05f, 0.1f, 0.19f, vec4(1))
        .Build();
}

}  // namespace

// `make` initializes a static inside the function, so it runs on the first call and not at program
// start, and the layout is not read before it is needed.
#define SHARED(Name, make)                \
    MeshPtr BoardMeshes::Name() {         \
        static const MeshPtr mesh = make; \
        return mesh;                      \
    }
SHARED(Coin, MakeCoin())
SHARED(RainbowCoin, MakeRainbowCoin())
SHARED(KeyCoin, MakeKeyCoin())
SHARED(Lock, MakeLock())
SHARED(Bomb, MakeBomb())
SHARED(Chain, MakeChain())
SHARED(IceShard, MakeIceShard())
SHARED(IceCube, MakeIceCube())
SHARED(WoodCrusher, MakeWoodCrusher())
SHARED(Hammer, MakeHammer())
SHARED(Tray, MakeTray())
SHARED(ClosedSlot, MakeClosedSlot())
SHARED(SlotOutline, MakeSlotOutline())
#undef SHARED

namespace {

// The maker is a template argument, so each one has its own map: a rope for 3 coins and a cover
// for 3 places never mix.
template <MeshPtr (*Make)(int)>
MeshPtr SharedBySize(int size) {
    static std::map<int, MeshPtr> meshes;
    MeshPtr& mesh = meshes[size];
    // The lookup has added an empty entry for a new size, which is filled here. If the maker
    // throws, the entry stays empty and the next call tries again.
    if (!mesh) mesh = Make(size);
    return mesh;
}

}  // namespace

MeshPtr BoardMeshes::Rope(int coinCount) { return SharedBySize<MakeRope>(coinCount); }
MeshPtr BoardMeshes::WoodCover(int places) { return SharedBySize<MakeWoodCover>(places); }
MeshPtr BoardMeshes::TableTop(int rows) { return SharedBySize<MakeTableTop>(rows); }

}  // namespace game
