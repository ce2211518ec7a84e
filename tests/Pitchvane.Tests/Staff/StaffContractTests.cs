namespace Pitchvane.Tests;

public class StaffContractTests : IDisposable
{
    private readonly StaffWorld world = new();

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(81, StaffType.Manager, 29_914)]
    [InlineData(82, StaffType.Manager, 20_050)]
    [InlineData(95, StaffType.Manager, 39_058)]
    [InlineData(70, StaffType.Manager, 2_494)]
    [InlineData(60, StaffType.Physiotherapist, 23)]
    [InlineData(40, StaffType.YouthScout, 15)]
    public void The_lowest_wage_follows_rating_and_role(int rating, StaffType role, int wage) =>
        Assert.Equal(wage, new Staff { _rating = (sbyte)rating, _position = role }.GetMinimumWage(), 1f);

    [Fact]
    public void Compensation_is_three_quarters_of_what_his_club_still_owes()
    {
        var staff = StaffWorld.AddStaff(StaffType.Manager, StaffWorld.AddClub(1), 70, wage: 2000);
        StaffWorld.Start();
        staff.SetContract(staff._contractStartDate, DateManager.gameDate.AddDays(70));
        Assert.Equal(Staff.StaffCompensationResponse.AcceptOffer, staff.GetCompensationValue(StaffWorld.AddClub(2), out var compensation));
        Assert.Equal(15_000, compensation);
    }

    [Theory]
    [InlineData(StaffType.Manager, 10, 20_000)]
    [InlineData(StaffType.Physiotherapist, 10, 3_800)]
    [InlineData(StaffType.HeadCoach, 80, 16_000)]
    public void Severance_follows_mood_and_role(StaffType role, float morale, int severance)
    {
        var staff = StaffWorld.AddStaff(role, StaffWorld.AddClub(1));
        StaffWorld.Start();
        staff.morale = morale;
        staff.SetContract(staff._contractStartDate, DateManager.gameDate.AddDays(140));
        Assert.Equal(severance, staff.GetDefaultSeverence());
    }

    [Fact]
    public void A_contract_to_the_first_of_July_ends_in_June_after_a_load()
    {
        var staff = StaffWorld.AddStaff(StaffType.Manager, StaffWorld.AddClub(1), years: 3);
        Assert.Equal(new DateTime(2027, 7, 1), staff._contractEndDate);
        StaffWorld.Start();
        Assert.Equal(new DateTime(2027, 6, 30), staff._contractEndDate);
        Assert.Equal("7/1/2022", staff.GetContractStartDateString());
        Assert.Equal("June 2027", staff.GetContractExpiryMonthYearString());

        staff._contractStart = "yesterday";
        staff.InitialiseContract();
        Assert.Equal("6/7/2017", staff.GetContractStartDateString());
    }

    [Theory]
    [InlineData(365, true, Utils.ContractStatus.UnderContract)]
    [InlineData(359, false, Utils.ContractStatus.Expiring)]
    [InlineData(99, false, Utils.ContractStatus.Expiring)]
    [InlineData(99, true, Utils.ContractStatus.WontRenew)]
    [InlineData(100, true, Utils.ContractStatus.Expiring)]
    public void The_users_staff_makes_up_its_mind_in_time(int daysLeft, bool mine, Utils.ContractStatus status)
    {
        var club = StaffWorld.AddClub(1);
        var staff = StaffWorld.AddStaff(StaffType.HeadCoach, club);
        StaffWorld.Start(mine ? club : null);
        staff._dob = new DateTime(1974, 1, 1);
        staff._rating = 70;
        staff.SetContract(staff._contractStartDate, DateManager.gameDate.AddDays(daysLeft));
        Assert.Equal(status, staff.GetContractStatus());
    }

    [Fact]
    public void A_club_he_left_never_interests_him()
    {
        Club old = StaffWorld.AddClub(1, 95), other = StaffWorld.AddClub(2, 95);
        var manager = StaffWorld.AddStaff(StaffType.Manager);
        manager._lastClub = old._clubID;
        StaffWorld.Start();
        Assert.Equal(Staff.ClubApproachResponse.NotInterested, manager.GetApproachResponsForRole(old, StaffType.Manager));
        Assert.Equal(Staff.ClubApproachResponse.Interested, manager.GetApproachResponsForRole(other, StaffType.Manager));
        Assert.Equal(Staff.ClubApproachResponse.NotInterested, manager.GetApproachResponsForRole(other, StaffType.Physiotherapist));
    }
}
