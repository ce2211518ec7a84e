namespace Pitchvane.Tests.Days;

/// <summary>What a press of "next day" does.</summary>
public sealed class DayTests
{
    [Fact]
    public void The_days_pass_until_the_users_match_and_go_on_after_it()
    {
        using var world = new CareerWorld("Holmesea", PVXUser.UserRole.Manager);
        var next = FixtureManager.GetNextFixtureForClub(world.Game._myClub)!;
        world.PlayUntil(next._matchDate.Date.AddDays(-1));
        Press(world);
        Press(world);
        Assert.Equal((next._matchDate.Date, true, next), (DateManager.gameDate, world.Game._matchDay, world.Game._todaysFixture));
        Assert.DoesNotContain(FixtureManager.GetFixturesForDate(next._matchDate), x => x is { _played: false, _homeTeam: not null } && x != next);
        world.PlayMatch();
        Press(world);
        Assert.True(DateManager.gameDate > next._matchDate.Date);
    }

    [Theory, InlineData(Mail.DecideNow, false), InlineData(Mail.WantsAttention, false), InlineData(Mail.Done, true), InlineData(3, true)]
    public void Mail_that_wants_the_user_keeps_the_days_from_passing(int action, bool passes)
    {
        using var world = new CareerWorld();
        MailManager.ClearMail();
        MailManager.AddMail(Mail.MailType.TransferWindowClosed, "", requiresAction: action);
        world.Game.Advance();
        Assert.Equal(passes, world.Game._advancing);
    }

    [Fact, Trait("Category", "Slow")]
    public void A_season_passes_without_an_error()
    {
        using var world = new CareerWorld("Holmesea", PVXUser.UserRole.Manager);
        List<string> errors = [];
        Log.Written += Note;
        world.PlayUntil(new DateTime(2024, 7, 2));
        Log.Written -= Note;
        Assert.Empty(errors);

        void Note(LogLevel level, string text)
        {
            if (level == LogLevel.Error) errors.Add(text);
        }
    }

    [Fact, Trait("Category", "Slow")]
    public void A_season_ends_and_the_next_is_drawn_up_once()
    {
        using var world = new CareerWorld();
        world.PlayUntil(new DateTime(2024, 5, 31));
        LongWork.Finish(world.Game.PlayDay());
        Assert.Equal(new DateTime(2024, 6, 7), DateManager.gameDate);
        Press(world);
        Assert.Equal(new DateTime(2024, 6, 8), DateManager.gameDate);
        var fixtures = FixtureManager.AllFixtures.ToList();
        Assert.All(fixtures, x => Assert.True(x._matchDate > DateManager.gameDate));
        var shown = DataManager.Players.ConvertAll(x => x._overall);
        DataManager.Players.ForEach(x => x.UpdateOverallRating());
        Assert.Equal(DataManager.Players.ConvertAll(x => x._overall), shown);
        DateManager.SetDate(new DateTime(2024, 6, 7));
        Press(world);
        Assert.Equal(new DateTime(2024, 6, 8), DateManager.gameDate);
        Assert.Equal(fixtures, FixtureManager.AllFixtures);
    }

    /// <summary>Frames, waits and interruptions change nothing of what happens.</summary>
    [Fact]
    public void A_window_changes_nothing() => CompareWithWindow(new DateTime(2023, 7, 3));

    [Fact, Trait("Category", "Slow")]
    public void A_window_changes_nothing_all_summer() => CompareWithWindow(new DateTime(2023, 8, 29));

    /// <summary>A rule that breaks must not leave the game locked.</summary>
    [Fact]
    public void A_day_that_breaks_off_can_be_tried_again()
    {
        using var world = new CareerWorld();
        DateManager.DateChanged += () => throw new InvalidOperationException("broken");
        Assert.Throws<InvalidOperationException>(() => Press(world));
        Assert.False(world.Game._advancing);
    }

    private static void CompareWithWindow(DateTime end) =>
        Assert.Equal(PlayAndSave(end, withWindow: false), PlayAndSave(end, withWindow: true));

    private static string PlayAndSave(DateTime end, bool withWindow)
    {
        using var world = new CareerWorld();
        using var host = withWindow ? new HeadlessHost() : null;
        DateManager.DateChanged += world.Game.HaltAdvance;
        while (DateManager.gameDate < end)
        {
            MailManager.ClearMail();
            if (!withWindow) Press(world);
            else for (world.Game.Advance(); world.Game._advancing;) host!.Tick();
        }
        Assert.Equal(end, DateManager.gameDate);
        DataManager.SaveGame();
        return Files.ReadText(DataManager.GlobalFilePath + "Seal.txt");
    }

    private static void Press(CareerWorld world)
    {
        MailManager.ClearMail();
        LongWork.Finish(world.Game.AdvancementProcess());
    }
}
