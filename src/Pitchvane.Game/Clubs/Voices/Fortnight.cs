using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using static Pitchvane.Game.Timetable;

namespace Pitchvane.Game;

/// <summary>
/// Every other Monday people say what they think of each other and of the place. Some always speak; of the others each waits until
/// those before him have nothing to say.
/// </summary>
internal sealed partial class Fortnight(Club club, bool isMarketOpen) : ClubVoices(club)
{
    private static readonly Func<Fortnight, bool>[] speakers =
    [
        x => x.WantsToPlay(),
        x => x.AcademyIsPoor(),
        x => x.PlayersWantOtherStyle(),
        x => x.CoachDoesNotSuitManager(),
        x => x.PlayersJudgeManager(),
        x => x.DislikesCoach(),
        x => x.LikesCoach(),
        x => x.DislikesTrainingGround(),
        x => x.LikesManagersStyle(),
        x => x.ManagerWantsUpgrade(),
        x => x.SellerWantsFans(),
        x => x.SellerWantsFacilities(),
        x => x.ManagerDislikesTrainingGround(),
        x => x.ManagerDislikesAcademy(),
        x => x.ManagerIsTooGood(),
        x => x.PlayerIsTooGood(),
        x => x.StaffWantTraining(),
        x => x.ScoutWantsColleague(),
        x => x.CountsYouth(),
        x => x.PhysioWantsUpgrade(),
        x => x.ScientistWantsUpgrade(),
        x => x.ManagerIsUnhappyWithUser(),
    ];

    private int Rating { get; } = club.GetClubRating();

    public void Run()
    {
        if (Week % 2 == 0 || Today.Month == June) return;
        AskAboutStriker();
        AskForLoans();
        WarnOfRust();
        WriteAboutTeammates();
        WriteAboutPlayer();
        if (IsManagerJudged()) return;
        if (Today.Month != May && Story.ScoutReportMessageShown == 0)
        {
            Ask(ManagerOrCoach, ScoutPotentialReport, "ButtonOkay", "Squad");
            Story.ScoutReportMessageShown = Math.Max(Week, 1);
            return;
        }
        if (Today is not { Month: July, Day: <= 7 } && IsSeasonLive) Array.Exists(speakers, x => x(this));
    }

    private void AskAboutStriker()
    {
        if (Today is not { Month: December, Day: >= 18 } || Club._currentLeague is not { } league) return;
        var best = league.GetLeaguePlayers().MaxBy(x => x._seasonStats._leagueGoals);
        if (best?._currentClub == Club && best._seasonStats._leagueGoals > 0)
            Question(MatchDayPrePressConference.PreConferenceType.PressConfCanYouKeepStriker, best._pID);
    }

    /// <summary>Whoever sits out while a window is open asks his manager to lend him.</summary>
    private void AskForLoans()
    {
        if (InBoardroom || Club.GetGamesPlayed() == 0
            || Today is not ({ Month: August, Day: >= 18 } or { Month: January, Day: >= 9 and <= 22 })) return;
        foreach (var player in Players.Where(SitsOut).OrderByDescending(x => x.GetRoundedOverallRating()).Take(2).ToList())
            Tell(player, PLLoanReq);

        static bool SitsOut(Player player) =>
            player is { _onInternationalDuty: false, _squadStatus: not SquadStatus.FirstString, _matchSharpness: < 70, Condition: > 94 }
            && !player.IsInjured() && !player.IsOnLoan()
            && player._seasonStats._matchesAvailableForSelection >= 7 && player._seasonStats.ShareStarted < 0.3f;
    }

    /// <summary>Those on the bench are short of matches all season, so that it is news only when it has not been so for a while.</summary>
    private void WarnOfRust()
    {
        if (Scientist is not { } scientist || Today.Month is > April and < August) return;
        var squad = Players.FindAll(x => x is { _squadStatus: SquadStatus.FirstString or SquadStatus.Reserves, _onInternationalDuty: false }
            && !x.IsInjured());
        if (squad.Count(x => x._matchSharpness < 80) > 0.35f * squad.Count && IsNews(PlANotSharp)) Tell(scientist, PlANotSharp);
    }

    private bool IsManagerJudged()
    {
        if (!InBoardroom || Today is not { Month: July, Day: <= 14 } || Manager is not { } manager || !IsManagerKnown) return false;
        var gap = manager.GetRating() - Rating;
        if (Math.Abs(gap) <= 4 || DrawFrom(Squad.GetFirstStringPlayers()) is not { } player) return false;
        if (gap > 0) Tell(player, ImpressedWithManager, manager);
        else Ask(player, ManagementChangesNeeded, "ButtonOkay", "Staff", manager);
        return true;
    }
}
