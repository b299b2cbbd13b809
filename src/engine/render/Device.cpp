/*
 * Opens the SDL window and its OpenGL ES 3 context, then translates SDL's events into calls on
 * `Input`, `Screen` and `World`. One device can be open at a time: `current` points to it from the
 * end of the constructor until `Close` ends. `Close` serves both the destructor and a failed
 * constructor, and tells the two apart by `current`. `generation` rises with each opening, so that
 * holders of OpenGL names can tell whether theirs still exist.
 */
#include "engine/render/Device.h"

#include <GLES3/gl3.h>
#include <SDL.h>

#include <stdexcept>

#include "engine/Input.h"
#include "engine/World.h"
#include "engine/render/Renderer.h"
#include "engine/render/Screen.h"

namespace engine {

namespace {

Device* current = nullptr;
// Counts from 1 for the first device, which leaves 0 to mean "none"; `Mesh` relies on that for
// shapes never sent to the chip.
int generation = 0;

void FeedKey(SDL_Keycode key) {
    if (key == SDLK_ESCAPE || key == SDLK_AC_BACK) Input::FeedKey(Key::Back);
    if (key == SDLK_RETURN || key == SDLK_KP_ENTER) Input::FeedKey(Key::Enter);
    if (key == SDLK_BACKSPACE) Input::FeedKey(Key::Erase);
}

}  // namespace

Device* Device::Current() { return current; }
int Device::Generation() { return current ? generation : 0; }

Device::Device(const std::string& title, int width, int height, bool offscreen) {
    if (current) throw std::runtime_error("a window is open already");
    // Hints count only before the video system starts, as it picks its driver then.
    if (offscreen) SDL_SetHint(SDL_HINT_VIDEODRIVER, "offscreen");
    SDL_SetHint(SDL_HINT_OPENGL_ES_DRIVER, "1");
    // The reason is read before `Close`, whose SDL calls could replace it. `Close` is called by
    // hand because a constructor that throws runs no destructor.
    const auto fail = [this](const char* what) {
        const std::string reason = std::string(what) + ": " + SDL_GetError();
        Close();
        throw std::runtime_error(reason);
    };
    if (SDL_InitSubSystem(SDL_INIT_VIDEO) != 0) fail("no display was found");
    // These attributes shape the window's pixel format and the context, so they must be set before
    // both are created.
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_ES);
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_MAJOR_VERSION, 3);
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_MINOR_VERSION, 0);
    SDL_GL_SetAttribute(SDL_GL_DEPTH_SIZE, 24);
    SDL_GL_SetAttribute(SDL_GL_DOUBLEBUFFER, 1);
    const unsigned flags = SDL_WINDOW_OPENGL | SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI;
    SDL_Window* window =
        SDL_CreateWindow(title.c_str(), SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED, width, height, flags);
    // Stored before the check for a context, so that `Close` finds the window if the next step
    // fails.
    _window = window;
    if (!window) fail("no window could be opened");
    _context = SDL_GL_CreateContext(window);
    if (!_context) fail("OpenGL ES 3 is missing");
    SDL_GL_SetSwapInterval(1);
    // SDL can begin with text input switched on; from here, text events come only after something
    // starts it again.
    SDL_StopTextInput();
    const auto* chip = reinterpret_cast<const char*>(glGetString(GL_RENDERER));
    // `glGetString` may return null, from which no string can be built. The names searched for are
    // Mesa's processor renderers.
    const std::string name = chip ? chip : "";
    _isSoftware = name.find("llvmpipe") != std::string::npos || name.find("softpipe") != std::string::npos;
    // Set before the renderer is told, so that what it calls already sees this device and its new
    // number.
    current = this;
    ++generation;
    Renderer::OnDeviceOpened(_isSoftware);
    if (!offscreen) UpdateScreenSize();
}

Device::~Device() { Close(); }

void Device::Close() {
    // The renderer goes first, while the context still exists and `Generation` still gives this
    // device's number; otherwise its OpenGL objects couldn't be deleted.
    if (current == this) Renderer::OnDeviceClosing();
    if (_context) SDL_GL_DeleteContext(_context);
    if (_window) SDL_DestroyWindow(static_cast<SDL_Window*>(_window));
    SDL_QuitSubSystem(SDL_INIT_VIDEO);
    if (current == this) current = nullptr;
}

