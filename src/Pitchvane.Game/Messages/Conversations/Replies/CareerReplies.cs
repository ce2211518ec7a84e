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
        new(EndSeasonContractDismiss) { Accept = (talk, _) => Dismiss(talk) },
        new(ContractDismissCompensation) { Accept = (talk, _) => LeaveDismissed(talk.param1) },
        new(EndSeasonExpireDismiss, EndSeasonExpireDismissRep, ContractOfferDeclineNoContract)
            { Accept = (_, _) => LeaveWithHeadline(NewsPaperHeadline.ContractExpired) },
        new(NewBoardWantsNewDirector) { Accept = (_, _) => LeaveNewOwners() },
        new(BoardSacksYou) { Accept = (_, _) => Leave(fired: true) },
        new(BoardTargetsResign) { Accept = (_, _) => Leave(fired: false), Decline = talk => Say(talk.Voice, BoardBudgetsSet, "BtnNo", "BtnYes") },
        new(ResignationRequestAccept)
        {
            Leads = talk => talk.Club1 is { } club ? new(Destination.Interview, Club: club, Value: talk.param2) : null,
            Accept = (_, _) => Leave(fired: false),
        },
        new(Kind.Restart) { Accept = (_, answer) => BeginAnew(keepReputation: answer == 1) },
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
        if (talk.param1 <= 0) return LeaveDismissed(coins: 0);
        Say(talk.GetMsgClub(), ContractDismissCompensation, param1: talk.param1);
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
        if (club is not null) Print(page, club._clubID);
        return outcome;
    }

    private static Outcome LeaveNewOwners()
    {
        Pay(NewOwnersThanks);
        return Leave(fired: true);
    }

    public static void Pay(int coins) => Talk.User.AddCoins(coins, PVXUser.CoinsEarnedMethod.InGame, storeBackup: true);

    private static Outcome BeginAnew(bool keepReputation) => Talk.User.SpendCoins(CareerChoices.GetRestartCost(keepReputation))
        ? Outcome.To(new Way(Destination.NewCareer, Value: keepReputation ? 1 : 0))
        : NotEnoughCoins;
}
