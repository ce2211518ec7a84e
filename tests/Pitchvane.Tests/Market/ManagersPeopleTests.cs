using static Pitchvane.Game.PVXUser;

namespace Pitchvane.Tests.Market;

/// <summary>A new manager clears some posts and fills them with his own people. Nothing is paid that was not named before.</summary>
public sealed class ManagersPeopleTests : IDisposable
{
    private readonly CareerWorld world = new("Upton Carr");

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(ManagerControl.None, 0, 0)]
    [InlineData(ManagerControl.ReleaseStaff, 3, 0)]
    [InlineData(ManagerControl.HireMajorStaff, 3, 3)]
    [InlineData(ManagerControl.TeamSelection, 4, 4)]
    public void A_managers_staff_costs_what_his_terms_name(ManagerControl promised, int leaving, int coming)
    {
        var club = GameController.Instance!._myClub!;
        var money = club._financeController;
        DataManager.CurrentUser!.managerInterviewConditions = promised;
        club._staffController.Fire(club.GetStaffMember(StaffType.Manager), severance: false, retiring: false, firedByBoard: false);
        money.UpdateWeeklyFinances();
        var manager = DataManager.Staffs.First(x => x.IsFreeAgent && x.GetStaffType() == StaffType.Manager);
        var client = new StaffClient(manager, StaffType.Manager, club);
        var people = client.People!;
        Assert.InRange(people.Leaving, Math.Min(leaving, 1), leaving + 1);
        Assert.InRange(people.Followers.Count, Math.Min(coming, 1), coming + 1);
        var (severance, fees, extraWage) = (people.Severance, people.GetFees(2), people.ExtraWage);
        var wages = Wages();

        client.Sign(wage: 3_000, term: 2, signingOnFee: 1_000);
        var own = 1_000 + money.GetAgentFee(3_000, 2, Utils.GetAgent(manager));
        Assert.Equal(own + severance + fees, money._twTransferCosts + money._twAgentCosts);
        Assert.Equal(wages + 3_000 + extraWage, Wages());
        Assert.All(people.Followers, x => Assert.Equal(x.staffID, club._staffController._allStaff[(int)x.post]!._staffID));

        int Wages() => club._staffController._allStaff.Sum(x => x is { IsCaretaker: false } ? x._wage : 0);
    }

    /// <summary>He thinks it over, and the user leaves the game meanwhile.</summary>
    [Theory, InlineData(ManagerControl.None), InlineData(ManagerControl.HireMajorStaff), InlineData(ManagerControl.TeamSelection)]
    public void A_manager_who_comes_after_a_load_may_decide_what_was_agreed(ManagerControl promised)
    {
        var club = GameController.Instance!._myClub!;
        club._staffController.Fire(club.GetStaffMember(StaffType.Manager), severance: false, retiring: false, firedByBoard: false);
        DataManager.CurrentUser!.managerInterviewConditions = promised;
        var manager = DataManager.Staffs.First(x => x.IsFreeAgent && x.GetStaffType() == StaffType.Manager);
        new StaffClient(manager, StaffType.Manager, club).FileOffer(500_000, term: 5, signingOnFee: 0);
        DataManager.SaveGame();
        world.Reload();

        var id = manager._staffID;
        club = GameController.Instance!._myClub!;
        var coach = club.GetStaffMember(StaffType.HeadCoach);
        StaffTransferMarket.ProcessOffers();
        manager = club.GetStaffMember(StaffType.Manager)!;
        Assert.Equal((id, DateManager.gameDate.Year + 5), (manager._staffID, manager._contractEndDate.Year));
        Assert.Equal(promised, DataManager.CurrentUser!._managerHireConditions);
        Assert.Equal(promised == ManagerControl.None, coach == club.GetStaffMember(StaffType.HeadCoach));
    }

    [Fact]
    public void A_manager_is_paid_instead_of_his_stand_in()
    {
        var club = GameController.Instance!._myClub!;
        DataManager.CurrentUser!.managerInterviewConditions = ManagerControl.None;
        club._staffController.Fire(club.GetStaffMember(StaffType.Manager), severance: false, retiring: false, firedByBoard: false);
        Assert.True(club.GetStaffMember(StaffType.Manager) is { IsCaretaker: true, _wage: > 0 });
        var manager = DataManager.Staffs.First(x => x.IsFreeAgent && x.GetStaffType() == StaffType.Manager);
        var client = new StaffClient(manager, StaffType.Manager, club);
        var talks = new ContractTalks(client);
        var left = new Purse(club)[Pocket.Wages] + talks.Costs.Wages;
        client.Sign(talks.OfferedWage, term: 2, signingOnFee: 0);
        Assert.Equal(left, new Purse(club)[Pocket.Wages]);
    }
}
