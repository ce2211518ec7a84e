using static Pitchvane.Game.Replies;
using static Pitchvane.Game.StaffType;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>Talks with the manager about his work, and what he is promised for it.</summary>
internal static class ManagerReplies
{
    public static readonly Reply[] Rows =
    [
        new(ManagerNotHappyWithPerformance) { Does = _ => Say(StaffAt(Manager), TalkToManagerIntro) },
        new(TalkToManagerIntro)
        {
            Answers = talk =>
            [
                SuggestsTactics(talk),
                Ends("TM_ForcePlaystyle", () => StyleReplies.DemandOwnFootball(talk.GetMsgStaff())),
                IsCloseSeason ? null : Ends("TM_Performance", () => Say(talk.Voice, TalkToManagerPerformance)),
                IsCloseSeason ? null : QuestionsDiscipline(talk),
            ],
        },
        new(TalkToManagerPerformance) { Answers = talk => [Praises(talk), DemandsImprovements(talk)] },
        new(TalkToManagerMonthly)
        {
            Answers = talk =>
            [
                MonthsVerdict.Of(talk) ? Praises(talk) : DemandsImprovements(talk),
                QuestionsDiscipline(talk),
                SuggestsTactics(talk),
                Ends("Nothing", () => Say(talk.Voice, ManagerNothing)),
            ],
        },
        new(ManagerRequestsSupport) { Does = _ => MoraleManager.UpdateBoardConfidenceInManager(5) },
        new(ManagerRequestsBonus)
        {
            Answers = _ =>
            [
                Ends("Nothing", () => PromiseBonus(0, morale: -0.15f)),
                OffersBonus(5, morale: 0.02f),
                OffersBonus(10, morale: 0.06f),
            ],
        },
        new(SixGameTargetSet) { Answers = talk => [Ends("Back"), SetsTarget(talk, 1.5f), SetsTarget(talk, 2), SetsTarget(talk, 2.5f)] },
    ];

    /// <summary>No match has been played that one could talk about.</summary>
    private static bool IsCloseSeason => DateManager.gameDate is { Month: 6 or 7 } or { Month: 8, Day: < 16 };

    private static Answer SuggestsTactics(TickerTapeEntry talk) =>
        Leads("Suggest Tactics", new Way(Destination.ForceTactics, Staff: talk.GetMsgStaff()));

    private static Answer QuestionsDiscipline(TickerTapeEntry talk) =>
        Ends("TM_PoorDiscipline", () => Say(talk.Voice, TalkToManagerDiscipline));

    private static Answer Praises(TickerTapeEntry talk) =>
        Ends("TM_PraisePerformance", () => Judge(talk.Voice, praises: true));

    private static Answer DemandsImprovements(TickerTapeEntry talk) =>
        Ends("TM_DemandImprovements", () => Judge(talk.Voice, praises: false));

    private static Answer SetsTarget(TickerTapeEntry talk, float pointsAGame)
    {
        var caption = Phrase.Plain(Texts.Get("AveragePtsPerGame", Locale.Decimal(pointsAGame, "0.#")));
        return ForPoints(caption, StoreManager.GetStandardDirectorsActionCost(), () => MatchTarget.Set(talk.Voice, pointsAGame));
    }

    /// <summary>He takes it to heart only once a season.</summary>
    public static void Judge(Voice manager, bool praises)
    {
        if (MyClub is not { } club) return;
        var story = Talk.User.userMessageData;
        var (answer, change) = praises ? AnswerToPraise(club) : AnswerToDemand(club);
        Say(manager, answer);
        ref var heard = ref praises ? ref story.ManagerPerfomancePraised : ref story.ManagerImprovementDemanded;
        if (!heard) MoraleManager.AdjustStaffMoraleByPercentage(club, Manager, change);
        heard = true;
    }

    private static (Kind Answer, int Change) AnswerToPraise(Club club) =>
        IsBehind(club) ? (TalkToManagerPraisePerformanceBelow, 10) : (TalkToManagerPraisePerformanceAbove, 5);

    /// <summary>With the wages of a better team he cannot complain.</summary>
    private static (Kind Answer, int Change) AnswerToDemand(Club club) => !IsBehind(club) ? (TalkToManagerPraiseDemandImprovementsAbove, -5)
        : club._expectedRank >= GetRankByWages(club) ? (TalkToManagerPraiseDemandImprovementsBelowWageHigher, 10)
        : (TalkToManagerPraiseDemandImprovementsBelowWageLower, -10);

    private static bool IsBehind(Club club) => club.GetExpectedFinishLowerBound() < club._leagueRank;

    /// <summary>1 is the club that pays most; 0 stands for a club without a league.</summary>
    private static int GetRankByWages(Club club) => club._currentLeague is not { } league ? 0
        : league.GetLeagueTable().OrderByDescending(x => x._financeController._wageBudget).ThenByDescending(x => x.GetClubRating())
            .ToList().IndexOf(club) + 1;

    private static Answer OffersBonus(int perCent, float morale) =>
        Ends(Phrase.Plain(Locale.PerCent(perCent)), () => PromiseBonus(perCent / 100f, morale)) with
        {
            Note = Phrase.Plain(Money(MyClub?._financeController.GetShareOfYearsWages(perCent / 100f) ?? 0)),
        };

    /// <param name="bonus">His share of what a target reached pays.</param>
    /// <param name="morale">What that does to everybody's.</param>
    private static void PromiseBonus(float bonus, float morale)
    {
        Talk.User.hittingTargetBonus = bonus;
        if (Talk.User.InBoardroom)
        {
            if (bonus > 0) Say(StaffAt(Manager), ManagerThanksSupport);
            else Say(StaffAt(Manager), ManagerNotHappyNoBonus, delay: 0);
        }
        MoraleManager.UpdateMoraleAfterBonusRequest(morale);
    }
}
