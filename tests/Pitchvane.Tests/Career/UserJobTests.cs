using Pitchvane.Tests.Clubs;

namespace Pitchvane.Tests.Career;

/// <summary>Who would have the user, on what terms, and what his career says of him.</summary>
public sealed class UserJobTests : IDisposable
{
    private readonly MoneyWorld world = new(clubs: 20, role: PVXUser.UserRole.Manager);

    private static PVXUser User => MoneyWorld.User;

    private static Club Rival => MoneyWorld.Rival;

    public UserJobTests()
    {
        User.currentAgent = -1;
        User._currentClubRecords = null;
    }

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(PVXUser.UserRole.Director, 20, 4, 90, true), InlineData(PVXUser.UserRole.Director, 20, 3, 90, false)]
    [InlineData(PVXUser.UserRole.Chairman, 40, 1, 90, true), InlineData(PVXUser.UserRole.Manager, 80, 2, 90, true)]
    [InlineData(PVXUser.UserRole.Manager, 80, 1, 90, false), InlineData(PVXUser.UserRole.Manager, 90, 1, 99, true)]
    [InlineData(PVXUser.UserRole.Coach, 45, 1, 59, true), InlineData(PVXUser.UserRole.Coach, 45, 9, 90, true)]
    public void Badges_open_divisions(PVXUser.UserRole role, int qualification, int tier, int clubRating, bool open)
    {
        (User.userRole, User.managerialRating, User.businessRating) =
            (role, role < PVXUser.UserRole.Manager ? 45 : qualification, qualification);
        (Rival._tier, Rival._clubRating) = ((sbyte)tier, clubRating);
        Assert.Equal(open, User.CanApplyForJob(Rival));
        Rival._currentLeague = null;
        Assert.False(User.CanApplyForJob(Rival));
    }

    [Theory, InlineData(76, true), InlineData(77, false)]
    public void Whoever_has_worked_before_reaches_for_clubs_up_to_six_points_above_him(int clubRating, bool open)
    {
        User._playerClubRecords.Add(new PVXUser.ClubRecord { _clubID = MoneyWorld.Club._clubID, _startDate = "6/10/2023" });
        (User.managerReputation, User.managerialRating, User.userXP, Rival._tier, Rival._clubRating) = (70, 70, 0, 1, clubRating);
        Assert.Equal(open, User.CanApplyForJob(Rival));
    }

    [Fact]
    public void A_newcomer_may_look_higher_until_his_first_day_is_over()
    {
        (User.managerReputation, User.managerialRating, Rival._tier, Rival._clubRating) = (50, 50, 1, 65);
        GameController.Instance!._myClub = null;
        Assert.True(User.CanApplyForJob(Rival));
        GameController.Instance._myClub = MoneyWorld.Club;
        User.ClearCurrentClubRecords();
        Assert.True(User.CanApplyForJob(Rival));
        DateManager.SetDate(DateManager.gameDate.AddDays(1));
        Assert.False(User.CanApplyForJob(Rival));
        GameController.Instance._myClub = null;
        User.ClearCurrentClubRecords();
        Assert.False(User.CanApplyForJob(Rival));
    }

    [Theory]
    [InlineData(6, 6, 11, 5, true), InlineData(6, 6, 10, 1, false), InlineData(6, 7, 1, 1, true), InlineData(11, 30, 1, 1, true)]
    [InlineData(12, 1, 15, 12, false), InlineData(12, 1, 16, 16, true)]
    public void Clubs_in_trouble_change_their_staff_in_winter(int month, int day, int rank, int expected, bool open)
    {
        DateManager.SetDate(new DateTime(2024, month, day));
        (Rival._leagueRank, Rival._expectedRank) = ((sbyte)rank, (sbyte)expected);
        Assert.Equal(open, User.CanTakeJobAtThisStageOfSeason(Rival));
    }

    [Fact]
    public void A_career_is_kept_spell_by_spell()
    {
        User.ClearCurrentClubRecords();
        User.AddResultToRecords(1, true, 3, 1);
        User.AddResultToRecords(0, false, 1, 1);
        User.AddResultToRecords(-1, true, 0, 2);
        var spell = User._currentClubRecords!;
        Assert.Equal((3, 1, 1, 1, 4, 4, 2, 3), (spell._played, spell._won, spell._drawn, spell._lost, spell._goalsFor, spell._goalsAgainst,
            spell._leaguePlayed, spell._points));
        Assert.Equal((3, "M.Manager"), (spell.longestManagerGames, spell.longestManagerName));
        User.CheckManagersCareerForRecords(MoneyWorld.Club.GetStaffMember(StaffType.Manager));
        Assert.Equal(1.5f, spell.mostSuccessfulManagerPtsPerGame);
        Assert.Equal((33, 1.5f), (User.GetCareerWinRatio(), User.GetCareerPointsPerGame()));

        DateManager.SetDate(DateManager.gameDate.AddDays(120));
        Assert.Equal(120, User.GetTimeInCurrentJob());
        GameController.Instance!._myClub = null;
        User.ClearCurrentClubRecords();
        Assert.Equal((1, "10/1/2024", "1/29/2025", -1), (User._playerClubRecords.Count, User._playerClubRecords[0]._startDate,
            User._playerClubRecords[0]._endDate, User._currentClubRecords!._clubID));
        User.ClearCurrentClubRecords();
        Assert.Equal((1, 120, 0), (User._playerClubRecords.Count, User.GetTimeSinceLastJobBegan(), User.GetTimeInCurrentJob()));
        Assert.True(User.HasManangedClubInTheLastYear(MoneyWorld.Club));
        Assert.False(User.HasManagedInAnotherCountry(Country.England));
        Assert.True(User.HasManagedInAnotherCountry(Country.Spain));
        Assert.Equal((1, 0), (User.GetCareerWins(), new PVXUser().GetCareerPointsPerGame()));
    }

    [Fact]
    public void Titles_add_up_over_all_spells()
    {
        User._playerClubRecords.Add(new PVXUser.ClubRecord { leagueTitles = 1, cupWins = 2 });
        User.IncreaseLeagueTitles("E_1", 2024);
        Assert.False(IsUnlocked(AchievementManager.Achievement.Win3LeagueTitles));
        User.IncreaseLeagueTitles("E_1", 2025);
        User.IncreaseCupWins("E_1C", 2025);
        Assert.True(IsUnlocked(AchievementManager.Achievement.Win3LeagueTitles)
            && IsUnlocked(AchievementManager.Achievement.Achieve3CupWins));
        Assert.False(IsUnlocked(AchievementManager.Achievement.Win5LeagueTitles));
        Assert.Equal((6, 3), (User.GetCareerTrophies(), User.trophiesWon.Count));

        static bool IsUnlocked(AchievementManager.Achievement achievement) =>
            User.achievementProgress[(int)achievement] is { completed: true };
    }

    [Theory]
    [InlineData(70, 750), InlineData(100, 1_500), InlineData(130, 2_250), InlineData(105, 1_500), InlineData(60, 1_500)]
    public void Chairmen_pay_themselves_in_steps(int salary, int coins)
    {
        (User.userRole, User.DirectorSalary) = (PVXUser.UserRole.Chairman, salary);
        MoneyWorld.Money._directorSalary = 10_000;
        Assert.Equal(coins, User.GetMonthlyWage());
        Assert.Equal(30_000 + (coins - 1_500) / 250 * 7_500, User.GetDirectorSalaryAsCash());
    }

    [Fact]
    public void A_free_choice_of_club_ends_with_the_first_real_contract()
    {
        (User.playingAnyClubMode, User.contractExpiry) = (true, 2025);
        var asManager = User.GetYourselfAsManager();
        User.ExtendContract(2, moveOutOfAnyClubIfApplicabe: true);
        Assert.Equal((2027, 2027, false, 0),
            (User.contractExpiry, asManager.GetContractExpiryYear(), User.playingAnyClubMode, User.signingOnBonus));
        Assert.True(User.monthlyWage >= 100 && User.winBonus >= 100 && User.hitTargetBonus >= 100);
        (User.monthlyWage, User.winBonus, User.hitTargetBonus) = (1_000, 200, 1_995);
        User.IncreaseSalaryWithNewContract(1.1f);
        Assert.Equal((1_100, 220, 2_190), (User.monthlyWage, User.winBonus, User.hitTargetBonus));
    }

    [Theory]
    [InlineData(2, 15, 2025), InlineData(3, 1, 2026)]
    public void An_agent_stays_until_the_winter(int month, int day, int year)
    {
        DateManager.SetDate(new DateTime(2025, month, day));
        User.SetAgent(1);
        Assert.Equal((1, year), (User.GetAgent(), User.agentContractExpireYear));
    }
}
