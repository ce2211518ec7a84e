using static Pitchvane.Game.DiaryEvent;
using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Tests.Diary;

/// <summary>The user's club plans its days: matches, what leads up to them, and what they do to the squad.</summary>
public sealed class DiaryTests : IDisposable
{
    private static readonly DateTime september = new(2023, 9, 1);

    private readonly TestWorld world = new();
    private readonly Club club = DataManager.Clubs[0];
    private readonly PVXUser user = new() { trainingIntensity = 1, U23OpponentClubID = -1 };

    public DiaryTests()
    {
        DataManager.CurrentUser = user;
        GameController.Create()._myClub = club;
        DateManager.SetDate(september);
    }

    public void Dispose() => world.Dispose();

    [Fact]
    public void Matches_are_led_up_to_and_recovered_from()
    {
        AddMatch(3);
        AddMatch(9);
        user.diary.InitialiseDiary();
        Assert.Equal((training, (int)TrainingIntensity.medium), Day(1));
        Assert.Equal((training, (int)TrainingIntensity.gamePrep), Day(2));
        Assert.Equal((match, 0), Day(3));
        Assert.Equal((recovery, -1), Day(4));
        Assert.Equal((training, (int)TrainingIntensity.high), Day(5));
        Assert.Equal((match, 1), Day(9));
        Assert.Equal(none, Day(11).Event); // nothing follows
    }

    [Fact]
    public void A_new_match_takes_the_place_of_a_paid_event_and_its_price_comes_back()
    {
        AddMatch(20);
        user.diary.InitialiseDiary();
        user.diary.thisMonthsDiary[11].SetEvent(teamNightOut, -1);
        var coins = user._coins;
        AddMatch(12);
        user.diary.UpdateForNewFixtures();
        Assert.Equal((match, 1), Day(12));
        Assert.Equal((recovery, -1), Day(13));
        Assert.Equal(1800, user._coins - coins);
    }

    [Fact]
    public void Only_days_that_a_new_match_touches_are_planned_anew()
    {
        AddMatch(12);
        user.diary.InitialiseDiary();
        foreach (var day in (int[])[5, 10]) user.diary.thisMonthsDiary[day - 1].SetEvent(training, (int)TrainingIntensity.dayOff);
        AddMatch(20, DataManager.Clubs[2]);
        user.diary.UpdateForNewFixtures();
        Assert.Equal((int)TrainingIntensity.dayOff, Day(10).Param);

        AddMatch(6);
        user.diary.UpdateForNewFixtures();
        Assert.Equal([TrainingIntensity.gamePrep, TrainingIntensity.dayOff], new[] { 5, 10 }.Select(x => (TrainingIntensity)Day(x).Param));
        Assert.Equal([match, recovery], new[] { 6, 7 }.Select(x => Day(x).Event));
    }

    [Fact]
    public void Harder_training_begins_on_the_next_monday()
    {
        AddMatch(12);
        user.diary.InitialiseDiary();
        user.TrainAsHardAs(0);
        Assert.Equal([TrainingIntensity.dayOff, TrainingIntensity.low], new[] { 3, 9 }.Select(x => (TrainingIntensity)Day(x).Param));
    }

    [Theory]
    [InlineData(2024, 30)]
    [InlineData(2025, 29)]
    public void The_first_week_back_is_planned_though_the_day_before_it_is_a_holiday(int year, int sunday)
    {
        var holiday = new DateTime(year, 6, sunday);
        AddMatch((holiday - september).Days + 7);
        DateManager.SetDate(holiday);
        user.diary.InitialiseDiary();
        user.diary.Advance(sunday, lastDayOfMonth: sunday == 30);
        var july = sunday == 30 ? user.diary.thisMonthsDiary : user.diary.nextMonthsDiary;
        Assert.NotEqual(DiarySession.none, july[0].todaysSessions[0]);
    }

    [Fact]
    public void On_a_day_off_nobody_does_what_was_planned_for_it()
    {
        user.diary.InitialiseDiary();
        var today = user.diary.GetScheduleForToday()!;
        (today.todaysSessions[0], today.playersInvolved[0]) = (DiarySession.highIntensity, [3]);
        user.diary.SetTodaysEvent(training, (int)TrainingIntensity.dayOff);
        Assert.Empty(today.Work);
        Assert.Equal((DiarySession.dayOff, null), (today.todaysSessions[0], today.playersInvolved[0]));
    }

