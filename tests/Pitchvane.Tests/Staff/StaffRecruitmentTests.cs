using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Tests;

public sealed class StaffRecruitmentTests : IDisposable
{
    private readonly StaffWorld world = new();
    private readonly Club ours = StaffWorld.AddClub(1), theirs = StaffWorld.AddClub(2);
    private readonly Staff manager;

    public StaffRecruitmentTests()
    {
        manager = StaffWorld.AddStaff(StaffType.Manager, ours, 72);
        Utils.ResetAllAgentsConfidenceInYou();
    }

    private static PVXUser User => DataManager.CurrentUser!;

    public void Dispose() => world.Dispose();

    public static TheoryData<string, Action<Club, Staff>> Objections => new()
    {
        { "", (_, _) => { } },
        { "BoardBlocksOffers", (_, x) =>
            {
                x.SetClub(DataManager.Clubs[1]);
                (User.userMessageData.DaysOverTransferBudget, x._position) = (1, StaffType.U23Manager);
            }
        },
        { "NoRolesAvailable", (club, _) =>
            {
                for (var i = 0; i < (int)StaffType.Max; i++)
                    club._staffController._allStaff[i] ??= StaffWorld.AddStaff((StaffType)i);
            }
        },
        { "ManagerNoHire", (_, x) => x.SetRating(55, StaffType.HeadCoach) },
        { "", (club, x) =>
            {
                x.SetRating(55, StaffType.HeadCoach);
                club.GetStaffMember(StaffType.Manager)!._staffID = Staff.YourselfID;
            }
        },
        { "NoMoreOffersCanBeMadeToday", (_, _) => User.userMessageData.TransferOffersMadeToday = 3 },
        { "AgentBusy", (_, x) => Utils.DropAgentConfidenceOnAwfulBid(x._preferredPlaystyle) },
    };

    [Theory]
    [MemberData(nameof(Objections))]
    public void A_free_coach_listens_unless_somebody_objects(string reason, Action<Club, Staff> arrange)
    {
        var coach = StaffWorld.AddStaff(StaffType.HeadCoach, rating: 68);
        StaffWorld.Start(ours);
        for (var i = 1; i < (int)StaffType.Max; i++)
            if (ours._staffController._allStaff[i] is { IsCaretaker: true }) ours._staffController._allStaff[i] = null;
        arrange(ours, coach);
        TickerTapeList.ClearAllMessages();
        Assert.Equal(reason.Length == 0, StaffRecruitment.IsWelcome(coach));
        Assert.Equal(reason.Length == 0 ? [] : [Texts.Get(reason)], TickerTapeList.Messages.Select(x => x.stringParam));
    }

    [Fact]
    public void His_club_names_a_price_and_once_it_is_paid_he_listens()
    {
        var coach = StaffWorld.AddStaff(StaffType.HeadCoach, theirs, 68, years: 1);
        StaffWorld.Start(ours);
        theirs._financeController._financialHealth = 6;
        TickerTapeList.ClearAllMessages();
        Assert.True(StaffRecruitment.IsWelcome(coach) && !StaffRecruitment.IsFreeToTalk(coach));
        new CompensationBid(coach, ours).Submit();
        Assert.True(StaffRecruitment.IsWelcome(coach) && StaffRecruitment.IsFreeToTalk(coach));
        StaffTransferMarket.PlayerWagesProposed(coach, rejectedOutright: false, StaffType.HeadCoach);
        Assert.False(StaffRecruitment.IsWelcome(coach));
    }

    /// <summary>However long he is still bound: whoever pays sits down with him at once.</summary>
    [Fact]
    public void Who_wants_to_retire_can_be_talked_into_another_contract()
    {
        var coach = StaffWorld.AddStaff(StaffType.HeadCoach, ours, years: 3);
        StaffWorld.Start(ours);
        coach._retiring = true;
        TickerTapeList.ClearAllMessages();
        Assert.False(ContractInvitation.IsAccepted(coach));
        Assert.Equal(GenericWarningStaff, Assert.Single(TickerTapeList.Messages).panelType);
        AgentTerms.AcceptContractOffer(coach, 1_000, 2, -1, StaffType.HeadCoach);
        Assert.Equal(Utils.ContractStatus.UnderContract, coach.GetContractStatus());
    }

    [Fact]
    public void Nobody_is_paid_to_hear_of_posts_that_are_all_beneath_him()
    {
        StaffWorld.Start(ours);
        manager.morale = 10;
        TickerTapeList.ClearAllMessages();
        Assert.True(ContractInvitation.IsOpenToNewPost(manager));
        Assert.Empty(TickerTapeList.Messages);
        Assert.All(StaffRecruitment.GetPostsFor(manager), x => Assert.False(ContractInvitation.WouldTake(manager, x.Post)));
    }

