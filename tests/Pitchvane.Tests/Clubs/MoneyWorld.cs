using Pitchvane.Tests.Squads;

namespace Pitchvane.Tests.Clubs;

/// <summary>One English league of equal clubs with squads; the user runs the first of them.</summary>
public sealed class MoneyWorld : IDisposable
{
    private readonly SquadWorld world = new();

    public MoneyWorld(int clubs = 2, PVXUser.UserRole role = PVXUser.UserRole.Chairman, int fans = 1_000_000)
    {
        for (var i = 1; i <= clubs; i++)
        {
            var club = SquadWorld.AddClub(i);
            club._fanbase = fans;
            club._leagueRank = (sbyte)i;
            club._expectedRank = (sbyte)i;
            SquadWorld.FillSquad(club);
        }
        AddLeague(1, clubs);
        SquadWorld.Start(Club);
        User.userRole = role;
    }

    public static Club Club => DataManager.Clubs[0];

    public static Club Rival => DataManager.Clubs[1];

    public static FinanceController Money => Club._financeController;

    public static PVXUser User => DataManager.CurrentUser!;

    public static void AddLeague(int tier, int clubs, int down = 3, int up = 2) => CompetitionManager.Leagues.Add(
        new League(new($"E_{tier}", "League", "League", Country.England, tier, clubs, down, up)));

    public static void Hire(StaffType role, int rating) => Club._staffController._allStaff[(int)role] = new Staff
    {
        _staffID = (short)(1000 + role),
        _name = "S.Seller",
        _position = role,
        _clubID = Club._clubID,
        _currentClub = Club,
        _rating = (sbyte)rating,
    };

    public static Mail LastMail(Mail.MailType type) => MailManager.GetMail(false).Last(x => x._mailType == type);

    public void Dispose() => world.Dispose();
}
