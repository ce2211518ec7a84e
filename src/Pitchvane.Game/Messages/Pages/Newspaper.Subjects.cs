namespace Pitchvane.Game;

public sealed partial class Newspaper
{
    /// <summary>Whom and what a page can speak of.</summary>
    internal enum Subject
    {
        OurClub, OurLeague, LeagueAbove, TheClub, OtherClub, You, YourSurname, YourSurnameIfAny,
        OurManager, OurCaptain, ManagerOrCaptain, Spokesman, LoudestVoice, Interviewed, SalesManager, TheClubsManager, Successor,
        ThePlayer, ThePlayerAtClub, HisClub, Hero,
        TheMember, TheMemberAtClub, StaffsClub, StaffsRole, StaffsPost, StaffsManager,
        Retiree, RetireesTrade, RetireesClub,
        Cup, Ground, Tournament, Number, Years, YearsOfService, Sum, Fee, Champions, RunnersUp,
        HomeClub, HomeGoals, AwayClub, AwayGoals, Winner, Loser, WinnersManager, LosersManager,
        RenewalSum, SponsorsName, SponsorsPlace, SponsorsYears, SponsorsSum, MadeUpScore,
    }

    public PageTopic Topic => headlineData.Topic;

    /// <summary>Whose league the page prints: the winner's, that of the club whom the user has left, or else his own.</summary>
    public Club? ClubInTable => Kind switch
    {
        NewsPaperHeadline.TeamWinsCups or NewsPaperHeadline.TeamwinsLeague
            or NewsPaperHeadline.ContractExpired or NewsPaperHeadline.ContactDismissed => Topic.Club,
        _ => MyClub,
    };

    /// <summary>The match that the page tells of.</summary>
    internal Fixture Match => Topic.Match ?? throw new InvalidOperationException("the match is gone");

    /// <summary>Nobody is robbed of a draw: the papers side with the guests.</summary>
    private Club? Victor => Match.GetWinner() ?? Match._awayTeam;

    private static string NameOfCup(string? id)
    {
        var name = CompetitionManager.GetCompetitionName(id);
        return CompetitionManager.GetPlayoffStage(id, 1) == PlayoffStage.None ? name : Texts.Get("PlayoffOf", name);
    }

    /// <summary>Who is asked after a match: the man of the goals, else the captain and the loudest voice in turn.</summary>
    private Player? Interviewee => Topic.Hero ?? Squad?.GetLastMatchSpokesman(useCaptainIfPlayed: Topic.Match?._gameID % 2 != 1);

    private Club? Beaten => Match.GetLoser() ?? Match._homeTeam;

    private static PVXUser User => DataManager.CurrentUser!;

    private static SquadController? Squad => MyClub?._squadController;

    private static Staff? Manager => ManagerOf(MyClub);

    /// <summary>Nobody knows a caretaker: the captain speaks in his place, as he does for the user.</summary>
    private static bool IsManagerQuoted => User.InBoardroom && Manager is { IsCaretaker: false };

    /// <summary>Null for somebody who is gone.</summary>
    internal string? Name(Subject subject) => subject switch
    {
        Subject.OurClub => MyClub?._clubName,
        Subject.OurLeague => CompetitionManager.GetCompetitionName(MyClub?._currentLeague?._compID),
        Subject.LeagueAbove => MyClub is { } club && CompetitionManager.GetLeague(club._countryID, club.GetTier(true) - 1) is { } above
            ? CompetitionManager.GetCompetitionName(above._compID) : null,
        Subject.TheClub => Topic.Club?._clubName,
        Subject.OtherClub => Topic.OtherClub?._clubName,
        Subject.You => User.GetFormalName(),
        Subject.YourSurname => User._lastName.Length > 0 ? User._lastName : null,
        Subject.YourSurnameIfAny => User._lastName,
        Subject.Cup => NameOfCup(Topic.Words),
        Subject.Ground or Subject.Tournament => Topic.Words,
        Subject.Number => $"{Topic.Number}",
        Subject.Years => $"{Topic.Years}",
        Subject.YearsOfService => $"{Topic.YearsOfService}",
        Subject.Sum => Utils.GetSumInShort(Topic.Number),
        Subject.Fee => Utils.GetSumInShort(Topic.Fee),
        Subject.Champions => Utils.GetCountryString(Topic.Champions),
        Subject.RunnersUp => Utils.GetCountryString(Topic.RunnersUp),
        Subject.MadeUpScore => MakeUpScore(),
        >= Subject.HomeClub and <= Subject.LosersManager => FromMatch(subject),
        >= Subject.RenewalSum and <= Subject.SponsorsSum => FromDeal(subject),
        _ => NameOf(subject),
    };

