namespace Pitchvane.Tests.Squads;

/// <summary>A small world for a test: clubs, and players whose rating is what the test says.</summary>
public sealed class SquadWorld : IDisposable
{
    public SquadWorld()
    {
        TestWorld.Clear();
        Rng.Seed(11);
        DateManager.SetDate(new DateTime(2024, 10, 1));
        DataManager.CurrentUser = new PVXUser { userRole = PVXUser.UserRole.Director, dirChairReputation = 70, managerialRating = 70 };
    }

    public static Club AddClub(int id, FormationID formation = FormationID.Preset_442)
    {
        var club = new Club
        {
            _clubID = (short)id,
            _clubName = $"Club {id}",
            _countryID = Country.England,
            _tier = 1,
            _lastTier = 1,
            _boardType = 3,
            _boardStyle = 3,
            _fanbase = 500_000,
            _stadiumLevel = 15,
            _facilitiesLevel = 3,
            _trainingLevel = 3,
            _youthLevel = 3,
        };
        club._financeController.Initialise(club);
        club._financeController._financialHealth = 2;
        club._financeController._wageBudget = 30_000_000;
        club._squadController._parentClub = club;
        club._staffController._parentClub = club;
        club._staffController._allStaff[(int)StaffType.Manager] = new Staff
        {
            _staffID = (short)id,
            _name = "M.Manager",
            _clubID = club._clubID,
            _currentClub = club,
            _preferredFormation = formation,
            _rating = 70,
        };
        DataManager.Clubs.Add(club);
        return club;
    }

    /// <summary>A fully grown player of 25 with a contract to 2026, who is as good everywhere as at his own position.</summary>
    public static Player AddPlayer(Club? club, PlayingPosition position, float rating = 70, int age = 25)
    {
        var player = new Player
        {
            _pID = (short)(DataManager.Players.Count + 1),
            _playerName = $"P.Player{DataManager.Players.Count + 1}",
            _position = position,
            _secondaryPosition = PlayingPosition.Count,
            _countryID = Country.England,
            _preferredPlaystyle = 1,
            _baseLevel = 80,
            _cumulativeGrowth = 1,
            _crossing = 75,
            _morale = 70,
            _fitness = 90,
            _matchSharpness = 80,
            _dob = DateManager.gameDate.AddYears(-age).AddDays(-30),
            _clubID = club?._clubID ?? Club.FREE_AGENT,
        };
        player.SetGoalkeeping(position == PlayingPosition.GK ? rating : 20);
        player.SetDefending(rating);
        player.SetMidfielding(rating);
        player.SetAttacking(rating);
        player.SetFinishing(rating);
        player.SetPace(rating);
        player._overall = rating;
        player.SetContract(DateManager.gameDate.AddYears(-1), new DateTime(2026, 6, 30));
        DataManager.Players.Add(player);
        if (club == null) return player;
        player._wage = 10_000;
        player._currentClub = club;
        club._squadController._allPlayers.Add(player);
        return player;
    }

    /// <summary>His attributes are drawn, and all of them together make exactly this.</summary>
    public static void Rate(Staff staff, int rating, StaffType role)
    {
        staff.SetRating(rating, role);
        var factor = (rating + 0.01f) / staff.GetRatingForRole(role);
        staff._attribute1 *= factor;
        staff._attribute2 *= factor;
        staff._attribute3 *= factor;
        staff._attribute4 *= factor;
        staff._attribute5 *= factor;
    }

    /// <summary>Two players for each place of a 4-4-2.</summary>
    public static void FillSquad(Club club, float rating = 70)
    {
        for (var i = 0; i < 22; i++)
            AddPlayer(club, FormationManager.GetRoleForPos(FormationID.Preset_442, i % 11), rating - i / 11);
    }

    public static void Start(Club? myClub)
    {
        GameController.Instance = new GameController { _myClub = myClub };
        DataManager.CurrentUser!._club = myClub?._clubID ?? PVXUser.OutOfWork;
    }

    public static List<Mail.MailType> Mails() => [.. MailManager.GetMail(false).Select(x => x._mailType)];

    public void Dispose() => TestWorld.Clear();

    /// <summary>Nobody is in two squads, and ids, references and lists agree.</summary>
    public static void AssertInStep()
    {
        foreach (var player in DataManager.Players)
        {
            var squads = DataManager.Clubs.FindAll(x => x._squadController._allPlayers.Contains(player));
            var owners = DataManager.Clubs.FindAll(x => x._squadController._loanedOut.Contains(player));
            Assert.Equal(player._currentClub == null ? [] : [player._currentClub], squads);
            Assert.Equal(player.IsOnLoan() ? [DataManager.GetClub(player._lastClubID)!] : [], owners);
            if (player._currentClub != null) Assert.Equal(player._currentClub._clubID, player._clubID);
            Assert.Equal(player.IsTransferListed(), TransferMarket.s_transferList.Contains(player));
        }
    }
}
