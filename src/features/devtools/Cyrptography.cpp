/*
 * Computes a digest in three stages: the text is reduced to ASCII, padded to whole blocks of 64
 * bytes, and mixed block by block into four words. Each block starts from the digest of the blocks
 * before it, so their order matters. The words are then written out byte by byte.
 */
#include "features/devtools/Cyrptography.h"

#include <array>
#include <bit>
#include <cmath>
#include <cstdint>
#include <cstdio>

namespace game {

namespace {

using Words = std::array<uint32_t, 4>;

std::string ToAscii(const std::string& text) {
    std::string ascii;
    // Bytes of the form 10xxxxxx continue a UTF-8 character and are skipped, so a two-byte letter
    // gives one question mark, not two.
    for (unsigned char byte : text)
        if ((byte & 0xC0) != 0x80) ascii += byte < 0x80 ? static_cast<char>(byte) : '?';
    return ascii;
}

std::string Padded(std::string text) {
    // The length must be taken before the padding. For "abc" it is 24 bits; the text then gets the
    // 0x80 byte, 52 zeros and 8 length bytes, 64 in all.
    const uint64_t bits = text.size() * 8;
    text += '\x80';
    while (text.size() % 64 != 56) text += '\0';
    for (int i = 0; i < 8; ++i) text += static_cast<char>(bits >> (8 * i));
    return text;
}

uint32_t WordAt(const std::string& text, std::size_t at) {
    uint32_t word = 0;
    // The lowest byte comes first: 61 62 63 80 gives 0x80636261.
    for (std::size_t i = 0; i < 4; ++i)
        word |= static_cast<uint32_t>(static_cast<unsigned char>(text[at + i])) << (8 * i);
    return word;
}

void AddBlock(Words& digest, const std::string& text, std::size_t block) {
    static constexpr int kRotations[4][4] = {{7, 12, 17, 22}, {5, 9, 14, 20}, {4, 11, 16, 23}, {6, 10, 15, 21}};
    auto [a, b, c, d] = digest;
    for (uint32_t i = 0; i < 64; ++i) {
        uint32_t mixed = 0, word = 0;
        switch (i / 16) {
            case 0: mixed = (b & c) | (~b & d), word = i; break;
            case 1: mixed = (d & b) | (~d & c), word = (5 * i + 1) % 16; break;
            case 2: mixed = b ^ c ^ d, word = (3 * i + 5) % 16; break;
            default: mixed = c ^ (b | ~d), word = 7 * i % 16; break;
        }
        // The constants are computed from the sine of 1 to 64 in radians, scaled by 2^32, instead
        // of being kept in a table.
        const auto sine = static_cast<uint32_t>(std::floor(std::abs(std::sin(i + 1.0)) * 4294967296.0));
        const uint32_t sum = a + mixed + sine + WordAt(text, block + 4 * word);
        a = d, d = c, c = b;
        b += std::rotl(sum, kRotations[i / 16][i % 4]);
    }
    digest = {digest[0] + a, digest[1] + b, digest[2] + c, digest[3] + d};
}

}  // namespace

std::string Cyrptography::EncryptPassword(const std::string& text) {
    const std::string padded = Padded(ToAscii(text));
    Words digest{0x67452301, 0xEFCDAB89, 0x98BADCFE, 0x10325476};
    for (std::size_t block = 0; block < padded.size(); block += 64) AddBlock(digest, padded, block);
    std::string hex;
    for (int i = 0; i < 16; ++i) {
        char digits[3];
        // Each word is also written lowest byte first, so 0x67452301 would print as 01234567.
        std::snprintf(digits, sizeof digits, "%02X", digest[static_cast<std::size_t>(i) / 4] >> (8 * (i % 4)) & 0xFF);
        hex += digits;
    }
    return hex;
}

}  // namespace game
