/*
 * Plays clips through SDL_mixer on a fixed set of shared channels. AudioSource::Play goes through
 * StartClip, which picks a file with VariantsOf, gets its samples from Load and starts them on a
 * free channel. Decoded and repitched sounds stay in one cache until Audio::Close, which has to
 * empty it before the mixer closes. As channels are used again, a source keeps the number of its
 * start beside its channel to know whether the sound there is still its own.
 */
#include "engine/audio/AudioSource.h"

#include <SDL.h>
#include <SDL_mixer.h>

#include <algorithm>
#include <cmath>
#include <filesystem>
#include <map>
#include <vector>

#include "engine/AssetPaths.h"
#include "engine/Log.h"

namespace engine {

namespace {

constexpr int kChannels = 32;
// Pitches are rounded to quarter semitones, 48 steps an octave, which limits how many versions of
// a file are kept.
constexpr int kSemitoneParts = 4;

bool isOpen = false;
bool isMuted = false;
unsigned variantTurn = 0;

std::string FileOf(const std::string& clip) {
    const std::string path = std::string(GENERATED_ASSETS_DIR) + "/Sounds/" + clip;
    for (const char* ending : {".wav", ".ogg"})
        if (std::filesystem::exists(path + ending)) return path + ending;
    return {};
}

// The files that a clip's name stands for: itself, or its numbered variants.
const std::vector<std::string>& VariantsOf(const std::string& clip) {
    // Answers are kept for the whole run, empty ones too, so a missing sound is logged once. The
    // returned reference stays valid because a map doesn't move its entries.
    static std::map<std::string, std::vector<std::string>> known;
    const auto [found, isNew] = known.try_emplace(clip);
    std::vector<std::string>& files = found->second;
    if (!isNew) return files;
    if (std::string file = FileOf(clip); !file.empty()) files.push_back(file);
    // Runs only while the numbers are the sole files found: a file without number makes the sizes
    // differ at once. With Move1, Move2 and Move4 it stops at the gap and keeps two.
    for (int number = 1; files.size() + 1 == static_cast<std::size_t>(number); ++number) {
        std::string file = FileOf(clip + std::to_string(number));
        if (file.empty()) break;
        files.push_back(file);
    }
    if (files.empty()) LogError("there is no sound " + clip);
    return files;
}

// The device plays 16-bit stereo; another pitch is the same sound read faster or slower.
Mix_Chunk* Pitched(const Mix_Chunk& chunk, float pitch) {
    const auto* from = reinterpret_cast<const int16_t*>(chunk.abuf);
    // A frame is two 16-bit samples, 4 bytes. At least one is needed, or frames - 1 below would
    // wrap around; Load sees to that.
    const std::size_t frames = chunk.alen / 4;
    const auto newFrames = static_cast<std::size_t>(static_cast<float>(frames) / pitch);
    auto* to = static_cast<int16_t*>(SDL_malloc(std::max<std::size_t>(newFrames, 1) * 4));
    for (std::size_t i = 0; i < newFrames; ++i) {
        // Blends the two nearest frames. At pitch 1.5, six frames become four, and the second of
        // them is read at 1.5: half of frame 1 and half of frame 2.
        const float place = static_cast<float>(i) * pitch;
        const std::size_t at = std::min(static_cast<std::size_t>(place), frames - 1),
                          next = std::min(at + 1, frames - 1);
        const float share = place - std::floor(place);
        for (std::size_t side = 0; side < 2; ++side)
            to[i * 2 + side] = static_cast<int16_t>(from[at * 2 + side] * (1 - share) + from[next * 2 + side] * share);
    }
    return Mix_QuickLoad_RAW(reinterpret_cast<Uint8*>(to), static_cast<Uint32>(newFrames * 4));
}

// By file and step of pitch; 0 is the file as it is.
std::map<std::pair<std::string, int>, Mix_Chunk*> loaded;

void ForgetClips() {
    // Channels read straight from the chunks, so they have to stop before these are freed.
    Mix_HaltChannel(-1);
    for (auto& [key, chunk] : loaded) {
        if (!chunk) continue;
        // Mix_QuickLoad_RAW leaves the samples to the caller, so Mix_FreeChunk wouldn't free those
        // that Pitched made.
        if (key.second != 0) SDL_free(chunk->abuf);
        Mix_FreeChunk(chunk);
    }
    loaded.clear();
}

Mix_Chunk* Load(const std::string& file, float pitch) {
    // Pitch 2 gives step 48 and pitch 1.01 gives step 1, which plays as about 1.0145. The clamp
    // keeps steps between -96 and 96.
    const int step = static_cast<int>(std::lround(12 * kSemitoneParts * std::log2(std::clamp(pitch, 0.25f, 4.0f))));
    // Enters null first, so a file that can't be loaded isn't tried again until the cache is
    // emptied.
    const auto [found, isNew] = loaded.try_emplace({file, step}, nullptr);
    if (!isNew) return found->second;
    if (step == 0) return found->second = Mix_LoadWAV(file.c_str());
    const Mix_Chunk* plain = Load(file, 1);
    if (!plain || plain->alen < 4) return nullptr;
    return found->second = Pitched(*plain, std::exp2(static_cast<float>(step) / (12 * kSemitoneParts)));
}

int StartClip(const std::string& clip, float volume, float pitch, int loops) {
    if (!isOpen || clip.empty()) return -1;
    const std::vector<std::string>& files = VariantsOf(clip);
    if (files.empty()) return -1;
    // Not the game's own chance: what is heard must not change how a game goes.
    variantTurn = variantTurn * 1664525u + 1013904223u;
    // Takes the high bits, as the lowest bit of such a sequence just alternates and two variants
    // would take turns.
    Mix_Chunk* chunk = Load(files[(variantTurn >> 16) % files.size()], pitch);
    if (!chunk) return -1;
    // Any free channel will do; with none free the result is -1 and the sound is dropped.
    const int channel = Mix_PlayChannel(-1, chunk, loops);
    if (channel >= 0) Mix_Volume(channel, static_cast<int>(std::clamp(volume, 0.0f, 1.0f) * MIX_MAX_VOLUME));
    return channel;
}

// Which start a channel is playing: channels are used again by others.
unsigned startsOfChannel[kChannels];

}  // namespace

void Audio::Open() {
    if (isOpen) return;
    isOpen = SDL_InitSubSystem(SDL_INIT_AUDIO) == 0 && Mix_OpenAudio(44100, AUDIO_S16SYS, 2, 1024) == 0;
    if (!isOpen) return Log(LogKind::Info, std::string("no sound: ") + SDL_GetError());
    Mix_AllocateChannels(kChannels);
    // Applies a mute that was asked for before the device was open.
    SetMuted(isMuted);
}

void Audio::Close() {
    if (!isOpen) return;
    isOpen = false;
    ForgetClips();
    Mix_CloseAudio();
    SDL_QuitSubSystem(SDL_INIT_AUDIO);
}

void Audio::SetPaused(bool isPaused) {
    if (!isOpen) return;
    if (isPaused)
        Mix_Pause(-1);
    else
        Mix_Resume(-1);
}

void Audio::SetMuted(bool muted) {
    isMuted = muted;
    if (isOpen) Mix_MasterVolume(muted ? 0 : MIX_MAX_VOLUME);
}

void AudioSource::Play() {
    // Otherwise a restart would leave the earlier sound running on a channel that this source no
    // longer knows.
    Stop();
    _channel = StartClip(Clip, _volume, Pitch, IsLooping ? -1 : 0);
    if (_channel >= 0) _start = ++startsOfChannel[_channel];
}

void AudioSource::Stop() {
    if (IsPlaying()) Mix_HaltChannel(_channel);
    _channel = -1;
}

// If this source made start 7 on channel 3 and another has since made start 8 there, the numbers
// differ, and Stop or SetVolume here leaves the other's sound alone. A paused sound still counts
// as playing.
bool AudioSource::IsPlaying() const {
    return isOpen && _channel >= 0 && startsOfChannel[_channel] == _start && Mix_Playing(_channel);
}

void AudioSource::SetVolume(float volume) {
    // Kept as given, so Volume returns 1.5 for 1.5; only the mixer's share is limited.
    _volume = volume;
    if (IsPlaying()) Mix_Volume(_channel, static_cast<int>(std::clamp(volume, 0.0f, 1.0f) * MIX_MAX_VOLUME));
}

void AudioSource::OnEnabled() {
    if (PlaysWhenShown) Play();
}

void AudioSource::OnDisabled() { Stop(); }

}  // namespace engine
