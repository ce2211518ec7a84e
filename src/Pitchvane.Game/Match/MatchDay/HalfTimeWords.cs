namespace Pitchvane.Game;

/// <summary>What the staff say in the dressing room at half-time. Whoever the club does not have says nothing.</summary>
public static class HalfTimeWords
{
    private const float tired = 70;
    private const int halfTime = 45 * 60;

    private static readonly PhraseFamily<int>
        wins = new("HalfTimeWin{0}", Enumerable.Range(1, 18)),
        draws = new("HalfTimeDraw{0}", Enumerable.Range(1, 21)),
        losses = new("HalfTimeLose{0}", Enumerable.Range(1, 36)),
        lapses = new("AsstManagerPer{0}", Enumerable.Range(1, 9)),
        lateBreaks = new("LateBreak_{0}", Enumerable.Range(2, 3));

    /// <summary>How far ahead on chances a side is at most, band by band.</summary>
    private static readonly float[]
        bands = [-6, -4, -2, 0, 2, 4, float.PositiveInfinity],
        bandsWhenBehind = [-4, -1.5f, 0, 1.5f, float.PositiveInfinity];

    /// <summary>To those who sit in the stand; a user who manages finds words himself.</summary>
    public static StaffRemark? OfManager(MatchEngine engine, Club club)
    {
        var post = engine._activeFixture._fixtureType == FixtureType.U23 ? StaffType.U23Manager : StaffType.Manager;
        if (club.GetStaffMember(post) is not { } manager) return null;
        var isHome = engine._activeFixture._homeTeam == club;
        var words = GetManagersView(engine.GetTeamStats(isHome), engine.GetTeamStats(!isHome));
        return new(manager, Texts.Get(Rng.Show.Pick(words)));
    }

    /// <summary>Everything that he might say about the first half.</summary>
    public static List<Phrase> GetManagersView(MatchStats ours, MatchStats theirs)
    {
        var lead = ours._goals - theirs._goals;
        var chances = Chances(ours) - Chances(theirs);
        if (lead >= 0)
        {
            var band = Array.FindIndex(bands, x => chances <= x);
            if (lead == 0) return Some(draws, 3 * band + 1, 3);
            return [.. Some(wins, 2 * band + 1, 2), .. lead >= 3 ? Some(wins, 15, 4) : []];
        }
        var behind = 6 * Array.FindIndex(bandsWhenBehind, x => chances <= x);
        return [.. lead <= -3 ? Some(losses, 1, 6) : Some(losses, behind + 10, 3), .. Some(losses, behind + 7, 3)];
    }

    /// <summary>Before extra time, in the middle of it and before penalties there is time for one sentence.</summary>
    public static StaffRemark? OfLateBreak(Club club, int breakNumber)
    {
        var speaker = club.GetManagerOrAssistant();
        return speaker is null ? null : new(speaker, Texts.Get(lateBreaks[breakNumber]));
    }

    /// <summary>Who plays worst.</summary>
    public static StaffRemark? OfAssistant(MatchEngine engine, Club club)
    {
        if (club.GetAssistantManager() is not { } assistant) return null;
        List<Phrase> words = ["AsstManagerGen1", "AsstManagerGen2"];
        var worst = OutfieldOf(engine, club).MinBy(x => x._matchRating[0]);
        if (worst is not null) words.AddRange(GetLapses(worst._matchRating[0] / 100f));
        return Say(assistant, words, worst);
    }

    /// <summary>What can be said against somebody with this rating.</summary>
    public static List<Phrase> GetLapses(float rating) => rating switch
    {
        < 5.2f => Some(lapses, 7, 3),
        < 5.65f => Some(lapses, 4, 3),
        < 6.1f => Some(lapses, 1, 3),
        _ => [],
    };

    /// <summary>Who is injured, or else who is most tired. Only at half-time, and with changes left, there is something to plan.</summary>
    public static StaffRemark? OfSportsScientist(MatchEngine engine, Club club)
    {
        if (club.GetStaffMember(StaffType.SportsScientist) is not { } scientist) return null;
        var side = SideOf(engine, club);
        var mayChange = side._stats._subsMade < engine.subCount && side._reserves.Exists(x => x._lastMatchStats is not { _endTime: >= 0 });
        if (Array.Find(side._activePlayers, x => x is not null && x.IsInjured()) is { } injured)
            return Say(scientist, [mayChange ? "SportSInjured" : "AssHurtStaysOn"], injured);
        var weakest = OutfieldOf(engine, club).MinBy(x => x.Condition);
        return Say(scientist, weakest is not { Condition: < tired } ? ["SportSFitness4"]
            : mayChange && engine.GetMatchTime() <= halfTime ? ["SportSFitness1", "SportSFitness2", "SportSFitness3"]
            : ["SportSFitness2"], weakest);
    }

    private static float Chances(MatchStats side) => side._shotsOffTarget / 5f + side._shotsOnTarget;

    private static List<Phrase> Some(PhraseFamily<int> family, int first, int count) =>
        [.. Enumerable.Range(first, count).Select(x => family[x])];

    private static MatchSquad SideOf(MatchEngine engine, Club club) => engine.GetTeam(engine._activeFixture._homeTeam == club ? 0 : 1);

    private static IEnumerable<Player> OutfieldOf(MatchEngine engine, Club club) =>
        SideOf(engine, club)._activePlayers.OfType<Player>().Where(x => x.GetRole() != PlayerRole.GoalKeeper);

    /// <summary>Only a sentence with a place for his name is about him.</summary>
    private static StaffRemark Say(Staff from, List<Phrase> words, Player? about)
    {
        var sentence = Rng.Show.Pick(words);
        return Texts.Get(sentence).Contains("{0}")
            ? new(from, Texts.Get(sentence, about?._playerName), about)
            : new(from, Texts.Get(sentence));
    }
}
