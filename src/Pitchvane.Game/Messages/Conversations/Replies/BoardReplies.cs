using static Pitchvane.Game.MoraleManager;
using static Pitchvane.Game.Replies;
using static Pitchvane.Game.StoreManager;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>The user talks to the board: about money, the manager and himself.</summary>
internal static class BoardReplies
{
    public static readonly Reply[] Rows =
    [
        new(TalkToBoardIntro)
        {
            Answers = _ =>
            [
                Ends("Budgets", () => Say(MyClub, TalkToBoardIncreaseFunds)),
                BoardTrust.BackManagerAvailable ? ForPoints("BackManager", GetStandardDirectorsActionCost(), BackManager) : null,
                BoardTrust.BacDirectorAvailable ? ForPoints("BackMe", GetBoardBackMeDPCost(), BackUser) : null,
                Ends("Dismiss"),
            ],
        },
        new(TalkToBoardIncreaseFunds)
            { Answers = _ => [Ends("IncreaseBudgets", () => Say(MyClub, TalkToBoardAvailableFundsQ1)), Ends("Dismiss")] },
        new(TalkToBoardAvailableFundsQ1)
        {
            Answers = _ =>
            [
                Ends("SquadDevelopment", () => Request(Mail.MailType.AllBudgetsIncreaseRequest, x => x.RequestAllBudgetsIncrease())),
                UpgradeRequest.CanUserHandleUpgrade(ConstructionType.seating)
                    ? Ends("IncreaseCapcity", () => Request(Mail.MailType.FundsIncreaseCapacity, x => x.RequestBudgetIncreaseForSeating()))
                    : null,
                Ends("RaiseWageCap", () => Request(Mail.MailType.WageCapRequestYes, x => x.RequestWageCapIncrease())),
                Ends("Dismiss"),
            ],
        },
        new(BackManagerBoard)
            { Accept = _ => MyClub is { } club ? ForPoints(GetBackManagerCost(club), BackManagerInCrisis) : Outcome.Settled },
    ];

    /// <summary>It leaves him in peace: what it has warned him of is forgotten.</summary>
    private static void BackManager()
    {
        Talk.User.userMessageData.TalkToBoardManagerBacked = true;
        Talk.User.userMessageData.ConfidenceInManagerQuestioned = 0;
        UpdateBoardConfidenceInManager(10);
        Say(MyClub, MTB_BackManager);
    }

    private static void BackUser()
    {
        Talk.User.userMessageData.TalkToBoardDirectorBacked = true;
        UpdateBoardConfidenceInYou(15);
        Say(MyClub, BoardBackMe);
    }

    private static void BackManagerInCrisis()
    {
        Talk.User.userMessageData.NumManagerBackings++;
        UpdateBoardConfidenceInManager(25);
        UpdateBoardConfidenceInYou(5);
    }

    /// <summary>While the last answer lies in the inbox, the board has nothing to add.</summary>
    private static void Request(Mail.MailType lastAnswer, Action<FinanceController> request)
    {
        if (MyClub is not { } club) return;
        var isAnswered = MailManager.DoesMailExist(lastAnswer);
        Kind reply = isAnswered ? TalkToBoardIncreaseFundsAlreadyAsked : TalkToBoardIncreaseFundsReply;
        Say(club, reply);
        if (!isAnswered) request(club._financeController);
    }
}
