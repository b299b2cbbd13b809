#pragma once

#include <string>

namespace services {

/// The phone that the game runs on.
struct Device {
    std::string model, operatingSystem, processor;
    int processorCount = 8;
    int processorMegahertz = 2000;
    int memoryMegabytes = 4096;
    int graphicsMemoryMegabytes = 2048;
    /// The system language as an English word: "German", "Chinese Simplified".
    std::string language = "English";
    /// Of the operating system; 0 when the phone doesn't say.
    int apiLevel = 34;
    std::string applicationVersion = "1.0.0";
    bool hasInternet = true;
};

}  // namespace services
