#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "engine/Record.h"

namespace game {

struct TokenData {
    int LevelIndex = 0;  ///< the count that it stands for
    std::string Token;
    FIELDS(LevelIndex, Token)
};

/// How the attribution service knows the counts of one kind.
struct MilestoneTokens {
    std::string Event;
    std::string Each;  ///< for every count; none when empty
    std::vector<TokenData> Tokens;
    FIELDS(Event, Each, Tokens)
};

/// Counts milestones with the attribution service, which knows them by authored tokens.
struct AdjustCutomEvent {
    static void SendEvent(const std::string& eventName, int value);
    /// The tokens that such a count stands for.
    static std::vector<std::string> TokensOf(const std::vector<MilestoneTokens>& all, std::string_view eventName,
                                             int value);
};

}  // namespace game
