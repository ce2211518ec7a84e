using static Pitchvane.Game.TalkButtons;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>What can be answered to the board, to agents, and to the game itself.</summary>
internal static class BoardButtons
{
    public static readonly (Rule Rule, Kind[] Kinds)[] Rules =
    [
        (_ => [.. Enumerable.Range(1, 4).Select(x => new TalkButton(Phrase.Plain(Utils.GetPlayingStyleString(x))))],
            [BoardSetPhilosophy, BoardSetPhilosophyForCustom]),
        (_ => AskBoard(), [TalkToBoardIntro]),
        (_ => Plain("IncreaseBudgets", "Dismiss"), [TalkToBoardIncreaseFunds]),
        (_ => Plain("SquadDevelopment", "IncreaseCapcity", "Dismiss"), [TalkToBoardAvailableFundsQ1]),
        (_ => Plain("NotEnoughBudget", "TargetsUnrealistic"), [BoardTargetNotHappy]),
        (_ => Plain("AgreeToNewTarget", "AgreeToOldTarget", "Resign"), [BoardTargetNotHappyTargets2]),
        (ChooseTarget, [AdvisorTargets]),
        (talk => [new(talk.advanceBtnText, Coins: Utils.GetAgentCost(talk.agent))],
            [AgentAdviceClubToGoodNoAgent, AgentAdviceSackingWithoutAgent, AgentAdviceResignWithoutAgent]),
        (_ => Plain("Preferredcountry", "Anycountry"), [AgentCountryRequest]),
        (_ => Plain("HigherRatedJobs", "LowerRatedJobs"), [AgentJobSearchIntro]),
        (_ => Plain("RateButton", "RateRemind", "RateDontAskAgain"), [RateApp]),
        (_ => Plain("Facebook", "Twitter", "Forums"), [CommunityJoin]),
        (talk => [new(talk.advanceBtnText, IsFinal: true)], [DeleteDataMsg]),
        (_ =>
        [
            new("FullRestartTitle", Coins: StoreManager.GetHardRestartCoinCost()), new("SoftRestartTitle", Coins: StoreManager.GetSoftRestartCoinCost()),
        ], [Kind.Restart]),
    ];

    /// <summary>Whoever the board has begun to doubt can ask it to stand by him, the manager first.</summary>
    private static TalkButton[] AskBoard()
    {
        List<TalkButton> buttons = [new("Budgets")];
        if (BoardTrust.BackManagerAvailable) buttons.Add(new("BackManager", Points: StoreManager.GetStandardDirectorsActionCost()));
        if (BoardTrust.BacDirectorAvailable) buttons.Add(new("BackMe", Points: StoreManager.GetBoardBackMeDPCost()));
        return [.. buttons, new("Dismiss")];
    }

    private static TalkButton[] ChooseTarget(TickerTapeEntry talk)
    {
        if (talk.GetMsgClub() is not { } club) return [];
        var (tier, country) = (club.GetTier(false), club._countryID);
        return [.. Club.GetExpectedFinishOptions(club._expectedRank, country, tier)
            .Select(x => new TalkButton(Phrase.Plain(Utils.GetExpectedFinishAsString(Club.GetExpectedFinish(x, tier, country), country))))];
    }
}
