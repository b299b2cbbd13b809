/*
 * Paints trees of objects and finds the topmost graphic under a pixel, both through one walk from
 * back to front. Walk carries alpha, touch blocking, button sinking and the visible area down the
 * tree and hands each object to a visitor, which paints it or tests a point against it. Canvases
 * enter themselves in a shared list when built and leave it when destroyed, and just those that
 * stand alone start a walk.
 */
#include "engine/ui/Canvas.h"

#include <algorithm>
#include <glm/gtc/matrix_transform.hpp>
#include <optional>

#include "engine/render/Painter.h"
#include "engine/render/ParticleSystem.h"
#include "engine/render/Screen.h"
#include "engine/ui/Button.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Graphic.h"
#include "engine/ui/ScrollView.h"

namespace engine {

namespace {

constexpr vec2 kReference{1080, 1920};

// The canvases in building order; those of equal sorting order are in front of each other by it.
std::vector<Canvas*>& AllCanvases() {
    static std::vector<Canvas*> all;
    return all;
}

// What the objects above make of one.
struct Surroundings {
    float alpha = 1;
    bool blocksRaycasts = true;
    float sinking = 0;
    Area visible{vec2(-1e9f), vec2(1e9f)};
};

// The parts of an object that matter to a canvas.
struct Parts {
    Graphic* graphic = nullptr;
    ParticleSystem* particles = nullptr;
    CanvasGroup* group = nullptr;
    Button* button = nullptr;
    ScrollView* list = nullptr;
    Canvas* canvas = nullptr;

    explicit Parts(const GameObject& object) {
        // Disabled components count as missing. Of several of one kind, the last one wins.
        for (const auto& component : object.Components()) {
            if (!component->IsEnabled()) continue;
            Component* found = component.get();
            if (auto* asGraphic = dynamic_cast<Graphic*>(found))
                graphic = asGraphic;
            else if (auto* asGroup = dynamic_cast<CanvasGroup*>(found))
                group = asGroup;
            else if (auto* asButton = dynamic_cast<Button*>(found))
                button = asButton;
            else if (auto* asParticles = dynamic_cast<ParticleSystem*>(found))
                particles = asParticles;
            else if (auto* asCanvas = dynamic_cast<Canvas*>(found))
                canvas = asCanvas;
            else if (auto* asList = dynamic_cast<ScrollView*>(found))
                list = asList;
        }
    }
};

Area WorldArea(UIRect& rect) {
    vec2 lower = rect.WorldMatrix() * vec4(rect.Min(), 0, 1);
    vec2 upper = rect.WorldMatrix() * vec4(rect.Min() + rect.Size(), 0, 1);
    return {glm::min(lower, upper), glm::max(lower, upper)};
}

// Areas that don't meet give a min above the max, and Holds accepts no point in that.
Area Common(const Area& a, const Area& b) { return {glm::max(a.min, b.min), glm::min(a.max, b.max)}; }

bool Holds(const Area& area, vec2 point) {
    return glm::all(glm::lessThanEqual(area.min, point)) && glm::all(glm::lessThanEqual(point, area.max));
}

// Visits an object and all below it from back to front. `Visitor::Show(parts, surroundings)` sees each;
// `Enter(area)` and `Leave()` enclose the content of a list.
template <class Visitor>
void Walk(GameObject& object, Surroundings around, Visitor& visitor, bool isRoot) {
    // `around` is a copy, so what is changed here reaches the objects below but not the siblings.
    if (!object.ActiveSelf()) return;
    Parts parts(object);
    // Such a canvas stands alone and starts a walk of its own, so going on here would visit it
    // twice.
    if (!isRoot && parts.canvas && parts.canvas->OverridesSorting()) return;
    if (parts.group) {
        if (parts.group->IgnoresParentGroups()) around.alpha = 1, around.blocksRaycasts = true;
        around.alpha *= parts.group->Alpha();
        around.blocksRaycasts = around.blocksRaycasts && parts.group->BlocksRaycasts();
    }
    if (parts.button) around.sinking += parts.button->Sinking();
    visitor.Show(parts, around);
    if (parts.list) {
        // Narrowed after Show, so a list's own graphic isn't cut by its own area. Lists within
        // lists show only what both areas share.
        around.visible = Common(around.visible, WorldArea(object.Rect()));
        visitor.Enter(around.visible);
    }
    for (std::size_t i = 0; i < object.Children().size(); ++i) Walk(*object.Children()[i], around, visitor, false);
    if (parts.list) visitor.Leave();
}

struct PaintVisitor {
    Painter& painter;
    glm::mat4 toPixels;

