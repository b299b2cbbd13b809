#include <exception>
#include <iostream>

#include "Synthesizer.h"

/// make_sounds SCORE.json FOLDER: writes each sound of the score as a WAV file.
int main(int argc, char** argv) {
    if (argc != 3) {
        std::cerr << "usage: make_sounds SCORE.json FOLDER\n";
        return 2;
    }
    try {
        const sounds::Score score = sounds::ReadScore(argv[1]);
        for (const sounds::Sound& sound : score.sounds)
            sounds::WriteWav(sounds::Synthesize(sound), std::filesystem::path(argv[2]) / (sound.name + ".wav"));
    } catch (const std::exception& error) {
        std::cerr << "error: " << error.what() << '\n';
        return 1;
    }
}