    [Fact]
    public void A_long_event_reaches_into_the_next_month_but_not_over_its_matches()
    {
        List<DiaryEntry> august = [.. Enumerable.Range(0, 31).Select(_ => new DiaryEntry())], days = [new(), new(), new()];
        august[30].SetEvent(squadStaffLuxeryBreak, -1);
        days[0].SetEvent(match, 7);
        days[1].SetEvent(training, 3);
        days[2].SetEvent(training, 3);
        DiaryManager.RemoveTrainingDaysForScheduledEvents(august, days);
        Assert.Equal([(match, 7), (none, (int)squadStaffLuxeryBreak), (training, 3)], days.Select(x => (x.todaysEvent, x.eventParam)));
    }

    [Fact]
    public void A_month_of_work_keeps_the_squad_fit_and_teaches_tactics()
    {
        AddMatch(30);
        user.diary.InitialiseDiary();
        foreach (var player in club._squadController._allPlayers) player._fitness = 50;
        for (var date = september; date.Month == 9 && date.Day < 30; date = date.AddDays(1))
        {
            DateManager.SetDate(date);
            user.diary.Advance(date.Day, lastDayOfMonth: false);
        }
        Assert.InRange(club._squadController.GetSquadFitness(), 85, 100);
        var learnt = Enumerable.Range(9, 15).Select(x => user.diary.GetTaticalEffectivnessForEvent((DiarySession)x)).ToList();
        Assert.All(learnt, x => Assert.InRange(x, DiaryManager.minTacticalEffectiveness, DiaryManager.maxTacticalEffectiveness));
        Assert.Contains(learnt, x => x > 0.93f);
    }

    [Theory]
    [InlineData(79, false, 13.5f)]
    [InlineData(80, false, 1.4f)]
    [InlineData(79, true, 1.4f)]
    public void Who_is_tired_has_the_day_off_unless_the_user_has_chosen_who_trains(float fitness, bool isChosen, float gain)
    {
        var player = club._squadController._allPlayers[0];
        player._dob = september.AddYears(-25);
        (player._fitness, player._morale) = (fitness, 70);
        user.diary.InitialiseDiary();
        var today = user.diary.thisMonthsDiary[0];
        today.SetEvent(training, (int)TrainingIntensity.medium);
        today.todaysSessions[0] = DiarySession.counterAttacking;
        today.todaysSessions[1] = DiarySession.fiveaside;
        if (isChosen) today.playersInvolved[0] = today.playersInvolved[1] = [(short)player._pID];
        user.diary.Advance(1, lastDayOfMonth: false);
        Assert.Equal(gain, player._fitness - fitness, 0.5f);
    }

    [Fact]
    public void The_week_is_planned_on_Sunday_without_repeating_itself()
    {
        AddMatch(30);
        user.diary.InitialiseDiary();
        var sunday = new DateTime(2023, 9, 10);
        DateManager.SetDate(sunday);
        user.diary.PlanWeekAhead(sunday);
        var week = user.diary.thisMonthsDiary.GetRange(10, 7);
        Assert.All(week, x => Assert.NotEqual(DiarySession.none, x.todaysSessions[0]));
        for (var i = 1; i < week.Count; i++)
            Assert.DoesNotContain(week[i].todaysSessions.Intersect(week[i - 1].todaysSessions),
                x => x is not (DiarySession.none or DiarySession.dayOff));
    }

    [Theory]
    [InlineData(PVXUser.UserRole.Manager, TrainingFocus.Balanced, 1.02f, true)]
    [InlineData(PVXUser.UserRole.Manager, TrainingFocus.Balanced, 1.03f, false)]
    [InlineData(PVXUser.UserRole.Coach, TrainingFocus.Condition, 1.02f, false)]
    [InlineData(PVXUser.UserRole.Director, TrainingFocus.Condition, 1.02f, true)]
    [InlineData(PVXUser.UserRole.Chairman, TrainingFocus.Condition, 1.03f, false)]
    public void A_side_that_lacks_tactics_learns_them_unless_somebody_in_the_dugout_has_other_wishes(
        PVXUser.UserRole role, TrainingFocus wish, float knows, bool learns)
    {
        (user.userRole, user.TrainingFocus) = (role, (int)wish);
        user.diary.InitialiseDiary();
        var sunday = new DateTime(2023, 9, 10);
        DateManager.SetDate(sunday);
        HashSet<DiarySession> sessions = [];
        for (var i = 0; i < 20; i++)
        {
            user.diary.Teach(knows);
            foreach (var day in user.diary.thisMonthsDiary) day.SetEvent(training, (int)TrainingIntensity.medium);
            user.diary.PlanWeekAhead(sunday);
            sessions.UnionWith(user.diary.thisMonthsDiary.GetRange(10, 7).SelectMany(x => x.todaysSessions));
        }
        Assert.Equal(learns, !sessions.Contains(DiarySession.gym));
    }

