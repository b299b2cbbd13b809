#include "services/SystemLanguage.h"

#include <SDL2/SDL_locale.h>
#include <SDL2/SDL_stdinc.h>

#include <string_view>
#include <utility>

namespace services {

namespace {

constexpr std::pair<std::string_view, const char*> kNames[] = {
    {"zh", "Chinese"},    {"en", "English"},  {"fr", "French"}, {"de", "German"},
    {"it", "Italian"},    {"ja", "Japanese"}, {"ko", "Korean"}, {"pl", "Polish"},
    {"pt", "Portuguese"}, {"es", "Spanish"},  {"tr", "Turkish"}};

}  // namespace

std::string SystemLanguage() {
    SDL_Locale* locales = SDL_GetPreferredLocales();
    // The list ends with an entry without a language; the first one is what the user prefers.
    const std::string code = locales && locales->language ? locales->language : "";
    SDL_free(locales);
    for (auto [known, name] : kNames)
        if (code == known) return name;
    return "Unknown";
}

}  // namespace services
