#pragma once

#include <string>

namespace engine {

/// What the texts on the screen read as. Labels and signs look up theirs here, so all of them follow the player's language.
class Wording {
public:
    /// Returns null for a text that stays as it is.
    using Reader = const std::string* (*)(const std::string& text);

    static void ReadBy(Reader reader) { _reader = reader; }
    static std::string Of(const std::string& text);

    /// Turkish keeps the dot on its capital i.
    static void SetDottedCapitals(bool value) { _hasDottedCapitals = value; }

    /// To be called when the reader answers differently from now on.
    static void Change() { ++_version; }
    static int Version() { return _version; }

private:
    inline static Reader _reader = nullptr;
    inline static int _version = 0;
    inline static bool _hasDottedCapitals = false;
};

/// A text whose placeholder, `{level}` for one, shows this value. It can be put on any label, and is filled there: so it
/// follows the language too.
std::string TextWith(const std::string& text, const std::string& value);
/// A text that is shown in capital letters, in the alphabets that have them. It can be put on any label, too.
std::string TextInCapitals(const std::string& text);

}  // namespace engine