void Device::UpdateScreenSize() {
    int width = 0, height = 0;
    // On dense displays the drawable has more pixels than the window has units, so the window's
    // size won't do here.
    SDL_GL_GetDrawableSize(static_cast<SDL_Window*>(_window), &width, &height);
    Screen::SetSize({width, height});
}

bool Device::PollEvents() {
    int windowWidth = 1, windowHeight = 1;
    SDL_GetWindowSize(static_cast<SDL_Window*>(_window), &windowWidth, &windowHeight);
    // Mouse events come in window units from the top left; this gives drawable pixels from the
    // bottom left, at the unit's middle. In a 400 x 800 window with 800 x 1600 pixels, (0, 0)
    // becomes (0.5, 799.5) and then (1, 1599).
    const auto toPixels = [&](int x, int y) {
        return vec2(x + 0.5f, windowHeight - y - 0.5f) * Screen::Size() / vec2(windowWidth, windowHeight);
    };
    SDL_Event event;
    bool goesOn = true;
    while (SDL_PollEvent(&event)) {
        switch (event.type) {
            // The loop still empties the queue after this, so the remaining events aren't lost.
            case SDL_QUIT: goesOn = false; break;
            case SDL_MOUSEMOTION:
                Input::FeedPointer(toPixels(event.motion.x, event.motion.y), event.motion.state & SDL_BUTTON_LMASK);
                break;
            case SDL_MOUSEBUTTONDOWN:
            case SDL_MOUSEBUTTONUP:
                if (event.button.button != SDL_BUTTON_LEFT) break;
                Input::FeedPointer(toPixels(event.button.x, event.button.y), event.type == SDL_MOUSEBUTTONDOWN);
                break;
            // The first finger comes as the mouse.
            case SDL_FINGERDOWN:
            case SDL_FINGERMOTION:
            case SDL_FINGERUP: {
                // Looked up anew on each finger event: with fewer than two fingers down SDL gives
                // null, which releases the second pointer. Finger positions run 0..1 from the top,
                // so y = 0.25 on 1600 pixels becomes 1200.
                const SDL_Finger* second = SDL_GetTouchFinger(event.tfinger.touchId, 1);
                Input::FeedSecondPointer(second ? std::optional(vec2(second->x, 1 - second->y) * Screen::Size())
                                                : std::nullopt);
                break;
            }
            case SDL_MOUSEWHEEL: Input::FeedScroll(event.wheel.preciseY); break;
            case SDL_KEYDOWN: FeedKey(event.key.keysym.sym); break;
            case SDL_TEXTINPUT: Input::FeedText(event.text.text); break;
            case SDL_APP_WILLENTERBACKGROUND: World::Current().Pause(true); break;
            case SDL_APP_DIDENTERFOREGROUND: World::Current().Pause(false); break;
            case SDL_WINDOWEVENT: OnWindowEvent(event.window.event); break;
            default: break;
        }
    }
    return goesOn;
}

void Device::OnWindowEvent(int kind) {
    switch (kind) {
        // Comes for resizing by the player and by the program alike, unlike SDL's RESIZED event.
        case SDL_WINDOWEVENT_SIZE_CHANGED: UpdateScreenSize(); break;
        case SDL_WINDOWEVENT_MINIMIZED: World::Current().Pause(true); break;
        case SDL_WINDOWEVENT_RESTORED: World::Current().Pause(false); break;
        case SDL_WINDOWEVENT_FOCUS_GAINED: World::Current().Focus(true); break;
        case SDL_WINDOWEVENT_FOCUS_LOST: World::Current().Focus(false); break;
        default: break;
    }
}

// Goes through the event queue, so quitting from inside the game takes the same path as closing
// the window.
void Device::AskToQuit() {
    SDL_Event quit{};
    quit.type = SDL_QUIT;
    SDL_PushEvent(&quit);
}

// With the swap interval of 1 this may wait for the display's refresh, which then paces the
// caller.
void Device::Present() { SDL_GL_SwapWindow(static_cast<SDL_Window*>(_window)); }

}  // namespace engine
