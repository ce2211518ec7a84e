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
        var day = FixtureManager.GetFixturesForDate(next._matchDate).FindAll(x => x is { _homeTeam: not null, _awayTeam: not null });
        Assert.DoesNotContain(day, x => x._played); // nobody knows yet how the others got on
        world.Game.PlayMyMatch();
        Assert.DoesNotContain(day, x => !x._played);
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

    [Fact]
    public void Whoever_finds_his_first_club_late_does_not_train_it_as_hard_as_before_the_season()
    {
        using var world = new CareerWorld();
        DateManager.SetDate(new DateTime(2023, 7, 3));
        LongWork.Finish(world.Game.PlayDay());
        Assert.Equal((null, 1), (world.Game._myClub, DataManager.CurrentUser!.trainingIntensity));
    }

    [Fact]
    public void What_a_season_leaves_in_the_post_can_still_be_read_when_the_days_stop()
    {
        using var world = new CareerWorld("Holmesea");
        DateManager.SetDate(new DateTime(2024, 5, 31));
        world.Game._myClub!._financeController._netGateIncome = 90_000_000;
        LongWork.Finish(world.Game.EndOfSeason());
        Assert.Equal(new DateTime(2024, 6, 7), DateManager.gameDate);
        Assert.Contains(MailManager.GetMail(false), x => x._mailType == Mail.MailType.AnnualTaxPaid);
    }

    /// <summary>Nobody signs anything on the days between two seasons.</summary>
    [Fact]
    public void The_last_call_for_new_contracts_comes_when_they_can_be_signed()
    {
        using var world = new CareerWorld("Holmesea");
        DateManager.SetDate(new DateTime(2024, 5, 31));
        LongWork.Finish(world.Game.EndOfSeason());
        while (!MailManager.DoesMailExist(Mail.MailType.BoardContractsExpiring) && DateManager.gameDate.Day < 28)
            LongWork.Finish(world.Game.PlayDay());
        Assert.True(MailManager.DoesMailExist(Mail.MailType.BoardContractsExpiring));
        Assert.False(DateManager.IsOutOfSeason());
    }

    /// <summary>He names his wishes in July; whoever came later has asked for nobody.</summary>
    [Theory, InlineData(220, true), InlineData(62, false)]
    public void A_manager_leaves_in_winter_only_over_help_that_he_asked_for(int daysHere, bool leaves)
    {
        using var world = new CareerWorld("Holmesea");
        DateManager.SetDate(new DateTime(2024, 2, 1));
        var club = world.Game._myClub!;
        var manager = club.GetStaffMember(StaffType.Manager)!;
        manager.SetContract(DateManager.gameDate.AddDays(-daysHere), new DateTime(2026, 6, 30));
        manager.SetRating(99, StaffType.Manager);
        (manager._personality, club._leagueRank, club._expectedRank) = (5, 20, 1);
        TickerTapeList.ClearAllMessages();
        world.Game.CheckManagersThoughtsOnWinterWindow();
        Assert.Equal(leaves, TickerTapeList.Messages.Any(
            x => x.panelType == TickerTapeEntry.TickerTapePanelType.ManagerQuitsNoInvestmentAndBehindTarget));
    }

    [Fact, Trait("Category", "Slow")]
    public void A_season_passes_without_an_error()
    {
        using var world = new CareerWorld("Holmesea", PVXUser.UserRole.Manager);
        world.PlayUntil(new DateTime(2024, 7, 2));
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

    /// <summary>His own board wants to talk to him first.</summary>
    [Theory, Trait("Category", "Slow"), InlineData(null, 8), InlineData("Holmesea", 7)]
    public void Whoever_is_out_of_work_finds_all_clubs_in_their_new_divisions(string? club, int day)
    {
        using var world = new CareerWorld(club);
        world.PlayUntil(new DateTime(2024, 5, 31));
        Press(world);
        Assert.Equal(new DateTime(2024, 6, day), DateManager.gameDate);
    }

    /// <summary>The market gets on faster in a window's first week, and not at all on its eve.</summary>
    [Fact]
    public void A_scout_is_back_on_the_day_that_he_named()
    {
        using var world = new CareerWorld("Holmesea");
        world.PlayUntil(new DateTime(2023, 6, 28));
        var club = world.Game._myClub!;
        var brief = new SearchBrief(club.GetStaffMember(StaffType.HeadScout)!, club);
        var day = brief.Return;
        Assert.True(brief.Send());
        world.PlayUntil(day.AddDays(-1));
        Assert.NotNull(TransferMarket.headScoutSearch);
        world.PlayUntil(day);
        Assert.Null(TransferMarket.headScoutSearch);
    }

    /// <summary>Frames, waits and interruptions change nothing of what happens.</summary>
    [Fact]
    public void A_window_changes_nothing() => CompareWithWindow(new DateTime(2023, 7, 3));

    [Fact, Trait("Category", "Slow")]
    public void A_window_changes_nothing_all_summer() => CompareWithWindow(new DateTime(2023, 8, 29));

    [Fact]
    public void What_breaks_is_left_out_and_told_once()
    {
        using var world = new CareerWorld("Holmesea");
        var (broken, whole) = (TestWorld.Find("Seaholme"), TestWorld.Find("Garstow"));
        broken._squadController._allPlayers.Add(null!);
        DateManager.SetDate(new DateTime(2023, 6, 16));
        DateManager.DateChanged += () => throw new InvalidOperationException("as it must");
        List<string> errors = [];
        Log.Written += Note;
        var before = whole._financeController._balance;
        foreach (var isTold in (bool[])[true, false])
        {
            TickerTapeList.ClearAllMessages();
            LongWork.Finish(world.Game.PlayDay());
            Assert.Equal(isTold, TickerTapeList.IsTickerTapePending(TickerTapeEntry.TickerTapePanelType.GenericWarning));
        }
        Log.Written -= Note;
        Assert.Equal(new DateTime(2023, 6, 18), DateManager.gameDate);
        Assert.NotEqual(before, whole._financeController._balance);
        Assert.Contains(errors, x => x.Contains("clubs' week for Seaholme"));

        void Note(LogLevel level, string text) => errors.Add(text);
    }

    /// <summary>Squads rest in the morning before a match: whoever is tired after that stays tired.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void A_day_that_waited_for_a_match_goes_on_where_it_was(bool isReloaded)
    {
        using var world = new CareerWorld("Holmesea", PVXUser.UserRole.Manager);
        var club = world.Game._myClub!;
        var (day, rivals) = FixtureManager.GetAllFixturesForClub(club._clubID).Where(x => x._awayTeam != null)
            .Select(x => (x._matchDate.Date, PlayingAfter(x._matchDate))).First(x => x.Item2 != null);
        DateManager.SetDate(day);
        LongWork.Finish(world.Game.PlayDay());
        Assert.True(world.Game._matchDay);
        world.Game._matchDay = false;
        foreach (var player in rivals!._squadController._allPlayers) player._fitness = 50;
        if (isReloaded)
        {
            DataManager.SaveGame();
            world.Reload();
        }
        LongWork.Finish(world.Game.PlayDay());
        Assert.Equal((true, 50), (world.Game._matchDay, DataManager.GetClub(rivals._clubID)!._squadController.GetSquadFitness()));
        world.Game.PlayMyMatch();
        LongWork.Finish(world.Game.PlayDay());
        Assert.Equal(day.AddDays(1), DateManager.gameDate);

        Club? PlayingAfter(DateTime date) => FixtureManager.GetFixturesForDate(date.AddDays(1))
            .Find(x => x._awayTeam != null && !x.Involves(club))?._homeTeam;
    }

    [Fact]
    public void A_match_that_breaks_does_not_hold_up_the_days()
    {
        using var world = new CareerWorld("Holmesea", PVXUser.UserRole.Manager);
        while (!world.Game._matchDay) Press(world);
        var (day, match) = (DateManager.gameDate, world.Game._todaysFixture!);
        match._awayTeam!._squadController._allPlayers.Insert(0, null!);
        world.Game.PlayMyMatch();
        Assert.False(match._played);
        match._awayTeam._squadController._allPlayers.RemoveAt(0);
        LongWork.Finish(world.Game.PlayDay());
        Assert.Equal(day.AddDays(1), DateManager.gameDate);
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
