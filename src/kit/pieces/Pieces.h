#pragma once

#include <string>

#include "core/Engine.h"
#include "engine/ui/Label.h"
#include "kit/pieces/Style.h"

namespace engine {
class Button;
class Image;
}  // namespace engine

namespace game::kit {

class PriceTag;

using engine::Align;
using engine::Button;
using engine::GameObject;
using engine::Image;
using engine::Label;

/// Where a piece stands in its parent's rectangle, in canvas units.
struct Place {
    vec2 anchor{0.5f};
    vec2 position{0};
    vec2 size{100};
    vec2 pivot{0.5f};
};

GameObject& AddObject(GameObject& parent, const std::string& name, const Place& place);
/// A piece that fills its parent.
GameObject& AddLayer(GameObject& parent, const std::string& name);

// Pictures, boxes and labels let touches through to what they stand on. A text that is a key of the game's texts follows
// the player's language.
Image& AddIcon(GameObject& parent, const std::string& icon, const Place& place);
Image& AddBox(GameObject& parent, const std::string& name, const BoxStyle& shape, const Place& place);
Label& AddLabel(GameObject& parent, const std::string& name, const std::string& text, float size, const Place& place,
                Align align = Align::Center);

// All buttons click, tick and move when they are pressed.
/// Its label is the object "Text" below it.
Button& AddBigButton(GameObject& parent, const std::string& name, Tone tone, const std::string& text,
                     const Place& place);
/// Without an icon where `icon` is empty.
Button& AddSquareButton(GameObject& parent, const std::string& name, const std::string& icon, const Place& place);
/// Underlined words.
Button& AddLink(GameObject& parent, const std::string& name, const std::string& text, const Place& place);

/// Adds a price behind a big button's words.
PriceTag& AddPrice(Button& button);
/// Puts the sign for a video before a big button's words, which keep to the room between it and what stands at the end.
void AddVideoSign(Button& button, float roomAtEnd = 30);

/// A small round sign on the corner of its parent: a number or a plus.
Label& AddBadge(GameObject& parent, const std::string& text);
/// Returns the filling; its fill amount is the bar's value.
Image& AddBar(GameObject& parent, const std::string& name, const Place& place);
/// A label that stays clear while the filling moves behind it.
Label& AddBarText(GameObject& parent, const std::string& name, float size, const Place& place);
/// A coin of the table, as it looks from above.
GameObject& AddCoinPicture(GameObject& parent, vec4 color, const std::string& sign, const Place& place);

}  // namespace game::kit
