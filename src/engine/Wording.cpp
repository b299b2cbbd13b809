#include "engine/Wording.h"

namespace engine {

namespace {

// Stands between a text and its value, and in no text.
constexpr char kValueMark = '\x1F';

}  // namespace

std::string Wording::Of(const std::string& text) {
    const std::size_t mark = text.find(kValueMark);
    std::string shown = text.substr(0, mark);
    if (const std::string* words = _reader ? _reader(shown) : nullptr) shown = *words;
    if (mark == std::string::npos) return shown;
    const std::size_t start = shown.find('{'), end = shown.find('}', start);
    if (end != std::string::npos) shown.replace(start, end - start + 1, text, mark + 1);
    return shown;
}

std::string TextWith(const std::string& text, const std::string& value) { return text + kValueMark + value; }

}  // namespace engine
