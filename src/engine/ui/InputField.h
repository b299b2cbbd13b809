#pragma once

#include <string>

#include "engine/Component.h"
#include "engine/ui/Touchable.h"

namespace engine {

class Label;

/// A line of text that the player types. A tap gives it the focus.
class InputField : public Component, public Touchable {
public:
    /// `text` shows what was typed, `hint` what is shown while that is empty.
    void Bind(Ref<Label> text, Ref<Label> hint);
    void SetText(const std::string& text);
    const std::string& Text() const { return _text; }
    /// Counted in letters, not bytes; 0 is unlimited.
    void SetLimit(int letters) { _limit = letters; }
    void OnSubmitted(Action action) { _onSubmitted = std::move(action); }

    void Type(const std::string& letters);
    void Erase();
    void Submit();
    void LeaveFocus();

    /// The one that has the focus, or null. The phone shows its keyboard while there is one.
    static InputField* Focused();

    void OnPointerUp(vec2 point, bool isInside) override;
    void OnDisabled() override { LeaveFocus(); }

private:
    void Refresh();

    std::string _text;
    Action _onSubmitted;
    Ref<Label> _label, _hint;
    int _limit = 0;
};

}  // namespace engine
