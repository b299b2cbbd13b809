#pragma once

#include <algorithm>
#include <vector>

#include "engine/AssetPaths.h"
#include "engine/Files.h"
#include "engine/RecordJson.h"

// For sources only, as it brings the JSON library.
namespace game {

/// Reads a file of the authored data. `check` throws for content that can't be played; whoever reads the message learns
/// which file to mend.
template <class T, class Check>
T ReadAuthored(const std::string& file, Check check) {
    try {
        T content = engine::FromJson<T>(engine::Json::parse(engine::ReadFile(std::string(ASSETS_DIR) + "/" + file).value()));
        check(content);
        return content;
    } catch (const std::exception& problem) {
        throw std::runtime_error("assets/" + file + ": " + problem.what());
    }
}

inline void Demand(bool isFulfilled, const char* wish) {
    if (!isFulfilled) throw std::invalid_argument(wish);
}

}  // namespace game
