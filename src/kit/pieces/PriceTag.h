#pragma once

#include <string>

#include "kit/pieces/Fitting.h"

namespace engine {
class Label;
}

namespace game::kit {

/// The words on a button and what pressing it costs.
class PriceTag : public Fitting {
public:
    PriceTag(Ref<Label> words, Ref<GameObject> coinImage, Ref<Label> price)
        : _words(words), _coinImage(coinImage), _price(price) {}

    void SetPrice(const std::string& amount);
    void SetFree();

private:
    /// The words change with the language, and shall stay on the button.
    void Fit() override;
    void Show(const std::string& text, bool isMoney);

    Ref<Label> _words;
    Ref<GameObject> _coinImage;
    Ref<Label> _price;
};

}  // namespace game::kit
