#pragma once

#include <string>

namespace game {

struct Cyrptography {
    /// The text's MD5 digest (RFC 1321) in upper-case hexadecimal digits. Characters outside ASCII count as "?".
    static std::string EncryptPassword(const std::string& text);
};

}  // namespace game
