using static Pitchvane.Game.Replies;
using static Pitchvane.Game.SquadController;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>What the user can take up with his own manager today, and what comes of it.</summary>
public static class ManagerDealings
{
    public const int MatchesJudged = 4;

    private const int weeksBetweenTalks = 2, weeksBetweenSuggestions = 6, matchesBeforeTarget = 6;
    private const int manyYellowCards = 5, doubtfulTrust = 25;

    /// <summary>From so many points in his last matches on he is praised.</summary>
    private const int pointsForPraise = MatchesJudged * 3 / 2;

    private static UserMessageData Story => Talk.User.userMessageData;

    private static Staff? Manager => StaffAt(StaffType.Manager);

    public static bool CanDemandImprovements => CanBeJudged && !IsDoingWell;

    public static bool CanPraise => CanBeJudged && IsDoingWell;

    public static bool IsDoingWell => RecentPoints >= pointsForPraise;

    /// <summary>Of the last matches; -1 before there were enough.</summary>
    public static int RecentPoints => MyClub?.GetPointsEarnedInLastXGames(MatchesJudged, leagueOnly: false) ?? -1;

    public static bool CanQuestionDiscipline =>
        IsDue(Story.ManagerQuestionDisciplineWeek) && LastCards is { Red: > 0 } or { Yellow: >= manyYellowCards };

    /// <summary>What the team was shown in its last match.</summary>
    public static (int Yellow, int Red) LastCards
    {
        get
        {
            if (MyClub is not { } club || FixtureManager.GetLastXFixturesForClub(club._clubID, 1).Count == 0) return default;
            var squad = club._squadController;
            var played = squad._lastStartingEleven.Concat(squad._lastStartingSubs)
                .Select(x => x._lastMatchStats).OfType<PlayerMatchStats>().ToList();
            return (played.Sum(x => x._yellowCards), played.Sum(x => x._redCards));
        }
    }

    public static bool CanSuggestTactics =>
        Story.WeekSuggestTacticsUsed is var last && (last == -1 || DateManager.GetWeek() >= last + weeksBetweenSuggestions);

    public static bool CanSetTarget => Story.MatchesRemainingForSetTarget == 0 && MyClub?._leagueInfo.played >= matchesBeforeTarget;

    public static bool CanBack =>
        !Story.VoteOfConfidenceInManagerThisSeason && Talk.User.userMoraleData.boardConfidenceInManager < doubtfulTrust;

    /// <summary>Unless the football is his business by contract. A caretaker has no philosophy.</summary>
    public static bool CanChangePhilosophy => Staff.IsReal(Manager) && Talk.User._managerHireConditions > PVXUser.ManagerControl.Philosophy;

    /// <summary>Where nothing is planned, nobody has to be given a day off.</summary>
    public static bool CanRestSquad => DateManager.gameDate is not ({ Month: 6 } or { Month: 5, Day: > 25 })
        && Talk.User.diary is var diary && diary.GetScheduleForToday() is { todaysEvent: not DiaryEvent.none }
        && diary.CanAddSquadDayOffToday(diary.thisMonthsDiary);

    /// <summary>How the team is picked as long as nothing changes.</summary>
    public static SelectionPreference PolicyInForce =>
        Story.OverrideSelectionPref is not SelectionPreference.None and var wish ? wish : OwnPolicy;

    private static SelectionPreference OwnPolicy => MyClub?.GetDefaultSelectionPrefence() ?? SelectionPreference.Default;

    private static bool CanBeJudged => IsDue(Story.ManagerDemandImprovementWeek) && RecentPoints >= 0;

    /// <summary>His own way costs nothing.</summary>
    public static int GetPriceOf(SelectionPreference policy) => policy == OwnPolicy ? 0 : StoreManager.GetStandardDirectorsActionCost();

    public static void Judge(bool praises)
    {
        Story.ManagerDemandImprovementWeek = DateManager.GetWeek();
        ManagerReplies.Judge(Manager, praises);
    }

    public static void QuestionDiscipline()
    {
        Story.ManagerQuestionDisciplineWeek = DateManager.GetWeek();
        Say(Manager, TalkToManagerDiscipline);
    }

    public static void SetTarget() => Say(Manager, SixGameTargetSet);

    /// <summary>The board stands by him in public, and the fans hold it against the user.</summary>
    public static void Back()
    {
        if (Manager is not { } manager) return;
        Story.VoteOfConfidenceInManagerThisSeason = true;
        Talk.User.userMoraleData.AdjustBoardConfidenceInManager(5);
        MoraleManager.AdjustSTaffMorale(manager, 10);
        Talk.User.userMoraleData.AdjustFansConfidenceInYou(-5);
        Say(manager, ManagerThanksSupport);
        Print(Newspaper.NewsPaperHeadline.VoteConfidence, manager);
    }

    public static void ChangePhilosophy() => StyleReplies.DemandOwnFootball(Manager);

    /// <summary>The more he wants to decide, the worse he takes it; the most stubborn does as he likes. False without the means.</summary>
    public static bool ChangeSelection(SelectionPreference policy)
    {
        var manager = Manager;
        if (manager is not null && policy == OwnPolicy)
        {
            Story.OverrideSelectionPref = SelectionPreference.None;
            return true;
        }
        if (manager?._personality == Staff.Controlling) return Answer(SelectionChangeNo, -15);
        if (!Talk.User.SpendDP(StoreManager.GetStandardDirectorsActionCost())) return false;
        Story.OverrideSelectionPref = policy;
        Talk.User.isRestForOneMatch = false;
        return manager?._personality switch
        {
            1 or 2 => Answer(SelectionChangeOkay, 0),
            >= Staff.Flexible and < Staff.Controlling => Answer(SelectionChangeNotHappy, -5),
            _ => true,
        };

        bool Answer(TickerTapeEntry.TickerTapePanelType words, float morale)
        {
            if (morale != 0) MoraleManager.AdjustStaffMoraleByPercentage(MyClub, StaffType.Manager, morale);
            Say(manager, words);
            return true;
        }
    }

    /// <summary>Nobody trains today. False when it cannot be paid.</summary>
    public static bool RestSquad()
    {
        if (MyClub is not { } club || !Talk.User.SpendDP(StoreManager.GetSquadDayOffCost())) return false;
        Talk.User.diary.SetTodaysEvent(DiaryEvent.training, (int)TrainingIntensity.dayOff);
        if (club._squadController.GetCaptain() is { } captain) Say(captain, SquadRested);
        return true;
    }

    /// <summary>0 stands for never.</summary>
    private static bool IsDue(int lastWeek) => lastWeek == 0 || DateManager.GetWeek() >= lastWeek + weeksBetweenTalks;
}
