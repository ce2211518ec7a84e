namespace Pitchvane.Tests.Match;

/// <summary>What is said in the dressing room, and what it does.</summary>
public sealed class HalfTimeTests : IDisposable
{
    private readonly MatchWorld world = new(userPlays: true);
    private readonly MatchEngine engine;

    public HalfTimeTests() => engine = world.Begin();

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(2, 0, 3, 0, "Win11 Win12")]
    [InlineData(3, 0, 3, 0, "Win11 Win12 Win15 Win16 Win17 Win18")]
    [InlineData(1, 0, 0, 6, "Win1 Win2")]
    [InlineData(1, 1, 5, 0, "Draw19 Draw20 Draw21")]
    [InlineData(0, 3, 0, 5, "Lose1 Lose2 Lose3 Lose4 Lose5 Lose6 Lose7 Lose8 Lose9")]
    [InlineData(0, 1, 1, 0, "Lose28 Lose29 Lose30 Lose25 Lose26 Lose27")]
    public void The_manager_speaks_of_the_score_and_of_the_chances(int ours, int theirs, int ourShots, int theirShots, string expected)
    {
        var words = HalfTimeWords.GetManagersView(new() { _goals = ours, _shotsOnTarget = ourShots },
            new() { _goals = theirs, _shotsOnTarget = theirShots });
        Assert.Equal(expected.Split(' ').Select(x => $"HalfTime{x}"), words.Select(x => x.Key!));
    }

    [Theory]
    [InlineData(6.09f, 3)]
    [InlineData(6.1f, 0)]
    public void The_assistant_names_only_somebody_who_plays_badly(float rating, int sentences) =>
        Assert.Equal(sentences, HalfTimeWords.GetLapses(rating).Count);

    [Theory]
    [InlineData(69.9f, true)]
    [InlineData(70, false)]
    public void The_sports_scientist_names_whoever_is_tired(float fitness, bool isNamed)
    {
        Assert.Null(HalfTimeWords.OfSportsScientist(engine, world.Home));
        world.Home._staffController._allStaff[(int)StaffType.SportsScientist] =
            new Staff { _name = "S.Scientist", _currentClub = world.Home };
        foreach (var player in Ours) player._fitness = 95;
        Ours[6]._fitness = fitness;
        Ours[0]._fitness = 10;
        var remark = HalfTimeWords.OfSportsScientist(engine, world.Home)!;
        Assert.Equal(isNamed ? Ours[6] : null, remark.About);
        Assert.Equal(isNamed, remark.Words.Contains(Ours[6]._playerName));
        Ours[3].InjurePlayer(InjuryData.GetRandomInjury(false));
        Assert.Equal(Texts.Get("SportSInjured", Ours[3]._playerName), HalfTimeWords.OfSportsScientist(engine, world.Home)!.Words);
        engine.GetTeam(0)._stats._subsMade = engine.subCount; // nobody can be told to change him
        Assert.Equal(Texts.Get("AssHurtStaysOn", Ours[3]._playerName), HalfTimeWords.OfSportsScientist(engine, world.Home)!.Words);
    }

    /// <summary>Two even sides without a goal have earned a calm word, and no words are worse than none.</summary>
    [Theory]
    [InlineData(0, 7.2f)]
    [InlineData(1, 13.2f)]
    [InlineData(2, 14.4f)]
    [InlineData(3, 14.4f)]
    public void Words_to_everybody_help_when_they_fit_the_half(int answer, float impact)
    {
        var talk = BeginTalk();
        talk.Open(answer);
        Assert.Equal(impact, MathF.Round(talk.Impact, 2));
        foreach (var player in Ours) player._fitness = 50;
        talk.End();
        Assert.All(Ours, x => Assert.Equal(50 + 28f / x.GetAge() * Math.Max(impact / 3, 4), x._fitness, 2));
        Assert.Equal(0, engine.Inspired!.Value.Team);
        Assert.Equal(0.015f * (impact - 6) / 9, engine.Inspired.Value.Part, 4);
    }

    [Fact]
    public void Also_a_side_that_trails_by_three_can_be_lifted()
    {
        var talk = BeginTalk();
        engine.GetTeam(1)._stats._goals = 3;
        Assert.Equal([7.2f, 7.2f, 15, 15], Enumerable.Range(0, 4).Select(x =>
        {
            talk.Open(x);
            return MathF.Round(talk.Impact, 2);
        }));
    }

    [Fact]
    public void One_man_is_told_off_praised_or_comforted()
    {
        for (var i = 0; i < Ours.Length; i++) (Ours[i]._matchRating[0], Ours[i]._personality) = ((short)(700 - 10 * i), 60);
        Ours[4]._matchRating[0] = 600;
        Ours[4]._overall = 99;
        DataManager.UserMoraleData()!.boardConfidenceInYou = 100;
        var talk = BeginTalk();
        Assert.Equal([Ours[10], Ours[0], Ours[4]], talk.Players);
        Assert.Equal([4f, 9f, 7f], Enumerable.Range(0, 3).Select(talk.Tell));
        Assert.True(Ours[0]._morale > Ours[1]._morale);
    }

    [Fact]
    public void The_last_two_choices_recall_what_was_trained()
    {
        var talk = BeginTalk();
        talk.RecallWithBall(1);
        talk.RecallWithoutBall(0);
        Assert.Equal((DiarySession.attackingCrosses, DiarySession.defendingTheBox),
            (engine.halfTimeTeamTalkAttackingBoost, engine.halfTimeTeamTalkDefendingBoost));
    }

    private Player[] Ours => [.. engine.GetTeam(0)._activePlayers.OfType<Player>()];

    private TeamTalk BeginTalk()
    {
        foreach (var side in new[] { engine.GetTeam(0), engine.GetTeam(1) }) side._stats.Clear();
        return new(engine, world.Home);
    }
}
