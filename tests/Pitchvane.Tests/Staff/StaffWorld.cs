using Pitchvane.Tests.Squads;

namespace Pitchvane.Tests;

/// <summary>A small world for a test: clubs of a fixed rating and the people that the test puts into it.</summary>
public sealed class StaffWorld : IDisposable
{
    public StaffWorld()
    {
        TestWorld.Clear();
        Rng.Seed(7);
        DateManager.SetDate(new DateTime(2024, 10, 1));
        CompetitionManager.Leagues.Add(new League(new("E_1", "First", "First", Country.England, 1, 0, 0, 0, Bottom: true)));
        DataManager.CurrentUser = new PVXUser { userRole = PVXUser.UserRole.Director, contractExpiry = 2026 };
    }

    public static Club AddClub(int id, int rating = 70, Country country = Country.England, int tier = 1)
    {
        var club = new Club
        {
            _clubID = (short)id,
            _clubName = $"Club {id}",
            _countryID = country,
            _tier = (sbyte)tier,
            _lastTier = (sbyte)tier,
            _playingStyle = 1,
            _boardType = 3,
            _boardStyle = 3,
            _expectedRank = 10,
            _fanbase = 500_000,
            _clubRating = rating,
        };
        club._financeController.Initialise(club);
        club._squadController.Initialise(club);
        club._financeController._financialHealth = 2;
        club._financeController._wageBudget = 20_000_000;
        club._financeController._transferBudget = 10_000_000;
        if (tier == 1 && country == Country.England) club._currentLeague = CompetitionManager.GetLeague(country, tier);
        DataManager.Clubs.Add(club);
        return club;
    }

    /// <summary>A member of the club's staff, or a free agent, two years into a contract for two more.</summary>
    public static Staff AddStaff(StaffType role, Club? club = null, int rating = 70, int years = 2, int wage = 1000)
    {
        var staff = new Staff
        {
            _staffID = (short)(DataManager.Staffs.Count + 1),
            _name = $"A.Person{DataManager.Staffs.Count + 1}",
            _position = role,
            _clubID = club?._clubID ?? Club.FREE_AGENT,
            _countryID = Country.England,
            _preferredPlaystyle = 2,
            _personality = 3,
            _selection = 1,
            _dob = new DateTime(1980, 3, 1),
            morale = 60,
        };
        SquadWorld.Rate(staff, rating, role);
        staff._wage = club == null ? 0 : wage;
        staff.SetContract(new DateTime(2022, 7, 1), new DateTime(DateManager.gameDate.Year + years, 7, 1));
        DataManager.Staffs.Add(staff);
        if (staff.GetStaffType() == StaffType.Manager) DataManager._managersOrdered.Add(staff);
        return staff;
    }

    /// <summary>Binds people and clubs as a load does, with the user at one of them.</summary>
    public static void Start(Club? myClub = null)
    {
        GameController.Instance = new GameController { _myClub = myClub };
        DataManager.CurrentUser!._club = myClub?._clubID ?? PVXUser.OutOfWork;
        foreach (var club in DataManager.Clubs) club._staffController.Initialise(club);
    }

    public static Staff? Holder(Club club, StaffType role) => club._staffController._allStaff[(int)role];

    public static List<Mail.MailType> Mails() => [.. MailManager.GetMail(false).Select(x => x._mailType)];

    public void Dispose() => TestWorld.Clear();
}
