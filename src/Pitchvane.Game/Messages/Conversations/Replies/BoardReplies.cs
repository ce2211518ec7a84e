using static Pitchvane.Game.MoraleManager;
using static Pitchvane.Game.Replies;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>The user talks to the board: about money, the manager and himself.</summary>
internal static class BoardReplies
{
    public static readonly Reply[] Rows =
    [
        new(TalkToBoardIntro) { Accept = (_, answer) => MyClub is { } club ? AnswerIntro(club, answer) : Outcome.Settled },
        new(TalkToBoardIncreaseFunds) { Accept = (_, answer) => Settle(() => AskForFunds(answer)) },
        new(TalkToBoardAvailableFundsQ1) { Accept = (_, answer) => Settle(() => NamePurpose(answer)) },
        new(BackManagerBoard) { Accept = (_, _) => MyClub is { } club ? BackManagerInCrisis(club) : Outcome.Settled },
    ];

    /// <summary>Behind the budgets come those whom the board can be asked to stand by, as far as it is in doubt about them.</summary>
    private static Outcome AnswerIntro(Club club, int answer) => (answer, BoardTrust.BackManagerAvailable, BoardTrust.BacDirectorAvailable) switch
    {
        (0, _, _) => Settle(() => Say(club, TalkToBoardIncreaseFunds)),
        (1, true, _) => BackManager(club),
        (1, false, true) or (2, true, true) => BackUser(club),
        _ => Outcome.Settled,
    };

    private static Outcome BackManager(Club club) => ForPoints(StoreManager.GetStandardDirectorsActionCost(), () =>
    {
        Talk.User.userMessageData.TalkToBoardManagerBacked = true;
        UpdateBoardConfidenceInManager(10);
        Say(club, MTB_BackManager);
        return Outcome.Settled;
    });

    private static Outcome BackUser(Club club) => ForPoints(StoreManager.GetBoardBackMeDPCost(), () =>
    {
        Talk.User.userMessageData.TalkToBoardDirectorBacked = true;
        UpdateBoardConfidenceInYou(15);
        Say(club, BoardBackMe);
        return Outcome.Settled;
    });

    private static Outcome BackManagerInCrisis(Club club) => ForPoints(StoreManager.GetBackManagerCost(club), () =>
    {
        Talk.User.userMessageData.NumManagerBackings++;
        UpdateBoardConfidenceInManager(25);
        UpdateBoardConfidenceInYou(5);
        return Outcome.Settled;
    });

    private static void AskForFunds(int answer)
    {
        if (answer == 0) Say(MyClub, TalkToBoardAvailableFundsQ1);
    }

    private static void NamePurpose(int answer)
    {
        if (MyClub?._financeController is not { } money) return;
        if (answer == 0) Request(Mail.MailType.AllBudgetsIncreaseRequest, money.RequestAllBudgetsIncrease);
        else if (answer == 1) Request(Mail.MailType.FundsIncreaseCapacity, money.RequestBudgetIncreaseForSeating);
    }

    /// <summary>While the last answer lies in the inbox, the board has nothing to add.</summary>
    private static void Request(Mail.MailType lastAnswer, Action request)
    {
        var isAnswered = MailManager.DoesMailExist(lastAnswer);
        Kind reply = isAnswered ? TalkToBoardIncreaseFundsAlreadyAsked : TalkToBoardIncreaseFundsReply;
        Say(MyClub, reply);
        if (!isAnswered) request();
    }
}
