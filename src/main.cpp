#include <algorithm>
#include <chrono>
#include <cstdio>
#include <cstring>
#include <thread>

#include "engine/AssetPaths.h"
#include "engine/Files.h"
#include "engine/audio/AudioSource.h"
#include "engine/render/Device.h"
#include "engine/render/Renderer.h"
#include "scenes/Application.h"

namespace {

using Clock = std::chrono::steady_clock;

// A slow frame must not let the game jump.
constexpr float kLongestFrame = 0.1f;

// Screens with a pace of their own set it exactly; this keeps the rest near it.
std::chrono::microseconds ShortestFrame() {
    constexpr int kRoom = 8667;
    return std::chrono::microseconds(std::max(1'000'000 / engine::Renderer::Settings().FramesPerSecond - kRoom, 0));
}

void Play(int width, int height) {
    engine::Device device("Coin Puzzle", width, height);
    engine::Audio::Open();
    game::Application application({.shippedRemoteValues = std::string(ASSETS_DIR) + "/remote-config.json"});
    Clock::time_point last = Clock::now();
    while (device.PollEvents()) {
        Clock::time_point now = Clock::now();
        float seconds = std::chrono::duration<float>(now - last).count();
        last = now;
        application.Frame(std::min(seconds, kLongestFrame));
        engine::Renderer::Draw();
        device.Present();
        std::this_thread::sleep_until(now + ShortestFrame());
    }
    application.Quit();
    engine::Audio::Close();
}

}  // namespace

/// Options: --size 540x960 for the window, --home FOLDER for the data.
int main(int argc, char** argv) {
    int width = 540, height = 960;
    for (int i = 1; i + 1 < argc; i += 2) {
        if (std::strcmp(argv[i], "--home") == 0)
            engine::SetDataFolder(argv[i + 1]);
        else if (std::strcmp(argv[i], "--size") != 0 || std::sscanf(argv[i + 1], "%dx%d", &width, &height) != 2)
            return std::fprintf(stderr, "unknown option %s %s\n", argv[i], argv[i + 1]), 2;
    }
    try {
        Play(width, height);
    } catch (const std::exception& failure) {
        std::fprintf(stderr, "The game can't run: %s\n", failure.what());
        return 1;
    }
}
