namespace Pitchvane.Tests.Market;

public class ContractInvitationTests : MarketWorld
{
    private static Player Mine => Ours._squadController._allPlayers[3];

    public static TheoryData<string, Action> Objections => new()
    {
        { "", () => { } },
        { "NoTransactions", () => DateManager.SetDate(new DateTime(2025, 6, 5)) },
        { "BoardBlocksOffers", () => User.userMessageData.DaysOverTransferBudget = 1 },
        { "ThanksForInterestClientNotInterested", () => Mine._morale = 10 },
        { "ThanksForInterestClientLeaveEndOfDeal", () => Mine.SetContract(new DateTime(2022, 7, 1), new DateTime(2024, 8, 1)) },
        { "ThanksForInterestFewYearsLeft", () => Mine.SetContract(new DateTime(2022, 7, 1), new DateTime(2028, 6, 30)) },
    };

    [Theory]
    [MemberData(nameof(Objections))]
    public void Somebody_says_why_there_is_nothing_to_talk_about(string reason, Action arrange)
    {
        Mine.SetContract(new DateTime(2022, 7, 1), new DateTime(2025, 6, 30));
        arrange();
        TickerTapeList.ClearAllMessages();
        Assert.Equal(reason.Length == 0, ContractInvitation.IsAccepted(Mine));
        Assert.Equal(reason.Length == 0 ? [] : [Texts.Get(reason)], TickerTapeList.Messages.Select(x => x.stringParam));
    }

    public static TheoryData<string, Action<Player>> Refusals => new()
    {
        { "", _ => { } },
        { "NoMoreOffersToday", _ => User.userMessageData.TransferOffersMadeToday = 3 },
        { "AgentBusy", x => Utils.DropAgentConfidenceOnAwfulBid(x._preferredPlaystyle) },
        { "OfferForPlayerPending", x => TransferMarket.PlayerWagesProposed(x, rejectedOutright: false) },
        { "NoInterestInJoiningClubOfYourSize", x => x._overall = 99 },
        { "NoWayBackToClub", x => x._lastClubID = Ours._clubID },
        { "NotAcceptingOffersForPlayerNow", x =>
            {
                TransferMarket.PlayerWagesProposed(x, rejectedOutright: true);
                TransferMarket.StopPlayerTransferBidsThisWindow(x);
            }
        },
    };

    [Theory]
    [MemberData(nameof(Refusals))]
    public void A_free_agent_listens_unless_something_stands_in_the_way(string reason, Action<Player> arrange)
    {
        Utils.ResetAllAgentsConfidenceInYou();
        Ours._squadController._allPlayers.RemoveRange(0, 8);
        var free = Squads.SquadWorld.AddPlayer(null, PlayingPosition.CF, rating: 55);
        Assert.True(PlayerApproach.CanOfferContract(free));
        arrange(free);
        TickerTapeList.ClearAllMessages();
        Assert.Equal(reason.Length == 0, PlayerApproach.IsWelcome(free));
        Assert.Equal(reason.Length == 0 ? [] : [Texts.Get(reason)], TickerTapeList.Messages.Select(x => x.stringParam));
    }

    [Theory, InlineData(30, false), InlineData(31, true)]
    public void Nobody_is_told_to_come_back_when_the_window_has_shut(int day, bool isWelcome)
    {
        Utils.ResetAllAgentsConfidenceInYou();
        Ours._squadController._allPlayers.RemoveRange(0, 8);
        var player = Seller._squadController._allPlayers.First(
            x => x.GetApproachResponsForRole(Ours) == Player.ClubApproachResponse.Interested);
        DateManager.SetDate(new DateTime(2024, 8, day));
        TransferMarket.PlayerTransferBidMade(player, 500_000, accepted: true, newBid: true);
        User.userMessageData.TransferOffersMadeToday = 3;
        Assert.Equal(isWelcome, PlayerApproach.IsWelcome(player));
    }
}
