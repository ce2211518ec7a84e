using static Pitchvane.Game.TalkButtons;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>What can be answered to the manager, and about his post, his tactics and his training.</summary>
internal static class ManagerButtons
{
    public static readonly (Rule Rule, Kind[] Kinds)[] Rules =
    [
        (_ => Plain("Nothing", Phrase.Plain("5%"), Phrase.Plain("10%")), [ManagerRequestsBonus]),
        (_ => [SuggestTactics, .. Plain("TM_ForcePlaystyle"), .. IsCloseSeason ? [] : Plain("TM_Performance", "TM_PoorDiscipline")], [TalkToManagerIntro]),
        (_ => Plain("TM_PraisePerformance", "TM_DemandImprovements"), [TalkToManagerPerformance]),
        (talk => [.. Plain(talk.param1 != 0 ? "TM_PraisePerformance" : "TM_DemandImprovements", "TM_PoorDiscipline"), SuggestTactics, .. Plain("Nothing")],
            [TalkToManagerMonthly]),
        (_ => Plain("PermanentManager", "InterimManager"), [PromoteAssistantManagerToManagerAllSeason]),
        (_ => MyClub is not { } club ? []
            : Staff.IsReal(club.GetStaffMember(StaffType.Manager)) ? Plain("Acceptresignation", "OfferImprovedContract")
            : Plain("Acceptresignation", "OfferManager", "OfferImprovedContract"), [AssistantResigns]),
        (_ => Plain("Defending", "Possession", "Attacking", "Finishing"), [ManagerFocusTraining]),
        (talk => [new("ButtonOkay", Points: StoreManager.GetPersuadeManagerChangeTacticsCost(talk.GetMsgStaff()))], [ManagerTacticsChangeAccept]),
        (_ => [new("Back"), PointsPerGame("1.5"), PointsPerGame("2"), PointsPerGame("2.5")], [SixGameTargetSet]),
        (_ => [new("Persuade", Points: StoreManager.GetStandardDirectorsActionCost())], [CoachTrainingAmend]),
    ];

    private static TalkButton SuggestTactics => new("Suggest Tactics", Needs: Destination.ForceTactics);

    /// <summary>No match has been played that one could talk about.</summary>
    private static bool IsCloseSeason => DateManager.gameDate is { Month: 6 or 7 } or { Month: 8, Day: < 16 };

    private static TalkButton PointsPerGame(string points) => new(Phrase.Plain(Utils.StringFormat(Texts.Get("AveragePtsPerGame"), points)),
        Points: StoreManager.GetStandardDirectorsActionCost());
}
