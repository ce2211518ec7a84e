namespace Pitchvane.Lab;

/// <summary>Somebody who plans his club's days with an eye on the squad, and with no more than a player's own means.</summary>
internal sealed class DayPlanner
{
    private const int intense = 0, balanced = 1, sessionsADay = 2, tired = 80, sad = 85, rested = 100;
    private const float mostIntensity = 2, joy = 0.05f;

    private int monthPlanned;
    private DateTime weekPlanned;

    public void PlanDay()
    {
        var today = DateManager.gameDate;
        if (!DataManager.CurrentUser!.InBoardroom) PlanTraining(today);
        if (today.Month == monthPlanned || today is not ({ Month: 6, Day: > 15 } or { Month: not 6, Day: > 23 })) return;
        monthPlanned = today.Month;
        PlanMonth();
    }

    /// <summary>Everybody trains as hard as it goes, tired or not, and nobody learns to defend.</summary>
    public static void Overwork(Club club)
    {
        var user = DataManager.CurrentUser!;
        (user.trainingIntensity, user.TrainingFocus) = (intense, (int)TrainingFocus.Attacking);
        List<short> everybody = [.. club._squadController._allPlayers.Select(x => (short)x._pID)];
        var week = new TrainingWeek();
        foreach (var day in week.Days.Where(x => x.HasSessions))
            for (var slot = 0; slot < sessionsADay; slot++) day.ChangePlayers(slot, everybody);
        week.Submit();
    }

    private void PlanTraining(DateTime today)
    {
        DataManager.CurrentUser!.trainingIntensity = balanced;
        var monday = today.AddDays(-(((int)today.DayOfWeek + 6) % 7));
        if (monday != weekPlanned) PlanWeek();
        weekPlanned = monday;
        RestTomorrow();
    }

    /// <summary>Before the season the squad goes to a camp; in its course whatever it lacks most.</summary>
    private static void PlanMonth()
    {
        if (GameController.Instance?._myClub is not { _squadController: var squad }) return;
        var plan = MonthPlan.OfNextMonth();
        var wish = plan.Start.Month == 7 ? DiaryEvent.trainingCamp
            : squad.GetSquadMorale() < sad ? DiaryEvent.teamNightOut
            : squad.GetSquadFitness() < tired ? DiaryEvent.squadRecoveryResort : DiaryEvent.none;
        var day = plan.Days.FindLastIndex(x => plan.GetOffers(plan.Start.AddDays(plan.Days.IndexOf(x))).Contains(wish));
        if (day >= 0) plan.SetEvent(plan.Start.AddDays(day), wish);
        if (!DataManager.CurrentUser!.CanAfford(plan.CoinCost)) plan.ClearAll();
        plan.Confirm();
    }

    /// <summary>
    /// The side works on all that it knows least, best on something that it likes. Ways to play that aren't its own it leaves to others.
    /// </summary>
    private static void PlanWeek()
    {
        var (diary, week) = (DataManager.CurrentUser!.diary, new TrainingWeek());
        var style = (PlayStyle?)GameController.Instance?._myClub?.GetStaffMember(StaffType.Manager)?._preferredPlaystyle;
        HashSet<DiarySession> planned = [];
        foreach (var day in week.Days.Where(x => x.HasSessions))
            for (var slot = 0; slot < sessionsADay; slot++)
            {
                var lessons = DiaryManager.GetAllAvailableSessionsForTrainingDay(day, slot)
                    .Where(x => !planned.Contains(x) && (x < DiarySession.passingPossession || x == TacticTraining.Of(style)))
                    .Select(x => (Session: x, Effect: DiaryManager.GetSessionEffect(x)))
                    .Where(x => x.Effect is { Tactical: > 0.03f, Intensity: <= mostIntensity }).ToList();
                if (lessons.Count == 0) continue;
                var best = lessons.MinBy(x => diary.GetTaticalEffectivnessForEvent(x.Session) - joy * x.Effect.Morale).Session;
                day.ChangeSession(slot, best);
                planned.Add(best);
            }
        week.Submit();
    }

    /// <summary>When most of those who play are tired, nobody works.</summary>
    public static void RestTomorrow()
    {
        if (GameController.Instance?._myClub is not { _squadController: var squad }
            || new TrainingWeek() is not { Days: [{ HasSessions: true } tomorrow, ..] } week) return;
        if (squad.GetFirstStringPlayers().Where(x => !x.IsInjured()).Select(x => x.Condition)
            .DefaultIfEmpty(rested).Average() >= tired) return;
        if (tomorrow.CanDoRecoveryDay) tomorrow.SetRecoveryDay();
        else tomorrow.CancelSessions();
        week.Submit();
    }
}
