using Headline = Pitchvane.Game.Newspaper.NewsPaperHeadline;

namespace Pitchvane.Tests.Messages;

public sealed class FrontPageTests : IDisposable
{
    private readonly Newspaper_Panel paper = new();
    private readonly PopUpWorld world;

    public FrontPageTests() => world = new(paper);

    private static int Waiting => DataManager.UserMsgData()!.newspaperData.Count;

    public void Dispose() => world.Dispose();

    private static Newspaper Print(Headline kind, PageTopic? about = null)
    {
        Newspaper.SetPendingNewspaper(kind, about, delay: 0);
        return Newspaper.Open()!;
    }

    private void FoldAway()
    {
        world.Host.Tick(0.5f);
        Assert.True(paper.IsShown);
        paper.Dismiss();
        world.Host.Tick(0.5f);
    }

    [Fact]
    public void One_paper_comes_a_day_with_a_story_before_the_score_and_nobody_asks_for_that_tomorrow()
    {
        foreach (var kind in new[] { Headline.Win, Headline.FansUnrest, Headline.FansWantYouSacked })
            Newspaper.SetPendingNewspaper(kind, delay: 0);
        DataManager.UserMoraleData()!.boardConfidenceInYou = 50;
        TickerTapeList.ShowNextMessage();
        FoldAway();
        Assert.Equal(50, DataManager.UserMoraleData()!.boardConfidenceInYou);
        world.Host.Tick(1);
        Assert.Equal((false, 1), (paper.IsShown, Waiting));
        Newspaper.AdvanceDay();
        TickerTapeList.ShowNextMessage();
        FoldAway();
        Assert.Equal((49, 0), (DataManager.UserMoraleData()!.boardConfidenceInYou, Waiting));
    }

    [Fact]
    public void A_page_that_has_waited_bears_the_date_of_its_morning()
    {
        Newspaper.SetPendingNewspaper(Headline.FansUnrest);
        var morning = DateManager.gameDate.AddDays(1);
        for (var days = 0; days < 4; days++)
        {
            DateManager.SetDate(DateManager.gameDate.AddDays(1));
            Newspaper.AdvanceDay();
        }
        Assert.Equal(morning, Newspaper.Open()!.Date);
    }

    [Fact]
    public void Enter_folds_a_page_away_even_after_a_click_on_it()
    {
        Newspaper.SetPendingNewspaper(Headline.FansUnrest, delay: 0);
        TickerTapeList.ShowNextMessage();
        world.Host.Tick(0.5f);
        world.Host.Click(Ui.Root.Find<Portrait>(x => x.IsShown)!);
        world.Host.Press(Key.Enter);
        world.Host.Tick(0.5f);
        Assert.False(paper.IsShown);
    }

    /// <summary>A player's number is no club's, though both may be the same.</summary>
    [Fact]
    public void A_page_prints_the_table_of_whoever_won_and_else_the_users()
    {
        var player = world.Theirs._squadController._allPlayers[0];
        player._pID = world.Theirs._clubID;
        Assert.Same(world.Theirs, Print(Headline.TeamwinsLeague, new(world.Theirs, competition: null)).ClubInTable);
        Newspaper.AdvanceDay();
        Assert.Same(world.Ours, Print(Headline.BigSigning, player).ClubInTable);
    }

    [Fact]
    public void A_page_whose_news_cannot_be_told_is_empty_and_gone()
    {
        var page = Print(Headline.Win);
        Assert.Equal(("", 0), (page.GetSubHeadingText(), Waiting));
        Newspaper.AdvanceDay();
        Newspaper.SetPendingNewspaper(Headline.PlayerSold, delay: 0);
        TickerTapeList.ShowNextMessage();
        FoldAway();
        Assert.False(paper.IsShown || Ui.IsLocked);
    }

    [Fact]
    public void Nobody_lays_a_page_without_a_headline_before_the_user()
    {
        Newspaper.SetPendingNewspaper(Headline.LoanSigningPermanent, delay: 0);
        TickerTapeList.ShowNextMessage();
        world.Host.Tick(0.5f);
        Assert.Equal((false, 0), (paper.IsShown, Waiting));
    }

    /// <summary>Three numbers and a text; -1 stands for nothing.</summary>
    [Fact]
    public void Front_pages_of_every_save_mean_what_they_meant()
    {
        var (player, manager) = (world.Ours._squadController._allPlayers[0], world.Ours.GetStaffMember(StaffType.Manager)!);
        var match = new Fixture { _gameID = 7, _homeTeam = world.Theirs, _awayTeam = world.Ours };
        (Headline Kind, PageTopic Topic, int[] Numbers, string? Words)[] pages =
        [
            (Headline.PlayerSold, player, [player._pID, -1, -1], null),
            (Headline.PlayerRumour, new(player, world.Theirs), [player._pID, 2, -1], null),
            (Headline.MajorRenewalStaff, new(manager, years: 3), [manager._staffID, 3, -1], null),
            (Headline.TeamWinsCups, new(world.Ours, "E_1C"), [1, -1, -1], "E_1C"),
            (Headline.PersonRetires, PageTopic.Retiree(player, 12), [-1, player._pID, 12], null),
            (Headline.Win, PageTopic.Result(match, world.Theirs, player), [2, player._pID, 7], world.Theirs.GetGroundName()),
            (Headline.TournamentWin, PageTopic.Final("Cup", Country.Wales, Country.Spain, player),
                [player._pID, (int)Country.Wales, (int)Country.Spain], "Cup"),
        ];
        foreach (var (kind, topic, numbers, words) in pages)
        {
            var saved = string.Join(',', numbers.Select((x, i) => $"\"PendingNewsIntPaperParam{i + 1}\":{x}"))
                + (words is null ? "" : $",\"PendingNewsStringPaperParam1\":\"{words}\"");
            Assert.Equal(topic, Json.Read<NewspaperData>($"{{{saved}}}")!.Topic);
            Assert.Contains(saved, Json.Write(new NewspaperData(kind, topic, delay: 1)));
        }
    }

    [Fact]
    public void Without_a_club_only_its_end_is_told()
    {
        DataManager.CurrentUser!._lastName = "Whitlock";
        var (end, other) = (Print(Headline.ContactDismissed, DataManager.GetClub(2)), Print(Headline.FansUnrest));
        GameController.Instance!._myClub = null;
        Assert.Contains("Whitlock", end.GetHeadlineText());
        Assert.Contains(world.Theirs._clubName, end.GetSubHeadingText());
        Assert.Equal("", other.GetSubHeadingText());
    }

    [Theory]
    [InlineData(2, 1, 0, 0, "Home")]
    [InlineData(1, 1, 4, 3, "Home")]
    [InlineData(1, 1, 0, 0, "Away")]
    public void The_winners_manager_is_asked(byte home, byte away, byte homePenalties, byte awayPenalties, string winner)
    {
        (world.Ours.GetStaffMember(StaffType.Manager)!._name, world.Theirs.GetStaffMember(StaffType.Manager)!._name) = ("Home", "Away");
        var match = new Fixture
        {
            _homeTeam = world.Ours,
            _awayTeam = world.Theirs,
            _played = true,
            _homeScore = home,
            _awayScore = away,
            _homePenalties = homePenalties,
            _awayPenalties = awayPenalties,
        };
        FixtureManager.AddFixtures([match]);
        var page = Print(Headline.NewsHeadlineScoreWin, new(match, world.Ours._squadController._allPlayers[0]));
        Assert.Contains(winner, page.GetQuoteText());
    }
}
