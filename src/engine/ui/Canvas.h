#pragma once

#include "engine/Component.h"
#include "engine/render/Renderer.h"

namespace engine {

class Graphic;

/// What must be laid out anew when the screen gets another size. Components below a canvas offer it.
class ScreenFitted {
public:
    virtual ~ScreenFitted() = default;
    virtual void FitScreen() = 0;
};

/// The root of a tree of user interface, filling the screen. World positions in it are canvas units from the lower left
/// corner: a phone is 1080 of them wide, whatever its height; wider screens keep a height of 1920 and grow sideways.
class Canvas : public Component, public Overlay {
public:
    explicit Canvas(int sortingOrder = 0);
    ~Canvas() override;

    /// Higher ones are in front; equal ones as they were built.
    void SetSortingOrder(int order) { _sortingOrder = order; }
    int SortingOrder() const { return _sortingOrder; }
    /// A canvas below another one takes part in the order on its own only with this switch.
    void SetOverrideSorting(bool overrides) { _overridesSorting = overrides; }
    bool OverridesSorting() const { return _overridesSorting; }

    void OnCreated() override { FitScreen(); }
    void OnFrame() override { FitScreen(); }

    int PaintOrder() const override { return _sortingOrder; }
    void Paint(Painter& painter) override;

    static float UnitsPerPixel();
    static vec2 ToPixels(vec2 canvasPoint) { return canvasPoint / UnitsPerPixel(); }
    static vec2 FromPixels(vec2 pixels) { return pixels * UnitsPerPixel(); }

    /// What a finger at that pixel would touch, or null.
    static Graphic* TopmostRaycastTarget(vec2 pixel);
    static bool PointerIsOverUI(vec2 pixel) { return TopmostRaycastTarget(pixel) != nullptr; }

private:
    bool StandsAlone() const;
    void FitScreen();

    int _sortingOrder;
    bool _overridesSorting = false;
    vec2 _fittedTo{0};
};

}  // namespace engine
