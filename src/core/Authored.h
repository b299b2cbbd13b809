#pragma once

#include <stdexcept>
#include <string>

#include "engine/RecordJson.h"

// The authored data in assets/. For sources only, as it brings the JSON library.
namespace game {

/// The text of a file, such as "tables.json". Throws when it is missing.
std::string AuthoredText(const std::string& file);

/// Reads a file. `check` throws for content that can't be played; whoever reads the message learns which file to mend.
template <class T, class Check>
T ReadAuthored(const std::string& file, Check check) {
    const std::string text = AuthoredText(file);
    try {
        T content = engine::FromJson<T>(engine::Json::parse(text));
        check(content);
        return content;
    } catch (const std::exception& problem) {
        throw std::runtime_error("assets/" + file + ": " + problem.what());
    }
}

template <class T>
T ReadAuthored(const std::string& file) {
    return ReadAuthored<T>(file, [](const T&) {});
}

inline void Demand(bool isFulfilled, const std::string& wish) {
    if (!isFulfilled) throw std::invalid_argument(wish);
}

}  // namespace game
