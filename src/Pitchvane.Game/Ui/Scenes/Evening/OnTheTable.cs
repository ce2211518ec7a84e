using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>
/// What lies before somebody who talks of a target or of the football: the places of the league, or those who like to play so.
/// </summary>
internal static class OnTheTable
{
    public const float High = PlaceRibbon.High;

    private static readonly HashSet<Kind>
        targets =
        [
            BoardTargetNotHappy, BoardTargetNotHappyTargets1, BoardTargetNotHappyTargets2, BoardTargetNotHappyBudget1,
            BoardTargetNotHappyBudget2, BoardTargetNotHappyBudget3, BoardTargetNotHappyBudget4, BoardTargetsResign, BoardTargetsAgreed,
        ],
        styles = [ManagerAdoptPlaystyle, ManagerAdoptPlaystyleNo, ManagerAdoptPlaystyleYes, ManagerWontAdoptPlaystyle];

    public static Element? For(TickerTapeEntry talk)
    {
        if (MyClub is not { _currentLeague: not null } club || DataManager.CurrentUser is not { } user) return null;
        if (targets.Contains(talk.panelType)) return new PlaceRibbon(club, club.GetExpectedFinishLowerBound());
        var style = talk.panelType == ManagerReactionPhilosophyChange ? PlayingStyle.Of(talk)
            : styles.Contains(talk.panelType) ? user.PreferredPlaystyle
            : 0;
        return style < 1 ? null : FirstEvening_Panel.Style(club, style, isChosen: false, "", null).Height(High);
    }
}