    /// <summary>Only the under-23s need somebody, and a poor club has none.</summary>
    [Theory, InlineData(PVXUser.UserRole.Director, false), InlineData(PVXUser.UserRole.Chairman, true)]
    public void Nobody_is_bought_out_for_a_post_that_the_club_cant_pay(PVXUser.UserRole role, bool isWelcome)
    {
        var coach = StaffWorld.AddStaff(StaffType.U23Manager, theirs, 68, years: 1);
        StaffWorld.Start(ours);
        foreach (var post in coach.GetPotentialRolesForStaff()!.Except([StaffType.U23Manager]))
            ours._staffController._allStaff[(int)post] = manager;
        (User.userRole, ours._financeController._financialHealth, theirs._financeController._financialHealth) = (role, 4, 6);
        User.AddPaidToApproachPlayerStaff(coach._staffID);
        Assert.NotEqual(Staff.ClubApproachResponse.NotInterested, coach.GetApproachResponsForRole(ours, StaffType.U23Manager));
        Assert.Equal(isWelcome, StaffRecruitment.IsWelcome(coach));
    }

    [Fact]
    public void Who_has_worked_here_before_does_not_ask_for_a_bigger_club()
    {
        var coach = StaffWorld.AddStaff(StaffType.HeadCoach, rating: 68);
        coach._lastClub = ours._clubID;
        StaffWorld.Start(ours);
        TickerTapeList.ClearAllMessages();
        Assert.False(StaffRecruitment.IsInterested(coach, StaffType.HeadCoach));
        Assert.Equal(Texts.Get("NoWayBackToClub"), Assert.Single(TickerTapeList.Messages).stringParam);
    }

    /// <summary>The better he is for the club, and the more will he has, the more he demands.</summary>
    [Theory]
    [InlineData(60, 1, 0)]
    [InlineData(70, 3, 2)]
    [InlineData(70, 5, 4)]
    [InlineData(78, 5, 6)]
    public void A_manager_names_his_conditions(int rating, sbyte personality, int conditions)
    {
        var candidate = StaffWorld.AddStaff(StaffType.Manager, rating: rating);
        (candidate._attribute1, candidate._attribute2, candidate._attribute3, candidate._attribute4, candidate._attribute5) =
            (rating, rating, rating, rating, rating);
        candidate._personality = personality;
        StaffWorld.Start(ours);
        User.AddPaidToApproachPlayerStaff(candidate._staffID);
        TickerTapeList.ClearAllMessages();
        Assert.False(StaffRecruitment.IsInterested(candidate, StaffType.Manager));
        var talk = Assert.Single(TickerTapeList.Messages);
        Assert.Equal(conditions == 0 ? ManagerIntInterested : ManagerIntSummary, talk.panelType);
        Assert.Equal(conditions, talk.GetMessage()!.Count(x => x == '•'));
    }

    [Fact]
    public void Only_free_posts_of_his_trade_are_offered()
    {
        var assistant = StaffWorld.AddStaff(StaffType.AssistantManager1, ours);
        var scout = StaffWorld.AddStaff(StaffType.HeadScout);
        var stranger = StaffWorld.AddStaff(StaffType.AssistantManager1);
        StaffWorld.AddStaff(StaffType.AcademyManager, ours);
        StaffWorld.Start(ours);
        Assert.Equal([StaffType.HeadCoach, StaffType.U23Manager], Posts(assistant));
        Assert.Equal([StaffType.AssistantManager1, StaffType.HeadCoach, StaffType.U23Manager], Posts(stranger));
        Assert.Equal([StaffType.HeadScout, StaffType.OverseasScout, StaffType.YouthScout], Posts(scout));
        Assert.NotNull(StaffRecruitment.GetQuickTerms(scout));
        Assert.Null(StaffRecruitment.GetQuickTerms(stranger));

        static IEnumerable<StaffType> Posts(Staff member) => StaffRecruitment.GetPostsFor(member).Select(x => x.Post);
    }

    [Theory]
    [InlineData(1, 1, SelectionChangeOkay)]
    [InlineData(4, 1, SelectionChangeNotHappy)]
    [InlineData(5, 0, SelectionChangeNo)]
    public void How_a_manager_takes_orders_depends_on_his_will(sbyte personality, int price, Kind answer)
    {
        StaffWorld.Start(ours);
        manager._personality = personality;
        User._directorsPoints = 5;
        TickerTapeList.ClearAllMessages();
        var wish = SquadController.SelectionPreference.RaiseSharpness;
        Assert.True(ManagerDealings.ChangeSelection(wish));
        Assert.Equal((answer, 5 - price), (Assert.Single(TickerTapeList.Messages).panelType, User._directorsPoints));
        Assert.Equal(price == 1, ManagerDealings.PolicyInForce == wish);
        Assert.True(ManagerDealings.ChangeSelection(SquadController.SelectionPreference.Default));
        Assert.Equal((SquadController.SelectionPreference.Default, 5 - price), (ManagerDealings.PolicyInForce, User._directorsPoints));
    }
}
