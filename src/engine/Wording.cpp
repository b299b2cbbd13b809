#include "engine/Wording.h"

namespace engine {

namespace {

// Stands between a text and its value, and in no text.
constexpr char kValueMark = '\x1F';
// Stands before a text that is shown in capitals.
constexpr char kCapitalsMark = '\x1E';

/// Of the letters with accents; the plain ones need no table. Those of the second block come in pairs, the small one last.
unsigned CapitalOf(unsigned letter) {
    constexpr unsigned kDotlessI = 0x131;
    if (letter == kDotlessI) return 'I';
    if (letter >= 0xE0 && letter <= 0xFE && letter != 0xF7) return letter - 0x20;
    const bool hasEvenSmallLetters = (letter >= 0x139 && letter <= 0x148) || letter >= 0x179;
    const bool isSmall = letter >= 0x100 && letter <= 0x17E && (letter % 2 == 0) == hasEvenSmallLetters;
    return isSmall ? letter - 1 : letter;
}

std::string InCapitals(const std::string& text, bool hasDottedCapitals) {
    std::string capitals;
    for (std::size_t i = 0; i < text.size(); ++i) {
        if (const std::size_t end = text[i] == '<' ? text.find('>', i) : std::string::npos; end != std::string::npos) {
            capitals.append(text, i, end + 1 - i);  // tags stay as they are
            i = end;
            continue;
        }
        const auto first = static_cast<unsigned char>(text[i]);
        const bool isAccented = first >= 0xC3 && first <= 0xC5 && i + 1 < text.size();
        unsigned letter = first;
        if (isAccented) letter = CapitalOf((first & 0x1Fu) << 6 | (static_cast<unsigned char>(text[++i]) & 0x3Fu));
        if (letter == 'i' && hasDottedCapitals) {
            capitals += "\u0130";
        } else if (letter == 0xDF) {
            capitals += "SS";
        } else if (letter >= 0x80 && isAccented) {
            capitals += static_cast<char>(0xC0 | letter >> 6);
            capitals += static_cast<char>(0x80 | (letter & 0x3F));
        } else {
            capitals += static_cast<char>(letter >= 'a' && letter <= 'z' ? letter - 'a' + 'A' : letter);
        }
    }
    return capitals;
}

}  // namespace

std::string Wording::Of(const std::string& text) {
    if (text.starts_with(kCapitalsMark)) return InCapitals(Of(text.substr(1)), _hasDottedCapitals);
    const std::size_t mark = text.find(kValueMark);
    std::string shown = text.substr(0, mark);
    if (const std::string* words = _reader ? _reader(shown) : nullptr) shown = *words;
    if (mark == std::string::npos) return shown;
    const std::size_t start = shown.find('{'), end = shown.find('}', start);
    if (end != std::string::npos) shown.replace(start, end - start + 1, text, mark + 1);
    return shown;
}

std::string TextWith(const std::string& text, const std::string& value) { return text + kValueMark + value; }

std::string TextInCapitals(const std::string& text) { return kCapitalsMark + text; }

}  // namespace engine
