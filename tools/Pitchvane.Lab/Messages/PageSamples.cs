using static Pitchvane.Game.Newspaper.NewsPaperHeadline;
using Kind = Pitchvane.Game.Newspaper.NewsPaperHeadline;

namespace Pitchvane.Lab;

/// <summary>A front page of every kind, about people and clubs with long names.</summary>
internal static class PageSamples
{
    private const string prefix = "Page";

    /// <summary>From the top of the league, where the samples are taken, nobody goes up.</summary>
    public static IEnumerable<string> Kinds => Enum.GetValues<Kind>().Where(x => x is not (None or TeamPromoted)).Select(x => $"{prefix}{x}");

    public static Said Of(string name)
    {
        var kind = Enum.Parse<Kind>(name[prefix.Length..]);
        Order(kind);
        var page = Newspaper.Open()!;
        string[] lines = [page.GetHeadlineText(), page.GetSubHeadingText(), page.GetQuoteText()];
        return new(name, Texts.Get("UI_Broadsheet"), lines.Contains("") ? "" : string.Join('\n', lines), [], () =>
        {
            Order(kind);
            TickerTapeList.ShowNextMessage();
        });
    }

    private static void Order(Kind kind)
    {
        Newspaper.HardReset();
        Newspaper.ClearNewspaperHeadlines();
        var club = Messages.Club;
        var match = FixtureManager.GetLastXFixturesForClub(club._clubID, 1)[0];
        int player = club._squadController._allPlayers.MaxBy(x => x._playerName.Length)!._pID, staff = club.GetStaffMember(StaffType.HeadCoach)!._staffID;
        var other = DataManager.Clubs.Where(x => x != club).MaxBy(x => x._clubName.Length)!._clubID;
        var (first, second, third) = kind switch
        {
            BigSigning => (player, 125_000_000, -1),
            MajorRenewalPlayer => (player, 5, -1),
            MajorRenewalStaff => (staff, 5, -1),
            NewSigningFans1 or NewSigningFans3 or PlayerSold or YouthPlayerPromoted or LoanSigningPermanent or FansTurnOn or CriticisesTeammates or ManagerPraisesImpressive
                or FansUnhappyWithLazy or PlayerRumour => (player, other, -1),
            Managersacked1 or Managersacked3 or Managerleaves or InterimManager or SackedManagerMoreTime or ManagertoLeave or StaffSign or PlayerJoinsStaff or VoteConfidence
                or TopTierManagerSacked or ManagerResigns or PersonOneMoreYear => (staff, other, -1),
            PersonRetires => (-1, player, 17),
            TeamWinsCups or TeamwinsLeague => (club._clubID, -1, -1),
            YouAppointed or YouAppointedNeg or ContractNewDealYou => (3, -1, -1),
            WinlessRun or UnbeatenRun => (11, -1, -1),
            MajorSponorshipDeal => ((int)SponsorshipType.ShirtS, -1, -1),
            NewsHeadlineScoreWin or NewsHeadlineScoreLose => (match._gameID, player, -1),
            TournamentWin => (player, (int)Country.Netherlands, (int)Country.Argentina),
            FansInv => (12_500_000, -1, -1),
            Win => (other, player, match._gameID),
            Draw or Loss => (other, -1, match._gameID),
            _ => (other, -1, -1),
        };
        var words = kind is Win or Draw or Loss ? "Ground of the Twelve Apostles" : kind == TournamentWin ? Texts.Get("UI_Broadsheet") : match._compID;
        Newspaper.SetPendingNewspaper(kind, first, words, second, third, 0);
    }
}
