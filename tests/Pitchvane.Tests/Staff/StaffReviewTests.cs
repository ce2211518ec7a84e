namespace Pitchvane.Tests;

public class StaffReviewTests : IDisposable
{
    private readonly StaffWorld world = new();

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(1, 2, 100, 1000)]   // relegated from the top: half
    [InlineData(2, 3, 100, 1600)]
    [InlineData(2, 1, 60, 2000)]    // too new to profit from the promotion
    [InlineData(2, 1, 61, 3000)]
    [InlineData(3, 2, 61, 2400)]
    public void Wages_follow_the_division_of_the_users_club(int from, int to, int daysInJob, int wage)
    {
        DateManager.SetDate(new DateTime(2025, 6, 9));
        var club = StaffWorld.AddClub(1, tier: to);
        club._lastTier = (sbyte)from;
        var coach = StaffWorld.AddStaff(StaffType.HeadCoach, club, wage: 2000);
        StaffWorld.Start(club);
        coach.SetContract(DateManager.gameDate.AddDays(-daysInJob), new DateTime(2027, 6, 30));
        club._staffController.RenegotiateContractsAndDetermineRetirees(false);
        Assert.Equal(wage, coach._wage);
    }

    [Theory]
    [InlineData(2, 65, false)]
    [InlineData(2, 66, true)]
    [InlineData(5, 55, true)]   // no money for severance
    public void A_club_parts_with_who_is_too_weak_for_it(sbyte health, int rating, bool stays)
    {
        DateManager.SetDate(new DateTime(2025, 6, 9));
        var club = StaffWorld.AddClub(1, 70);
        club._financeController._financialHealth = health;
        var physio = StaffWorld.AddStaff(StaffType.Physiotherapist, club, rating, years: 1);
        StaffWorld.Start();
        physio.SetContract(DateManager.gameDate.AddDays(-200), DateManager.gameDate.AddDays(300));
        club._staffController.RenegotiateContractsAndDetermineRetirees(false);
        Assert.Equal(stays, physio._currentClub == club);
    }

    /// <summary>Whom any club would keep stays, if he likes it here.</summary>
    [Fact]
    public void Contracts_end_in_June_with_a_word_to_the_user()
    {
        DateManager.SetDate(new DateTime(2025, 6, 9));
        var club = StaffWorld.AddClub(1, 60);
        var physio = StaffWorld.AddStaff(StaffType.Physiotherapist, club, 40, years: 0);
        var scout = StaffWorld.AddStaff(StaffType.HeadScout, club, 60, years: 0);
        var keeperCoach = StaffWorld.AddStaff(StaffType.GKCoach, club, 55, years: 0); // no worse than those who would apply
        var coach = StaffWorld.AddStaff(StaffType.HeadCoach, club);
        (scout.morale, keeperCoach.morale) = (90, 90);
        StaffWorld.Start(club);
        club._staffController.RemindOfEndingContracts();
        club._staffController.RenegotiateContractsAndDetermineRetirees(true);
        Assert.False(MailManager.DoesMailExist(Mail.MailType.StaffContractsExpiring)); // too late for a reminder
        Assert.Null(physio._currentClub);
        Assert.Same(club, coach._currentClub);
        Assert.All([scout, keeperCoach], x => Assert.Equal((club, 2026), (x._currentClub, x.GetContractExpiryYear())));
        Assert.Equal(physio._name, MailManager.GetMail(Mail.MailType.ContractExpired)!._fixedString1);
    }

    [Theory]
    [InlineData(4, 9, false, 2025)]  // 82 days, and he makes up his mind 81 before the end
    [InlineData(4, 11, false, 2026)]
    [InlineData(6, 8, false, 2026)]
    [InlineData(6, 8, true, 2025)]
    public void Whoever_comes_too_late_to_talk_keeps_his_staff_for_a_year(int month, int day, bool isRetiring, int end)
    {
        DateManager.SetDate(new DateTime(2025, month, day));
        var club = StaffWorld.AddClub(1);
        var coach = StaffWorld.AddStaff(StaffType.HeadCoach, club, 61, years: 0);
        (coach._dob, coach._retiring) = (new DateTime(1985, 1, 1), isRetiring);
        StaffWorld.Start(club);
        club._staffController.KeepThoseWhoWouldGo();
        Assert.Equal(end, coach.GetContractExpiryYear());
    }

    [Fact]
    public void Only_a_manager_who_began_the_season_is_judged_by_it()
    {
        DateManager.SetDate(new DateTime(2025, 1, 31));
        var club = StaffWorld.AddClub(1);
        club._boardStyle = 5;
        club._leagueInfo.played = 20;
        var manager = StaffWorld.AddStaff(StaffType.Manager, club);
        StaffWorld.Start();
        manager.SetContract(DateManager.gameDate.AddDays(-100), new DateTime(2027, 6, 30));
        for (var i = 0; i < 50; i++) club._staffController.StaffReview(4);
        Assert.Same(manager, StaffWorld.Holder(club, StaffType.Manager));
        manager.SetContract(DateManager.gameDate.AddDays(-400), new DateTime(2027, 6, 30));
        for (var i = 0; i < 50; i++) club._staffController.StaffReview(4);
        Assert.True(StaffWorld.Holder(club, StaffType.Manager)!.IsCaretaker);
    }

    [Fact]
    public void Specialists_help_the_head_coach()
    {
        var club = StaffWorld.AddClub(1);
        var coach = StaffWorld.AddStaff(StaffType.HeadCoach, club);
        var specialist = StaffWorld.AddStaff(StaffType.DefensiveCoach, club);
        StaffWorld.Start();
        coach.Defence = 70;
        specialist._attribute1 = specialist._attribute2 = specialist._attribute3 = specialist._attribute4 = specialist._attribute5 = 80;
        club._staffController.GetCoachingTeamRating(out _, out var defence, out var midfield, out _, out _, out _);
        Assert.Equal(78.75f, defence, 0.01f);
        Assert.Equal(coach.Midfield, midfield);
    }
}
