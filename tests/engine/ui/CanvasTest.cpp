/*
 * Checks how canvases size themselves, which graphic a touch finds, and how groups, buttons and
 * scrolling lists respond to it. The fixture builds small trees of objects in its own scene and
 * plays the finger by feeding a pointer position and running one frame. At the set-up size of 1080
 * by 1920 a pixel equals a unit, so the positions given to objects serve directly as touch points.
 */
#include "engine/ui/Canvas.h"

#include <gtest/gtest.h>

#include "engine/Input.h"
#include "engine/Scene.h"
#include "engine/render/Screen.h"
#include "engine/ui/Button.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Image.h"
#include "engine/ui/PointerEvents.h"
#include "engine/ui/ScrollView.h"

namespace engine {
namespace {

class CanvasTest : public testing::Test {
protected:
    // The scene member is constructed before this body runs, so it exists when the pointer object
    // is made. Input and screen size are reached through static calls and would carry over from an
    // earlier test.
    CanvasTest() {
        Input::Reset();
        Screen::SetSize({1080, 1920});
        GameObject::Create("PointerEvents").Add<PointerEvents>();
    }
    ~CanvasTest() override { Screen::SetSize({1080, 1920}); }

    static GameObject& AddCanvas(int order = 0) {
        return GameObject::CreateUI("Canvas", nullptr, [order](GameObject& o) { o.Add<Canvas>(order); });
    }
    static GameObject& AddImage(GameObject& parent, vec2 position, vec2 size = vec2(100)) {
        return GameObject::CreateUI("Image", &parent, [&](GameObject& o) {
            o.Rect().SetAnchor({0, 0});
            o.Rect().SetAnchoredPosition(position);
            o.Rect().SetSizeDelta(size);
            o.Add<Image>();
        });
    }
    Button& AddButton(GameObject& parent, vec2 position, int& clicks) {
        Button& button = AddImage(parent, position).Add<Button>();
        button.OnClick([&clicks] { ++clicks; });
        return button;
    }
    // The position is fed before the input moves on and the scene runs last, so whatever the touch
    // causes can be checked right after this call.
    void Touch(vec2 pixel, bool isDown) {
        Input::FeedPointer(pixel, isDown);
        Input::NextFrame();
        scene.Frame();
    }
    void Tap(vec2 pixel) {
        Touch(pixel, true);
        Touch(pixel, false);
    }
    static GameObject* ObjectAt(vec2 pixel) {
        Graphic* hit = Canvas::TopmostRaycastTarget(pixel);
        return hit ? &hit->Object() : nullptr;
    }

