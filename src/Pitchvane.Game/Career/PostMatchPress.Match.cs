namespace Pitchvane.Game;

public sealed partial class PostMatchPress
{
    private const int unhappy = 40, oneGoalCounts = 40, clearWin = 5, clearDefeat = -5;
    private const float starPoints = 8.25f, poorPoints = 5.25f;

    /// <summary>What is said up to so many match points, most of it as often as the rest.</summary>
    private static readonly (int UpTo, int[] Texts)[]
        defeat =
        [
            (-10, [1, 2, 3, 4, 88, 88]),
            (-8, [5, 6, 7, 8, 88, 88]),
            (-5, [9, 10, 11, 12, 82, 88]),
            (-3, [13, 14, 15, 16, 83, 89]),
            (-1, [17, 18, 19, 20, 84, 89]),
            (1, [21, 22, 23, 24, 85, 88]),
            (3, [25, 26, 27, 28, 86, 89]),
            (5, [29, 30, 31, 32, 87, 90]),
            (8, [33, 34, 35, 36, 90, 90]),
            (int.MaxValue, [37, 38, 39, 40, 90, 90]),
        ],
        draw =
        [
            (-8, [1, 2, 3, 84, 4, 4]),
            (-6, [5, 6, 7, 84, 8, 8]),
            (-4, [9, 10, 11, 12, 84, 76]),
            (-2, [13, 14, 15, 16, 84, 77]),
            (0, [17, 18, 19, 20, 83, 78]),
            (2, [21, 22, 23, 24, 83, 79]),
            (4, [25, 26, 27, 28, 83, 80]),
            (6, [29, 30, 31, 32, 83, 81]),
            (int.MaxValue, [33, 34, 35, 36, 36, 36]),
        ],
        win =
        [
            (-7, [1, 2, 3, 78, 4, 4]),
            (-6, [5, 6, 7, 78, 8, 8]),
            (-4, [9, 10, 11, 12, 78, 70]),
            (-2, [13, 14, 15, 71, 77, 15]),
            (0, [17, 18, 19, 20, 77, 72]),
            (2, [21, 22, 23, 24, 77, 73]),
            (5, [25, 26, 27, 28, 76, 74]),
            (7, [29, 30, 31, 32, 76, 75]),
            (9, [33, 34, 35, 76, 36, 36]),
            (int.MaxValue, [37, 38, 39, 76, 40, 40]),
        ];

    private static readonly PhraseFamily<int>
        defeats = new("PostMatchLoseText{0}", defeat.SelectMany(x => x.Texts)),
        draws = new("PostMatchDrawText{0}", draw.SelectMany(x => x.Texts)),
        wins = new("PostMatchWinText{0}", win.SelectMany(x => x.Texts)),
        praise = new("MatchStatsTextStarPlayer{0}", Enumerable.Range(1, 6)),
        blame = new("MatchStatsTextWorstPlayer{0}", Enumerable.Range(1, 6)),
        remarks = new("MatchStatsText{0}", [.. Enumerable.Range(1, 63), 79, 80, 81, 82, 98, 99, 100]);

    /// <summary>What speaks of the next match, or of the end of the season: nobody says it when there is no other match before.</summary>
    private static readonly Phrase[] ahead = [defeats[31], .. new[] { 30, 38, 40, 48, 55 }.Select(x => remarks[x])];

    /// <summary>How it looks in the dressing room: after a draw, a win, a defeat.</summary>
    private static readonly Phrase[] moods = [remarks[33], remarks[44], remarks[58]];

    /// <summary>By goals alone, as an index: a draw, a win, a defeat.</summary>
    private int Outcome => ours._goals == theirs._goals ? 0 : ours._goals > theirs._goals ? 1 : 2;

    private bool IsLastOfSeason => !FixtureManager.AnyRemainingSeasonFixturesForClub(club._clubID);

    private Phrase[] AboutShootout => ourPenalties > theirPenalties
        ? ["PostMatchWinPens1", "PostMatchWinPens2"]
        : ["PostMatchLosePens1", "PostMatchLosePens2"];

    private string JudgeMatch(int points)
    {
        if (HadShootout) return Say(AboutShootout);
        if (Outcome == 2 && Speaker?.morale < unhappy
            && DataManager.CurrentUser is { InBoardroom: true } && Rng.Show.Next(0, 100) <= 30)
            return Say(["PostMatchLoseManUnhappy1", "PostMatchLoseManUnhappy2", "PostMatchLoseManUnhappy3"]);
        return Texts.Get(JudgementOf(points));
    }

    private Phrase JudgementOf(int points)
    {
        var (table, texts) = Outcome switch { 0 => (draw, draws), 1 => (win, wins), _ => (defeat, defeats) };
        var judgements = Array.Find(table, x => SeenByScore(points) <= x.UpTo).Texts.Select(x => texts[x]);
        return DataManager.Wordings.Pick([.. IsLastOfSeason ? judgements.Except(ahead) : judgements]);
    }

