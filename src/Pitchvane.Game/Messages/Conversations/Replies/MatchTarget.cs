using static Pitchvane.Game.Replies;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>So many points a game the manager has to win in his next six matches. He compares it with the last six.</summary>
internal static class MatchTarget
{
    private const sbyte matches = 6;

    /// <summary>What he says, and what it does to the coaches' morale. The place in the list is kept as the difficulty, from 1.</summary>
    private static readonly (Kind Answer, float Morale)[] difficulties =
        [(SixGameTargetGood, 5), (SixGameTargetMed, -5), (SixGameTargetHard, -20)];

    public static readonly StaffType[] Concerned =
        [StaffType.Manager, StaffType.AssistantManager1, StaffType.AssistantManager2, StaffType.HeadCoach];

    public static void Set(Voice manager, float target)
    {
        if (MyClub is not { } club) return;
        var difficulty = GetDifficulty(target, GetRecentAverage(club));
        var (answer, morale) = difficulties[difficulty];
        foreach (var post in Concerned) MoraleManager.AdjustStaffMoraleByPercentage(club, post, morale);
        var story = Talk.User.userMessageData;
        (story.SetTargetDifficulty, story.PtsPerGameSetTarget) = ((sbyte)(difficulty + 1), target);
        story.MatchesRemainingForSetTarget = matches;
        Say(manager, answer);
        TickerTapePopUp.StaffChanged();
    }

    /// <summary>Before the first match everything looks easy.</summary>
    private static int GetDifficulty(float target, float? average) =>
        average is not { } points || target <= points * 1.5f ? 0 : target <= points * 1.7f ? 1 : 2;

    /// <summary>Points a game in the last league matches; null before the first.</summary>
    public static float? GetRecentAverage(Club club)
    {
        if (club._currentLeague?._compID is not { } league) return null;
        var games = FixtureManager.GetLastXFixturesForClubAndCompetition(club._clubID, league, matches);
        return games.Count == 0 ? null : games.Average(x => x.GetWinner() is { } winner ? winner == club ? 3f : 0 : 1);
    }
}
