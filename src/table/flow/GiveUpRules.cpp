/*
 * Decides which warning page follows which when a player gives a level up, and carries out the
 * loss. Stakes::Now gathers what could be lost, and the NextSection overloads pick a page from the
 * current one and those stakes alone, without changing anything. Pages for losses that don't apply
 * are skipped, and None ends the chain. LoseLevel is separate from the page choice and does the
 * actual taking.
 */
#include "table/flow/GiveUpRules.h"

#include "core/CurrentGame.h"
#include "core/remote/RemoteConfigData.h"
#include "table/flow/HeartController.h"

namespace game {

namespace {

/// A player without hearts can get some first.
template <class Section>
Section HeartSection(const Stakes& stakes) {
    return stakes.hasHeart ? Section::AreYouSure : Section::BuyHeart;
}

/// What follows once the player knows what else is lost.
template <class Section>
Section AfterWarnings(Section current, const Stakes& stakes) {
    switch (current) {
        case Section::BuyHeart: return Section::AreYouSure;
        case Section::AreYouSure: return Section::Failed;
        // HeartOrRestartWarning picks this page only with hearts off, so with unchanged stakes the
        // answer is None and the restart follows without a Failed page.
        case Section::RestartWarning: return stakes.areHeartsOn ? Section::Failed : Section::None;
        default: return Section::None;
    }
}

template <class Section>
Section HeartOrRestartWarning(const Stakes& stakes) {
    // With hearts off there is no heart to confirm or buy, so a plain warning takes the place of
    // those pages.
    return stakes.areHeartsOn ? HeartSection<Section>(stakes) : Section::RestartWarning;
}

}  // namespace

Stakes Stakes::Now() {
    const RemoteConfigData& remote = Remote();
    const HeartController& hearts = *HeartController::Instance();
    Stakes stakes{.areHeartsOn = remote.HeartSystemActive,
                  .hasHeart = !hearts.HasHeartRanOut(),
                  .isHeartEndless = hearts.isEndlessHeartActive};
    // The win streak and ZazEzuz flags start as false; a listed stake can set them here.
    LevelStake::ForEach([&](const LevelStake& stake) { stake.AddTo(stakes); });
    return stakes;
}

// The heart costs the same for a restart and a quit; only the other stakes are told which of the
// two it was.
void LoseLevel(LevelLoss how) {
    HeartController::Instance()->SpendForLostLevel();
    LevelStake::ForEach([how](LevelStake& stake) { stake.Lose(how); });
}

NMMSections NextSection(NMMSections current, const Stakes& stakes) {
    using enum NMMSections;
    // Each case falls through to the next possible loss. From NMM with no streak, no ZazEzuz,
    // hearts on and none left, the pages are BuyHeart, AreYouSure, Failed, then None. With hearts
    // off, Failed comes at once, as this chain has no RestartWarning.
    switch (current) {
        case NMM:
            if (stakes.hasWinStreak) return Winstreak;
            [[fallthrough]];
        case Winstreak:
            if (stakes.hasZazEzuz) return ZazEzuz;
            [[fallthrough]];
        case ZazEzuz: return stakes.areHeartsOn ? HeartSection<NMMSections>(stakes) : Failed;
        case BuyHeart: return AreYouSure;
        case AreYouSure: return Failed;
        case Failed:
        case None: break;
    }
    return None;
}

RestartSections FirstRestartSection(const Stakes& stakes) {
    using enum RestartSections;
    if (stakes.hasWinStreak) return WinStreak;
    return stakes.hasZazEzuz ? ZazEzuz : HeartOrRestartWarning<RestartSections>(stakes);
}

RestartSections NextSection(RestartSections current, const Stakes& stakes) {
    using enum RestartSections;
    switch (current) {
        case WinStreak:
            if (stakes.hasZazEzuz) return ZazEzuz;
            // Endless hearts aren't used up by a loss, so after the streak page there is no heart
            // to confirm.
            if (stakes.areHeartsOn && stakes.isHeartEndless) return Failed;
            [[fallthrough]];
        case ZazEzuz: return HeartOrRestartWarning<RestartSections>(stakes);
        default: return AfterWarnings(current, stakes);
    }
}

LevelQuitSections FirstLevelQuitSection(const Stakes& stakes) {
    // Without a streak the chain begins as if that page had just been passed. With hearts on and
    // one left, that gives AreYouSure.
    return stakes.hasWinStreak ? LevelQuitSections::WinStreak : NextSection(LevelQuitSections::WinStreak, stakes);
}

LevelQuitSections NextSection(LevelQuitSections current, const Stakes& stakes) {
    // Quitting has no page for ZazEzuz, so that stake doesn't affect the order here.
    return current == LevelQuitSections::WinStreak ? HeartOrRestartWarning<LevelQuitSections>(stakes)
                                                   : AfterWarnings(current, stakes);
}

}  // namespace game
