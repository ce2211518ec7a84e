using static Pitchvane.Game.DiarySession;

namespace Pitchvane.Game;

/// <summary>Every Sunday the sessions of the coming week are chosen: fitting its focus, and not the same every day.</summary>
public sealed partial class DiaryManager
{
    private const float minIntensityForHighIntensitySession = 4;
    private const int firstWeekOfChoice = 7;

    // What a day of each intensity can hold.
    private static readonly DiarySession[]
        lowIntensitySessions =
        [
            tacticalMeeting, attackingSetPlays, defendingSetPlays, shootingFinishing, lowIntensity, teamBonding, gym, hydroTherapy,
            fiveaside, passingDrills, headTennis,
        ],
        medIntensitySessions =
        [
            shootingFinishing, lowIntensity, teamBonding, defendingTheBox, attackingCrosses, attackingWideAreas, attackingCentrally,
            passingPossession, counterAttacking, longPassing, playingForwardEarly, defendingCrosses, defendingWideAreas, defendingCentrally,
            medIntensity, gym, hydroTherapy, fiveaside, passingDrills,
        ],
        highIntensitySessions =
        [
            teamBonding, medIntensity, highPress, highIntensity, gym, hydroTherapy, InternalGame, boxtoboxruns, fiveaside, headTennis,
            passingPossession, counterAttacking, longPassing, playingForwardEarly,
        ],
        matchPrepSessions =
        [
            tacticalMeeting, attackingSetPlays, defendingSetPlays, attackingCrosses, attackingWideAreas, attackingCentrally,
            defendingCrosses, defendingWideAreas, defendingCentrally, defendingTheBox, highPress, InternalGame, passingDrills,
        ];

    /// <summary>What the user can choose, rest first and the hardest last.</summary>
    private static readonly DiarySession[] userTrainingSessions =
    [
        none, recovery, dayOff, hydroTherapy, tacticalMeeting, attackingSetPlays, attackingCrosses, attackingWideAreas, attackingCentrally,
        shootingFinishing, defendingSetPlays, defendingCrosses, defendingWideAreas, defendingCentrally, highPress, defendingTheBox,
        passingPossession, counterAttacking, longPassing, playingForwardEarly, lowIntensity, teamBonding, headTennis, passingDrills, gym,
        medIntensity, fiveaside, InternalGame, boxtoboxruns, highIntensity,
    ];

    // What the sessions are about.
    private static readonly DiarySession[]
        attackingSessions = [attackingCrosses, attackingWideAreas, attackingCentrally, shootingFinishing],
        setPlaySessions = [attackingSetPlays, defendingSetPlays],
        finishingSessions = [attackingCrosses, shootingFinishing],
        defendingSessions = [defendingCrosses, defendingWideAreas, defendingCentrally, highPress, defendingTheBox],
        playstyleSessions = [passingPossession, counterAttacking, longPassing, playingForwardEarly],
        possessionSessions =
        [
            attackingWideAreas, attackingCentrally, passingPossession, fiveaside, passingDrills, InternalGame, lowIntensity, medIntensity,
        ],
        generalSessions =
        [
            tacticalMeeting, lowIntensity, teamBonding, medIntensity, highIntensity, gym, hydroTherapy, fiveaside,
            InternalGame, passingDrills, boxtoboxruns, headTennis,
        ];

    /// <summary>On a Sunday, for the seven days from tomorrow.</summary>
    public void PlanWeekAhead(DateTime currentDay)
    {
        var monday = currentDay.AddDays(1);
        if (monday.DayOfWeek != DayOfWeek.Monday)
        {
            Log.Error("Week planning called on wrong day");
            return;
        }
        List<DiaryEntry> week = [];
        for (var date = monday; date < monday.AddDays(7); date = date.AddDays(1))
        {
            var days = date.Month == monday.Month ? thisMonthsDiary : nextMonthsDiary;
            if (date.Day <= days.Count) week.Add(days[date.Day - 1]);
        }
        if (week.Count < 7) return; // a user who has never had a club
        PlanWeekAhead(week);
        if (IsTrainingAvailable(currentDay)) AnnounceWeek(currentDay);
    }

