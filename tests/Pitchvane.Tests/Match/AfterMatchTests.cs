namespace Pitchvane.Tests.Match;

/// <summary>What the press, the fans, the players and the assistant make of the user's match.</summary>
public sealed class AfterMatchTests : IDisposable
{
    private readonly MatchWorld world = new(userPlays: true);
    private readonly Fixture fixture;

    public AfterMatchTests()
    {
        fixture = world.NewFixture();
        DataManager.Staffs.Add(new Staff { _name = "F.Fan" });
    }

    public void Dispose() => world.Dispose();

    [Fact]
    public void Three_people_write_after_a_win_and_as_many_read_it_as_the_club_has_fans()
    {
        Play(2, 0);
        world.Home._fanbase = 1_000_000;
        var posts = MatchPosts.Of(fixture, world.Home);
        Assert.Equal(3, posts.Count);
        Assert.Equal(("@FFan", 20, 10, 50), (posts[1].Handle, posts[1].Comments, posts[1].Reposts, posts[1].Likes));
        Assert.Contains(posts[2].Player!, world.Home._squadController._matchSquad._activePlayers);
        fixture._fixtureType = FixtureType.Friendly;
        Assert.Empty(MatchPosts.Of(fixture, world.Home));
    }

    [Fact]
    public void After_each_match_of_a_season_somebody_writes_what_was_not_read_lately()
    {
        List<string> read = [];
        for (var match = 0; match < 54; match++)
        {
            Play((byte)Rng.Next(0, 4), (byte)Rng.Next(0, 4));
            var words = MatchPosts.Of(fixture, world.Home).ConvertAll(x => x.Words);
            Assert.NotEmpty(words);
            Assert.Empty(words.Intersect(read.TakeLast(9)));
            read.AddRange(words);
        }
    }

    [Theory, InlineData(0, 1, 1, 0), InlineData(1, 1, 1, 0), InlineData(0, 1, 2, 1), InlineData(1, 0, 1, 1), InlineData(1, 1, 2, 0, 2)]
    public void Nobody_minds_what_those_who_go_up_lose_on_the_last_day(byte ours, byte theirs, sbyte place, int least, int promoted = 0)
    {
        Play(ours, theirs);
        var league = new League(new("E_1", "First", "First", Country.England, 1, 2, 0, promoted)) { matchesRemaining = 0 };
        (world.Home._currentLeague, world.Home._leagueRank, fixture._fixtureType) = (league, place, FixtureType.League);
        Assert.Equal(least, Math.Min(1, MatchPosts.Of(fixture, world.Home).Count));
    }

    [Fact]
    public void After_a_defeat_only_somebody_who_was_left_out_writes()
    {
        Play(0, 1);
        world.Home._squadController._allPlayers.ForEach(x => x._squadStatus = SquadStatus.Reserves);
        var writers = Enumerable.Range(0, 60)
            .Select(_ => MatchPosts.Of(fixture, world.Home).Find(x => x.Player is not null)?.Player).ToList();
        Assert.Contains(null, writers);
        Assert.Contains(writers, x => x is not null);
        Assert.All(writers.OfType<Player>(), x => Assert.DoesNotContain(x, world.Home._squadController._matchSquad._activePlayers));
    }

    [Theory]
    [InlineData(2, 0, 3)]
    [InlineData(1, 1, 2)]
    [InlineData(0, 2, 1)]
    public void The_assistant_praises_more_after_a_win(byte ours, byte theirs, int mostPraise)
    {
        Play(ours, theirs);
        var men = world.Home._squadController._lastStartingEleven;
        foreach (var player in men) (player._matchRating[0], player._fitness, player._matchSharpness) = (930, 95, 99);
        men[0]._fitness = 40;
        var remarks = MatchReview.Of(fixture, world.Home, 5);
        Assert.Equal([.. Enumerable.Repeat(true, mostPraise), .. Enumerable.Repeat(false, 5 - mostPraise)],
            remarks.Select(x => x.IsPraise));
        Assert.Equal(remarks.Count, remarks.Distinct().Count());
    }

    [Fact]
    public void The_assistant_has_one_word_about_a_man()
    {
        Play(1, 1);
        var men = world.Home._squadController._lastStartingEleven;
        for (var i = 0; i < men.Count; i++) men[i]._playerName = $"<{i}>";
        for (var i = 0; i < 50; i++)
        {
            men.ForEach(x => (x._matchRating[0], x._fitness, x._matchSharpness) = ((short)Rng.Next(400, 900), Rng.Next(20, 90), 70));
            var remarks = MatchReview.Of(fixture, world.Home, 5);
            Assert.All(men, x => Assert.InRange(remarks.Count(remark => remark.Words.Contains(x._playerName)), 0, 1));
        }
    }

