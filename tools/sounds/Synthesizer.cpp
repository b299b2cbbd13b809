/*
 * Builds a sound by summing sine waves and noise knocks into a stereo clip, then adds a hall,
 * trims the ending and sets the volume. Synthesize fixes the clip's length first, because notes
 * are mixed in place and positions past the end wrap round to the start. The hall needs every note
 * already mixed, trimming needs the hall's tail, and the gain comes last so that it measures the
 * finished samples. RingTime serves both sizing and mixing, so the two must agree on how long a
 * note sounds.
 */
#include "Synthesizer.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <complex>
#include <cstdint>
#include <numbers>

namespace sounds {
namespace {

constexpr double Pi = std::numbers::pi;
// exp(-7) leaves about 0.0009 of the starting level, roughly 61 dB down.
constexpr double Silence = 7.0;            // time constants after which a tone is no longer heard
constexpr double HighestPartial = 9000.0;  // above it sounds turn shrill
constexpr double ReverbTail = 1.6;         // seconds

size_t ToSamples(double seconds) { return static_cast<size_t>(std::llround(seconds * SampleRate)); }

/// High notes ring shorter than low ones, as on real bars and bells.
double DecayAt(const Partial& partial, double frequency) { return partial.decay * std::sqrt(440.0 / frequency); }

double RingTime(const Note& note) {
    if (note.voice->held) return note.length + note.voice->release;
    double longest = note.voice->noiseDecay;
    for (const Partial& partial : note.voice->partials) longest = std::max(longest, DecayAt(partial, note.frequency));
    return longest * Silence;
}

/// 0 to 1 and back, without corners that would click.
double Envelope(const Note& note, double time) {
    const auto smooth = [](double x) { return 0.5 - 0.5 * std::cos(Pi * std::clamp(x, 0.0, 1.0)); };
    const double rise = smooth(time / note.voice->attack);
    // The fall starts at note.length and reaches zero at length + release; beyond that the clamp
    // keeps it at zero, so a knock outlasting a held note adds nothing.
    return note.voice->held ? rise * smooth((note.length + note.voice->release - time) / note.voice->release) : rise;
}

void AddTone(Clip& clip, const Note& note, const Partial& partial, double detune, double leftLevel, double rightLevel) {
    // 1200 cents make an octave: 5 cents turn 440 Hz into about 441.3 Hz.
    const double frequency = note.frequency * partial.ratio * std::pow(2.0, detune / 1200.0);
    if (frequency > HighestPartial) return;
    // Decay follows the note's frequency, not the partial's: at 1760 Hz a decay of 1 s becomes 0.5
    // s.
    const double fade = note.voice->held ? 1.0 : std::exp(-1.0 / (DecayAt(partial, note.frequency) * SampleRate));
    // Multiplying by this number advances the angle by one sample and shrinks the radius by the
    // decay, which spares a sine and an exponential per sample.
    const std::complex<double> turn = std::polar(fade, 2 * Pi * frequency / SampleRate);
    // The detuning also serves as starting angle in radians, so the two halves of a spread voice
    // start at different phases; without detuning the sine starts at zero.
    std::complex<double> phase = std::polar(note.level * partial.level, detune);
    const size_t first = ToSamples(note.start), length = ToSamples(RingTime(note));
    for (size_t i = 0; i < length; ++i, phase *= turn) {
        const double value = phase.imag() * Envelope(note, static_cast<double>(i) / SampleRate);
        const size_t at = (first + i) % clip.Length();
        clip.left[at] += static_cast<float>(value * leftLevel);
        clip.right[at] += static_cast<float>(value * rightLevel);
    }
}

/// The dull knock of a mallet or of wood on wood.
void AddKnock(Clip& clip, const Note& note) {
    const Voice& voice = *note.voice;
    if (voice.noise <= 0) return;
    // The fixed seed gives every knock the same noise, so a score renders the same each time.
    uint32_t random = 12345;
    double value = 0, level = note.level * voice.noise;
    const double fade = std::exp(-1.0 / (voice.noiseDecay * SampleRate));
    const size_t first = ToSamples(note.start), length = ToSamples(voice.noiseDecay * Silence);
    for (size_t i = 0; i < length; ++i, level *= fade) {
        random = random * 1664525u + 1013904223u;
        // The upper 24 bits become a number from -1 up to just below 1; moving only a quarter of
        // the way towards it each sample takes off the treble.
        value += 0.25 * ((random >> 8) / double(1 << 23) - 1.0 - value);
        const auto sample = static_cast<float>(value * level * Envelope(note, static_cast<double>(i) / SampleRate));
        clip.left[(first + i) % clip.Length()] += sample;
        clip.right[(first + i) % clip.Length()] += sample;
    }
}

void AddNote(Clip& clip, const Note& note) {
    // The squares of both levels add up to 1, so power stays even across the stereo field: pan 0
    // gives about 0.707 each. Pan must stay within -1 and 1, or a root turns into NaN.
    const double left = std::sqrt(0.5 * (1 - note.pan)), right = std::sqrt(0.5 * (1 + note.pan));
    for (const Partial& partial : note.voice->partials) {
        if (note.voice->spread > 0) {
            AddTone(clip, note, partial, -note.voice->spread, 0.9 * left, 0.35 * right);
            AddTone(clip, note, partial, note.voice->spread, 0.35 * left, 0.9 * right);
        } else {
            AddTone(clip, note, partial, 0, left, right);
        }
    }
    AddKnock(clip, note);
}

/// A ring of past samples. An echo that feeds back into itself, a little duller each time.
class Echo {
public:
    // The delay is the ring's size and must not be zero, since Step divides by it.
    explicit Echo(size_t delay) : _past(delay) {}