    /// <summary>Whoever has just come, or has other ideas, doesn't wait for Sunday.</summary>
    /// <param name="keepsSessions">Only days for which nothing is planned get any.</param>
    public void PlanThisWeek(bool keepsSessions = false)
    {
        if (GetScheduleForToday() is { } day)
            PlanWeekAhead([day, .. GetScheduleForRestOfThisWeek(DateManager.gameDate)], keepsSessions);
    }

    /// <summary>What enough players can do at that time of the day, and don't do at another.</summary>
    public static List<DiarySession> GetAllAvailableSessionsForTrainingDay(TrainingPlannerDay day, int slot) =>
        [.. userTrainingSessions.Where(x => GetPlayersEligableActivity(x, true).Count is > 0 and var players
            && players >= GetPlayersNeededForSession(x)
            && (x != recovery || day.CanDoRecoveryDay) && (x == none || !day.Sessions.Where((_, i) => i != slot).Contains(x)))];

    private void PlanWeekAhead(List<DiaryEntry> week, bool keepsSessions = false)
    {
        var focus = GetTrainingFocusForGameWeek(GetWeekOfSeason(DateManager.gameDate));
        for (var i = 0; i < week.Count; i++)
        {
            var day = week[i];
            if (keepsSessions && day.Work.Any()) continue;
            DiarySession[]? sessions = day switch
            {
                { todaysEvent: DiaryEvent.recovery } => [recovery, anaylsis],
                { Training: null } => [],
                { Training: TrainingIntensity.dayOff } => [dayOff],
                { Training: (> TrainingIntensity.dayOff and <= TrainingIntensity.high) and var intensity } =>
                    ChooseSessions(focus, intensity, GetRecentSessions(week, i)),
                _ => null,
            };
            if (sessions is null) continue;
            Array.Clear(day.todaysSessions);
            sessions.CopyTo(day.todaysSessions, 0);
        }
    }

    /// <summary>
    /// The first weeks of a season have their own. After that the side learns its tactics until it knows them, unless a user in the
    /// dugout has chosen something else.
    /// </summary>
    private TrainingFocus GetTrainingFocusForGameWeek(int weekNumber) => weekNumber switch
    {
        1 => TrainingFocus.Morale,
        < 5 => TrainingFocus.Balanced,
        < firstWeekOfChoice => TrainingFocus.Tactics,
        _ when LacksTactics && DataManager.CurrentUser is { InBoardroom: true } or { TrainingFocus: (int)TrainingFocus.Balanced } =>
            TrainingFocus.Tactics,
        _ => (TrainingFocus)(DataManager.CurrentUser?.TrainingFocus ?? 0),
    };

    private static int GetWeekOfSeason(DateTime date) =>
        (date - new DateTime(DateManager.GetEndOfSeasonDate().Year - 1, 7, 1)).Days / 7 + 1;

    private static HashSet<DiarySession> GetRecentSessions(List<DiaryEntry> week, int day)
    {
        HashSet<DiarySession> recent = [];
        for (var i = Math.Max(day - 2, 0); i < day; i++) recent.UnionWith(week[i].todaysSessions);
        return recent;
    }

