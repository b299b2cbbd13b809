/*
 * Gathers what the window reports between two frames in `fed` and hands it out frame by frame.
 * `NextFrame` moves scroll, keys and text to `seen`, which the getters read, and takes touches
 * from the queue one by one into `pointer`. Presses and releases are told by comparing `pointer`
 * with `wasDown`, so they last for one frame. The second pointer skips the queue and counts at
 * once.
 */
#include "engine/Input.h"

#include <SDL.h>

#include <deque>

namespace engine {

namespace {

struct Touch {
    vec2 position;
    bool isDown;
};

struct Fed {
    std::deque<Touch> touches;
    float scroll = 0;
    bool keys[static_cast<int>(Key::Count)]{};
    std::string text;
};

Fed fed;
Fed seen;
Touch pointer{{0, 0}, false};
bool wasDown = false;
std::optional<vec2> secondPointer;

}  // namespace

vec2 Input::Pointer() { return pointer.position; }
bool Input::WentDown() { return pointer.isDown && !wasDown; }
bool Input::IsDown() { return pointer.isDown; }
bool Input::WentUp() { return !pointer.isDown && wasDown; }
std::optional<vec2> Input::SecondPointer() { return secondPointer; }
float Input::Scroll() { return seen.scroll; }
bool Input::Pressed(Key key) { return seen.keys[static_cast<int>(key)]; }
const std::string& Input::Typed() { return seen.text; }

void Input::WantText(bool wanted) {
    if (!SDL_WasInit(SDL_INIT_VIDEO)) return;
    if (wanted)
        SDL_StartTextInput();
    else
        SDL_StopTextInput();
}

void Input::FeedPointer(vec2 pixels, bool isDown) { fed.touches.push_back({pixels, isDown}); }
void Input::FeedSecondPointer(std::optional<vec2> pixels) { secondPointer = pixels; }
void Input::FeedScroll(float steps) { fed.scroll += steps; }
void Input::FeedKey(Key key) { fed.keys[static_cast<int>(key)] = true; }
void Input::FeedText(const std::string& text) { fed.text += text; }

void Input::NextFrame() {
    wasDown = pointer.isDown;
    // Movements of one frame are taken together, but no more than one press or release.
    bool hasChanged = false;
    // With down at A, a move to B and up at B waiting, this frame takes only the press at A; the
    // next one takes the move and the release together.
    while (!fed.touches.empty()) {
        const Touch next = fed.touches.front();
        const bool changes = next.isDown != pointer.isDown;
        if (changes && hasChanged) break;
        // The place of a press is kept for its frame, so that a quick swipe begins where the finger did.
        if (hasChanged && pointer.isDown) break;
        hasChanged |= changes;
        pointer = next;
        fed.touches.pop_front();
    }
    // Touches left over are taken out first, or they would go to `seen` and be lost to the next
    // frame.
    std::deque<Touch> waiting = std::move(fed.touches);
    seen = std::move(fed);
    fed = {};
    fed.touches = std::move(waiting);
}

void Input::Reset() {
    fed = seen = {};
    pointer = {{0, 0}, false};
    wasDown = false;
    secondPointer.reset();
}

}  // namespace engine