    [Fact]
    public void Whoever_has_just_come_finds_every_day_of_training_planned()
    {
        AddMatch(20);
        DateManager.SetDate(september.AddDays(5));
        user.diary.InitialiseDiary();
        Assert.All(user.diary.thisMonthsDiary.GetRange(5, 5), x => Assert.True(x.Training == TrainingIntensity.dayOff || x.Work.Any()));
    }

    [Fact]
    public void Whoever_has_his_squad_work_on_set_pieces_gets_them()
    {
        AddMatch(30);
        (user.userRole, user.TrainingFocus) = (PVXUser.UserRole.Manager, (int)TrainingFocus.SetPlays);
        user.diary.InitialiseDiary();
        foreach (var day in user.diary.thisMonthsDiary) day.SetEvent(training, (int)TrainingIntensity.medium);
        HashSet<DiarySession> sessions = [];
        for (var i = 0; i < 20; i++)
        {
            user.diary.PlanWeekAhead(new DateTime(2023, 9, 10));
            sessions.UnionWith(user.diary.thisMonthsDiary.GetRange(10, 7).SelectMany(x => x.Work));
        }
        Assert.Superset(new HashSet<DiarySession> { DiarySession.attackingSetPlays, DiarySession.defendingSetPlays }, sessions);
    }

    /// <summary>Even when there are only two tactics left that it doesn't know yet.</summary>
    [Fact]
    public void A_side_that_works_on_its_tactics_works_every_day()
    {
        AddMatch(30);
        (user.userRole, user.TrainingFocus) = (PVXUser.UserRole.Manager, (int)TrainingFocus.Tactics);
        user.diary.InitialiseDiary();
        user.diary.Teach(1.1f);
        user.diary.attackingCrossesTE = user.diary.defendingCrossesTE = 1;
        foreach (var day in user.diary.thisMonthsDiary) day.SetEvent(training, (int)TrainingIntensity.medium);
        user.diary.PlanWeekAhead(new DateTime(2023, 9, 10));
        Assert.All(user.diary.thisMonthsDiary.GetRange(10, 7), x => Assert.NotEmpty(x.Work));
    }

    [Fact]
    public void The_coach_speaks_about_training_when_it_has_changed()
    {
        AddMatch(30);
        user.diary.InitialiseDiary();
        user.userRole = PVXUser.UserRole.Manager;
        for (var date = september; date.Month == 9 && date.Day < 30; date = date.AddDays(1))
        {
            DateManager.SetDate(date);
            if (date.Day == 15) user.trainingIntensity++;
            user.diary.Advance(date.Day, lastDayOfMonth: false);
        }
        TickerTapePanelType[] weekly = [TickerTapePanelType.CoachThemeRequest, TickerTapePanelType.CoachSessionPlanned];
        Assert.Equal(Enumerable.Repeat(weekly, 2).SelectMany(x => x),
            TickerTapeList.Messages.Select(x => x.panelType).Where(x => weekly.Contains(x)));
    }

    /// <summary>In July and early August the squad has its own themes, and he has told of those.</summary>
    [Fact]
    public void The_coach_asks_for_a_theme_once_it_is_the_users_to_choose()
    {
        AddMatch(30);
        DateManager.SetDate(new DateTime(2023, 7, 3));
        user.diary.InitialiseDiary();
        user.userRole = PVXUser.UserRole.Manager;
        for (var date = DateManager.gameDate; date < september; date = date.AddDays(1))
        {
            DateManager.SetDate(date);
            user.diary.Advance(date.Day, lastDayOfMonth: date.AddDays(1).Day == 1);
            Assert.Equal(date >= new DateTime(2023, 8, 12),
                TickerTapeList.Messages.Any(x => x.panelType == TickerTapePanelType.CoachThemeRequest));
        }
    }

    private (DiaryEvent Event, int Param) Day(int day) =>
        (user.diary.thisMonthsDiary[day - 1].todaysEvent, user.diary.thisMonthsDiary[day - 1].eventParam);

    private void AddMatch(int day, Club? host = null)
    {
        var fixture = new Fixture
        {
            _compID = club._currentLeague?._compID ?? "E_1",
            _fixtureType = FixtureType.League,
            _matchDate = september.AddDays(day - 1)
        };
        fixture.SetClubs(host ?? club, DataManager.Clubs[1]);
        FixtureManager.AddFixtures([fixture]);
    }
}
