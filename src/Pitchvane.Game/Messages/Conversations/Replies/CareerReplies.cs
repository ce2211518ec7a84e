using static Pitchvane.Game.Newspaper;
using static Pitchvane.Game.Replies;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>The user's own job: he resigns, is sent away, or begins anew.</summary>
internal static class CareerReplies
{
    private const int NewOwnersThanks = 15_000;

    public static readonly Reply[] Rows =
    [
        new(EndSeasonContractDismiss) { Accept = Dismiss },
        new(ContractDismissCompensation) { Accept = talk => LeaveDismissed(Amount.Of(talk)) },
        new(EndSeasonExpireDismiss, EndSeasonExpireDismissRep, ContractOfferDeclineNoContract)
            { Accept = _ => LeaveWithHeadline(NewsPaperHeadline.ContractExpired) },
        new(NewBoardWantsNewDirector) { Accept = _ => LeaveNewOwners() },
        new(BoardSacksYou) { Accept = _ => Leave(fired: true) },
        new(BoardTargetsResign)
            { Accept = _ => Leave(fired: false), Decline = talk => Say(talk.Voice, BoardBudgetsSet, "BtnNo", "BtnYes") },
        new(ResignationRequestAccept)
        {
            Answers = talk =>
            [
                NextJob.Of(talk) is var (club, years) ? Leads(talk.Yes, new Way(Destination.Interview, Club: club, Value: years))
                    : new(talk.Yes, () => Leave(fired: false)),
            ],
        },
        new(Kind.Restart)
        {
            Answers = _ =>
                [BeginsAnew("FullRestartTitle", keepsReputation: false), BeginsAnew("SoftRestartTitle", keepsReputation: true)],
        },
    ];

    /// <summary>Wherever he sits, it is not his office any more.</summary>
    public static Outcome Leave(bool fired)
    {
        CareerChoices.LeaveClub(fired);
        return Outcome.To(Destination.Home);
    }

    /// <summary>What the contract still owes him is told before he goes.</summary>
    private static Outcome Dismiss(TickerTapeEntry talk)
    {
        if (Amount.Of(talk) is not (> 0 and var coins)) return LeaveDismissed(coins: 0);
        Say(talk.GetMsgClub(), ContractDismissCompensation, carries: new Amount(coins));
        return Outcome.Settled;
    }

    private static Outcome LeaveDismissed(int coins)
    {
        if (MyClub is not null && coins > 0) Pay(coins);
        JobManager.UpdateJobs();
        return LeaveWithHeadline(NewsPaperHeadline.ContactDismissed);
    }

    /// <summary>Whoever leaves takes no news of his club along, so the papers write of it afterwards.</summary>
    public static Outcome LeaveWithHeadline(NewsPaperHeadline page)
    {
        var club = Talk.User.InBoardroom ? MyClub : null;
        var outcome = Leave(fired: true);
        if (club is not null) Print(page, club);
        return outcome;
    }

    private static Outcome LeaveNewOwners()
    {
        Pay(NewOwnersThanks);
        return Leave(fired: true);
    }

    public static void Pay(int coins) => Talk.User.AddCoins(coins, PVXUser.CoinsEarnedMethod.InGame, storeBackup: true);

    private static Answer BeginsAnew(Phrase caption, bool keepsReputation)
    {
        var price = CareerChoices.GetRestartCost(keepsReputation);
        var way = new Way(Destination.NewCareer, Value: keepsReputation ? 1 : 0);
        return new(caption, () => Talk.User.SpendCoins(price) ? Outcome.To(way) : NotEnoughCoins) { Coins = price };
    }
}
