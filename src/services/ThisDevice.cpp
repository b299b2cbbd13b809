/*
 * Fills a Device record from uname and SDL, with the language turned from SDL's short code into an
 * English name.
 */
#include "services/ThisDevice.h"

#include <SDL2/SDL_cpuinfo.h>
#include <SDL2/SDL_locale.h>
#include <SDL2/SDL_stdinc.h>
#include <sys/utsname.h>

#include <string_view>
#include <utility>

namespace services {

namespace {

constexpr std::pair<std::string_view, const char*> kNames[] = {
    {"zh", "Chinese"},    {"en", "English"},  {"fr", "French"}, {"de", "German"},
    {"it", "Italian"},    {"ja", "Japanese"}, {"ko", "Korean"}, {"pl", "Polish"},
    {"pt", "Portuguese"}, {"es", "Spanish"},  {"tr", "Turkish"}};

// The code is copied into a string of its own before the list is freed, since the text goes with
// the list. "de" gives "German"; a code that the table lacks, or no list at all, gives "Unknown".
std::string SystemLanguage() {
    SDL_Locale* locales = SDL_GetPreferredLocales();
    // The list ends with an entry without a language; the first one is what the user prefers.
    const std::string code = locales && locales->language ? locales->language : "";
    SDL_free(locales);
    for (auto [known, name] : kNames)
        if (code == known) return name;
    return "Unknown";
}

}  // namespace

Device ThisDevice() {
    Device device;
    // When uname fails, both texts keep what a new Device has.
    if (utsname system; uname(&system) == 0) {
        device.operatingSystem = std::string(system.sysname) + ' ' + system.release;
        device.processor = system.machine;
    }
    device.processorCount = SDL_GetCPUCount();
    device.memoryMegabytes = SDL_GetSystemRAM();
    device.processorMegahertz = device.graphicsMemoryMegabytes = 0;
    device.language = SystemLanguage();
    return device;
}

}  // namespace services
