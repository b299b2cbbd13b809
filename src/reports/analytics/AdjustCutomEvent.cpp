/*
 * Turns a named count into the tokens authored for it and sends one adjust message for each token.
 * The table is read from attribution-tokens.json on first use and kept for the rest of the run.
 * The lookup gets the table as a parameter, so it works on any table.
 */
#include "reports/analytics/AdjustCutomEvent.h"

#include <algorithm>

#include "core/Authored.h"
#include "reports/analytics/EventData.h"
#include "reports/analytics/EventQueue.h"

namespace game {

namespace {

const std::vector<MilestoneTokens>& AuthoredTokens() {
    static const auto tokens = ReadAuthored<std::vector<MilestoneTokens>>("attribution-tokens.json");
    return tokens;
}

}  // namespace

std::vector<std::string> AdjustCutomEvent::TokensOf(const std::vector<MilestoneTokens>& all, std::string_view eventName,
                                                    int value) {
    const auto found = std::ranges::find(all, eventName, &MilestoneTokens::Event);
    if (found == all.end()) return {};
    std::vector<std::string> tokens;
    // With tokens for 5 and 10 and a filled Each, a value of 5 gives two tokens, the milestone's
    // first, while 6 gives Each alone.
    const auto milestone = std::ranges::find(found->Tokens, value, &TokenData::LevelIndex);
    if (milestone != found->Tokens.end()) tokens.push_back(milestone->Token);
    if (!found->Each.empty()) tokens.push_back(found->Each);
    return tokens;
}

void AdjustCutomEvent::SendEvent(const std::string& eventName, int value) {
    for (const std::string& token : TokensOf(AuthoredTokens(), eventName, value))
        EventQueue::Send(EventQueue::EventToolTypes::adjust, "event", EventData{{"Token", token}}.Json());
}

}  // namespace game
