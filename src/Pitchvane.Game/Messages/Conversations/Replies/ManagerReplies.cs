using static Pitchvane.Game.Replies;
using static Pitchvane.Game.StaffType;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>Talks with the manager about his work, and what he is promised for it.</summary>
internal static class ManagerReplies
{
    /// <summary>By answer: his share of what a target reached pays, and what that does to the morale of everybody.</summary>
    private static readonly (float Bonus, float Morale)[] bonuses = [(0, -0.15f), (0.05f, 0.02f), (0.1f, 0.06f)];

    public static readonly Reply[] Rows =
    [
        new(ManagerNotHappyWithPerformance) { Does = _ => Say(StaffAt(Manager), TalkToManagerIntro) },
        new(TalkToManagerIntro) { Accept = AnswerIntro },
        new(TalkToManagerPerformance) { Accept = (talk, answer) => Settle(() => Judge(talk.Voice, praises: answer == 0)) },
        new(TalkToManagerMonthly) { Accept = AnswerMonthly },
        new(ManagerRequestsSupport) { Does = _ => MoraleManager.UpdateBoardConfidenceInManager(5) },
        new(ManagerRequestsBonus) { Accept = (_, answer) => Settle(() => PromiseBonus(answer)) },
        new(SixGameTargetSet) { Accept = (talk, answer) => answer == 0 ? Outcome.Settled : MatchTarget.Set(talk.Voice, answer - 1) },
    ];

    private static Outcome AnswerIntro(TickerTapeEntry talk, int answer) => answer switch
    {
        0 => SuggestTactics(talk),
        1 => Settle(() => StyleReplies.DemandOwnFootball(talk.GetMsgStaff())),
        2 => Settle(() => Say(talk.Voice, TalkToManagerPerformance)),
        _ => Settle(() => Say(talk.Voice, TalkToManagerDiscipline)),
    };

    private static Outcome AnswerMonthly(TickerTapeEntry talk, int answer) => answer switch
    {
        0 => Settle(() => Judge(talk.Voice, praises: talk.param1 != 0)),
        1 => Settle(() => Say(talk.Voice, TalkToManagerDiscipline)),
        2 => SuggestTactics(talk),
        _ => Settle(() => Say(talk.Voice, ManagerNothing)),
    };

    private static Outcome SuggestTactics(TickerTapeEntry talk) => Outcome.To(new Way(Destination.ForceTactics, Staff: talk.GetMsgStaff()));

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
        : league.GetLeagueTable().OrderByDescending(x => x._financeController._wageBudget).ThenByDescending(x => x.GetClubRating()).ToList().IndexOf(club) + 1;

    private static void PromiseBonus(int answer)
    {
        var (bonus, morale) = bonuses[answer];
        Talk.User.hittingTargetBonus = bonus;
        if (Talk.User.InBoardroom)
        {
            if (bonus > 0) Say(StaffAt(Manager), ManagerThanksSupport);
            else Say(StaffAt(Manager), ManagerNotHappyNoBonus, delay: 0);
        }
        MoraleManager.UpdateMoraleAfterBonusRequest(morale);
    }
}
