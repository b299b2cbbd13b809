/*
 * Quotes text for JSON and escapes what JSON demands; bytes from 0x80 up pass unchanged, so UTF-8
 * stays as it is.
 */
#include "engine/Record.h"

namespace engine {

void WriteJsonText(std::string& out, std::string_view text) {
    out += '"';
    for (char c : text) {
        if (c == '"' || c == '\\') {
            out += '\\';
            out += c;
        } else if (static_cast<unsigned char>(c) < 0x20) {
            char escaped[8];
            std::snprintf(escaped, sizeof escaped, "\\u%04x", c);
            out += escaped;
        } else {
            out += c;
        }
    }
    out += '"';
}

}  // namespace engine