    float Comb(float input) {
        float& past = _past[_at];
        const float output = past;
        // A low-pass in the feedback path; with the factor 0.8 below, each round returns weaker
        // and the echo dies out.
        _dull += 0.55f * (output - _dull);
        past = input + 0.8f * _dull;
        Step();
        return output;
    }

    // Spreads echoes in time while leaving the balance of frequencies alone. It shares the ring
    // with Comb, so one Echo should serve only one of the two.
    float AllPass(float input) {
        float& past = _past[_at];
        const float output = past - 0.5f * input;
        past = input + 0.5f * output;
        Step();
        return output;
    }

private:
    void Step() { _at = (_at + 1) % _past.size(); }

    std::vector<float> _past;
    size_t _at = 0;
    float _dull = 0;
};

void AddHall(std::vector<float>& samples, double share, size_t widening, bool loops) {
    std::array<Echo, 5> combs{Echo(1187 + widening), Echo(1361 + widening), Echo(1493 + widening),
                              Echo(1601 + widening), Echo(1709 + widening)};
    std::array<Echo, 2> diffusers{Echo(557 + widening), Echo(241 + widening)};
    // Kept apart from the samples so that a second pass still reads the dry input; it overwrites
    // what the first pass stored.
    std::vector<float> wet(samples.size());
    // A loop is played once before it counts, to start with the hall still full of its own end.
    for (int pass = loops ? 0 : 1; pass < 2; ++pass)
        for (size_t i = 0; i < samples.size(); ++i) {
            float value = 0;
            for (Echo& comb : combs) value += 0.2f * comb.Comb(samples[i]);
            for (Echo& diffuser : diffusers) value = diffuser.AllPass(value);
            wet[i] = value;
        }
    for (size_t i = 0; i < samples.size(); ++i) samples[i] += static_cast<float>(share) * wet[i];
}

/// Loudness is that of the loudest twentieth of a second; peaks keep below full scale whatever was asked.
void SetLoudness(Clip& clip, double decibels) {
    constexpr size_t window = SampleRate / 20;
    constexpr double highestPeak = 0.8;
    double loudest = 0, peak = 0;
    // Windows overlap by half, so a loud moment split by one border falls whole into a neighbour.
    for (size_t start = 0; start < clip.Length(); start += window / 2) {
        double power = 0;
        for (size_t i = start; i < std::min(start + window, clip.Length()); ++i) {
            power += 0.5 * (clip.left[i] * clip.left[i] + clip.right[i] * clip.right[i]);
            peak = std::max<double>({peak, std::abs(clip.left[i]), std::abs(clip.right[i])});
        }
        loudest = std::max(loudest, std::sqrt(power / window));
    }
    // Silence has no loudness to scale and would divide by zero.
    if (peak <= 0) return;
    // The smaller gain wins: -20 dB asks for 0.1, so a loudest of 0.2 gives 0.5, but a peak of 2
    // allows only 0.4.
    const auto gain = static_cast<float>(std::min(std::pow(10.0, decibels / 20) / loudest, highestPeak / peak));
    for (float& sample : clip.left) sample *= gain;
    for (float& sample : clip.right) sample *= gain;
}

/// Cuts off what rings on a thousand times softer than the loudest moment.
void EndSoftly(Clip& clip) {
    const auto loudness = [&clip](size_t i) { return std::max(std::abs(clip.left[i]), std::abs(clip.right[i])); };
    float peak = 0;
    for (size_t i = 0; i < clip.Length(); ++i) peak = std::max(peak, loudness(i));
    // At least one sample remains, and a silent clip keeps its length because nothing is below a
    // threshold of zero.
    size_t end = clip.Length();
    while (end > 1 && loudness(end - 1) < 0.001f * peak) --end;
    clip.left.resize(end);
    clip.right.resize(end);
    const size_t length = std::min(clip.Length(), ToSamples(0.05));
    for (size_t i = 0; i < length; ++i) {
        // Counts back from the end: the last sample becomes zero and the level rises towards the
        // start of the fade.
        const float level = static_cast<float>(i) / static_cast<float>(length);
        clip.left[clip.Length() - 1 - i] *= level;
        clip.right[clip.Length() - 1 - i] *= level;
    }
}

}  // namespace

Clip Synthesize(const Sound& sound) {
    const bool loops = sound.loop > 0;
    double end = sound.loop;
    if (!loops) {
        for (const Note& note : sound.notes) end = std::max(end, note.start + RingTime(note));
        if (sound.reverb > 0) end += ReverbTail;
    }
    // Start and length are rounded separately and may together come out one sample longer than
    // their rounded sum; the extra sample keeps that from wrapping to the start. A loop must keep
    // its exact length.
    Clip clip(ToSamples(end) + (loops ? 0 : 1));
    for (const Note& note : sound.notes) AddNote(clip, note);
    if (sound.reverb > 0) {
        AddHall(clip.left, sound.reverb, 0, loops);
        // Slightly longer delays on the right make the two channels' echoes differ, which widens
        // the hall.
        AddHall(clip.right, sound.reverb, 23, loops);
    }
    if (!loops) EndSoftly(clip);
    SetLoudness(clip, sound.loudness);
    return clip;
}

}  // namespace sounds