    /// <summary>He was not walking by the end, nor still chasing, and somebody else let in the goals.</summary>
    [Theory]
    [InlineData("PMFOurGKNeg", -1, true), InlineData("PMFOurGKNeg", 600, false)]
    [InlineData("PMFFitnessIndNeg", -1, true), InlineData("PMFFitnessIndNeg", 600, false)]
    [InlineData("PMFWorkRateIndPos", -1, true), InlineData("PMFWorkRateIndPos", 600, false)]
    public void Of_whoever_went_off_the_assistant_does_not_speak_as_if_he_had_played_on(string words, short endTime, bool isSaid)
    {
        Play(0, 3);
        var men = world.Home._squadController._lastStartingEleven;
        men.ForEach(x => (x._matchRating[0], x._behaviour, x._aggression) = (600, 70, 70));
        var man = men[words == "PMFOurGKNeg" ? 0 : 5];
        if (words == "PMFFitnessIndNeg") man._fitness = 20;
        if (words == "PMFWorkRateIndPos") (man._matchRating[0], man._behaviour, man._aggression) = (700, 99, 99);
        man._lastMatchStats!._endTime = endTime;
        var remarks = Enumerable.Range(0, 100).SelectMany(_ => MatchReview.Of(fixture, world.Home, 40)).Select(x => x.Words);
        Assert.Equal(isSaid, remarks.Contains(Texts.Get(words, man._playerName)));
    }

    /// <summary>The opponent's figures stand beside ours on the same page.</summary>
    [Theory]
    [InlineData("PMFAggressionNeg", 5, 9, true), InlineData("PMFAggressionNeg", 9, 9, false)]
    [InlineData("PMFFoulsNeg", 15, 9, true), InlineData("PMFFoulsNeg", 15, 12, false)]
    [InlineData("PMFPass_CompNeg", 60, 75, true), InlineData("PMFPass_CompNeg", 60, 58, false)]
    [InlineData("PMFShotsNeg", 4, 9, true), InlineData("PMFShotsNeg", 4, 3, false)]
    public void The_assistant_compares_both_sides(string words, int our, int their, bool isSaid)
    {
        Play(1, 1);
        world.Home._squadController._lastStartingEleven.ForEach(x => x._aggression = 10);
        fixture.SetMatchStats(Stats(our), Stats(their));
        var remarks = Enumerable.Range(0, 50).SelectMany(_ => MatchReview.Of(fixture, world.Home, 40)).Select(x => x.Words);
        Assert.Equal(isSaid, remarks.Contains(Texts.Get(words)));

        MatchStats Stats(int figure) => words switch
        {
            "PMFPass_CompNeg" => new() { _successfulPasses = figure, _failedPasses = 100 - figure },
            "PMFShotsNeg" => new() { _goals = 1, _shotsOnTarget = 3, _shotsOffTarget = figure - 3 },
            _ => new() { _foulsMade = figure },
        };
    }

    /// <summary>By the number of the remark: too little of the ball, and no bite.</summary>
    [Theory]
    [InlineData(1, 1, 4, 19, true), InlineData(1, 1, 19, 4, false), InlineData(7, 1, 9, 9, true), InlineData(7, 4, 9, 9, false)]
    public void After_a_draw_a_manager_speaks_of_what_was_missing(int remark, byte goals, int shots, int against, bool isSaid)
    {
        Play(goals, goals);
        fixture.SetMatchStats(
            new() { _goals = goals, _shotsOffTarget = shots, _possession = 40, _successfulPasses = 80, _failedPasses = 20 },
            new() { _goals = goals, _shotsOffTarget = against, _possession = 60 });
        var said = Enumerable.Range(0, 300).Select(_ => new PostMatchPress(fixture, world.Home).Explain().Second);
        Assert.Equal(isSaid, said.Contains(Texts.Get($"MatchStatsText{remark}")));
    }

    [Fact]
    public void What_one_manager_has_told_the_press_the_other_does_not_repeat()
    {
        Play(1, 1);
        HashSet<string> heard = [new PostMatchPress(fixture, world.Away).Explain().Second];
        var press = new PostMatchPress(fixture, world.Away) { Heard = heard };
        for (var i = 0; i < 100; i++) Assert.DoesNotContain(press.Explain().Second, heard);
    }

    [Fact]
    public void A_match_without_figures_leaves_the_assistant_speechless() => Assert.Empty(MatchReview.Of(fixture, world.Home, 5));

    [Fact]
    public void Visitors_judge_a_match_by_its_chances()
    {
        Play(2, 0);
        fixture.SetMatchStats(new() { _goals = 2, _shotsOnTarget = 6, _shotsOffTarget = 5 },
            new() { _shotsOnTarget = 2, _shotsOffTarget = 5 });
        Assert.Equal((8f, -4f),
            (new PostMatchPress(fixture, world.Home).GetMatchPoints(), new PostMatchPress(fixture, world.Away).GetMatchPoints()));
    }

