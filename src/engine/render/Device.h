#pragma once

#include <string>

namespace engine {

/// The window, or a place to draw without one. Without a device the game runs all the same; only drawing needs it.
class Device {
public:
    /// Opens a window (`offscreen`: none, for pictures only). Throws std::runtime_error with a plain reason.
    Device(const std::string& title, int width, int height, bool offscreen = false);
    ~Device();
    Device(const Device&) = delete;

    /// Feeds `Input` and `Screen`, and tells the world about pauses and focus. False once the player wants to quit.
    bool PollEvents();
    /// Lets `PollEvents` say that the player wants to quit.
    static void AskToQuit();
    /// Shows what was drawn.
    void Present();
    /// True when no graphics chip helps: drawing costs processor time.
    bool IsSoftware() const { return _isSoftware; }

    /// The one that is open, or null.
    static Device* Current();
    /// Another number for each device that is opened; what was made for an earlier one is lost.
    static int Generation();

private:
    void Close();
    void UpdateScreenSize();
    void OnWindowEvent(int kind);

    void* _window = nullptr;
    void* _context = nullptr;
    bool _isSoftware = false;
};

}  // namespace engine