    private string? NameOf(Subject subject) => subject switch
    {
        Subject.OurManager => Manager?._name,
        Subject.OurCaptain => Squad?.GetLastMatchSpokesman(useCaptainIfPlayed: true)?._playerName,
        Subject.ManagerOrCaptain => NameOf(IsManagerQuoted ? Subject.OurManager : Subject.OurCaptain),
        Subject.Spokesman => Squad?.GetLastMatchSpokesman(true)?._playerName,
        Subject.LoudestVoice => Squad?.GetLastMatchSpokesman(false)?._playerName,
        Subject.Interviewed => Interviewee?._playerName,
        Subject.SalesManager => MyClub?.GetStaffMember(StaffType.CommercialManager)?._name,
        Subject.TheClubsManager => ManagerOf(Topic.Club)?._name,
        Subject.Successor => Topic.OtherClub is { } club ? StaffTransferMarket.FindRumouredManagerForRole(club)?._name : null,
        Subject.ThePlayer => Topic.Player?._playerName,
        Subject.ThePlayerAtClub => Topic.Player is { _currentClub: not null } player ? player._playerName : null,
        Subject.HisClub => Topic.Player?._currentClub?._clubName,
        Subject.Hero => Topic.Hero?._playerName,
        Subject.TheMember => Topic.Member?._name,
        Subject.TheMemberAtClub => Topic.Member is { _currentClub: not null } staff ? staff._name : null,
        Subject.StaffsClub => Topic.Member?._currentClub?._clubName,
        Subject.StaffsRole => Topic.Member is { } staff ? Utils.GetRoleString(staff) : null,
        Subject.StaffsPost => Topic.Member is { } staff ? StaffController.GetStaffRoleString(staff.GetStaffRole(true)) : null,
        Subject.StaffsManager => ManagerOf(Topic.Member?._currentClub)?._name,
        Subject.Retiree => Topic.WhoRetires.Member?._name ?? Topic.WhoRetires.Player?._playerName,
        Subject.RetireesTrade => Topic.WhoRetires is { Member: { } member }
            ? Utils.GetRoleString(member)
            : Topic.WhoRetires.Player?.GetRoleString(),
        Subject.RetireesClub => (Topic.WhoRetires.Member?._currentClub ?? Topic.WhoRetires.Player?._currentClub)?._clubName,
        _ => throw new ArgumentOutOfRangeException(nameof(subject), subject, "Nobody knows who that is"),
    };

    private string? FromMatch(Subject subject) => subject switch
    {
        Subject.HomeClub => Match._homeTeam?._clubName,
        Subject.AwayClub => Match._awayTeam?._clubName,
        Subject.HomeGoals => $"{Match.HomeGoals}",
        Subject.AwayGoals => $"{Match.AwayGoals}",
        Subject.Winner => Victor?._clubName,
        Subject.Loser => Beaten?._clubName,
        Subject.WinnersManager => ManagerOf(Victor)?._name,
        _ => ManagerOf(Beaten)?._name,
    };

    /// <summary>What a deal is worth over all its years; the stadium's name is sold as a whole.</summary>
    private string? FromDeal(Subject subject)
    {
        var (money, type) = (MyClub!._financeController, Topic.Space);
        return subject switch
        {
            Subject.RenewalSum => (Kind == NewsPaperHeadline.MajorRenewalStaff ? Topic.Member?._wage : Topic.Player?._wage) is { } wage
                ? Utils.GetSumInShort((long)Utils.RoundToSignificantFigure((float)Topic.Years * wage * weeksInYear)) : null,
            Subject.SponsorsName => SponsorshipManager.GetSponsorName(money.GetSponsor(type)),
            Subject.SponsorsPlace => SponsorshipManager.GetSponsorShipTypeString(type),
            Subject.SponsorsYears => $"{SponsoredYears()}",
            _ => Utils.GetSumInShort(type == SponsorshipType.NamingRights ? money._sponsorshipRevenueWeekly[(int)type]
                : (long)money.GetSponsorshipRevenue(type, annual: true) * SponsoredYears()),
        };

        int SponsoredYears() => money.GetSponsorExpiry(type).Year - DateManager.gameDate.Year;
    }

    private static string MakeUpScore()
    {
        var winners = Rng.Show.Next(1, 4);
        return Scoreline.Write(winners, Rng.Show.Next(0, Math.Max(winners - 1, 1)));
    }

    private static Staff? ManagerOf(Club? club) => club?.GetStaffMember(StaffType.Manager);
}
