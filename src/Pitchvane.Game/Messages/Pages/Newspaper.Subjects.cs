namespace Pitchvane.Game;

public sealed partial class Newspaper
{
    /// <summary>Whom and what a page can speak of. The first, second and third are those that it was ordered with.</summary>
    internal enum Subject
    {
        OurClub, OurLeague, LeagueAbove, FirstClub, SecondClub, You, YourSurname, YourSurnameIfAny,
        OurManager, OurCaptain, OurAssistant, Spokesman, LoudestVoice, SalesManager, FirstClubsManager, Successor,
        FirstPlayer, FirstPlayerAtClub, HisClub, SecondPlayer,
        FirstStaff, FirstStaffAtClub, StaffsClub, StaffsRole, StaffsPost, StaffsManager,
        Retiree, RetireesTrade, RetireesClub,
        Cup, Ground, Tournament, FirstNumber, SecondNumber, ThirdNumber, FirstSum, SecondSum, SecondCountry, ThirdCountry,
        HomeClub, HomeGoals, AwayClub, AwayGoals, Winner, Loser, WinnersManager, LosersManager,
        RenewalSum, SponsorsName, SponsorsPlace, SponsorsYears, SponsorsSum, MadeUpScore,
    }

    internal int FirstID => headlineData.PendingNewsIntPaperParam1;

    internal int SecondID => headlineData.PendingNewsIntPaperParam2;

    private int ThirdID => headlineData.PendingNewsIntPaperParam3;

    /// <summary>The match that the page tells of.</summary>
    internal Fixture Match => FixtureManager.GetFixture(Kind >= NewsPaperHeadline.Win ? ThirdID : FirstID)
        ?? throw new InvalidOperationException("the match is gone");

    /// <summary>Nobody is robbed of a draw: the papers side with the guests.</summary>
    private Club? Victor => Match.GetWinner() ?? Match._awayTeam;

    private Club? Beaten => Match.GetLoser() ?? Match._homeTeam;

    private static PVXUser User => DataManager.CurrentUser!;

    private static SquadController? Squad => MyClub?._squadController;

    private static Staff? Manager => ManagerOf(MyClub);

    public Player? GetPlayerFromIntParam() => DataManager.GetPlayer(FirstID);

    public Staff? GetStaffFromIntParam() => DataManager.GetStaff(FirstID);

    public Club? GetClubFromIntParam() => DataManager.GetClub(FirstID);

    public string GetCompetitionFromStringParam() => CompetitionManager.GetCompetitionName(headlineData.PendingNewsStringPaperParam1);

    /// <summary>Null for somebody who is gone.</summary>
    internal string? Name(Subject subject) => subject switch
    {
        Subject.OurClub => MyClub?._clubName,
        Subject.OurLeague => CompetitionManager.GetCompetitionName(MyClub?._currentLeague?._compID),
        Subject.LeagueAbove => MyClub is { } club && CompetitionManager.GetLeague(club._countryID, club.GetTier(true) - 1) is { } above
            ? CompetitionManager.GetCompetitionName(above._compID) : null,
        Subject.FirstClub => GetClubFromIntParam()?._clubName,
        Subject.SecondClub => DataManager.GetClub(SecondID)?._clubName,
        Subject.You => User.GetFormalName(),
        Subject.YourSurname => User._lastName.Length > 0 ? User._lastName : null,
        Subject.YourSurnameIfAny => User._lastName,
        Subject.Cup => GetCompetitionFromStringParam(),
        Subject.Ground or Subject.Tournament => headlineData.PendingNewsStringPaperParam1,
        Subject.FirstNumber => $"{FirstID}",
        Subject.SecondNumber => $"{SecondID}",
        Subject.ThirdNumber => $"{ThirdID}",
        Subject.FirstSum => Utils.GetFormattedCurrency(FirstID),
        Subject.SecondSum => Utils.GetFormattedCurrency(SecondID),
        Subject.SecondCountry => Utils.GetCountryString((Country)SecondID),
        Subject.ThirdCountry => Utils.GetCountryString((Country)ThirdID),
        Subject.MadeUpScore => MakeUpScore(),
        >= Subject.HomeClub and <= Subject.LosersManager => FromMatch(subject),
        >= Subject.RenewalSum and <= Subject.SponsorsSum => FromDeal(subject),
        _ => Person(subject),
    };

    private string? Person(Subject subject) => subject switch
    {
        Subject.OurManager => Manager?._name,
        Subject.OurCaptain => Squad?.GetCaptain()?._playerName,
        Subject.OurAssistant => MyClub?.GetAssistantManager()?._name,
        Subject.Spokesman => Squad?.GetLastMatchSpokesman(true)?._playerName,
        Subject.LoudestVoice => Squad?.GetLastMatchSpokesman(false)?._playerName,
        Subject.SalesManager => MyClub?.GetStaffMember(StaffType.CommercialManager)?._name,
        Subject.FirstClubsManager => ManagerOf(GetClubFromIntParam())?._name,
        Subject.Successor => DataManager.GetClub(SecondID) is { } club ? StaffTransferMarket.FindRumouredManagerForRole(club)?._name : null,
        Subject.FirstPlayer => GetPlayerFromIntParam()?._playerName,
        Subject.FirstPlayerAtClub => GetPlayerFromIntParam() is { _currentClub: not null } player ? player._playerName : null,
        Subject.HisClub => GetPlayerFromIntParam()?._currentClub?._clubName,
        Subject.SecondPlayer => DataManager.GetPlayer(SecondID)?._playerName,
        Subject.FirstStaff => GetStaffFromIntParam()?._name,
        Subject.FirstStaffAtClub => GetStaffFromIntParam() is { _currentClub: not null } staff ? staff._name : null,
        Subject.StaffsClub => GetStaffFromIntParam()?._currentClub?._clubName,
        Subject.StaffsRole => GetStaffFromIntParam() is { } staff ? Utils.GetRoleString(staff, false) : null,
        Subject.StaffsPost => GetStaffFromIntParam() is { } staff ? StaffController.GetStaffRoleString(staff.GetStaffRole(true)) : null,
        Subject.StaffsManager => ManagerOf(GetStaffFromIntParam()?._currentClub)?._name,
        Subject.Retiree => FirstID != -1 ? GetStaffFromIntParam()?._name : DataManager.GetPlayer(SecondID)?._playerName,
        Subject.RetireesTrade => FirstID != -1 ? Name(Subject.StaffsRole) : DataManager.GetPlayer(SecondID)?.GetRoleString(),
        Subject.RetireesClub => (FirstID != -1 ? GetStaffFromIntParam()?._currentClub : DataManager.GetPlayer(SecondID)?._currentClub)?._clubName,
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
        var (money, type) = (MyClub!._financeController, (SponsorshipType)FirstID);
        return subject switch
        {
            Subject.RenewalSum => (Kind == NewsPaperHeadline.MajorRenewalStaff ? GetStaffFromIntParam()?._wage : GetPlayerFromIntParam()?._wage) is { } wage
                ? Utils.GetFormattedCurrency((long)Utils.RoundToSignificantFigure((float)SecondID * wage * 52)) : null,
            Subject.SponsorsName => SponsorshipManager.GetSponsorName(money.GetSponsor(type)),
            Subject.SponsorsPlace => SponsorshipManager.GetSponsorShipTypeString(type),
            Subject.SponsorsYears => $"{SponsoredYears()}",
            _ => Utils.GetFormattedCurrency((long)money.GetSponsorshipRevenue(type, annual: true) * (type == SponsorshipType.NamingRights ? 1 : SponsoredYears())),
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
