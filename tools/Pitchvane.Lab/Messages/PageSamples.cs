using static Pitchvane.Game.Newspaper.NewsPaperHeadline;
using Kind = Pitchvane.Game.Newspaper.NewsPaperHeadline;

namespace Pitchvane.Lab;

/// <summary>A front page of every kind, about people and clubs with long names.</summary>
public static class PageSamples
{
    private const string prefix = "Page";

    /// <summary>From the top of the league, where the samples are taken, nobody goes up.</summary>
    public static IEnumerable<string> Kinds =>
        Enum.GetValues<Kind>().Where(x => x is not (None or TeamPromoted)).Select(x => $"{prefix}{x}");

    internal static Said Of(string name)
    {
        var kind = Enum.Parse<Kind>(name[prefix.Length..]);
        Order(kind);
        var page = Newspaper.Open()!;
        string[] lines = [page.GetHeadlineText(), page.GetSubHeadingText(), page.GetQuoteText()];
        return new(name, Texts.Get("UI_Broadsheet"), lines.Contains("") ? "" : string.Join('\n', lines), [], () =>
        {
            Order(kind);
            PanelManager.Get<Newspaper_Panel>()!.ShowNext();
        });
    }

    private static void Order(Kind kind)
    {
        Newspaper.HardReset();
        Newspaper.ClearNewspaperHeadlines();
        var match = FixtureManager.GetLastXFixturesForClub(Messages.Club._clubID, 1)[0];
        match._homeTeam!._ground = "Ground of the Twelve Apostles";
        Newspaper.SetPendingNewspaper(kind, TopicOf(kind, Messages.Club, match), delay: 0);
    }

    /// <summary>Whom and what a page of that kind could be about.</summary>
    public static PageTopic TopicOf(Kind kind, Club club, Fixture match)
    {
        var player = club._squadController._allPlayers.MaxBy(x => x._playerName.Length)!;
        var staff = club.GetStaffMember(StaffType.HeadCoach)!;
        var other = DataManager.Clubs.Where(x => x != club).MaxBy(x => x._clubName.Length)!;
        return kind switch
        {
            BigSigning => new(player, 125_000_000),
            MajorRenewalPlayer => new(player, 5),
            MajorRenewalStaff => new(staff, 5),
            NewSigningFans1 or NewSigningFans3 or PlayerSold or YouthPlayerPromoted or LoanSigningPermanent or FansTurnOn
                or CriticisesTeammates or ManagerPraisesImpressive or FansUnhappyWithLazy or PlayerRumour => new(player, other),
            Managersacked1 or Managersacked3 or Managerleaves or InterimManager or SackedManagerMoreTime or ManagertoLeave or StaffSign
                or PlayerJoinsStaff or VoteConfidence or TopTierManagerSacked or ManagerResigns or PersonOneMoreYear => new(staff, other),
            PersonRetires => PageTopic.Retiree(player, 17),
            TeamWinsCups or TeamwinsLeague => new(club, match._compID),
            YouAppointed or YouAppointedNeg or ContractNewDealYou => new(3),
            WinlessRun or UnbeatenRun => new(11),
            MajorSponorshipDeal => new(SponsorshipType.ShirtS),
            NewsHeadlineScoreWin or NewsHeadlineScoreLose => new(match, player),
            TournamentWin => PageTopic.Final(Texts.Get("UI_Broadsheet"), Country.Netherlands, Country.Argentina, player),
            FansInv => new(12_500_000),
            Win => PageTopic.Result(match, other, player),
            Draw or Loss => PageTopic.Result(match, other, scorer: null),
            _ => new(other, match._compID),
        };
    }
}
