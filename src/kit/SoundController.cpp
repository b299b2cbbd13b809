/*
 * Ties one audio source to the events of one row of the sound table. The row names the events that
 * play, stop and change the clip, and the folder and preference key from which the clip's path is
 * built. Music and effects share this code but obey different settings: music that is switched off
 * keeps playing at volume 0, while an effect isn't started at all. OnCreated() has to run first,
 * as it finds the source that everything else uses.
 */
#include "kit/SoundController.h"

#include "core/GlobalVariables.h"
#include "core/events/FeatureEvents.h"
#include "core/records/GameData.h"
#include "engine/Preferences.h"
#include "engine/audio/AudioSource.h"

namespace game {

// The table is built once and lives until the program ends, so a controller can hold a mere
// reference to its row.
const std::vector<SoundController::Sound>& SoundController::All() {
    using enum AudioEnum;
    static const std::vector<Sound> sounds{
        {"BackgroundMusicController", "BackgroundMusicName", "Background", PlayBackgroundMusic, StopBackgroundMusic,
         BackgroundMusicChanged},
        {"ButtonClickSoundController", "ButtonClickSoundName", "ButtonClick", PlayButtonClickSound,
         StopButtonClickSound, ButtonClickSoundChanged},
        {"DealSoundController", "DealSoundName", "Deal", PlayDealSound, StopDealSound, DealSoundChanged},
        {"CoinMoveSoundController", "MoveCoinSoundName", "CoinMove", PlayCoinMoveSound, StopCoinMoveSound,
         CoinMoveSoundChanged},
        {"MergeSoundController", "MergeSoundName", "Merge", PlayMergeSound, StopMergeSound, CoinMergeSoundChanged},
        {"FailSoundController", "FailSoundName", "Fail", PlayFailSound, StopFailSound, FailSoundChanged},
        {"NMMSoundController", "NMMSoundName", "NMM", PlayNMMSound, StopNMMSound, NMMSoundChanged},
        {"LevelCompleteSoundController", "LevelCompletedSoundName", "LevelCompleted", PlayLevelCompletedSound,
         StopLevelCompletedSound, LevelCompleteSoundChanged},
        {"ClickSoundController", "ClickSoundName", "Click", PlayClickSound, StopClickSound, ClickSoundChanged},
        {"WrongMoveSoundController", "WrongMoveSoundName", "WrongMove", PlayWrongMove, StopWrongMove,
         WrongMoveSoundChanged},
        {"SpinSoundController", "SpinStartSoundName", "Spin", PlaySpinStart, StopSpinStart, SpinSoundChanged},
        {"SlotPurchaseSoundController", "SlotPurchaseSoundName", "SlotPurchase", PlaySlotPurchase, StopSlotPurchase,
         SlotPurchasedSoundChanged},
        {"RentActivateSoundController", "RentPurchaseSoundName", "RentPurchase", PlayRentPurchase, StopRentPurchase,
         RentPurchasedSoundChanged},
    };
    return sounds;
}

void SoundController::OnCreated() { _source = Object().Get<AudioSource>(); }

void SoundController::OnEnabled() {
    Subscribe(_sound.play, this, &SoundController::PlayAudio);
    Subscribe(_sound.stop, this, &SoundController::StopAudio);
    Subscribe(_sound.change, this, &SoundController::OnAudioChanged);
    // IsMusic() goes by the row's play event, so each controller listens to just one of the two
    // switches.
    if (IsMusic())
        Subscribe(AudioEnum::Activation_Music, this, &SoundController::OnActivationMusic);
    else
        Subscribe(AudioEnum::Activation_Sound, this, &SoundController::OnActivationSound);
}

void SoundController::OnDisabled() {
    Unsubscribe(_sound.play, this, &SoundController::PlayAudio);
    Unsubscribe(_sound.stop, this, &SoundController::StopAudio);
    Unsubscribe(_sound.change, this, &SoundController::OnAudioChanged);
    // Both are dropped, whichever one OnEnabled() chose.
    Unsubscribe(AudioEnum::Activation_Music, this, &SoundController::OnActivationMusic);
    Unsubscribe(AudioEnum::Activation_Sound, this, &SoundController::OnActivationSound);
}

void SoundController::OnFirstFrame() {
    SetAudio();
    if (!IsMusic()) return;
    // The volume comes first, so that music which is switched off starts silent.
    OnActivationMusic(ActivationMusicEventParameters{GlobalVariables::GameData->Settings.Musics});
    PlayAudio();
}

void SoundController::SetAudio() {
    // Without a stored choice, clip 1 is used and stored; the folder "Deal" then gives
    // "Music/Deal/1".
    if (!Preferences::Has(_sound.preferenceKey)) Preferences::SetInt(_sound.preferenceKey, 1);
    _source->Clip =
        std::string("Music/") + _sound.folder + "/" + std::to_string(Preferences::GetInt(_sound.preferenceKey));
}

void SoundController::PlayAudio() {
    // Music starts even when it is switched off, so that switching it on later needs only a change
    // of volume.
    if (IsMusic() || GlobalVariables::GameData->Settings.Sounds) _source->Play();
}

void SoundController::StopAudio() { _source->Stop(); }

void SoundController::OnActivationMusic(const ActivationMusicEventParameters& activation) {
    _source->SetVolume(activation.Value ? 0.75f : 0);
}

void SoundController::OnActivationSound(const ActivationSoundEventParameters& activation) {
    _source->SetVolume(activation.Value ? 1.0f : 0);
}

void SoundController::OnAudioChanged(const AudioChangedEventParameters& change) {
    // Stored first, because SetAudio() reads the number back from the preferences. Music is
    // restarted on the new clip; an effect uses it from its next play event on.
    Preferences::SetInt(_sound.preferenceKey, change.Value);
    if (IsMusic()) StopAudio();
    SetAudio();
    if (IsMusic()) PlayAudio();
}

}  // namespace game
