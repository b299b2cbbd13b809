/*
 * Builds a fixed sample scene for looking at the renderer. The constructor sets up the world once:
 * camera, board, ten slots, coins, signs and sparkles. Paint draws the flat controls over it and
 * can be called again for each picture, since it reads nothing but the screen size. The helpers
 * above them hold the shared colours, box styles and ways to place an object.
 */
#include "engine/DemoTable.h"

#include <glm/gtc/matrix_transform.hpp>

#include "engine/render/Camera.h"
#include "engine/render/MeshBuilder.h"
#include "engine/render/MeshRenderer.h"
#include "engine/render/Painter.h"
#include "engine/render/ParticleSystem.h"
#include "engine/render/Screen.h"
#include "engine/render/WorldSign.h"

namespace engine {

namespace {

// Splits a colour into its three bytes and scales them to 0 to 1: 0xFFB833 gives 255, 184 and 51,
// so 1, 0.72 and 0.2.
vec4 Rgb(unsigned hex, float alpha = 1) { return {vec3(hex >> 16 & 255, hex >> 8 & 255, hex & 255) / 255.0f, alpha}; }

const vec4 coinColors[] = {Rgb(0xFF5F6B), Rgb(0xFFB833), Rgb(0x3FCB74), Rgb(0x3E9FFB),
                           Rgb(0xA45CFF), Rgb(0xFF7FD0), Rgb(0x2FCFC4)};

void AddShape(const char* name, MeshPtr mesh, vec3 position, Material material = {}) {
    // The callback captures the parameters by reference, so it has to run before Create returns.
    GameObject::Create(name, nullptr, [&](GameObject& object) {
        object.Transform().SetLocalPosition(position);
        object.Add<MeshRenderer>(std::move(mesh), material);
    });
}

void AddSign(const char* name, vec3 position, auto build) {
    GameObject::Create(name, nullptr, [&](GameObject& object) {
        object.Transform().SetLocalPosition(position);
        // A quarter turn about the x axis lays the sign flat on the table, where the camera looks
        // down on it.
        object.Transform().SetLocalEulerAngles({90, 0, 0});
        build(object);
    });
}

BoxStyle Pill() {
    BoxStyle style;
    style.top = Rgb(0x5B3FB4), style.bottom = Rgb(0x44309A);
    // Far more than half the height of the bars drawn with this style, 84 and 90, so that their
    // ends are round. Paint sets a smaller radius for the square buttons.
    style.radius = 200;
    style.border = 4, style.borderColor = Rgb(0x9277E0);
    style.lip = 6, style.lipColor = Rgb(0x2A1B62);
    return style;
}

BoxStyle BigButton(unsigned top, unsigned bottom, unsigned border, unsigned lip) {
    BoxStyle style;
    style.top = Rgb(top), style.bottom = Rgb(bottom);
    style.radius = 40;
    style.border = 5, style.borderColor = Rgb(border);
    style.lip = 12, style.lipColor = Rgb(lip);
    style.shadowBlur = 24, style.shadowOffset = {0, -14}, style.shadowColor = {0.08f, 0.03f, 0.25f, 0.45f};
    style.gloss = 0.3f;
    return style;
}

void Centred(Painter& painter, vec2 center, const char* text, float size) {
    TextStyle style;
    style.size = size;
    style.weight = FontWeight::ExtraBold;
    style.shadowOffset = {0, -size * 0.07f};
    style.shadowColor = {0.1f, 0, 0.2f, 0.35f};
    // The position is the lower left of the text, with y pointing up. Half the height of a capital
    // is taken off rather than half the line, so that figures and capitals look centred. The width
    // depends on the weight, which is therefore set first.
    painter.Text({center.x - TextMeter::Width(text, size, style.weight) / 2, center.y - TextMeter::CapHeight(size) / 2},
                 text, style);
}

}  // namespace

DemoTable::DemoTable(int coinsPerSlot) {
    GameObject::Create("Camera", nullptr, [](GameObject& object) {
        object.Transform().SetLocalPosition({0, 16.2f, -5.6f});
        auto& camera = object.Add<Camera>();
        camera.FieldOfView = 42;
        camera.LookAt({0, 0, -0.35f});
    });
    const vec4 violet = Rgb(0x9C7BFF), rim = Rgb(0x7B5BE0), floor = Rgb(0x5A48AE);
    AddShape("Board", MeshBuilder().Color(violet).RoundedBox({7.35f, 0.5f, 8.6f}, 0.45f, 0.16f).Build(), {0, -0.5f, 0});
    // The quotient is the factor that turns the rim colour into the floor colour; for red it is 90
    // / 123 = 0.73.
    const MeshPtr slot = MeshBuilder().Color(rim).Tray({1.33f, 0.16f, 3.85f}, 0.3f, 0.09f, 0.14f, floor / rim).Build();
    // The slot and coin meshes are built once and shared by the objects below.
    const MeshPtr coin = MeshBuilder().Cylinder(0.57f, 0.2f, 0.07f).Build();
    for (int i = 0; i < 10; ++i) {
        // Two rows of five: x runs from -2.8 to 2.8 in steps of 1.4, and the first five lie in the
        // far row. Slot 7 is at x 0, z -2.1.
        const vec3 place((i % 5 - 2) * 1.4f, 0, i < 5 ? 2.1f : -2.1f);
        AddShape("Slot", slot, place, {.Gloss = 0.2f, .Rim = 0.1f});
        // This slot is shown as locked, with a price and no coins.
        if (i == 8) {
            AddSign("Price", place + vec3(0, 0.2f, -0.5f), [](GameObject& o) { o.Add<WorldText>("1500", 0.5f); });
            AddSign("Lock", place + vec3(0, 0.2f, 0.2f), [](GameObject& o) { o.Add<WorldIcon>("lock", 0.8f); });
            continue;
        }
        // Up to 12 coins per slot the stacks differ in height: with 10, slot 0 gets 10 and slot 3
        // gets 10 - 15 % 8 = 3. A result of zero or less leaves the slot empty. Above 12 all
        // stacks are full.
        const int count = coinsPerSlot - (coinsPerSlot > 12 ? 0 : (i * 5) % 8);
        for (int k = 0; k < count; ++k) {
            // Four coins in a row share a value. In slot 2 coin 5 has (6 + 1) % 7 = 0, so it takes
            // the first colour and shows the number 1.
            const int value = (i * 3 + k / 4) % 7;
            coins.emplace_back(&GameObject::Create("Coin", nullptr, [&](GameObject& object) {
                // Each coin lies a little higher and nearer to the camera than the one before, so
                // that the stack fans out.
                object.Transform().SetLocalPosition(place + vec3(0, 0.03f + 0.085f * k, 1.25f - 0.24f * k));
                object.Transform().SetLocalEulerAngles({-14, 0, 0});
                auto& renderer = object.Add<MeshRenderer>(coin, Material{coinColors[value]});
                renderer.SetNumber(value + 1);
            }));
        }
    }
    GameObject::Create("Sparkle", nullptr, [](GameObject& object) {
        object.Transform().SetLocalPosition({-2.8f, 1.5f, -3.3f});
        object.Add<ParticleSystem>(ParticleStyle::Sparkle(), true);
    });
}

void DemoTable::Paint(Painter& painter) {
    const float scale = Screen::Size().x / 1080;
    // The layout is always 1080 units wide, and its height follows the screen: 1440 by 2560 pixels
    // give a scale of 1.33 and a top of 1920. The upper bars are placed from the top, the buttons
    // from the bottom.
    const float top = Screen::Size().y / scale;
    painter.SetTransform(glm::scale(glm::mat4(1), vec3(scale)));
    painter.Box({{36, top - 144}, {272, top - 60}}, Pill());
    painter.Icon("heart", {{50, top - 136}, {118, top - 68}});
    Centred(painter, {190, top - 102}, "5 FULL", 40);
    painter.Box({{300, top - 144}, {534, top - 60}}, Pill());
    painter.Icon("coin", {{314, top - 136}, {382, top - 68}});
    Centred(painter, {450, top - 102}, "1 240", 44);
    painter.Box({{190, top - 280}, {890, top - 190}}, Pill());
    BoxStyle bar;
    bar.radius = 100, bar.top = bar.bottom = Rgb(0x2A1B62);
    painter.Box({{300, top - 256}, {790, top - 216}}, bar);
    bar.top = Rgb(0xFFDA55), bar.bottom = Rgb(0xFFB30F), bar.gloss = 0.5f;
    // The filled part covers 304 of 490 units, about 62 percent, over the dark bar drawn just
    // before.
    painter.Box({{300, top - 256}, {604, top - 216}}, bar);
    painter.Icon("gift", {{806, top - 272}, {876, top - 200}});
    painter.Box({{60, 232}, {520, 390}}, BigButton(0xFFC83A, 0xFF9D0A, 0xFFE59A, 0xC46A08));
    Centred(painter, {290, 311}, "DEAL", 84);
    painter.Box({{560, 232}, {1020, 390}}, BigButton(0x5FE07F, 0x2BB552, 0xB5F5C0, 0x137C36));
    Centred(painter, {790, 311}, "MERGE", 84);
    const char* icons[] = {"undo", "feather", "reverse", "hammer", "shuffle", "hourglass"};
    for (int i = 0; i < 6; ++i) {
        BoxStyle square = Pill();
        square.radius = 30;
        // The last square starts at 60 + 5 * 165 = 885 and ends at 1020, flush with the big button
        // above it.
        const vec2 corner(60 + i * 165, 46);
        painter.SetGreyness(i > 3 ? 1 : 0);
        painter.Box({corner, corner + 135.0f}, square);
        painter.Icon(icons[i], {corner + 25.0f, corner + 110.0f});
        // Greyness stays set in the painter, so it must be cleared before anything else is drawn.
        painter.SetGreyness(0);
    }
}

}  // namespace engine