    /// <summary>Whoever has won by three goals was not lucky, and whoever has lost by three was not the better side.</summary>
    private int SeenByScore(int points) => (ours._goals - theirs._goals) switch
    {
        >= 3 => Math.Max(points, clearWin),
        2 => Math.Max(points, 0),
        -2 => Math.Min(points, 0),
        <= -3 => Math.Min(points, clearDefeat),
        _ => points,
    };

    /// <summary>Whoever scored twice, or the only goal; often, and in every other case, the best man.</summary>
    private (string Words, Player? Player) LetPlayerSpeak()
    {
        var squad = club._squadController;
        squad.GetLastMatchStarPlayer(fixture, out var star);
        var scorers = squad.GetLastStarters(fixture).Concat(squad.GetLastUsedSubs(fixture))
            .Where(x => x._lastMatchStats?._goals > 0).ToList();
        if (scorers.Count > 0 && Rng.Show.Next(0, 100) >= oneGoalCounts)
        {
            var best = scorers.MaxBy(x => x._lastMatchStats!._goals)!;
            if (best._lastMatchStats!._goals > 1)
                return (Say(["PostMatch2GoalsorMore1", "PostMatch2GoalsorMore2", "PostMatch2GoalsorMore3"]), best);
            if (scorers.Count == 1) return (Say(["PostMatchWinningGoal1", "PostMatchWinningGoal2", "PostMatchWinningGoal3"]), best);
        }
        return star is null ? ("", null) : (Say(["PostMatchStarPlayer1", "PostMatchStarPlayer2", "PostMatchStarPlayer3"]), star);
    }

    /// <summary>What the figures of this match give away, and after that what can always be said.</summary>
    private List<Remark> GetRemarks(out int special)
    {
        List<Remark> found = [];
        var possession = ours._possession / (ours._possession + theirs._possession) * 100;
        var accuracy = ours.GetPassAccuracy();
        var shots = ours._shotsOnTarget + ours._shotsOffTarget;
        var conversion = ours._goals / (float)Math.Max(ours._shotsOnTarget, 1);
        Add(possession < 46 && (Outcome != 0 || shots <= theirs._shotsOnTarget + theirs._shotsOffTarget), 1, 2, 3);
        Add(possession > 54 && (Outcome != 0 || ours._goals < 2), 4, 5, 6);
        Add(accuracy > 74 && (Outcome != 0 || ours._goals < 2), 7, 8, 9);
        Add(accuracy < 70, 10, 11, 12);
        Add(ours._shotsOnTarget >= 8, 13, 14, 15);
        // After a draw they should have shot more, after a win they made it count.
        var isSo = Outcome switch { 0 => ours._goals < 2, 1 => conversion >= 0.5f, _ => true };
        Add(ours._shotsOnTarget is >= 4 and < 8 && isSo, 16, 17, 18);
        Add(ours._shotsOnTarget < 3, 19, 20, 21);
        Add(ours._shotsOffTarget >= 15, 22, 23, 24);
        Add(ours._shotsOffTarget < 15 && shots <= 5, 25, 26, 27);
        Add(Outcome == 1 && ours._redCards < theirs._redCards || Outcome == 2 && ours._redCards > theirs._redCards, 0, 28, 29);
        AddPeople(found);
        Add(ours._goals > 0 && conversion < 0.4f, 60, 79, 98);
        Add((Outcome == 0 ? ours : theirs)._goals >= 2, 61, 80, 99);
        Add(Outcome < 2 && (Outcome == 0 ? ours : theirs)._goals == 0, 62, 81, 0);
        Add(club._squadController.GetNumInjuredPlayers() > 3, 63, 82, 100);
        special = found.Count;
        // "Ask me at the end of the season what this one was worth": only a table could tell.
        for (var i = 0; i < 10; i++) Add(i != 8 || Outcome > 0 || fixture._fixtureType == FixtureType.League, 30 + i, 40 + i, 50 + i);
        if (IsLastOfSeason) found.RemoveAll(x => ahead.Contains(x.Words));
        if (fixture._fixtureType == FixtureType.League && club.IsOutweighed(Result)) found.RemoveAll(x => moods.Contains(x.Words));
        return found;

        void Add(bool isTrue, int draw, int win, int defeat)
        {
            if (isTrue && new Remark(remarks[Outcome switch { 0 => draw, 1 => win, _ => defeat }]) is var remark
                && !Heard.Contains($"{remark}")) found.Add(remark);
        }
    }

    private void AddPeople(List<Remark> found)
    {
        if (Outcome == 1 && club._squadController.GetLastMatchStarPlayer(fixture, out var star) > starPoints)
            found.AddRange(praise.All.Select(x => new Remark(x, star!._playerName)));
        else if (Outcome == 2 && club._squadController.GetLastMatchWorstPlayer(out var worst) < poorPoints && worst is not null)
            found.AddRange(blame.All.Select(x => new Remark(x)));
    }

    /// <summary>Three tries to find something special.</summary>
    private static string Choose(List<Remark> remarks, int special)
    {
        var isSpecial = Enumerable.Range(0, 3).Any(_ => Rng.Show.Next(0, remarks.Count) < special);
        return Say(isSpecial ? remarks[..special] : remarks[special..]);
    }
}
