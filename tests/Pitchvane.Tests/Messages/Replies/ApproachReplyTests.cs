using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Tests.Messages.Replies;

public sealed class ApproachReplyTests : ReplyWorld
{
    private static Player Stranger => Theirs._squadController._allPlayers[10];

    /// <summary>He listens now, and his agent thinks better of the user.</summary>
    [Fact]
    public void An_agent_is_won_over()
    {
        Answer(Talk(GenericWarningPlayer, 1, Stranger));
        var talk = TickerTapeList.Messages[0];
        Assert.Equal((AgentBribe, Utils.GetAgent(Stranger)), (talk.panelType, talk.agent));

        User._directorsPoints = 0;
        Assert.True(Answer(talk).IsRefused);
        Assert.False(User.HasPaidToApproachPlayerStaff(Stranger._pID));

        User._directorsPoints = 50;
        Assert.Equal(new Way(Destination.Approach, Stranger), Answer(talk).Way);
        Assert.True(User.HasPaidToApproachPlayerStaff(Stranger._pID) && User._directorsPoints < 50);
    }

    /// <summary>What is talked about next depends on where somebody works, and on the post that he was asked about.</summary>
    [Theory]
    [InlineData(true, false, Destination.Renewal, 0)]
    [InlineData(true, true, Destination.Renewal, 1)]
    [InlineData(false, false, Destination.Approach, (int)StaffType.HeadCoach)]
    public void A_staff_member_is_persuaded(bool isOurs, bool isNewPost, Destination room, int value)
    {
        var member = (isOurs ? Ours : Theirs).GetStaffMember(StaffType.GKCoach)!;
        Answer(Talk(ThanksPersuade, 1, new Persuasion(member, StaffType.HeadCoach, isNewPost)));
        Assert.Equal(new Way(room, Staff: member, Value: value), Answer(TickerTapeList.Messages[0]).Way);
    }

    /// <summary>Without the room in which the talks go on nobody is asked to pay for them.</summary>
    [Fact]
    public void Nobody_pays_for_talks_that_cannot_be_held()
    {
        var answers = new Conversation(Talk(AgentBribe, 1, Stranger), null, "").Answers;
        Assert.All(answers, x => Assert.Equal(Destination.Approach, x.LeadsTo));
    }

    [Fact]
    public void The_director_bids_for_the_user()
    {
        var player = Stranger;
        MailManager.AddMail(Mail.MailType.ContractOfferInterested, "his agent", player: player);
        Answer(Talk(DirectorBidMade, Ours, new DirectorsBid(player, new Bid(3_000_000, Wage: 12_000))));
        Assert.True(TransferMarket.IsPlayerBidOpen(player, out var state));
        Assert.Equal((3_000_000, PlayerBidState.wagesProposed), (TransferMarket.GetLastPlayerBidAmount(player), state));
        Assert.Equal(12_000, TransferMarket.s_activeOffers[player._pID].offers[0]._wageAmount);
        Assert.False(MailManager.DoesMailExist(Mail.MailType.ContractOfferInterested)); // it's too late to pull out
    }
}
