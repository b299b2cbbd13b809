#pragma once

#include <string>

#include "core/Engine.h"

namespace engine {
class Label;
}

namespace game::kit {

/// The words on a button and what pressing it costs.
class PriceTag : public Component {
public:
    Ref<Label> words;
    Ref<GameObject> coinImage;
    Ref<Label> price;

    void SetPrice(const std::string& amount);
    void SetFree();

    void OnFrame() override { Fit(); }

private:
    /// The words change with the language, and shall stay on the button.
    void Fit();
    void Show(const std::string& text, bool isMoney);
};

}  // namespace game::kit
