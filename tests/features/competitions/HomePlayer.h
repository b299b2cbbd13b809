/*
 * A fixture that plays the game through text commands and reads its JSON answers. Open prepares
 * settings and stage in a first session, quits and starts again; tests call Begin themselves after
 * a kill. The other helpers press buttons, let seconds pass and tell what is on the screen.
 */
#pragma once

#include <gtest/gtest.h>

#include <algorithm>
#include <initializer_list>
#include <string>

#include "playtest/Player.h"

constexpr const char* kWithTournament =
    R"(remote ZazEzuzSetup {"Active":true,"ActivationCheckPoint":11,"AddScorePerCompleteCheckpoint":1,"OfferNewRaceDelayInSeconds":900})";

/// A player on the home page.
struct HomePlayer : testing::Test {
    void Open(int stage, std::initializer_list<const char*> wishes = {}) {
        // Wishes go in before the first start, so that the game finds them when it comes up.
        for (const char* wish : wishes) ASSERT_EQ(player.Send(wish)["ok"], true) << wish;
        for (const std::string& command :
             {std::string("remote HomePageActiveKey true"), std::string("tutorial done"), std::string("start"),
              "stage " + std::to_string(stage), std::string("run 1"), std::string("quit")})
            ASSERT_EQ(player.Send(command)["ok"], true) << command;
        Begin();
    }
    void Begin() {
        ASSERT_EQ(player.Send("start")["ok"], true);
        Run("2");
    }
    // Fails if nothing takes the press. As in the other helpers, a failed ASSERT leaves only this
    // function, and the test goes on.
    void Press(const std::string& button) { ASSERT_EQ(player.Send("press " + button)["taken"], true) << button; }
    void Run(const std::string& seconds) { player.Send("run " + seconds); }
    int Money() { return player.Send("state")["money"]; }
    std::string Popup() {
        auto popup = player.Send("state")["popup"];
        // No popup is not a string in the answer and becomes an empty text.
        return popup.is_string() ? popup.get<std::string>() : "";
    }
    bool Shows(const std::string& button) {
        auto buttons = player.Send("buttons")["buttons"];
        return std::find(buttons.begin(), buttons.end(), button) != buttons.end();
    }
    /// New boosters introduce themselves, and a timed level tells its time.
    void AcceptPanels() {
        // Six rounds of two seconds, as one panel may follow another.
        for (int i = 0; i < 6; ++i) {
            Run("2");
            for (const char* button : {"ClaimBoosterButton", "StartChallengeButton"})
                if (Shows(button)) Press(button);
        }
    }
    void StartTournament() {
        Press("HomeTournamentButton");
        Run("4");
        Press("StartTournamentButton");
        Run("3");
        Press("TournamentRulesButton");
        Run("3");
    }
    void ClaimGiftBox() {
        Run("3");
        Press("OpenGiftBoxButton");
        Run("3");
        Press("ClaimGiftsButton");
        Run("1.5");
    }

    playtest::Player player;
};
