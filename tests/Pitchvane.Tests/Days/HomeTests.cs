namespace Pitchvane.Tests.Days;

/// <summary>What the club's home tells of the days to come.</summary>
public sealed class HomeTests : IDisposable
{
    private readonly HubWorld world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void Seats_are_sold_within_a_fortnight_until_everybody_has_his()
    {
        var match = FixtureManager.GetAllFixturesForClub(world.Club._clubID)
            .First(x => x._homeTeam == world.Club && x._fixtureType == FixtureType.League);
        var sold = Enumerable.Range(0, 20).Select(x => SoldSeats.Of(match, match._matchDate.AddDays(-x))).Reverse().ToList();
        Assert.Equal(sold.OrderBy(x => x.Sold), sold);
        Assert.Equal(Math.Min(world.Club._financeController._seasonTicketSales, match.GetAttendance(false)), sold[0].Sold);
        Assert.Equal(match.GetAttendance(false), sold[^1].Sold);
        Assert.InRange(sold[^1].Visitors, 1, sold[^1].All / SoldSeats.VisitorsShare);
    }

    [Fact]
    public void It_rains_more_in_winter_and_snows_only_where_it_can()
    {
        var days = Enumerable.Range(0, 3000).Select(x => new DateTime(2023, 6, 1).AddDays(x)).ToList();
        Assert.Equal(days.Select(x => Forecast.On(x, Country.England)), days.Select(x => Forecast.On(x.AddHours(15), Country.England)));
        var wet = days.Where(x => Forecast.On(x, Country.England) != Weather.Fine).ToLookup(x => x.Month);
        Assert.True(wet[12].Count() > wet[7].Count() * 1.5);
        Assert.Contains(days, x => Forecast.On(x, Country.England) == Weather.Snow);
        Assert.DoesNotContain(days, x => x.Month is > 2 and < 12 && Forecast.On(x, Country.England) == Weather.Snow);
        Assert.DoesNotContain(days, x => Forecast.On(x, Country.Brazil) == Weather.Snow);
    }

    [Theory]
    [InlineData("2023-12-16", 12, DayHour.Noon)]
    [InlineData("2023-12-16", 15, DayHour.Evening)]
    [InlineData("2023-12-16", 19, DayHour.Night)]
    [InlineData("2023-06-16", 15, DayHour.Noon)]
    [InlineData("2023-06-16", 20, DayHour.Evening)]
    public void The_sun_goes_down_early_in_winter(string date, int hour, DayHour expected) =>
        Assert.Equal(expected, GroundDay.LightAt(DateTime.Parse(date), new TimeOnly(hour, 0)));

    [Theory]
    [InlineData(0, 6, new[] { 0, 1, 2, 3, 18, 19 })]
    [InlineData(14, 6, new[] { 0, 13, 14, 15, 18, 19 })]
    [InlineData(14, 5, new[] { 0, 13, 14, 15, 19 })]
    [InlineData(10, 8, new[] { 0, 1, 8, 9, 10, 11, 18, 19 })]
    [InlineData(3, 24, new[] { 0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17, 18, 19 })]
    public void A_short_table_shows_who_leads_and_who_is_last(int ours, int rows, int[] places) =>
        Assert.Equal(places, HomeTable.Choose(20, ours, rows));

    [Fact]
    public void Whoever_wants_an_answer_says_so_at_home_in_his_own_words()
    {
        MailManager.ClearMail();
        var player = world.Club._squadController._allPlayers[0];
        MailManager.AddMail(Mail.MailType.PlayerWantsDeal, MailManager.GetFromMyClubAddress(), 14, 0, Mail.DecideNow, player);
        var letter = MailManager.GetMail(false).Single();
        var wish = Assert.Single(Wish.InLetters());
        Assert.Same(letter, wish.Way.Mail);
        Assert.Contains(wish.Words, letter.GetBody());
        Assert.Contains(letter.GetHeader(), wish.About);
        Assert.EndsWith(".", wish.Words);
    }

    /// <summary>Nobody at the club knows a fan, and he waits all the same.</summary>
    [Fact]
    public void Every_letter_that_is_counted_is_seen_at_home()
    {
        MailManager.ClearMail();
        MailManager.AddMail(Mail.MailType.FansNotHappyStadium, "x", club: world.Club);
        MailManager.AddMail(Mail.MailType.CupDraw, "y"); // has lost its point
        Assert.Equal(1, MailManager.CountUnfinished());
        Assert.NotEmpty(Assert.Single(Wish.InLetters()).Words);
    }

    [Fact]
    public void What_the_papers_write_about_others_lies_at_home_until_somebody_reads_it()
    {
        Messages.Talks.HearOut(world.Host);
        Newspaper.ClearNewspaperHeadlines();
        var signed = DataManager.Players.Find(x => x._currentClub is { } club && club != world.Club)!;
        Newspaper.SetPendingNewspaper(Newspaper.NewsPaperHeadline.BigSigning, new(signed, 1_000_000), delay: 0);
        PanelManager.Show<HomeScreen_Panel>();
        TickerTapeList.ShowNextMessage();
        world.Host.Tick(1);
        var paper = PanelManager.Get<Newspaper_Panel>()!;
        Assert.False(paper.IsShown);
        var headline = Newspaper.AtHome!.GetHeadlineText();
        world.Host.Click(Ui.Root.Find<Text>(x => x.IsShown && x.Value == headline)!);
        world.Host.Tick(1);
        Assert.True(paper.IsShown);
        Assert.Null(Newspaper.AtHome);
    }

    [Theory]
    [InlineData(PVXUser.UserRole.Chairman, 1)]
    [InlineData(PVXUser.UserRole.Manager, 0)]
    public void A_team_without_a_manager_is_spoken_of_until_it_has_one(PVXUser.UserRole role, int lines)
    {
        DataManager.CurrentUser!.userRole = role;
        var staff = world.Club._staffController._allStaff;
        var manager = staff[(int)StaffType.Manager];
        staff[(int)StaffType.Manager] = null;
        Assert.Equal(lines, Wish.OfTeamWithoutManager().Count());
        staff[(int)StaffType.Manager] = manager;
        Assert.Empty(Wish.OfTeamWithoutManager());
    }

    /// <summary>Nobody hears the same complaint every day; it comes back, though, while it is true.</summary>
    [Fact]
    public void A_worry_that_was_heard_gives_peace_for_two_months()
    {
        var first = Wish.InPassing().First();
        Assert.NotNull(first.Worry);
        first.Hear();
        Assert.Equal(first.Worry, Wish.InPassing().First().Worry); // it stands there all day
        DateManager.SetDate(DateManager.gameDate.AddDays(1));
        Assert.DoesNotContain(first.Worry, Wish.InPassing().Select(x => x.Worry));
        DateManager.SetDate(DateManager.gameDate.AddDays(60));
        Assert.Contains(first.Worry, Wish.InPassing().Select(x => x.Worry));
    }
}