    [Fact]
    public void A_user_who_manages_has_two_things_to_say_and_any_other_manager_explains_himself()
    {
        Play(1, 1);
        var (ours, theirs) = (new PostMatchPress(fixture, world.Home), new PostMatchPress(fixture, world.Away));
        Assert.True(ours.IsUsers && !theirs.IsUsers);
        for (var i = 0; i < 50; i++)
        {
            Assert.Equal(2, ours.GetAnswers().Distinct().Count());
            Assert.True(theirs.Explain() is { First.Length: > 0, Second.Length: > 0 });
        }
    }

    /// <summary>By their chances the visitors were second best, and the hosts better.</summary>
    [Fact]
    public void Nobody_calls_a_win_by_four_goals_luck()
    {
        Play(0, 4);
        fixture.SetMatchStats(new() { _shotsOnTarget = 9, _possession = 60 }, new() { _goals = 4, _shotsOnTarget = 4, _possession = 40 });
        var (luck, injustice, spells) = (Say("PostMatchWinText", 1, 20), Say("PostMatchLoseText", 17, 40), Say("SM_Press_Lose", 2, 5));
        for (var i = 0; i < 100; i++)
        {
            Assert.DoesNotContain(new PostMatchPress(fixture, world.Away).Explain().First, luck);
            Assert.DoesNotContain(new PostMatchPress(fixture, world.Home).Explain().First, injustice);
            Assert.All(MatchPosts.Of(fixture, world.Home), post => Assert.DoesNotContain(post.Words, spells.Where((_, x) => x != 2)));
        }

        List<string> Say(string key, int first, int last) =>
            [.. Enumerable.Range(first, last - first + 1).Select(x => Texts.Get($"{key}{x}", world.Home._clubName))];
    }

    /// <summary>One goal each, and yet nobody speaks of a draw.</summary>
    [Theory, InlineData(5, 3, "PostMatchWinPens1"), InlineData(3, 5, "PostMatchLosePens1")]
    public void After_a_shootout_a_manager_speaks_of_the_penalties(byte ours, byte theirs, string answer)
    {
        Play(1, 1);
        (fixture._homePenalties, fixture._awayPenalties) = (ours, theirs);
        var press = new PostMatchPress(fixture, world.Home);
        Assert.Equal(Texts.Get(answer), press.GetAnswers()[0]);
        List<string> open = [.. Enumerable.Range(1, 6).Select(x => Texts.Get($"PMHCQGen{x}"))];
        for (var i = 0; i < 30; i++) Assert.Contains(press.Ask() is var said && said.Second.Length > 0 ? said.Second : said.First, open);
    }

    [Theory, InlineData(1, 0, "PostMatchWinEurFinal"), InlineData(0, 1, "PostMatchLossEurFinal")]
    public void After_a_final_nobody_speaks_of_just_another_match(byte ours, byte theirs, string answer)
    {
        Play(ours, theirs);
        (fixture._fixtureType, fixture._compID) = (FixtureType.Euro, Catalogue.EuropaLeague.ID);
        fixture._round = (byte)CompetitionManager.GetRoundCount(fixture._compID);
        var said = Enumerable.Range(1, 2).Select(x => Texts.Get($"{answer}{x}", world.Away._clubName));
        Assert.Equal(said, new PostMatchPress(fixture, world.Home).GetAnswers());
    }

    [Theory, InlineData(FixtureType.League, true), InlineData(FixtureType.DomCup, false)]
    public void Only_a_table_tells_what_a_draw_was_worth(FixtureType type, bool isSaid)
    {
        Play(1, 1);
        fixture._fixtureType = type;
        var said = Enumerable.Range(0, 300).Select(_ => new PostMatchPress(fixture, world.Away).Explain().Second).ToList();
        Assert.Equal(isSaid, said.Contains(Texts.Get("MatchStatsText38")));
    }

    /// <summary>A clear result takes the place of the plain report.</summary>
    [Fact]
    public void The_manager_s_words_on_a_clear_win_make_the_front_page()
    {
        DataManager.CurrentUser!.userRole = PVXUser.UserRole.Director;
        Play(4, 0);
        fixture._fixtureType = FixtureType.League;
        fixture.SetMatchStats(new() { _goals = 4, _shotsOnTarget = 8 }, new());
        Newspaper.ClearNewspaperHeadlines();
        Newspaper.SetPendingNewspaper(Newspaper.NewsPaperHeadline.Win, delay: 0);
        for (var i = 0; i < 10; i++) new PostMatchPress(fixture, world.Home).Explain();
        Assert.True(Newspaper.IsNewspaperHeadlinePending(Newspaper.NewsPaperHeadline.NewsHeadlineScoreWin));
        Assert.False(Newspaper.IsNewspaperHeadlinePending(Newspaper.NewsPaperHeadline.Win));
    }

    private void Play(byte ours, byte theirs)
    {
        world.Begin(fixture);
        (fixture._homeScore, fixture._awayScore, fixture._played) = (ours, theirs, true);
        fixture.SetMatchStats(new() { _goals = ours, _shotsOnTarget = 5 }, new() { _goals = theirs, _shotsOnTarget = 5 });
    }
}
