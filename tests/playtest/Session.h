#pragma once

#include <memory>
#include <nlohmann/json.hpp>
#include <optional>
#include <string>
#include <vector>

#include "engine/Pose.h"
#include "engine/Time.h"
#include "engine/World.h"
#include "scenes/Application.h"

namespace playtest {

/// One run of the game and the commands that play it.
class Session {
public:
    explicit Session(const std::string& home);
    ~Session();

    /// Answers with one line of JSON.
    std::string Run(const std::string& command);
    bool HasEnded() const { return _hasEnded; }
    /// The wall clock, as the command "clock" takes it.
    std::string Clock() const;

private:
    using Json = nlohmann::json;
    struct Command {
        const char* name;
        bool needsGame;
        Json (Session::*run)(const std::string& arguments);
    };
    static const Command kCommands[];

    // Before the start
    Json Seed(const std::string& arguments);
    Json SetClock(const std::string& arguments);
    Json Preference(const std::string& arguments);
    Json Remote(const std::string& arguments);
    Json Service(const std::string& arguments);
    Json Tutorial(const std::string& arguments);
    Json Start(const std::string& arguments);

    // Time and the phone's life
    Json Frames(const std::string& arguments);
    Json RunSeconds(const std::string& arguments);
    Json Advance(const std::string& arguments);
    Json Pause(const std::string& arguments);
    Json Resume(const std::string& arguments);
    Json Focus(const std::string& arguments);
    Json Quit(const std::string& arguments);

    // What a finger does
    Json Tap(const std::string& arguments);
    Json Press(const std::string& arguments);

    // What a finger can't reach
    Json Board(const std::string& arguments);
    Json Booster(const std::string& arguments);
    Json Money(const std::string& arguments);
    Json Stage(const std::string& arguments);
    /// Reaches the next real checkpoint, without the coins that it takes.
    Json CheckPoint(const std::string& arguments);
    Json Challenge(const std::string& arguments);
    Json Gifts(const std::string& arguments);
    /// Shows a hidden object, such as a panel.
    Json Open(const std::string& name);
    Json Opened(const std::string& arguments);

    // What there is to see
    Json State(const std::string& arguments);
    Json Buttons(const std::string& arguments);
    Json Texts(const std::string& arguments);
    Json Record(const std::string& arguments);
    Json Events(const std::string& arguments);
    Json Shot(const std::string& arguments);

    void Frame();
    void Touch(engine::vec2 pixel);

    std::unique_ptr<game::Application> _application;
    bool _hasEnded = false;
    std::optional<uint64_t> _seed;
    engine::DateTime _clock = engine::DateTime::Of(2025, 3, 30, 12);
    std::vector<std::pair<std::string, std::string>> _serviceAnswers;
};

}  // namespace playtest
