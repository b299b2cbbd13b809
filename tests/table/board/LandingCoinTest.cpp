/*
 * Checks that a coin of the 3D board gets a picture on the UI that follows it and goes away with
 * it. A camera looks straight down on the board, and each frame the picture's place is compared
 * with the coin's own projection to the canvas.
 */
#include "table/board/look/LandingCoin.h"

#include <gtest/gtest.h>

#include "engine/Scene.h"
#include "engine/render/Camera.h"
#include "engine/render/MeshRenderer.h"
#include "engine/ui/Canvas.h"
#include "table/board/look/BoardMeshes.h"

namespace game {
namespace {

TEST(LandingCoin, ShowsInFrontOfTheControlsWhereTheCoinIs) {
    engine::Scene scene;
    GameObject& eye = GameObject::Create("Camera");
    eye.Add<engine::Camera>();
    eye.Transform().SetPosition({0, 20, 0});
    eye.Transform().SetLocalEulerAngles({90, 0, 0});
    GameObject& coin = GameObject::Create("Coin");
    coin.Add<engine::MeshRenderer>(BoardMeshes::Coin());
    GameObject& screen = GameObject::CreateUI("Screen", nullptr, [](GameObject& made) { made.Add<engine::Canvas>(); });
    GameObject& controls = GameObject::CreateUI("Controls", &screen);

    LandingCoin::Show(coin, controls, 1);
    // The picture is a sibling of the controls and comes last among the screen's children, not
    // inside them.
    GameObject* picture = screen.Children().back();
    ASSERT_NE(picture, &controls);
    for (vec3 place : {vec3(0, 3, 2), vec3(2, 3, 4)}) {
        coin.Transform().SetPosition(place);
        scene.Frame();
        const vec2 seen = engine::Canvas::FromPixels(engine::Camera::Main()->WorldToScreen(place));
        EXPECT_LT(glm::distance(vec2(picture->Transform().Position()), seen), 1);
    }
    coin.Destroy();
    scene.Run(0.1f);
    // Only the controls are left: the picture has gone with its coin.
    EXPECT_EQ(screen.Children().size(), 1);
}

}  // namespace
}  // namespace game
