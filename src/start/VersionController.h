#pragma once

#include <string>

#include "core/Engine.h"

namespace game {

/// Remembers the version that was installed first, the one before the last update and the current one.
class VersionController : public Singleton<VersionController> {
public:
    enum class KeyTypes { Install, Previous, Current };

    void OnCreated() override;

    static bool HasKey(KeyTypes type);
    static void Set(KeyTypes type, const std::string& value);
    static std::string Get(KeyTypes type);
    void InitVersion();
};

}  // namespace game