    Scene scene;
};

TEST_F(CanvasTest, PhonesAreAsWideAsTheReferenceAndTabletsAsHigh) {
    GameObject& canvas = AddCanvas();
    struct Case {
        vec2 pixels, units;
    };
    // 540 by 1200 is narrower than 9:16, so the width decides: 1080 / 540 = 2, and 1200 * 2 =
    // 2400. 1536 by 2048 is wider, so the height decides: 1920 / 2048 = 0.9375, and 1536 * 0.9375
    // = 1440.
    for (const Case& screen :
         {Case{{1080, 1920}, {1080, 1920}}, {{540, 1200}, {1080, 2400}}, {{1536, 2048}, {1440, 1920}}}) {
        Screen::SetSize(screen.pixels);
        scene.Frame();
        EXPECT_NEAR(canvas.Rect().Size().x, screen.units.x, 0.1f);
        EXPECT_NEAR(canvas.Rect().Size().y, screen.units.y, 0.1f);
        EXPECT_NEAR(Canvas::FromPixels(screen.pixels).x, screen.units.x, 0.1f);
    }
}

TEST_F(CanvasTest, TheTopmostGraphicThatTakesTouchesIsHit) {
    GameObject& back = AddCanvas(1);
    GameObject& front = AddCanvas(2);
    GameObject& low = AddImage(back, {200, 200}, vec2(300));
    // Positions count from the parent's corner. The parent spans 50 to 350, so 50 + 150 puts this
    // one's centre at 200 as well.
    GameObject& child = AddImage(low, {150, 150});
    GameObject& sibling = AddImage(back, {200, 200});
    GameObject& above = AddImage(front, {200, 200}, vec2(20));

    EXPECT_EQ(ObjectAt({200, 200}), &above);
    above.SetActive(false);
    EXPECT_EQ(ObjectAt({200, 200}), &sibling);
    sibling.Get<Image>()->SetRaycastTarget(false);
    EXPECT_EQ(ObjectAt({200, 200}), &child);
    // 320 lies beyond the child, which ends at 250, but still inside its parent, which ends at
    // 350.
    EXPECT_EQ(ObjectAt({320, 200}), &low);
    EXPECT_FALSE(Canvas::PointerIsOverUI({900, 900}));
}

TEST_F(CanvasTest, AnOverridingCanvasLeavesItsParentsOrder) {
    GameObject& canvas = AddCanvas(5);
    GameObject& cover = AddImage(canvas, {200, 200});
    GameObject& nested = GameObject::CreateUI("Nested", &canvas, [](GameObject& o) {
        o.Rect().Stretch();
        o.Add<Canvas>(1);
    });
    GameObject& inside = AddImage(nested, {200, 200});
    EXPECT_EQ(ObjectAt({200, 200}), &inside);
    // Until now the nested order of 1 had no effect and the later child won. With the override it
    // is compared with the parent's 5 and falls behind.
    nested.Get<Canvas>()->SetOverrideSorting(true);
    EXPECT_EQ(ObjectAt({200, 200}), &cover);
}

TEST_F(CanvasTest, GroupsLockAndOpenWhatIsBelowThem) {
    int clicks = 0;
    GameObject& canvas = AddCanvas();
    auto& outer = canvas.Add<CanvasGroup>();
    Button& button = AddButton(canvas, {200, 200}, clicks);
    auto& own = button.Object().Add<CanvasGroup>();

    outer.SetInteractable(false);
    Tap({200, 200});
    EXPECT_EQ(clicks, 0);
    EXPECT_TRUE(Canvas::PointerIsOverUI({200, 200}));  // a locked button still covers the table

    // The outer group stays locked, so the click that follows proves that the button's own group
    // alone decides.
    own.SetIgnoreParentGroups(true);
    Tap({200, 200});
    EXPECT_EQ(clicks, 1);
    own.SetInteractable(false);
    Tap({200, 200});
    EXPECT_EQ(clicks, 1);

    own.SetIgnoreParentGroups(false);
    outer.SetBlocksRaycasts(false);
    EXPECT_FALSE(Canvas::PointerIsOverUI({200, 200}));
}

TEST_F(CanvasTest, AButtonAnswersInTheFrameOfThePressAndActsOnRelease) {
    int clicks = 0;
    Button& button = AddButton(AddCanvas(), {200, 200}, clicks);
    Touch({200, 200}, true);
    EXPECT_GT(button.Sinking(), 0);
    EXPECT_EQ(clicks, 0);
    Touch({200, 200}, false);
    EXPECT_EQ(button.Sinking(), 0);
    EXPECT_EQ(clicks, 1);

    // The finger goes down on the button, which spans 150 to 250, and slides to 600 before it
    // lifts.
    Touch({200, 200}, true);
    Touch({600, 200}, true);
    Touch({600, 200}, false);
    EXPECT_EQ(clicks, 1);  // the finger thought better of it
}

TEST_F(CanvasTest, AButtonMayCloseItsOwnScreen) {
    int clicks = 0;
    Button& button = AddButton(AddCanvas(), {200, 200}, clicks);
    // This runs between two counting listeners. A total of 2 shows that the later one is still
    // called after the button's object was switched off.
    button.OnClick([&button] { button.Object().SetActive(false); });
    button.OnClick([&clicks] { ++clicks; });
    Tap({200, 200});
    EXPECT_EQ(clicks, 2);
    EXPECT_EQ(Button::FindShown("Image"), nullptr);
}

TEST_F(CanvasTest, AListScrollsInsteadOfPressingItsButtonsAndHidesWhatIsOutside) {
    int clicks = 0;
    GameObject& view = AddImage(AddCanvas(), {300, 300}, vec2(400));
    GameObject& content = AddImage(view, {0, 0}, {400, 1200});
    view.Add<ScrollView>().Bind(&content);
    // The content's top starts at the view's top, 500, so its bottom is at 500 - 1200 = -700 and
    // this button appears at 1100 - 700 = 400.
    AddButton(content, {200, 1100}, clicks);  // in view at first
    GameObject& hidden = AddImage(content, {200, 500});

    EXPECT_NE(ObjectAt({300, 400}), nullptr);
    EXPECT_EQ(ObjectAt({300, -200}), nullptr);
    Touch({300, 400}, true);
    for (float y = 410; y <= 480; y += 10) Touch({300, y}, true);
    Touch({300, 480}, false);
    EXPECT_EQ(clicks, 0);
    EXPECT_GT(view.Get<ScrollView>()->Share(), 0.05f);

    view.Get<ScrollView>()->ScrollTo(1);
    // Scrolling to the end lifts the content by 1200 - 400 = 800, from -200 to 600.
    EXPECT_NEAR(hidden.Transform().Position().y, 600, 1);
    view.Get<ScrollView>()->ScrollTo(0);
    Tap({300, 400});
    EXPECT_EQ(clicks, 1);
}

}  // namespace
}  // namespace engine
