/*
 * Reads a score from JSON into voices and sounds with timed notes. ReadScore takes all voices
 * first, then turns the tracks of each sound into notes that point to their voice. Times come from
 * adding up beats, and pitches from note names.
 */
#include "Score.h"

#include <cmath>
#include <fstream>
#include <map>
#include <nlohmann/json.hpp>
#include <sstream>
#include <stdexcept>

namespace sounds {
namespace {

using Json = nlohmann::json;

// All but the partials may be left out. Each partial is a list of at least three entries.
Voice ReadVoice(const Json& json) {
    Voice voice{json.value("held", false),
                json.value("attack", 0.002),
                json.value("release", 0.05),
                json.value("spread", 0.0),
                json.value("noise", 0.0),
                json.value("noiseDecay", 0.005),
                {}};
    for (const Json& partial : json.at("partials"))
        voice.partials.push_back({partial.at(0), partial.at(1), partial.at(2)});
    return voice;
}

/// "C4", "F#5"
double Frequency(const std::string& name) {
    // The place of a letter is its semitone above C, and the dots stand for the sharps between.
    static const std::string letters = "C.D.EF.G.A.B";
    const size_t semitone = name.empty() ? std::string::npos : letters.find(name[0]);
    const bool sharp = name.size() == 3 && name[1] == '#';
    if (semitone == std::string::npos || name[0] == '.' || name.size() != (sharp ? 3u : 2u) ||
        !std::isdigit(name.back()))
        throw std::runtime_error("unknown note \"" + name + "\"");
    // C4 gives 0 + 12 * 5 = 60 and A4 gives 69, which is 440 Hz.
    const int key = static_cast<int>(semitone) + (sharp ? 1 : 0) + 12 * (name.back() - '0' + 1);
    return 440.0 * std::pow(2.0, (key - 69) / 12.0);
}

/// Bars may be split over several strings.
std::string Text(const Json& json) {
    if (json.is_string()) return json;
    std::string text;
    // The space keeps the last note of one string apart from the first of the next.
    for (const Json& part : json) text += part.get<std::string>() + " ";
    return text;
}

/// Notes follow each other: "E4" lasts one beat, "E4*3" three, "C4+E4" is a chord, "." a rest.
void ReadTrack(const Json& track, const Voice& voice, std::vector<Note>& notes) {
    const double beat = track.at("beat");
    const double level = track.value("level", 1.0);
    double time = track.value("start", 0.0);
    std::istringstream words(Text(track.at("notes")));
    for (std::string word; words >> word;) {
        const size_t star = word.find('*');
        const double length = beat * (star == std::string::npos ? 1.0 : std::stod(word.substr(star + 1)));
        // The length holds for the whole chord: with a beat of 0.5, "C4+E4*2" gives two notes of
        // 1.0 that start together.
        std::istringstream chord(word.substr(0, star));
        for (std::string name; std::getline(chord, name, '+');)
            if (name != ".") notes.push_back({time, length, Frequency(name), level, track.value("pan", 0.0), &voice});
        time += length;
    }
}

}  // namespace

Score ReadScore(const std::filesystem::path& file) {
    std::ifstream stream(file);
    const Json json = Json::parse(stream);
    Score score;
    std::map<std::string, size_t> voiceIndex;
    // Voices must be complete before any track is read: notes keep pointers into score.voices, and
    // a later push_back could move what they point to.
    for (const auto& [name, voice] : json.at("voices").items()) {
        voiceIndex[name] = score.voices.size();
        score.voices.push_back(ReadVoice(voice));
    }
    for (const auto& [name, clip] : json.at("sounds").items()) {
        try {
            Sound sound{name, clip.at("loudness"), clip.value("reverb", 0.0), clip.value("loop", 0.0), {}};
            for (const Json& track : clip.at("tracks"))
                ReadTrack(track, score.voices[voiceIndex.at(track.at("voice"))], sound.notes);
            score.sounds.push_back(std::move(sound));
        } catch (const std::exception& error) {
            // Adds the sound's name, so that a bad note or an unknown voice can be found in the
            // score.
            throw std::runtime_error(name + ": " + error.what());
        }
    }
    return score;
}

}  // namespace sounds
