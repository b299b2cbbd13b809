#pragma once

#include <functional>
#include <string>
#include <vector>

#include "engine/render/Renderer.h"

namespace services {

/// What the stand-ins lay over the game: a video, or a question with its answers as buttons. The game stands still meanwhile.
class LocalScreen final : public engine::Overlay {
public:
    struct Page {
        std::string title, text;
        std::vector<std::string> choices;
        /// How long it has to be watched before the choices show.
        float seconds = 0;
        std::function<void(std::size_t choice)> chosen;
    };

    void Show(Page page);
    bool IsOpen() const { return !_pages.empty(); }

    void Frame(float seconds);
    /// Takes a tap at that place of the screen, in pixels. True while a page covers the game.
    bool Tap(engine::vec2 pixel);

    int PaintOrder() const override { return 1000; }
    void Paint(engine::Painter& painter) override;

private:
    void Choose(std::size_t choice);

    std::vector<Page> _pages;
};

}  // namespace services
