using static Pitchvane.Game.DiarySession;

namespace Pitchvane.Tests.Diary;

/// <summary>The user plans the sessions of a week, and the squad trains as he says.</summary>
public sealed class TrainingWeekTests : IDisposable
{
    private static readonly DateTime monday = new(2023, 9, 11);

    private readonly TestWorld world = new();
    private readonly Club club = DataManager.Clubs[0];
    private readonly PVXUser user = new() { trainingIntensity = 1, U23OpponentClubID = -1, userRole = PVXUser.UserRole.Manager };

    public TrainingWeekTests()
    {
        DataManager.CurrentUser = user;
        GameController.Create()._myClub = club;
        DateManager.SetDate(monday);
        var match = new Fixture { _compID = "E_1", _fixtureType = FixtureType.League, _matchDate = monday.AddDays(5) };
        match.SetClubs(club, DataManager.Clubs[1]);
        FixtureManager.HardReset();
        FixtureManager.AddFixtures([match]);
        user.diary.InitialiseDiary();
        user.diary.PlanWeekAhead(monday.AddDays(-1));
        foreach (var player in club._squadController._allPlayers) player._fitness = 90;
    }

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(0, 6)]
    [InlineData(5, 1)]
    [InlineData(6, 0)]
    public void The_week_ends_on_sunday(int today, int left)
    {
        DateManager.SetDate(monday.AddDays(today));
        Assert.Equal(left, new TrainingWeek().Days.Count);
    }

    [Fact]
    public void Nothing_counts_before_the_plan_is_set()
    {
        var tuesday = user.diary.GetDaysEvent(monday.AddDays(1))!;
        var week = new TrainingWeek();
        week.Days[0].SetTrainingDay();
        week.Days[0].ChangeSession(2, gym);
        week.Days[0].ChangePlayers(2, [7]);
        Assert.NotEqual(gym, tuesday.todaysSessions[2]);
        week.Submit();
        Assert.Equal([lowIntensity, medIntensity, gym], tuesday.todaysSessions);
        Assert.Equal([null, null, [7]], tuesday.playersInvolved);
    }

    [Fact]
    public void One_day_of_recovery_a_week_is_enough()
    {
        var (tuesday, wednesday) = (new TrainingWeek() is var week ? week.Days[0] : null!, week.Days[1]);
        week.Days[^1].CancelSessions(); // the day after the match
        wednesday.SetTrainingDay();
        Assert.Contains(recovery, DiaryManager.GetAllAvailableSessionsForTrainingDay(wednesday, 0));
        tuesday.ChangeSession(1, recovery);
        Assert.Equal((DiaryEvent.recovery, false), (tuesday.Event, wednesday.CanDoRecoveryDay));
        Assert.Equal([recovery, anaylsis, none], tuesday.Sessions);
        Assert.DoesNotContain(recovery, DiaryManager.GetAllAvailableSessionsForTrainingDay(wednesday, 0));
        tuesday.CancelSessions();
        Assert.True(tuesday.IsDayOff && wednesday.CanDoRecoveryDay);
    }

    [Fact]
    public void A_session_needs_players_and_comes_once_a_day()
    {
        var day = new TrainingWeek().Days[0];
        day.SetTrainingDay();
        var sessions = DiaryManager.GetAllAvailableSessionsForTrainingDay(day, 0);
        Assert.Contains(teamBonding, sessions);
        Assert.Contains(lowIntensity, sessions);
        Assert.DoesNotContain(medIntensity, sessions);
        club._squadController._allPlayers.RemoveRange(0, club._squadController._allPlayers.Count - 11);
        sessions = DiaryManager.GetAllAvailableSessionsForTrainingDay(day, 0);
        Assert.DoesNotContain(teamBonding, sessions);
        Assert.Contains(fiveaside, sessions);
    }

    [Theory]
    [InlineData(TrainingLevel.Low, TrainingLevel.Low, TrainingLevel.Low, 0, dayOff)]
    [InlineData(TrainingLevel.Low, TrainingLevel.Low, TrainingLevel.Low, 1, hydroTherapy)]
    [InlineData(TrainingLevel.Medium, TrainingLevel.Medium, TrainingLevel.Low, 3, lowIntensity, medIntensity)]
    [InlineData(TrainingLevel.High, TrainingLevel.VeryHigh, TrainingLevel.High, 4, highPress, highIntensity)]
    [InlineData(TrainingLevel.VeryHigh, TrainingLevel.VeryHigh, TrainingLevel.Low, 4, boxtoboxruns, highIntensity)]
    public void A_day_says_what_it_does_to_the_squad(
        TrainingLevel effort, TrainingLevel sharpness, TrainingLevel tactics, int face, params DiarySession[] sessions)
    {
        var effects = TrainingEffects.Of(sessions);
        Assert.Equal((effort, sharpness, tactics, face),
            (effects.Effort, effects.Sharpening, effects.Teaching, effects.GetMood(isWholeDay: true)));
    }

    [Fact]
    public void Whoever_is_left_out_stays_as_he_is()
    {
        var (one, other) = (club._squadController._allPlayers[0], club._squadController._allPlayers[1]);
        var week = new TrainingWeek();
        week.Days[0].SetTrainingDay();
        for (var slot = 0; slot < 2; slot++) week.Days[0].ChangePlayers(slot, [(short)one._pID]);
        week.Submit();
        foreach (var player in (Player[])[one, other]) (player._matchSharpness, player._morale) = (75, 70);
        DateManager.SetDate(monday.AddDays(1));
        user.diary.Advance(12, lastDayOfMonth: false);
        Assert.Equal(75, other._matchSharpness);
        Assert.True(one._matchSharpness > 75);
    }
}
