using static Pitchvane.Game.MatchDayPrePressConference.PreConferenceType;
using static Pitchvane.Game.Newspaper.NewsPaperHeadline;
using static Pitchvane.Game.Timetable;

namespace Pitchvane.Game;

/// <summary>From time to time the papers pick one player out of a good or a bad run.</summary>
internal sealed partial class Fortnight
{
    private const int daysOfAnger = 3;

    private const float poorMatch = 5.5f, awfulMatch = 5.2f, greatMatch = 7.75f, lazy = 99;

    private IEnumerable<Player> Eleven => Squad.GetStartersStillHere();

    /// <summary>The best of a beaten side has had enough of the others.</summary>
    private void WriteAboutTeammates()
    {
        if (Week % 4 != 1 || Today.Month is > April and < September
            || Today is { Month: September, Day: < 16 } || CountRun(HasLost, 2) < 2
            || !FixtureManager.MatchPlayedInLastXDaysForClub(daysOfAnger, Club._clubID)) return;
        if (Eleven.Count(x => SquadController.GetPlayerMatchPoints(x) < poorMatch) < 4
            || !IsTimeFor(ref Story.CriticisesTeammatesHeadline, 9)) return;
        Print(CriticisesTeammates, new(Eleven.MaxBy(SquadController.GetPlayerMatchPoints)!, LastOpponent));
        if (InEveryOtherCase()) Question(PressConfQ4);
    }

    private void WriteAboutPlayer()
    {
        if (Week % 6 != 3 || Today.Month is > April and < September) return;
        if ((Rank < 3 || Rank <= Expected - 6) && CountRun(HasWon, 2) == 2) PraiseBest();
        else if (Rank >= Expected + 4 && CountRun(HasLost, 2) == 2) BlameLaziest();
    }

    private void PraiseBest()
    {
        RateAppManager.RateOurApp();
        var best = Eleven.Where(x => x.GetAverageMatchRating() > greatMatch && SquadController.GetPlayerMatchPoints(x) > greatMatch)
            .MaxBy(x => x.GetAverageMatchRating() + SquadController.GetPlayerMatchPoints(x));
        if (best is not null) Name(best, ManagerPraisesImpressive, PressConfQ9);
    }

    private void BlameLaziest()
    {
        var worst = Eleven.Where(x => SquadController.GetPlayerMatchPoints(x) < awfulMatch && x.GetWorkRate() < lazy)
            .MinBy(SquadController.GetPlayerMatchPoints);
        if (worst is not null) Name(worst, FansUnhappyWithLazy, PressConfQ10);
    }

    private void Name(Player player, Newspaper.NewsPaperHeadline page, MatchDayPrePressConference.PreConferenceType question)
    {
        Print(page, new(player, LastOpponent));
        if (InEveryOtherCase()) Question(question, player._pID);
    }
}
