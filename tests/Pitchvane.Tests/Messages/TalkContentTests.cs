using Pitchvane.Tests.Messages.Replies;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Tests.Messages;

public sealed class TalkContentTests : ReplyWorld
{
    /// <summary>The numbers of a conversation stand where they have stood in every save; some kinds have an order of their own.</summary>
    private static (Kind Kind, int[] Numbers, ITalkContent Content, Func<TickerTapeEntry, object?> Of)[] Talks =>
    [
        (PhysioPlayerReturn, [Striker._pID], Striker, x => x.AboutPlayer),
        (CoinRewardSup, [900], new Amount(900), x => new Amount(Amount.Of(x))),
        (PlayerBehaviour1, [Striker._pID, -30], new Misconduct(Striker, -30), Misconduct.Of),
        (ManagerUnhappyWithSale, [Striker._pID, 2], new PlayerMove(Striker, Theirs), PlayerMove.Of),
        (DirectorBidMade, [Striker._pID, 900, 7], new DirectorsBid(Striker, new Bid(900, Wage: 7)), DirectorsBid.Of),
        (ThanksPersuade, [Coach._staffID, 5, 1], new Persuasion(Coach, (StaffType)5, IsNewPost: true), Persuasion.Of),
        (GenericWarningStaff, [Coach._staffID, 1], new Persuasion(Coach, IsNewPost: true), Persuasion.Of),
        (AgentBribe, [-1, Coach._staffID, 1], new Persuasion(Coach, IsNewPost: true), Persuasion.Of),
        (DirectorPlayerNeedsPersuading, [-1, Coach._staffID, 5], new Persuasion(Coach, (StaffType)5), Persuasion.Of),
        (AssistantManPromoteOfferYes, [2, 900, 1], new AssistantsAnswer(HasResigned: true, Years: 2, Wage: 900), AssistantsAnswer.Of),
        (AssistantManPromoteNo, [1], new AssistantsAnswer(HasResigned: true), AssistantsAnswer.Of),
        (ContractOfferBest, [30, -1, 2], new ContractReview(30, TierChange: -1, Years: 2), ContractReview.Of),
        (BoardOfferChooseAnyClub, [30, 1, 4], new ContractReview(30, TierChange: 1, Badge: 4), ContractReview.Of),
        (CashInjConfirm, [50, 900, 1], new CashInjection(50, Money: 900, IsInvestors: true), CashInjection.Of),
        (AssetSellOff, [900, 4], new AssetSale(900, ConstructionType.academy), AssetSale.Of),
        (ManagerTacticsChangeAccept, [0b00010_000_100_000_001, 3], new TacticsWish((FormationID)3, Mentality.Cautious, Defending: null,
            (ShootingTactic)2, FinalThird: null, (ExploitTactic)1), TacticsWish.Of),
        (AssistantExplainsDefeats, [3, 0x63_60_00, 0x46_41_04], new Defeats(3, new(Weakness.Preparation, 96, 99),
            new Shortfall(Weakness.Quality, 65, 70)), Defeats.Of),
    ];

    private static Staff Coach => At(StaffType.HeadCoach);

    [Fact]
    public void Nobody_wants_the_place_of_a_man_who_is_banned_anyway()
    {
        var talk = Talk(PLIambetter, Ours, Striker);
        Assert.NotNull(talk.GetMessage());
        Striker._banDuration = 1;
        Assert.Null(talk.GetMessage());
    }

    [Fact]
    public void Conversations_of_every_save_mean_what_they_meant()
    {
        foreach (var (kind, numbers, content, of) in Talks)
        {
            var values = string.Concat(Enumerable.Range(0, 3).Select(x => $",\"param{x + 1}\":{(x < numbers.Length ? numbers[x] : -1)}"));
            Assert.Equal(content, of(Json.Read<TickerTapeEntry>($"{{\"panelType\":{(int)kind}{values}}}")!));
            Assert.Contains(values, Json.Write(Talk(kind, Ours, content)));
        }
    }
}