    void Show(const Parts& parts, const Surroundings& around) const {
        if (around.alpha <= 0.001f || (!parts.graphic && !parts.particles)) return;
        painter.SetAlpha(around.alpha);
        // The shift is in canvas units, as it is applied before the scaling to pixels.
        glm::mat4 shifted = glm::translate(toPixels, vec3(0, -around.sinking, 0));
        if (parts.graphic) {
            painter.SetTransform(shifted * parts.graphic->Transform().WorldMatrix());
            parts.graphic->Paint(painter);
        }
        if (parts.particles) parts.particles->Paint(painter, shifted * parts.particles->Transform().WorldMatrix());
    }
    void Enter(const Area& area) const {
        // The clip area is in canvas units already, so no object's own matrix may be part of the
        // transform.
        painter.SetTransform(toPixels);
        painter.PushClip(area);
    }
    void Leave() const { painter.PopClip(); }
};

struct HitVisitor {
    vec2 point;
    Graphic* hit = nullptr;

    void Show(const Parts& parts, const Surroundings& around) {
        // Later objects lie in front, so each match replaces the one before.
        if (around.blocksRaycasts && parts.graphic && parts.graphic->IsRaycastTarget() &&
            Holds(around.visible, point) && parts.graphic->Contains(point))
            hit = parts.graphic;
    }
    void Enter(const Area&) const {}
    void Leave() const {}
};

}  // namespace

Canvas::Canvas(int sortingOrder) : _sortingOrder(sortingOrder) { AllCanvases().push_back(this); }

Canvas::~Canvas() { std::erase(AllCanvases(), this); }

bool Canvas::StandsAlone() const {
    return IsEnabled() && (_overridesSorting || !Object().Parent() || !Object().Parent()->GetInParent<Canvas>());
}

float Canvas::UnitsPerPixel() {
    vec2 screen = Screen::Size();
    // The larger ratio lets the whole reference area fit: 1080 x 2400 pixels give max(1, 0.8) = 1,
    // and 2160 x 1920 give max(0.5, 1) = 1 with room at the sides.
    return std::max(kReference.x / screen.x, kReference.y / screen.y);
}

void Canvas::FitScreen() {
    vec2 size = FromPixels(Screen::Size());
    if (size == _fittedTo) return;
    _fittedTo = size;
    // A canvas inside another keeps its own place, even if it sorts on its own.
    if (!Object().Parent() || !Object().Parent()->GetInParent<Canvas>()) {
        Rect().SetAnchor({0, 0});
        Rect().SetPivot({0, 0});
        Rect().SetAnchoredPosition({0, 0});
        Rect().SetSizeDelta(size);
    }
    for (ScreenFitted* part : Object().GetAllInChildren<ScreenFitted>()) part->FitScreen();
}

void Canvas::Paint(Painter& painter) {
    if (!StandsAlone()) return;
    FitScreen();
    PaintVisitor visitor{painter, glm::scale(glm::mat4(1), vec3(1 / UnitsPerPixel()))};
    Walk(Object(), {}, visitor, true);
    painter.SetAlpha(1);
}

Graphic* Canvas::TopmostRaycastTarget(vec2 pixel) {
    std::vector<Canvas*> canvases;
    for (Canvas* canvas : AllCanvases())
        if (canvas->StandsAlone()) canvases.push_back(canvas);
    // Equal orders keep their building order, so the reverse loop meets the canvas built later
    // first.
    std::stable_sort(canvases.begin(), canvases.end(),
                     [](Canvas* a, Canvas* b) { return a->SortingOrder() < b->SortingOrder(); });
    for (auto canvas = canvases.rbegin(); canvas != canvases.rend(); ++canvas) {
        HitVisitor visitor{FromPixels(pixel)};
        Walk((*canvas)->Object(), {}, visitor, true);
        // A canvas without a match lets the point through to the one behind.
        if (visitor.hit) return visitor.hit;
    }
    return nullptr;
}

}  // namespace engine
