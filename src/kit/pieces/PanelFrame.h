#pragma once

#include "kit/CanvasPanelBase.h"
#include "kit/pieces/Pieces.h"

namespace game::kit {

/// What a popup panel consists of. Empty texts leave their piece out.
struct PanelLook {
    std::string title = {};
    std::string picture = {};  ///< an icon
    std::string sentence = {};
    float sentenceHeight = 124;   ///< of two lines
    std::string buttonName = {};  ///< of the main button, as tests press it
    std::string buttonText = {};
    std::string linkName = {};
    std::string linkText = {};  ///< the quiet way out below the button
    Tone buttonTone = Tone::Green;
    bool hasCloseButton = true;
    float height = 960;
};

/// The look of a panel whose main button gives up what the player has.
PanelLook GivingUp(PanelLook look);

struct PanelParts {
    GameObject* body = nullptr;
    Label* title = nullptr;
    GameObject* pictureFrame = nullptr;
    Image* picture = nullptr;
    Label* sentence = nullptr;
    Button* button = nullptr;
    Button* link = nullptr;
    Button* closeButton = nullptr;  ///< named "CloseButton", bound to the panel
};

/// Covers all that lies behind a popup, and keeps touches from it. The popup then fills the screen.
void ShadeScreen(GameObject& screen);
/// A title, as wide as its words need. Returns the words.
Label& AddRibbon(GameObject& parent, const std::string& name, const std::string& title, const Place& place);

/// Dresses a panel's object: shades the screen behind it, and binds the body that grows when the panel opens.
PanelParts BuildPanel(CanvasPanelBase& panel, const PanelLook& look);

/// Another main button in the place of the panel's own, which shows one of them at a time.
Button& AddOtherButton(const PanelParts& parts, const std::string& name, Tone tone, const std::string& text);

/// Lets a panel end at that margin below its shown pieces. It heeds those that hang from its upper edge.
void FitHeight(GameObject& body, float margin);

/// Puts a panel's choices below each other, from `top` downwards: its button, its link and what is added to the returned
/// object. The panel ends at that margin below those that show.
GameObject& StackChoices(const PanelParts& parts, float top, float margin);

/// The same for a panel with several pages: shades the screen and returns where the pages go.
GameObject& BuildPagedPanel(CanvasPanelBase& panel);
/// A body of its own in such a panel, hidden.
PanelParts BuildPage(CanvasPanelBase& panel, const std::string& name, const PanelLook& look);

}  // namespace game::kit
