#pragma once

#include <vector>

#include "engine/Component.h"

namespace engine {

class CanvasGroup;
class Graphic;
class Painter;

/// The screen as the user interface sees it. All sizes are canvas units; (0, 0) is the lower left corner.
/// A phone is 1080 units wide, whatever its height; wider screens keep a height of 1920 and grow sideways.
struct ScreenLayout {
    vec2 pixels{1080, 1920};
    /// What the device covers with notches and rounded corners, in pixels: left, bottom, right, top.
    vec4 insets{0};

    float UnitsPerPixel() const;
    vec2 Size() const { return pixels * UnitsPerPixel(); }
    /// From a point in pixels, y downward as touches come, to canvas units and back.
    vec2 ToCanvas(vec2 pixel) const;
    vec2 ToPixels(vec2 canvasPoint) const;
};

/// The root of a tree of user interface, filling the screen. One below another canvas is drawn with its own order only
/// when it overrides its parent's.
class Canvas : public Component {
public:
    explicit Canvas(int sortingOrder = 0) : _sortingOrder(sortingOrder) {}

    /// Higher ones are in front; equal ones as their scene lists them.
    void SetSortingOrder(int order) { _sortingOrder = order; }
    int SortingOrder() const { return _sortingOrder; }
    void SetOverrideSorting(bool overrides) { _overridesSorting = overrides; }
    bool OverridesSorting() const { return _overridesSorting; }

    void OnCreated() override;
    void OnEnabled() override;
    void OnDisabled() override;

    static const ScreenLayout& Screen();
    static void SetScreen(const ScreenLayout& layout);
    /// Paints all canvases over the frame.
    static void PaintAll(Painter& painter);

    /// What a finger at that place of the screen (in pixels) would touch, or null.
    static Graphic* TopmostRaycastTarget(vec2 pixel);
    static bool PointerIsOverUI(vec2 pixel) { return TopmostRaycastTarget(pixel) != nullptr; }

private:
    static std::vector<Ref<Canvas>>& Enabled();
    bool IsRoot() const;
    void FitScreen();

    int _sortingOrder;
    bool _overridesSorting = false;
};

}   // namespace engine
