#pragma once

#include <string>

#include "engine/Component.h"

namespace engine {

/// Plays sounds of GENERATED_ASSETS_DIR "Sounds/". Without a sound device nothing is heard and nothing is missed.
class AudioSource : public Component {
public:
    /// From the clip's start.
    void Play();
    void Stop();
    bool IsPlaying() const;

    void SetVolume(float volume);
    float Volume() const { return _volume; }

    void OnEnabled() override;
    void OnDisabled() override;

    /// A path without its ending: "Coin/Move". Where there are numbered variants ("Coin/Move1", "Coin/Move2", ...) and no
    /// such file, one of them is drawn.
    std::string Clip;
    bool IsLooping = false;
    bool PlaysWhenShown = false;
    float Pitch = 1;  ///< 2 is an octave higher

private:
    float _volume = 1;
    int _channel = -1;
    unsigned _start = 0;
};

/// The sound device as a whole.
struct Audio {
    /// Opens the device; silent if there is none. Never called by the headless player.
    static void Open();
    static void Close();
    static void SetPaused(bool isPaused);
    static void SetMuted(bool isMuted);
};

}  // namespace engine
