#pragma once

#include <string>

#include "core/Engine.h"

namespace game {

/// Keeps the label on its object in the player's language.
class LocalizedText : public Component {
public:
    explicit LocalizedText(std::string key) : _key(std::move(key)) {}
    void OnEnabled() override;
    void OnDisabled() override;

private:
    void Refresh();

    std::string _key;
};

}  // namespace game
