#pragma once

#include <string>

#include "core/Engine.h"

namespace engine {
class Button;
class Label;
}  // namespace engine

namespace game {

/// A speech bubble beside a button at the edge of the home page. It explains for some seconds.
class HomeBubble : public Component {
public:
    enum class Side { Left, Right };
    static HomeBubble& AddTo(Button& button, Side side);

    void Say(const std::string& text);

private:
    Ref<Label> _text;
    Tween _tween;
};

}  // namespace game