    private DiarySession[] ChooseSessions(TrainingFocus focus, TrainingIntensity intensity, HashSet<DiarySession> recent)
    {
        var isHard = intensity is TrainingIntensity.medium or TrainingIntensity.high;
        var catalogue = intensity switch
        {
            TrainingIntensity.gamePrep => matchPrepSessions,
            TrainingIntensity.low => lowIntensitySessions,
            TrainingIntensity.medium => medIntensitySessions,
            _ => highIntensitySessions,
        };
        if (isHard && focus == TrainingFocus.SetPlays) catalogue = [.. catalogue, .. setPlaySessions]; // else there were none
        var useful = catalogue.Where(x => !HasExceededTaticalEffectivnessForEvent(x)
            && (!isHard || DoesSessionFitTrainingFocus(x, focus))).ToList();
        if (isHard && useful.Count == 0) useful = [.. catalogue.Where(generalSessions.Contains)]; // all that fits is known
        var pool = useful.FindAll(x => !recent.Contains(x));
        if (isHard && pool.Count == 0) pool = useful;

        var load = 0f;
        switch (intensity)
        {
            case TrainingIntensity.gamePrep: return [Draw(_ => true), Draw(x => x <= 3)];
            case TrainingIntensity.low: return [Draw(x => x < 1), Draw(x => x <= 2)];
            case TrainingIntensity.medium: return [Draw(x => x is >= 0 and <= 1.5f), Draw(x => x is >= 1.5f and <= 4)];
        }
        DiarySession first = Draw(_ => true), second = Draw(_ => true);
        if (load >= minIntensityForHighIntensitySession) return [first, second];
        var third = Draw(x => x >= minIntensityForHighIntensitySession);
        return [first, second, third == none ? Draw(_ => true) : third];

        // A session that brings the day's load to where it may be.
        DiarySession Draw(Predicate<float> suits)
        {
            var suitable = pool.FindAll(x => suits(load + GetSessionEffect(x).Intensity));
            if (suitable.Count == 0) return none;
            var session = suitable[Rng.Next(0, suitable.Count)];
            pool.Remove(session);
            load += GetSessionEffect(session).Intensity;
            return session;
        }
    }

    private static bool DoesSessionFitTrainingFocus(DiarySession session, TrainingFocus focus)
    {
        var isGeneral = generalSessions.Contains(session);
        var isStyle = playstyleSessions.Contains(session);
        return focus switch
        {
            TrainingFocus.Defending => !attackingSessions.Contains(session) && !finishingSessions.Contains(session)
                && !setPlaySessions.Contains(session),
            TrainingFocus.Possession => possessionSessions.Contains(session),
            TrainingFocus.Attacking => !defendingSessions.Contains(session) && !setPlaySessions.Contains(session),
            TrainingFocus.Finishing => isGeneral || finishingSessions.Contains(session),
            TrainingFocus.Tactics => !isGeneral && (!isStyle || SuitsOurStyle(session)),
            TrainingFocus.SetPlays => isGeneral || setPlaySessions.Contains(session),
            TrainingFocus.Morale => GetSessionEffect(session).Morale >= 0,
            TrainingFocus.Condition => isStyle ? SuitsOurStyle(session) : isGeneral,
            _ => !isStyle || SuitsOurStyle(session),
        };
    }

    /// <summary>Whether the manager or the head coach likes to play that way.</summary>
    private static bool SuitsOurStyle(DiarySession session)
    {
        if (MyClub?.GetStaffMember(StaffType.Manager) is not { } manager) return true;
        var style = session switch
        {
            passingPossession => PlayStyle.Possession,
            playingForwardEarly => PlayStyle.Direct,
            longPassing => PlayStyle.LongBall,
            _ => PlayStyle.Counter,
        };
        return manager.GetPreferredPlaystyle(false) == (int)style
            || MyClub?.GetStaffMember(StaffType.HeadCoach)?.GetPreferredPlaystyle(true) == (int)style;
    }

    private static void AnnounceWeek(DateTime today)
    {
        if (MyClub is not { } club || DataManager.CurrentUser is not { InBoardroom: false } user) return;
        if (today.Month == 5 && FixtureManager.GetFixturesForClubFromDate(club._clubID, today, played: false).Count == 0) return;
        if (club.GetStaffMember(StaffType.HeadCoach) is not { } coach || !HasNewPlan(coach, user)) return;
        user.userMessageData.LastTalkOfTraining = PlanOf(coach, user);
        PanelManager.ShowTickerTapeMessage(coach, TickerTapeEntry.TickerTapePanelType.CoachSessionPlanned, "ButtonOkay", "Training", 1);
    }

    /// <summary>As long as the squad trains as it did, its coach has nothing to say about it.</summary>
    private static bool HasNewPlan(Staff coach, PVXUser user) => user.userMessageData.LastTalkOfTraining != PlanOf(coach, user);

    private static (int Coach, int Intensity, int Focus) PlanOf(Staff coach, PVXUser user) =>
        (coach._staffID, user.trainingIntensity, user.TrainingFocus);
}
