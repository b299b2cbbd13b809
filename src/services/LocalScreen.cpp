/*
 * Keeps pages in a queue and lays the front one over the game until a choice is made. Frame counts
 * that page's seconds down, and only then do Paint and Tap deal with its buttons, both through
 * ButtonArea, so a button is drawn where it can be tapped. Choosing removes the page and then
 * tells its owner.
 */
#include "services/LocalScreen.h"

#include <cmath>

#include "engine/CoverGame.h"
#include "engine/render/Painter.h"
#include "engine/render/Screen.h"

namespace services {

namespace {

using engine::Area;
using engine::vec2;

// Everything is measured on a screen 1080 wide.
constexpr float kWidth = 1080;
constexpr vec2 kButtonSize{620, 150};

float Scale() { return engine::Screen::Size().x / kWidth; }

// Choice 0 has its center at 36% of the height, and each further one lies 190 lower. With buttons
// 150 high that leaves a gap of 40.
Area ButtonArea(std::size_t choice) {
    vec2 size = engine::Screen::Size() / Scale();
    vec2 center{size.x / 2, size.y * 0.36f - static_cast<float>(choice) * 190};
    return {center - kButtonSize / 2.0f, center + kButtonSize / 2.0f};
}

void PaintCentered(engine::Painter& painter, float y, const std::string& text, engine::TextStyle style) {
    float width = engine::TextMeter::Width(text, style.size, style.weight);
    // Text wider than 972 is shrunk to fit: one that measures 1944 at size 90 is drawn at 45.
    if (width > kWidth * 0.9f) {
        style.size *= kWidth * 0.9f / width;
        width = kWidth * 0.9f;
    }
    painter.Text({(kWidth - width) / 2, y}, text, style);
}

}  // namespace

void LocalScreen::Show(Page page) {
    _pages.push_back(std::move(page));
    engine::CoverGame(true);
}

void LocalScreen::Frame(float seconds) {
    // Only the front page's time runs; those behind it keep their full seconds.
    if (IsOpen()) _pages.front().seconds -= seconds;
}

bool LocalScreen::Tap(vec2 pixel) {
    if (!IsOpen()) return false;
    vec2 point = pixel / Scale();
    const Page& page = _pages.front();
    for (std::size_t i = 0; i < page.choices.size() && page.seconds <= 0; ++i) {
        Area area = ButtonArea(i);
        if (point.x >= area.min.x && point.x <= area.max.x && point.y >= area.min.y && point.y <= area.max.y) {
            Choose(i);
            // Choose has taken the page out of the queue, so the reference to it must not be used
            // again, not even by the loop's condition.
            break;
        }
    }
    // A tap beside the buttons, or during the countdown, is used up as well and doesn't count for
    // the game.
    return true;
}

void LocalScreen::Choose(std::size_t choice) {
    // Needs an open page. It is moved out first, because its callback must outlive the erasing.
    // The callback comes last: it may show another page, and that one has to cover the game after
    // the uncovering here, not before.
    Page page = std::move(_pages.front());
    _pages.erase(_pages.begin());
    if (!IsOpen()) engine::CoverGame(false);
    page.chosen(choice);
}

void LocalScreen::Paint(engine::Painter& painter) {
    if (!IsOpen()) return;
    const Page& page = _pages.front();
    vec2 size = engine::Screen::Size() / Scale();
    painter.SetTransform(glm::scale(glm::mat4(1), {Scale(), Scale(), 1}));
    painter.Box({{0, 0}, size}, {.top = {0.10f, 0.11f, 0.20f, 1}, .bottom = {0.04f, 0.04f, 0.09f, 1}});
    PaintCentered(painter, size.y * 0.62f, page.title, {.size = 90});
    PaintCentered(painter, size.y * 0.54f, page.text, {.size = 44, .color = {0.75f, 0.78f, 0.9f, 1}});
    if (page.seconds > 0) {
        // Rounded up, so 2.1 seconds show as 3 and the countdown ends with 1, not 0.
        PaintCentered(painter, size.y * 0.36f, std::to_string(static_cast<int>(std::ceil(page.seconds))),
                      {.size = 120});
        return;
    }
    for (std::size_t i = 0; i < page.choices.size(); ++i) {
        Area area = ButtonArea(i);
        bool isMain = i == 0;
        painter.Box(area, {.top = isMain ? engine::vec4{0.45f, 0.85f, 0.35f, 1} : engine::vec4{0.45f, 0.48f, 0.62f, 1},
                           .bottom = isMain ? engine::vec4{0.25f, 0.68f, 0.2f, 1} : engine::vec4{0.33f, 0.36f, 0.5f, 1},
                           .radius = 60});
        PaintCentered(painter, area.Center().y - 20, page.choices[i], {.size = 64});
    }
}

}  // namespace services
