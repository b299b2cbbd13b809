/*
 * Draws small scenes, reads the pixels back and checks them, and also tests mesh winding, camera
 * mapping, particle lifetime and line breaking. The picture tests build a Scene, create objects or
 * an overlay, run a frame where objects need one, and then construct a Shot, which does the
 * drawing and loading in its constructor. Whatever is to be seen must therefore exist before the
 * Shot does. The screen size is shared by the whole process, so tests that change it put the old
 * one back.
 */
#include <GLES3/gl3.h>
#include <gtest/gtest.h>

#include <filesystem>

#include "engine/DemoTable.h"
#include "engine/Scene.h"
#include "engine/render/Bitmap.h"
#include "engine/render/Camera.h"
#include "engine/render/MeshBuilder.h"
#include "engine/render/MeshRenderer.h"
#include "engine/render/Painter.h"
#include "engine/render/ParticleSystem.h"
#include "engine/render/Renderer.h"
#include "engine/render/Screen.h"

namespace engine {

namespace {

/// Draws the world and reads the picture back.
class Shot {
public:
    Shot(int width, int height) {
        // The picture travels through a file. The process id in its name keeps test processes that
        // run side by side from overwriting each other's, and removing it after loading lets the
        // next Shot reuse the name.
        const std::string file =
            (std::filesystem::temp_directory_path() / ("shot" + std::to_string(::getpid()) + ".png")).string();
        Renderer::SaveShot(file, width, height);
        _picture = Bitmap::Load(file);
        std::filesystem::remove(file);
    }
    glm::ivec2 Size() const { return {_picture.width, _picture.height}; }
    /// In pixels from the lower left corner, as everywhere.
    vec3 At(vec2 pixel) const {
        // The bitmap's rows run from the top, so y is turned over: in a picture 320 high, y = 0
        // reads row 319. Fractions are cut off, and the pixel has to lie inside the picture
        // because nothing is checked here.
        const uint8_t* color = _picture.At(static_cast<int>(pixel.x), _picture.height - 1 - static_cast<int>(pixel.y));
        return vec3(color[0], color[1], color[2]) / 255.0f;
    }

private:
    Bitmap _picture;
};

// Compares the channels instead of asking for pure red, because light and shade change the color:
// (0.6, 0.2, 0.2) passes, while white fails since 1 is not more than 2.
bool IsReddish(vec3 color) { return color.r > 0.5f && color.r > 2 * color.g && color.r > 2 * color.b; }

// Hands the painter and a plain red style to a function, so a test can state its painting in
// place. Constructing it is enough to have it drawn, so it must outlive the Shot that is to show
// it.
struct RedPainting : Overlay {
    explicit RedPainting(std::function<void(Painter&, const BoxStyle&)> painting) : paint(std::move(painting)) {}
    void Paint(Painter& painter) override {
        BoxStyle red;
        red.top = red.bottom = {1, 0, 0, 1};
        paint(painter, red);
    }
    std::function<void(Painter&, const BoxStyle&)> paint;
};

// Stands above and a little behind the origin and looks down at it, so the ground at y = 0 is in
// view and larger z lies higher on the screen.
void AddCamera() {
    GameObject::Create("Camera", nullptr, [](GameObject& object) {
        object.Transform().SetLocalPosition({0, 10, -4});
        object.Add<Camera>().LookAt({0, 0, 0});
    });
}

}  // namespace

TEST(Drawing, ThingsAppearWhereTheCameraPlacesThem) {
    Scene scene;
    AddCamera();
    const MeshPtr ball = MeshBuilder().Sphere(0.5f).Build();
    GameObject* objects[2];
    for (int i = 0; i < 2; ++i)
        objects[i] = &GameObject::Create("Ball", nullptr, [&](GameObject& object) {
            // The two balls lie far apart, at (-1.5, 0, -1) and (1.5, 0, 2), so the shown one
            // cannot cover the place where the hidden one is looked for.
            object.Transform().SetLocalPosition({i ? 1.5f : -1.5f, 0, i ? 2.0f : -1.0f});
            object.Add<MeshRenderer>(ball, Material{.Color = {1, 0.05f, 0.05f, 1}, .Gloss = 0, .Rim = 0});
        });
    objects[1]->SetActive(false);
    scene.Frame();
    const vec2 oldSize = Screen::Size();
    // WorldToScreen answers for the current screen size, so the screen takes the size of the shot
    // while the places are computed. It is set back before the shot so that the last check can
    // tell whether taking a shot disturbs it.
    Screen::SetSize({180, 320});
    vec2 places[2];
    for (int i = 0; i < 2; ++i)
        places[i] = Camera::Main()->WorldToScreen(objects[i]->Transform().Position() + vec3(0, 0.5f, 0));
    Screen::SetSize(oldSize);

    const Shot shot(180, 320);
    EXPECT_EQ(shot.Size(), glm::ivec2(180, 320));
    EXPECT_TRUE(IsReddish(shot.At(places[0])));
    EXPECT_FALSE(IsReddish(shot.At(places[1]))) << "a hidden object was drawn";
    EXPECT_EQ(Screen::Size(), oldSize);
}

// Compares a picture drawn after one small move with a picture of the same scene drawn after the
// look has changed and changed back. If the first kept anything stale, such as the box's old
// outline or shadow, the two would differ.
TEST(Drawing, OnlyWhatMovesIsDrawnAnewAndNothingIsLeftBehind) {
    Scene scene;
    AddCamera();
    { const Shot opensTheDevice(8, 8); }
    const vec2 oldSize = Screen::Size();
    Screen::SetSize({240, 240});
    // In the corner of the picture that the small device shows.
    const Ray ray = Camera::Main()->ScreenToRay({32, 32});
    // Follows the ray down to the ground: origin.y + t * direction.y = 0 gives t = -origin.y /
    // direction.y. From a height of 10 with direction.y = -0.8 that is 12.5. A level ray would
    // divide by zero, but this camera looks down.
    const vec3 corner = ray.origin - ray.direction * (ray.origin.y / ray.direction.y);
    const MeshPtr box = MeshBuilder().RoundedBox({1, 1, 1}, 0.2f, 0.1f).Build();
    GameObject* moving = nullptr;
    for (const vec3 place : {vec3(0, -1, 0), vec3(-0.4f, 0, 0.3f), vec3(0.3f, 0.2f, 0)})
        moving = &GameObject::Create("Box", nullptr, [&](GameObject& object) {
            object.Transform().SetLocalPosition(corner + place);
            // The place below zero becomes a wide floor, whose top lies at -1 + 0.5 = -0.5 under
            // the corner, and the other two become small boxes. The last one, with an alpha of
            // 0.6, is what the variable moving points to after the loop.
            object.Transform().SetLocalScale(place.y < 0 ? vec3(20, 1, 20) : vec3(0.4f));
            object.Add<MeshRenderer>(box, Material{.Color = {0.5f + place.x, 0.6f, 0.9f, place.y > 0.1f ? 0.6f : 1}});
        });
    scene.Frame();
    const auto draw = [] {
        Renderer::Draw();
        std::vector<uint8_t> pixels(64 * 64 * 4);
        // Reads the lower left 64 by 64 pixels at four bytes each. The ray above went through (32,
        // 32), the middle of this square, so the boxes are inside it.
        glReadPixels(0, 0, 64, 64, GL_RGBA, GL_UNSIGNED_BYTE, pixels.data());
        return pixels;
    };
    std::vector<uint8_t> before = draw();
    for (int step = 0; step < 8; ++step) {
        moving->Transform().SetLocalPosition(moving->Transform().LocalPosition() + vec3(-0.1f, 0.05f, 0.07f));
        const std::vector<uint8_t> partly = draw();
        // Without this check the comparison below could pass although the move never reached the
        // picture.
        EXPECT_NE(partly, before) << "step " << step;
        // A changed look touches the whole picture, so drawing with it and then with the default
        // look again gives a picture that owes nothing to the small move. The reset assumes that
        // the look was the default before.
        Renderer::Look().ShadowStrength += 0.1f;
        draw();
        Renderer::Look() = Environment();
        EXPECT_EQ(partly, draw()) << "step " << step;
        before = partly;
    }
    Screen::SetSize(oldSize);
}

TEST(Drawing, ClipsAndDialsCutWhatIsPainted) {
    Scene scene;
    const Area whole{{0, 0}, {100, 100}};
    {
        RedPainting painting([&](Painter& painter, const BoxStyle& red) {
            // Clips narrow each other. The first allows x 20 to 80 and y 20 to 50, the second y
            // from 30, so x 20 to 80 and y 30 to 50 remain. The point (50, 25) lies in the first
            // alone and (50, 60) in the second alone, so each clip is shown to count.
            painter.PushClip({{20, 20}, {80, 50}});
            painter.PushClip({{0, 30}, {100, 100}});
            painter.Box(whole, red);
            painter.PopClip();
            painter.PopClip();
        });
        const Shot shot(100, 100);
        EXPECT_TRUE(IsReddish(shot.At({50, 40})));
        for (const vec2 outside : {vec2(50, 25), vec2(50, 60), vec2(10, 40), vec2(90, 40)})
            EXPECT_FALSE(IsReddish(shot.At(outside))) << outside.x << " " << outside.y;
    }
    const struct {
        float share;
        bool quarters[4];  // clockwise from the top
    } cases[] = {
        {0, {}}, {0.25f, {true}}, {0.5f, {true, true}}, {0.75f, {true, true, true}}, {1, {true, true, true, true}}};
    for (const auto& c : cases) {
        RedPainting painting([&](Painter& painter, const BoxStyle& red) {
            // The dial lets through a share of the circle around the middle, clockwise from the
            // top. With 0.5 the two right quarters stay red, and with 0 nothing does.
            painter.SetDial({50, 50}, c.share);
            painter.Box(whole, red);
        });
        const Shot shot(100, 100);
        // One point inside each quarter, in the order of the flags: upper right, lower right,
        // lower left, upper left, with y growing upwards.
        const vec2 places[] = {{70, 80}, {70, 20}, {30, 20}, {30, 80}};
        for (int i = 0; i < 4; ++i)
            EXPECT_EQ(IsReddish(shot.At(places[i])), c.quarters[i]) << c.share << " quarter " << i;
    }
}

TEST(Drawing, FullTableTakesFewCalls) {
    Scene scene;
    DemoTable table(17);
    scene.Frame();
    const Shot shot(270, 480);
    // A limit on draw calls says little about a nearly empty table, so the number of coins is
    // checked first. The count of calls is read after the shot because drawing produces it.
    EXPECT_GE(table.coins.size(), 150u);
    EXPECT_LE(Renderer::DrawCalls(), 12);
}

TEST(Shapes, SurfacesFaceOutwards) {
    // The mirrored box has a scale of -1 in x, which by itself reverses the corner order of its
    // triangles. It passes if the builder turns that order back.
    const struct {
        const char* name;
        MeshPtr mesh;
    } shapes[] = {
        {"cylinder", MeshBuilder().Cylinder(1, 0.4f, 0.1f).Build()},
        {"box", MeshBuilder().RoundedBox({2, 1, 3}, 0.3f, 0.1f).Build()},
        {"mirrored box", MeshBuilder().At({0, 0, 0}, {0, 30, 0}, {-1, 1, 1}).RoundedBox({2, 1, 3}, 0.3f, 0.1f).Build()},
        {"sphere", MeshBuilder().Sphere(1).Build()},
        {"tube", MeshBuilder().Tube({{0, 0, 0}, {0, 1, 0}}, 0.5f).Build()},
        {"prism", MeshBuilder().Extrude({{-1, -1}, {-1, 1}, {1, 1}, {1, -1}}, 0.5f, 0.1f).Build()}};
    for (const auto& shape : shapes) {
        // Pointing away from the middle of the bounds means pointing outwards for convex shapes
        // like these. A ring or a bowl would fail this check even with correct faces.
        const vec3 middle = (shape.mesh->Min() + shape.mesh->Max()) * 0.5f;
        const auto& vertices = shape.mesh->Vertices();
        for (std::size_t i = 0; i < shape.mesh->Indices().size(); i += 3) {
            const uint32_t* corner = &shape.mesh->Indices()[i];
            const vec3 a = vertices[corner[0]].position, b = vertices[corner[1]].position,
                       c = vertices[corner[2]].position;
            const vec3 normal = glm::cross(b - a, c - a);
            // A triangle squeezed to a line or a point has no direction, and its zero normal would
            // fail the strict comparison with the stored normal below.
            if (glm::length(normal) < 1e-7f) continue;
            ASSERT_GE(glm::dot(normal, (a + b + c) / 3.0f - middle), -1e-5f) << shape.name;
            ASSERT_GT(glm::dot(normal, vertices[corner[0]].normal), 0) << shape.name;
        }
    }
}

TEST(Camera, PointsAndRaysAgreeOnAllScreens) {
    Scene scene;
    AddCamera();
    scene.Frame();
    const vec2 oldSize = Screen::Size();
    for (const vec2 size : {vec2(1080, 1920), vec2(1080, 2400), vec2(1536, 2048)}) {
        Screen::SetSize(size);
        const Camera& camera = *Camera::Main();
        // The place lies at y = 0 on purpose: a screen point stands for a whole ray, and only its
        // crossing with the ground can be compared with the place it came from.
        const vec3 place(0.8f, 0, 1.3f);
        const Ray ray = camera.ScreenToRay(vec2(camera.WorldToScreen(place)));
        const vec3 hit = ray.origin + ray.direction * (-ray.origin.y / ray.direction.y);
        EXPECT_LT(glm::distance(hit, place), 1e-3f);
        EXPECT_GT(camera.WorldToScreen({1, 0, 0}).x, camera.WorldToScreen({0, 0, 0}).x);
        EXPECT_GT(camera.WorldToScreen({0, 0, 1}).y, camera.WorldToScreen({0, 0, 0}).y);
        // What a 9:16 phone shows from side to side is seen on all others too.
        EXPECT_LE(camera.WorldToScreen({1.9f, 0, 0}).x, size.x);
    }
    Screen::SetSize(oldSize);
}

TEST(Particles, LiveAsLongWithoutBeingDrawn) {
    Scene scene;
    ParticleStyle style;
    style.LifeMax = 0.5f;
    GameObject& parent = GameObject::Create("Parent");
    parent.Transform().SetLocalPosition({3, 0, 0});
    Ref<GameObject> dust =
        &GameObject::Create("Dust", &parent, [&](GameObject& object) { object.Add<ParticleSystem>(style, true); });
    const Ref<ParticleSystem> particles = dust->Get<ParticleSystem>();
    scene.Run(0.3f);
    EXPECT_TRUE(particles->IsPlaying());
    // Must come before the parent is destroyed, or the dust would go with it. The dust keeps its
    // world place, x = 3, which it had from the parent.
    particles->Detach();
    parent.Destroy();
    scene.Run(0.1f);
    ASSERT_TRUE(dust);
    EXPECT_FLOAT_EQ(dust->Transform().Position().x, 3);
    // Makes 0.6 seconds in all, past the longest life of 0.5, while the check before it stood at
    // 0.4. No picture is taken, so the particles must age with the frames.
    scene.Run(0.2f);
    EXPECT_FALSE(dust);
}

TEST(Text, BreaksWhereReadersExpectIt) {
    const float size = 40;
    // The limit is the measured width of the longest line expected plus one, so the cases hold
    // whatever the glyph widths of the font are.
    const auto wrap = [&](const char* text, const char* longest) {
        return TextMeter::Wrap(text, size, FontWeight::Bold, TextMeter::Width(longest, size) + 1);
    };
    using Lines = std::vector<std::string>;
    EXPECT_EQ(wrap("Shuffle the table and play on", "Shuffle the table"), (Lines{"Shuffle the table", "and play on"}));
    EXPECT_EQ(wrap("one\n\ntwo", "one two"), (Lines{"one", "", "two"}));
    // Two characters fit, but a full stop may not begin a line. It takes the character before it
    // along, which leaves one alone in the middle line.
    EXPECT_EQ(wrap("金币金币。", "金币"), (Lines{"金币", "金", "币。"}));
    EXPECT_EQ(wrap("Unbreakable", "Unbreak"), (Lines{"Unbreak", "able"}));
    EXPECT_EQ(wrap("", "x"), (Lines{""}));
}

}  // namespace engine
