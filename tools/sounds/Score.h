#pragma once

#include <filesystem>
#include <string>
#include <vector>

namespace sounds {

/// A pure tone of a voice; ratio and level are relative to the note, decay is its time constant in seconds at A4.
struct Partial {
    double ratio;
    double level;
    double decay;
};

/// An instrument. A held voice keeps its level as long as its note lasts; the others ring out.
struct Voice {
    bool held;
    double attack;
    double release;
    double spread;      // detuning of its two halves, left and right, in cents
    double noise;       // level of the knock at the start
    double noiseDecay;  // seconds
    std::vector<Partial> partials;
};

struct Note {
    double start;
    double length;
    double frequency;
    double level;
    double pan;  // -1 left, 1 right
    const Voice* voice;
};

/// One clip: a file name below the target folder without extension, and what is played in it.
struct Sound {
    std::string name;
    double loudness;  // decibels of its loudest moment
    double reverb;    // share of the hall
    double loop;      // seconds after which it starts over without a gap; 0 for clips that end
    std::vector<Note> notes;
};

struct Score {
    std::vector<Voice> voices;
    std::vector<Sound> sounds;
};

/// Throws std::runtime_error, naming the place, when a note or voice can't be read.
Score ReadScore(const std::filesystem::path& file);

}  // namespace sounds
