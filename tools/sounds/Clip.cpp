/*
 * Writes a stereo clip as a 16-bit WAV file: the header first, with sizes worked out from the
 * clip's length, then left and right samples in turn.
 */
#include "Clip.h"

#include <algorithm>
#include <cmath>
#include <cstdint>
#include <fstream>
#include <stdexcept>

namespace sounds {
namespace {

// Puts the lowest byte first on any machine, as WAV wants it. The shifts need an integer type.
template <typename T>
void Put(std::ostream& out, T value) {
    for (size_t i = 0; i < sizeof(T); ++i) out.put(static_cast<char>((value >> (8 * i)) & 0xff));
}

// Louder values are cut off, so 1.5 becomes 32767 instead of wrapping round.
uint16_t ToSample(float value) {
    return static_cast<uint16_t>(static_cast<int16_t>(std::lround(std::clamp(value, -1.0f, 1.0f) * 32767.0f)));
}

}  // namespace

void WriteWav(const Clip& clip, const std::filesystem::path& file) {
    constexpr uint16_t channels = 2, sampleBytes = 2;
    const auto dataBytes = static_cast<uint32_t>(clip.Length() * channels * sampleBytes);
    std::filesystem::create_directories(file.parent_path());
    std::ofstream out(file, std::ios::binary);
    out << "RIFF";
    // 36 is the rest of the header after this field: 4 for "WAVE", 24 for the format and 8 for the
    // data's name and size.
    Put<uint32_t>(out, 36 + dataBytes);
    out << "WAVEfmt ";
    Put<uint32_t>(out, 16);
    Put<uint16_t>(out, 1);  // plain samples
    Put<uint16_t>(out, channels);
    Put<uint32_t>(out, SampleRate);
    Put<uint32_t>(out, SampleRate * channels * sampleBytes);
    Put<uint16_t>(out, channels * sampleBytes);
    Put<uint16_t>(out, 8 * sampleBytes);
    out << "data";
    Put<uint32_t>(out, dataBytes);
    for (size_t i = 0; i < clip.Length(); ++i) {
        Put(out, ToSample(clip.left[i]));
        Put(out, ToSample(clip.right[i]));
    }
    // The stream doesn't throw by itself, so a failed open or write shows only here.
    if (!out.flush()) throw std::runtime_error("can't write " + file.string());
}

}  // namespace sounds
