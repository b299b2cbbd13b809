/*
 * Holds typed text in UTF-8 and mirrors it into a label, while one shared reference says which
 * field has the focus. Changes of text or focus end in Refresh, which puts a bar behind the
 * focused text and hides the hint.
 */
#include "engine/ui/InputField.h"

#include "engine/Input.h"
#include "engine/ui/Label.h"

namespace engine {

namespace {

Ref<InputField>& Focus() {
    static Ref<InputField> focused;
    return focused;
}

// In UTF-8 the bytes after a letter's first one start with the bits 10, so counting the others
// counts letters: "é" is two bytes but one letter.
bool IsContinuation(char byte) { return (static_cast<unsigned char>(byte) & 0xC0) == 0x80; }

int CountLetters(const std::string& text) {
    int count = 0;
    for (char byte : text) count += !IsContinuation(byte);
    return count;
}

void EraseLastLetter(std::string& text) {
    while (!text.empty() && IsContinuation(text.back())) text.pop_back();
    if (!text.empty()) text.pop_back();
}

}  // namespace

InputField* InputField::Focused() { return Focus().Get(); }

void InputField::Bind(Ref<Label> text, Ref<Label> hint) {
    _label = text;
    _label->SetVerbatim();
    _hint = hint;
    Refresh();
}

void InputField::SetText(const std::string& text) {
    _text = text;
    while (_limit > 0 && CountLetters(_text) > _limit) EraseLastLetter(_text);
    Refresh();
}

void InputField::Type(const std::string& letters) { SetText(_text + letters); }

void InputField::Erase() {
    EraseLastLetter(_text);
    Refresh();
}

void InputField::Submit() {
    // The focus goes first, so the action can hand it to another field.
    LeaveFocus();
    if (_onSubmitted) _onSubmitted();
}

void InputField::LeaveFocus() {
    // Disabling a field without the focus must not close the keyboard for the one that has it.
    if (Focused() != this) return;
    Focus() = nullptr;
    Input::WantText(false);
    Refresh();
}

void InputField::OnPointerUp(vec2 /*point*/, bool isInside) {
    if (!isInside) return;
    Focus() = this;
    Input::WantText(true);
    Refresh();
}

void InputField::Refresh() {
    if (_label) _label->SetText(Focused() == this ? _text + "|" : _text);
    if (_hint) _hint->Object().SetActive(_text.empty() && Focused() != this);
}

}  // namespace engine
