using static Pitchvane.Game.InterviewPanel;

namespace Pitchvane.Tests.Own;

/// <summary>A club of the user's own takes the place of the weakest one.</summary>
public sealed class ClubCreationTests : IDisposable
{
    private readonly CareerWorld world = new();

    private static PVXUser User => DataManager.CurrentUser!;

    private static ClubCreationData Plan(Country country = Country.England, int region = 1) => new()
    {
        country = country,
        region = region,
        clubName = " Heatherstow\n Albion ",
        groundName = "Pump Lane",
        kitStyle = 8,
        badge = 17,
        kitColor1 = Color.Hex(0x4B2A7B),
    };

    public void Dispose() => world.Dispose();

    [Fact]
    public void Every_country_has_a_weakest_club_in_its_last_division()
    {
        foreach (var gift in FoundingGift.All)
            foreach (var region in new[] { 1, 2 })
            {
                var club = ClubCreation.FindBase(Plan(gift.Country, region))!;
                var rivals = DataManager.Clubs.Where(x => x._currentLeague is not null && x._currentLeague == club._currentLeague);
                Assert.Equal((gift.Country, true, rivals.Min(x => x.GetClubRating())),
                    (club._countryID, club._currentLeague!._bottomLeague, club.GetClubRating()));
                if (gift.Country == Country.England) Assert.Equal(region + 5, club.GetTier(false));
            }
    }

    [Fact]
    public void Its_founder_runs_it_and_finds_it_again_in_his_save()
    {
        var old = ClubCreation.FindBase(Plan())!;
        var (league, before) = (old._currentLeague, old._squadController._allPlayers.ToList());
        Assert.True(ClubCreation.Run(Plan()));

        Assert.Equal((old, PVXUser.UserRole.Director, true), (world.Game._myClub, User.userRole, old.IsCustomClub()));
        Assert.Equal(("Heatherstow Albion", "Pump Lane", "4B2A7B", "FFFFFF", 17),
            (old._clubName, old._ground, old._color1, old._color2, User._clubBadge));
        Assert.Equal((league, 60_000, (sbyte)1), (old._currentLeague, old._fanbase, old._facilitiesLevel));
        Assert.InRange(before.Intersect(old._squadController._allPlayers).Count(), 0, 2); // free now, they may be found again
        Assert.InRange(old._squadController._allPlayers.Count, 10, 60);

        world.PlayUntil(DateManager.gameDate.AddDays(40));
        Assert.True(DataManager.TrySave(out _));
        world.Reload();
        var founded = world.Game._myClub!;
        Assert.Equal(("Heatherstow Albion", true, 17), (founded._clubName, founded.IsCustomClub(), founded.GetBadge()));

        CareerChoices.LeaveClub(fired: false);
        Assert.True(DataManager.TrySave(out _));
        world.Reload();
        founded = DataManager.GetClub(founded._clubID)!;
        Assert.Equal(("Heatherstow Albion", false, 17), (founded._clubName, founded.IsCustomClub(), founded.GetBadge()));
        founded._clubRating = 1;
        Assert.NotEqual(founded, ClubCreation.FindBase(Plan()));
    }

    [Fact]
    public void Its_first_staff_are_the_same_people_after_a_load()
    {
        Assert.True(ClubCreation.Run(Plan(Country.Mexico)));
        var before = ListStaff();
        Assert.True(DataManager.TrySave(out _));
        world.Reload();
        Assert.Equal(before, ListStaff());

        List<string> ListStaff() =>
            DataManager.Staffs.FindAll(x => x._currentClub == world.Game._myClub).ConvertAll(x => $"{x._position} {x._name}");
    }

    [Fact]
    public void Whoever_played_there_on_loan_goes_home()
    {
        var old = ClubCreation.FindBase(Plan())!;
        var owner = DataManager.Clubs.First(x => x != old && x._currentLeague == old._currentLeague);
        var player = owner._squadController._allPlayers[0];
        old._squadController.Loan(player, 100, canRecall: true, optionToBuy: false, monthExpires: 0);
        ClubCreation.Convert(old, Plan());
        Assert.Equal((owner, false, true),
            (player._currentClub, player.IsOnLoan(), owner._squadController._allPlayers.Contains(player)));
    }

    [Fact]
    public void It_has_the_fans_that_were_promised_and_money_for_what_it_may_spend()
    {
        var plan = Plan(Country.Argentina);
        var money = ClubCreation.FindBase(plan)!._financeController;
        foreach (var line in Enum.GetValues<LedgerLine>()) money[line] = new() { ThisWeek = 80_000, Season = 2_000_000 };
        Assert.True(ClubCreation.Run(plan));

        Assert.Equal(FoundingGift.Of(Country.Argentina).Fanbase, money._parentClub._fanbase);
        Assert.Equal((money.GetThreshold(), 0, 0), (money._balance, money.GetCurrentWeekPending(), money._lastYearsRevenue));
        Assert.InRange(money.GetRemainingTransferBudget(true), 1, money._balance);
    }

    [Fact]
    public void Who_would_buy_it_changes_nothing_before_he_has_paid()
    {
        var club = ClubCreation.FindBase(Plan())!;
        var (name, players, price) = (club._clubName, club._squadController._allPlayers.ToList(), club.GetTakoverCost());
        User.SpendCoins(User._coins);
        var interview = new JobInterview(club, InterviewType.PurchaseClub, -1, Plan());
        Assert.False(interview.Accept());
        interview.Decline();
        Assert.Equal((name, null), (club._clubName, world.Game._myClub));
        Assert.Equal(players, club._squadController._allPlayers);

        User.OverrideCoinBalance(price);
        Assert.True(new JobInterview(club, InterviewType.PurchaseClub, -1, Plan()).Accept());
        Assert.Equal(("Heatherstow Albion", PVXUser.UserRole.Chairman, true, 17),
            (world.Game._myClub!._clubName, User.userRole, club.IsCustomClub(), User._clubBadge));
    }

    [Theory]
    [InlineData("", "Pump Lane")]
    [InlineData(" \t\u200B", "Pump Lane")]
    [InlineData("Heatherstow", "\u0007")]
    public void Without_names_there_is_no_club(string clubName, string groundName)
    {
        var plan = Plan();
        (plan.clubName, plan.groundName) = (clubName, groundName);
        Assert.False(ClubCreation.Run(plan));
        Assert.Null(world.Game._myClub);
    }
}
