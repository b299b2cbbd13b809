#pragma once

#include <string>

#include "core/EventTypes.h"

namespace engine {
class AudioSource;
}

namespace game {

struct ActivationMusicEventParameters;
struct ActivationSoundEventParameters;
struct AudioChangedEventParameters;

/// One sound of the game: plays its clip when the sound bus says so, and remembers which of the numbered clips it uses.
class SoundController : public Component {
public:
    struct Sound {
        const char* name;
        const char* preferenceKey;
        const char* folder;
        AudioEnum play, stop, change;
    };
    /// The background music is the first of them.
    static const std::vector<Sound>& All();

    explicit SoundController(const Sound& sound) : _sound(sound) {}

    void OnCreated() override;
    void OnEnabled() override;
    void OnFirstFrame() override;
    void OnDisabled() override;

private:
    bool IsMusic() const { return _sound.play == AudioEnum::PlayBackgroundMusic; }
    void SetAudio();
    void PlayAudio();
    void StopAudio();
    void OnActivationMusic(const ActivationMusicEventParameters& activation);
    void OnActivationSound(const ActivationSoundEventParameters& activation);
    void OnAudioChanged(const AudioChangedEventParameters& change);

    const Sound& _sound;
    Ref<AudioSource> _source;
};

}  // namespace game
